import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: addressPage
        NetworkConfigMenu {}
    }

    PageTest {
        name: "NetworkConfigMenu"

        readonly property string adapter: "NetworkConfigManager/Unknown/"

        function prepare() {
            Printer.set(adapter + "IpAddress", "192.0.2.20");
        }

        function enterAddress(page, text) {
            touchText(page, "IP Address");
            const keyboard = findChild(page, "addresses");
            keyboard.setInputText(text);
            keyboard.enter();
        }

        // The printer drops its connection to apply addresses, so it is asked only when there are some.
        function test_leavingSubmitsWhatChanged_data() {
            const choose = name => page => {
                touchText(page, "IP Settings");
                touchText(findChild(page, "modes"), name);
                page.handleBack();
            };
            return [
                { tag: "untouched", isDHCP: false, steps: [], submits: false },
                { tag: "address", isDHCP: false, steps: [page => enterAddress(page, "10.0.0.5")], submits: true, address: "10.0.0.5" },
                { tag: "half an address", isDHCP: false, steps: [page => enterAddress(page, "10.0.")], submits: true },
                { tag: "DHCP", isDHCP: false, steps: [choose("DHCP")], submitsAtOnce: true, submits: true },
                { tag: "static", isDHCP: true, steps: [choose("Static")], submits: true },
                { tag: "static by Home", isDHCP: true, steps: [page => {
                    touchText(page, "IP Settings");
                    touchText(findChild(page, "modes"), "Static");
                }], submits: true },
                { tag: "static and back", isDHCP: true, steps: [page => {
                    touchText(page, "IP Settings");
                    touchText(findChild(page, "modes"), "Static");
                    touchText(findChild(page, "modes"), "DHCP");
                    page.handleBack();
                }], submits: false }
            ];
        }

        function test_leavingSubmitsWhatChanged(row) {
            Printer.set(adapter + "IsDHCPEnabled", row.isDHCP);
            const page = createTemporaryObject(addressPage, screen);
            for (const step of row.steps)
                step(page);
            compare(Printer.get(adapter + "SubmitConfig"), row.submitsAtOnce ?? false);
            compare(Printer.get(adapter + "IpAddress"), row.address ?? "192.0.2.20");
            page.handleHome();
            compare(Printer.get(adapter + "SubmitConfig"), row.submits);
            compare(Printer.get(adapter + "IsDHCPEnabled"), row.submitsAtOnce ?? (row.isDHCP && !row.submits));
        }

        function test_pageShowsWhatIsInForce() {
            Printer.set(adapter + "IsDHCPEnabled", false);
            const page = createTemporaryObject(addressPage, screen);
            enterAddress(page, "10.0.0.5");
            page.handleBack();
            page.visible = true;
            // The printer refuses it and goes on as before.
            Printer.set(adapter + "IsDHCPEnabled", true);
            Printer.set(adapter + "IpAddress", "192.0.2.20");
            verify(findText(page, "192.0.2.20") !== null);
            verify(findText(page, "DHCP") !== null);
            Printer.set(adapter + "SubmittedConfigStatus", false);
            compare(KQNetworkInterface.configInProgress, false);
            tryCompare(KQMessagePresenter, "title", "Network Not Set Up");
            answer("OK");
        }

        function test_ports_data() {
            return ["0", "80", "9102", "65536"].map(port => ({ tag: port, title: "Invalid Raw Port", stored: 9100 }))
                .concat({ tag: "9099", title: "Restart Needed", stored: 9099 });
        }

        function test_ports(row) {
            KQFeatures.present = [KCFeatures.configurablePrintPortNumber];
            const page = createTemporaryObject(addressPage, screen);
            const keyboard = findChild(page, "port");
            page.selected(page.rawPortPrintJobRequest);
            compare(keyboard.enteredInputText, "9100");
            keyboard.setInputText(row.tag);
            keyboard.enter();
            compare(KQMessagePresenter.title, row.title);
            compare(KQNetworkInterface.rawPort, row.stored);
            answer("OK");
            compare(keyboard.visible, row.stored === 9100);
        }
    }
}
