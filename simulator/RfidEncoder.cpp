/*
 * Simulates an RFID encoder with one tag at its antenna. A trigger property starts a request,
 * which shows as being processed, waits, works on the tag's memory banks and ends with an error
 * code. Control properties choose how many tags answer or force an error, and power levels decide
 * whether a tag can be read or written. Setup, calibration and verification follow the same
 * pattern of trigger, delay and result. The handlers share one encoder and keep it alive through
 * their shared pointers.
 */
#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/FileOperation.h"
#include "simulator/PrinterFiles.h"
#include "simulator/RfidLabel.h"
#include "simulator/RfidTag.h"

#include <algorithm>
#include <array>
#include <cstdlib>
#include <map>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

namespace {
/// The encoder's error codes, for which the application has texts.
enum ErrorCode {
    // The numbers go to the application as they are, so they must not be renumbered.
    NoError = 0,
    InvalidParameter = 5,
    UnexpectedError = 16,
    NoTagFound = 32,
    MemoryLocked = 4111,
    TooLittlePower = 4112,
    MultipleTagsFound = 5000
};

/// One memory of a tag. The two permanent states never change again.
struct Bank {
    // Open and Locked can be exchanged freely; the other two can be entered but not left until a
    // new tag comes.
    enum Access { Open, Locked, AlwaysLocked, AlwaysOpen } access = Open;
    std::string data;
};

/// The encoder, and the tag that lies at its antenna.
class RfidEncoder {
public:
    // These index the array of banks. The last one is its size, so new banks go before it.
    enum BankIndex { TagIdentifier, Epc, UserMemory, AccessPassword, KillPassword, BankCount };

    RfidEncoder(Component &printer, Component &simulation)
        : firmware(printer), control(simulation) {
        PlaceNewTag();
    }

    /// The labels have moved on.
    void PlaceNewTag();

    /// Runs a one-shot request: the application sees it being processed, then its error code. What
    /// was to be read from a tag that does not answer is unknown.
    void Process(bool succeeds, const std::function<ErrorCode()> &act,
                 const std::string &wanted = {});

    /// Levels count from the strongest. A tag takes more power to write than to read.
    bool CanRead() { return Level(RfidEncoderPrimaryAntennaRxPower) < 28; }
    // Looks at the transmit level, while reading depends on the receive level. A transmit level of
    // 23 still writes, 24 does not.
    bool CanWrite() { return Level(RfidEncoderPrimaryAntennaTxPower) < 24; }

    /// The encoder works with its own copy of these: a command applies what was written, and
    /// reading the setup shows again what is in force.
    std::map<std::string, std::string> setup;

    ErrorCode Read(BankIndex index, const std::string &target);
    ErrorCode Write(BankIndex index, const std::string &source);
    ErrorCode SetAccess(BankIndex index, Bank::Access access);
    ErrorCode Kill();

private:
    // Text that is not a number counts as 0, the strongest level.
    int Level(const std::string &power) { return std::atoi(setup[power].c_str()); }

