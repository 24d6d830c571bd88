import QtQuick
import KCScreens
import Settings

/// Chooses how QSL scripts lie on the label.
MenuListWithRadio {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintOrientationTitleAndIcon.qml")]
    model: SettingsSettings.scripPrintOrientationList
    selectedIndex: KQScriptPrintOrientation.isOrientationPortrait ? SettingsSettings.orientationNormal : SettingsSettings.orientationRotate90Degrees
    onSelected: option => KQScriptPrintOrientation.isOrientationPortrait = option === SettingsSettings.orientationNormal
}
