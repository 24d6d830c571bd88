pragma Singleton
import QtQml

QtObject {
    readonly property int milsPerInch: 1000

    function onOrOff(isOn) {
        return isOn ? KCSettings.on : KCSettings.off;
    }

    function showsInches() {
        return KQDisplayPreferences.measurementUnit === KCEnums.inches;
    }

    function currentMeasurementUnit() {
        return (showsInches() ? qsTr("Inches") : qsTr("Millimeters")) + KQLanguageSupport.retranslate;
    }

    function currentPrintMode() {
        return printMode(KQPrintingPreferences.printMode);
    }

    function printMode(mode) {
        return (mode === KCEnums.printModeManual ? qsTr("Manual") : qsTr("Automatic")) + KQLanguageSupport.retranslate;
    }

    function currentWireTensionMode() {
        return onOrOff(KQWireInfoInterface.enableWireTensioning);
    }

    function currentPlcMode() {
        return onOrOff(KQGeneralInterface.plcMode);
    }

    function currentBlueToothMode() {
        return onOrOff(KQBluetoothInterface.bluetoothEnabled);
    }

    function currentUsbMode() {
        return onOrOff(KQGeneralInterface.usbMassStorageEnabled);
    }

    function currentWirelessMode() {
        return onOrOff(KQWirelessNetworkInterface.wirelessStationEnable);
    }

    function currentFileLocation() {
        return KQStoredPrintJobsManager.externalJobStore ? KCSettings.memoryExternal : KCSettings.memoryInternal;
    }

    function currentIPSettingsMode(isDHCPEnabled) {
        return ipSettingsMode(isDHCPEnabled ? KCEnums.ipDHCP : KCEnums.ipStatic);
    }

    function ipSettingsMode(code) {
        return (code === KCEnums.ipDHCP ? qsTr("DHCP") : qsTr("Static")) + KQLanguageSupport.retranslate;
    }

    function wireDiameterMode() {
        if (KQWireInfoInterface.autoWireSizing)
            return qsTr("Auto") + KQLanguageSupport.retranslate;
        return milsToUIStringWithUnits(KQWireInfoInterface.wireDiameter);
    }

    function getZplSubstrateWidth() {
        return KQFeatures.exists(KCFeatures.zplScripting) ? milsToUIStringWithUnits(KQZPLInterface.haldenLabelWidthMils) : "";
    }

    function getZplSubstrateHeight() {
        return KQFeatures.exists(KCFeatures.zplScripting) ? milsToUIStringWithUnits(KQZPLInterface.haldenLabelHeightMils) : "";
    }

    function getAbbrevatedMeasurementUnit() {
        return showsInches() ? KCSettings.unitInchShortDisplay : KCSettings.unitMillimeterShortDisplay;
    }

    /// As the user has typed it: the shortest number that leads back to the same mils.
    function milsToUIString(mils) {
        const whole = Math.round(mils);
        const value = whole / milsPerInch * (showsInches() ? 1 : KCSettings.inchToMillimeter);
        return String(Number([1, 2, 3].map(decimals => value.toFixed(decimals)).find(text => milsFromUI(text) === whole)));
    }

    function milsToUIStringWithUnits(mils) {
        return milsToUIString(mils) + " " + getAbbrevatedMeasurementUnit();
    }

    function inchesToUIStringWithUnits(inches) {
        return milsToUIStringWithUnits(inches * milsPerInch);
    }

    function inchesFromUI(value) {
        return showsInches() ? Number(value) : Number(value) / KCSettings.inchToMillimeter;
    }

    function milsFromUI(value) {
        return Math.round(inchesFromUI(value) * milsPerInch);
    }

    function isLabelSmart() {
        return !KQFeatures.exists(KCFeatures.haldenMediaSupport)
            || KQHaldenMediaInterface.substrateMode === KQHaldenMediaInterface.mediaModeSmart();
    }

    function isLabelManual() {
        return KQFeatures.exists(KCFeatures.haldenMediaSupport)
            && KQHaldenMediaInterface.substrateMode === KQHaldenMediaInterface.mediaModeManual();
    }

    function isRibbonManual() {
        return KQFeatures.exists(KCFeatures.haldenMediaSupport)
            && KQHaldenMediaInterface.ribbonMode === KQHaldenMediaInterface.mediaModeManual();
    }

    function isRfidModeActive() {
        if (!KQFeatures.exists(KCFeatures.rfidEncoderSupport))
            return false;
        // Without labels too, the user's switch decides.
        return isLabelSmart() ? KQRfidInterface.substrateIsRfidMedia : KQRfidInterface.manualLabelIsRfidMedia;
    }
}
