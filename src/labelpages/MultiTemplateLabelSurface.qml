import QtQuick
import KCControls
import KCSupport
import TemplateLabel

/// A label of the strip, with its number and a button to delete it.
LabelSurface {
    id: root

    property bool showControls: true
    readonly property string trashcanButtonSource: "qrc:/KCControls/images/trashcan.svg"
    readonly property string numberCircleSource: "qrc:/KCControls/images/number_circle.svg"

    function getControlWidth() {
        return controls.width;
    }

    label: templateLabel
    scale: 1
    width: (labelWidth + marginValue) * labelScale + controls.width
    height: (labelHeight + marginValue) * labelScale

    Rectangle {
        id: controls

        width: root.showControls ? KCStyle.standardTouchTarget : 0
        height: parent.height
        visible: root.showControls
        color: KCStyle.editorSurfaceColor

        Image {
            id: badge

            anchors.horizontalCenter: parent.horizontalCenter
            width: KCStyle.smallToolBarIconSize
            height: width
            sourceSize { width: width; height: height }
            source: root.numberCircleSource

            KCText {
                anchors.centerIn: parent
                objectName: "number"
                text: root.contentIndex + 1
                color: KCStyle.popupBtnText
                font { pixelSize: KCStyle.detailTextPixelSize; bold: true }
            }
        }

        KCThreeStateButton {
            anchors { top: badge.bottom; horizontalCenter: parent.horizontalCenter }
            objectName: "delete"
            width: KCStyle.standardTouchTarget
            height: width
            imageNormal: root.trashcanButtonSource
            imageDown: root.trashcanButtonSource
            onClicked: if (KQDesignInstance.numLabels > 1) KQDesignInstance.deleteLabel(root.contentIndex)
        }
    }

    TemplateLabel {
        id: templateLabel

        x: controls.width + root.marginValue / 2 * root.labelScale
        y: root.marginValue / 2 * root.labelScale
        transformOrigin: Item.TopLeft
        scale: root.labelScale
        drawMode: KCEnums.drawModeDesign
    }
}
