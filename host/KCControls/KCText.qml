import QtQuick
import KCSupport

/// A text as it came, in the font of the screen.
Text {
    textFormat: Text.PlainText
    // A name from outside may have line breaks.
    maximumLineCount: elide === Text.ElideNone || wrapMode !== Text.NoWrap ? 0x7fffffff : 1
    font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
}
