import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: list

        ProcedureList {
            keys: ["CleanCutter", "constructor"]
            generalPage: "qrc:/Settings/Maintenance/DefaultCleanProcedurePage.qml"
        }
    }

    Component {
        id: brokenList

        ProcedureList {
            function pageOf(key) {
                return "qrc:/Settings/Maintenance/Missing.qml";
            }

            keys: ["CleanCutter"]
            generalPage: "qrc:/Settings/Maintenance/DefaultCleanProcedurePage.qml"
        }
    }

    Component { id: menu; MaintenancePage {} }
    Component { id: cleaningPrinthead; CleanPrintheadPage {} }
    Component { id: cleaningPart; DefaultCleanProcedurePage {} }
    Component { id: replacingCutter; ReplaceCutterPage {} }
    Component { id: replacingTarp; ReplaceTarpPage {} }
    Component { id: cleaningInk; RunCleanPrintheads {} }
    Component { id: aligningInk; AlignPrinthead {} }
    Component { id: message; Question {} }

    PageTest {
        name: "MaintenancePages"

        readonly property string general: "FirmwareDriver/General/"

        function test_backLeadsHomeStepByStep_data() {
            return [
                { tag: "asked for by the printer", returnToHome: true, used: false },
                { tag: "other", returnToHome: false, used: true }
            ];
        }

        function test_backLeadsHomeStepByStep(row) {
            KCSettings.returnToHome = row.returnToHome;
            const page = createTemporaryObject(menu, screen);
            for (const index of [page.cleanPage, page.replacePage]) {
                page.selected(index);
                verify(page.dynamicItem(index).visible);
                verify(page.handleBack());
                verify(!page.dynamicItem(index).visible);
            }
            compare(page.handleBack(), row.used);
            verify(!page.visible);
            verify(!KCSettings.returnToHome);
        }

        function test_onlyPrintersWithInkCleanCartridges_data() {
            return [{ tag: "ink", features: [KCFeatures.inkjet], buttons: 2 }, { tag: "no ink", features: [], buttons: 0 }];
        }

        function test_onlyPrintersWithInkCleanCartridges(row) {
            KQFeatures.present = row.features;
            const page = createTemporaryObject(menu, screen);
            const rows = page.model.filter(([, name]) => name.endsWith("Ink Cartridges"));
            compare(rows.length, 2);
            compare(rows.filter(([button]) => button !== KCSettings.menuNoButtonIndex).length, row.buttons);
        }

        function test_printerMovesOnlyWithClosedPrinthead_data() {
            return [
                { tag: "clean ink", button: KCSettings.menuButtonCleanInkCartridgesIndex },
                { tag: "align ink", button: KCSettings.menuButtonIndex },
                { tag: "test label", button: KCSettings.menuButtonPrintTestLabelIndex }
            ];
        }

        function test_printerMovesOnlyWithClosedPrinthead(row) {
            const page = createTemporaryObject(menu, screen);
            Printer.set("FirmwareDriver/Error/HeadOpenError", true);
            page.selected(row.button);
            verify(KQMessagePresenter.message.startsWith("Printhead is open."));
            verify(!findText(page, "Print") && !page.dynamicItem(row.button));
        }

        function test_doingWhatItSaysHidesNoInstruction_data() {
            return [
                { tag: "opened", error: "Door Open Error", hides: false },
                { tag: "emptied", error: "No Labels Installed", hides: false },
                { tag: "taken apart", error: "Post Print Accessory Not Attached", hides: false },
                { tag: "another fault", error: "Low Power Error", hides: true }
            ];
        }

        function test_doingWhatItSaysHidesNoInstruction(row) {
            createTemporaryObject(cleaningPrinthead, screen);
            createTemporaryObject(message, screen, { title: KQMessagePresenter.titleOf(row.error) }).ask();
            compare(KQMessagePresenter.activeMessage, row.hides);
        }

        function test_everyStepOpensAndCloses() {
            const steps = createTemporaryObject(list, screen);
            compare(steps.model.map(row => row[1]), ["Cutter", "constructor"]);
            for (const [position, header] of [[0, "Clean Cutter"], [1, "constructor"]]) {
                steps.selected(position);
                const page = steps.dynamicItem(steps.keys[position]);
                verify(page.visible);
                compare(page.header, header);
                steps.handleBack();
                verify(!page.visible && steps.visible);
            }
            steps.handleBack();
            verify(!steps.visible);
        }

        function test_stepWithoutItsPageOpensTheGeneralOne() {
            const steps = createTemporaryObject(brokenList, screen);
            ignoreWarning(/Missing.qml/);
            ignoreWarning(/not ready/);
            steps.selected(0);
            verify(steps.dynamicItem("CleanCutter").visible);
        }

        function test_whatEndsTheCleaning_data() {
            return [
                { tag: "Home", runs: true, end: page => {
                    page.parent = null;
                    page.destroy();
                } },
                { tag: "opened printhead", runs: true, end: () => Printer.set("FirmwareDriver/Error/HeadOpenError", true) },
                { tag: "Back before the printer's answer", runs: false, end: page => page.handleBack() }
            ];
        }

        function test_whatEndsTheCleaning(row) {
            const page = createTemporaryObject(cleaningPrinthead, screen);
            Printer.set("FirmwareDriver/Error/HeadOpenError", true);
            mouseClick(findChild(page, "button"));
            verify(!Printer.get(general + "EnterCleaningMode"));
            Printer.set("FirmwareDriver/Error/HeadOpenError", false);
            mouseClick(findChild(page, "button"));
            verify(Printer.get(general + "EnterCleaningMode"));
            Printer.set(general + "CleaningMode", row.runs);
            row.end(page);
            tryVerify(() => Printer.get(general + "ExitCleaningMode"));
        }

        function test_leavingEndsOnlyACleaning_data() {
            return [{ tag: "nothing begun", runs: false }, { tag: "begun by another program", runs: true }];
        }

        function test_leavingEndsOnlyACleaning(row) {
            const page = createTemporaryObject(cleaningPrinthead, screen);
            Printer.set(general + "CleaningMode", row.runs);
            page.handleBack();
            compare(Printer.get(general + "ExitCleaningMode") === true, row.runs);
        }

        function test_printerLetsGoOnlyOfTheUser_data() {
            const ways = [
                { tag: "Done", leave: page => mouseClick(findChild(page, "button")), ends: true },
                { tag: "Back", leave: page => page.handleBack(), ends: true },
                { tag: "closed by something else", leave: page => page.close(), ends: false },
                { tag: "end of the screen", leave: page => page.destroy(), ends: false }
            ];
            const steps = [
                { tag: "cutter", page: replacingCutter, isHeld: () => Printer.sent(general + "EnterCutterRepairMode") === true },
                { tag: "load position", page: replacingTarp, isHeld: () => Printer.get(general + "LoadLabels") }
            ];
            return [].concat(...steps.map(step => ways.map(way => ({ tag: `${step.tag}, ${way.tag}`, step, way }))));
        }

        function test_printerLetsGoOnlyOfTheUser(row) {
            const page = createTemporaryObject(row.step.page, screen);
            verify(row.step.isHeld());
            compare(KCSettings.holdingPage, page);
            Printer.set(general + "EnterCutterRepairMode", true);
            row.way.leave(page);
            tryCompare(KCSettings, "holdingPage", null);
            compare(row.step.isHeld(), !row.way.ends);
            verify(!KCSettings.doNotShowManualSetupWizard);
        }

        function test_handsGoInOnceThePrinterHoldsStill_data() {
            return [{ tag: "CleanCutter", says: "Unlatch" }, { tag: "ReplaceCutter", says: "Loosen" }, { tag: "ReplacePlatenRoller", says: "Unfasten" }];
        }

        function test_handsGoInOnceThePrinterHoldsStill(row) {
            const repairMode = general + "EnterCutterRepairMode";
            const steps = createTemporaryObject(list, screen, { keys: [row.tag], generalPage: "qrc:/Settings/Maintenance/DefaultReplacementProcedurePage.qml" });
            steps.selected(0);
            const page = steps.dynamicItem(row.tag);
            compare(Printer.sent(repairMode), true);
            verify(page.bodyText.includes("not safe") && !page.btnEnabled);
            Printer.set(repairMode, true);
            verify(page.bodyText.includes(row.says) && page.btnEnabled);
            page.handleBack();
            tryVerify(() => Printer.sent(repairMode) === false);
        }

        function test_cleaningAPartHoldsNothing() {
            KQFeatures.present = [KCFeatures.haldenMediaSupport];
            const page = createTemporaryObject(cleaningPart, screen, { objectName: "CleanGapSensor" });
            verify(page.bodyText.includes("Remove supply"));
            compare([Printer.sent("FirmwareDriver/TrackOperation/RequestMotionSuspension"), KCSettings.holdingPage], [undefined, null]);
        }

        function test_inkPagesCloseAtTheEnd_data() {
            return [
                { tag: "clean", page: cleaningInk, asks: "PrintheadControlSubSystem/CleanPrinthead", ends: "PrintMaintenance/CleanPrintheadsSuccessful" },
                { tag: "fatal error", page: cleaningInk, asks: "PrintheadControlSubSystem/CleanPrinthead", ends: "Error/FatalError" },
                { tag: "aligned", page: aligningInk, asks: "CalibrationRoutine/AutoAlignPrintheads", ends: "Calibration/AutoAlignComplete" },
                { tag: "not aligned", page: aligningInk, asks: "CalibrationRoutine/AutoAlignPrintheads", ends: "Error/AutoAlignProcessError" }
            ];
        }

        function test_inkPagesCloseAtTheEnd(row) {
            const page = createTemporaryObject(row.page, screen);
            tryVerify(() => Printer.get("FirmwareDriver/" + row.asks));
            verify(page.visible);
            Printer.set("FirmwareDriver/" + row.ends, true);
            verify(!page.visible);
        }

        function test_nothingIsAlignedWhenThePrinterForbidsIt() {
            Printer.set("FirmwareDriver/General/DisableAutoAlign", true);
            const page = createTemporaryObject(aligningInk, screen);
            tryCompare(page, "visible", false);
            verify(KQGeneralInterface.autoAlignUserNotReady);
            verify(!Printer.get("FirmwareDriver/CalibrationRoutine/AutoAlignPrintheads"));
        }
    }
}
