import KCControls
import KCScreens
import KCSupport

/// Has the printer measure how far the cutter lies behind the printhead.
KCDynamicAppSecondPage {
    id: root

    readonly property int result: KQPrinterAccessoryMode.cutterDistanceCalibrationState
    readonly property bool hasSucceeded: result === calibrator.calibrationResultSucceeded
    readonly property bool isPreparing: calibrator.state === calibrator.prepareCalibration

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/CutterDistanceCalibrationTitleAndIcon.qml")]
    onPageShown: {
        // The result of a calibration that was left may have come since.
        KQPrinterAccessoryMode.cutterDistanceCalibrationState = calibrator.calibrationResultUnknown;
        calibrator.enterCalibration();
    }
    onPageHidden: {
        calibrator.exitCalibration();
        KQPrinterAccessoryMode.cutterDistanceCalibrationState = calibrator.calibrationResultUnknown;
    }

    KCCutterDistanceCalibrator {
        id: calibrator

        anchors { fill: parent; topMargin: root.appTitleBottom }
        leftText: root.hasSucceeded ? "" : KCSettings.cancelButton
        rightText: root.hasSucceeded ? KCSettings.doneButton : KCSettings.nextButton
        rightEnabled: KCSettings.isPrintheadClosed() && !KQPrinterAccessoryMode.accessoryNotAttached
        onLeftClicked: root.close()
        onRightClicked: {
            if (root.hasSucceeded) {
                root.close();
                return;
            }
            KQPrinterAccessoryMode.cutterDistanceCalibrationState = calibrationInProgress;
            KQPrinterAccessoryMode.performCutterDistanceCalibration();
        }
    }

    CalibrationInProgress {
        visible: root.result === calibrator.calibrationInProgress || root.isPreparing && KCSettings.isPrintheadClosed()
        showCalibratingText: !root.isPreparing
    }
}
