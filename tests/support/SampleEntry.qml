import KCControls

KCDynamicListItem {
    textToDisplay: "ZPL Measurement Units"
    imageSource: "qrc:/KCScreens/images/ic_title_measure.svg"
}
