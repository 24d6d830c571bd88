import KCControls
import KCSupport

/// Calibrates the label sensor for manual labels.
KCDynamicAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LabelSensorCalibrationTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("SensorMoreMenuButton.qml")]
    onPageShown: {
        KCSettings.manualCalibrationUIMode = KCSettings.applicationMode;
        KCSettings.doNotShowManualSetupWizard = true;
    }
    onPageHidden: KCSettings.doNotShowManualSetupWizard = false

    KCLabelSensorCalibrator {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        onCalibrationCompleted: root.handleHome()
    }
}
