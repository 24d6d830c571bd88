import KCControls

/// The settings that the calibration of the label sensor depends on.
KCMoreMenuButton {
    dropDownMenuURL: Qt.resolvedUrl("SensorMoreMenuDropDown.qml")
    onButtonClicked: KQLabelSensorInterface.sensorCalibrationMoreMenuActive = true
}
