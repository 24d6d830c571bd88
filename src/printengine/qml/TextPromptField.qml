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
    /// The host lets it have the keys then.
    readonly property bool answersMessage: theFieldsControl.showingErrorPopup

    function setFocus(isFocus) {
        if (isFocus)
            forceActiveFocus();
        else
            focus = false;
    }

    function confirm() {
        if (!theFieldsControl.showingErrorPopup)
            setTemplateTextAndRefocus(field.indexNo, text, false);
    }

    leftPadding: KCStyle.templateMediumMargin
    rightPadding: KCStyle.templateMediumMargin
    verticalAlignment: TextInput.AlignVCenter
    clip: true
    enabled: field.isSupported
    activeFocusOnPress: false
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

    onPressed: {
        if (keypad.visible)
            return;
        theFieldsControl.updateFieldFocus(field.indexNo);
        if (!theFieldsControl.showingErrorPopup)
            field.openKeypad();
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
    }
    Keys.onTabPressed: confirm()
    Keys.onBacktabPressed: {
        if (!keypad.visible && !theFieldsControl.showingErrorPopup && field.storeTypedText())
            theFieldsControl.focusOnPreviousField(field.indexNo);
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
