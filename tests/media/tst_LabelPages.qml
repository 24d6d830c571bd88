import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

/// Pages that set one thing of the labels or of the printhead.
TestScreen {
    id: screen

    Component {
        id: position
        LabelSensorPosition {}
    }

    PageTest {
        name: "LabelPages"

        readonly property string headOpen: "FirmwareDriver/Error/HeadOpenError"
        readonly property string sensor: "FirmwareDriver/PrintOperations/HaldenDieCutLabelSensorPosition"
        readonly property string request: "FirmwareDriver/PrintOperations/HaldenMediaSensorPositioningAdjustment"

        function test_sensorMovesWhilePrintheadIsOpen() {
            Printer.set(sensor, 10);
            const shown = createTemporaryObject(position, screen);
            const plus = findChild(shown, "plus");
            verify(!plus.visible);
            verify(KCSettings.doNotShowManualSetupWizard);
            Printer.set(headOpen, true);
            compare(findChild(shown, "value").text, "10");

            const moves = createTemporaryQmlObject("import QtTest; SignalSpy { target: KQHaldenMediaInterface; signalName: 'labelSensorCurrentPositionChanged' }", screen);
            mouseClick(plus);
            Printer.set(request, 11);
            // A step that is taken while the sensor moves follows after it.
            mouseClick(plus);
            compare(findChild(shown, "value").text, "12");
            Printer.set(sensor, 11);
            Printer.set(request, 0);
            compare(findChild(shown, "value").text, "12");
            compare(moves.count, 1);

            Printer.set(headOpen, false);
            verify(plus.visible && !plus.enabled);
            shown.close();
            verify(!KCSettings.doNotShowManualSetupWizard);
        }

        function test_choiceIsStoredAtOnce_data() {
            return [
                { tag: "roll type", page: "LabelRollTypeSelector", touch: "Black Mark", property: "FirmwareDriver/SubstratePrinterProperties/HaldenLabelRollType", stored: 3 },
                { tag: "printing method", page: "LabelPrintingMethod", touch: "Direct Thermal", property: "FirmwareDriver/SubstratePrinterProperties/HaldenLabelThermalPrintingMethod", stored: 0 },
                { tag: "leading edge", page: "LeadingEdgeSensorMenu", button: "leadingEdgeSensorSwitchButton", property: "/HaldenMediaOperations/DetectLeadingEdgeEnabled", stored: false },
                { tag: "printhead lift", page: "PrintheadAutoLiftMenu", button: "printheadLiftSwitchButton", property: "FirmwareDriver/TrackOperation/DisablePrintheadLift", stored: true }
            ];
        }

        function test_choiceIsStoredAtOnce(row) {
            const shown = createTemporaryObject(Qt.createComponent(`qrc:/Settings/${row.page}.qml`), screen);
            if (row.touch)
                touchText(shown, row.touch);
            else
                mouseClick(findChild(shown, row.button));
            compare(Printer.get(row.property), row.stored);
        }
    }
}
