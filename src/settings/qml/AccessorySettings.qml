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
        onPrinterModeSelected: (printerMode, printerModeString) => {
            if (printerMode === KQPrinterAccessoryMode.currentMode)
                return;
            root.selectedMode = printerMode;
            question.body = qsTranslate("PrinterAccessoryMode", "Confirm selecting this mode: \"%1\" ?").arg(printerModeString);
            question.ask();
        }
    }

    Question {
        id: question

        title: qsTranslate("PrinterAccessoryMode", "Confirm Selection") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.yesNoButtons()
        icon: KQMessagePresenter.questionIcon()
        // Another accessory may have been fitted meanwhile.
        onAnswered: accepted => {
            if (accepted && menu.offers(root.selectedMode))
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
