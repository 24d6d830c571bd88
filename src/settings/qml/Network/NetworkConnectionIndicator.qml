pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import Settings

/// Whether the adapter of the page is connected. Dots move while it takes new addresses.
Row {
    id: root

    readonly property var network: SettingsSettings.currentNetworkObject
    readonly property int moveDotsIntervalMS: 500
    readonly property int numOfDots: 3
    property int activeDot: 0

    spacing: KCStyle.smallSpacingSize
    state: network.isConnected ? "connected" : network.configInProgress ? "connecting" : "disconnected"
    onStateChanged: activeDot = 0

    Timer {
        running: root.state === "connecting"
        interval: root.moveDotsIntervalMS
        repeat: true
        onTriggered: root.activeDot = (root.activeDot + 1) % root.numOfDots
    }

    Repeater {
        model: root.state === "connecting" ? root.numOfDots : 0

        Rectangle {
            required property int index

            y: (root.height - height) / 2
            width: KCStyle.smallSpacingSize
            height: width
            radius: width / 2
            color: index === root.activeDot ? SettingsSettings.inProgressIndicatorActive : SettingsSettings.inProgressIndicatorInactive
        }
    }

    KCIcon {
        objectName: "connection"
        size: KCStyle.smallToolBarIconSize
        file: SettingsSettings.path + (root.state === "connected" ? "network-ok.svg" : root.state === "disconnected" ? "network-error.svg" : `network-connecting${root.activeDot + 1}.svg`)
    }
}
