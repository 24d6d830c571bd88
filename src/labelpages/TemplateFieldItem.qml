import QtQuick
import KCControls
import KCSupport
import KQPopupMessage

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
    /// No finger, scan or Enter comes here. A page sets it to false for a text that it fills in itself.
    property bool isSupported: !isImage
    /// The keys were up when the popup came.
    property bool keypadWasDisplayed: false
    readonly property var input: loader.item

    /// Shows the text and stores it in the design. False for a text that a barcode cannot hold: it stays
    /// in the field, and the user is told.
    function setTemplateFieldText(fieldText, isReset, updateDesign, reloadDesign) {
        if (input.shownText !== fieldText) {
            input.shownText = fieldText;
            // What the user types or scans next takes the place of what the page has filled in.
            if (!isPicklist && input.activeFocus)
                input.selectAll();
        }
        if (isCopiesField) {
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

    /// False when it was refused.
    function storeTypedText() {
        if (isPicklist)
            return input.storeTypedAnswer();
        input.endScan();
        input.typedNumber.confirm();
        return !isSupported || setTemplateFieldText(input.shownText, false, true, true);
    }

    function showInvalidDataPopup() {
        theFieldsControl.showingErrorPopup = true;
        if (keypad.visible) {
            keypadWasDisplayed = true;
            hideKeypad();
            input.forceActiveFocus();
        }
        KQMessagePresenter.addMessageToQueue(popup);
    }

    /// An error of the printer may lie over the popup, and is not answered here.
    function closeInvalidBarcodePopup() {
        if (KQMessagePresenter.title === popup.title)
            KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
    }

    /// Whether the popup keeps a key from the field.
    function isBlocked(event) {
        if (theFieldsControl.showingErrorPopup && theFieldsControl.replacesRefusedText && /[^\0-\x1f\x7f]/.test(event.text)) {
            closeInvalidBarcodePopup();
            // Below another message the popup stays, to be read later.
            takeNextText();
        }
        return theFieldsControl.showingErrorPopup;
    }

    /// In the place of the refused one.
    function takeNextText() {
        if (!theFieldsControl.showingErrorPopup)
            return;
        theFieldsControl.showingErrorPopup = false;
        if (!isPicklist)
            input.selectAll();
        if (keypadWasDisplayed) {
            keypadWasDisplayed = false;
            openKeypad();
        }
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
        keyboardButton.enabled = visible;
    }

    function setValidBarcode(isValid) {
        if (!isPicklist)
            input.isValidBarcode = isValid;
    }

    function openKeypad() {
        // Not to be opened again from behind.
        keyboardButton.enabled = false;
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

    KQPopupMessage {
        id: popup

        title: qsTranslate("InvalidBarcodeDataPopup", "Invalid Barcode Data") + KQLanguageSupport.retranslate
        body: qsTranslate("InvalidBarcodeDataEnteredPopup", "Invalid data entered for the barcode type. Please enter valid data and try again.")
              + KQLanguageSupport.retranslate
        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.errorIcon()
        onUserResponded: root.takeNextText()
    }

    Component.onCompleted: loader.setSource(Qt.resolvedUrl(isPicklist ? "PicklistField.qml" : "TextPromptField.qml"), { field: root })
}
