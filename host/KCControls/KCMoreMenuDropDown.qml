pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// The menu of a KCMoreMenuButton, under the right end of the title bar.
Item {
    id: root

    /// Files of the entries; an empty one is skipped.
    property var menuListModel: []
    property bool dropDownVisible: false
    property bool activeAlreadyDone: false

    signal dimAreaClicked()

    anchors.fill: parent
    z: KCSettings.zOrderAlwaysOnTop
    visible: dropDownVisible

    KCBackgroundDim {
        onClicked: root.dimAreaClicked()
    }

    Rectangle {
        anchors { top: parent.top; topMargin: KCStyle.titleBarHeight + KCStyle.smallSpacingSize; right: parent.right; rightMargin: KCStyle.smallSpacingSize }
        width: entries.width
        height: entries.height + 2 * KCStyle.smallSpacingSize
        radius: KCStyle.popupItemRadius
        color: KCStyle.white

        Column {
            id: entries

            y: KCStyle.smallSpacingSize

            Repeater {
                model: root.menuListModel.filter(url => url != "")
                Loader {
                    required property url modelData
                    width: Math.max(...Array.from(entries.children, entry => entry.implicitWidth))
                    source: modelData
                }
            }
        }
    }
}
