import KCScreens
import KCSupport
import Settings

/// Which warnings the printer shows.
MenuListWithSwitch {
    /// Takes a warning's switch, by button index.
    readonly property var switches: ({
        [SettingsSettings.showWrongLabelWarning]: isOn => KQManualPrintManager.showWrongLabelWarning = isOn,
        [SettingsSettings.showLowBatteryNotify]: () => {
            KQSettingsBatteryInterface.lowBatteryPowerToggleActive = !KQSettingsBatteryInterface.lowBatteryPowerToggleActive;
            KQSettingsBatteryInterface.isLowBatteryNotificationEnabled = KQSettingsBatteryInterface.lowBatteryPowerToggleActive;
        },
        [SettingsSettings.manualAdjustmentWalkthrough]: isOn => KQHaldenMediaInterface.doNotShowNewLabelRollDetected = !isOn,
        [SettingsSettings.platenRollerMismatch]: isOn => KQDisplayPreferences.showPlatenRollerMismatchError = isOn,
        [SettingsSettings.ribbonWidthMismatch]: isOn => KQDisplayPreferences.showRibbonWidthMismatchError = isOn,
        [SettingsSettings.undetectedRfidActionsInlaysFound]: isOn => KQRfidInterface.jobAndInlayRfidMismatch = isOn
    })

    objectName: "notificationsPage"
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/NotificationsTitleAndIcon.qml")]
    model: SettingsSettings.notificationsList
    onSwitchState: (index, state) => switches[index](state === KCSettings.switchOn)
}
