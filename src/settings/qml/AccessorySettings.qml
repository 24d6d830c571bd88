import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// Chooses how the accessory works. The page is locked until it is ready.
KCAppSecondPage {
    id: root

    property int selectedMode: KCSettings.tearOffMode
    /// How long an accessory still moves after it says that it is ready, by mode.
    readonly property var delays: ({
        [KCSettings.tearOffMode]: 2000,
        [KCSettings.peelMode]: 2500,
        [KCSettings.internalRewinder]: 1500
    })
    property bool modeSwitchInProgress: false
    /// The labels of a job that prints lie as its mode wants them.
    readonly property bool isPrinting: KQPrinterAccessoryMode.isPrinting

    function switchMode() {
        getsReady.interval = delays[selectedMode] ?? 2500;
        modeSwitchInProgress = true;
        KQPrinterAccessoryMode.currentMode = selectedMode;
        if (!KQGeneralInterface.runSetupWizard)
            KQGeneralInterface.jumpToHomeScreen = true;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/AccessorySettingsTitleAndIcon.qml")]

    KCPrinterModeSelectionMenu {
        id: menu

        anchors { fill: parent; topMargin: root.appTitleBottom }
        enabled: !root.isPrinting
        onPrinterModeSelected: printerMode => {
            if (printerMode === KQPrinterAccessoryMode.currentMode)
                return;
            root.selectedMode = printerMode;
            question.ask();
        }
    }

    Question {
        id: question

        title: qsTranslate("PrinterAccessoryMode", "Confirm Selection") + KQLanguageSupport.retranslate
        body: (qsTranslate("PrinterAccessoryMode", "Confirm selecting this mode: \"%1\" ?") + KQLanguageSupport.retranslate)
            .arg(SettingsSettings.nameAt(SettingsSettings.printerAccessoryModeList, root.selectedMode))
        buttons: KQMessagePresenter.yesNoButtons()
        icon: KQMessagePresenter.questionIcon()
        onAnswered: accepted => {
            // Another accessory may have been fitted meanwhile, or a job have begun.
            if (accepted && menu.enabled && menu.offers(root.selectedMode))
                root.switchMode();
        }
    }

    Connections {
        target: KQPeelAccessorySetup

        function onAccessoryPreparingStateChanged() {
            if (root.modeSwitchInProgress && KQPeelAccessorySetup.accessoryPreparingState === KQPeelAccessorySetup.accessoryPrepareState_Done())
                getsReady.start();
        }
    }

    Timer {
        id: getsReady

        onTriggered: root.modeSwitchInProgress = false
    }

    WaitingAnimation {
        objectName: "lock"
        visible: getsReady.running
    }
}
