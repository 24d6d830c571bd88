import QtQuick
import KCSupport

/// A text as it came, in the font of the screen.
Text {
    textFormat: Text.PlainText
    // One that shrinks to fit keeps the height of its full size.
    verticalAlignment: fontSizeMode === Text.FixedSize ? Text.AlignTop : Text.AlignVCenter
    // A name from outside may have line breaks.
    maximumLineCount: elide === Text.ElideNone || wrapMode !== Text.NoWrap ? 0x7fffffff : 1
    font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
}
