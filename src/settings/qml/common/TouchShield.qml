import QtQuick

/// Takes every touch on its parent.
MouseArea {
    anchors.fill: parent
}
