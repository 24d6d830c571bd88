import QtQuick

/// Lies over a list while that rolls: the touch that stops it was not meant for what passes under the
/// finger.
MouseArea {
    required property Flickable list

    parent: list
    anchors.fill: parent
    visible: list.flicking
}
