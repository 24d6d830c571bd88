pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// What can be printed, the newest first. The button of a row prints it, and the list stays open.
PrintPage {
    id: root

    readonly property var jobs: KQStoredPrintJobsManager
    readonly property int newestFirst: 3

    property string arrived: ""
    property string searched: ""
    /// A job may have entered or left the queue.
    readonly property var queueChanges: [KQPrintQueueManager.numJobs, jobs.twxFileIsProcessing, jobs.importing]
    /// The user may want no queue: then one job is open at most.
    readonly property bool takesJobs: KCCurrentJob.isSpooled || KQPrintingPreferences.enablePrintQueue || !KCCurrentJob.exists && !KCCurrentJob.isPreparing

    function showJobs() {
        const known = list.paths;
        jobs.setFilterFlags(jobs.AllFilesFlag);
        list.show(jobs.getFilteredPaths());
        // Only in sight can it be touched in place of another. What the list begins with, the user has opened.
        const newcomer = Array.from(list.contentItem.children).find(row => row.path && row.y >= list.contentY && !known.includes(row.path));
        if (newcomer && known.length > 0)
            arrived = newcomer.path;
    }

    /// The list tells of its change.
    function sortJobs() {
        // What arrives later takes its place by the index.
        jobs.sortByIndex = newestFirst;
        jobs.sortFiles(newestFirst);
    }

    /// A damaged job has lost its name: that of its folder stands in.
    function nameAt(place) {
        return jobs.object.fileNameAt(place) || jobs.object.pathNameAt(place).split("/").pop();
    }

    /// One design is drawn at a time, and one file imported. Of a damaged job nothing would be printed.
    function canPrint(place) {
        return takesJobs && jobs.object.fileNameAt(place) !== "" && !(jobs.twxFileIsProcessing && jobs.object.isDesignAt(place)) && !(jobs.importing && !jobs.object.isDirectoryAt(place));
    }

    /// Bindings name queueChanges, to hear of them.
    function isQueued(place, _) {
        return jobs.object.locked(place);
    }

    /// Only a folder has pictures of its labels.
    function pictureAt(place) {
        return jobs.object.isDirectoryAt(place) ? jobs.object.thumbnailAt(place) : "";
    }

    /// Makes the job the only chosen one. False when it has gone.
    function select(path) {
        jobs.clearAllSelection();
        // The list may have changed since the row was drawn.
        const place = jobs.object.placeOf(path);
        jobs.selected(place, true);
        return place >= 0;
    }

    /// A design prints in its own number of copies where none are given.
    function printJob(path, copies) {
        if (!select(path))
            return;
        // Else those count that another application may have chosen.
        if (copies === 0)
            KQDesignInstance.clear();
        else
            chooseCopies(copies);
        jobs.importPrintJobs(true);
    }

    /// Of the chosen job, for this print and the next.
    function chooseCopies(copies) {
        const file = jobs.getSelectedFullFilePath();
        const options = KQPrintOptions;
        KQDesignInstance.open(file);
        options.refreshAllPrintOptions();
        options.printCopies = copies;
        options.updatePrintOptions();
        // A design that is still to be imported takes the copies along. A stored one keeps them for the next print too,
        // and the list has to show its new number of labels.
        if (file.endsWith(jobs.getProcessedTWXFileExtension()) && options.savePrintOptions(file))
            jobs.updateList();
    }

    function open(path) {
        if (!select(path))
            return;
        // Before the page is made: a deletion that is done just now ends the choice.
        const file = jobs.getSelectedFullFilePath();
        const isTemplate = jobs.isSelectedJobATemplate();
        const place = jobs.object.placeOf(path);
        if (isTemplate)
            showDynamicItem("template", Qt.resolvedUrl("TemplatePage.qml"), root).show(jobs.object.fileNameAt(place), file);
        else
            showDynamicItem("job", Qt.resolvedUrl("JobPage.qml"), root).show(root, path, jobs.object.isDesignAt(place) ? file : "");
    }

    /// Ends a search before it closes the page.
    function handleBack() {
        if (frontPage())
            frontPage().handleBack();
        else if (searched !== "")
            clearSearch();
        else
            close();
        return true;
    }

    function search(text) {
        if (text === searched)
            return;
        searched = text;
        // What is found begins at the top, and none of it has just arrived.
        list.show([]);
        if (text === "")
            jobs.searchCleared();
        else
            jobs.searchFiles(text);
    }

    function clearSearch() {
        search("");
    }

    title: searched === "" ? qsTr("Print") + KQLanguageSupport.retranslate : searched
    buttonPicture: "qrc:/KCControls/images/" + (searched === "" ? "search.svg" : "cancel_icon.svg")
    onButtonClicked: {
        if (searched !== "") {
            clearSearch();
            return;
        }
        keyboard.clearInputText();
        keyboard.visible = true;
    }
    onPageShown: {
        // Another application may have left its own.
        jobs.searchCleared();
        sortJobs();
    }
    onPageHidden: {
        if (searched !== "")
            clearSearch();
        jobs.clearAllSelection();
    }

    KCReadAhead {
        pages: [
            Qt.resolvedUrl("TemplatePage.qml"), Qt.resolvedUrl("JobPage.qml"), Qt.resolvedUrl("QueuePage.qml"),
            // What a template loads by name
            "qrc:/KCPrintEngine/EditorLabelSurface.qml", "qrc:/KCPrintEngine/TemplateFieldItem.qml", "qrc:/KCPrintEngine/TextPromptField.qml"
        ]
    }

    Connections {
        target: root.jobs

        function onFileListSizeOrOrderChanged() {
            root.showJobs();
        }

        // It is locked before the printer lists it in the queue.
        function onPrintJobAdded() {
            root.queueChangesChanged();
        }

        // Also told once the printer answers, without which there are no jobs.
        function onGeneratingPrintJobsListChanged() {
            if (list.count === 0)
                root.sortJobs();
        }
    }

    JobRows {
        id: list

        objectName: "jobs"
        anchors.fill: parent

        delegate: JobRow {
            width: list.width
            place: root.jobs.object.placeOf(path)
            name: root.nameAt(place)
            folder: root.jobs.object.folderAt(place)
            label: root.pictureAt(place)
            isOnStick: root.jobs.object.isOnStick(path)
            isTemplate: root.jobs.object.isTemplateAt(place)
            canPrint: root.canPrint(place)
            isQueued: root.isQueued(place, root.queueChanges)
            onClicked: root.open(path)
            onPrinted: isTemplate ? root.open(path) : root.printJob(path, 0)
        }
    }

    // A new job pushes the others down.
    KCArrivalShield {
        anchors.fill: list
        subject: root.arrived
    }

    KCScrollBar {
        flickableArea: list
    }

    KCEmptyList {
        visible: list.count === 0 && !busy.visible
    }

    KCWaitingAnimation {
        id: busy

        anchors.centerIn: list
        visible: list.count === 0 && root.jobs.generatingPrintJobsList
    }

    KCDynamicVirtualKeyboard {
        id: keyboard

        objectName: "search"
        labelText: qsTr("Search Jobs") + KQLanguageSupport.retranslate
        minLength: 0
        onSearch: text => root.search(text.trim())
    }
}
