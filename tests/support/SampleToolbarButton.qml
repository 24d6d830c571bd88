import KCControls

KCToolbarButton {
    imageSource: "qrc:/KCControls/images/refresh_black_24dp.svg"
}
