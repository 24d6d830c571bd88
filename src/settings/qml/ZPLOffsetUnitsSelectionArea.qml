import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// Chooses the unit in which ZPL offsets are shown. Only the tick keeps the choice.
KCBottomSelectionTray {
    id: root

    property int formerUnit: 0

    function leave() {
        KQSettingsAppInterface.zplOffsetDropDownMenuActive = false;
        KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive = false;
    }

    function cancel() {
        SettingsSettings.setZplOffsetSelectedUnits(formerUnit);
        leave();
    }

    visible: KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive
    z: KCSettings.zOrderAlwaysOnTop + 1
    trayTitle: qsTr("ZPL Measurement Units") + KQLanguageSupport.retranslate
    modelToDisplay: SettingsSettings.zplOffsetUnitOptions
    delegateToDisplay: RadioSelectionTrayMenuItem {
        required property var modelData
        required property int index

        textToDisplay: modelData.text
        on: index === KQZPLInterface.zplOffsetMeasurementUnit
        onClicked: SettingsSettings.setZplOffsetSelectedUnits(index)
    }
    onVisibleChanged: {
        if (visible)
            formerUnit = KQZPLInterface.zplOffsetMeasurementUnit;
        else if (KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive)
            cancel(); // the page was left under it
    }
    onCheckmarkOnClicked: leave()
    onBackButtonClicked: cancel()
    onHideSelectionTray: cancel()
}
