import KCControls
import KCSupport
import Settings

KCToolbarButton {
    objectName: "feed"
    imageSource: Qt.resolvedUrl("../images/feed.svg")
    active: KCSettings.isPrintheadClosed() && KCCurrentJob.mayFeed
    onClicked: {
        RfidEncoderSettings.feedingToNextReadPosition = true;
        KQRfidInterface.moveToNextLabel();
    }
}
