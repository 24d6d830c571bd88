import KCScreens

/// Turns the detection of the labels' leading edge on or off.
MenuListView {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LeadingEdgeSensorTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LeadingEdgeSensorSwitchButton.qml")]
    headerText: qsTranslate("Settings", "By default, leading edge sensor is enabled. \n\nDisabling sensor can improve print registration on manual narrow continuous material and other recommended material.") + KQLanguageSupport.retranslate
}
