pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// The keyboard of the main menu for the administrator password and the printer key. The printer
/// compares passwords; none is ever read.
KCDynamicVirtualKeyboard {
    id: root

    /// The main menu. It says what is entered.
    required property var menu
    property string enteredKey: ""
    readonly property bool printerKeyOK: matchesPrinterKey(enteredKey)
    /// Kept until it is confirmed.
    property string newPassword: ""
    readonly property alias awaitsConfirmation: confirmation.running

    readonly property int mode: menu.keyboardMode
    readonly property var infoLines: {
        if (mode === menu.enteringPassword)
            return [
                { text: menu.lengthWithinBounds, met: inputText.length >= 8 && inputText.length <= 12 },
                { text: menu.oneLetter, met: menu.hasAlpha(inputText) },
                { text: menu.oneDigit, met: menu.hasDigit(inputText) }
            ];
        // No text is right where no password was ever set.
        if (inputText === "" && !currentTextValid)
            return [{ text: " ", met: false }];
        return [{ text: currentTextValid ? menu.matches : menu.doesNotMatch, met: currentTextValid }];
    }

    function matchesPrinterKey(text) {
        return menu.testingKey !== "" && text.endsWith(menu.testingKey);
    }

    function isValid(text) {
        switch (mode) {
        case menu.checkingPassword:
            return KQGeneralInterface.verifyAdminPassword(text);
        case menu.enteringPassword:
            return menu.isPasswordValid(text);
        case menu.confirmingPassword:
            return text === newPassword;
        default:
            return matchesPrinterKey(text);
        }
    }

    function dropNewPassword() {
        confirmation.stop();
        newPassword = "";
        if (mode !== menu.checkingPassword)
            visible = false;
    }

    // Only a password or Cancel opens the way.
    function close() {
    }

    labelText: [
        qsTranslate("SettingsWorkspaceArea", "Enter Printer Password"),
        qsTranslate("SettingsWorkspaceArea", "Set Printer Password"),
        qsTranslate("SettingsWorkspaceArea", "Confirm New Printer Password"),
        qsTranslate("SettingsWorkspaceArea", "Enter Printer Key")
    ][mode] + KQLanguageSupport.retranslate
    isPassword: mode !== menu.enteringPrinterKey
    currentTextValid: isValid(inputText)
    enterOffReason: ""
    onVisibleChanged: if (visible) clearInputText()
    onCancelled: {
        newPassword = "";
        if (mode === menu.checkingPassword)
            menu.onPasswordCancelled();
    }
    onSearch: value => {
        if (!isValid(value)) {
            menu.loadKeyboard(mode);
            return;
        }
        switch (mode) {
        case menu.checkingPassword:
            menu.onPasswordConfirmed();
            break;
        case menu.enteringPassword:
            newPassword = value;
            confirmation.start();
            break;
        case menu.confirmingPassword:
            newPassword = "";
            menu.passwordResetConfirmed = true;
            KQGeneralInterface.setAdminPassword(value);
            menu.confirmPasswordSuccess();
            menu.onPasswordConfirmed();
            break;
        default:
            enteredKey = value;
            clearInputText();
        }
    }

    Timer {
        id: confirmation
        interval: 300
        onTriggered: root.menu.loadKeyboard(root.menu.confirmingPassword)
    }

    Column {
        id: info

        anchors { top: root.entryBottomAnchor; left: root.entryLeftAnchor; topMargin: root.margins }

        Repeater {
            model: root.infoLines

            KCText {
                required property var modelData

                text: modelData.text
                color: modelData.met ? KCStyle.conditionMet : KCStyle.white
                font.pixelSize: KCStyle.detailTextPixelSize

                KCIcon {
                    anchors { left: parent.right; leftMargin: KCStyle.smallSpacingSize; verticalCenter: parent.verticalCenter }
                    visible: parent.modelData.met
                    size: KCStyle.smallIconSize
                    file: "qrc:/KCControls/images/tick.svg"
                    color: KCStyle.conditionMet
                }
            }
        }
    }

    KCButton {
        anchors { top: info.bottom; left: info.left; topMargin: KCStyle.smallSpacingSize }
        objectName: "forgotPassword"
        visible: root.mode === root.menu.checkingPassword
        textToDisplay: qsTranslate("SettingsWorkspaceArea", "FORGOT PASSWORD?") + KQLanguageSupport.retranslate
        backgroundColor: KCStyle.secondaryDarkBlue
        textColor: KCStyle.white
        borderColor: KCStyle.white
        borderWidth: KCStyle.failureHandlerButtonBorderWidth
        onClicked: root.menu.showForgotPassword()
    }
}
