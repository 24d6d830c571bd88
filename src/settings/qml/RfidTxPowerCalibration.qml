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

    state: idle
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidTxPowerCalibrationTitle.qml")]
    onPageShown: state = prepareCalibration
    onRfidTxPowerCalibrationStateChanged: {
        if (visible && state === prepareCalibration && rfidTxPowerCalibrationState === KQRfidInterface.calibrationStateSuccess())
            state = calibrationSuccess;
    }

    KCWizardStep {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        picture: root.hasSucceeded ? root.calibrationSuccessImage : root.prepareCalibrationImage
        instruction: root.hasSucceeded ? root.calibrationSuccessInstruction : root.prepareCalibrationInstruction
        rightText: (root.hasSucceeded ? qsTranslate("Settings", "Done") : qsTranslate("Settings", "Next")) + KQLanguageSupport.retranslate
        rightEnabled: root.hasSucceeded || KCSettings.isPrintheadClosed() && KCCurrentJob.mayFeed
        onRightClicked: {
            if (root.hasSucceeded)
                KQGeneralInterface.jumpToHomeScreen = true;
            else
                RfidEncoderSettings.calibration.start();
        }
    }
}
