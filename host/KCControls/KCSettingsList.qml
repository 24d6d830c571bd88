pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// A title and under it a row for each entry { name, value }.
Column {
    id: root

    property string title: ""
    property var settingsList: []

    width: parent ? parent.width : implicitWidth

    KCText {
        x: KCStyle.smallSpacingSize
        height: implicitHeight + KCStyle.smallSpacingSize
        text: root.title
        color: KCStyle.secondaryDarkBlue
        font.bold: true
    }

    Repeater {
        model: root.settingsList

        Rectangle {
            id: row

            required property var modelData
            required property int index

            width: root.width
            height: KCStyle.touchTargetDimensionsMin
            color: index % 2 === 0 ? KCStyle.lighterGray : KCStyle.white

            KCTextSensorInfo {
                dataTitle: row.modelData.name
                dataToDisplay: row.modelData.value
            }
        }
    }
}
