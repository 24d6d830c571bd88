import KCControls
import Settings

/// Asks the page that is seen to reset its values.
KCToolbarButton {
    imageSource: "qrc:/KCControls/images/settings_backup_restore-24px.svg"
    onClicked: SettingsSettings.rightPanelReset = !SettingsSettings.rightPanelReset
}
