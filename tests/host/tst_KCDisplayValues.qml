import KCSupport
import "../support"

TestScreen {
    PageTest {
        name: "KCDisplayValues"

        function test_lengthInUserUnit_data() {
            return [
                { tag: "inches", unit: KCEnums.inches, typed: "2.125", mils: 2125 },
                { tag: "whole inches", unit: KCEnums.inches, typed: "10", mils: 10000 },
                { tag: "millimetres", unit: KCEnums.milliMeters, typed: "31.7", mils: 1248 },
                { tag: "whole millimetres", unit: KCEnums.milliMeters, typed: "60", mils: 2362 },
                { tag: "2 ¼ inches in millimetres", unit: KCEnums.milliMeters, typed: "57.15", mils: 2250 },
                { tag: "negative", unit: KCEnums.milliMeters, typed: "-2.5", mils: -98 }
            ];
        }

        function test_lengthInUserUnit(row) {
            KQDisplayPreferences.measurementUnit = row.unit;
            const text = row.typed + (row.unit === KCEnums.inches ? " in" : " mm");
            compare(KCDisplayValues.milsToUIStringWithUnits(row.mils), text);
            compare(KCDisplayValues.inchesToUIStringWithUnits(row.mils / 1000), text);
            compare(KCDisplayValues.milsFromUI(row.typed), row.mils);
        }

        function test_labelAndRfidMode_data() {
            const media = [KCFeatures.haldenMediaSupport, KCFeatures.rfidEncoderSupport];
            return [
                { tag: "no chip reader", features: [], mode: 3, smart: true, manual: false, rfid: false },
                { tag: "unknown label", features: media, mode: 0, smart: false, manual: false, rfid: false },
                { tag: "smart label", features: media, mode: 2, smart: true, manual: false, rfid: true },
                { tag: "manual label", features: media, mode: 3, smart: false, manual: true, rfid: false },
                { tag: "no label, switched on", features: media, mode: 0, isOn: true, smart: false, manual: false, rfid: true }
            ];
        }

        function test_labelAndRfidMode(row) {
            KQFeatures.present = row.features;
            KQHaldenMediaInterface.substrateMode = row.mode;
            KQRfidInterface.substrateIsRfidMedia = true;
            KQRfidInterface.manualLabelIsRfidMedia = row.isOn === true;
            compare(KCDisplayValues.isLabelSmart(), row.smart);
            compare(KCDisplayValues.isLabelManual(), row.manual);
            compare(KCDisplayValues.isRfidModeActive(), row.rfid);
        }
    }
}
