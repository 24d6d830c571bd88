import QtQuick
import QtQuick.VirtualKeyboard
import QtQuick.VirtualKeyboard.Settings
import KCSupport

/// A page to enter a text or a number. It lies over the whole application, and its children with it.
/// Enter and Cancel hide it before they report, so that a handler can show it again at once.
Item {
    id: root

    default property alias content: page.data
    property string labelText: ""
    property bool isPassword: false
    /// Digits and formatted numbers get a number pad.
    property int inputMethodHints: Qt.ImhNone
    readonly property bool isNumber: (inputMethodHints & (Qt.ImhDigitsOnly | Qt.ImhFormattedNumbersOnly)) !== 0
    property var numberSigns: inputMethodHints & Qt.ImhFormattedNumbersOnly ? ["-", "."] : []
    property RegularExpressionValidator inputValidator: null
    property int minLength: 0
    property int maxCharactersAllowed: 32767
    /// The text as it stands; enteredInputText lacks what the keyboard has not finished.
    readonly property string inputText: input.text.slice(0, input.cursorPosition) + input.preeditText + input.text.slice(input.cursorPosition)
    property string enteredInputText: ""
    property string suspendedInputText: ""
    property bool currentTextValid: true
    /// An action of EnterKeyAction. None or false: Enter is off.
    property var enterKeyAction: EnterKeyAction.Done
    readonly property bool enterWorks: enterKeyAction ? true : false
    readonly property var locale: Qt.locale(KQLanguageSupport.virtualKbLocale(KQLanguageSupport.currentLanguageIndex))
    property bool wasRefused: false
    /// Why Enter is off. Pages that tell it themselves set it empty.
    property string enterOffReason: (inputText === "" ? qsTr("Nothing entered") : inputText.length < minLength ? qsTr("At least %1 characters").arg(minLength) : qsTr("Not valid"))
                                    + KQLanguageSupport.retranslate

    /// Where the page's own lines begin.
    readonly property var entryBottomAnchor: entry.bottom
    readonly property var entryLeftAnchor: entry.left
    readonly property real margins: KCStyle.smallSpacingSize

    signal search(string value)
    signal cancelled()

    function setInputText(text) {
        enteredInputText = String(text);
    }

    function clearInputText() {
        enteredInputText = "";
    }

    function isInputValid(text) {
        const fits = text.length >= minLength && text.length <= maxCharactersAllowed;
        return fits && (!inputValidator || new RegExp(`^(?:${inputValidator.regularExpression.source})$`).test(text));
    }

    function close() {
        visible = false;
    }

    function enter() {
        InputContext.commit();
        wasRefused = !enterWorks;
        if (wasRefused)
            return;
        visible = false;
        search(enteredInputText);
    }

    function cancel() {
        visible = false;
        cancelled();
    }

    /// What the number pad types takes the place of what is selected.
    function typeNumber(text) {
        input.remove(input.selectionStart, input.selectionEnd);
        input.insert(input.cursorPosition, text);
    }

    // The first key replaces an old number, but it goes on with an address.
    function selectNumber() {
        if (isNumber && !isNaN(input.text))
            input.selectAll();
    }

    visible: false
    implicitWidth: parent ? parent.width : 0
    implicitHeight: parent ? parent.height : 0
    onInputTextChanged: wasRefused = false
    onEnteredInputTextChanged: {
        if (input.text === enteredInputText)
            return;
        input.text = enteredInputText;
        selectNumber();
    }
    onVisibleChanged: {
        if (visible) {
            KCSettings.openKeyboard = root;
            input.forceActiveFocus();
            selectNumber();
        } else {
            visible = false;
            // A USB keyboard would go on typing here.
            input.focus = false;
            if (KCSettings.openKeyboard === root)
                KCSettings.openKeyboard = null;
        }
    }

    KCApplicationLayer {
        id: page

        owner: root

        Rectangle {
            anchors.fill: parent
            color: KCStyle.secondaryDarkBlue
        }

        Rectangle {
            width: parent.width
            height: 1
            color: KCStyle.keyColor
        }

        Text {
            id: prompt

            anchors { left: entry.left; right: language.left; rightMargin: KCStyle.normalSpacingSize; bottom: entry.top; bottomMargin: KCStyle.smallSpacingSize }
            text: root.labelText
            textFormat: Text.PlainText
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.detailTextPixelSize
            elide: Text.ElideRight
            color: KCStyle.white
            font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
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

                Text {
                    anchors.verticalCenter: parent.verticalCenter
                    text: Qt.locale(VirtualKeyboardSettings.locale).nativeLanguageName
                    textFormat: Text.PlainText
                    color: KCStyle.white
                    font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
                }
            }
        }

        Rectangle {
            id: entry

            anchors { left: parent.left; right: cancelButton.left; leftMargin: KCStyle.largeSpacingSize; rightMargin: KCStyle.normalSpacingSize }
            y: KCStyle.getOptimumSize(34, 57)
            height: KCStyle.touchTargetDimensionsMin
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
                color: KCStyle.mainTextBlack
                selectionColor: KCStyle.blue
                font { family: KCStyle.screenFont; pixelSize: KCStyle.titleTextPixelSize }
                cursorDelegate: Rectangle {
                    width: 2
                    color: KCStyle.blue
                }
                echoMode: root.isPassword ? TextInput.Password : TextInput.Normal
                passwordCharacter: "\u2022"
                passwordMaskDelay: 1000
                maximumLength: root.maxCharactersAllowed
                inputMethodHints: root.inputMethodHints | Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText
                // A USB keyboard has more keys than the number pad.
                validator: root.isNumber ? numberKeys : null
                onTextChanged: if (root.enteredInputText !== text) root.enteredInputText = text
                onAccepted: root.enter()
                // Numbers are shown with a point in every language. Where people write a comma, the number
                // block of a USB keyboard has no other key.
                Keys.onPressed: event => {
                    event.accepted = event.text === "," && root.isNumber && root.numberSigns.includes(".") && root.locale.decimalPoint === ",";
                    if (event.accepted)
                        root.typeNumber(".");
                }

                RegularExpressionValidator {
                    id: numberKeys
                    regularExpression: new RegExp(`[${root.numberSigns.join("")}0-9]*`)
                }
            }

            Text {
                id: mark

                anchors { right: clear.left; verticalCenter: parent.verticalCenter }
                objectName: "reason"
                width: Math.max(implicitWidth, validSign.width)
                text: root.enterWorks ? "" : root.enterOffReason
                textFormat: Text.PlainText
                color: root.wasRefused ? KCStyle.red : KCStyle.darkerGray
                font { family: KCStyle.screenFont; pixelSize: KCStyle.detailTextPixelSize }

                KCIcon {
                    id: validSign

                    anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                    visible: root.enterWorks && root.currentTextValid && input.text !== ""
                    file: "qrc:/KCControls/images/tick.svg"
                    color: KCStyle.green
                }
            }

            KCClearButton {
                id: clear

                anchors.right: parent.right
                objectName: "clear"
                onClicked: root.clearInputText()
            }
        }

        KCButton {
            id: cancelButton

            anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; top: entry.top }
            objectName: "cancel"
            width: KCStyle.getOptimumSize(80, 152)
            padding: KCStyle.smallSpacingSize
            textToDisplay: KCSettings.cancelButton
            backgroundColor: KCStyle.secondaryDarkBlue
            textColor: KCStyle.white
            borderColor: KCStyle.white
            borderWidth: KCStyle.failureHandlerButtonBorderWidth
            onClicked: root.cancel()
        }

        Item {
            id: textKeys

            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            height: childrenRect.height
            visible: !root.isNumber
            onVisibleChanged: if (visible) KCTextKeys.showIn(textKeys)
        }

        KCNumberPad {
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            visible: root.isNumber
            signs: root.numberSigns
            enterWorks: root.enterWorks
            onTyped: text => root.typeNumber(text)
            onErased: input.remove(input.selectionStart - (input.selectedText === "" ? 1 : 0), input.selectionEnd)
            onEntered: root.enter()
        }
    }
}
