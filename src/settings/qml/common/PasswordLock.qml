import QtQml

/// Whether the administrator password guards all of Settings, or only some of its pages.
QtObject {
    readonly property bool anyIndividualSettingsProtected: KQGeneralInterface.protectSettingAbout
        || KQGeneralInterface.protectSettingSystemConfiguration
        || KQGeneralInterface.protectSettingPrintAdjustments
        || KQGeneralInterface.protectSettingPrintQueue
        || KQGeneralInterface.protectSettingConnection
        || KQGeneralInterface.protectSettingDisplay
        || KQGeneralInterface.protectSettingExternalHardware
        || KQGeneralInterface.protectSettingMaintenance
        || KQGeneralInterface.protectSettingDiagnostics
        || KQGeneralInterface.protectSettingNotifications
        || KQGeneralInterface.protectSettingZPL
        || KQGeneralInterface.protectSettingRFID
    readonly property bool passwordProtected: KQGeneralInterface.adminPasswordEnabled && !anyIndividualSettingsProtected
}
