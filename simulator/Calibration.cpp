/*
 * Plays the printer's calibration and test routines: a client's request sets off a reaction that
 * waits between half a second and one and a half, then reports how it went.
 * AddCalibrationReactions registers them all. Routines with plain results share AddRoutine, which
 * works through a list of reports; those with conditions, states in between or longer times have
 * functions of their own. The reactions keep references to the two components, so these have to
 * outlive them.
 */
#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

/// Where a routine reports: a flag that turns true, a status that becomes 1, or an error flag.
struct Report {
    enum Kind { Done, Status, Failure } kind;
    std::string group, name;
};

// Clears the flags at once, so that the result of an earlier run is not taken for this one, and
// reports after half a second in the order of the list. A status keeps its old number until then.
// The reaction holds a copy of the list, since it runs when the caller's is long gone.
static void AddRoutine(Component &component, const std::string &group, const std::string &routine,
                       const std::vector<Report> &reports) {
    component.On(group, routine, [&component, reports](bool succeeds) {
        for (const Report &report : reports)
            if (report.kind != Report::Status)
                component.Set(report.group, report.name, false);
        component.After(500ms, [&component, reports, succeeds] {
            for (const Report &report : reports) {
                // On success a Done flag gets true == true, which is true, and a Failure flag true
                // == false, which is false. On failure the two swap.
                if (report.kind == Report::Status)
                    component.Set(report.group, report.name, succeeds ? 1 : 0);
                else
                    component.Set(report.group, report.name,
                                  succeeds == (report.kind == Report::Done));
            }
        });
    });
}

static void CalibrateCutterDistance(Component &firmware, bool succeeds) {
    static constexpr int InProgress = 1, Failed = 2, Succeeded = 3;
    firmware.Set(CalibrationRoutine, CutterDistanceCalibrationState, InProgress);
    firmware.After(1500ms, [&firmware, succeeds] {
        // The head is looked at when the time is up, not at the start: opening it during the run
        // still makes the calibration fail.
        const bool isMeasured = succeeds && !firmware.Flag(Error, HeadOpenError);
        // Cleared before the state changes, so that a client acting on state 3 finds it false
        // already. After a failure it stays as it was.
        if (isMeasured)
            firmware.Set(CalibrationRoutine, NewCutterNeedsDistanceCalibration, false);
        firmware.Set(CalibrationRoutine, CutterDistanceCalibrationState,
                     isMeasured ? Succeeded : Failed);
    });
}

/// The page holds the request true while it waits, and reads the validity once the run is done.
static void CalibrateLeadingEdge(Component &firmware, bool succeeds) {
    // Taking the request back sets the property too, to false, and that must not start another
    // run.
    if (!firmware.Flag(CalibrationRoutine, CalibrateLeadingEdgeSensor))
        return;
    firmware.Set(CalibrationRoutine, LeadingEdgeSensorCalibrationDone, false);
    firmware.After(1500ms, [&firmware, succeeds] {
        // The validity has to come before the done flag, or the page would read that of the run
        // before.
        firmware.Set(CalibrationRoutine, LeadingEdgeCalibratedSaturatedIntensityValid, succeeds);
        firmware.Set(CalibrationRoutine, LeadingEdgeSensorCalibrationDone, true);
    });
}

// Both flags are cleared first because just one is set at the end: after a failure
// AutoAlignComplete stays false, after a success the error does.
static void AlignPrintheads(Component &firmware, bool succeeds) {
    firmware.Set(Calibration, AutoAlignComplete, false);
    firmware.Set(Error, AutoAlignProcessError, false);
    firmware.After(1500ms, [&firmware, succeeds] {
        if (succeeds)
            firmware.Set(Calibration, AutoAlignComplete, true);
        else
            firmware.Set(Error, AutoAlignProcessError, true);
    });
}

static void AddLabelSensorCalibration(Component &firmware) {
    static constexpr int CalibrationDone = 7;
    // From 0 each time: an equal step would not be told.
    const auto report = [&firmware](std::chrono::milliseconds time, long long step) {
        firmware.Set(CalibrationRoutine, MediaSensorIntensityManualModeCalibrationDone, 0);
        firmware.After(time, [&firmware, step] {
            firmware.Set(CalibrationRoutine, MediaSensorIntensityManualModeCalibrationDone, step);
        });
    };
    firmware.On(CalibrationRoutine, ManualModeSensorCalibrationState,
                [&firmware, report](bool succeeds) {
                    // The user pulls them back for it, and may leave them there.
                    if (HasManualLabels(firmware))
                        firmware.Set(PrintOperations, ReadyForHaldenPrinting, false);
                    // The step is the number in the property that set off this reaction. With 3,
                    // the result goes to 0 at once and to 3 after 500 milliseconds; a failure
                    // leaves it at 0.
                    const long long step =
                        firmware.Number(CalibrationRoutine, ManualModeSensorCalibrationState);
                    report(500ms, succeeds ? step : 0);
                });
    // Shares its result property with the steps above, but takes twice as long and ends with 7
    // whatever the step was.
    firmware.On(CalibrationRoutine, CalibrateMediaSensorIntensityManualMode,
                [report](bool succeeds) { report(1000ms, succeeds ? CalibrationDone : 0); });
}

