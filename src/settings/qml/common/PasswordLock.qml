import QtQml

/// Whether the administrator password guards all of Settings, or only some of its pages.
QtObject {
    /// One for each page that can be guarded by itself.
    readonly property var flags: [
        "protectSettingAbout", "protectSettingSystemConfiguration", "protectSettingPrintAdjustments", "protectSettingPrintQueue",
        "protectSettingConnection", "protectSettingDisplay", "protectSettingExternalHardware", "protectSettingMaintenance",
        "protectSettingDiagnostics", "protectSettingNotifications", "protectSettingZPL", "protectSettingRFID"
    ]
    readonly property bool anyIndividualSettingsProtected: flags.some(flag => KQGeneralInterface[flag])
    // Until the printer has told its locks, nobody knows which pages are open.
    readonly property bool passwordProtected: (KQGeneralInterface.adminPasswordEnabled || KQDisplayPreferences.settingsProtected)
        && !anyIndividualSettingsProtected

    function guards(flag) {
        return KQGeneralInterface.adminPasswordEnabled && KQGeneralInterface[flag];
    }
}
