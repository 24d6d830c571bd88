import KCControls

/// The type of the tags on labels that do not tell it themselves.
KCDynamicAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidTagTypeTitle.qml")]

    KCRfidTagTypeSelectionMenu {
        anchors { top: parent.top; topMargin: root.appTitleBottom; bottom: parent.bottom }
        menuItemWidth: root.width
    }
}
