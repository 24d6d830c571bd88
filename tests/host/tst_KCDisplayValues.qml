import KCSupport
import "../support"

TestScreen {
    PageTest {
        name: "KCDisplayValues"

        function test_lengthInUserUnit_data() {
            return [
                { tag: "inches", unit: KCEnums.inches, mils: 1250, text: "1.25 in", typed: "1.25" },
                { tag: "millimetres", unit: KCEnums.milliMeters, mils: 1250, text: "31.75 mm", typed: "31.75" },
                { tag: "negative", unit: KCEnums.milliMeters, mils: -100, text: "-2.54 mm", typed: -2.54 }
            ];
        }

        function test_lengthInUserUnit(row) {
            KQDisplayPreferences.measurementUnit = row.unit;
            compare(KCDisplayValues.milsToUIStringWithUnits(row.mils), row.text);
            compare(KCDisplayValues.inchesToUIStringWithUnits(row.mils / 1000), row.text);
            fuzzyCompare(KCDisplayValues.inchesFromUI(row.typed), row.mils / 1000, 1e-9);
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
