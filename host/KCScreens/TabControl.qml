pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// A row of tabs over views that fill the whole control and keep the row's height free.
Item {
    id: root

    property var dataModel: []
    /// What nextView becomes by a touch on each tab.
    property var viewsWithoutDelay: []
    property int nextView: 0
    property bool noDelay: false
    property int tabSpacing: 1
    property int tabButtonWidth: 0
    property color backgroundColor: KCStyle.white
    property bool useMonochromeColors: true

    Rectangle {
        z: 1
        width: parent.width
        height: KCStyle.getOptimumSize(28, 50)
        color: root.backgroundColor

        Rectangle {
            anchors.bottom: parent.bottom
            width: parent.width
            height: 1
            color: KCStyle.appTitleDividerGrey
        }

        Row {
            id: tabs

            anchors.fill: parent
            spacing: root.tabSpacing

            Repeater {
                model: root.dataModel

                KCTouchTarget {
                    id: tab

                    required property int index
                    required property string modelData
                    readonly property int view: root.viewsWithoutDelay[index] ?? -1
                    readonly property bool isCurrent: view === root.nextView

                    width: root.tabButtonWidth || (tabs.width + root.tabSpacing) / root.dataModel.length - root.tabSpacing
                    // A low tab takes touches over the view below it too.
                    height: Math.max(48, tabs.height)
                    bottomInset: height - tabs.height + 1
                    onClicked: root.nextView = view

                    KCText {
                        anchors { centerIn: parent; verticalCenterOffset: (tabs.height - tab.height) / 2 }
                        width: parent.width
                        horizontalAlignment: Text.AlignHCenter
                        text: tab.modelData
                        elide: Text.ElideRight
                        color: tab.isCurrent ? KCStyle.blue : KCStyle.buttonTextDisabled
                        font { pixelSize: KCStyle.detailTextPixelSize; bold: tab.isCurrent }
                    }

                    Rectangle {
                        y: tabs.height - height
                        visible: tab.isCurrent
                        width: parent.width
                        height: 4
                        color: KCStyle.blue
                    }
                }
            }
        }
    }
}
