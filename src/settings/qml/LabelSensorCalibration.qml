import KCControls
import KCSupport

/// Calibrates the label sensor for manual labels.
KCDynamicAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LabelSensorCalibrationTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("SensorMoreMenuButton.qml")]
    onPageShown: KCSettings.manualCalibrationUIMode = KCSettings.applicationMode

    // Not by pageHidden(): that does not come when the page lay under a password that nobody gave.
    PageLife {
        page: root
        onIsShownChanged: KCSettings.doNotShowManualSetupWizard = isShown
    }

    KCLabelSensorCalibrator {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        onCalibrationCompleted: root.handleHome()
    }
}
