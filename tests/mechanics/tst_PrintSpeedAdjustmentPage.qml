import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        PrintSpeedAdjustmentPage {}
    }

    PageTest {
        name: "PrintSpeedAdjustmentPage"

        function open(features, currentSpeed, defaultSpeed, maxSpeed) {
            KQFeatures.present = features;
            KQPrintSpeed.currentSpeed = currentSpeed;
            Printer.set("FirmwareDriver/Maximum/MaximumRecommendedSpeedInMilsPerSec", defaultSpeed);
            Printer.set("FirmwareDriver/Maximum/MaximumSupportedPrintSpeedInMilsPerSec", maxSpeed);
            return createTemporaryObject(page, screen);
        }

        function test_speedAboveDefaultWarnsOnce_data() {
            const {haldenMediaSupport, rfidEncoderSupport} = KCFeatures;
            return [
                { tag: "accepted", features: [], steps: ["plus", "OK", "plus"], warnings: 1, stored: 6000 },
                { tag: "cancelled", features: [], steps: ["plus", "Cancel"], warnings: 1, stored: 4000 },
                { tag: "unanswered", features: [], steps: ["plus"], warnings: 1, stored: 4000 },
                { tag: "again after the default", features: [], steps: ["plus", "OK", "minus", "plus", "OK"], warnings: 2, stored: 5000 },
                { tag: "slower", features: [], steps: ["minus"], warnings: 0, stored: 3000 },
                { tag: "smart media", features: [haldenMediaSupport], steps: ["plus"], warnings: 0, stored: 5000 },
                { tag: "smart media with tags", features: [haldenMediaSupport, rfidEncoderSupport], steps: ["plus"], warnings: 1, stored: 4000 },
                { tag: "reset", features: [], steps: ["plus", "OK", "reset"], warnings: 1, stored: 4000 }
            ];
        }

        function test_speedAboveDefaultWarnsOnce(row) {
            KQRfidInterface.substrateIsRfidMedia = true;
            const shown = open(row.features, 4000, 4000, 7000);
            let warnings = 0;
            for (const step of row.steps) {
                if (KQMessagePresenter.activeMessage) {
                    answer(step);
                } else {
                    mouseClick(findChild(shown, step));
                    warnings += KQMessagePresenter.activeMessage ? 1 : 0;
                }
            }
            shown.close();
            compare([warnings, KQPrintSpeed.currentSpeed], [row.warnings, row.stored]);
        }

        function test_speedsBetweenWholeInches_data() {
            return [
                { tag: "untouched", steps: [], stored: 3960 },
                { tag: "maximum", steps: ["plus", "plus", "plus", "plus"], stored: 7500 }
            ];
        }

        function test_speedsBetweenWholeInches(row) {
            const shown = open([KCFeatures.haldenMediaSupport], 3960, 3960, 7500);
            press(shown, row.steps);
            shown.close();
            compare(KQPrintSpeed.currentSpeed, row.stored);
        }

        function test_printerChangesItsSpeedMeanwhile_data() {
            return [
                { tag: "comes late", before: 0, speed: 6000 },
                { tag: "less than the slider shows", before: 3960, speed: 4000 }
            ];
        }

        function test_printerChangesItsSpeedMeanwhile(row) {
            const shown = open([], row.before, 4000, 7000);
            KQPrintSpeed.currentSpeed = row.speed;
            verify(!KQMessagePresenter.activeMessage);
            shown.close();
            compare(KQPrintSpeed.currentSpeed, row.speed);
        }
    }
}
