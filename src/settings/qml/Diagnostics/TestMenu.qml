import KCSupport
import Settings

/// The tests of a printer with accessories.
TabMenu {
    readonly property int pixelArrayPage: 0
    readonly property int testGridPage: 1
    readonly property int sensorProfilePage: 2
    readonly property int labelTakenSensorPage: 3
    readonly property bool hasLabelTakenSensor: KQFeatures.exists(KCFeatures.plugAndPlayAccessory)
        && KQPrinterAccessoryMode.postPrintAccessoryType === KCSettings.accessoryPeelWithLabelTakenSensor

    readonly property var tests: SettingsSettings.translated([
        [pixelArrayPage, qsTranslate("Settings", "Pixel Array")],
        [testGridPage, qsTranslate("Settings", "Checkerboard Test Grid")],
        [sensorProfilePage, qsTranslate("Settings", "Sensor Profile")],
        [labelTakenSensorPage, qsTranslate("Settings", "Label Taken Sensor")]
    ])

    rows: tests.filter(([index]) => index !== labelTakenSensorPage || hasLabelTakenSensor)
    pages: [
        { on: pixelArrayPage, name: "PixelArray", url: Qt.resolvedUrl("PixelArrayView.qml") },
        { on: testGridPage, name: "TestGrid", url: Qt.resolvedUrl("TestPrintView.qml") },
        { on: sensorProfilePage, name: "SensorProfile", url: Qt.resolvedUrl("SensorProfileView.qml") },
        { on: labelTakenSensorPage, name: "LabelTakenSensor", url: Qt.resolvedUrl("LabelTakenSensorView.qml") }
    ]
}
