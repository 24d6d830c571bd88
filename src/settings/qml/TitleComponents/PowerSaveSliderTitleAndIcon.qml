import Settings

PageTitle {
    property var page: null

    text: page?.entry.label ?? ""
    icon: SettingsSettings.path + (page?.entry.icon ?? "ic_shutdown_mode_clock.svg")
}
