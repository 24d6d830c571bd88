import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    PageTest {
        name: "RfidEncoderSettings"

        readonly property string encoder: "FirmwareDriver/RfidEncoderOperations/"
        readonly property string mode: "FirmwareDriver/SubstratePrinterProperties/SubstrateMode"

        function prepare() {
            KQFeatures.present = [KCFeatures.rfidEncoderSupport, KCFeatures.haldenMediaSupport];
            Printer.set(mode, KQHaldenMediaInterface.mediaModeManual());
        }

        function test_powersCountFromTheStrongest_data() {
            const settings = RfidEncoderSettings;
            return [
                { tag: "write", kind: settings.txPower, property: "RfidEncoderPrimaryAntennaTxPower", command: "SetUhfTxPowerLevel" },
                { tag: "read", kind: settings.rxPower, property: "RfidEncoderPrimaryAntennaRxPower", command: "SetUhfRxPowerLevel" },
                { tag: "secondary write", kind: settings.secondaryTxPower, property: "RfidEncoderSecondaryAntennaTxPower" },
                { tag: "secondary read", kind: settings.secondaryRxPower, property: "RfidEncoderSecondaryAntennaRxPower" }
            ];
        }

        function test_powersCountFromTheStrongest(row) {
            RfidEncoderSettings.activePowerSettings = row.kind;
            verify(RfidEncoderSettings.getPowerSettingsTitle() !== "");
            Printer.set(encoder + row.property, 29);
            compare(RfidEncoderSettings.getPowerLevel(row.kind), 1);
            RfidEncoderSettings.setPowerLevel(12);
            compare(Printer.get(encoder + row.property), 18);
            for (const command of ["SetUhfTxPowerLevel", "SetUhfRxPowerLevel"])
                compare(Printer.get(encoder + command), command === row.command ? true : undefined);
        }

        function test_maximumLowersStrongerPowers() {
            KQRfidInterface.rfidTxPower = 0;
            KQRfidInterface.rfidRxPower = 10;
            KQRfidInterface.rfidSecondaryRxPower = 25;
            KQRfidInterface.manualRecommendedPrimaryTxPower = 0;
            RfidEncoderSettings.activePowerSettings = RfidEncoderSettings.maxLabelPower;
            RfidEncoderSettings.setPowerLevel(20);
            compare([KQRfidInterface.rfidTxPower, KQRfidInterface.rfidRxPower, KQRfidInterface.rfidSecondaryRxPower], [10, 10, 25]);
            compare(Printer.get(encoder + "SetUhfRxPowerLevel"), undefined);
            compare(RfidEncoderSettings.getMaxPowerLevel(), 30);
            RfidEncoderSettings.activePowerSettings = RfidEncoderSettings.txPower;
            compare([RfidEncoderSettings.getMaxPowerLevel(), RfidEncoderSettings.getDefaultPowerLevel()], [20, 20]);
        }

        function test_antennasHaveTwoOrders() {
            const name = number => RfidEncoderSettings.rfidAntennaPositionList[RfidEncoderSettings.getAntennaNumber(number)][1];
            compare([0, 1, 2, 3, 4, 7].map(name), ["Front", "Front", "Bottom", "Top", "Back", "Front"]);
            for (const position of [0, 1, 2, 3]) {
                RfidEncoderSettings.setAntennaNumber(position);
                compare(RfidEncoderSettings.getAntennaNumber(KQRfidInterface.rfidAntennaPosition), position);
            }
        }

        function test_smartLabelsBringTheirOwnValues() {
            KQFeatures.present = [...KQFeatures.present, KCFeatures.bookmarkUserSettings];
            KQRfidInterface.rfidTxPower = 5;
            KQRfidInterface.recommendedPrimaryTxPower = 5;
            KQRfidInterface.manualRecommendedPrimaryTxPower = 7;
            const {rfidEncoderManualOverrideEnabledTag, rfidTxPowerCalibration, txPower, maxLabelPower} = RfidEncoderSettings;
            const hasOverride = () => RfidEncoderSettings.rfidEncoderMenuList.some(row => row[KCSettings.menuItemTagNameIndex] === rfidEncoderManualOverrideEnabledTag);
            const offersMaximum = () => RfidEncoderSettings.antennaSettingsMenuList.some(row => row[KCSettings.menuItemButtonIndex] === maxLabelPower);
            const offersCalibration = () => RfidEncoderSettings.rfidEncoderMenuList.some(row => row[KCSettings.menuItemButtonIndex] === rfidTxPowerCalibration);
            KQRfidInterface.rfidEncoderManualOverrideEnabled = true;
            KQRfidInterface.rfidManualMaxLabelPowerStrength = 25;
            compare([RfidEncoderSettings.showOverrideTxPower(txPower), hasOverride(), offersMaximum(), offersCalibration()], [true, true, true, false]);
            Printer.set(mode, KQHaldenMediaInterface.mediaModeSmart());
            compare([RfidEncoderSettings.showOverrideTxPower(txPower), hasOverride(), offersMaximum(), offersCalibration()], [false, false, false, true]);
            // The page of the maximum may still be open.
            RfidEncoderSettings.activePowerSettings = maxLabelPower;
            RfidEncoderSettings.setPowerLevel(30);
            compare(KQRfidInterface.rfidManualMaxLabelPowerStrength, 25);
        }

        function test_tagDataAreShown() {
            Printer.set(encoder + "RfidUhfTagPc", 12288);
            Printer.set(encoder + "RfidUhfTagRssi", -58);
            Printer.set(encoder + "UhfEPCReadWriteData", "Unknown");
            KQLanguageSupport.currentLanguageIndex = 1;
            compare(RfidEncoderSettings.rfidViewDataList.map(row => row[KCSettings.menuItemDisplayValueIndex]), ["Unbekannt", "", "", "3000", "-58"]);
        }
    }
}
