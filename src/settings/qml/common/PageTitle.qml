import KCControls
import Settings

/// The base of all titles.
KCAppTitleAndIcon {
    property alias text: root.appTitleText
    property alias icon: root.appIconSource

    id: root

    icon: SettingsSettings.titleIcon
}
