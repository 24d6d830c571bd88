import QtQml

/// Whether the administrator password guards all of Settings, or only some of its pages.
QtObject {
    id: root

    /// One for each page that can be guarded by itself.
    readonly property var flags: [
        "protectSettingAbout", "protectSettingSystemConfiguration", "protectSettingPrintAdjustments", "protectSettingPrintQueue",
        "protectSettingConnection", "protectSettingDisplay", "protectSettingExternalHardware", "protectSettingMaintenance",
        "protectSettingDiagnostics", "protectSettingNotifications", "protectSettingZPL", "protectSettingRFID"
    ]
    // A flag does not tell when another program sets it.
    property int changes: 0
    readonly property Connections watch: Connections {
        target: KQGeneralInterface

        function onPageLocksChanged() {
            ++root.changes;
        }
    }
    readonly property bool anyIndividualSettingsProtected: changes >= 0 && flags.some(flag => KQGeneralInterface[flag])
    // Until the printer has told its locks, nobody knows which pages are open.
    readonly property bool passwordProtected: (KQGeneralInterface.adminPasswordEnabled || KQDisplayPreferences.settingsProtected)
        && !anyIndividualSettingsProtected

    function guards(flag) {
        return changes >= 0 && KQGeneralInterface.adminPasswordEnabled && KQGeneralInterface[flag];
    }
}
