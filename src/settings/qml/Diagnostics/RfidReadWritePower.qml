import QtQuick
import KCSupport
import Settings

/// The power to read or to write, for the tests.
RfidPowerSlider {
    blockBackground: true
    leftTitleMenuModel: []
    rightTitleMenuModel: []

    Text {
        anchors { top: parent.top; left: parent.left; topMargin: KCStyle.normalSpacingSize; leftMargin: KCStyle.textColumn }
        text: RfidEncoderSettings.getPowerSettingsTitle()
        textFormat: Text.PlainText
        color: KCStyle.secondaryDarkBlue
        font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
    }
}
