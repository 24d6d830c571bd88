import KCControls

KCToolbarButton {
    objectName: "badTagInfo"
    imageSource: "qrc:/KCControls/images/info_button.svg"
    onClicked: KQRfidInterface.markBadTagsInfoActive = true
}
