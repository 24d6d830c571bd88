import QtQuick

/// A list that stops at its ends.
ListView {
    clip: true
    boundsBehavior: Flickable.StopAtBounds
}
