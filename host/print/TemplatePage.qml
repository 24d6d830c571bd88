pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCPrintEngine
import KCSupport
import KQPopupMessage

/// Fill in, print, next: the fields of a template beside its label, and the keys below. The fields find
/// the names of this file.
PrintPage {
    id: templateMain

    /// The user types on the screen, so that the keys come back with the next field.
    property bool usesKeys: true
    /// Shown before the label prints, where the user has chosen that.
    property bool showsPreview: false
    property string openFile: ""
    /// Pictures cannot be filled in here.
    readonly property bool hasFields: Array.from(theFieldsControl.children).some(field => field.isSupported)

    function show(name, file) {
        title = name;
        openFile = file;
        usesKeys = true;
        showsPreview = false;
        theFieldsControl.deleteAllFields();
        KQPrintAppInterface.templateMainActive = true;
        ownDesign.enabled = false;
        if (!KQDesignInstance.open(file)) {
            end(failure);
            return;
        }
        ownDesign.enabled = true;
        theEditorControl.loadDesign();
        theEditorControl.zoomToFit();
        for (let prompt = 1; prompt <= KQDesignInstance.numPrompts; ++prompt)
            theFieldsControl.addNewField(prompt, KQDesignInstance.getPromptText(prompt));
        if (KCCurrentJob.isSpooled)
            theFieldsControl.addCopiesField();
        // The texts of the file are samples: a field that is left out must not print one.
        theFieldsControl.resetTemplate(false);
        if (hasFields)
            showKeys();
        else
            showPreview();
    }

    /// Not by one of its name that lies elsewhere: it may be older than that of a stick that was pulled out.
    function isReplaced() {
        const {numFiles, object} = KQStoredPrintJobsManager;
        const isBeside = path => openFile.startsWith(path.slice(0, path.lastIndexOf("/") + 1));
        return KQDesignInstance.hasChanged() && Array.from(Array(numFiles).keys()).some(place => object.fileNameAt(place) === title && isBeside(object.pathNameAt(place)));
    }

    function end(reason) {
        KQMessagePresenter.addMessageToQueue(reason);
        close();
    }

    function field(index) {
        return theFieldsControl.children[index];
    }

    /// For the field that has the focus, if it takes keys.
    function showKeys() {
        const current = field(theFieldsControl.curFocusIndex);
        if (current.isSupported && !current.isPicklist)
            current.openKeypad();
    }

    function setKeypad(hint, text, index, isCopiesField) {
        usesKeys = true;
        keypad.visible = true;
        scrollTo(index);
    }

    function hideKeypad() {
        keypad.visible = false;
    }

    // The keys write into the fields and keep nothing.
    function clearKeypad() {
    }

    /// No further than it has to: a second tap means the same field.
    function scrollTo(index) {
        theFieldsControl.forceLayout();
        const top = field(index).y;
        const bottom = top + field(index).height + theFieldsControl.y;
        fields.contentY = Math.min(top, Math.max(fields.contentY, bottom - fields.height));
    }

    function setTemplateTextAndRefocus(index, text, isReset) {
        if (!field(index).setTemplateFieldText(text, isReset, true, true))
            return;
        const isLast = Array.from(theFieldsControl.children).slice(index + 1).every(other => !other.isSupported);
        if (isLast && KQPrintingPreferences.forcePrintPreviewToggle)
            showPreview();
        else
            goOn();
    }

    /// To the next field, or behind the last one to the next label.
    function goOn() {
        theFieldsControl.focusOnNextField(keypad.visible);
        if (usesKeys && !keypad.visible && hasFields)
            showKeys();
    }

    function showPreview() {
        if (hasFields)
            theFieldsControl.deselectCurrentField();
        hideKeypad();
        showsPreview = true;
        preview.regenerateView();
        nextText.clear();
        nextText.forceActiveFocus();
    }

    /// Enter prints the label that shows, and confirms what was typed meanwhile as the first text of the
    /// next one.
    function printLabel(isEntered) {
        const text = nextText.text;
        showsPreview = !hasFields;
        if (hasFields && isEntered && text !== "")
            theFieldsControl.endLabel();
        else
            theFieldsControl.focusOnNextField(false);
        if (!hasFields) {
            showPreview();
            return;
        }
        if (usesKeys)
            showKeys();
        if (text === "")
            return;
        const {input} = field(theFieldsControl.curFocusIndex);
        input.type(text);
        if (isEntered)
            input.confirm();
    }

    function handleBack() {
        const input = hasFields ? field(theFieldsControl.curFocusIndex).input : null;
        if (input?.isOpen) {
            input.closeCombo();
        } else if (showsPreview && hasFields) {
            showsPreview = false;
            theFieldsControl.refuseLabel();
        } else if (keypad.visible) {
            usesKeys = false;
            hideKeypad();
            theFieldsControl.focusOnCurrentField();
        } else {
            close();
        }
        return true;
    }

    showsTitle: !keypad.visible
    onPageHidden: {
        ownDesign.enabled = false;
        KQPrintAppInterface.templateMainActive = false;
        hideKeypad();
        theFieldsControl.deleteAllFields();
    }

    KQPopupMessage {
        id: failure

        title: qsTr("Cannot open this template") + KQLanguageSupport.retranslate
        body: qsTr("Its file is damaged or not a label design.") + KQLanguageSupport.retranslate
        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.errorIcon()
    }

    /// Another application may open its own, also behind this page. The fields would then fill in that one.
    Connections {
        id: ownDesign

        target: KQDesignInstance
        enabled: false

        function onDesignChanged() {
            templateMain.end(interruption);
        }
    }

    /// What is being filled in still prints as it shows.
    Connections {
        target: KQStoredPrintJobsManager
        enabled: ownDesign.enabled

        function onFileListSizeOrOrderChanged() {
            if (!theFieldsControl.isFilledIn() && templateMain.isReplaced())
                templateMain.end(replacement);
        }
    }

    KQPopupMessage {
        id: interruption

        title: qsTr("Fill in your label again") + KQLanguageSupport.retranslate
        body: qsTr("Another application has opened its own.") + KQLanguageSupport.retranslate
        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.infoIcon()
    }

    KQPopupMessage {
        id: replacement

        title: qsTr("Open this template again") + KQLanguageSupport.retranslate
        body: qsTr("There is a newer version of it.") + KQLanguageSupport.retranslate
        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.infoIcon()
    }

    // The label's size is not shown.
    QtObject {
        id: previewArea

        function updateDimensionString() {
        }
    }

    Item {
        id: area

        anchors { top: parent.top; left: parent.left; right: parent.right; bottom: keypad.top }

        Flickable {
            id: fields

            width: parent.width * 0.56
            height: parent.height
            visible: !templateMain.showsPreview
            contentHeight: theFieldsControl.y + theFieldsControl.height
            clip: true
            boundsBehavior: Flickable.StopAtBounds
            onHeightChanged: if (templateMain.hasFields) templateMain.scrollTo(theFieldsControl.curFocusIndex)

            TemplateFieldsOrganizer {
                id: theFieldsControl

                // The labels are drawn while the user fills in the next.
                function printJob(copies) {
                    KQPrintProcessorInstance.printTemplate(KQStoredPrintJobsManager, copies);
                    if (KCCurrentJob.startsQueue)
                        KQManualPrintManager.pauseQueue = false;
                    // Not at once: the fields are still to be emptied.
                    if (templateMain.isReplaced())
                        Qt.callLater(templateMain.end, replacement);
                }

                objectName: "fields"
                // With one text, the next scan is that again or the next label's. Else nobody knows its field.
                replacesRefusedText: Array.from(children).filter(field => field.isSupported && !field.isCopiesField).length === 1
                x: KCStyle.largeSpacingSize
                y: KCStyle.normalSpacingSize
            }
        }

        KCScrollBar {
            flickableArea: fields
            visible: fields.visible && size < 1
        }

        Rectangle {
            anchors { top: parent.top; bottom: parent.bottom; left: fields.right; right: parent.right }
            visible: !templateMain.showsPreview
            color: KCStyle.editorControlColor

            EditorControl {
                id: theEditorControl

                anchors { fill: parent; margins: KCStyle.normalSpacingSize }
                onWidthChanged: zoomToFit()
                onHeightChanged: zoomToFit()
            }
        }

        PrintPreviewControl {
            id: preview

            anchors { top: parent.top; bottom: parent.bottom; left: parent.left; right: printButton.left; rightMargin: KCStyle.largeSpacingSize }
            visible: templateMain.showsPreview
            // A single row is seen whole, more are there to scroll through.
            pageMode: KQPrintProcessorInstance.numPrintPages === 1
            onHeightChanged: if (templateMain.showsPreview) regenerateView()
        }

        TextInput {
            id: nextText

            objectName: "next"
            anchors { left: printButton.left; right: printButton.right; top: nextTitle.bottom }
            visible: templateMain.showsPreview
            // Else it would keep the focus of a page that has closed, and each scan would print.
            enabled: visible
            clip: true
            color: KCStyle.mainTextBlack
            font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
            cursorDelegate: Rectangle {
                width: 2
                visible: nextText.text !== ""
                color: KCStyle.blue
            }
            onAccepted: templateMain.printLabel(true)
            Keys.onTabPressed: templateMain.printLabel(true)
        }

        // The field with the copies is hidden now.
        KCText {
            id: copies

            anchors { left: printButton.left; right: printButton.right; top: printButton.bottom; topMargin: KCStyle.smallSpacingSize }
            visible: templateMain.showsPreview
            text: qsTranslate("TemplateFieldsOrganizer", "Number of copies: %1").arg(theFieldsControl.numCopies) + KQLanguageSupport.retranslate
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.detailTextPixelSize
            color: KCStyle.mainTextBlack
        }

        KCText {
            id: nextTitle

            anchors { left: printButton.left; right: printButton.right; top: copies.bottom; topMargin: KCStyle.largeSpacingSize }
            visible: nextText.visible && nextText.text !== ""
            text: qsTr("Next label") + KQLanguageSupport.retranslate
            color: KCStyle.darkerGray
        }

        KCButton {
            id: printButton

            objectName: "print"
            // Not where the keys come: the second tap of a hurry would type into the next label.
            anchors { right: parent.right; top: parent.top; margins: KCStyle.largeSpacingSize }
            width: KCStyle.getOptimumSize(160, 293)
            height: KCStyle.stepButtonSize
            visible: templateMain.showsPreview
            textToDisplay: qsTr("Print") + KQLanguageSupport.retranslate
            onClicked: templateMain.printLabel(false)
        }
    }

    Item {
        id: keypad

        property int promptIndex: 0

        objectName: "keypad"
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: visible ? KCTextKeys.panel?.height ?? 0 : 0
        visible: false
        onVisibleChanged: if (visible) KCTextKeys.showIn(keypad)
    }
}
