import KCScreens
import KCSupport
import Settings

/// Chooses which pages the administrator password guards. With none chosen it guards all of Settings.
MenuListWithSwitch {
    id: root

    readonly property var flags: ({
        [SettingsSettings.sysInfo]: "protectSettingAbout",
        [SettingsSettings.printerConfig]: "protectSettingSystemConfiguration",
        [SettingsSettings.printing]: "protectSettingPrintAdjustments",
        [SettingsSettings.printQueue]: "protectSettingPrintQueue",
        [SettingsSettings.connection]: "protectSettingConnection",
        [SettingsSettings.screen]: "protectSettingDisplay",
        [SettingsSettings.externalHardware]: "protectSettingExternalHardware",
        [SettingsSettings.diagnostics]: "protectSettingDiagnostics",
        [SettingsSettings.notifications]: "protectSettingNotifications",
        [SettingsSettings.zplSettings]: "protectSettingZPL",
        [SettingsSettings.rfidEncoderMenu]: "protectSettingRFID",
        [SettingsSettings.manageFiles]: "protectManageFiles"
    })

    function constructItems() {
        const entries = SettingsSettings.settingsOrder().filter(entry => entry in flags);
        KCFunctional.addFeatureElement(entries, SettingsSettings.manageFiles, KCFeatures.fileManagement);
        return entries.map(entry => [
            entry, SettingsSettings.settingsList[entry][KCSettings.menuItemNameIndex], KQGeneralInterface[flags[entry]] ? KCSettings.switchOn : KCSettings.switchOff
        ]);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/PrinterPasswordAdvancedTitleAndIcon.qml")]
    headerText: qsTr("Choose which settings you want to block access to") + KQLanguageSupport.retranslate
    model: visible ? constructItems() : []
    onSwitchState: (index, state) => KQGeneralInterface[flags[index]] = state === KCSettings.switchOn
}
