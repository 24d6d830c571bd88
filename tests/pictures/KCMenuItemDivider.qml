import QtQuick
import KCControls

Item {
    anchors.fill: parent

    KCMenuItemDivider { y: 100 }
}
