pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// Two offsets with their unit, or only the vertical one.
Item {
    id: root

    property bool overrideUnits: false
    property string overridenUnitText: ""
    property real xOffset: 0
    property real yOffset: 0
    /// Decimals.
    property real precision: 0
    property bool showOnlyY: false
    /// The values are framed and take touches.
    property bool editable: false
    /// The share of a row that icon and letter take.
    property real offsetRowWidthFactor: 0.54
    property bool autoSizeUnits: false

    readonly property string unitText: overrideUnits ? overridenUnitText : KCDisplayValues.getAbbrevatedMeasurementUnit()

    signal clicked(string offset)

    // Small negative values round to "-0.00".
    function fixNegativeZero(text) {
        return Number(text) === 0 ? text.replace("-", "") : text;
    }

    implicitWidth: parent ? parent.width : 0
    implicitHeight: rows.height

    Column {
        id: rows

        width: parent.width

        Repeater {
            model: root.showOnlyY ? ["Y"] : ["X", "Y"]

            KCTouchTarget {
                id: row

                required property string modelData
                readonly property bool isX: modelData === "X"

                objectName: modelData
                width: rows.width
                height: KCStyle.touchTargetDimensionsMin
                enabled: root.editable
                onClicked: root.clicked(modelData)

                KCIcon {
                    id: icon

                    x: KCStyle.largeSpacingSize
                    anchors.verticalCenter: parent.verticalCenter
                    file: Qt.resolvedUrl(row.isX ? "images/swap_horiz-24px.svg" : "images/swap_vert-24px.svg")
                }

                KCText {
                    anchors { left: icon.right; leftMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
                    text: row.modelData
                    color: KCStyle.darkerGray
                }

                Rectangle {
                    anchors { left: value.left; right: value.right; verticalCenter: parent.verticalCenter }
                    visible: root.editable
                    height: parent.height - KCStyle.smallSpacingSize
                    radius: KCStyle.popupItemRadius
                    color: KCStyle.transparent
                    border { width: KCStyle.failureHandlerButtonBorderWidth; color: KCStyle.blue }
                }

                KCText {
                    id: value

                    objectName: "value"
                    x: root.offsetRowWidthFactor * parent.width
                    anchors.verticalCenter: parent.verticalCenter
                    width: unit.x - KCStyle.smallSpacingSize - x
                    rightPadding: root.editable ? KCStyle.smallSpacingSize : 0
                    text: root.fixNegativeZero((row.isX ? root.xOffset : root.yOffset).toFixed(root.precision))
                    horizontalAlignment: Text.AlignRight
                    color: root.editable ? KCStyle.blue : KCStyle.mainTextBlack
                    font { pixelSize: KCStyle.titleTextPixelSize; bold: true }
                }

                KCText {
                    id: unit

                    anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
                    width: root.autoSizeUnits ? implicitWidth : Math.max(implicitWidth, KCStyle.getOptimumSize(32, 52))
                    text: root.unitText
                    horizontalAlignment: root.autoSizeUnits ? Text.AlignLeft : Text.AlignHCenter
                    color: KCStyle.darkerGray
                }
            }
        }
    }
}
