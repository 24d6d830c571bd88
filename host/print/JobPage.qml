import QtQuick
import KCControls
import KCSupport
import KQPopupMessage

/// One stored job: what it looks like, how many labels, and for a design how many copies.
PrintPage {
    id: root

    readonly property var jobs: KQStoredPrintJobsManager
    property JobsPage list: null
    property string path: ""
    property int place: -1
    property string folder: ""
    property string roll: ""
    property int storedLabels: 0
    /// 0 where they cannot be chosen
    property int copies: 0
    readonly property bool hasCopies: copies > 0
    property int labelsPerCopy: 0
    property bool isLocked: false
    readonly property bool isQueued: list !== null && list.isQueued(place, list.queueChanges)
    readonly property int mostCopies: 9999

    /// Shows a job of the list, with the file of its design if it has one.
    function show(page, jobPath, design) {
        const job = jobs.object;
        list = page;
        path = jobPath;
        place = job.placeOf(path);
        title = list.nameAt(place);
        folder = job.folderAt(place);
        roll = job.mediaPartNumberAt(place);
        storedLabels = job.numOfLabelsAt(place);
        picture.file = ""; // else the last job's would stay until this one's is read
        picture.file = list.pictureAt(place);
        copies = 0;
        if (design === "" || !KCCurrentJob.isSpooled || !KQDesignInstance.open(design))
            return;
        // Read once: other applications may open their own design while this page is open.
        KQPrintProcessorInstance.generatePageMap();
        labelsPerCopy = KQPrintProcessorInstance.numPrintPages;
        KQPrintOptions.refreshAllPrintOptions();
        isLocked = KQPrintOptions.isLockPrintCopies;
        copies = KQPrintOptions.printCopies;
    }

    function setCopies(count) {
        copies = Math.max(1, Math.min(mostCopies, count));
    }

    buttonPicture: "qrc:/KCControls/images/trashcan.svg"
    buttonWorks: !isQueued && !KCSettings.areFilesLocked()
    onButtonClicked: {
        deletion.body = folder === "" ? title : folder + "/" + title;
        KQMessagePresenter.addMessageToQueue(deletion);
    }

    KQPopupMessage {
        id: deletion

        title: (root.jobs.object?.isOnStick(root.path) ? qsTr("Delete this job from the USB drive?") : qsTr("Delete this job?")) + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.deleteCancelButtons()
        onUserResponded: response => {
            if (response !== KQMessagePresenter.deleteButton())
                return;
            // First: an open page tells that its job has gone.
            root.close();
            if (root.list.select(root.path))
                root.jobs.removeFiles();
        }
    }

    KQPopupMessage {
        id: loss

        title: qsTr("This job no longer exists") + KQLanguageSupport.retranslate
        body: qsTr("Open it again if there is a newer version of it.") + KQLanguageSupport.retranslate
        buttonType: KQMessagePresenter.oKButton()
        iconType: KQMessagePresenter.infoIcon()
    }

    Connections {
        target: root.jobs

        function onFileListSizeOrOrderChanged() {
            if (!root.visible)
                return;
            root.place = root.jobs.object.placeOf(root.path);
            if (root.place >= 0)
                return;
            // Else a finger that is just choosing copies goes on with another job of the list. In the queue above
            // this page the user may have deleted the job.
            if (root.enabled)
                KQMessagePresenter.addMessageToQueue(loss);
            root.close();
        }
    }

    Rectangle {
        anchors { top: parent.top; left: parent.left; bottom: parent.bottom; right: facts.left; rightMargin: KCStyle.largeSpacingSize }
        color: KCStyle.mainWindowBackground

        LabelPicture {
            id: picture

            objectName: "picture"
            anchors { fill: parent; margins: KCStyle.largeSpacingSize }
            iconSize: 2 * KCStyle.iconDimensionsMin
        }
    }

    component Fact: Item {
        id: fact

        property string name
        property string value

        width: parent.width
        height: valueText.height + KCStyle.smallSpacingSize
        visible: value !== ""

        KCText {
            id: nameText

            text: fact.name
            color: KCStyle.darkerGray
        }

        KCNameText {
            id: valueText

            anchors { left: nameText.right; leftMargin: KCStyle.normalSpacingSize; right: parent.right }
            name: fact.value
            horizontalAlignment: Text.AlignRight
            color: KCStyle.mainTextBlack
        }
    }

    Item {
        id: facts

        anchors { top: parent.top; bottom: parent.bottom; right: parent.right; margins: KCStyle.largeSpacingSize }
        width: KCStyle.getOptimumSize(160, 293)

        Column {
            width: parent.width

            Fact {
                // As the list and the queue count: labels side by side are one.
                readonly property int count: root.hasCopies ? root.labelsPerCopy * root.copies : root.storedLabels

                name: qsTr("Total Labels") + KQLanguageSupport.retranslate
                value: KCCurrentJob.knownLabels(count) || ""
            }

            Fact {
                name: qsTr("Roll") + KQLanguageSupport.retranslate
                value: root.roll
            }

            Fact {
                name: qsTr("Folder") + KQLanguageSupport.retranslate
                value: root.folder
            }
        }

        KCText {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: stepper.top; bottomMargin: KCStyle.smallSpacingSize }
            visible: stepper.visible
            text: qsTr("Copies") + KQLanguageSupport.retranslate
            color: KCStyle.darkerGray
        }

        StepNumber {
            id: stepper

            anchors { left: parent.left; right: parent.right; bottom: printButton.top; bottomMargin: KCStyle.largeSpacingSize }
            visible: root.hasCopies
            enabled: !root.isLocked
            text: root.copies
            isLowest: root.copies <= 1
            isHighest: root.copies >= root.mostCopies
            onStepped: by => root.setCopies(root.copies + by)
            onClicked: {
                keyboard.setInputText(root.copies);
                keyboard.visible = true;
            }
        }

        KCButton {
            id: printButton

            objectName: "print"
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            height: KCStyle.stepButtonSize
            enabled: !root.isQueued && root.list !== null && root.list.canPrint(root.place)
            textToDisplay: (root.isQueued ? qsTr("In Queue") : qsTr("Print")) + KQLanguageSupport.retranslate
            onClicked: {
                root.list.printJob(root.path, root.copies);
                root.close();
            }
        }
    }

    KCDynamicVirtualKeyboard {
        id: keyboard

        objectName: "copies"
        labelText: qsTr("Copies") + KQLanguageSupport.retranslate
        inputMethodHints: Qt.ImhDigitsOnly
        maxCharactersAllowed: 4
        currentTextValid: Number(inputText) >= 1
        onSearch: text => root.setCopies(Number(text))
    }
}
