import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component { id: handler; RfidManualOverrideHandler {} }

    PageTest {
        name: "RfidManualOverride"

        readonly property string encoder: "FirmwareDriver/RfidEncoderOperations/"
        readonly property string present: "FirmwareDriver/SubstratePrinterProperties/MediaTofSensorBlocked"

        function prepare() {
            KQFeatures.present = [KCFeatures.rfidEncoderSupport, KCFeatures.haldenMediaSupport];
            PrinterAccessoryModeSettings.activeOffsetAdjustment = PrinterAccessoryModeSettings.rfidManualOverrideTagOffset;
            KQRfidInterface.rfidEncoderManualOverrideEnabled = true;
            KQRfidInterface.rfidAntennaPosition = 3;
            KQRfidInterface.rfidTxPower = 10;
            KQRfidInterface.rfidRxPower = 12;
            KQRfidInterface.rfidTagOffsetMils = 200;
            KQRfidInterface.rfidManualOverrideTagOffsetMils = 50;
        }

        function end(passed, tx, rx) {
            Printer.set(encoder + "RfidManualOverrideRecommendedTxPower", tx ?? -1);
            Printer.set(encoder + "RfidManualOverrideRecommendedRxPower", rx ?? -1);
            Printer.set(encoder + "RfidManualOverrideVerificationResult", passed);
            Printer.set(encoder + "RfidManualOverrideVerificationDone", false);
            Printer.set(encoder + "RfidManualOverrideVerificationDone", true);
        }

        /// By the button. An antenna has the same name.
        function goBack(wizard) {
            touch(findChild(wizard, "left"));
        }

        function goTo(wizard, step) {
            wizard.currentState = wizard.stateVerification;
            if (step === wizard.stateSuccess || step === wizard.stateFailure) {
                wizard.verify();
                end(step === wizard.stateSuccess, 8, 5);
            } else {
                wizard.currentState = step;
            }
            compare(wizard.currentState, step);
        }

        function test_everyStepCanBeLeft_data() {
            const rows = [];
            for (const step of ["tagOffset", "antennaPosition", "verification", "Success", "Failure"])
                for (const way of ["handleHome", "forget", "destroy", "labels removed"])
                    rows.push({ tag: `${step}, ${way}`, step: step, way: way });
            return rows;
        }

        function test_everyStepCanBeLeft(row) {
            Printer.set(present, true);
            const wizard = createTemporaryObject(handler, screen);
            goTo(wizard, row.step);
            verify(KCSettings.doNotShowManualSetupWizard);
            if (row.way === "labels removed")
                Printer.set(present, false);
            else
                wizard[row.way]();
            tryCompare(KCSettings, "doNotShowManualSetupWizard", false);
            compare(Printer.get(encoder + "RefreshRfidEncoderPrintFlow"), true);
            // What was only looked at stays, and the override stays on.
            compare([KQRfidInterface.rfidEncoderManualOverrideEnabled, KQRfidInterface.rfidAntennaPosition, KQRfidInterface.rfidTxPower, KQRfidInterface.rfidRxPower], [true, 3, 10, 12]);
        }

        function test_stepsLeadOn_data() {
            const {tagOffset, antennaPosition, verification, Success, Failure} = { tagOffset: "tagOffset", antennaPosition: "antennaPosition", verification: "verification", Success: "Success", Failure: "Failure" };
            return [
                { step: tagOffset, touch: "Back", override: false },
                { step: tagOffset, key: true, override: true },
                { step: antennaPosition, touch: "Back", next: tagOffset, override: true },
                { step: antennaPosition, key: true, next: tagOffset, override: true },
                { step: verification, touch: "Back", next: antennaPosition, override: true },
                { step: Failure, touch: "Try Again", next: verification, override: true },
                { step: Failure, touch: "Cancel", override: false },
                { step: Failure, key: true, override: false },
                { step: Success, key: true, override: true }
            ].map(row => Object.assign(row, { tag: `${row.step}, ${row.touch ?? "key"}` }));
        }

        function test_stepsLeadOn(row) {
            const wizard = createTemporaryObject(handler, screen);
            goTo(wizard, row.step);
            if (row.key)
                wizard.handleBack();
            else if (row.touch === "Back")
                goBack(wizard);
            else
                touchText(wizard, row.touch);
            compare([wizard.visible, KQRfidInterface.rfidEncoderManualOverrideEnabled], [row.next !== undefined, row.override]);
            if (row.next)
                compare(wizard.currentState, row.next);
            compare(KQRfidInterface.manualRecommendedPrimaryTxPower, 0);
        }

        function test_lookingKeepsTheRegularOffset_data() {
            return [{ tag: "seen", steps: [], regular: 200 }, { tag: "changed", steps: ["up"], regular: 60 }];
        }

        function test_lookingKeepsTheRegularOffset(row) {
            const wizard = createTemporaryObject(handler, screen);
            press(wizard, row.steps);
            goBack(wizard);
            compare(KQRfidInterface.rfidTagOffsetMils, row.regular);
        }

        function test_successIsKept() {
            const wizard = createTemporaryObject(handler, screen);
            touchText(wizard, "Next");
            touchText(wizard, "Next");
            Printer.set("FirmwareDriver/Error/HeadOpenError", true);
            touchText(wizard, "Verify");
            answer("OK");
            compare(Printer.get(encoder + "PerformRfidManualOverrideVerification"), undefined);
            Printer.set("FirmwareDriver/Error/HeadOpenError", false);
            mouseClick(findChild(findChild(wizard, "write"), "minus"));
            touchText(wizard, "Verify");
            compare([KQRfidInterface.rfidTxPower, Printer.get(encoder + "PerformRfidManualOverrideVerification")], [11, true]);
            end(true);
            touchText(wizard, "OK");
            verify(!wizard.visible);
            compare(["TxPower", "RxPower", "TagOffsetMils", "AntennaNumber"].map(name => KQRfidInterface["manualRecommendedPrimary" + name]), [11, 12, 50, 3]);
            // Shown again, it begins anew and writes nothing.
            KQRfidInterface.rfidTxPower = 20;
            wizard.visible = true;
            compare([wizard.currentState, KQRfidInterface.rfidTxPower], [wizard.stateTagOffset, 20]);
        }

        function test_resultOfFormerValuesIsDropped() {
            const wizard = createTemporaryObject(handler, screen);
            goTo(wizard, wizard.stateVerification);
            wizard.verify();
            wizard.handleBack();
            touchText(wizard, "Next");
            end(true);
            compare(wizard.currentState, wizard.stateVerification);
        }

        function test_failureSuggests_data() {
            return [
                { tag: "both", tx: 8, rx: 5, text: "Suggest to change Read Power to 25 dBm.\nSuggest to change Write Power to 22 dBm.", again: "verification" },
                { tag: "strongest", tx: 0, rx: -1, text: "Suggest to change Write Power to 30 dBm.", again: "verification" },
                { tag: "nothing", tx: -1, rx: -1, text: "Suggest to adjust tag offset.", again: "tagOffset" },
                { tag: "write-once", once: true, tx: 8, rx: 10, text: "Suggest to change Read Power to 20 dBm.", again: "verification" },
                { tag: "write-once, nothing", once: true, tx: 8, rx: -1, text: "Suggest to adjust tag offset.", again: "tagOffset" }
            ];
        }

        function test_failureSuggests(row) {
            KQRfidInterface.substrateRfidManualMediaTypeIsWriteOnce = row.once === true;
            const wizard = createTemporaryObject(handler, screen);
            goTo(wizard, wizard.stateVerification);
            wizard.verify();
            end(false, row.tx, row.rx);
            compare([wizard.getRecommendedText(), wizard.nextStep(wizard.currentState, "tryAgain")], [row.text, row.again]);
        }
    }
}
