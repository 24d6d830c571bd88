import QtQuick
import KCControls
import KCSupport

KCDynamicAppSecondPage {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    KCDynamicPopup {
        visible: true
        titleText: "Tag Offset"
        titleIconType: KCSettings.iconInfo
        confirmButtonText: "OK"

        Text {
            anchors { fill: parent; margins: KCStyle.normalSpacingSize }
            text: "Tag offset is used to set the distance from the leading edge of the label to the position where data writing to the inlay begins. Use the arrows to adjust the offset."
            wrapMode: Text.Wrap
            color: KCStyle.popupBodyText
            font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
        }
    }
}
