import QtQuick
import KCControls
import KCSupport
import "../../host/app"
import "../support"

TestScreen {
    id: screen

    /// What the program tells of itself.
    readonly property QtObject printerScreen: QtObject {
        readonly property string startApplication: ""
        property bool connected: true
    }

    Component {
        id: applications
        OpenApplication {}
    }

    Component {
        id: application
        KCDynamicAppMain {}
    }

    PageTest {
        name: "OpenApplication"

        readonly property string showsHome: "/AppGeneral/ShowingHomeScreen"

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
    }
}
