import QtQuick
import KCScreens

/// Turns the picture for a printer that hangs upside down.
MenuListWithRadio {
    readonly property int normal: 0
    readonly property int inverted: 1

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RotateScreenTitleAndIcon.qml")]
    model: [[normal, qsTr("Normal") + KQLanguageSupport.retranslate], [inverted, qsTr("Inverted") + KQLanguageSupport.retranslate]]
    selectedIndex: KQDisplayPreferences.invertScreen ? inverted : normal
    onSelected: option => KQDisplayPreferences.invertScreen = option === inverted
}
