import KCControls

KCToolbarButton {
    property var page: null

    objectName: "readTag"
    imageSource: "qrc:/KCControls/images/refresh_black_24dp.svg"
    onClicked: page.readTag()
}
