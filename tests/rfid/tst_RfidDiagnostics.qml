import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    // What the title of "Diagnostics" leaves.
    Item {
        id: area
        anchors { fill: parent; topMargin: KCStyle.titleBarHeight }
    }

    PageTest {
        name: "RfidDiagnostics"

        readonly property string encoder: "FirmwareDriver/RfidEncoderOperations/"
        readonly property string suspend: "FirmwareDriver/TrackOperation/RequestMotionSuspension"
        readonly property string job: "FirmwareDriver/PrintOperations/HasProcessingJob"

        function prepare() {
            KQFeatures.present = [KCFeatures.rfidEncoderSupport, KCFeatures.haldenMediaSupport];
            KQRfidInterface.rfidAntennaPosition = 3;
        }

        function open() {
            const view = createTemporaryObject(Qt.createComponent("qrc:/Settings/Diagnostics/RfidView.qml"), area);
            waitForRendering(view);
            return view;
        }

        function openBank(view, bank) {
            view.selected(bank);
            const page = view.dynamicItem(view.viewMemoryBankPage);
            waitForRendering(page);
            return page;
        }

        function test_printerIsGivenBack_data() {
            return ["handleBack", "handleHome", "forget", "destroy"].map(way => ({ tag: way, way: way }));
        }

        function test_printerIsGivenBack(row) {
            const view = open();
            touchText(view, "Antenna Position");
            touchText(view, "Bottom");
            compare(view.handleBack(), false);
            compare(KQRfidInterface.rfidAntennaPosition, 2);
            openBank(view, DiagnosticsSettings.memoryBankEPC);
            compare([Printer.get(suspend), KQRfidInterface.rfidEncodingInDiagnosticsMode], [true, true]);
            if (row.way === "handleBack") {
                compare(view.handleBack(), false);
                compare([Printer.get(suspend), KQRfidInterface.rfidEncodingInDiagnosticsMode], [true, false]);
            }
            view[row.way]();
            tryCompare(KQRfidInterface, "rfidAntennaPosition", 3);
            compare([Printer.get(suspend), KQRfidInterface.rfidEncodingInDiagnosticsMode], [false, false]);
        }

        function test_everyActionHasItsCommand_data() {
            const rows = [];
            for (const bank in DiagnosticsSettings.banks)
                for (const action of DiagnosticsSettings.actions)
                    rows.push({ tag: DiagnosticsSettings.banks[bank].name + ", " + action.verb, bank: Number(bank), action: action });
            return rows;
        }

        function test_everyActionHasItsCommand(row) {
            KQRfidInterface[DiagnosticsSettings.banks[row.bank].data] = "00";
            const page = openBank(open(), row.bank);
            const button = findText(page, row.action.text);
            const {memoryBankTagId, memoryKillPassword} = DiagnosticsSettings;
            compare(button !== null, row.action.verb === "Read" || (row.action.verb === "KillTag" ? row.bank === memoryKillPassword : row.bank !== memoryBankTagId));
            if (!button)
                return;
            touchText(page, row.action.text);
            if (row.action.verb === "Read") {
                compare(Printer.get(encoder + "TriggerUhfTidRead"), true);
                return;
            }
            verify(KQMessagePresenter.message !== "");
            answer("Yes");
            const commands = {
                [DiagnosticsSettings.memoryBankEPC]: ["EPCWrite", "LockEpc", "UnlockEpc", "PermLockEpc", "PermWriteEpc"],
                [DiagnosticsSettings.memoryBankUser]: ["UserMemoryWrite", "LockMem", "UnlockMem", "PermLockMem", "PermWriteMem"],
                [DiagnosticsSettings.memoryAccessPassword]: ["AccessPwdWrite", "LockAccess", "UnlockAccess", "PermLockAccess", "PermWriteAccess"],
                [DiagnosticsSettings.memoryKillPassword]: ["KillPwdWrite", "LockKill", "UnlockKill", "PermLockKill", "PermWriteKill", "KillTag"]
            };
            const command = commands[row.bank][["Write", "Lock", "Unlock", "Permalock", "Permawrite", "KillTag"].indexOf(row.action.verb)];
            compare(Printer.get(encoder + "TriggerUhf" + command), true);
        }

        function test_tagIsKilledOnlyAfterYes() {
            const page = openBank(open(), DiagnosticsSettings.memoryKillPassword);
            const button = findText(page, "Kill Tag");
            touch(button);
            touch(button);
            compare(KQMessagePresenter.message, "This will permanently disable the tag. Are you sure you want to kill the tag?");
            answer("No");
            verify(!KQMessagePresenter.activeMessage);
            compare(Printer.get(encoder + "TriggerUhfKillTag"), undefined);
            // The page goes under the question.
            mouseClick(button);
            page.close();
            answer("Yes");
            compare(Printer.get(encoder + "TriggerUhfKillTag"), undefined);
        }

        function test_writeSendsWhatWasAsked() {
            KQRfidInterface.rfidEPCData = "ABCD";
            const page = openBank(open(), DiagnosticsSettings.memoryBankEPC);
            touchText(page, "Write");
            compare(KQMessagePresenter.message, "\"Write\" data: \"ABCD\" to the memory: \"Electronic Product Code (EPC)\"?");
            // A late answer to "Read".
            Printer.set(encoder + "UhfEPCReadWriteData", "0000");
            answer("Yes");
            compare(Printer.get(encoder + "UhfEPCReadWriteData"), "ABCD");
        }

        function test_memoryThatWasNeverReadIsNotWritten() {
            KQRfidInterface.rfidEPCData = "Unknown";
            touchText(openBank(open(), DiagnosticsSettings.memoryBankEPC), "Write");
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_keypadTakesWhatFits_data() {
            const {memoryBankEPC, memoryBankTagId, memoryAccessPassword} = DiagnosticsSettings;
            return [
                { tag: "EPC", bank: memoryBankEPC, text: "a1B2", value: "rfidEPCData", stored: "a1B2" },
                { tag: "odd EPC", bank: memoryBankEPC, text: "a1B", value: "rfidEPCData", stored: "00", reason: "Odd number of digits" },
                { tag: "no digit", bank: memoryBankEPC, text: "12G4", value: "rfidEPCData", stored: "00", reason: "Only 0-9, a-f, A-F" },
                { tag: "odd password", bank: memoryAccessPassword, text: "123", value: "rfidAccessPwdData", stored: "123" },
                { tag: "long password", bank: memoryAccessPassword, text: "123456789", value: "rfidAccessPwdData", stored: "12345678" },
                { tag: "identifier", bank: memoryBankTagId, text: "12", value: "rfidTIDData", stored: "00", reason: "Nothing entered" }
            ];
        }

        function test_keypadTakesWhatFits(row) {
            KQRfidInterface[row.value] = "00";
            const page = openBank(open(), row.bank);
            const keypad = findChild(page, "keypad");
            mouseClick(findChild(page, row.bank === DiagnosticsSettings.memoryAccessPassword ? "password" : "data"), 30, 20);
            verify(keypad.visible);
            for (const key of row.text)
                keyClick(key);
            if (row.reason)
                compare(keypad.enterOffReason, row.reason);
            keypad.enter();
            compare([KQRfidInterface[row.value], keypad.visible], [row.stored, row.reason !== undefined]);
            keypad.close();
        }

        function test_stateIsCleared() {
            const page = openBank(open(), DiagnosticsSettings.memoryBankTagId);
            Printer.set(encoder + "RfidEncoderErrorCode", 32);
            const state = findChild(page, "state");
            verify(state.text.includes("No tag(s) found"));
            mouseClick(findChild(page, "clearState"));
            compare(state.message, "");
        }

        function test_everyStateIsReadWhole_data() {
            return ["english", "german"].map((language, index) => ({ tag: language, index: index }));
        }

        function test_everyStateIsReadWhole(row) {
            KQLanguageSupport.currentLanguageIndex = row.index;
            const page = openBank(open(), DiagnosticsSettings.memoryBankUser);
            const state = findChild(page, "state");
            for (let code = 0; code <= 5002; ++code) {
                if (KQRfidInterface.getRfidErrorMessage(code).endsWith(code))
                    continue; // without a text of its own
                KQRfidInterface.rfidEncoderErrorCode = code;
                verify(!state.truncated, state.message);
            }
            verify(findChild(page, "data").height >= KCStyle.touchTargetDimensionsMin);
            const password = findChild(page, "password");
            verify(password.mapToItem(page, 0, password.height).y <= state.mapToItem(page, 0, 0).y);
        }

        function test_readTagsAreShown() {
            const view = open();
            view.selected(DiagnosticsSettings.readAndShow);
            const page = view.dynamicItem(view.readAndShowPage);
            waitForRendering(page);
            verify(KQRfidInterface.rfidEncodingInDiagnosticsMode);
            KQRfidReadShowInterface.readAndShowNumOfRecords = 0;
            mouseClick(findChild(page, "play"));
            verify(KQRfidReadShowInterface.rfidReadAndShowInProgress && findChild(page, "busy").visible);
            KQRfidReadShowInterface.readAndShowNumOfRecords = 999;
            KQRfidReadShowInterface.rfidReadAndShowInProgress = false;
            verify(page.dynamicItemVisible("LastReadDataPage"));
            compare(view.handleBack(), false);
            verify(page.visible && !page.dynamicItemVisible("LastReadDataPage"));
            const rows = findChild(page, "rows");
            verify(findChild(page, "play").y >= rows.y + rows.contentHeight);
            KQRfidReadShowInterface.readAndShowNumOfRecords = 0;
        }

        function test_playIsRefused() {
            const page = createTemporaryObject(Qt.createComponent("qrc:/Settings/Diagnostics/RfidViewReadAndShow.qml"), screen);
            verify(!findChild(page, "refusal").visible);
            Printer.set(job, true);
            verify(findChild(page, "refusal").visible && !findChild(page, "play").enabled);
        }
    }
}
