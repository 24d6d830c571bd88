import QtQuick
import QtTest
import KCSupport
import "../support"

TestScreen {
    id: screen

    PageTest {
        name: "Calibrations"

        readonly property string routine: "FirmwareDriver/CalibrationRoutine/"
        readonly property string isSuspended: "FirmwareDriver/TrackOperation/MotionSuspended"
        readonly property string suspend: "FirmwareDriver/TrackOperation/RequestMotionSuspension"
        readonly property string interlock: "FirmwareDriver/Gpio/GpioInterlock"

        function prepare() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport, KCFeatures.plugAndPlayAccessory];
            Printer.set(interlock, true);
            Printer.set(isSuspended, true);
        }

        function open(page) {
            const shown = createTemporaryObject(Qt.createComponent(`qrc:/Settings/${page}.qml`), screen);
            compare(Printer.get(suspend), true);
            return shown;
        }

        function instruction(shown) {
            return findChild(shown, "instruction").text;
        }

        function test_printerGoesOnHoweverPageIsLeft_data() {
            const rows = [];
            for (const page of ["LabelSensorCalibration", "LeadingEdgeSensorCalibration", "CutterDistanceCalibration"])
                for (const way of ["handleBack", "handleHome", "forget", "destroy"])
                    rows.push({ tag: `${page}, ${way}`, page: page, way: way });
            return rows;
        }

        function test_printerGoesOnHoweverPageIsLeft(row) {
            const shown = open(row.page);
            touchText(shown, "Next");
            Printer.set(interlock, false);
            // Something else has let it go meanwhile.
            KQSuspendInterface.resumeMotion();
            Printer.set(isSuspended, false);
            compare(Printer.get(suspend), true);
            shown[row.way]();
            tryVerify(() => Printer.get(suspend) === false);
            verify(!KCSettings.doNotShowManualSetupWizard);
        }

        function measureLeadingEdge(shown, succeeds) {
            touchText(shown, "Next");
            compare(Printer.get(routine + "LeadingEdgeSensorCalibrationMode"), 2);
            compare(Printer.get(routine + "LeadingEdgeSensorCalibrationDone"), false);
            verify(Printer.get(routine + "CalibrateLeadingEdgeSensor"));
            Printer.set(routine + "LeadingEdgeCalibratedSaturatedIntensityValid", succeeds);
            Printer.set(routine + "LeadingEdgeSensorCalibrationDone", true);
        }

        function test_leadingEdgeTakesThreeSteps() {
            const shown = open("LeadingEdgeSensorCalibration");
            measureLeadingEdge(shown, false);
            answer("OK");
            verify(instruction(shown).includes("Step 1"));
            measureLeadingEdge(shown, true);
            verify(instruction(shown).includes("Step 2"));
            touchText(shown, "Previous");
            measureLeadingEdge(shown, true);
            touchText(shown, "Next");
            touchText(shown, "Reset Default");
            answer("No");
            compare(KQMessagePresenter.activeMessage, false);
            touchText(shown, "Reset Default");
            answer("Yes");
            verify(!KQMessagePresenter.activeMessage);
            Printer.set(routine + "LeadingEdgeUserSaturatedIntensityResetFactoryDefault", true);
            tryCompare(KQMessagePresenter, "title", "Reset Success");
            answer("OK");
            touchText(shown, "Verify Calibration");
            verify(!shown.visible);
            compare(Printer.get(routine + "LeadingEdgeSensorCalibrationMode"), 0);
        }

        function test_userWaitsUntilThePrinterHoldsStill_data() {
            return ["LabelSensorCalibration", "LeadingEdgeSensorCalibration", "CutterDistanceCalibration"].map(page => ({ tag: page }));
        }

        function test_userWaitsUntilThePrinterHoldsStill(row) {
            Printer.set(isSuspended, false);
            const shown = open(row.tag);
            tryVerify(() => findText(screen, "Please wait"));
            Printer.set(isSuspended, true);
            verify(!findText(screen, "Please wait"));
            verify(shown.visible);
        }

        function test_settingsOfTheCalibrationCloseFirst() {
            const shown = open("LabelSensorCalibration");
            touchText(shown, "Next");
            Printer.set(routine + "MediaSensorIntensityManualModeCalibrationDone", 1);
            verify(instruction(shown).includes("Step 2"));
            KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive = true;
            touchText(shown, "Notched");
            verify(shown.handleBack());
            verify(shown.visible);
            // What was measured belongs to the other type.
            verify(instruction(shown).includes("Step 1"));
            verify(shown.handleBack());
            verify(!shown.visible);
        }

        function test_resultOfAnEarlierVisitDoesNotCount() {
            const shown = open("LeadingEdgeSensorCalibration");
            touchText(shown, "Next");
            shown.close();
            shown.visible = true;
            Printer.set(routine + "LeadingEdgeCalibratedSaturatedIntensityValid", true);
            Printer.set(routine + "LeadingEdgeSensorCalibrationDone", true);
            verify(instruction(shown).includes("Step 1"));
        }

        function test_labelSensorTakesNoFurtherStepOnceItsPageIsLeft() {
            const shown = open("LabelSensorCalibration");
            for (const step of [1, 2, 3, 4]) {
                touchText(shown, "Next");
                if (step === 4)
                    shown.handleBack();
                Printer.set(routine + "MediaSensorIntensityManualModeCalibrationDone", step);
            }
            compare(Printer.get(routine + "ManualModeSensorCalibrationState"), 4);
        }

        function test_labelSensorIsCalibratedStepByStep() {
            const shown = open("LabelSensorCalibration");
            const take = step => {
                compare(Printer.get(routine + "ManualModeSensorCalibrationState"), step);
                Printer.set(routine + "MediaSensorIntensityManualModeCalibrationDone", step);
            };
            touchText(shown, "Next");
            take(1);
            for (const step of [2, 3]) {
                touchText(shown, "Next");
                take(step);
            }
            touchText(shown, "Next");
            [4, 5, 6, 7].forEach(take);
            touchText(shown, "Done");
            verify(!shown.visible);
            // Once the labels are detected again, the printer measures them.
            Printer.set("FirmwareDriver/PrintOperations/PrinterOperationMode", 4);
            Printer.set("FirmwareDriver/Error/MediaDetectionInvalid", true);
            Printer.set("FirmwareDriver/Error/MediaDetectionInvalid", false);
            compare(Printer.get("FirmwareDriver/PrintOperations/PerformHaldenMediaDimensionCalibration"), true);
        }

        function test_labelSensorDependsOnSettings() {
            Printer.set("FirmwareDriver/SubstratePrinterProperties/SubstrateMode", 3);
            const shown = open("LabelSensorCalibration");
            KQLabelSensorInterface.sensorCalibrationMoreMenuActive = true;
            KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive = true;
            verify(!KQLabelSensorInterface.sensorCalibrationMoreMenuActive);
            touchText(shown, "Notched");
            compare(Printer.get("FirmwareDriver/SubstratePrinterProperties/HaldenLabelRollType"), KCSettings.labelTypeNotched);
            touchText(shown, "Done");
            verify(!KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive);
            verify(findText(shown, "Sensor Calibration - Notched"));
        }

        function test_cutterDistanceWaitsForTheJobWithoutAHold() {
            const status = "FirmwareDriver/PrintOperations/PrintJobStatus";
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory, KCFeatures.spooledPrintManager];
            Printer.spool(1);
            tryVerify(() => KCCurrentJob.exists);
            Printer.set(status, "Printing");
            const shown = createTemporaryObject(Qt.createComponent("qrc:/Settings/CutterDistanceCalibration.qml"), screen);
            verify(shown.isPreparing);
            Printer.set(status, "Print Paused");
            verify(!shown.isPreparing);
            Printer.spool(0);
            tryVerify(() => !KCCurrentJob.exists);
        }

        function test_cutterDistanceIsRepeatedUntilItSucceeds_data() {
            return [
                { tag: "held", isHeld: true, sensor: interlock },
                { tag: "printer without a hold", isHeld: false, sensor: "FirmwareDriver/Error/HeadOpenError" }
            ];
        }

        function test_cutterDistanceIsRepeatedUntilItSucceeds(row) {
            const state = routine + "CutterDistanceCalibrationState";
            if (!row.isHeld) {
                KQFeatures.present = [KCFeatures.plugAndPlayAccessory];
                Printer.set(interlock, false);
                Printer.set(isSuspended, false);
            }
            const shown = createTemporaryObject(Qt.createComponent("qrc:/Settings/CutterDistanceCalibration.qml"), screen);
            touchText(shown, "Next");
            compare(Printer.get(state), 1);
            Printer.set(state, 2);
            verify(instruction(shown).includes("has failed"));
            const closed = Printer.get(row.sensor);
            Printer.set(row.sensor, !closed);
            touchText(shown, "Next");
            compare(Printer.get(state), 2);
            Printer.set(row.sensor, closed);
            touchText(shown, "Next");
            compare(Printer.get(state), 1);
            Printer.set(state, 3);
            touchText(shown, "Done");
            verify(!shown.visible);
            compare(Printer.get(state), 0);
        }
    }
}
