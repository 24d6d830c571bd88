import QtQuick
import KCSupport
import KQPopupMessage

/// The fields of a template: one for each prompt, and one for the copies. Confirming the last one prints
/// the label and empties them for the next. The page around it is known to it and its fields by name.
Column {
    id: root

    property int curFocusIndex: 0
    property int numCopies: 0
    property bool showingErrorPopup: false
    /// Text was typed or scanned where no field takes it.
    property bool hasStrayText: false

    function addNewField(index, promptText) {
        const type = KQDesignInstance.getTemplateItemType(index);
        addField({
            itemNo: String(index), indexNo: index - 1, fieldHint: promptText,
            isPicklist: type === KQDesignInstance.convertPromptTypeIndex("picklist"),
            isBarcode: type === KQDesignInstance.convertPromptTypeIndex("barcode"),
            isImage: type === KQDesignInstance.convertPromptTypeIndex("image")
        });
    }

    function addCopiesField() {
        if (!KQDesignInstance.isPromptAtPrint())
            return;
        setNumberOfCopies(KQPrintProcessorInstance.getNumTWXCopies());
        addField({
            itemNo: String(children.length + 1), indexNo: children.length, isCopiesField: true,
            fieldHint: Qt.binding(() => qsTr("Number of copies: %1").arg(KQPrintProcessorInstance.getNumTWXCopies())
                                        + KQLanguageSupport.retranslate)
        });
    }

    // Made here, the field finds the page's names.
    function addField(properties) {
        Qt.createComponent(Qt.resolvedUrl("TemplateFieldItem.qml")).createObject(root, properties);
    }

    function deleteAllFields() {
        curFocusIndex = 0;
        for (const field of Array.from(children)) {
            // It is destroyed later, and must not be counted until then.
            field.parent = null;
            field.destroy();
        }
        // The next template prints in its own.
        numCopies = 0;
        showingErrorPopup = false;
        KQMessagePresenter.removeMessageFromQueue(popup);
    }

    function setNumberOfCopies(numOfCopies) {
        numCopies = numOfCopies;
        previewArea.updateDimensionString();
    }

    function setCurrentFocusIndex(index) {
        curFocusIndex = index;
        keypad.promptIndex = index + 1;
    }

    /// A text that was typed but not confirmed counts too: the label has to show what its field shows.
    function updateFieldFocus(index) {
        if (index !== curFocusIndex) {
            if (!children[curFocusIndex].input.storeTyped())
                return;
            deselectCurrentField();
        }
        children[index].setFieldFocus();
    }

    function focusOnCurrentField() {
        children[curFocusIndex].setFieldFocus();
    }

    function deselectCurrentField() {
        children[curFocusIndex].removeFieldFocus();
    }

    function focusOnFirstEnabledField() {
        Array.from(children).find(field => field.isSupported)?.setFieldFocus();
    }

    /// An error of the printer may lie over the popup, and is not answered here.
    function closeInvalidBarcodePopup() {
        if (KQMessagePresenter.title === popup.title)
            KQMessagePresenter.forwardResponse(KQMessagePresenter.oKButton());
    }

    function isCurrentFieldBarcode() {
        return children[curFocusIndex].isBarcode;
    }

    function setCurrentFieldValidBarcode(isValidBarcode) {
        children[curFocusIndex].setValidBarcode(isValidBarcode);
    }

    function focusOnNextField(withKeyboard) {
        const next = Array.from(children).findIndex((field, index) => index > curFocusIndex && field.isSupported);
        if (next < 0) {
            printLabel(withKeyboard);
            return;
        }
        deselectCurrentField();
        children[next].setFieldFocus(withKeyboard);
        scrollTo(next);
        if (withKeyboard && children[next].isPicklist)
            hideKeypad();
    }

    function focusOnPreviousField(currentIndex) {
        for (let previous = currentIndex - 1; previous >= 0; --previous) {
            if (!children[previous].isSupported)
                continue;
            deselectCurrentField();
            children[previous].setFieldFocus(false);
            scrollTo(previous);
            return;
        }
    }

    /// The job is made for this one print, so it lies where nobody lists it.
    function printLabel(withKeyboard) {
        const folder = KQStoredPrintJobsManager.getInternalJobProcessingTempFolder() + "/";
        const path = KQPrintProcessorInstance.setupTemplateDirectoryAndDataForPrint(folder, numCopies);
        if (path === "") {
            tell(qsTr("Cannot print this label"), KQDesignInstance.areBarcodesValid() ? qsTr("The printer may be full. Delete old jobs.") : qsTr("A barcode cannot hold its text."));
            return;
        }
        KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue(path);
        if (withKeyboard)
            hideKeypad();
        resetTemplate(withKeyboard);
    }

    function resetTemplate(withKeyboard) {
        setNumberOfCopies(KQPrintProcessorInstance.getNumTWXCopies());
        if (withKeyboard)
            clearKeypad();
        const fields = Array.from(children);
        if (fields.length === 0)
            return;
        deselectCurrentField();
        // The label is drawn once, with the first of them.
        for (let index = fields.length - 1; index >= 0; --index)
            fields[index].setTemplateFieldText(fields[index].isPicklist ? fields[index].fieldHint : "", true, true, index === 0);
        focusOnFirstEnabledField();
        scrollTo(curFocusIndex);
    }

    /// The fields take nothing until the user has closed it: the next scan would get into the wrong one.
    function tell(title, body) {
        const field = children[curFocusIndex];
        if (keypad.visible) {
            field.keypadWasDisplayed = true;
            hideKeypad();
        }
        if (field?.isSupported)
            field.input.forceActiveFocus();
        showingErrorPopup = true;
        hasStrayText = false;
        popup.title = title;
        popup.body = body;
        KQMessagePresenter.addMessageToQueue(popup);
    }

    /// For keys that go to no field. An Enter behind a text only ends that.
    function isEnterAlone(event) {
        const isEnter = event.key === Qt.Key_Enter || event.key === Qt.Key_Return;
        const isAlone = isEnter && !hasStrayText;
        hasStrayText = !isEnter && (hasStrayText || /[^\0-\x1f\x7f]/.test(event.text));
        return isAlone;
    }

    /// Whether the popup keeps a key from the fields.
    function isBlocked(event) {
        if (!showingErrorPopup)
            return false;
        if (isEnterAlone(event))
            closeInvalidBarcodePopup();
        return true;
    }

    width: parent ? parent.width * KCStyle.templateLargeWidthRatio - KCStyle.templateGeneralPadding : 0
    spacing: KCStyle.templateLargeMargin

    KQPopupMessage {
        id: popup

        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.errorIcon()
        onUserResponded: {
            root.showingErrorPopup = false;
            const field = root.children[root.curFocusIndex];
            if (!field?.isSupported)
                return;
            field.setFieldFocus(field.keypadWasDisplayed);
            field.keypadWasDisplayed = false;
        }
    }
}
