import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// Calibrates the leading-edge sensor: without labels, then with them.
KCDynamicAppSecondPage {
    id: root

    // KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationMode
    readonly property int mfgCalibrationMode: 0
    readonly property int userCalibrationMode: 2

    readonly property int noLabelCalibrate: 1
    readonly property int installLabel: 2
    readonly property int calibrationDone: 3
    property int step: noLabelCalibrate

    readonly property bool isDone: KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationDone
    readonly property bool measures: KQLeadingEdgeSensorInterface.calibrateLeadingEdgeSensor && !isDone

    function measure() {
        KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationDone = false;
        KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationMode = userCalibrationMode;
        KQLeadingEdgeSensorInterface.calibrateLeadingEdgeSensor = true;
    }

    function takeResult() {
        if (KQLeadingEdgeSensorInterface.leadingEdgeCalibratedSaturatedIntensityValid) {
            KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationMode = mfgCalibrationMode;
            step = installLabel;
        } else {
            failure.ask();
        }
    }

    function next() {
        if (step === noLabelCalibrate) {
            measure();
        } else if (step === installLabel) {
            step = calibrationDone;
        } else {
            KQLabelSensorInterface.verifyCalibration();
            if (KQFeatures.exists(KCFeatures.haldenMediaSupport))
                KQHaldenMediaInterface.walkthroughStepsDone = true;
            close();
        }
    }

    function previous() {
        KQLeadingEdgeSensorInterface.leadingEdgeCalibratedSaturatedIntensityValid = false;
        step = noLabelCalibrate;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LeadingEdgeSensorCalibrationTitleAndIcon.qml")]
    // Not the late result of an earlier visit.
    onIsDoneChanged: if (isDone && KQLeadingEdgeSensorInterface.calibrateLeadingEdgeSensor) takeResult()
    onPageShown: step = noLabelCalibrate
    onPageHidden: {
        KQLeadingEdgeSensorInterface.leadingEdgeCalibratedSaturatedIntensityValid = false;
        KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationDone = false;
        KQLeadingEdgeSensorInterface.calibrateLeadingEdgeSensor = false;
        KQLeadingEdgeSensorInterface.leadingEdgeSensorCalibrationMode = mfgCalibrationMode;
    }

    KCPrinterHold {
        id: hold

        page: root
    }

    KCWizardStep {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        stepNumber: root.step
        picture: [Qt.resolvedUrl("images/leadingEdgeSensorNoLabelCalibration.webp"), Qt.resolvedUrl("images/leadingEdgeSensorInstallLabel.webp"), "qrc:/KCControls/images/closeTheCover.webp"][root.step - 1]
        instruction: [
            qsTranslate("Settings", "Open printhead and make sure white ribbon and black label roll are loaded. Move labels from print path but leave roll installed. Close printhead and tap \"Next\" to continue."),
            qsTranslate("Settings", "Open printhead and move labels back into print path. Make sure label edge is positioned on top of the print roller. Close printhead when you are finished and tap \"Next\"."),
            qsTranslate("Settings", "The printer is now calibrated. Tap \"Verify Calibration\" to finish calibration.")
        ][root.step - 1] + KQLanguageSupport.retranslate
        leftText: (root.step === root.installLabel ? qsTranslate("Settings", "Previous") : qsTranslate("Settings", "Reset Default")) + KQLanguageSupport.retranslate
        rightText: root.step === root.calibrationDone ? qsTranslate("Settings", "Verify Calibration") + KQLanguageSupport.retranslate : KCSettings.nextButton
        rightEnabled: KCSettings.isPrintheadClosed()
        onLeftClicked: root.step === root.installLabel ? root.previous() : resetQuestion.ask()
        onRightClicked: root.next()
    }

    Connections {
        target: KQLeadingEdgeSensorInterface

        function onResetChanged(isObeyed) {
            if (isObeyed && root.visible)
                resetSuccess.ask();
        }
    }

    CalibrationInProgress {
        visible: root.measures || !hold.motionSuspended
        showCalibratingText: hold.motionSuspended
        text: qsTranslate("Settings", "Calibrating Sensor") + KQLanguageSupport.retranslate
    }

    Question {
        id: resetQuestion

        title: qsTranslate("Settings", "Are you sure?") + KQLanguageSupport.retranslate
        body: qsTranslate("Settings", "Reset will set the leading edge sensor calibration settings back to Talvo default values.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.yesNoButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => {
            if (accepted)
                KQLeadingEdgeSensorInterface.resetLeadingEdgeUserSaturatedIntensityFactoryDefault();
        }
    }

    Question {
        id: resetSuccess

        title: qsTranslate("Settings", "Reset Success") + KQLanguageSupport.retranslate
        body: qsTranslate("Settings", "Reset the leading edge sensor calibration settings back to Talvo default values succeeded.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.successIcon()
    }

    Question {
        id: failure

        title: qsTranslate("Settings", "Leading Edge Sensor Calibration Failed") + KQLanguageSupport.retranslate
        body: qsTranslate("Settings", "Printer failed to calibrate. Tap \"OK\" and rerun calibration steps. If calibration continues to fail, contact technical support.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.errorIcon()
    }
}
