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

    /// The user types on the screen.
    property bool usesKeys: true
    /// Shown before the label prints, where the user has chosen that.
    property bool showsPreview: false
    property bool isOnStick: false
    /// Pictures cannot be filled in here.
    readonly property bool hasFields: Array.from(theFieldsControl.children).some(field => field.isSupported)

    function show(name, file) {
        title = name;
        isOnStick = KQStoredPrintJobsManager.object.isOnStick(file);
        usesKeys = true;
        showsPreview = false;
        theFieldsControl.deleteAllFields();
        KQPrintAppInterface.templateMainActive = true;
        if (!KQDesignInstance.open(file)) {
            end(failure);
            return;
        }
        if (!KQDesignInstance.hasFonts()) {
            KQStoredPrintJobsManager.twxJobProcessingUserError = KCEnums.jobFontsMissing;
            close();
            return;
        }
        theEditorControl.loadDesign();
        theEditorControl.zoomToFit();
        for (let prompt = 1; prompt <= KQDesignInstance.numPrompts; ++prompt)
            theFieldsControl.addNewField(prompt, KQDesignInstance.getPromptText(prompt));
        if (KCCurrentJob.isSpooled)
            theFieldsControl.addCopiesField();
        // Its texts are samples.
        theFieldsControl.resetTemplate(false);
        if (!hasFields)
            showPreview();
    }

    function end(reason) {
        KQMessagePresenter.addMessageToQueue(reason);
        close();
    }

    function setKeypad(hint, text, index, isCopiesField) {
        usesKeys = true;
    }

    // The keys follow the focus.
    function hideKeypad() {
    }

    // They write into the fields and keep nothing.
    function clearKeypad() {
    }

    function scrollTo(index) {
        theFieldsControl.forceLayout();
        const field = theFieldsControl.children[index];
        const bottom = field.y + field.height + theFieldsControl.y;
        // No further than it has to.
        fields.contentY = Math.min(field.y, Math.max(fields.contentY, bottom - fields.height));
    }

    function setTemplateTextAndRefocus(index, text, isReset) {
        const isLast = Array.from(theFieldsControl.children).slice(index + 1).every(field => !field.isSupported);
        if (!theFieldsControl.children[index].setTemplateFieldText(text, isReset, true, true))
            return;
        // Only with the feature can the user choose it.
        if (isLast && KQFeatures.exists(KCFeatures.importAndPrintTWKFiles) && KQPrintingPreferences.forcePrintPreviewToggle)
            showPreview();
        else
            theFieldsControl.focusOnNextField(keypad.visible);
    }

    function showPreview() {
        if (hasFields)
            theFieldsControl.deselectCurrentField();
        theFieldsControl.hasStrayText = false;
        showsPreview = true;
        preview.regenerateView();
        preview.forceActiveFocus();
    }

    /// With nothing to fill in for another one, the page closes.
    function printLabel() {
        showsPreview = !hasFields;
        theFieldsControl.focusOnNextField(keypad.visible);
        if (!hasFields && !theFieldsControl.showingErrorPopup)
            close();
    }

    function handleBack() {
        const field = theFieldsControl.children[theFieldsControl.curFocusIndex];
        if (field?.input.isOpen) {
            field.input.closeCombo();
        } else if (showsPreview && hasFields) {
            showsPreview = false;
            theFieldsControl.focusOnCurrentField();
        } else if (keypad.visible) {
            usesKeys = false;
        } else {
            close();
        }
        return true;
    }

    showsTitle: !keypad.visible
    onPageHidden: {
        KQPrintAppInterface.templateMainActive = false;
        theFieldsControl.deleteAllFields();
    }

    KQPopupMessage {
        id: failure

        title: qsTr("Cannot open this template") + KQLanguageSupport.retranslate
        body: qsTr("Its file is damaged or not a label design.") + KQLanguageSupport.retranslate
        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.errorIcon()
    }

    /// A newer version has come: the labels would still print as they were. A stick may be pulled out.
    Connections {
        target: KQStoredPrintJobsManager
        enabled: templateMain.visible

        function onFileListSizeOrOrderChanged() {
            if ((!templateMain.isOnStick || KQStoredPrintJobsManager.externalUSBAvailable) && KQDesignInstance.hasChanged())
                templateMain.end(replacement);
        }
    }

    KQPopupMessage {
        id: replacement

        title: qsTr("Open this template again") + KQLanguageSupport.retranslate
        body: qsTr("Its file is gone or has changed.") + KQLanguageSupport.retranslate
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
        anchors { top: parent.top; left: parent.left; right: parent.right; bottom: keypad.top }

        Flickable {
            id: fields

            width: parent.width * 0.56
            height: parent.height
            visible: !templateMain.showsPreview
            contentHeight: theFieldsControl.y + theFieldsControl.height
            clip: true
            boundsBehavior: Flickable.StopAtBounds
            rebound: Transition {} // as in KCListView
            onHeightChanged: if (theFieldsControl.children.length > 0) templateMain.scrollTo(theFieldsControl.curFocusIndex)

            TemplateFieldsOrganizer {
                id: theFieldsControl

                objectName: "fields"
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

        Rectangle {
            anchors { top: parent.top; bottom: parent.bottom; left: parent.left; right: printButton.left; rightMargin: KCStyle.largeSpacingSize }
            visible: templateMain.showsPreview
            color: KCStyle.editorControlColor

            PrintPreviewControl {
                id: preview

                anchors { fill: parent; margins: KCStyle.normalSpacingSize }
                // A single row is seen whole, more are there to scroll through.
                pageMode: KQPrintProcessorInstance.numPrintPages === 1
                // Else it would keep the focus of a page that has closed.
                enabled: visible
                onHeightChanged: if (templateMain.showsPreview) regenerateView()
                Keys.onPressed: event => {
                    event.accepted = true;
                    if (!theFieldsControl.isBlocked(event) && theFieldsControl.isEnterAlone(event) && !KQMessagePresenter.activeMessage)
                        templateMain.printLabel();
                }
            }
        }

        // The field with the copies is hidden now.
        KCText {
            anchors { left: printButton.left; right: printButton.right; top: printButton.bottom; topMargin: KCStyle.smallSpacingSize }
            visible: templateMain.showsPreview
            text: qsTranslate("TemplateFieldsOrganizer", "Number of copies: %1").arg(theFieldsControl.numCopies) + KQLanguageSupport.retranslate
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.detailTextPixelSize
            color: KCStyle.mainTextBlack
        }

        KCButton {
            id: printButton

            objectName: "print"
            anchors { right: parent.right; top: parent.top; margins: KCStyle.largeSpacingSize }
            width: KCStyle.getOptimumSize(160, 293)
            height: KCStyle.stepButtonSize
            visible: templateMain.showsPreview
            textToDisplay: qsTr("Print") + KQLanguageSupport.retranslate
            onClicked: templateMain.printLabel()
        }
    }

    Item {
        id: keypad

        property int promptIndex: 0

        objectName: "keypad"
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: visible ? KCTextKeys.panel?.height ?? 0 : 0
        visible: templateMain.usesKeys && !templateMain.showsPreview && !theFieldsControl.showingErrorPopup
                 && theFieldsControl.children[theFieldsControl.curFocusIndex]?.isPicklist === false
        onVisibleChanged: if (visible) KCTextKeys.showIn(keypad)
    }
}
