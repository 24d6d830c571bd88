import QtQuick
import QtTest
import KCSupport
import KQNetworkConstants
import Settings
import "../../support"

TestScreen {
    id: screen

    Component {
        id: wifiPage
        WiFiMenu {}
    }

    Component {
        id: systemView
        SystemView {}
    }

    PageTest {
        name: "WiFiMenu"

        readonly property var warehouse: ({ name: "Warehouse", authentication: "WPA2PSK", encryption: "AES" })
        readonly property var guests: ({ name: "Guests", authentication: "OPEN", encryption: "NONE" })
        readonly property var lockedGuests: ({ name: "Guests", authentication: "WPA2PSK", encryption: "AES" })
        readonly property var scale: ({ name: "Old scale", authentication: "SHARED", encryption: "WEP" })
        readonly property var office: ({ name: "Office", authentication: "WPA2", encryption: "AES", isEnterprise: true })

        function prepare() {
            letFacadeFinish();
        }

        /// It hears later than the page that a request has ended, and refuses a scan until then.
        function letFacadeFinish() {
            wait(0);
        }

        function sent(name) {
            return Printer.get("NetworkConfigManager/Radio/" + name);
        }

        /// The page with its list.
        function open(networks) {
            Printer.networks = networks;
            const page = createTemporaryObject(wifiPage, screen);
            page.refresh();
            tryCompare(page, "networksCount", networks.length + 1);
            tryCompare(page, "isBusy", false);
            return page;
        }

        function scan(page, networks) {
            const former = JSON.stringify(page.networks[0]);
            Printer.networks = networks;
            letFacadeFinish();
            page.refresh();
            tryVerify(() => page.networksCount === networks.length + 1 && JSON.stringify(page.networks[0]) !== former);
        }

        function type(page, text) {
            const keyboard = findChild(page, "keyboard");
            verify(keyboard.visible);
            keyboard.setInputText(text);
            keyboard.enter();
        }

        function test_chosenNetworkStaysChosen_data() {
            return [
                { tag: "moved", before: [warehouse, guests], after: [guests, warehouse], row: 0, joined: warehouse },
                { tag: "of one name", before: [guests, lockedGuests], after: [lockedGuests, warehouse, guests], row: 1, joined: lockedGuests },
                { tag: "gone", before: [warehouse, guests], after: [guests], row: 0, joined: warehouse }
            ];
        }

        function test_chosenNetworkStaysChosen(row) {
            const page = open(row.before);
            page.selectNetwork(row.row);
            scan(page, row.after);
            type(page, "correct horse");
            tryVerify(() => sent("SubmitWirelessConfig") === "true");
            compare([sent("SSID"), sent("Authentication")], [row.joined.name, row.joined.authentication]);
            verify(sent("EncryptedKey") !== "" && !sent("EncryptedKey").includes("horse"));
        }

        function test_whatWasTypedGoesWithTheNextTouch() {
            const page = open([office, scale]);
            const form = findChild(page, "enterprise");
            page.selectNetwork(0);
            touchText(form, "Authentication"); // the first method is chosen with it
            form.handleBack();
            touchText(form, "Username");
            type(page, "printer");
            verify(!form.isComplete);
            touchText(form, "Password");
            type(page, "secret");
            verify(form.isComplete);
            form.connectRequested();
            verify(!form.visible);
            tryVerify(() => sent("EAPUserName") === "printer");

            tryCompare(page, "isBusy", false);
            page.selectNetwork(0);
            compare([NetworkSettings.username, NetworkSettings.entNetworkPassword, NetworkSettings.authentication], ["", "", NetworkSettings.invalidAuthentication]);
            form.handleBack();
            page.selectNetwork(1);
            verify(findText(findChild(page, "personal"), "WEP") !== null);
        }

        function test_emptyChoiceTellsWhereCertificatesLie() {
            const page = open([office]);
            page.selectNetwork(0);
            const form = findChild(page, "enterprise");
            touchText(form, "Authentication");
            compare(findChild(form, "options").headerText, "");
            form.handleBack();
            NetworkSettings.authentication = KQNetworkConstants.EAP_TLS;
            touchText(form, "Certificate Authority");
            verify(findChild(form, "options").headerText.includes('"certificates"'));
        }

        function test_networkIsDescribedByHand() {
            const page = open([guests]);
            const form = findChild(page, "personal");
            page.selectNetwork(1);
            touchText(page, "Personal Network");
            compare(form.title, "Personal Network");
            touchText(form, "SSID");
            type(page, "Hidden");
            verify(!form.isComplete);
            touchText(form, "Security");
            verify(form.isComplete); // an open one
            touchText(form, "WPA2-PSK");
            form.handleBack();
            verify(!form.isComplete);
            touchText(form, "Password");
            type(page, "correct horse");
            form.connectRequested();
            tryVerify(() => sent("SubmitWirelessConfig") === "true");
            compare([sent("SSID"), sent("Authentication")], ["Hidden", "WPA2PSK"]);
        }

        function test_diagnosticsLeaveWhatWasChosen() {
            const page = open([guests, office]);
            page.selectNetwork(1);
            KQFeatures.present = [KCFeatures.wireless];
            KQWirelessNetworkInterface.isConnected = true;
            const view = createTemporaryObject(systemView, screen);
            const shown = () => view.constructDataModel().slice(-2).map(row => row.value).join();
            tryVerify(() => shown() === "Guests,None");
            KQWirelessNetworkInterface.isConnected = false;
            compare([NetworkSettings.networkName, NetworkSettings.networkSecurity], ["Office", KQNetworkConstants.WPA2]);
        }
    }
}
