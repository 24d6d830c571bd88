import QtQuick
import QtQuick.VirtualKeyboard
import QtQuick.VirtualKeyboard.Settings
import KCSupport

/// What a keyboard page shows: the field, Cancel and the keys.
Item {
    id: root

    required property KCDynamicVirtualKeyboard keyboard
    /// With what the keyboard has not finished.
    readonly property string text: input.text.slice(0, input.cursorPosition) + input.preeditText + input.text.slice(input.cursorPosition)
    readonly property var locale: Qt.locale(KQLanguageSupport.virtualKbLocale(KQLanguageSupport.currentLanguageIndex))
    readonly property bool showsTextKeys: keyboard.visible && !keyboard.isNumber
    property bool wasRefused: false

    function begin() {
        input.forceActiveFocus();
        selectOldText();
    }

    function end() {
        // A USB keyboard would go on typing here.
        input.focus = false;
    }

    function enter() {
        InputContext.commit();
        wasRefused = !typedNumber.confirm() || !keyboard.enterWorks;
        if (wasRefused) {
            // The next number or the right password takes its place. A text, "0." and "-" wait for their end.
            if (keyboard.isPassword || keyboard.isNumber && !/[-.]$/.test(input.text))
                selectOldText();
            return;
        }
        keyboard.visible = false;
        keyboard.search(keyboard.enteredInputText);
    }

    function takeText() {
        if (input.text === keyboard.enteredInputText)
            return;
        input.text = keyboard.enteredInputText;
        selectOldText();
    }

    /// What the number pad types takes the place of what is selected.
    function typeNumber(text) {
        input.remove(input.selectionStart, input.selectionEnd);
        input.insert(input.cursorPosition, text);
    }

    /// What stands there is an old text now: nothing is held against it, and the next key may take its place.
    function selectOldText() {
        typedNumber.isCut = false;
        if (keyboard.replacesText)
            input.selectAll();
    }

    onTextChanged: wasRefused = false
    onShowsTextKeysChanged: if (showsTextKeys) KCTextKeys.showIn(textKeys)
    Component.onCompleted: takeText()

    Connections {
        target: root.keyboard

        function onEnteredInputTextChanged() {
            root.takeText();
        }
    }

    Rectangle {
        anchors.fill: parent
        color: KCStyle.secondaryDarkBlue
    }

    Rectangle {
        width: parent.width
        height: 1
        color: KCStyle.keyColor
    }

    KCText {
        anchors { left: entry.left; right: language.left; rightMargin: KCStyle.normalSpacingSize; bottom: entry.top; bottomMargin: KCStyle.smallSpacingSize }
        text: root.keyboard.labelText
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: KCStyle.detailTextPixelSize
        elide: Text.ElideRight
        color: KCStyle.white
    }

    KCTouchTarget {
        id: language

        objectName: "language"
        anchors { right: cancelButton.right; bottom: entry.top; bottomMargin: 1 }
        visible: textKeys.visible && KCTextKeys.locales.length > 1
        width: visible ? languageName.width : 0
        height: entry.y - 2
        background: Rectangle {
            radius: KCStyle.popupItemRadius
            color: language.drawnPressed ? KCStyle.buttonPressed : KCStyle.transparent
        }
        onClicked: KCTextKeys.showNextLocale()

        Row {
            id: languageName

            anchors { bottom: parent.bottom; bottomMargin: KCStyle.smallSpacingSize - 1 }
            spacing: KCStyle.smallSpacingSize

            KCIcon {
                file: "qrc:/KCControls/images/language.svg"
                color: KCStyle.white
            }

            KCText {
                anchors.verticalCenter: parent.verticalCenter
                text: Qt.locale(VirtualKeyboardSettings.locale).nativeLanguageName
                color: KCStyle.white
            }
        }
    }

    Rectangle {
        id: entry

        x: root.keyboard.entryPlace.x
        y: root.keyboard.entryPlace.y
        width: cancelButton.x - KCStyle.normalSpacingSize - x
        height: root.keyboard.entryPlace.height
        radius: KCStyle.popupItemRadius
        color: KCStyle.white
        border { width: root.wasRefused ? KCStyle.failureHandlerButtonBorderWidth : 0; color: KCStyle.red }

        TextInput {
            id: input

            objectName: "input"
            anchors { left: parent.left; right: mark.left; leftMargin: KCStyle.smallEditBoxLeftMargin; rightMargin: KCStyle.normalSpacingSize }
            height: parent.height
            verticalAlignment: TextInput.AlignVCenter
            clip: true
            // Also when the queue of jobs has lain over it, the next key takes the place of the old text.
            persistentSelection: true
            color: KCStyle.mainTextBlack
            selectionColor: KCStyle.blue
            font { family: KCStyle.screenFont; pixelSize: KCStyle.titleTextPixelSize }
            cursorDelegate: Rectangle {
                width: 2
                color: KCStyle.blue
            }
            echoMode: root.keyboard.isPassword ? TextInput.Password : TextInput.Normal
            passwordCharacter: "\u2022"
            passwordMaskDelay: 1000
            maximumLength: root.keyboard.maxCharactersAllowed
            // Told of numbers, Qt's keyboard would make keys for them that nobody sees.
            inputMethodHints: (root.keyboard.isNumber ? Qt.ImhNone : root.keyboard.inputMethodHints) | Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText
            // A USB keyboard has more keys than the number pad.
            validator: root.keyboard.isNumber ? numberKeys : null
            onCursorPositionChanged: KCTextKeys.showAroundCursor(this)
            onTextChanged: if (root.keyboard.enteredInputText !== text) root.keyboard.enteredInputText = text
            onAccepted: root.enter()
            // Some scanners end a code with it.
            Keys.onTabPressed: root.enter()
            // Numbers are shown with a point in every language. Where people write a comma, the number
            // block of a USB keyboard has no other key.
            Keys.onPressed: event => {
                event.accepted = event.text === "," && root.keyboard.isNumber && root.keyboard.numberSigns.includes(".") && root.locale.decimalPoint === ",";
                if (event.accepted)
                    root.typeNumber(".");
                else if (root.keyboard.isNumber)
                    typedNumber.notice(event.text);
            }

            KCTypedNumber {
                id: typedNumber
                input: input
            }

            RegularExpressionValidator {
                id: numberKeys
                regularExpression: new RegExp(`[${root.keyboard.numberSigns.join("")}0-9]*`)
            }
        }

        KCText {
            id: mark

            anchors { right: clear.left; verticalCenter: parent.verticalCenter }
            objectName: "reason"
            width: Math.max(implicitWidth, validSign.width)
            text: root.keyboard.enterWorks && !root.wasRefused ? "" : root.keyboard.enterOffReason
            color: root.wasRefused ? KCStyle.red : KCStyle.darkerGray
            font.pixelSize: KCStyle.detailTextPixelSize

            KCIcon {
                id: validSign

                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                visible: root.keyboard.enterWorks && !root.wasRefused && root.keyboard.currentTextValid && input.text !== ""
                file: "qrc:/KCControls/images/tick.svg"
                color: KCStyle.green
            }
        }

        KCClearButton {
            id: clear

            anchors.right: parent.right
            objectName: "clear"
            onClicked: root.keyboard.clearInputText()
        }
    }

    KCButton {
        id: cancelButton

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; top: entry.top }
        objectName: "cancel"
        textToDisplay: KCSettings.cancelButton
        backgroundColor: KCStyle.secondaryDarkBlue
        textColor: KCStyle.white
        borderColor: KCStyle.white
        borderWidth: KCStyle.failureHandlerButtonBorderWidth
        onClicked: root.keyboard.cancel()
    }

    Item {
        id: textKeys

        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: childrenRect.height
        visible: !root.keyboard.isNumber
    }

    KCNumberPad {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        visible: root.keyboard.isNumber
        signs: root.keyboard.numberSigns
        enterWorks: root.keyboard.enterWorks
        onTyped: text => root.typeNumber(text)
        onErased: input.remove(input.selectionStart - (input.selectedText === "" ? 1 : 0), input.selectionEnd)
        onEntered: root.enter()
    }
}
