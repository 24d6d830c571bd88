/// A page with a title bar. Its content goes below appTitleBottom.
KCPage {
    id: root

    property alias leftTitleMenuModel: titleBar.leftModel
    property alias rightTitleMenuModel: titleBar.rightModel
    property alias titleZPos: titleBar.z
    readonly property alias appTitleBottom: titleBar.height

    KCTitleBar {
        id: titleBar
        page: root
    }
}
