import KCControls

KCMoreMenuDropDown {
    dropDownVisible: KQLabelSensorInterface.sensorCalibrationMoreMenuActive
    menuListModel: [
        Qt.resolvedUrl("SensorMoreMenuSensorPosition.qml"),
        Qt.resolvedUrl("SensorMoreMenuLabelRollType.qml"),
        Qt.resolvedUrl("SensorMoreMenuThermalTransferMethod.qml")
    ]
    onDimAreaClicked: KQLabelSensorInterface.sensorCalibrationMoreMenuActive = false
}
