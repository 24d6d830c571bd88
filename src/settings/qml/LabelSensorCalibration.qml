import KCControls
import KCSupport

/// Calibrates the label sensor for manual labels.
KCDynamicAppSecondPage {
    id: root

    function handleBack() {
        if (!calibrator.back())
            close();
        return true;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LabelSensorCalibrationTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("SensorMoreMenuButton.qml")]
    onPageShown: KCSettings.manualCalibrationUIMode = KCSettings.applicationMode

    KCLabelSensorCalibrator {
        id: calibrator

        anchors { fill: parent; topMargin: root.appTitleBottom }
        onCalibrationCompleted: root.handleHome()
    }
}
