import QtQuick
import KCControls
import KCScreens
import KCSupport

KCDynamicAppSecondPage {
    id: page

    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    TabControl {
        anchors { fill: parent; topMargin: page.appTitleBottom }
        dataModel: ["System", "Errors", "Sensors", "Test", "Details", "Rfid"]
        viewsWithoutDelay: [1, 2, 3, 4, 5, 6]
        nextView: 3

        Column {
            anchors { fill: parent; topMargin: 50; leftMargin: KCStyle.largeSpacingSize; rightMargin: KCStyle.largeSpacingSize }

            KCTextSensorInfo { dataTitle: "Printhead temperature"; dataToDisplay: "31 °C" }
            KCBoolSensorInfo { dataTitle: "Printhead open"; sensorState: true; monochrome: true; indicatorSize: 48 }
            KCBoolSensorInfo { dataTitle: "Lock lever"; indicatorSize: 48 }
            KCSettingsList {
                title: "Print Settings"
                settingsList: [{ name: "Print Speed", value: "6 ips" }, { name: "Print Energy", value: 5 }, { name: "Mirror Print", value: "Off" }]
            }
        }
    }
}
