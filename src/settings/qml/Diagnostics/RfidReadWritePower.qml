import KCControls
import KCSupport
import Settings

/// The power to read or to write, for the tests.
RfidPowerSlider {
    leftTitleMenuModel: []
    rightTitleMenuModel: []

    KCText {
        anchors { top: parent.top; left: parent.left; topMargin: KCStyle.normalSpacingSize; leftMargin: KCStyle.textColumn }
        text: RfidEncoderSettings.getPowerSettingsTitle()
        color: KCStyle.secondaryDarkBlue
    }
}
