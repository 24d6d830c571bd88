import KCScreens
import KCSupport
import Settings

/// The main menu.
MenuListSingleLine {
    id: root

    property var topAnchor

    function constructSettingsMenuItems() {
        return SettingsSettings.settingsOrder().map(entry => SettingsSettings.settingsList[entry]);
    }

    function handlePostLaunch() {
    }

    anchors { top: topAnchor; left: KCFunctional.anchorLeft(parent); right: KCFunctional.anchorRight(parent); bottom: KCFunctional.anchorBottom(parent) }
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/SettingsTitleAndIcon.qml")]
    model: constructSettingsMenuItems()
}