    Component &firmware, &control;
    std::array<Bank, BankCount> banks;
    bool killed = false;
    // Numbers the tags from 1 and is never set back; the identifier and EPC of a tag are made from
    // it.
    unsigned tagsSeen = 0;
};

// Assigning empty banks also opens them, so neither a permanent lock nor a kill passes to the next
// tag.
void RfidEncoder::PlaceNewTag() {
    ++tagsSeen;
    killed = false;
    banks = {};
    banks[TagIdentifier].data = TagIdentifierOf(tagsSeen);
    banks[Epc].data = EpcOf(tagsSeen);
    for (const BankIndex index : {UserMemory, AccessPassword, KillPassword})
        banks[index].data = EmptyTagMemory;
}

// The action is copied because it runs after this method has returned. Callers name in wanted the
// property to be overwritten when no tag answers, or leave it empty to keep what is there.
void RfidEncoder::Process(bool succeeds, const std::function<ErrorCode()> &act,
                          const std::string &wanted) {
    firmware.Set(RfidEncoderOperations, ProcessingRfidAdhocRequest, true);
    firmware.After(150ms, [this, succeeds, act, wanted] {
        // Read after the delay, so a test can still change them while the request is being
        // processed.
        const long long tags = control.Number("Rfid", "Tags");
        const long long chosen = control.Number("Rfid", "ErrorCode");
        const bool isSilent = !tags || killed || !CanRead() || !HasTag(firmware);
        // Happens even if an error code was chosen, so the data of an earlier read does not remain
        // beside the failure.
        if (isSilent && !wanted.empty()) {
            firmware.Set(RfidEncoderOperations, wanted, "Unknown");
            firmware.Set(RfidEncoderOperations, RfidUhfTagPc, 0);
            firmware.Set(RfidEncoderOperations, RfidUhfTagRssi, 0);
        }
        // The first case that applies wins: a chosen code, then a failed command, a silent tag,
        // several tags. Only if none applies does the action run, so a request that fails earlier
        // leaves the tag unchanged. With 3 tags and no chosen code the result is 5000; with a
        // chosen 4111 it is 4111 even without a tag.
        firmware.Set(RfidEncoderOperations, RfidEncoderErrorCode,
                     static_cast<int>(chosen      ? static_cast<ErrorCode>(chosen)
                                      : !succeeds ? UnexpectedError
                                      : isSilent  ? NoTagFound
                                      : tags > 1  ? MultipleTagsFound
                                                  : act()));
        // Comes after data and error code, so both are in place when the request shows as
        // finished.
        firmware.Set(RfidEncoderOperations, ProcessingRfidAdhocRequest, false);
    });
}

// Runs only from Process, which has checked that exactly one tag answers.
ErrorCode RfidEncoder::Read(BankIndex index, const std::string &target) {
    const Bank &bank = banks[index];
    const bool isPassword = index == AccessPassword || index == KillPassword;
    // A lock hides only passwords. The other banks can still be read when locked, and a lock then
    // stops only writing.
    if (isPassword && (bank.access == Bank::Locked || bank.access == Bank::AlwaysLocked))
        return MemoryLocked;
    firmware.Set(RfidEncoderOperations, target, bank.data);
    firmware.Set(RfidEncoderOperations, RfidUhfTagPc, 0x3000);
    firmware.Set(RfidEncoderOperations, RfidUhfTagRssi, -48);
    return NoError;
}

// Power is checked first, then the lock, then the data, so a locked bank at too weak a level
// reports the power. The bank changes only after all three checks.
ErrorCode RfidEncoder::Write(BankIndex index, const std::string &source) {
    Bank &bank = banks[index];
    if (!CanWrite())
        return TooLittlePower;
    if (bank.access == Bank::Locked || bank.access == Bank::AlwaysLocked)
        return MemoryLocked;
    const std::string &data = firmware.Text(RfidEncoderOperations, source);
    // Accepts hexadecimal digits in either case: "12aF" passes, "12G4" does not. Empty text needs
    // its own test, because the search finds no wrong character in it.
    if (data.empty() || data.find_first_not_of("0123456789abcdefABCDEF") != data.npos)
        return InvalidParameter;
    bank.data = data;
    return NoError;
}

// A permanent state refuses each further change, even to the state it already has.
ErrorCode RfidEncoder::SetAccess(BankIndex index, Bank::Access access) {
    Bank &bank = banks[index];
    if (bank.access == Bank::AlwaysLocked || bank.access == Bank::AlwaysOpen)
        return MemoryLocked;
    bank.access = access;
    return NoError;
}

/// A killed tag never answers again.
ErrorCode RfidEncoder::Kill() {
    // The banks keep their data, but Process treats the tag as silent from now on, until a new one
    // is placed.
    killed = true;
    return NoError;
}
} // namespace

