import KCScreens
import KCSupport
import Settings

/// Whether manual labels are printed with ribbon or by heat alone.
MenuListWithRadio {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ThermalPrintingMethodTitleAndIcon.qml")]
    model: SettingsSettings.thermalPrintingMethodList
    selectedIndex: KQHaldenMediaInterface.thermalPrintingMethod
    onSelected: method => KQHaldenMediaInterface.thermalPrintingMethod = method
    onPageShown: KCSettings.doNotShowManualSetupWizard = true
    onPageHidden: KCSettings.doNotShowManualSetupWizard = false
}
