pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// The modes that the accessory offers, with a mark at the present one.
KCListView {
    id: root

    readonly property var accessory: KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? KQPrinterAccessoryMode : null
    readonly property var offeredModes: [
        [KCSettings.tearOffMode, KCSettings.tearOffSetting, accessory?.tearBarEnabled],
        [KCSettings.peelMode, KCSettings.peelModeSetting, accessory?.peelModuleEnabled],
        [KCSettings.internalRewinder, KCSettings.internalRewinderSetting, accessory?.internalRewinderEnabled],
        [KCSettings.autoCutter, KCSettings.autoCutterSetting, accessory?.autoCutterEnabled]
    ].filter(([, , isOffered]) => isOffered)

    signal printerModeSelected(int printerMode, string printerModeString)

    function offers(printerMode) {
        return offeredModes.some(([mode]) => mode === printerMode);
    }

    model: offeredModes
    delegate: KCMenuListWithRadioElement {
        isThisItemSelected: modelData[0] === root.accessory.currentMode
        onSelected: root.printerModeSelected(modelData[0], modelData[1])
    }
}
