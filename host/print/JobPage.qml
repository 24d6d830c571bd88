import QtQuick
import KCControls
import KCSupport
import KQPopupMessage

/// One stored job: what it looks like, how many labels, and for a design how many copies.
PrintPage {
    id: root

    readonly property var jobs: KQStoredPrintJobsManager
    readonly property var options: KQPrintOptions
    property JobsPage list: null
    property string path: ""
    property int place: -1
    property string roll: ""
    property int storedLabels: 0
    property bool hasCopies: false
    readonly property bool isQueued: isQueuedNow(KQPrintQueueManager.numJobs)
    readonly property int mostCopies: 9999

    function isQueuedNow(_) {
        return place >= 0 && jobs.object.locked(place);
    }

    /// Shows a job of the list, with the file of its design if it has one.
    function show(page, jobPath, jobPlace, design) {
        const job = jobs.object;
        list = page;
        path = jobPath;
        place = page.placeOf(jobPath, jobPlace);
        title = list.nameAt(place);
        roll = job.mediaPartNumberAt(place);
        storedLabels = job.numOfLabelsAt(place);
        picture.file = ""; // else the last job's would stay until this one's is read
        picture.file = list.pictureAt(place);
        hasCopies = design !== "" && KCCurrentJob.isSpooled && KQDesignInstance.open(design);
        if (hasCopies) {
            KQPrintProcessorInstance.generatePageMap();
            options.refreshAllPrintOptions();
        }
    }

    function setCopies(copies) {
        options.printCopies = Math.max(1, Math.min(mostCopies, copies));
    }

    function printJob() {
        if (!list.select(path, place)) {
            close();
            return;
        }
        if (hasCopies) {
            options.updatePrintOptions();
            // What is still to be imported takes the copies along.
            const file = jobs.getSelectedFullFilePath();
            if (file.endsWith(jobs.getProcessedTWXFileExtension())) {
                if (!options.savePrintOptions(file)) {
                    // Else as many would print as the last time.
                    jobs.twxJobProcessingUserError = KCEnums.jobNotStored;
                    return;
                }
                // The next print takes as many copies: the list has to tell.
                jobs.updateList();
            }
        }
        list.printJob(path, place);
        close();
    }

    buttonPicture: "qrc:/KCControls/images/trashcan.svg"
    buttonWorks: !isQueued
    onButtonClicked: {
        deletion.body = title;
        KQMessagePresenter.addMessageToQueue(deletion);
    }

    KQPopupMessage {
        id: deletion

        title: (root.list?.onStick.has(root.place) ? qsTr("Delete this job from the USB stick?") : qsTr("Delete this job?")) + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.deleteCancelButtons()
        onUserResponded: response => {
            if (response !== KQMessagePresenter.deleteButton())
                return;
            if (root.list.select(root.path, root.place))
                root.jobs.removeFiles();
            root.close();
        }
    }

    Connections {
        target: root.jobs

        function onFileListSizeOrOrderChanged() {
            if (root.path === "")
                return;
            root.place = root.list.placeOf(root.path, root.place);
            // Another one of its name may have come in its place.
            if (root.place < 0)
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

        KCText {
            id: valueText

            anchors { left: nameText.right; leftMargin: KCStyle.normalSpacingSize; right: parent.right }
            text: fact.value
            horizontalAlignment: Text.AlignRight
            elide: Text.ElideMiddle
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
                readonly property int count: root.hasCopies ? KQPrintProcessorInstance.numPrintPages * root.options.printCopies : root.storedLabels

                name: qsTr("Total Labels") + KQLanguageSupport.retranslate
                value: KCCurrentJob.knownLabels(count) || ""
            }

            Fact {
                name: qsTr("Roll") + KQLanguageSupport.retranslate
                value: root.roll
            }
        }

        KCText {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: copies.top; bottomMargin: KCStyle.smallSpacingSize }
            visible: copies.visible
            text: qsTr("Copies") + KQLanguageSupport.retranslate
            color: KCStyle.darkerGray
        }

        StepNumber {
            id: copies

            anchors { left: parent.left; right: parent.right; bottom: printButton.top; bottomMargin: KCStyle.largeSpacingSize }
            visible: root.hasCopies
            enabled: !root.options.isLockPrintCopies
            text: root.hasCopies ? root.options.printCopies : ""
            isLowest: root.options.printCopies <= 1
            isHighest: root.options.printCopies >= root.mostCopies
            onStepped: by => root.setCopies(root.options.printCopies + by)
            onClicked: {
                keyboard.setInputText(root.options.printCopies);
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
            onClicked: root.printJob()
        }
    }

    KCDynamicVirtualKeyboard {
        id: keyboard

        objectName: "copies"
        labelText: qsTr("Copies") + KQLanguageSupport.retranslate
        inputMethodHints: Qt.ImhDigitsOnly
        maxCharactersAllowed: 4
        currentTextValid: Number(inputText) >= 1
        enterKeyAction: currentTextValid
        onSearch: text => root.setCopies(Number(text))
    }
}
