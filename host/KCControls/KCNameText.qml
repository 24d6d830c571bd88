import QtQuick
import KCSupport

/// A name from outside. A long one has smaller letters, and where these need it a second line: another may differ only
/// at its end.
KCText {
    id: root

    property alias name: root.text

    height: Math.min(Math.ceil(implicitHeight), 2.5 * KCStyle.detailTextPixelSize)
    lineHeight: 0.85
    wrapMode: small.advanceWidth > width - leftPadding - rightPadding ? Text.Wrap : Text.NoWrap
    maximumLineCount: 2
    fontSizeMode: Text.Fit
    minimumPixelSize: KCStyle.detailTextPixelSize
    elide: Text.ElideRight

    TextMetrics {
        id: small

        font { family: root.font.family; bold: root.font.bold; pixelSize: root.minimumPixelSize }
        text: root.text
    }
}
