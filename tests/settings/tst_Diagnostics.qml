import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: page
        Diagnostics {}
    }

    PageTest {
        name: "Diagnostics"

        readonly property string unpack: "PrinterAnalytics/General/DecompressAnalyticsLog"
        readonly property string power: "FirmwareDriver/Gpio/GpioPrintHeadPower"

        function open(...features) {
            KQFeatures.present = features;
            return createTemporaryObject(page, screen);
        }

        function tabs(diagnostics) {
            return diagnostics.tabs.map(tab => tab.text).join(", ");
        }

        function fit(accessory) {
            Printer.set("FirmwareDriver/AccessoryProperties/PostPrintAccessoryType", accessory);
        }

        function test_tabsFollowPrinter() {
            KQRfidInterface.encodeRfidDataSupported = false;
            const diagnostics = open(KCFeatures.rfidEncoderSupport);
            compare(tabs(diagnostics), "System, Errors, Sensors, Test");
            KQRfidInterface.encodeRfidDataSupported = true;
            compare(tabs(diagnostics), "System, Errors, Sensors, Test, Rfid");
            touchText(diagnostics, "Rfid");
            compare(diagnostics.currentView, diagnostics.rfidViewValue);
            KQRfidInterface.encodeRfidDataSupported = false;
            compare(diagnostics.currentView, diagnostics.systemViewValue);
            KQFeatures.present = [KCFeatures.plugAndPlayAccessory];
            compare(tabs(diagnostics), "System, Errors, Sensors, Test, Details");
        }

        function test_rfidKeepsItsLock_data() {
            return [
                { tag: "RFID locked", locked: ["RFID"], hasTab: false },
                { tag: "both locked", locked: ["RFID", "Diagnostics"], hasTab: true },
                { tag: "another page locked", locked: ["About"], hasTab: true }
            ];
        }

        function test_rfidKeepsItsLock(row) {
            KQRfidInterface.encodeRfidDataSupported = true;
            KQGeneralInterface.adminPasswordEnabled = true;
            row.locked.forEach(page => KQGeneralInterface["protectSetting" + page] = true);
            compare(tabs(open(KCFeatures.rfidEncoderSupport)).includes("Rfid"), row.hasTab);
        }

        function test_labelSetupWaitsWhileItIsSeen() {
            const diagnostics = open();
            verify(KCSettings.doNotShowManualSetupWizard);
            diagnostics.handleBack();
            verify(!diagnostics.visible);
            verify(!KCSettings.doNotShowManualSetupWizard);
            compare(diagnostics.view, null);
        }

        function test_errorsAreReadWheneverTheyAreShown() {
            const diagnostics = open();
            verify(!Printer.get(unpack));
            touchText(diagnostics, "Errors");
            verify(Printer.get(unpack));
            diagnostics.handleHome();
            Printer.reset();
            diagnostics.visible = true;
            verify(Printer.get(unpack));
        }

        function test_backLeavesTestThenDiagnostics() {
            const diagnostics = open(KCFeatures.plugAndPlayAccessory);
            touchText(diagnostics, "Test");
            touchText(diagnostics, "Sensor Profile");
            const profile = diagnostics.view.dynamicItem("SensorProfile");
            verify(profile.visible);
            compare(profile.title.text, "Sensor Profile");
            compare(diagnostics.handleBack(), true);
            verify(!profile.visible && diagnostics.visible);
            compare(diagnostics.handleBack(), true);
            verify(!diagnostics.visible);
        }

        function test_printheadHasPowerForAMoment() {
            Printer.set(power, false);
            const diagnostics = open();
            compare(Printer.get(power), true);
            touchText(diagnostics, "Sensors"); // before the time is over
            compare(Printer.get(power), false);
            Printer.set(power, true);
            touchText(diagnostics, "System");
            touchText(diagnostics, "Sensors");
            compare(Printer.get(power), true);
        }

        function rowsOf(view) {
            return view.constructDataModel().map(row => row.title);
        }

        function test_systemFollowsFeatures_data() {
            return [
                { tag: "plain", features: [], has: ["Printhead Serial Number", "Lifetime Print in Inches"] },
                { tag: "inkjet", features: [KCFeatures.inkjet], has: ["Printhead Serial Number Slot 1", "Printhead Serial Number Slot 2", "Lifetime Feet Printed"] },
                { tag: "accessories", features: [KCFeatures.plugAndPlayAccessory], has: ["Printhead Serial Number", "Lifetime Feet Printed"] }
            ];
        }

        function test_systemFollowsFeatures(row) {
            const rows = rowsOf(open(...row.features).view);
            compare(rows.filter(title => title.startsWith("Printhead") || title.startsWith("Lifetime Feet") || title.includes("Inches")), row.has);
        }

        function test_unconnectedNetworkIsGrey() {
            const rows = open(KCFeatures.ethernet).view.constructDataModel();
            const ethernet = rows.filter(row => row.title.startsWith("Ethernet"));
            compare(ethernet.length, 6);
            verify(ethernet.every(row => row.isDisabled));
            compare(ethernet[0].value, "OFF");
        }

        function test_sensorsFollowAccessory_data() {
            return [
                { tag: "none", type: KCSettings.accessoryTearBar, has: [] },
                { tag: "cutter", type: KCSettings.accessoryPerfCutter, has: ["Cutter Door Sensor", "Cutter Home Sensor"] },
                { tag: "peeler", type: KCSettings.accessoryPeelWithLabelTakenSensor, has: ["Peel Door Sensor", "Inernal Rewinder Sensor"] }
            ];
        }

        function test_sensorsFollowAccessory(row) {
            const diagnostics = open(KCFeatures.plugAndPlayAccessory);
            fit(row.type);
            touchText(diagnostics, "Sensors");
            compare(rowsOf(diagnostics.view).filter(title => /Cutter|Peel|Rewinder/.test(title)), row.has);
        }

        function test_sensorsKeepTheirPlace() {
            const diagnostics = open();
            touchText(diagnostics, "Sensors");
            const list = findChild(diagnostics.view, "rows");
            list.positionViewAtEnd();
            const place = list.contentY;
            const lever = () => diagnostics.view.constructDataModel().find(row => row.title === "Cover").value;
            const before = lever();
            Printer.set("FirmwareDriver/Error/DoorOpenError", !before);
            compare(lever(), !before);
            compare(list.contentY, place);
        }
    }
}
