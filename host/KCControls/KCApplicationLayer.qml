import QtQuick
import KCSupport

/// Lies over the whole application and takes its touches while the owner is visible, wherever that lies.
Item {
    id: root

    required property Item owner

    /// Beside what it holds.
    signal clicked()

    parent: KCSettings.applicationArea ?? owner
    anchors.fill: parent
    z: KCSettings.zOrderAlwaysOnTop
    visible: owner.visible

    KCBackgroundDim {
        background: null
        onClicked: root.clicked()
    }
}