// Registers the requests that work on the tag. They share the path through Process and differ in
// bank, action and data property.
static void AddTagRequests(Component &firmware, const std::shared_ptr<RfidEncoder> &encoder) {
    const auto on = [&](const std::string &trigger, const std::function<ErrorCode()> &act,
                        const std::string &wanted = {}) {
        // Copies the encoder pointer, the action and the name, since the handler outlives this
        // function and its local variables.
        firmware.On(RfidEncoderOperations, trigger, [encoder, act, wanted](bool succeeds) {
            encoder->Process(succeeds, act, wanted);
        });
    };
    // The data property appears twice: the action fills it from the tag, and Process sets it to
    // "Unknown" if no tag answers.
    on(
        TriggerUhfTidRead,
        [encoder] { return encoder->Read(RfidEncoder::TagIdentifier, UhfTidReadData); },
        UhfTidReadData);
    on(TriggerUhfKillTag, [encoder] { return encoder->Kill(); });

    // One row for each bank that can be written and locked, with the property for its data and
    // then the triggers. The tag identifier has no row, as it can only be read.
    const struct {
        RfidEncoder::BankIndex bank;
        std::string data, read, write, lock, unlock, lockForever, openForever;
    } requests[] = {
        {RfidEncoder::Epc, UhfEPCReadWriteData, TriggerUhfEPCRead, TriggerUhfEPCWrite,
         TriggerUhfLockEpc, TriggerUhfUnlockEpc, TriggerUhfPermLockEpc, TriggerUhfPermWriteEpc},
        {RfidEncoder::UserMemory, UhfUserMemoryReadWriteData, TriggerUhfUserMemoryRead,
         TriggerUhfUserMemoryWrite, TriggerUhfLockMem, TriggerUhfUnlockMem, TriggerUhfPermLockMem,
         TriggerUhfPermWriteMem},
        {RfidEncoder::AccessPassword, UhfAccessPwdReadWriteData, TriggerUhfAccessPwdRead,
         TriggerUhfAccessPwdWrite, TriggerUhfLockAccess, TriggerUhfUnlockAccess,
         TriggerUhfPermLockAccess, TriggerUhfPermWriteAccess},
        {RfidEncoder::KillPassword, UhfKillPwdReadWriteData, TriggerUhfKillPwdRead,
         TriggerUhfKillPwdWrite, TriggerUhfLockKill, TriggerUhfUnlockKill, TriggerUhfPermLockKill,
         TriggerUhfPermWriteKill},
    };
    for (const auto &request : requests) {
        const RfidEncoder::BankIndex bank = request.bank;
        // A password that was typed stays for the next command.
        const bool isPassword =
            bank == RfidEncoder::AccessPassword || bank == RfidEncoder::KillPassword;
        // With an empty name Process leaves the password property alone when the tag is silent.
        on(
            request.read, [=, data = request.data] { return encoder->Read(bank, data); },
            isPassword ? "" : request.data);
        // Names no wanted property, so the data to be written is still there for another try.
        on(request.write, [=, data = request.data] { return encoder->Write(bank, data); });
        // Pairs each trigger with the state it leads to. The state is copied into the action,
        // since the pairs are gone when it runs.
        for (const auto &[trigger, access] :
             {std::pair(request.lock, Bank::Locked), std::pair(request.unlock, Bank::Open),
              std::pair(request.lockForever, Bank::AlwaysLocked),
              std::pair(request.openForever, Bank::AlwaysOpen)})
            on(trigger, [=, access = access] { return encoder->SetAccess(bank, access); });
    }
}

// Fills the encoder's copy of the setup and keeps it apart from the properties. A new power level
// therefore has no effect on reading or writing until its trigger is set.
static void AddSetup(Component &firmware, const std::shared_ptr<RfidEncoder> &encoder) {
    for (const auto &[trigger, setting] :
         {std::pair(SetUhfTxPowerLevel, RfidEncoderPrimaryAntennaTxPower),
          std::pair(SetUhfRxPowerLevel, RfidEncoderPrimaryAntennaRxPower),
          std::pair(SetUhfPrimaryAntennaNumber, RfidEncoderPrimaryAntennaNumber),
          std::pair(SetUhfRegion, RfidUhfRegion)}) {
        // Taken over at once, so the levels are known before the first request.
        encoder->setup[setting] = firmware.Text(RfidEncoderOperations, setting);
        firmware.On(RfidEncoderOperations, trigger, [&firmware, encoder, setting = setting] {
            encoder->setup[setting] = firmware.Text(RfidEncoderOperations, setting);
        });
    }

    static constexpr int Unknown = -1;
    // Makes a request that has no need of a tag. Its result goes from -1 to 1 or 0 after 150 ms,
    // so a client can tell a running request from a finished one.
    const auto request = [&firmware](const std::string &trigger, const std::string &result,
                                     const std::function<void()> &act) {
        firmware.On(RfidEncoderOperations, trigger, [&firmware, result, act](bool succeeds) {
            firmware.Set(RfidEncoderOperations, ProcessingRfidAdhocRequest, true);
            firmware.Set(RfidEncoderOperations, result, Unknown);
            firmware.After(150ms, [&firmware, result, act, succeeds] {
                // Runs before the result is set, so the settings are up to date when a client sees
                // 1.
                if (succeeds)
                    act();
                firmware.Set(RfidEncoderOperations, result, succeeds ? 1 : 0);
                firmware.Set(RfidEncoderOperations, ProcessingRfidAdhocRequest, false);
            });
        });
    };
    request(UhfStoreCurrentSetup, RfidStoreSetupInfoResult, [] {});
    request(UhfGetSetupInfo, RfidGetSetupInfoResult, [&firmware, encoder] {
        // Overwrites levels that were written but not applied: with 20 in force and 10 written,
        // the property shows 20 again.
        for (const auto &[setting, value] : encoder->setup)
            firmware.Set(RfidEncoderOperations, setting, value);
    });
}

