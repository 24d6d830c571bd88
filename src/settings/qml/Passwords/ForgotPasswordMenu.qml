import KCScreens
import Settings

/// Takes a new administrator password from who knows the printer key instead of the old one.
MenuListSingleLine {
    id: root

    readonly property SettingsWorkspaceArea menu: parent as SettingsWorkspaceArea
    readonly property bool printerKeyOK: menu?.kbd?.printerKeyOK ?? false
    readonly property string serialNumber: KQGeneralInterface.printerSerialNumber
    /// Empty, so that no key fits, while the printer has no serial number.
    readonly property string testingKey: serialNumber === "NOT-SET" ? "" : serialNumber.trim().slice(-7)

    signal closed()

    function loadKeyboard(mode) {
        menu.loadKeyboard(mode);
        menu.testingKey = testingKey;
    }

    function initialize() {
        menu.kbd.enteredKey = "";
    }

    function onConfirmPasswordSuccess() {
        close();
        closed();
    }

    function handleBack() {
        close();
        closed();
        return true;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/ForgotPasswordTitleAndIcon.qml")]
    headerText: qsTr("Call Talvo Technical Support during regular business hours or consult your User's Manual for instructions on how to obtain your printer key.  Enter your printer key to proceed.") + KQLanguageSupport.retranslate
    model: [
        [SettingsSettings.forgotPasswordKey, SettingsSettings.forgotPasswordKeyText, menu?.kbd?.enteredKey ?? ""],
        ...(printerKeyOK ? [[SettingsSettings.forgotPasswordSet, SettingsSettings.forgotPasswordSetText, ""]] : [])
    ]
    onSelected: index => loadKeyboard(index === SettingsSettings.forgotPasswordKey ? menu.enteringPrinterKey : menu.enteringPassword)
    onPageShown: initialize()
    onPageHidden: menu?.dropNewPassword()
}
