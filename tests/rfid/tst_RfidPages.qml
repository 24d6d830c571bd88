import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    PageTest {
        name: "RfidPages"

        readonly property string encoder: "FirmwareDriver/RfidEncoderOperations/"
        readonly property string labels: "FirmwareDriver/SubstratePrinterProperties/"
        readonly property string suspend: "FirmwareDriver/TrackOperation/RequestMotionSuspension"

        function prepare() {
            KQFeatures.present = [KCFeatures.rfidEncoderSupport, KCFeatures.haldenMediaSupport];
            Printer.set(labels + "SubstrateMode", KQHaldenMediaInterface.mediaModeManual());
            Printer.set(labels + "ManualLabelIsRfidMedia", true);
            Printer.set("FirmwareDriver/Gpio/GpioInterlock", true);
        }

        function open(page) {
            const shown = createTemporaryObject(Qt.createComponent(`qrc:/Settings/${page}.qml`), screen);
            waitForRendering(shown);
            return shown;
        }

        function touchSwitch(menu, tag) {
            const list = findChild(menu, "rows");
            list.positionViewAtEnd();
            tryVerify(() => findChild(list, tag));
            mouseClick(findChild(list, tag));
        }

        function test_overrideIsConfirmed_data() {
            return [
                { tag: "cancelled", button: "Cancel", isOn: false },
                { tag: "confirmed", button: "Confirm", isOn: true },
                { tag: "other labels meanwhile", labels: "mediaModeSmart", button: "Confirm", isOn: false }
            ];
        }

        function test_overrideIsConfirmed(row) {
            const menu = open("RfidEncoderMenu");
            const tag = RfidEncoderSettings.rfidEncoderManualOverrideEnabledTag;
            touchSwitch(menu, tag);
            verify(!KQRfidInterface.rfidEncoderManualOverrideEnabled);
            if (row.labels)
                Printer.set(labels + "SubstrateMode", KQHaldenMediaInterface[row.labels]());
            answer(row.button);
            verify(!KQMessagePresenter.activeMessage);
            compare([KQRfidInterface.rfidEncoderManualOverrideEnabled, menu.dynamicItemVisible(menu.manualOverride)], [row.isOn, row.isOn]);
            if (row.button === "Cancel")
                verify(!findChild(findChild(menu, "rows"), tag).isOn);
        }

        function test_switchGoesBackWithoutLabels() {
            Printer.set(labels + "SubstrateMode", 0);
            const menu = open("RfidEncoderMenu");
            touchSwitch(menu, RfidEncoderSettings.writeOnceRfidTag);
            verify(!findChild(findChild(menu, "rows"), RfidEncoderSettings.writeOnceRfidTag).isOn);
        }

        function test_withoutRfidOnlyTheSwitchWorks() {
            const menu = open("RfidEncoderMenu");
            const toggle = findChild(menu, "RfidEncoderMenuSwitchButton");
            mouseClick(toggle);
            answer("Cancel");
            verify(toggle.isOn && KQRfidInterface.manualLabelIsRfidMedia);
            mouseClick(toggle);
            answer("Confirm");
            verify(!KQRfidInterface.manualLabelIsRfidMedia);
            touchText(menu, "Retry Settings");
            verify(!menu.dynamicItemVisible("RetrySettingsPage"));
            mouseClick(toggle);
            touchText(menu, "Retry Settings");
            verify(menu.dynamicItemVisible("RetrySettingsPage"));
        }

        function test_resetFollowsLabels_data() {
            return [{ tag: "smart", mode: "mediaModeSmart", power: 3 }, { tag: "manual", mode: "mediaModeManual", power: 4 }, { tag: "none", power: 9 }];
        }

        function test_resetFollowsLabels(row) {
            Printer.set(labels + "SubstrateMode", row.mode ? KQHaldenMediaInterface[row.mode]() : 0);
            KQRfidInterface.recommendedPrimaryTxPower = 3;
            KQRfidInterface.manualRecommendedPrimaryTxPower = 4;
            KQRfidInterface.rfidTxPower = 9;
            const menu = open("RfidEncoderMenu");
            menu.selected(RfidEncoderSettings.resetToTalvoDefaults);
            answer("Confirm");
            compare(KQRfidInterface.rfidTxPower, row.power);
        }

        function test_leavingStores_data() {
            return [
                { tag: "front antenna is only seen", row: "Antenna Position", property: "RfidEncoderPrimaryAntennaNumber", start: 1, stored: 1 },
                { tag: "antenna", row: "Antenna Position", property: "RfidEncoderPrimaryAntennaNumber", start: 3, steps: ["plus"], stored: 2 },
                { tag: "power", row: "Write Power", property: "RfidEncoderPrimaryAntennaTxPower", start: 10, steps: ["minus"], stored: 11 },
                { tag: "power at its end", row: "Read Power", property: "RfidEncoderPrimaryAntennaRxPower", start: 1, steps: ["plus", "plus"], stored: 0 },
                { tag: "offset", row: "Tag Offset", property: "RfidEncoderPrimaryAntennaTagOffset", start: 125, steps: ["up"], stored: 135 }
            ];
        }

        function test_leavingStores(row) {
            Printer.set(encoder + row.property, row.start);
            const menu = open("RfidAntennaSettingsMenu");
            touchText(menu, row.row);
            press(menu, row.steps ?? []);
            compare(Printer.get(encoder + "RefreshRfidEncoderPrintFlow"), undefined);
            menu.handleHome();
            compare([Printer.get(encoder + row.property), Printer.get(encoder + "RefreshRfidEncoderPrintFlow")], [row.stored, true]);
        }

        function test_offsetKeypadHasLimits_data() {
            return [
                { tag: "lowest", text: "-1.00", stored: -1000 },
                { tag: "too low", text: "-1.01", stored: 50 },
                { tag: "highest", text: "10", stored: 10000 },
                { tag: "too high", text: "10.01", stored: 50 },
                { tag: "highest in mm", mm: true, text: "254", stored: 10000 },
                { tag: "no number", text: "1-2", stored: 50 }
            ];
        }

        function test_offsetKeypadHasLimits(row) {
            KQDisplayPreferences.measurementUnit = row.mm ? KCEnums.milliMeters : KCEnums.inches;
            PrinterAccessoryModeSettings.activeOffsetAdjustment = PrinterAccessoryModeSettings.rfidTagOffset;
            KQRfidInterface.rfidTagOffsetMils = 50;
            const page = open("RfidOffsetAdjustment");
            const keypad = findChild(page, "keypad");
            page.offsetClicked("Y");
            keypad.setInputText(row.text);
            keypad.enter();
            keypad.close();
            page.close();
            compare(KQRfidInterface.rfidTagOffsetMils, row.stored);
        }

        function test_viewReadsWhilePrinterStands() {
            const page = open("RfidViewTagData");
            tryVerify(() => Printer.get(encoder + "TriggerUhfTidRead") === true, 1000);
            compare([Printer.get(suspend), KCSettings.doNotShowManualSetupWizard], [true, true]);
            Printer.set(encoder + "ProcessingRfidAdhocRequest", true);
            page.close();
            compare([Printer.get(suspend), KCSettings.doNotShowManualSetupWizard], [false, false]);
        }

        function test_viewFeedsOnlyWithClosedPrinthead() {
            const feed = findChild(open("RfidViewTagData"), "feed");
            Printer.set("FirmwareDriver/Gpio/GpioInterlock", false);
            touch(feed);
            verify(!Printer.sent("FirmwareDriver/General/FeedLabel"));
            Printer.set("FirmwareDriver/Gpio/GpioInterlock", true);
            touch(feed);
            verify(Printer.sent("FirmwareDriver/General/FeedLabel"));
        }

        function test_countersBeginWithLifetime() {
            Printer.set("FirmwareDriver/AnalyticsLifetime/RfidLifetimeGoodTagsCount", 7);
            KQRfidInterface.rfidSessionGoodTagsCount = 3;
            KQRfidInterface.rfidSessionBadTagsCount = 1;
            const page = open("RfidViewCounters");
            const reset = findChild(page, "resetCounts");
            verify(findText(page, "7") && !reset.visible);
            touchText(page, "Session");
            verify(findText(page, "4"));
            touch(reset);
            compare([KQRfidInterface.rfidSessionGoodTagsCount, KQRfidInterface.rfidSessionBadTagsCount], [0, 0]);
            verify(!findText(page, "4") && reset.visible);
            page.close();
            page.visible = true;
            verify(findText(page, "7"));
        }

        function test_calibrationEndsWithSuccess() {
            const state = "FirmwareDriver/CalibrationRoutine/RfidEncoderTxPowerCalibrationState";
            KQFeatures.present = KQFeatures.present.filter(feature => feature !== KCFeatures.haldenMediaSupport);
            const page = open("RfidTxPowerCalibration");
            Printer.set("FirmwareDriver/Error/HeadOpenError", true);
            touchText(page, "Next");
            verify(!Printer.get(encoder + "PerformRfidEncoderUserCalibration"));
            Printer.set("FirmwareDriver/Error/HeadOpenError", false);
            touchText(page, "Next");
            compare(Printer.get(encoder + "PerformRfidEncoderUserCalibration"), true);
            Printer.set(state, KQRfidInterface.calibrationStateInProgress());
            // Left, it goes on.
            page.close();
            Printer.set(state, KQRfidInterface.calibrationStateSuccess());
            page.visible = true;
            verify(findText(page, "Next"));
            Printer.set(state, KQRfidInterface.calibrationStateInProgress());
            Printer.set(state, KQRfidInterface.calibrationStateSuccess());
            verify(findText(page, "Done"));
        }

        function test_nothingMovesUnderHandsOrInAJob_data() {
            return [
                { tag: "feed", page: "TitleComponents/RfidViewFeedButton", button: page => page },
                { tag: "calibration", page: "RfidTxPowerCalibration", button: page => findChild(page, "right") },
                { tag: "verification", page: "RfidManualOverrideHandler", asks: true, button: page => {
                    page.currentState = page.stateVerification;
                    return findText(page, "Verify");
                } },
                { tag: "tag", page: "Diagnostics/RfidMemoryBank", asks: true, button: page => findText(page, "Lock") }
            ];
        }

        function test_nothingMovesUnderHandsOrInAJob(row) {
            const status = "FirmwareDriver/PrintOperations/PrintJobStatus";
            const headOpen = "FirmwareDriver/Error/HeadOpenError";
            KQFeatures.present = [KCFeatures.rfidEncoderSupport, KCFeatures.spooledPrintManager];
            const button = row.button(open(row.page));
            Printer.set(headOpen, true);
            compare(button.enabled, row.asks ?? false);
            Printer.set(headOpen, false);
            verify(button.enabled);
            Printer.spool(1);
            tryVerify(() => KCCurrentJob.exists);
            Printer.set(status, "Printing");
            verify(!button.enabled);
            Printer.set(status, "Print Paused");
            verify(button.enabled);
            Printer.spool(0);
            tryVerify(() => !KCCurrentJob.exists);
        }

        function test_calibrationTellsItsFailureOnAnyPage() {
            const state = "FirmwareDriver/CalibrationRoutine/RfidEncoderTxPowerCalibrationState";
            const page = open("RfidTxPowerCalibration");
            touchText(page, "Next");
            page.destroy();
            Printer.set(state, KQRfidInterface.calibrationStateTopAntennaFailed());
            verify(KQMessagePresenter.message.endsWith("Antenna Position: Top"));
            answer("OK");
            // It is known by now.
            open("RfidTxPowerCalibration");
            verify(!KQMessagePresenter.activeMessage);
        }

        function test_verificationStopsAtOnce_data() {
            return [
                { tag: "confirmed", end: () => answer("Confirm"), verifies: false },
                { tag: "cancelled", end: () => answer("Cancel"), verifies: true },
                { tag: "page taken away", end: menu => menu.destroy(), verifies: true }
            ];
        }

        function test_verificationStopsAtOnce(row) {
            KQRfidInterface.verifyWrittenEpcUserData = true;
            const menu = open("RfidRetrySettingsMenu");
            touchSwitch(menu, RfidEncoderSettings.verifyWrittenEpcTag);
            verify(!KQRfidInterface.verifyWrittenEpcUserData);
            row.end(menu);
            tryVerify(() => !KQMessagePresenter.activeMessage);
            compare(KQRfidInterface.verifyWrittenEpcUserData, row.verifies);
        }

        function test_choiceIsStoredAtOnce_data() {
            return [
                { tag: "retry mode", page: "RfidRetryModeSettings", touch: "Release", property: encoder + "RfidEncodingInReleaseMode", stored: true },
                { tag: "bad tags", page: "RfidMarkBadTags", touch: "Enabled", property: encoder + "RfidErrorPrintEnable", stored: true },
                { tag: "action", page: "RfidEncodeActionSettings", touch: "Print-Encode-Print", property: encoder + "RfidUhfPrintEncodePrintFlowEnabled", stored: true },
                { tag: "tag type", page: "RfidTagTypeSettings", touch: "On-Metal", property: labels + "SubstrateRfidManualMediaTypeIsOnMetal", stored: true }
            ];
        }

        function test_choiceIsStoredAtOnce(row) {
            Printer.set(encoder + "RfidUhfPrintEncodePrintSupported", true);
            touchText(open(row.page), row.touch);
            compare(Printer.get(row.property), row.stored);
        }

        function test_logRecordsWhatIsChosen() {
            const menu = open("RfidLogSettingsMenu");
            touchText(menu, "Data To Record");
            touchText(menu, "EPC and TID");
            compare(KQRfidInterface.rfidLogMode, 2);
            menu.handleBack();
            verify(menu.visible && findText(menu, "EPC and TID"));
        }
    }
}