void AddCalibrationReactions(Component &firmware, Component &network) {
    firmware.On(CalibrationRoutine, PerformCutterDistanceCalibration, CalibrateCutterDistance);
    firmware.On(CalibrationRoutine, CalibrateLeadingEdgeSensor, CalibrateLeadingEdge);
    firmware.On(CalibrationRoutine, AutoAlignPrintheads, AlignPrintheads);
    AddLabelSensorCalibration(firmware);

    // For a routine whose single result is a flag in its own group. A failure shows only in that
    // the flag stays false.
    const auto done = [](Component &component, const std::string &group, const std::string &routine,
                         const std::string &result) {
        AddRoutine(component, group, routine, {{Report::Done, group, result}});
    };
    done(firmware, Calibration, CalibrateEmitters, CalibrationComplete);
    done(firmware, Calibration, MediaSensorHomeToCenterCalibrate,
         MediaSensorHomeToCenterCalibrationDone);
    done(firmware, CalibrationRoutine, CalibrateCenterNotchSensor,
         CenterNotchSensorCalibrationDone);
    done(firmware, CalibrationRoutine, CalibrateColorSensor, ColorSensorCalibrationDone);
    done(firmware, CalibrationRoutine, CalibrateEdgeNotchSensor, EdgeNotchSensorCalibrationDone);
    done(firmware, CalibrationRoutine, CalibrateGapSensor, GapSensorCalibrationDone);
    done(firmware, CalibrationRoutine, CalibrateStripeSensor, StripeSensorCalibrationDone);
    done(firmware, CalibrationRoutine, CalibrateStripeSensorMaximumIntensity,
         StripeSensorMaximumIntensityCalibrationDone);
    done(firmware, RfidEncoderOperations, PerformRfidEncoderTopAntennaFunctionTest,
         RfidEncoderAntennaFunctionTestDone);
    done(network, AdapterGS2K_SD1, CalibrateWirelessRadio, WirelessRadioCalibrationDone);

    // The same for a result that is a number: 1 after a success, 0 after a failure.
    const auto status = [](Component &component, const std::string &group,
                           const std::string &routine, const std::string &result) {
        AddRoutine(component, group, routine, {{Report::Status, group, result}});
    };
    status(firmware, Calibration, CenterNotchMediaSlipRateCalibrate,
           CenterNotchMediaSlipRateCalibrationStatus);
    status(firmware, Calibration, DirectThermalMediaSlipRateCalibrate,
           DirectThermalMediaSlipRateCalibrationStatus);
    status(firmware, Calibration, EdgeNotchMediaSlipRateCalibrate,
           EdgeNotchMediaSlipRateCalibrationStatus);
    status(firmware, Calibration, GapMediaSlipRateCalibrate, GapMediaSlipRateCalibrationStatus);
    status(firmware, Calibration, StripeMediaSlipRateCalibrate,
           StripeMediaSlipRateCalibrationStatus);
    status(firmware, General, TriggerRfidReadTagUID, RfidDetectedChannel);
    status(firmware, Manufacturing, VerifyBoostCircuit, BoostCircuitVerificationStatus);
    status(network, Manufacturing, VerifyWiFi, WiFiVerificationStatus);

    // One of the two turns true in either case, so a client can tell a failure from a run that is
    // still going.
    AddRoutine(firmware, CalibrationRoutine, CalibratePlatenMoveDistance,
               {{Report::Done, CalibrationRoutine, PlatenMoveDistanceCalibrationDone},
                {Report::Failure, Error, PlatenMoveDistanceCalibrationError}});
    // Written out because the result lies in another group than the routine, which the helper
    // above does not provide for.
    AddRoutine(firmware, CalibrationRoutine, PerformRfidEncoderAntennaPositionCalibration,
               {{Report::Done, RfidEncoderOperations, RfidEncoderCalibrateAntennaPositionDone}});
    // The order counts: success is set before done, so a client that waits for done can read it at
    // once. After a failure both stay false.
    AddRoutine(firmware, RollFeedForwardSubsystem, CalibrateSlackSensor,
               {{Report::Done, RollFeedForwardSubsystem, CalibrateSlackSensorSuccess},
                {Report::Done, RollFeedForwardSubsystem, CalibrateSlackSensorDone}});
    // Reports failures only: after a good cut CutError is false and nothing else tells of it.
    AddRoutine(firmware, Test, ActivateCutter, {{Report::Failure, Test, CutError}});
}
