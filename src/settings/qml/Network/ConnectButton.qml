import KCControls

/// Connects to the network that the page describes.
KCToolbarButton {
    property var page: null

    active: page?.isComplete ?? false
    imageSource: active ? "qrc:/KCControls/images/connect_enabled.svg" : "qrc:/KCControls/images/connect_disabled.svg"
    onClicked: page.connectRequested()
}
