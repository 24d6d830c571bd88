pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import KQPopupMessage

/// What is being printed, and below it what waits.
PrintPage {
    id: root

    readonly property var queue: KQPrintQueueManager
    readonly property var manager: KQManualPrintManager
    /// Why nothing prints, where the user has to do something first.
    property string notice: ""
    readonly property string currentPath: KCCurrentJob.exists ? queue.object.jobPathAt(0) : ""
    readonly property var accessory: KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPrinterAccessoryMode : null
    // From the state itself: isPaused and its like in KCCurrentJob follow it one after the other, and the buttons would
    // change with each.
    readonly property bool isPaused: KCCurrentJob.state === KCCurrentJob.paused
    readonly property bool canPause: KCCurrentJob.state !== KCCurrentJob.paused && KCCurrentJob.state !== KCCurrentJob.waiting
    /// The accessory decides for all jobs whether the user takes label after label.
    readonly property bool isStyleLocked: accessory !== null && !accessory.allowUserPrintOnDemandToggle
    /// The user takes label after label.
    readonly property bool isOnDemand: KCCurrentJob.isSpooled
        && (isStyleLocked ? KQPrintingPreferences.printStyle : manager.currentJobPrintStyle) === KQPrintingPreferences.printStylePrintOnDemand()
    /// Only the user goes on to the next label, and to the next job.
    readonly property bool isSteppedByHand: KQPrintingPreferences.printMode === KCEnums.printModeManual

    function pause() {
        if (KCCurrentJob.isSpooled)
            manager.pausePrinting();
        else
            manager.pauseQueue = true;
    }

    /// An error that the user has put aside may still stop the job.
    function showError() {
        if (!KCCurrentJob.isSpooled || manager.printJobStatus.startsWith(manager.printStatusErrored()))
            KQMessagePresenter.reactivateDismissedMessage();
    }

    function resume() {
        showError();
        if (KCCurrentJob.isSpooled)
            manager.printAll(manager.currentPage);
        else
            manager.pauseQueue = false;
    }

    function printOne() {
        showError();
        // A printer that peels holds each label until then, and refuses a second one meanwhile.
        if (accessory === null || accessory.playButtonPressed())
            manager.print(manager.currentPage);
    }

    /// A spoilt label is printed again from there.
    function step(by) {
        if (KCCurrentJob.isPrinted)
            manager.labelInPreviewPrinted = false;
        else
            manager.currentPage += by;
    }

    function closeJob() {
        if (!KCCurrentJob.isSpooled) {
            manager.closeCurrentJob();
            return;
        }
        closing.path = currentPath;
        closing.body = KCCurrentJob.name;
        KQMessagePresenter.addMessageToQueue(closing);
    }

    function showJobs() {
        const paths = [];
        for (let place = 1; place < queue.numJobs; ++place)
            paths.push(queue.object.jobPathAt(place));
        list.show(paths);
    }

    /// The job may end by itself, and another one take its place.
    KQPopupMessage {
        id: closing

        property string path: ""

        title: qsTr("Close this job?") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.yesNoButtons()
        onUserResponded: response => {
            if (response === KQMessagePresenter.yesButton() && path === root.currentPath)
                root.manager.closeCurrentJob();
        }
    }

    title: qsTr("Queue") + KQLanguageSupport.retranslate
    titleIcon: "qrc:///Settings/images/ic_print_queue.svg"
    onPageShown: showJobs()

    Connections {
        target: root.queue

        function onPrintQueueJobsUpdated() {
            root.showJobs();
        }
    }

    KCEmptyList {
        visible: !KCCurrentJob.exists
    }

    Item {
        id: current

        width: parent.width
        height: Math.round(parent.height * 2 / 3)
        visible: KCCurrentJob.exists

        Rectangle {
            id: ground

            width: KCStyle.getOptimumSize(188, 400)
            height: parent.height
            color: KCStyle.mainWindowBackground

            LabelPicture {
                anchors { fill: parent; margins: KCStyle.largeSpacingSize }
                file: KCCurrentJob.picture
            }
        }

        Item {
            anchors { left: ground.right; right: parent.right; top: parent.top; bottom: parent.bottom; margins: KCStyle.largeSpacingSize; topMargin: KCStyle.normalSpacingSize }

            KCNameText {
                id: name

                width: parent.width
                name: KCCurrentJob.name
                color: KCStyle.mainTextBlack
            }

            KCText {
                id: progress

                anchors.top: name.bottom
                width: parent.width
                visible: !steps.visible
                text: KCCurrentJob.progressText
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: KCStyle.standardFontPixelSize
                color: KCStyle.secondaryDarkBlue
                font { pixelSize: KCStyle.valuePixelSize; bold: true }
            }

            KCProgressBar {
                anchors { top: progress.bottom; topMargin: KCStyle.smallSpacingSize }
                width: parent.width
                visible: progress.visible && KCCurrentJob.labels > 0
                share: KCCurrentJob.progress
            }

            StepNumber {
                id: steps

                anchors { top: name.bottom; topMargin: KCStyle.smallSpacingSize }
                width: parent.width
                visible: (root.isPaused || root.isSteppedByHand) && KCCurrentJob.label > 0
                canType: false
                text: KCCurrentJob.isPrinted ? qsTr("Last Label Printed") + KQLanguageSupport.retranslate : KCCurrentJob.progressText
                isLowest: KCCurrentJob.label <= 1 && !KCCurrentJob.isPrinted
                isHighest: KCCurrentJob.labels > 0 && KCCurrentJob.label >= KCCurrentJob.labels
                onStepped: by => root.step(by)
            }

            KCText {
                anchors { left: parent.left; right: parent.right; bottom: buttons.top; bottomMargin: KCStyle.smallSpacingSize }
                text: root.notice
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: KCStyle.detailTextPixelSize
                elide: Text.ElideRight
                color: KCStyle.red
            }

            Item {
                id: buttons

                readonly property bool hasAll: root.isOnDemand && !root.isStyleLocked

                anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
                height: KCStyle.stepButtonSize

                // Each has its place, also while another is missing: what ends the job never comes under a
                // finger that has just paused it.
                component PlacedButton: KCButton {
                    property int place: 0
                    readonly property int places: buttons.hasAll ? 3 : 2

                    x: place * (width + KCStyle.largeSpacingSize)
                    width: (buttons.width - (places - 1) * KCStyle.largeSpacingSize) / places
                    height: buttons.height
                    fixedHeight: false
                }

                PlacedButton {
                    id: end

                    objectName: "end"
                    visible: !root.canPause || root.isSteppedByHand
                    textToDisplay: qsTr("Close Job") + KQLanguageSupport.retranslate
                    isOutlined: true
                    onClicked: root.closeJob()
                }

                KCArrivalShield {
                    anchors.fill: end
                    subject: root.currentPath
                }

                PlacedButton {
                    objectName: "all"
                    place: 1
                    visible: root.isPaused && buttons.hasAll
                    enabled: !KCCurrentJob.isPrinted
                    textToDisplay: qsTr("Print All") + KQLanguageSupport.retranslate
                    isOutlined: true
                    onClicked: root.resume()
                }

                PlacedButton {
                    objectName: "pause"
                    place: places - 1
                    visible: root.canPause
                    enabled: !KCCurrentJob.isPausing
                    textToDisplay: qsTr("Pause") + KQLanguageSupport.retranslate
                    onClicked: root.pause()
                }

                PlacedButton {
                    objectName: root.isOnDemand ? "one" : "resume"
                    place: places - 1
                    visible: root.isPaused
                    enabled: !root.isOnDemand || !KCCurrentJob.isPrinted && !root.manager.disablePrintButton
                    textToDisplay: (root.isOnDemand ? qsTr("Print One") : qsTr("Resume")) + KQLanguageSupport.retranslate
                    onClicked: root.isOnDemand ? root.printOne() : root.resume()
                }
            }
        }

        Rectangle {
            anchors.bottom: parent.bottom
            width: parent.width
            height: 1
            color: KCStyle.appTitleDividerGrey
        }
    }

    JobRows {
        id: list

        objectName: "jobs"
        anchors { top: current.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }

        delegate: Item {
            id: row

            required property string path
            required property int index
            readonly property int place: index + 1

            width: list.width
            height: Math.round(list.height / 2)

            KCText {
                id: number

                width: KCStyle.textColumn
                anchors.verticalCenter: parent.verticalCenter
                horizontalAlignment: Text.AlignHCenter
                text: row.place + 1
                color: KCStyle.darkerGray
            }

            SmallPicture {
                id: picture

                anchors { left: number.right; verticalCenter: parent.verticalCenter }
                file: root.queue.object.pictureAt(row.place)
            }

            KCNameText {
                anchors { left: picture.right; leftMargin: KCStyle.normalSpacingSize; right: labels.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
                name: root.queue.object.jobNameAt(row.place)
                color: KCStyle.mainTextBlack
            }

            KCText {
                id: labels

                anchors { right: up.left; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
                text: KCCurrentJob.labelsText(root.queue.object.numOfLabelsAt(row.place))
                color: KCStyle.darkerGray
            }

            KCToolbarButton {
                id: up

                objectName: "up"
                anchors { right: cancel.left; rightMargin: KCStyle.standardTouchTarget; verticalCenter: parent.verticalCenter }
                // Nothing passes the current job.
                active: row.place > 1
                imageSource: "qrc:/KCControls/images/move_up.svg"
                onClicked: {
                    const place = KCCurrentJob.placeInQueue(row.path, row.place);
                    if (place > 1)
                        root.queue.moveJobUp(place);
                }
            }

            KCToolbarButton {
                id: cancel

                objectName: "cancel"
                anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
                imageSource: "qrc:/KCControls/images/cancel_icon.svg"
                onClicked: {
                    const place = KCCurrentJob.placeInQueue(row.path, row.place);
                    if (place > 0)
                        root.manager.cancelJob(place);
                }
            }

            KCMenuItemDivider {
                anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
            }
        }
    }

    KCArrivalShield {
        anchors.fill: list
        subject: root.currentPath
    }

    KCScrollBar {
        flickableArea: list
    }
}
