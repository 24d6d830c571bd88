pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// The modes that the accessory offers, with a mark at the present one.
KCListView {
    id: root

    readonly property var accessory: KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPrinterAccessoryMode : null
    readonly property var modes: [
        [KCSettings.tearOffMode, KCSettings.tearOffSetting, accessory?.tearBarEnabled],
        [KCSettings.peelMode, KCSettings.peelModeSetting, accessory?.peelModuleEnabled],
        [KCSettings.internalRewinder, KCSettings.internalRewinderSetting, accessory?.internalRewinderEnabled],
        [KCSettings.autoCutter, KCSettings.autoCutterSetting, accessory?.autoCutterEnabled]
    ]

    signal printerModeSelected(int printerMode, string printerModeString)

    model: modes.filter(([, , isOffered]) => isOffered)
    delegate: KCMenuListWithRadioElement {
        isThisItemSelected: modelData[0] === root.accessory.currentMode
        onSelected: root.printerModeSelected(modelData[0], modelData[1])
    }
}
