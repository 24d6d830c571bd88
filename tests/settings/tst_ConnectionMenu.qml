import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: connectionPage
        ConnectionMenu {}
    }

    PageTest {
        name: "ConnectionMenu"

        function test_rowsFollowEquipment_data() {
            const { bluetooth, configurableUsb, wireless, ethernet } = KCFeatures;
            return [
                { tag: "none", features: [], rows: [] },
                { tag: "cable", features: [ethernet], rows: ["Advanced Network Settings"] },
                { tag: "radio without an adapter", features: [wireless, bluetooth], rows: [] },
                { tag: "all", features: [bluetooth, configurableUsb, wireless], hasRadio: true, rows: ["Bluetooth", "USB Mass Storage", "Wi-Fi Network", "Advanced Network Settings"] }
            ];
        }

        function test_rowsFollowEquipment(row) {
            KQFeatures.present = row.features;
            const menu = createTemporaryObject(connectionPage, screen);
            KQWirelessNetworkInterface.hasWireless = row.hasRadio ?? false;
            Printer.set("BluetoothDriver/Bluetooth/BluetoothSupported", row.hasRadio ?? false);
            compare(menu.model.map(entry => entry[KCSettings.menuItemNameIndex]), ["Printer Name", ...row.rows]);
        }

        function test_printerName_data() {
            return [
                { tag: "first name", before: "NOT-SET", shown: "", typed: "Shelf-3", after: "Shelf-3" },
                { tag: "other name", before: "desk", shown: "desk", typed: "shelf", after: "shelf" },
                { tag: "blank", before: "desk", shown: "desk", typed: "my shelf", after: "desk" }
            ];
        }

        function test_printerName(row) {
            KQGeneralInterface.printerNetworkIndentifier = row.before;
            const menu = createTemporaryObject(connectionPage, screen);
            const keyboard = findChild(menu, "name");
            touchText(menu, "Printer Name");
            compare(keyboard.enteredInputText, row.shown);
            keyboard.setInputText(row.typed);
            keyboard.enter();
            compare(KQGeneralInterface.printerNetworkIndentifier, row.after);
        }
    }
}
