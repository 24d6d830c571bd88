import QtQuick
import KCSupport

/// A name from outside. A long one takes two small lines before its middle is cut: another may differ only there.
KCText {
    id: root

    property string name: ""
    property int size: KCStyle.standardFontPixelSize
    /// Of several lines only the first would show.
    readonly property string oneLine: name.includes("\n") ? name.replace(/\s*\n\s*/g, " ") : name
    readonly property real fullWidth: Math.ceil(whole.advanceWidth)
    readonly property real room: width - leftPadding - rightPadding
    readonly property bool isLong: room > 0 && fullWidth > room
    /// The room on one small line, in letters of the full size.
    readonly property real smallRoom: room * size / KCStyle.detailTextPixelSize

    text: isLong ? cut.elidedText : oneLine
    maximumLineCount: isLong ? 2 : 1
    // Words that stay whole may need a third line.
    wrapMode: !isLong ? Text.NoWrap : fullWidth > 1.5 * smallRoom ? Text.WrapAnywhere : Text.Wrap
    lineHeight: isLong ? 0.85 : 1
    font.pixelSize: isLong ? KCStyle.detailTextPixelSize : size

    TextMetrics {
        id: whole

        text: root.oneLine
        font { family: root.font.family; pixelSize: root.size; bold: root.font.bold }
    }

    // By itself: the room may follow the full width.
    TextMetrics {
        id: cut

        text: root.isLong ? root.oneLine : ""
        font: whole.font
        elide: Qt.ElideMiddle
        elideWidth: 1.9 * root.smallRoom
    }
}
