import KCControls

KCToolbarButton {
    property PrintPage page: null

    objectName: "titleButton"
    imageSource: page?.buttonPicture ?? ""
    active: page?.buttonWorks ?? false
    onClicked: page.buttonClicked()
}
