import QtQuick
import KCControls
import KCSupport

/// A field for one prompt of a template, or for the copies.
Column {
    id: root

    property string itemNo: "1"
    property int indexNo: 0
    property string fieldHint: ""
    property bool isCopiesField: false
    property bool isPicklist: false
    property bool isBarcode: false
    property bool isImage: false
    readonly property bool isSupported: !isImage
    /// The keys were up when the popup came.
    property bool keypadWasDisplayed: false
    readonly property var input: loader.item

    /// Shows the text and stores it in the design. False for what the field cannot hold: the user is told.
    function setTemplateFieldText(fieldText, isReset, updateDesign, reloadDesign) {
        input.shownText = fieldText;
        if (isCopiesField) {
            if (!input.typedNumber.confirm()) {
                theFieldsControl.tell(qsTr("Invalid Number of Copies"), qsTr("Enter a number from 1 to 9999."));
                return false;
            }
            if (fieldText !== "")
                theFieldsControl.setNumberOfCopies(Number(fieldText));
            return true;
        }
        if (!updateDesign)
            return true;

        const prompt = Number(itemNo);
        const text = isReset && isPicklist ? "" : input.shownText;
        if (text !== "" && !KQDesignInstance.isValidBarcode(itemNo, text)) {
            showInvalidDataPopup();
            return false;
        }
        KQDesignInstance.setTemplateItemValue(prompt, text);
        if (isPicklist)
            input.isAnswered = text !== "";
        KQPrintProcessorInstance.updateAutosize(prompt);
        if (reloadDesign) {
            KQPrintProcessorInstance.updateTextForEditor();
            KQPrintProcessorInstance.resetLengthOverride();
            theEditorControl.resizeIfNecessary(text === "");
            theEditorControl.loadDesign();
            theEditorControl.zoomToFit();
        }
        return true;
    }

    function showInvalidDataPopup() {
        theFieldsControl.tell(qsTranslate("InvalidBarcodeDataPopup", "Invalid Barcode Data"),
                              qsTranslate("InvalidBarcodeDataEnteredPopup", "Invalid data entered for the barcode type. Please enter valid data and try again."));
    }

    function closeInvalidBarcodePopup() {
        theFieldsControl.closeInvalidBarcodePopup();
    }

    function setFieldFocus(withKeyboard) {
        setKeyboardIconVisible(true);
        input.setFocus(true);
        theFieldsControl.setCurrentFocusIndex(indexNo);
        if (withKeyboard)
            keyboardTimer.start();
    }

    function removeFieldFocus() {
        keyboardTimer.stop();
        setKeyboardIconVisible(false);
        input.setFocus(false);
    }

    function setKeyboardIconVisible(visible) {
        if (!isSupported || isPicklist)
            return;
        keyboardButton.visible = visible;
    }

    function setValidBarcode(isValid) {
        if (!isPicklist)
            input.isValidBarcode = isValid;
    }

    function openKeypad() {
        setKeypad(fieldHint, input.shownText, indexNo, isCopiesField);
    }

    width: parent ? parent.width * KCStyle.templateLargeWidthRatio - KCStyle.templateGeneralPadding : 0
    spacing: KCStyle.templateLargeMargin

    Row {
        id: line

        width: root.width * KCStyle.templateFieldItemWidthRatio
        height: KCStyle.standardDisplayLargeSpacing
        spacing: KCStyle.templateSmallMargin

        KCText {
            width: KCStyle.templateFieldCharacterWidth * root.itemNo.length + KCStyle.smallCommonMinFontSize
            height: parent.height
            verticalAlignment: Text.AlignVCenter
            text: `${root.itemNo}.`
            color: KCStyle.darkerGray
            font.pixelSize: KCStyle.smallCommonFontSize
        }

        Loader {
            id: loader

            width: line.width - KCStyle.templateFieldCharacterWidth * (root.itemNo.length - 1)
            height: KCStyle.standardDisplayLargeSpacing
            enabled: root.isSupported
        }

        KCThreeStateButton {
            id: keyboardButton

            anchors.verticalCenter: parent.verticalCenter
            objectName: "keyboard"
            width: KCStyle.standardIconSize
            height: parent.height
            visible: false
            enabled: !keypad.visible
            imageNormal: "qrc:/KCScreens/images/ic_keyboard.svg"
            imageSize: KCStyle.standardIconSize
            imageColor: KCStyle.keyboardBlue
            onClicked: root.openKeypad()
        }
    }

    Item {
        width: line.width
        height: 1

        Rectangle {
            x: 2 * KCStyle.templateGeneralPadding
            width: parent.width - x
            height: 1
            color: KCStyle.lightGray
        }
    }

    Timer {
        id: keyboardTimer

        // Behind the change of the focus, so that the keys follow it.
        interval: 1
        onTriggered: if (!root.isPicklist) keyboardButton.clicked()
    }

    Component.onCompleted: loader.setSource(Qt.resolvedUrl(isPicklist ? "PicklistField.qml" : "TextPromptField.qml"), { field: root })
}
