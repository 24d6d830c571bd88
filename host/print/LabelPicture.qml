import QtQuick
import KCControls
import KCSupport

/// A label as large as its place allows. The last one stays until the next one is read.
Item {
    id: root

    /// The file of its picture; empty when there is none.
    property string file: ""
    readonly property url source: file === "" ? "" : "image://KQPreviewImageProvider/" + file
    /// Of what stands in for a missing picture; 0 for nothing.
    property int iconSize: 0
    readonly property bool isEmpty: front.status !== Image.Ready

    property LabelImage front: one
    readonly property LabelImage back: front === one ? two : one

    function settle() {
        if (back.status === Image.Loading || String(back.source) !== String(source))
            return;
        front = back;
        back.source = "";
    }

    // Its sizes and those of the frame are even: else it would cover a side of that.
    component LabelImage: Image {
        anchors.centerIn: parent
        width: 2 * Math.floor(parent.width / 2) - 2
        height: 2 * Math.floor(parent.height / 2) - 2
        fillMode: Image.PreserveAspectFit
        asynchronous: true
        cache: false
    }

    onSourceChanged: {
        back.source = source;
        settle();
    }

    KCIcon {
        anchors.centerIn: parent
        visible: root.iconSize > 0 && (root.file === "" || root.front.status === Image.Error)
        size: root.iconSize
        file: visible ? KCStyle.documentIcon : ""
        color: KCStyle.activatedGray
    }

    Rectangle {
        anchors.centerIn: parent
        visible: !root.isEmpty
        width: 2 * Math.ceil(root.front.paintedWidth / 2) + 2
        height: 2 * Math.ceil(root.front.paintedHeight / 2) + 2
        color: KCStyle.white
        border { width: 1; color: KCStyle.lightGray }
    }

    LabelImage {
        id: one

        visible: root.front === one
        sourceSize { width: root.width; height: root.height }
        onStatusChanged: if (root.front !== one) root.settle()
    }

    LabelImage {
        id: two

        visible: root.front === two
        sourceSize { width: root.width; height: root.height }
        onStatusChanged: if (root.front !== two) root.settle()
    }
}
