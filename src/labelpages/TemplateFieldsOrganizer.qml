import QtQuick
import KCSupport

/// The fields of a template: one for each prompt, and one for the copies. Confirming the last one prints
/// the label and empties them for the next. The page around it is known to it and its fields by name.
Column {
    id: root

    property int curFocusIndex: 0
    property int numCopies: 0
    property bool showingErrorPopup: false
    /// What is typed while the popup is up closes it, and takes the place of the refused text.
    property bool replacesRefusedText: false
    /// The copies of a label that the user has refused at a last look: the code that is scanned into them is for this label
    /// again. Who changes them has come back for that.
    property int refusedCopies: 0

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
        for (const field of Array.from(children)) {
            // It is destroyed later, and must not be counted until then.
            field.parent = null;
            field.destroy();
        }
        curFocusIndex = 0;
        // The next template prints in its own.
        numCopies = 0;
        showingErrorPopup = false;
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
            if (!children[curFocusIndex].storeTypedText())
                return;
            deselectCurrentField();
        }
        children[index].setFieldFocus();
    }

    function focusOnCurrentField() {
        children[curFocusIndex].setFieldFocus();
    }

    /// The user has refused the label at a last look, and goes on in its field.
    function refuseLabel() {
        focusOnCurrentField();
        refusedCopies = numCopies;
    }

    function deselectCurrentField() {
        refusedCopies = 0;
        children[curFocusIndex].removeFieldFocus();
    }

    function focusOnFirstEnabledField() {
        Array.from(children).find(field => field.isSupported)?.setFieldFocus();
    }

    function closeInvalidBarcodePopup() {
        children[curFocusIndex].closeInvalidBarcodePopup();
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

    /// The job is made for this one print, so it lies where nobody lists it. A page may have another way.
    function printJob(copies) {
        const folder = KQStoredPrintJobsManager.getInternalJobProcessingTempFolder() + "/";
        const path = KQPrintProcessorInstance.setupTemplateDirectoryAndDataForPrint(folder, copies);
        if (path !== "")
            KQStoredPrintJobsManager.createAndAddTemplateJobToPrintQueue(path);
    }

    /// Who scans does not look up: also behind a label that cannot be printed, the next text is the next label's.
    function printLabel(withKeyboard) {
        printJob(numCopies);
        if (withKeyboard)
            hideKeypad();
        resetTemplate(withKeyboard);
    }

    /// The copies alone make no label, nor do the texts of the page.
    function isFilledIn() {
        return Array.from(children).some(({isCopiesField, isSupported, isPicklist, input}) => !isCopiesField && isSupported && (isPicklist ? input.isAnswered : input.shownText !== ""));
    }

    /// For the text of the next label. It is this one's where nothing is filled in: an Enter too many has led past the fields.
    function endLabel() {
        // The page may have a button for it, which a finger touches without Enter.
        if (!children[curFocusIndex].storeTypedText())
            return;
        if (isFilledIn()) {
            printLabel(false);
            return;
        }
        deselectCurrentField();
        focusOnFirstEnabledField();
        scrollTo(curFocusIndex);
    }

    /// Prints what is filled in, and confirms the text as the first one of the next label. A refused label begins anew: with
    /// its old texts it would look complete, while the next code still goes into its second field.
    function beginNextLabel(text) {
        if (numCopies === refusedCopies)
            empty(Array.from(children).filter(field => !field.isCopiesField));
        endLabel();
        if (children[curFocusIndex].isCopiesField)
            return;
        const {input} = children[curFocusIndex];
        input.type(text);
        input.confirm();
    }

    function resetTemplate(withKeyboard) {
        setNumberOfCopies(KQPrintProcessorInstance.getNumTWXCopies());
        if (withKeyboard)
            clearKeypad();
        const fields = Array.from(children);
        if (fields.length === 0)
            return;
        deselectCurrentField();
        empty(fields);
        focusOnFirstEnabledField();
        scrollTo(curFocusIndex);
    }

    /// The label is drawn once, with the first of them.
    function empty(fields) {
        for (let index = fields.length - 1; index >= 0; --index)
            fields[index].setTemplateFieldText(fields[index].isPicklist ? fields[index].fieldHint : "", true, true, index === 0);
    }

    width: parent ? parent.width * KCStyle.templateLargeWidthRatio - KCStyle.templateGeneralPadding : 0
    spacing: KCStyle.templateLargeMargin
}
