pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// Labels with a sample print that moves with the offsets.
Rectangle {
    id: root

    /// How far the print is moved, in pixels.
    property int imageX: 0
    property int imageY: 0
    property int numOfLabels: 1
    property real itemWidth: KCStyle.getOptimumSize(width, 421)
    property real itemHeight: KCStyle.getOptimumSize(height / 2, 122)
    property real itemGap: KCStyle.getOptimumSize(25, 50)
    property real labelPrintableHeight: Math.max(65, 0.27 * height)
    property int fontPixelSize: KCStyle.getOptimumSize(48, 96)

    color: KCStyle.mainWindowBackground
    clip: true

    // The liner between several labels.
    Rectangle {
        anchors.centerIn: parent
        width: root.itemWidth
        height: labels.height
        color: root.numOfLabels > 1 ? KCStyle.white : KCStyle.transparent
    }

    Column {
        id: labels

        anchors.centerIn: parent
        spacing: root.itemGap

        Repeater {
            model: root.numOfLabels

            Rectangle {
                width: root.itemWidth
                height: root.itemHeight
                color: KCStyle.labelSurfaceColor
                border { width: root.numOfLabels > 1 ? 1 : 0; color: KCStyle.activatedGray }

                Rectangle {
                    id: band

                    anchors.centerIn: parent
                    width: Math.max(200, 0.6 * root.width)
                    height: root.labelPrintableHeight
                    color: KCStyle.secondaryDarkBlue

                    Rectangle {
                        anchors.centerIn: parent
                        width: Math.max(180, band.width - 40)
                        height: Math.max(57, band.height - 16)
                        color: KCStyle.labelSurfaceColor
                        clip: true

                        KCText {
                            objectName: "print"
                            x: (parent.width - width) / 2 + root.imageX
                            y: (parent.height - height) / 2 + root.imageY
                            text: "123"
                            color: KCStyle.black
                            font.pixelSize: root.fontPixelSize
                        }
                    }
                }
            }
        }
    }
}
