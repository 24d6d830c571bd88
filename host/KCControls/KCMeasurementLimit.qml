import QtQuick
import KCSupport

/// Runs while the printer measures. It fires when the printer stays silent, and as soon as the printhead
/// is opened.
Timer {
    id: root

    readonly property bool isReady: KCSettings.isPrintheadClosed()

    objectName: "limit"
    interval: 30000
    onIsReadyChanged: if (!isReady && running) triggered()
}
