pragma ComponentBehavior: Bound
import QtQuick
import QtQuick.Templates as T
import KCControls
import KCSupport

/// Takes the text of a prompt, or the number of copies.
T.TextField {
    id: root

    required property var field
    property alias shownText: root.text
    readonly property alias typedNumber: copies
    property bool isValidBarcode: true

    function setFocus(isFocus) {
        if (isFocus) {
            forceActiveFocus();
            // What comes next takes the place of the old text. With the cursor before that, the keys offer a capital too.
            select(length, 0);
            // For a finger that corrects it there.
            ensureVisible(length);
        } else {
            deselect();
            focus = false;
        }
    }

    function storeTyped() {
        return field.setTemplateFieldText(text, false, true, true);
    }

    function confirm() {
        if (!theFieldsControl.showingErrorPopup)
            setTemplateTextAndRefocus(field.indexNo, text, false);
    }

    leftPadding: KCStyle.templateMediumMargin
    rightPadding: KCStyle.templateMediumMargin
    verticalAlignment: TextInput.AlignVCenter
    clip: true
    color: KCStyle.mainTextBlack
    // A message takes the focus for a moment.
    persistentSelection: true
    selectionColor: KCStyle.blue
    selectedTextColor: KCStyle.white
    font { family: KCStyle.screenFont; pixelSize: KCStyle.smallCommonFontSize }
    placeholderText: field.fieldHint
    inputMethodHints: field.isCopiesField ? Qt.ImhDigitsOnly : Qt.ImhNone
    // At most 9999 copies
    maximumLength: field.isCopiesField ? 4 : 32767
    validator: RegularExpressionValidator {
        regularExpression: root.field.isCopiesField ? /[\t\r]?|[1-9]+[\d]*/ : /.*/
    }

    background: Rectangle {
        radius: KCStyle.popupItemRadius
        color: root.field.isSupported ? KCStyle.white : KCStyle.disabledLightGray
        border {
            width: !root.isValidBarcode || root.activeFocus ? 2 : 1
            color: !root.isValidBarcode ? KCStyle.invalidBarcode : root.activeFocus ? KCStyle.blue : KCStyle.shadowedGray
        }
    }

    cursorDelegate: Rectangle {
        width: 2
        visible: root.activeFocus
        color: KCStyle.blue
    }

    onCursorPositionChanged: KCTextKeys.showAroundCursor(this)
    onTextChanged: {
        check.start();
        if (field.isCopiesField)
            theFieldsControl.setNumberOfCopies(text === "" ? KQPrintProcessorInstance.getNumTWXCopies() : Number(text));
    }
    onAccepted: confirm()
    Keys.onPressed: event => {
        event.accepted = theFieldsControl.isBlocked(event);
        if (!event.accepted && field.isCopiesField)
            copies.notice(event.text);
    }
    Keys.onTabPressed: confirm()
    Keys.onBacktabPressed: {
        if (!keypad.visible && !theFieldsControl.showingErrorPopup && storeTyped())
            theFieldsControl.focusOnPreviousField(field.indexNo);
    }

    // Once for all letters that a scanner sends: a large barcode takes its time.
    Timer {
        id: check
        interval: 0
        onTriggered: root.isValidBarcode = root.text === "" || KQDesignInstance.isValidBarcode(root.field.itemNo, root.text)
    }

    KCTypedNumber {
        id: copies
        input: root
    }

    // The field by itself moves its cursor as soon as a finger comes down, also one that scrolls.
    MouseArea {
        function choose() {
            theFieldsControl.updateFieldFocus(root.field.indexNo);
            if (!theFieldsControl.showingErrorPopup)
                root.field.openKeypad();
        }

        anchors.fill: parent
        onClicked: choose()
        onPressAndHold: mouse => {
            choose();
            root.cursorPosition = root.positionAt(mouse.x, mouse.y);
        }
    }

    KCNameText {
        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; leftMargin: root.leftPadding; rightMargin: root.rightPadding }
        visible: root.text === "" && root.preeditText === ""
        name: root.placeholderText
        color: KCStyle.shadowedGray
    }
}
