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

    Component {
        id: launcher
        SettingsButton {}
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

        function test_protectionHoldsWhileThePrinterStarts() {
            const kept = "/DisplayPreferences/SettingsProtected";
            verify(Printer.get(kept));
            KQGeneralInterface.adminPasswordEnabled = false;
            verify(!Printer.get(kept));
            Printer.set(kept, true); // by the last start
            verify(isBlocked(open()));
        }

        function test_launcherFollowsOtherPrograms() {
            const button = createTemporaryObject(launcher, screen);
            verify(button.passwordProtected);
            Printer.set("SystemManager/General/ProtectSettingAbout", true);
            verify(!button.passwordProtected);
        }

        function test_onlyThePasswordOpensAPage() {
            lock(["About"]);
            const settings = open();
            const menu = settings.workspaceAreaObject;
            Printer.set("SystemManager/General/ProtectSettingPrintAdjustments", true); // by another program
            menu.selected(SettingsSettings.printing);
            enter(menu, "secret1");
            verify(isBlocked(settings) && menu.kbd.visible);
            enter(menu, "secret12");
            verify(!isBlocked(settings) && !menu.kbd.visible);
            verify(menu.dynamicItemVisible("printingSettingsMenu"));
        }

        function test_openSettingsAreLockedByAnotherProgram() {
            KQGeneralInterface.adminPasswordEnabled = false;
            const settings = open();
            const menu = settings.workspaceAreaObject;
            Printer.set("SystemManager/General/AdminPasswordEnabled", true);
            tryCompare(menu, "passwordProtected", true);
            menu.selected(SettingsSettings.printing);
            enter(menu, "secret12");
            menu.handleBack();
            menu.selected(SettingsSettings.printerPassword);
            verify(!isBlocked(settings)); // The password was given.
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
            menu.kbd.cancel();
            verify(!menu.dynamicItemVisible("printingSettingsMenu"));
            compare([screen.isLeft, isBlocked(settings)], [row.isLeft, row.isLeft]);
        }

        /// A power cut may come between the switch and the password.
        function test_lockWithoutPasswordTellsThatItOpens() {
            KQGeneralInterface.setAdminPassword("");
            const settings = open();
            const menu = settings.workspaceAreaObject;
            compare(menu.kbd.infoLines[0].text, menu.matches);
            enter(menu, "");
            verify(!isBlocked(settings));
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

        function test_nobodyIsAskedToConfirmAfterLeaving() {
            const settings = open();
            const menu = settings.workspaceAreaObject;
            enter(menu, "secret12");
            menu.selected(SettingsSettings.printerPassword);
            menu.loadKeyboard(menu.enteringPassword);
            enter(menu, "another34");
            verify(menu.kbd.awaitsConfirmation);
            settings.back();
            verify(!menu.kbd.awaitsConfirmation);
        }

        function test_protectionNeedsAPassword_data() {
            return [
                { tag: "none", password: "", way: "back", isOn: false },
                { tag: "none, Home", password: "", way: "home", isOn: false },
                { tag: "against the rule", password: "weak", way: "back", isOn: false },
                { tag: "valid", password: "secret12", way: "back", isOn: true }
            ];
        }

        function test_protectionNeedsAPassword(row) {
            KQGeneralInterface.adminPasswordEnabled = false;
            const settings = open();
            const menu = settings.workspaceAreaObject;
            menu.selected(SettingsSettings.printerPassword);
            const page = menu.dynamicItem("PrinterPasswordMenu");
            compare(page.model.length, 1);
            page.switchState(0, KCSettings.switchOn);
            compare(page.model.length, 3);
            KQGeneralInterface.setAdminPassword(row.password);
            KQGeneralInterface.protectSettingAbout = true;
            KQGeneralInterface.protectManageFiles = true;
            if (row.way === "home")
                settings.handleHome();
            else
                settings.back();
            tryCompare(KQGeneralInterface, "adminPasswordEnabled", row.isOn);
            compare(KQGeneralInterface.protectSettingAbout, row.isOn);
            compare(KQGeneralInterface.isAdminPasswordSet(), row.isOn);
            verify(KQGeneralInterface.protectManageFiles);
        }

        function test_passwordOutlivesSwitchOfAnotherProgram() {
            lock(["About"]);
            const menu = open().workspaceAreaObject;
            menu.selected(SettingsSettings.printerPassword);
            enter(menu, "secret12");
            Printer.set("SystemManager/General/AdminPasswordEnabled", false);
            tryCompare(KQGeneralInterface, "adminPasswordEnabled", false);
            verify(KQGeneralInterface.verifyAdminPassword("secret12") && KQGeneralInterface.protectSettingAbout);
        }

        function test_strangerCannotSwitchProtectionOff() {
            lock(["About"]);
            KQGeneralInterface.setAdminPassword("weak");
            const settings = open();
            const menu = settings.workspaceAreaObject;
            menu.selected(SettingsSettings.printerPassword);
            menu.kbd.cancel();
            verify(!menu.dynamicItemVisible("PrinterPasswordMenu"));
            verify(KQGeneralInterface.adminPasswordEnabled && KQGeneralInterface.protectSettingAbout);
        }

        function test_chosenPagesAskForThePassword() {
            KQFeatures.present = [KCFeatures.printAdjustments, KCFeatures.passwordProtection, KCFeatures.manualPrintQueue, KCFeatures.ethernet,
                                  KCFeatures.screenSettings, KCFeatures.externalHardware, KCFeatures.diagnostics, KCFeatures.zplScripting, KCFeatures.rfidEncoderSupport];
            const menu = open().workspaceAreaObject;
            enter(menu, "secret12");
            menu.selected(SettingsSettings.printerPassword);
            const page = menu.dynamicItem("PrinterPasswordMenu");
            page.selected(SettingsSettings.printerPasswordAdvancedSettings);
            const choices = page.dynamicItem("PrinterPasswordAdvancedSettings");
            verify(choices.model.length >= 10);
            for (const [index] of choices.model) {
                choices.switchState(index, KCSettings.switchOn);
                compare(choices.model.filter(row => row[2]).map(row => row[0]), [index]);
                const guarded = menu.constructSettingsMenuItems().filter(item => item[KCSettings.menuItemShowPadlockIndex]).map(item => item[0]);
                compare(guarded.sort(), [index, SettingsSettings.printerPassword].sort());
                choices.switchState(index, KCSettings.switchOff);
            }
            // Another program, or the printer that refuses a lock
            Printer.set("SystemManager/General/ProtectSettingAbout", true);
            compare(choices.model.filter(row => row[2]).map(row => row[0]), [SettingsSettings.sysInfo]);
        }

        function test_printerKeyReplacesThePassword_data() {
            return [
                { tag: "wrong", serial: "W3456789", key: "W3456780", fits: false },
                { tag: "end alone", serial: "W3456789", key: "3456789", fits: true },
                { tag: "short number", serial: "12", key: "3412", fits: true },
                { tag: "no number yet", serial: "NOT-SET", key: "NOT-SET", fits: false },
                { tag: "empty number", serial: "", key: "", fits: false }
            ];
        }

        function test_printerKeyReplacesThePassword(row) {
            Printer.set("FirmwareDriver/ProductInfo/PrinterSerialNumber", row.serial);
            const settings = open();
            const menu = settings.workspaceAreaObject;
            findChild(menu.kbd, "forgotPassword").clicked();
            const page = menu.dynamicItem("ForgotPasswordMenu");
            page.selected(SettingsSettings.forgotPasswordKey);
            enter(menu, row.key);
            compare(page.model.length, row.fits ? 2 : 1);
            if (row.fits) {
                page.selected(SettingsSettings.forgotPasswordSet);
                enter(menu, "another34");
                tryCompare(menu, "keyboardMode", menu.confirmingPassword);
                enter(menu, "another34");
                verify(KQGeneralInterface.verifyAdminPassword("another34"));
            } else {
                menu.kbd.cancel();
                settings.back();
            }
            verify(!page.visible);
            compare([menu.isLocked, screen.isLeft], [!row.fits, !row.fits]);
        }

        function test_whatOpenedBeforeTheLocksCloses_data() {
            return [
                { tag: "all", pages: [], closes: true },
                { tag: "this page", pages: ["PrintAdjustments"], closes: true },
                { tag: "another page", pages: ["About"], closes: false }
            ];
        }

        function test_whatOpenedBeforeTheLocksCloses(row) {
            KQFeatures.present = [KCFeatures.printAdjustments, KCFeatures.printheadPressureSettings];
            KQGeneralInterface.adminPasswordEnabled = false;
            Printer.set("FirmwareDriver/General/UserPrintheadPressure", 40);
            const settings = open();
            const menu = settings.workspaceAreaObject;
            menu.selected(SettingsSettings.printing);
            const page = menu.dynamicItem("printingSettingsMenu");
            page.selected(SettingsSettings.printheadPressure);
            mouseClick(findChild(page, "plus"));
            lock(row.pages);
            goesHome.clear();
            KQGeneralInterface.locksTold();
            compare(goesHome.count > 0, row.closes);
            settings.handleHome();
            compare(Printer.get("FirmwareDriver/General/UserPrintheadPressure"), row.closes ? 40 : 60);
        }

        SignalSpy {
            id: goesHome
            target: KQGeneralInterface
            signalName: "jumpToHomeScreenChanged"
        }

        function test_backFromTheMaintenanceAskedForLeaves() {
            KQGeneralInterface.adminPasswordEnabled = false;
            KCSettings.returnToHome = true;
            const settings = open(KCSettings.maintenanceMenuName);
            verify(settings.workspaceAreaObject.dynamicItemVisible("maintenancePage"));
            settings.back();
            verify(screen.isLeft);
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
