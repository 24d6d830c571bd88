#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

bool HasManualLabels(Component &firmware) {
    static constexpr int Manual = 3;
    return firmware.Number(SubstratePrinterProperties, SubstrateMode) == Manual;
}

/// The media may have been exchanged. Nothing is detected while the printhead is open.
static void DetectMedia(Component &firmware) {
    firmware.Set(Error, MediaDetectionInvalid, true);
    firmware.After(500ms, [&firmware] {
        if (!firmware.Flag(Error, HeadOpenError))
            firmware.Set(Error, MediaDetectionInvalid, false);
    });
}

static void MovePrinthead(Component &firmware) {
    const bool open = firmware.Flag(Error, HeadOpenError);
    firmware.Set(General, HeadOpen, open);
    firmware.Set(Gpio, GpioInterlock, !open);
    DetectMedia(firmware);
}

static void SuspendMotion(Component &firmware, bool succeeds) {
    if (succeeds)
        firmware.After(100ms, [&firmware] {
            firmware.Set(TrackOperation, MotionSuspended,
                         firmware.Flag(TrackOperation, RequestMotionSuspension));
        });
}

/// The adjustment reads the position while the sensor moves, then 0.
static void MoveLabelSensor(Component &firmware, bool succeeds) {
    const long long position =
        firmware.Number(PrintOperations, HaldenMediaSensorPositioningAdjustment);
    if (!position || !succeeds)
        return;
    firmware.After(400ms, [&firmware, position] {
        firmware.Set(PrintOperations, HaldenDieCutLabelSensorPosition, position);
        firmware.Set(PrintOperations, HaldenMediaSensorPositioningAdjustment, 0);
    });
}

static void MeasureLabel(Component &firmware, bool succeeds) {
    firmware.Set(Error, FailureCalibratingLabelsError, false);
    firmware.Set(PrintOperations, ReadyForHaldenPrinting, false);
    firmware.Set(General, IsFeedCutInProgress, true);
    firmware.After(1500ms, [&firmware, succeeds] {
        if (succeeds)
            for (const std::string &length : {SubstrateWidth, SubstrateHeight})
                if (!firmware.Number(SubstratePrinterProperties, length))
                    firmware.Reset(SubstratePrinterProperties, length);
        firmware.Set(Error, FailureCalibratingLabelsError, !succeeds);
        firmware.Set(PrintOperations, ReadyForHaldenPrinting, succeeds);
        firmware.Set(General, IsFeedCutInProgress, false);
    });
}

void AddMediaReactions(Component &firmware) {
    // The Y offset that was reset shows only once the printhead closes again.
    const auto resetOffset = std::make_shared<bool>(false);
    firmware.On(PrintOperations, ResetCurrentMediaBookmarkSettings, [&firmware, resetOffset] {
        firmware.Reset(PrintEnergy, UserDensityAdjustment);
        firmware.Reset(General, UserPrintSpeedInMilsPerSec);
        firmware.Reset(General, UserPrintheadPressure);
        firmware.Reset(General, UserXOffsetInMils);
        *resetOffset = true;
    });
    firmware.On(General, UserYOffsetInMils, [resetOffset] { *resetOffset = false; });
    firmware.On(Error, HeadOpenError, [&firmware, resetOffset] {
        MovePrinthead(firmware);
        if (!firmware.Flag(Error, HeadOpenError) && std::exchange(*resetOffset, false))
            firmware.Reset(General, UserYOffsetInMils);
    });

    firmware.On(TrackOperation, RequestMotionSuspension, SuspendMotion);
    firmware.On(PrintOperations, SuspendMediaDetection, [&firmware] {
        if (!firmware.Flag(PrintOperations, SuspendMediaDetection))
            DetectMedia(firmware);
    });
    firmware.On(TrackOperation, ResetTrack, [&firmware] {
        firmware.After(300ms, [&firmware] { firmware.Set(TrackOperation, ResetTrack, false); });
    });
    firmware.On(PrintOperations, HaldenMediaSensorPositioningAdjustment, MoveLabelSensor);
    firmware.On(PrintOperations, ResetHaldenMediaSensorPosition, [&firmware] {
        firmware.After(400ms, [&firmware] {
            firmware.Reset(PrintOperations, HaldenDieCutLabelSensorPosition);
        });
    });
    firmware.On(PrintOperations, PerformHaldenMediaDimensionCalibration, MeasureLabel);
}