/// Ends by recommending powers for the media that is loaded.
static void CalibratePower(Component &firmware, const std::string &doneGroup,
                           const std::string &done, bool succeeds) {
    // States of the calibration as the application reads them.
    static constexpr int InProgress = 1, Verifying = 2, Failed = 3, Success = 4;
    const auto report = [&firmware](int state) {
        firmware.Set(CalibrationRoutine, RfidEncoderTxPowerCalibrationState, state);
    };
    firmware.Set(doneGroup, done, false);
    report(InProgress);
    // Both delays count from the start of the run, so verifying lasts 800 ms.
    firmware.After(700ms, [report] { report(Verifying); });
    // Group and name are captured by reference, so callers must pass strings that outlive the
    // delay.
    firmware.After(1500ms, [&firmware, &doneGroup, &done, report, succeeds] {
        // The done flag stays false and the former recommendations remain.
        if (!succeeds)
            return report(Failed);
        // Manually described labels have their own pair of recommendations. The values 12 and 14
        // lie within the limits for writing and reading, so they work once they are applied.
        const bool isManual = HasManualLabels(firmware);
        firmware.Set(RfidEncoderOperations,
                     isManual ? ManualRfidRecommendedPrimaryTxPower : RfidRecommendedPrimaryTxPower,
                     12);
        firmware.Set(RfidEncoderOperations,
                     isManual ? ManualRfidRecommendedPrimaryRxPower : RfidRecommendedPrimaryRxPower,
                     14);
        firmware.Set(doneGroup, done, true);
        report(Success);
    });
}

/// The page reads result and powers when the run is done, so that comes last.
static void VerifyManualOverride(Component &firmware, bool succeeds) {
    // Both suggestions are stronger than the limits of 24 and 28, so applying them makes a failed
    // verification pass.
    static constexpr int NoSuggestion = -1, BetterTxPower = 8, BetterRxPower = 5;
    firmware.Set(RfidEncoderOperations, RfidManualOverrideVerificationDone, false);
    firmware.After(1000ms, [&firmware, succeeds] {
        firmware.Set(RfidEncoderOperations, RfidManualOverrideRecommendedTxPower,
                     succeeds ? NoSuggestion : BetterTxPower);
        firmware.Set(RfidEncoderOperations, RfidManualOverrideRecommendedRxPower,
                     succeeds ? NoSuggestion : BetterRxPower);
        firmware.Set(RfidEncoderOperations, RfidManualOverrideVerificationResult, succeeds);
        firmware.Set(RfidEncoderOperations, RfidManualOverrideVerificationDone, true);
    });
}

// Offers the control properties first, then creates the encoder that the handlers share.
void AddRfidReactions(Component &firmware, Component &control) {
    control.Offer("Rfid", "Tags", "uint32", 1);
    control.Offer("Rfid", "NextTag", "bool", false);
    // Anything but 0 is the result of every request.
    control.Offer("Rfid", "ErrorCode", "uint32", 0);
    const auto encoder = std::make_shared<RfidEncoder>(firmware, control);
    // A changed number of tags also brings a fresh tag, so locks, written data and a kill are
    // gone.
    control.On("Rfid", "Tags", [encoder] { encoder->PlaceNewTag(); });
    control.On("Rfid", "NextTag", [encoder] { encoder->PlaceNewTag(); });
    // The new tag arrives 600 ms after the feed command; a request evaluated before then still
    // meets the old one. A failed feed leaves the tag in place.
    firmware.On(General, FeedLabel, [&firmware, encoder](bool succeeds) {
        if (succeeds)
            firmware.After(600ms, [encoder] { encoder->PlaceNewTag(); });
    });
    // Nothing runs yet: this registers handlers, and the next call also copies the setup that they
    // need.
    AddTagRequests(firmware, encoder);
    AddSetup(firmware, encoder);

    firmware.On(
        RfidEncoderOperations, PerformRfidEncoderUserCalibration, [&firmware](bool succeeds) {
            CalibratePower(firmware, RfidEncoderOperations, RfidEncoderCalibrationDone, succeeds);
        });
    // Same run as above, but completion is reported through another group and property.
    firmware.On(CalibrationRoutine, PerformRfidEncoderSmartMediaCalibration,
                [&firmware](bool succeeds) {
                    CalibratePower(firmware, CalibrationRoutine, RfidEncoderTxPowerVerificationDone,
                                   succeeds);
                });
    firmware.On(RfidEncoderOperations, PerformRfidManualOverrideVerification,
                [&firmware, encoder](bool succeeds) {
                    // The levels are judged when the verification starts, so a change during its
                    // delay does not count.
                    VerifyManualOverride(firmware,
                                         succeeds && encoder->CanRead() && encoder->CanWrite());
                });
    firmware.On(RfidEncoderOperations, ResetDefaultRfidEncodingAction, [&firmware] {
        firmware.Reset(RfidEncoderOperations, RfidUhfPrintEncodePrintFlowEnabled);
    });
    firmware.On(RfidEncoderOperations, TriggerRfidLogDelete,
                [] { FileOperation::DeleteFile(RfidLogPath()); });
}
