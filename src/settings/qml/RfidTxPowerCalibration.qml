import KCControls
import KCSupport
import Settings

/// Has the encoder find its power for these labels. It goes on when the page is left.
KCDynamicAppSecondPage {
    id: root

    readonly property string idle: "Idle"
    readonly property string prepareCalibration: "PrepareCalibration"
    readonly property string calibrationSuccess: "CalibrationSuccess"
    readonly property url prepareCalibrationImage: Qt.resolvedUrl("images/rfidTxCalibration.webp")
    readonly property url calibrationSuccessImage: "qrc:/KCControls/images/closeTheCover.webp"
    readonly property string prepareCalibrationInstruction: qsTranslate("Settings", "Open printhead and make sure ribbon and label roll are loaded. Move labels so sensor is under label and label edge is positioned on top of the print roller. Close printhead and tap \"Next\" to continue.")
                                                            + KQLanguageSupport.retranslate
    readonly property string calibrationSuccessInstruction: qsTranslate("Settings", "Calibration is complete. Tap \"Done\" to return home.") + KQLanguageSupport.retranslate
    readonly property int rfidTxPowerCalibrationState: KQRfidInterface.rfidTxPowerCalibrationState
    readonly property bool hasSucceeded: state === calibrationSuccess
    /// The antenna of each state in which it has failed.
    readonly property var failures: ({
        [KQRfidInterface.calibrationStateFailed()]: "",
        [KQRfidInterface.calibrationStateFrontAntennaFailed()]: RfidEncoderSettings.rfidAntennaFrontString,
        [KQRfidInterface.calibrationStateBottomAntennaFailed()]: RfidEncoderSettings.rfidAntennaBottomString,
        [KQRfidInterface.calibrationStateTopAntennaFailed()]: RfidEncoderSettings.rfidAntennaTopString,
        [KQRfidInterface.calibrationStateBackAntennaFailed()]: RfidEncoderSettings.rfidAntennaBackString
    })

    state: idle
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidTxPowerCalibrationTitle.qml")]
    onPageShown: state = prepareCalibration
    onRfidTxPowerCalibrationStateChanged: {
        if (visible && state === prepareCalibration && rfidTxPowerCalibrationState === KQRfidInterface.calibrationStateSuccess())
            state = calibrationSuccess;
        else if (failures[rfidTxPowerCalibrationState] !== undefined)
            failure.ask();
    }

    Question {
        id: failure

        readonly property string antenna: root.failures[root.rfidTxPowerCalibrationState] ?? ""

        title: qsTranslate("RfidSettings", "RFID Calibration") + KQLanguageSupport.retranslate
        body: qsTranslate("Settings", "The calibration has failed. Check that labels are loaded and the printhead is closed, then tap \"Next\" to repeat it.") + KQLanguageSupport.retranslate
            + (antenna && `\n\n${RfidEncoderSettings.antennaPositionString}: ${antenna}`)
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.errorIcon()
    }

    KCWizardStep {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        picture: root.hasSucceeded ? root.calibrationSuccessImage : root.prepareCalibrationImage
        instruction: root.hasSucceeded ? root.calibrationSuccessInstruction : root.prepareCalibrationInstruction
        rightText: (root.hasSucceeded ? qsTranslate("Settings", "Done") : qsTranslate("Settings", "Next")) + KQLanguageSupport.retranslate
        rightEnabled: !KQFeatures.exists(KCFeatures.haldenMediaSupport) || KQSuspendInterface.interlockOK
        onRightClicked: {
            if (root.hasSucceeded)
                KQGeneralInterface.jumpToHomeScreen = true;
            else
                KQRfidInterface.performRfidTxCalibration();
        }
    }
}
