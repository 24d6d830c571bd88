import QtQuick
import KCControls
import KCScreens
import KCSupport

Window {
    id: window

    readonly property bool isSettingUp: labelSetup.isOpen || peelSetup.isOpen
    /// For which the printer still waits, or null. While it feeds the labels, it waits for nobody.
    readonly property GuidedSetup unfinishedSetup: peelSetup.setup?.labelFeedInProgress ? null
        : [labelSetup, peelSetup].find(setup => setup.isUnfinished) ?? null

    width: printerScreen.windowSize.width
    height: printerScreen.windowSize.height
    visible: true
    title: qsTr("Printer") + KQLanguageSupport.retranslate
    color: KCStyle.mainWindowBackground
    contentItem.rotation: KQDisplayPreferences.invertScreen ? 180 : 0

    // Without a window manager no window gets the focus by itself, and the keyboard stays shut.
    Component.onCompleted: requestActivate()

    Binding { target: KCSize; property: "screenWidth"; value: window.width }
    Binding { target: KCSize; property: "screenHeight"; value: window.height }
    Binding { target: KCClock; property: "secondsAhead"; value: PrinterClock.secondsAhead }
    Binding { target: KCCurrentJob; property: "waitsForSetup"; value: labelSetup.isAsked || peelSetup.hasPeelModule && peelSetup.isHeld }

    // Jobs need not wait for the application Print: what they ask is shown on every page.
    Binding { target: KQManualPrintManager; property: "runAppActive"; value: true; when: printerScreen.connected }

    Connections {
        target: KQManualPrintManager

        // An application may take it back as it leaves.
        function onRunAppActiveChanged() {
            if (!KQManualPrintManager.runAppActive)
                KQManualPrintManager.runAppActive = true;
        }
    }

    // Without a spooler the queue may be paused for one job. Whoever brings the next one wants it printed.
    Binding {
        target: KQManualPrintManager
        property: "pauseQueue"
        value: false
        when: printerScreen.connected && !KCCurrentJob.isSpooled && !KCCurrentJob.exists
        // Else it would be paused again when the job comes.
        restoreMode: Binding.RestoreNone
    }

    // Who sends a file to the printer waits until each report has been seen. No page shows them.
    Connections {
        target: KQRemoteUpgradeInterface

        function onFileTransferStatusChangedChanged() {
            KQRemoteUpgradeInterface.remoteUpgradeStatusChangeProcessed();
        }
    }

    JobMessages { }

    // Loaded at rest, so that the first page with descriptions need not wait for their font.
    FontMetrics {
        id: descriptions
        font { family: KCStyle.screenFont; pixelSize: KCStyle.detailTextPixelSize }
    }

    Timer {
        running: true
        interval: 200
        onTriggered: {
            descriptions.height;
            // Makes files.
            KCSettings.testPrintFolder = printerScreen.testPrintFolder;
        }
    }

    Item {
        anchors { fill: parent; topMargin: KCSettings.menuAreaHeight }
        // A scanner would go on filling in what is covered.
        enabled: !applications.showsQueue && !window.isSettingUp

        // Not made before it shows: the program may start with an application.
        Loader {
            id: home

            readonly property bool needed: applications.started && !applications.isOpen

            anchors.fill: parent
            visible: needed
            onNeededChanged: if (needed) source = "HomeScreen.qml"
            onLoaded: item.opened.connect(name => applications.open(name, ""))
        }

        Binding {
            target: home.item
            property: "unfinishedSetup"
            value: window.unfinishedSetup
        }

        OpenApplication {
            id: applications

            anchors.fill: parent
        }
    }

    // Above Qt's own dialogs and menus, which an application may use: they lie at 1000001.
    Item {
        anchors.fill: parent
        z: 1000002

        Item {
            id: area

            anchors { fill: parent; topMargin: KCSettings.menuAreaHeight }
            enabled: !applications.showsQueue
            Component.onCompleted: KCSettings.applicationArea = area

            ManualLabelSetup {
                id: labelSetup

                anchors.fill: parent
                isConnected: printerScreen.connected
            }

            PeelSetup {
                id: peelSetup

                anchors.fill: parent
                isConnected: printerScreen.connected
                waits: labelSetup.isOpen || labelSetup.isDue
            }

            PrinterQuestions {
                isConnected: printerScreen.connected
            }
        }

        Loader {
            id: queue

            /// What comes over it closes it.
            readonly property var above: [labelSetup.isOpen, peelSetup.isOpen, KCSettings.openKeyboard]

            anchors.fill: area
            active: applications.showsQueue
            source: "qrc:/Print/QueuePage.qml"
            onAboveChanged: applications.showsQueue = false

            Connections {
                target: KCSettings

                // A set-up holds the printer until it is done.
                function onQueueWanted() {
                    applications.showsQueue = !window.isSettingUp;
                }
            }
        }

        Binding {
            target: queue.item
            property: "notice"
            value: window.unfinishedSetup?.notice ?? ""
        }

        HostBar {
            width: parent.width
            height: KCSettings.menuAreaHeight
            applicationOpen: applications.isOpen || applications.showsQueue || window.isSettingUp
            onHome: {
                labelSetup.leave();
                peelSetup.leave();
                applications.leave();
            }
            // A keyboard lies above all others.
            onBack: if (KCSettings.openKeyboard || !labelSetup.back() && !peelSetup.back()) applications.back()
            onQueueWanted: KCSettings.queueWanted()
        }

        Loader {
            id: message

            readonly property string words: KQMessagePresenter.activeMessage ? `${KQMessagePresenter.title}\n${KQMessagePresenter.message}` : ""

            anchors.fill: parent
            onWordsChanged: {
                if (words === "")
                    return;
                source = "MessageWindow.qml";
                // Else what a finger holds would act behind it, or answer it.
                window.contentItem.enabled = false;
                window.contentItem.enabled = true;
            }
        }

        KCArrivalShield {
            subject: message.words
            uncovers: !message.item?.isAnswered
        }
    }
}
