import QtQuick
import KCSupport

/// What a test prints, at the lower left of its page. The size is that of the file, and the scales tell
/// how large it is shown on the smallest and the largest screen.
Image {
    property int fileWidth: 0
    property int fileHeight: 0
    property real smallScale: 0.25
    property real largeScale: 1

    anchors { left: parent.left; leftMargin: KCStyle.getOptimumSize(16, 50); bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize }
    sourceSize { width: KCStyle.getOptimumSize(fileWidth * smallScale, fileWidth * largeScale); height: KCStyle.getOptimumSize(fileHeight * smallScale, fileHeight * largeScale) }
    fillMode: Image.PreserveAspectFit
    smooth: false
    // For the first one Qt loads all that reads pictures.
    asynchronous: true
}
