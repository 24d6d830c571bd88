import QtQuick
import KCControls
import KCSupport

/// The picture of a job in its row. Its file is read a moment later anyway, so the row need not wait for the
/// rest of it.
Loader {
    id: root

    property string file: ""

    width: KCStyle.getOptimumSize(48, 96)
    height: KCStyle.standardTouchTarget
    asynchronous: true
    source: "LabelPicture.qml"
    onLoaded: {
        item.iconSize = Qt.binding(() => KCStyle.standardIconSize);
        item.file = Qt.binding(() => root.file);
    }
}
