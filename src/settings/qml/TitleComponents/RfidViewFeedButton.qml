import KCControls
import Settings

KCToolbarButton {
    objectName: "feed"
    imageSource: Qt.resolvedUrl("../images/feed.svg")
    onClicked: {
        RfidEncoderSettings.feedingToNextReadPosition = true;
        KQRfidInterface.moveToNextLabel();
    }
}
