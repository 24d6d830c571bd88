import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// Reads the tag at the antenna again and again. The printer stands still meanwhile.
MenuListSingleLine {
    id: root

    readonly property int delayInMS: 2000
    readonly property bool feedInProgress: KQRfidInterface.feedCutInProgress

    function readTag() {
        // The encoder is still at work.
        if (!KQRfidInterface.processingRfidAdhocRequest)
            RfidEncoderSettings.refreshViewTagData();
    }

    function hold() {
        KCSettings.doNotShowManualSetupWizard = true;
        SettingsSettings.suspendPrintOperations();
    }

    function letGo() {
        KCSettings.doNotShowManualSetupWizard = false;
        if (KQFeatures.exists(KCFeatures.haldenMediaSupport) && KQHaldenMediaInterface.readyForHaldenPrinting)
            KQLabelSensorInterface.verifyCalibration();
        KQRfidInterface.resetFeedLengthInMils();
        SettingsSettings.resumePrintOperations();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidViewTagDataTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidViewFeedButton.qml"), Qt.resolvedUrl("TitleComponents/RfidViewRefreshButton.qml")]
    noButtonTextColor: KCStyle.menuFirstLineText
    multipleLinesLeftAlignment: true
    minimumFieldWidth: 50
    model: RfidEncoderSettings.rfidViewDataList
    onFeedInProgressChanged: if (!feedInProgress) RfidEncoderSettings.feedingToNextReadPosition = false

    // Not by pageHidden(): that does not come when the page lay under a password that nobody gave.
    PageLife {
        id: life

        page: root
        onIsShownChanged: isShown ? root.hold() : root.letGo()
    }

    Timer {
        running: life.isShown
        repeat: true
        triggeredOnStart: true
        interval: root.delayInMS
        onTriggered: root.readTag()
    }
}
