import QtQuick
import KCSupport

/// A label as large as its place allows. The last one stays until the next one is read.
Item {
    id: root

    property url source: ""
    readonly property bool isEmpty: front.status !== Image.Ready

    property LabelImage front: one
    readonly property LabelImage back: front === one ? two : one

    function settle() {
        if (back.status === Image.Loading || String(back.source) !== String(source))
            return;
        front = back;
        back.source = "";
    }

    component LabelImage: Image {
        anchors { fill: parent; margins: 1 }
        fillMode: Image.PreserveAspectFit
        asynchronous: true
        cache: false
    }

    onSourceChanged: {
        back.source = source;
        settle();
    }

    Rectangle {
        anchors.centerIn: parent
        visible: !root.isEmpty
        width: root.front.paintedWidth + 2
        height: root.front.paintedHeight + 2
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
