import QtQuick
import KCSupport

/// A text as it came, in the font of the screen.
Text {
    textFormat: Text.PlainText
    font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
}
