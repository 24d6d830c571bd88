import QtQuick
import KCControls
import KCSupport

/// A label as large as its place allows. The last one stays until the next one is read.
Item {
    id: root

    /// The file of its small picture; empty when there is none.
    property string file: ""
    readonly property int smallWidth: 200
    /// That of the label itself, which is sharp where the small picture would be enlarged.
    readonly property string shown: width > smallWidth ? file.replace(/[.]thumbnail[.]bmp$/, "") : file
    // A name may hold what would stand for another letter in a URL.
    readonly property url source: file === "" ? "" : "image://KQPreviewImageProvider/" + shown.replace(/%/g, "%25")
    /// Of what stands in for a missing picture; 0 for nothing.
    property int iconSize: 0
    readonly property bool isEmpty: front.status !== Image.Ready

    property LabelImage front: one
    readonly property LabelImage back: front === one ? two : one

    function settle() {
        const isRead = file === "" || back.status === Image.Ready || back.status === Image.Error;
        if (isRead && String(back.source) === String(source)) {
            front = back;
            back.source = "";
        }
    }

    // Its sizes and those of the frame are even: else it would cover a side of that.
    component LabelImage: Image {
        id: image

        anchors.centerIn: parent
        width: 2 * Math.floor(parent.width / 2) - 2
        height: 2 * Math.floor(parent.height / 2) - 2
        sourceSize { width: image.width; height: image.height }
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
        onStatusChanged: if (root.front !== one) root.settle()
    }

    LabelImage {
        id: two

        visible: root.front === two
        onStatusChanged: if (root.front !== two) root.settle()
    }
}
