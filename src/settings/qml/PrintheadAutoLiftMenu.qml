import KCScreens

/// Lets the printhead lift while it prints, or not.
MenuListView {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintheadLiftTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintheadLiftSwitchButton.qml")]
    headerText: qsTranslate("Settings", "Enable or disable the printhead automatically lifting when printing.") + KQLanguageSupport.retranslate
}
