pragma ComponentBehavior: Bound
import QtQuick
import QtQuick.Templates as T
import KCSupport

/// Takes the text of a prompt, or the number of copies.
T.TextField {
    id: root

    required property var field
    property alias shownText: root.text
    property bool isValidBarcode: true
    /// The copies did not take all that was typed. A code scanned into them would else print thousands of
    /// labels.
    property bool isCut: false
    /// The host lets it have the keys then.
    readonly property bool answersMessage: theFieldsControl.showingErrorPopup

    function setFocus(isFocus) {
        if (isFocus)
            forceActiveFocus();
        else
            focus = false;
    }

    /// What stands there is confirmed, not what was typed: the user has to see it first.
    function confirm() {
        if (theFieldsControl.showingErrorPopup)
            return;
        if (isCut)
            selectAll();
        else
            setTemplateTextAndRefocus(field.indexNo, text, false);
        isCut = false;
    }

    function takesCopies(typed) {
        const copies = `${text.slice(0, selectionStart)}${typed}${text.slice(selectionEnd)}`;
        return copies.length <= maximumLength && /^[1-9]\d*$/.test(copies);
    }

    leftPadding: KCStyle.templateMediumMargin
    rightPadding: KCStyle.templateMediumMargin
    verticalAlignment: TextInput.AlignVCenter
    clip: true
    enabled: field.isSupported
    activeFocusOnPress: false
    // A finger that moves scrolls the fields.
    selectByMouse: false
    color: KCStyle.mainTextBlack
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

    onTextChanged: isValidBarcode = text === "" || KQDesignInstance.isValidBarcode(field.itemNo, text)
    onTextEdited: {
        if (field.isCopiesField)
            theFieldsControl.setNumberOfCopies(text === "" ? KQPrintProcessorInstance.getNumTWXCopies() : Number(text));
    }
    onAccepted: {
        if (theFieldsControl.showingErrorPopup)
            field.closeInvalidBarcodePopup();
        else
            confirm();
    }
    Keys.onPressed: event => {
        event.accepted = theFieldsControl.showingErrorPopup && event.key !== Qt.Key_Enter && event.key !== Qt.Key_Return;
        if (field.isCopiesField && /[!-~]/.test(event.text) && !takesCopies(event.text))
            isCut = true;
    }
    Keys.onTabPressed: confirm()
    Keys.onBacktabPressed: {
        if (!keypad.visible && !theFieldsControl.showingErrorPopup && field.storeTypedText())
            theFieldsControl.focusOnPreviousField(field.indexNo);
    }

    TapHandler {
        onTapped: {
            theFieldsControl.updateFieldFocus(root.field.indexNo);
            if (!theFieldsControl.showingErrorPopup)
                root.field.openKeypad();
        }
    }

    Text {
        anchors { fill: parent; leftMargin: root.leftPadding; rightMargin: root.rightPadding }
        visible: root.text === "" && root.preeditText === ""
        verticalAlignment: Text.AlignVCenter
        text: root.placeholderText
        textFormat: Text.PlainText
        elide: Text.ElideRight
        color: KCStyle.shadowedGray
        font: root.font
    }
}
