import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    property bool isLeft: false

    // The part of the host: its bar's Back.
    Component {
        id: application

        Settings {
            function back() {
                if (!handleBack())
                    screen.isLeft = true;
            }

            onButtonPressed: button => {
                if (button === KCSettings.backButton)
                    back();
            }
        }
    }

    PageTest {
        name: "Settings"

        function prepare() {
            screen.isLeft = false;
            KQFeatures.present = [KCFeatures.printAdjustments, KCFeatures.passwordProtection];
            KQGeneralInterface.setAdminPassword("secret12");
            lock([]);
        }

        function lock(pages) {
            KQGeneralInterface.adminPasswordEnabled = true;
            for (const page of ["About", "SystemConfiguration", "PrintAdjustments", "Connection", "Maintenance"])
                KQGeneralInterface["protectSetting" + page] = pages.includes(page);
        }

        function open(jump) {
            KCSettings.jumpToAppArgs = jump ?? "";
            const settings = createTemporaryObject(application, screen);
            settings.handleLaunchComplete();
            settings.handlePostLaunch();
            return settings;
        }

        function isBlocked(settings) {
            return findChild(settings, "blocker").visible;
        }

        function enter(menu, text) {
            verify(menu.kbd.visible);
            menu.kbd.setInputText(text);
            menu.kbd.enter();
        }

        function test_lockGuardsAllOrSomePages_data() {
            const {sysInfo, printing, printerPassword} = SettingsSettings;
            return [
                { tag: "off", isOn: false, pages: ["PrintAdjustments"], padlocks: [], blocks: [false, false] },
                { tag: "all", isOn: true, pages: [], padlocks: [], blocks: [true, true] },
                { tag: "one page", isOn: true, pages: ["PrintAdjustments"], padlocks: [printing, printerPassword], blocks: [false, true] },
                { tag: "another page", isOn: true, pages: ["About"], padlocks: [sysInfo, printerPassword], blocks: [false, false] },
                { tag: "maintenance", isOn: true, pages: ["Maintenance"], padlocks: [printerPassword], blocks: [false, false] }
            ];
        }

        function test_lockGuardsAllOrSomePages(row) {
            lock(row.pages);
            KQGeneralInterface.adminPasswordEnabled = row.isOn;
            const settings = open();
            const menu = settings.workspaceAreaObject;
            compare(menu.constructSettingsMenuItems().filter(item => item[KCSettings.menuItemShowPadlockIndex]).map(item => item[0]), row.padlocks);
            const atStart = isBlocked(settings);
            menu.selected(SettingsSettings.printing);
            verify(menu.dynamicItemVisible("printingSettingsMenu"));
            compare([atStart, isBlocked(settings)], row.blocks);
        }

        function test_onlyThePasswordOpensAPage() {
            lock(["PrintAdjustments"]);
            const settings = open();
            const menu = settings.workspaceAreaObject;
            menu.selected(SettingsSettings.printing);
            enter(menu, "secret1");
            verify(isBlocked(settings) && menu.kbd.visible);
            enter(menu, "secret12");
            verify(!isBlocked(settings) && !menu.kbd.visible);
            verify(menu.dynamicItemVisible("printingSettingsMenu"));
        }

        function test_cancelLeavesWhatIsLocked_data() {
            return [
                { tag: "one page", pages: ["PrintAdjustments"], isLeft: false },
                { tag: "all", pages: [], isLeft: true }
            ];
        }

        function test_cancelLeavesWhatIsLocked(row) {
            lock(row.pages);
            const settings = open();
            const menu = settings.workspaceAreaObject;
            menu.selected(SettingsSettings.printing);
            mouseClick(findChild(menu.kbd, "cancel"));
            verify(!menu.dynamicItemVisible("printingSettingsMenu"));
            compare([screen.isLeft, isBlocked(settings)], [row.isLeft, row.isLeft]);
        }

        function test_newPasswordIsConfirmed() {
            KQGeneralInterface.adminPasswordEnabled = false;
            const menu = open().workspaceAreaObject;
            menu.loadKeyboard(menu.enteringPassword);
            for (const invalid of ["short12", "muchtoolong123", "12345678", "password"])
                enter(menu, invalid);
            enter(menu, "another34");
            tryCompare(menu, "keyboardMode", menu.confirmingPassword);
            enter(menu, "another3");
            verify(KQGeneralInterface.verifyAdminPassword("secret12"));
            enter(menu, "another34");
            verify(KQGeneralInterface.verifyAdminPassword("another34"));
        }

        function test_printerKeyEndsLikeTheSerialNumber() {
            KQGeneralInterface.adminPasswordEnabled = false;
            const menu = open().workspaceAreaObject;
            menu.loadKeyboard(menu.enteringPrinterKey);
            enter(menu, "");
            verify(!menu.kbd.printerKeyOK);
            menu.testingKey = "3456789";
            enter(menu, "003456780");
            enter(menu, "003456789");
            verify(menu.kbd.printerKeyOK);
        }

        function test_unknownJumpOpensNothing() {
            KQGeneralInterface.adminPasswordEnabled = false;
            const settings = open("Nowhere");
            compare(KCSettings.jumpToAppArgs, "Nowhere");
            settings.back();
            verify(screen.isLeft);
        }
    }
}
