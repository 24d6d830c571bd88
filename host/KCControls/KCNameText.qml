import QtQuick
import KCSupport

/// A name from outside. A long one takes two lines, in smaller letters: another may differ only at its end.
KCText {
    id: root

    property alias name: root.text

    height: Math.min(Math.ceil(implicitHeight), 2.5 * KCStyle.detailTextPixelSize)
    lineHeight: 0.85
    wrapMode: Text.Wrap
    maximumLineCount: 2
    fontSizeMode: Text.Fit
    minimumPixelSize: KCStyle.detailTextPixelSize
    elide: Text.ElideRight
}
