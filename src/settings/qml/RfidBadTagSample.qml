import QtQuick
import KCControls
import KCSupport

/// Shows how a label is marked whose tag has failed.
KCDynamicPopup {
    id: root

    /// Of the line across the label.
    readonly property int lineThickness: KCStyle.getOptimumSize(4, 8)

    titleText: qsTranslate("RfidSettings", "Bad Tag Preview") + KQLanguageSupport.retranslate
    titleIconType: KCSettings.iconInfo
    confirmButtonText: qsTranslate("RfidSettings", "OK") + KQLanguageSupport.retranslate
    heightScale: 1
    widthScale: 0.7
    onConfirmButtonClicked: KQRfidInterface.markBadTagsInfoActive = false

    Rectangle {
        id: ground

        anchors { top: parent.top; topMargin: KCStyle.smallSpacingSize; horizontalCenter: parent.horizontalCenter }
        width: label.width + 2 * KCStyle.largeSpacingSize
        height: label.height + 2 * KCStyle.normalSpacingSize
        radius: KCStyle.popupItemRadius
        color: KCStyle.lightGray

        Rectangle {
            id: label

            anchors.centerIn: parent
            width: KCStyle.getOptimumSize(85, 200)
            height: KCStyle.getOptimumSize(135, 240)
            color: KCStyle.labelSurfaceColor
            border { width: 1; color: KCStyle.black }

            KCText {
                x: KCStyle.smallSpacingSize
                y: KCStyle.smallSpacingSize
                text: "VOID"
                color: KCStyle.black
                font { pixelSize: KCStyle.detailTextPixelSize; bold: true }
            }

            Canvas {
                anchors { fill: parent; margins: root.lineThickness }
                onPaint: {
                    const context = getContext("2d");
                    const thickness = root.lineThickness;
                    context.reset();
                    context.moveTo(width - thickness, 0);
                    context.lineTo(width, thickness);
                    context.lineTo(thickness, height);
                    context.lineTo(0, height - thickness);
                    context.closePath();
                    context.fill();
                }
            }
        }
    }

    // Its second line lies beside the button.
    KCText {
        anchors { top: ground.bottom; topMargin: KCStyle.smallSpacingSize; left: parent.left; leftMargin: KCStyle.largeSpacingSize }
        width: parent.width - KCStyle.getOptimumSize(88, 176) - 3 * KCStyle.largeSpacingSize
        text: qsTranslate("RfidSettings", "If enabled and an RFID tag error occurs, the tag will be marked as shown above.") + KQLanguageSupport.retranslate
        wrapMode: Text.WordWrap
        color: KCStyle.popupBodyText
    }
}
