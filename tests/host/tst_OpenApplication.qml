import QtQuick
import KCControls
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    id: screen

    /// What the program tells of itself.
    readonly property QtObject printerScreen: QtObject {
        readonly property string startApplication: ""
        property bool connected: true
        property bool lost: false

        function closePopup() { return false; }
    }

    /// How many pages of applications there are.
    property int pages: 0

    Component {
        id: applications
        OpenApplication {}
    }

    Component {
        id: notesClosing

        OpenApplication {
            property string closed: ""

            function close(name) { closed = `${name} behind ${screen.pages} pages`; }
        }
    }

    Component {
        id: counted

        KCDynamicAppMain {
            Component.onCompleted: ++screen.pages
            Component.onDestruction: --screen.pages
        }
    }

    Component {
        id: application
        KCDynamicAppMain {}
    }

    Component {
        id: maintenance

        OpenApplication {
            property bool leadsHome: false
            property int openings: 0

            function open(name, jump) {
                ++openings;
                home();
                leadsHome = KCSettings.returnToHome;
            }
        }
    }

    Component {
        id: openMaintenance

        KCDynamicAppMain {
            onPageHidden: KCSettings.returnToHome = false
        }
    }

    Component {
        id: holding

        KCDynamicAppMain {
            id: held

            property bool isLeftByUser: false

            function handleBack() { isLeftByUser = true; }

            KCPrinterHold {
                page: held
            }
        }
    }

    PageTest {
        name: "OpenApplication"

        readonly property string showsHome: "/AppGeneral/ShowingHomeScreen"
        readonly property string suspend: "FirmwareDriver/TrackOperation/RequestMotionSuspension"

        function prepare() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport];
        }

        function test_printerLearnsWhatTheScreenShows() {
            const host = createTemporaryObject(applications, screen);
            host.application = application.createObject(host);
            compare(Printer.get(showsHome), false);
            // The printer answers late, with its own value.
            Printer.set(showsHome, true);
            compare(Printer.get(showsHome), false);

            KCSettings.doNotShowManualSetupWizard = true;
            host.home();
            compare(Printer.get(showsHome), true);
            verify(!KCSettings.doNotShowManualSetupWizard);
        }

        function test_applicationClosesBehindItsPage() {
            const host = createTemporaryObject(notesClosing, screen);
            KCSettings.appName = "Counted";
            host.application = counted.createObject(host);
            host.back();
            verify(!host.isOpen);
            tryCompare(host, "closed", "Counted behind 0 pages");
        }

        function test_nothingOfAClosedApplicationStays_data() {
            return [{ tag: "by Back", close: host => host.back() }, { tag: "by itself", close: host => host.application.close() }];
        }

        function test_nothingOfAClosedApplicationStays(row) {
            const host = createTemporaryObject(applications, screen);
            host.application = application.createObject(host);
            row.close(host);
            verify(!host.isOpen);
        }

        function test_onlyTheUserLeavesAPageWithHandsInThePrinter() {
            const host = createTemporaryObject(maintenance, screen);
            const page = holding.createObject(host);
            host.application = page;
            Printer.set("/AppGeneral/JumpToHomeScreen", true);
            Printer.set("/AppGeneral/JumpToMaintenance", true);
            Printer.set("/RemoteControlProtocol/RemoteOpenApp", "Settings");
            compare([host.application, Printer.get(suspend)], [page, true]);
            host.leave();
            compare([host.isOpen, page.isLeftByUser, Printer.get(suspend)], [false, true, false]);
        }

        function test_printerIsHeldUntilBothPagesHaveGone_data() {
            return [{ tag: "one above the other", first: 1 }, { tag: "one after the other", first: 0 }];
        }

        function test_printerIsHeldUntilBothPagesHaveGone(row) {
            const pages = [createTemporaryObject(holding, screen), createTemporaryObject(holding, screen)];
            const last = pages[1 - row.first];
            pages[row.first].close();
            compare([Printer.get(suspend), KCSettings.holdingPage], [true, last]);
            last.close();
            compare([Printer.get(suspend), KCSettings.holdingPage], [false, null]);
        }

        function test_otherProgramsAskForHomeAndLanguageAgainAndAgain() {
            const host = createTemporaryObject(applications, screen);
            const languages = [];
            for (let count = 0; count < 2; ++count) {
                host.application = application.createObject(host);
                Printer.set("/AppGeneral/JumpToHomeScreen", true);
                verify(!host.isOpen);
                Printer.set("/DisplayPreferences/ChangePrinterLanguage", "german");
                languages.push(KQLanguageSupport.currentLanguage);
                KQLanguageSupport.currentLanguageIndex = 0;
            }
            compare(languages, ["Deutsch", "Deutsch"]);
        }

        function test_queueLiesOverWhateverIsOpen() {
            const host = createTemporaryObject(applications, screen);
            const page = application.createObject(host);
            host.application = page;
            host.showsQueue = true;
            host.back();
            compare([host.showsQueue, host.application], [false, page]);
            host.showsQueue = true;
            host.home();
            compare([host.showsQueue, host.application], [false, null]);
        }

        /// It may hold a template that is being filled in.
        function test_openApplicationStaysWhenARemoteComputerWantsIt() {
            const host = createTemporaryObject(maintenance, screen);
            host.application = application.createObject(host);
            KCSettings.appName = "Print";
            Printer.set("/RemoteControlProtocol/RemoteOpenApp", "Print");
            verify(host.isOpen);
            Printer.set("/RemoteControlProtocol/RemoteOpenApp", "Settings");
            verify(!host.isOpen);
        }

        function test_nobodyGoesOnWithoutThePrinter() {
            const host = createTemporaryObject(applications, screen);
            host.application = application.createObject(host);
            printerScreen.lost = true;
            printerScreen.connected = false;
            verify(!host.isOpen);
            printerScreen.lost = false;
            printerScreen.connected = true;
        }

        function test_homeScreenOpensMaintenanceOnce() {
            const host = createTemporaryObject(maintenance, screen);
            KQGeneralInterface.jumpToMaintenance = true;
            compare([host.openings, KQGeneralInterface.jumpToMaintenance], [1, false]);
            KCSettings.returnToHome = false;
        }

        function test_backLeadsHomeWhenMaintenanceIsAskedForAgain() {
            const host = createTemporaryObject(maintenance, screen);
            host.application = openMaintenance.createObject(host);
            Printer.set("/AppGeneral/JumpToMaintenance", true);
            verify(host.leadsHome);
            KCSettings.returnToHome = false;
        }
    }
}
