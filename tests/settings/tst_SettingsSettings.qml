import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    PageTest {
        name: "SettingsSettings"

        readonly property string labels: "FirmwareDriver/SubstratePrinterProperties/"

        function test_mainMenuFollowsFeatures_data() {
            const {printerConfig, sysInfo, notifications, connection, screen, rfidEncoderMenu} = SettingsSettings;
            return [
                { tag: "none", features: [], order: [printerConfig, sysInfo, notifications] },
                { tag: "only USB", features: [KCFeatures.configurableUsb], order: [connection, printerConfig, sysInfo, notifications] },
                { tag: "only rotation", features: [KCFeatures.screenRotation], order: [printerConfig, screen, sysInfo, notifications] },
                { tag: "no encoder", features: [KCFeatures.rfidEncoderSupport], encodes: false, order: [printerConfig, sysInfo, notifications] },
                { tag: "encoder", features: [KCFeatures.rfidEncoderSupport], encodes: true, order: [printerConfig, rfidEncoderMenu, sysInfo, notifications] }
            ];
        }

        function test_mainMenuFollowsFeatures(row) {
            KQFeatures.present = row.features;
            KQRfidInterface.encodeRfidDataSupported = row.encodes === true;
            compare(SettingsSettings.settingsOrder(), row.order);
        }

        function test_valuesInTheUnitOfTheScreen_data() {
            const settings = SettingsSettings;
            return [
                { tag: "speed", value: () => settings.getCurrentPrintSpeedString(3960), inches: "4 ips", millimeters: "101.6 mm/s" },
                { tag: "to mils", value: () => settings.offsetToMils(0.5), inches: 500, millimeters: 20 },
                { tag: "from mils", value: () => settings.milsToOffset(20), inches: 0.02, millimeters: 0.5 }
            ];
        }

        function test_valuesInTheUnitOfTheScreen(row) {
            compare(row.value(), row.inches);
            KQDisplayPreferences.measurementUnit = KCEnums.milliMeters;
            compare(row.value(), row.millimeters);
        }

        function test_zplOffsetInItsOwnUnit_data() {
            return [
                { tag: "dots", unit: SettingsSettings.Dots, shown: 150, text: "dots" },
                { tag: "inches", unit: SettingsSettings.In, shown: 0.5, text: "in" },
                { tag: "millimeters", unit: SettingsSettings.MM, shown: 12.7, text: "mm" }
            ];
        }

        function test_zplOffsetInItsOwnUnit(row) {
            KQFeatures.present = [KCFeatures.zplScripting];
            SettingsSettings.setZplOffsetSelectedUnits(row.unit);
            compare(SettingsSettings.inchesToSelectedZplOffsetUnits(0.5), row.shown);
            compare(SettingsSettings.selectedZplOffsetUnitToInches(row.shown), 0.5);
            compare(SettingsSettings.zplOffsetSelectedUnitText, row.text);
        }

        function test_sensorAndLiftNeedTheirMedia_data() {
            const smart = KQHaldenMediaInterface.mediaModeSmart();
            const manual = KQHaldenMediaInterface.mediaModeManual();
            const {tearOffMode, peelMode, autoCutter, accessoryTearBar, accessoryCutter, accessoryPeelWithLabelTakenSensor} = KCSettings;
            return [
                { tag: "smart label and ribbon", media: smart, mode: autoCutter, accessory: accessoryCutter, operation: 1, lift: true, calibration: false },
                { tag: "continuous without liner", media: smart, mode: autoCutter, accessory: accessoryCutter, operation: 2, continuous: true, lift: true, calibration: true },
                { tag: "peels", media: smart, mode: peelMode, accessory: accessoryPeelWithLabelTakenSensor, operation: 1, continuous: true, lift: false, calibration: false },
                { tag: "tears off with a peeler", media: smart, mode: tearOffMode, accessory: accessoryPeelWithLabelTakenSensor, operation: 2, continuous: true, lift: true, calibration: true },
                { tag: "manual label, cutter", media: manual, mode: autoCutter, accessory: accessoryCutter, operation: 3, lift: true, calibration: false },
                { tag: "manual label, tear bar", media: manual, mode: tearOffMode, accessory: accessoryTearBar, operation: 3, lift: false, calibration: false }
            ];
        }

        function test_sensorAndLiftNeedTheirMedia(row) {
            KQFeatures.present = [KCFeatures.haldenMediaSupport, KCFeatures.plugAndPlayAccessory, KCFeatures.moveablePrintheadMultiplePositions];
            KQHaldenMediaInterface.substrateMode = row.media;
            KQHaldenMediaInterface.printerOperationMode = row.operation;
            KQPrinterAccessoryMode.currentMode = row.mode;
            KQPrinterAccessoryMode.postPrintAccessoryType = row.accessory;
            Printer.set(labels + "SubstrateLabelColor", 0);
            Printer.set(labels + "SubstrateIsContinuous", row.continuous === true);
            compare([SettingsSettings.enablePrintheadAutoLiftSetting(), SettingsSettings.enableLeadingEdgeSensorOption()], [row.lift, row.calibration]);
        }

        function test_cutSettingIsNamed_data() {
            return [
                { tag: "end of label", perforates: false, value: 0, text: "End of Label" },
                { tag: "both cuts", perforates: true, value: 4, text: "Combine Perf-Cut and Full-Cut" },
                { tag: "both cuts with a plain cutter", perforates: false, value: 4, text: "" }
            ];
        }

        function test_cutSettingIsNamed(row) {
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory];
            Printer.set("FirmwareDriver/AccessoryProperties/EndCutterSubType", row.perforates ? 3 : 0);
            KQCutLocation.value = row.value;
            compare(SettingsSettings.getCutSettingString(), row.text);
        }

        function test_rowsFollowThePrinter() {
            const speed = () => SettingsSettings.printingList[SettingsSettings.printSpeed];
            KQFeatures.present = [KCFeatures.bookmarkUserSettings];
            Printer.set("FirmwareDriver/Maximum/MaximumRecommendedSpeedInMilsPerSec", 4000);
            KQPrintSpeed.currentSpeed = 4000;
            compare([speed()[KCSettings.menuItemDisplayValueIndex], speed()[KCSettings.menuItemOverrideMarkIndex]], ["4 ips", false]);
            KQPrintSpeed.currentSpeed = 6000;
            compare([speed()[KCSettings.menuItemDisplayValueIndex], speed()[KCSettings.menuItemOverrideMarkIndex]], ["6 ips", true]);
        }

        function test_zplRowsFollowTheLabel_data() {
            const {dotsPerInchZPL, zplPosition, labelWidth, labelHeight, controlPrefix, formatPrefix, delimiterChar} = SettingsSettings;
            const prefixes = [controlPrefix, formatPrefix, delimiterChar];
            return [
                { tag: "smart", features: [], rows: [dotsPerInchZPL, zplPosition, ...prefixes] },
                { tag: "smart and continuous", features: [], continuous: true, rows: [dotsPerInchZPL, zplPosition, labelHeight, ...prefixes] },
                { tag: "manual", features: [KCFeatures.haldenMediaSupport], rows: [dotsPerInchZPL, labelWidth, labelHeight, ...prefixes] }
            ];
        }

        function test_zplRowsFollowTheLabel(row) {
            KQFeatures.present = row.features;
            Printer.set(labels + "SubstrateIsContinuous", row.continuous === true);
            KQHaldenMediaInterface.substrateMode = KQHaldenMediaInterface.mediaModeManual();
            compare(SettingsSettings.zplSettingsList.map(([button]) => button), row.rows);
        }

        function test_passwordRowsFollowThePassword() {
            KQGeneralInterface.setAdminPassword("");
            compare(SettingsSettings.printerPasswordList[1].slice(0, 3), [1, "Set Printer Password", "Not Set"]);
            KQGeneralInterface.setAdminPassword("secret12");
            compare(SettingsSettings.printerPasswordList[1].slice(0, 3), [1, "Change Printer Password", ""]);
        }

        function test_languageSwitchBuildsTablesAnew_data() {
            return ["settingsList", "printerConfigList", "printingList", "printQueueList", "connectionList", "qslFilesList", "printerPasswordList",
                    "zplSettingsList", "notificationsList", "scripPrintOrientationList", "networkList", "zplOffsetUnitOptions"].map(name => ({ tag: name }));
        }

        function test_languageSwitchBuildsTablesAnew(row) {
            const before = SettingsSettings[row.tag];
            KQLanguageSupport.currentLanguageChanged();
            verify(SettingsSettings[row.tag] !== before);
        }
    }
}
