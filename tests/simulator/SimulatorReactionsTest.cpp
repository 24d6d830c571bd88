/*
 * Sets properties on a simulated printer and checks which changes are told afterwards, in what
 * order and with which values. One table of commands serves two tests, one where the commands
 * succeed and one where they are refused; both hand their rows to Compare, which follows the
 * properties concerned, chooses the outcome, sets the trigger and reads the changes. The remaining
 * tests cover what depends on earlier steps, such as a tag's locks, the wireless networks or a
 * refused address. Each test starts its own printer, so nothing carries over between them. A
 * listener has to follow its properties before the command is given, or it may miss the first
 * changes.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/CryptoOperations.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <optional>

using namespace ComponentIdentifiers;
using namespace PropertyGroups;
using namespace PropertyNames;

using Change = ServiceClient::Change;
using Changes = std::vector<Change>;

/// A change in the printer's firmware.
static Change Is(const std::string &group, const std::string &name, const std::string &value) {
    return {FirmwareDriver, group, name, value};
}

/// What everybody hears after a property was set.
struct Reaction {
    Change trigger;
    // In the order in which they have to be told.
    Changes success;
    // No list and an empty list differ: without one the printer turns the set down, with an empty
    // one it accepts the set and then tells nothing.
    std::optional<Changes> failure; ///< none: the set is refused
};
// Lets the test table store a Reaction in a column and QFETCH take it out again.
Q_DECLARE_METATYPE(Reaction)

class SimulatorReactionsTest : public QObject {
    Q_OBJECT

    static void AddRows() {
        QTest::addColumn<Reaction>("reaction");
        // A row without a third argument stands for a command whose set is itself refused. The
        // label is the trigger's name alone, without its group, so the names have to differ
        // between rows.
        const auto row = [](const Change &trigger, const Changes &success,
                            const std::optional<Changes> &failure = {}) {
            QTest::newRow(trigger.name.c_str()) << Reaction{trigger, success, failure};
        };

        // Both flags rise before either falls. A failed feed runs through the same four changes
        // and reports its error only at the end.
        row(Is(General, FeedLabel, "true"),
            {Is(General, IsFeedCutInProgress, "true"), Is(General, UserFeedActive, "true"),
             Is(General, IsFeedCutInProgress, "false"), Is(General, UserFeedActive, "false")},
            Changes{Is(General, IsFeedCutInProgress, "true"), Is(General, UserFeedActive, "true"),
                    Is(General, IsFeedCutInProgress, "false"), Is(General, UserFeedActive, "false"),
                    Is(Error, MediaNotLoadedError, "true")});
        // The counter follows once the cut is over. No failure is given, so this set can be
        // refused outright.
        row(Is(PrintOperations, MoveToCutPositionAndCut, "true"),
            {Is(General, UserCutActive, "true"), Is(General, UserCutActive, "false"),
             Is(General, LifeTimeCuts, "641")});
        // On failure the set is accepted, but no new sensor value arrives.
        row(Is(General, TriggerAdcValueRefresh, "true"), {Is(Sensors, GapSensor, "1207")},
            Changes{});
        row(Is(General, PeelLabelDetectorTest, "true"),
            {Is(General, PeelLabelTakenTofSensorBlocked, "true"),
             Is(General, PeelLabelTakenTofSensorBlocked, "false")},
            Changes{});
        row(Is(PrintheadControlSubSystem, CleanPrinthead, "true"),
            {Is(PrintMaintenance, CleanPrintheadsSuccessful, "true")},
            Changes{Is(Error, FatalError, "true")});
        // A failed preparation stops at state 1 and never reaches 3.
        row(Is(AccessoryProperties, OperationModeInPeelAccessory, "2"),
            {Is(AccessoryProperties, AccessoryPreparingState, "1"),
             Is(AccessoryProperties, AccessoryPreparingState, "3")},
            Changes{Is(AccessoryProperties, AccessoryPreparingState, "1")});
        // The same reaction as in the row before, though the trigger belongs to another component:
        // the changes still come from the firmware.
        row({JobHandler, PrintOperations, UserPostPrintOperation, "cut"},
            {Is(AccessoryProperties, AccessoryPreparingState, "1"),
             Is(AccessoryProperties, AccessoryPreparingState, "3")},
            Changes{Is(AccessoryProperties, AccessoryPreparingState, "1")});

        // One error changes properties in three groups. The trigger is not in the list, so its own
        // change is not followed.
        row(Is(Error, HeadOpenError, "true"),
            {Is(General, HeadOpen, "true"), Is(Gpio, GpioInterlock, "false"),
             Is(Error, MediaDetectionInvalid, "true")});
        // Ending the suspension lets the detection run: it is told as invalid first and as valid
        // afterwards.
        row(Is(PrintOperations, SuspendMediaDetection, "false"),
            {Is(Error, MediaDetectionInvalid, "true"), Is(Error, MediaDetectionInvalid, "false")});
        row(Is(TrackOperation, RequestMotionSuspension, "true"),
            {Is(TrackOperation, MotionSuspended, "true")}, Changes{});
        // Here the trigger is itself followed, so its new value comes first. On success it returns
        // to 0 once the sensor position has taken the 12 over; on failure it keeps the 12.
        row(Is(PrintOperations, HaldenMediaSensorPositioningAdjustment, "12"),
            {Is(PrintOperations, HaldenMediaSensorPositioningAdjustment, "12"),
             Is(PrintOperations, HaldenDieCutLabelSensorPosition, "12"),
             Is(PrintOperations, HaldenMediaSensorPositioningAdjustment, "0")},
            Changes{Is(PrintOperations, HaldenMediaSensorPositioningAdjustment, "12")});
        // The printer is ready again before the feed is told as finished. On failure the error
        // takes the place of that readiness, and the feed still ends.
        row(Is(PrintOperations, PerformHaldenMediaDimensionCalibration, "true"),
            {Is(PrintOperations, ReadyForHaldenPrinting, "false"),
             Is(General, IsFeedCutInProgress, "true"),
             Is(PrintOperations, ReadyForHaldenPrinting, "true"),
             Is(General, IsFeedCutInProgress, "false")},
            Changes{Is(PrintOperations, ReadyForHaldenPrinting, "false"),
                    Is(General, IsFeedCutInProgress, "true"),
                    Is(Error, FailureCalibratingLabelsError, "true"),
                    Is(General, IsFeedCutInProgress, "false")});

        // State 1 means running; 3 is the good end and 2 the bad one.
        row(Is(CalibrationRoutine, PerformCutterDistanceCalibration, "true"),
            {Is(CalibrationRoutine, CutterDistanceCalibrationState, "1"),
             Is(CalibrationRoutine, CutterDistanceCalibrationState, "3")},
            Changes{Is(CalibrationRoutine, CutterDistanceCalibrationState, "1"),
                    Is(CalibrationRoutine, CutterDistanceCalibrationState, "2")});
        // Done only says that the calibration is over. Whether it worked shows in the intensity
        // being told as valid, which is absent on failure.
        row(Is(CalibrationRoutine, CalibrateLeadingEdgeSensor, "true"),
            {Is(CalibrationRoutine, LeadingEdgeCalibratedSaturatedIntensityValid, "true"),
             Is(CalibrationRoutine, LeadingEdgeSensorCalibrationDone, "true")},
            Changes{Is(CalibrationRoutine, LeadingEdgeSensorCalibrationDone, "true")});
        row(Is(CalibrationRoutine, ManualModeSensorCalibrationState, "3"),
            {Is(CalibrationRoutine, MediaSensorIntensityManualModeCalibrationDone, "3")},
            Changes{});
        row(Is(CalibrationRoutine, CalibratePlatenMoveDistance, "true"),
            {Is(CalibrationRoutine, PlatenMoveDistanceCalibrationDone, "true")},
            Changes{Is(Error, PlatenMoveDistanceCalibrationError, "true")});
        row(Is(Calibration, GapMediaSlipRateCalibrate, "true"),
            {Is(Calibration, GapMediaSlipRateCalibrationStatus, "1")},
            Changes{Is(Calibration, GapMediaSlipRateCalibrationStatus, "0")});

        // The flag for a running request encloses the result, so whoever waits for it to fall
        // finds the data or the error code already there.
        row(Is(RfidEncoderOperations, TriggerUhfEPCRead, "true"),
            {Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "true"),
             Is(RfidEncoderOperations, UhfEPCReadWriteData, "3034257BF7194E4000000001"),
             Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "false")},
            Changes{Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "true"),
                    Is(RfidEncoderOperations, RfidEncoderErrorCode, "16"),
                    Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "false")});
        row(Is(RfidEncoderOperations, UhfGetSetupInfo, "true"),
            {Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "true"),
             Is(RfidEncoderOperations, RfidGetSetupInfoResult, "1"),
             Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "false")},
            Changes{Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "true"),
                    Is(RfidEncoderOperations, RfidGetSetupInfoResult, "0"),
                    Is(RfidEncoderOperations, ProcessingRfidAdhocRequest, "false")});
        // Here progress and completion are told in different groups. Success tells Done before
        // state 4; failure ends in state 3 and never tells Done.
        row(Is(RfidEncoderOperations, PerformRfidEncoderUserCalibration, "true"),
            {Is(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, "1"),
             Is(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, "2"),
             Is(RfidEncoderOperations, RfidEncoderCalibrationDone, "true"),
             Is(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, "4")},
            Changes{Is(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, "1"),
                    Is(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, "2"),
                    Is(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, "3")});
        // Done comes in both cases. On failure there is no result, but recommended powers for
        // sending and receiving come first.
        row(Is(RfidEncoderOperations, PerformRfidManualOverrideVerification, "true"),
            {Is(RfidEncoderOperations, RfidManualOverrideVerificationResult, "true"),
             Is(RfidEncoderOperations, RfidManualOverrideVerificationDone, "true")},
            Changes{Is(RfidEncoderOperations, RfidManualOverrideRecommendedTxPower, "8"),
                    Is(RfidEncoderOperations, RfidManualOverrideRecommendedRxPower, "5"),
                    Is(RfidEncoderOperations, RfidManualOverrideVerificationDone, "true")});

        const auto wireless = [](const std::string &name, const std::string &value) {
            return Change{NetworkConfigManager, Adapterwlan0, name, value};
        };
        // Success drops the connection and builds it up again. On failure only the status is told,
        // and no loss of the connection.
        row(wireless(SubmitConfig, "true"),
            {wireless(IsConnected, "false"), wireless(IsConnected, "true")},
            Changes{wireless(SubmittedConfigStatus, "false")});
        // Set in the firmware, told by the network's component: the identifier becomes the host
        // name.
        row(Is(General, PrinterNetworkIdentifier, "shelf"),
            {{NetworkConfigManager, General, HostName, "shelf"}});
        // A failed scan completes as well, but with a count of 0. The count comes before the
        // completion, so it is valid by then.
        row(wireless(SubmitScan, "true"),
            {wireless(ScanComplete, "false"), wireless(WirelessNetworksDetectedCount, "6"),
             wireless(ScanComplete, "true")},
            Changes{wireless(ScanComplete, "false"), wireless(WirelessNetworksDetectedCount, "0"),
                    wireless(ScanComplete, "true")});
        row(wireless(EnableWirelessNetwork, "false"), {wireless(IsConnected, "false")}, Changes{});

        const auto upgrade = [](const std::string &name, const std::string &value) {
            return Change{UpgradeLauncher, UpgradeOperations, name, value};
        };
        // The steps lie between the two changes of the progress flag. Compare relies on that last
        // change as an end mark.
        row(upgrade(TriggerFirmwareUpgrade, "true"),
            {upgrade(UpgradeInProgress, "true"), upgrade(UpgradeCurrentStep, "1"),
             upgrade(UpgradeCurrentStep, "2"), upgrade(UpgradeCurrentStep, "3"),
             upgrade(UpgradeInProgress, "false")});
        // The request and the address in force are two properties; only the second is expected to
        // be told.
        row({BluetoothDriver, PropertyGroups::Bluetooth, SetBluetoothMacAddress,
             "02:03:04:05:06:07"},
            {{BluetoothDriver, PropertyGroups::Bluetooth, BluetoothMacAddress,
              "02:03:04:05:06:07"}});
    }

    static bool Set(PrinterService &printer, const Change &property) {
        return printer.Set(property.component, property.group, property.name, property.value);
    }

    // Runs one request on the tag and returns its error code, "0" for success.
    static QString TagResult(PrinterService &printer, const std::string &request) {
        // A made-up code is written first. If the request left the code alone, this one would come
        // back and match no expectation, whereas a leftover "0" would look like success.
        printer.Set(FirmwareDriver, RfidEncoderOperations, RfidEncoderErrorCode, "12345678");
        printer.Set(FirmwareDriver, RfidEncoderOperations, request, "true");
        // The code is read only after the request has ended.
        printer.WaitFor(FirmwareDriver, RfidEncoderOperations, ProcessingRfidAdhocRequest, "false");
        return printer.Get(FirmwareDriver, RfidEncoderOperations, RfidEncoderErrorCode);
    }

    // The outcome belongs to one command, so it has to be chosen before that command is set. A
    // QVERIFY in a helper like this one leaves only the helper, while the failure still counts for
    // the test.
    static void Choose(PrinterService &printer, const Change &command, const char *outcome) {
        QVERIFY(printer.SetOutcome(command.component, command.group, command.name, outcome));
    }

    /// Follows everything that the reaction may change and compares with what it ought to.
    static void Compare(PrinterService &printer, const Reaction &reaction, const char *outcome,
                        const Changes &expected) {
        const auto upgrade = [](const std::string &name, const std::string &value) {
            return Change{UpgradeLauncher, UpgradeOperations, name, value};
        };
        // The last change of an upgrade, used below to recognise that nothing more is to come.
        const Change end = upgrade(UpgradeInProgress, "false");
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        // Follows the changes of both outcomes, not just the expected ones; otherwise a failed
        // command that also told its success would go unnoticed. Many names occur more than once,
        // so following one again must not double its messages.
        for (const Changes &changes :
             {reaction.success, reaction.failure.value_or(Changes()), {end}})
            for (const Change &change : changes)
                QVERIFY(listener.Follow(change.component, change.group, change.name));
        Choose(printer, reaction.trigger, outcome);
        // The set itself fails in one case only: a refusal for a reaction without a failure list.
        // With an empty or filled list it is accepted and the failure shows in the changes.
        QCOMPARE(Set(printer, reaction.trigger),
                 outcome != std::string("refusal") || reaction.failure.has_value());
        // Comparing and reporting use the name and value only, for instance "HeadOpen = true";
        // component and group are left out.
        const auto text = [](const Change &change) {
            return QString::fromStdString(change.name + " = " + change.value);
        };
        // If no change comes, an empty one takes its place. It equals no expected change, so the
        // comparison fails with a readable text.
        const auto next = [&] { return listener.NextChange().value_or(Change()); };
        for (const Change &change : expected)
            QCOMPARE(text(next()), text(change));
        // A success is checked for the expected changes in their order, but not for further ones
        // after them.
        if (outcome == std::string("success"))
            return;
        // No other reaction takes as long as an upgrade: whatever else there is to tell comes
        // first.
        Choose(printer, upgrade(TriggerFirmwareUpgrade, "true"), "success");
        // The upgrade's own outcome is set to success just before, which matters when the upgrade
        // was the refused trigger.
        QVERIFY(Set(printer, upgrade(TriggerFirmwareUpgrade, "true")));
        // Reads on until the upgrade ends. Anything from another component is a change that should
        // not have been told. A missing message has an empty component and so ends the loop with a
        // failure instead of running on.
        for (Change told = next(); told != end; told = next())
            QVERIFY2(told.component == UpgradeLauncher, qPrintable(text(told)));
    }

private slots:
    void CommandsAreObeyed_data() { AddRows(); }

    void CommandsAreObeyed() {
        QFETCH(Reaction, reaction);
        PrinterService printer;
        Compare(printer, reaction, "success", reaction.success);
    }

    // The same table as for the successes; only the column of the Reaction that is compared
    // differs.
    void FailuresAreReported_data() { AddRows(); }

    void FailuresAreReported() {
        QFETCH(Reaction, reaction);
        PrinterService printer;
        // Commands that are refused outright are expected to tell nothing, just like those with an
        // empty list.
        Compare(printer, reaction, "refusal", reaction.failure.value_or(Changes()));
    }

    void SilentCommandTellsNothing() {
        PrinterService printer;
        const Change feed = Is(General, FeedLabel, "true");
        // The change listed as success serves only to have Compare follow it; the empty list at
        // the end is what is expected. The set is still accepted, as only a refusal can make it
        // fail.
        Compare(printer, {feed, {Is(General, IsFeedCutInProgress, "true")}, {}}, "silence", {});
    }

    /// An equal result would not be told.
    void SensorCalibrationBeginsAnew() {
        PrinterService printer;
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(FirmwareDriver, CalibrationRoutine,
                        MediaSensorIntensityManualModeCalibrationDone);
        // The first run tells just the 3. Before the second the property already holds 3, so it
        // goes back to 0 and the next 3 counts as a change again.
        for (const std::vector<std::string> &told :
             {std::vector<std::string>{"3"}, std::vector<std::string>{"0", "3"}}) {
            printer.Set(FirmwareDriver, CalibrationRoutine, ManualModeSensorCalibrationState, "3");
            for (const std::string &value : told)
                QCOMPARE(listener.NextChange().value_or(Change()).value, value);
        }
    }

    void CalibrationLeavesOnlyLabelsWithoutIdUnmeasured() {
        PrinterService printer;
        // Both modes run on the same printer, so the second calibration has to take back the
        // readiness that the first one gave.
        for (const auto &[mode, isReady] : {std::pair("2", "true"), std::pair("3", "false")}) {
            printer.Set(FirmwareDriver, SubstratePrinterProperties, SubstrateMode, mode);
            printer.Set(FirmwareDriver, CalibrationRoutine, ManualModeSensorCalibrationState, "1");
            // Read without waiting: the readiness has to be settled when the set returns.
            QCOMPARE(printer.Get(FirmwareDriver, PrintOperations, ReadyForHaldenPrinting), isReady);
        }
    }

    void CutterIsNotMeasuredUnderAnOpenPrinthead() {
        PrinterService printer;
        printer.Set(FirmwareDriver, Error, HeadOpenError, "true");
        // No outcome is chosen here. The open printhead alone leads to state 2, the one that the
        // table gives for a failed calibration.
        printer.Set(FirmwareDriver, CalibrationRoutine, PerformCutterDistanceCalibration, "true");
        QVERIFY(printer.WaitFor(FirmwareDriver, CalibrationRoutine, CutterDistanceCalibrationState,
                                "2"));
    }

    void ClosingThePrintheadKeepsANewOffset() {
        PrinterService printer;
        // The settings for the media are reset first and the offset is given afterwards, so
        // opening and closing must not bring back an older value.
        printer.Set(FirmwareDriver, PrintOperations, ResetCurrentMediaBookmarkSettings, "true");
        printer.Set(FirmwareDriver, General, UserYOffsetInMils, "30");
        for (const char *isOpen : {"true", "false"})
            printer.Set(FirmwareDriver, Error, HeadOpenError, isOpen);
        QCOMPARE(printer.Get(FirmwareDriver, General, UserYOffsetInMils), "30");
    }

    void TagKeepsItsLocks() {
        PrinterService printer;
        const auto code = [&](const std::string &request) { return TagResult(printer, request); };
        // The data has to be in place before the write is triggered, since the request itself
        // carries only "true".
        const auto write = [&](const char *data) {
            printer.Set(FirmwareDriver, RfidEncoderOperations, UhfEPCReadWriteData, data);
            return code(TriggerUhfEPCWrite);
        };
        // Ignores the code and returns the data. The property serves both directions, so reading
        // replaces what the last write had left there.
        const auto read = [&] {
            code(TriggerUhfEPCRead);
            return printer.Get(FirmwareDriver, RfidEncoderOperations, UhfEPCReadWriteData);
        };
        QCOMPARE(write("ABCD"), "0");
        // Not hexadecimal, so it gets a code of its own, different from that of a locked tag.
        QCOMPARE(write("moon"), "5");
        QCOMPARE(code(TriggerUhfLockEpc), "0");
        // The lock stops writing but not reading. The property now holds the refused 1234, so
        // getting ABCD from the next read proves that the tag itself was not changed.
        QCOMPARE(write("1234"), "4111");
        QCOMPARE(read(), "ABCD");
        QCOMPARE(code(TriggerUhfUnlockEpc), "0");
        QCOMPARE(write("1234"), "0");
        QCOMPARE(code(TriggerUhfPermLockEpc), "0");
        // After a permanent lock even unlocking is refused, with the same code as writing to a
        // locked tag. The content can still be read.
        QCOMPARE(code(TriggerUhfUnlockEpc), "4111");
        QCOMPARE(read(), "1234");

        // The simulator has properties of its own for the surroundings. With two tags in reach the
        // request fails; back at one, the next commands work again.
        QVERIFY(printer.Set("Simulator", "Rfid", "Tags", "2"));
        QCOMPARE(code(TriggerUhfTidRead), "5000");
        QVERIFY(printer.Set("Simulator", "Rfid", "Tags", "1"));
        QCOMPARE(code(TriggerUhfKillTag), "0");
        // A killed tag no longer answers and gives the same code as a label that has no tag.
        QCOMPARE(code(TriggerUhfTidRead), "32");
        // The next label brings another tag.
        printer.Set(FirmwareDriver, General, FeedLabel, "true");
        // Wait for the end of the feed before asking for the new tag.
        QVERIFY(printer.WaitFor(FirmwareDriver, General, UserFeedActive, "false"));
        QCOMPARE(code(TriggerUhfTidRead), "0");
    }

    void TagRequestFails_data() {
        // The success list is used differently here: it holds the settings to make before the
        // request. The failure list stays empty and is not read.
        QTest::addColumn<Reaction>("cause"); // its trigger is the request
        QTest::addColumn<QString>("code");

        const auto encoder = [](const std::string &name, const std::string &value) {
            return Is(RfidEncoderOperations, name, value);
        };
        // The order counts: the power is given, then put into effect by its own command, and only
        // then comes the data to write.
        QTest::newRow("weak") << Reaction{encoder(TriggerUhfEPCWrite, "true"),
                                          {encoder(RfidEncoderPrimaryAntennaTxPower, "29"),
                                           encoder(SetUhfTxPowerLevel, "true"),
                                           encoder(UhfEPCReadWriteData, "ABCD")},
                                          {}}
                              << "4112";
        QTest::newRow("plain labels")
            << Reaction{encoder(TriggerUhfTidRead, "true"),
                        {Is(SubstratePrinterProperties, SubstrateIsRfidMedia, "false")},
                        {}}
            << "32";
        // The error code is given to the simulator directly and must come back unchanged.
        QTest::newRow("chosen") << Reaction{encoder(TriggerUhfTidRead, "true"),
                                            {{"Simulator", "Rfid", "ErrorCode", "97"}},
                                            {}}
                                << "97";
    }

    void TagRequestFails() {
        QFETCH(Reaction, cause);
        QFETCH(QString, code);
        PrinterService printer;
        // Each preparation has to be accepted, or the code below would have another cause than the
        // row intends.
        for (const Change &change : cause.success)
            QVERIFY(Set(printer, change));
        // Only the trigger's name is used; TagResult sets it to "true" itself.
        QCOMPARE(TagResult(printer, cause.trigger.name), code);
    }

    void PrinterJoinsNetwork_data() {
        QTest::addColumn<std::string>("network");
        QTest::addColumn<std::string>("key");
        QTest::addColumn<bool>("joins");

        // An empty key together with joins also decides how the test logs in, see isOpen below.
        const auto row = [](const char *name, const char *network, const char *key, bool joins) {
            QTest::newRow(name) << std::string(network) << std::string(key) << joins;
        };
        row("right key", "Warehouse", "correct horse", true);
        row("wrong key", "Warehouse", "battery", false);
        row("open", "Guests", "", true);
        // The same network as in the row before, but asked for with WPA2PSK. The matching name is
        // not enough, as the authentication has to match too.
        row("locked one of that name", "Guests", "", false);
        // Quotes, markup, a backslash followed by n and a placeholder: the name has to come
        // through all of them literally to be found.
        row("awkward name", "\"It's\" <b>\\n</b> & %1", "correct horse", true);
        row("out of reach", "Moon", "", false);
    }

    void PrinterJoinsNetwork() {
        QFETCH(std::string, network);
        QFETCH(std::string, key);
        QFETCH(bool, joins);
        PrinterService printer;
        // The network has to be found among a hundred.
        QVERIFY(printer.Play("networks", {"count=100"}));
        ServiceClient listener("listener");
        QVERIFY(listener.Connect());
        listener.Follow(NetworkConfigManager, Adapterwlan0, IsConnected);
        listener.Follow(NetworkConfigManager, Adapterwlan0, SubmittedWirelessConfigStatus);
        // An empty key alone does not mean an open network: where joining is expected to fail, the
        // protected kind is requested.
        const bool isOpen = key.empty() && joins;
        // The submission has to come last, as it acts on the name, authentication and key set
        // before. The key is handed over encrypted.
        for (const auto &[name, value] :
             {std::pair(SSID, network),
              std::pair(Authentication, std::string(isOpen ? "OPEN" : "WPA2PSK")),
              std::pair(EncryptedKey, CryptoOperations().Encrypt(key)),
              std::pair(SubmitWirelessConfig, std::string("true"))})
            QVERIFY(printer.Set(NetworkConfigManager, Adapterwlan0, name, value));
        const auto next = [&] {
            const auto change = listener.NextChange();
            // No change gives an empty text, which matches neither expectation.
            return change ? change->name + "=" + change->value : std::string();
        };
        // The old connection is dropped in every case, before it is known whether the new one
        // works.
        QCOMPARE(next(), std::string("IsConnected=false"));
        QCOMPARE(next(),
                 std::string(joins ? "IsConnected=true" : "SubmittedWirelessConfigStatus=false"));
    }

    void ScanFindsManyNetworks() {
        PrinterService printer;
        // Returns whether the scan has reported exactly as many networks as were put in reach.
        const auto scan = [&](const char *count) {
            printer.Play("networks", {std::string("count=") + count});
            printer.Set(NetworkConfigManager, Adapterwlan0, SubmitScan, "true");
            return printer.WaitFor(NetworkConfigManager, Adapterwlan0,
                                   WirelessNetworksDetectedCount, count);
        };
        QVERIFY(scan("100"));
        // The networks are numbered from 0, so 99 is the last of a hundred. The same label is a
        // property name in the list of all networks and a group with the details of one.
        QCOMPARE(printer.Get(NetworkConfigManager, AllSsidsGroup, "SSID 99"), "Neighbour 99");
        QCOMPARE(printer.Get(NetworkConfigManager, "SSID 99", Encryption), "TKIP");
        QVERIFY(scan("2"));
        // With two networks the labels 0 and 1 remain. Number 2 existed after the first scan, so
        // its details must have been removed.
        QVERIFY(printer.Get(NetworkConfigManager, "SSID 2", Encryption).isNull());
    }

    /// Who has shown the refused address hears which one the printer keeps.
    void RefusedAddressIsTakenBack() {
        PrinterService printer;
        // The outcome is chosen before anything is submitted. DHCP is switched off before the
        // address is given, and the submission comes last.
        const auto submit = [&](const char *outcome, const char *address) {
            printer.SetOutcome(NetworkConfigManager, Adapterdm0, SubmitConfig, outcome);
            printer.Set(NetworkConfigManager, Adapterdm0, IsDHCPEnabled, "false");
            printer.Set(NetworkConfigManager, Adapterdm0, IpAddress, address);
            printer.Set(NetworkConfigManager, Adapterdm0, SubmitConfig, "true");
        };
        // Waits for the address first, as it is put back only after the submission has returned,
        // and then looks at the DHCP setting.
        const auto holds = [&](const char *isAutomatic, const char *address) {
            return printer.WaitFor(NetworkConfigManager, Adapterdm0, IpAddress, address) &&
                   printer.Get(NetworkConfigManager, Adapterdm0, IsDHCPEnabled) == isAutomatic;
        };
        submit("refusal", "192.0.2.77");
        // Both parts are taken back, the address and the switch to a fixed one.
        QVERIFY(holds("true", "192.0.2.20"));
        submit("success", "192.0.2.77");
        // The new address has to be in force before the next one is refused, or there would be
        // nothing to fall back on.
        QVERIFY(printer.WaitFor(NetworkConfigManager, Adapterdm0, IsConnected, "true"));
        submit("refusal", "192.0.2.78");
        // The printer returns to the last accepted setting, with DHCP still off, and not to the
        // one it started with.
        QVERIFY(holds("false", "192.0.2.77"));
    }

    void LateAnswerComesAllTheSame() {
        // Times are shortened to two thousandths, so the two minutes of a late answer take 120 s x
        // 0.002 = 240 ms.
        PrinterService printer({"--pace", "0.002"});
        QVERIFY(printer.SetOutcome(NetworkConfigManager, Adapterdm0, SubmitConfig, "late"));
        QElapsedTimer clock;
        // Started before the set, so that the whole delay is measured.
        clock.start();
        // The set is accepted at once even though its effect comes late.
        QVERIFY(printer.Set(NetworkConfigManager, Adapterdm0, SubmitConfig, "true"));
        QVERIFY(printer.WaitFor(NetworkConfigManager, Adapterdm0, IsConnected, "true"));
        QVERIFY(clock.elapsed() > 200); // two minutes at the test's pace
    }
};

ZEKO_TEST_MAIN(QCoreApplication, SimulatorReactionsTest)
#include "SimulatorReactionsTest.moc"
