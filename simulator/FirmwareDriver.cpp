/*
 * Lets the simulated printer react to commands: when a command property is set, its handler
 * changes sensors, states and counters, at once or after a delay. AddFirmwareReactions ties the
 * properties to the functions before it. Several handlers are told whether the command is to
 * succeed, and show a refusal as an error flag or as a state that is not reached. The delays
 * within one action belong together, so changing one can put its steps out of order.
 */
#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "simulator/LabelPicture.h"
#include "simulator/LabelProfile.h"
#include "simulator/PrinterFiles.h"

#include <QString>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

/// Mils of the next feed; one label where no length was asked for.
static long long FeedLength(Component &firmware) {
    // Where labels are set by hand, roll type 0 means continuous; otherwise a flag tells it.
    static constexpr int ContinuousRoll = 0;
    const bool continuous =
        HasManualLabels(firmware)
            ? firmware.Number(SubstratePrinterProperties, HaldenLabelRollType) == ContinuousRoll
            : firmware.Flag(SubstratePrinterProperties, SubstrateIsContinuous);
    if (continuous)
        return firmware.Number(General, ContinuousFeedDistanceMils);
    const long long length = firmware.Number(General, FeedLengthInMils);
    return length ? length : firmware.Number(SubstratePrinterProperties, SubstrateNotchToNotch);
}

static void Feed(Component &firmware, bool succeeds) {
    firmware.Set(General, IsFeedCutInProgress, true);
    firmware.Set(General, UserFeedActive, true);
    // The gap behind the label passes.
    for (const std::string &sensor : {MediaSensor, LeadingEdgeSensor}) {
        // Both sensors are off from 200 to 400 ms, within the 600 ms of the feed. The name is
        // copied into the callbacks because the list it comes from is gone when they run.
        firmware.After(200ms, [&firmware, sensor] { firmware.Set(Gpio, sensor, false); });
        firmware.After(400ms, [&firmware, sensor] { firmware.Set(Gpio, sensor, true); });
    }
    firmware.After(600ms, [&firmware, succeeds] {
        // A mil is a thousandth of an inch: 4000 mils at 300 dots per inch add 4000 * 300 / 1000 =
        // 1200 rasters. Dividing first would lose what is below a full inch. The length is read
        // when the feed ends, not when it starts.
        firmware.Increase(General, LifeTimeRasters,
                          FeedLength(firmware) * firmware.Number(General, DotsPerInch) / 1000);
        firmware.Set(General, IsFeedCutInProgress, false);
        firmware.Set(General, UserFeedActive, false);
        // Set either way, so a feed that succeeds also clears the error of an earlier one.
        firmware.Set(Error, MediaNotLoadedError, !succeeds);
    });
}

static void Cut(Component &firmware) {
    firmware.Pulse(General, UserCutActive, 300ms);
    // Home is off for the whole 300 ms of the cut, and the pulse of the other sensor is over
    // before home comes back. The cut is counted at its end.
    firmware.Set(Gpio, CutterHomeSensor, false);
    firmware.Pulse(Gpio, CutterAwaySensor, 200ms);
    firmware.After(300ms, [&firmware] {
        firmware.Set(Gpio, CutterHomeSensor, true);
        firmware.Increase(General, LifeTimeCuts);
    });
}

/// The readings are never still, and never far from their usual value.
static void ReadSensors(Component &firmware, bool succeeds) {
    if (!succeeds)
        return;
    static constexpr int Changes[] = {7, -4, -9, 2, 4}; // Their sum is 0.
    static std::size_t refreshes = 0;
    // After each refresh the sum of the changes is 7, 3, -6, -4 and 0, then it starts over, so a
    // reading strays by 7 at most and does not drift. A refused refresh takes no step in this row.
    const int change = Changes[refreshes++ % std::size(Changes)];
    for (const std::string &sensor :
         {CenterNotchAnalogSensor, EdgeNotchAnalogSensor, GapSensor, InboardEdgeNotchSensor,
          InboardGapSensor, InboardSensor, LeadingEdgeAnalogSensor, MediaAnalogSensor,
          OutboardEdgeNotchSensor, OutboardGapSensor, OutboardSensor})
        firmware.Increase(Sensors, sensor, change);
    // These have fractions, so they are read as text and moved by hundredths: a change of 7 adds
    // 0.07.
    for (const std::string &sensor :
         {BatteryVoltage, PrintHeadVoltage, PrintHeadVoltageAdc, ThermistorAmbientTemperature})
        firmware.Set(Sensors, sensor,
                     QString::fromStdString(firmware.Text(Sensors, sensor)).toDouble() +
                         change * 0.01);
}

static void CleanPrintheads(Component &firmware, bool succeeds) {
    // Taken back first, so that the success of an earlier cleaning does not pass for this one
    // during the next 1.5 seconds.
    firmware.Set(PrintMaintenance, CleanPrintheadsSuccessful, false);
    firmware.After(1500ms, [&firmware, succeeds] {
        firmware.Set(PrintMaintenance, CleanPrintheadsSuccessful, succeeds);
        // A cleaning that succeeds clears the error again.
        firmware.Set(Error, FatalError, !succeeds);
    });
}

static void TestPeelSensor(Component &firmware, bool succeeds) {
    // The sensor is free at first, also when the test was just switched off. A test that succeeds
    // then blocks it for one second, from 500 to 1500 ms.
    firmware.Set(General, PeelLabelTakenTofSensorBlocked, false);
    if (!succeeds || !firmware.Flag(General, PeelLabelDetectorTest))
        return;
    firmware.After(500ms, [&] { firmware.Set(General, PeelLabelTakenTofSensorBlocked, true); });
    firmware.After(1500ms, [&] { firmware.Set(General, PeelLabelTakenTofSensorBlocked, false); });
}

/// The accessory's set-up passes through "ready for prepare" to "done".
static void PrepareAccessory(Component &firmware, bool succeeds) {
    static constexpr int ReadyForPrepare = 1, Done = 3;
    // If the command is refused, the state stays at this value.
    firmware.Set(AccessoryProperties, AccessoryPreparingState, ReadyForPrepare);
    if (succeeds)
        firmware.After(300ms, [&firmware] {
            firmware.Set(AccessoryProperties, AccessoryPreparingState, Done);
        });
}

static void CollectLabelProfile(Component &firmware, bool succeeds) {
    static constexpr int InProgress = 1, Failed = 2, Success = 3;
    firmware.Set(Test, LabelProfileDataCollectState, InProgress);
    firmware.After(1500ms, [&firmware, succeeds] {
        // The profile is written only if the command is to succeed, and a failure to write it also
        // ends in Failed.
        firmware.Set(Test, LabelProfileDataCollectState,
                     succeeds && WriteLabelProfile() ? Success : Failed);
    });
}

void AddFirmwareReactions(Component &firmware, Component &jobHandler) {
    firmware.On(General, FeedLabel, Feed);
    firmware.On(General, UnloadMaterial,
                [&firmware] { firmware.Pulse(General, UserUnloadActive, 800ms); });
    firmware.On(General, ActivateCutterUser, Cut);
    firmware.On(PrintOperations, MoveToCutPositionAndCut, Cut);

    firmware.On(General, EnterCleaningMode,
                [&firmware] { firmware.Set(General, CleaningMode, true); });
    firmware.On(General, ExitCleaningMode,
                [&firmware] { firmware.Set(General, CleaningMode, false); });
    firmware.On(General, ExitCutterRepairMode,
                [&firmware] { firmware.Set(General, EnterCutterRepairMode, false); });
    firmware.On(PrintheadControlSubSystem, CleanPrinthead, CleanPrintheads);

    firmware.On(General, TriggerAdcValueRefresh, ReadSensors);
    firmware.On(General, PeelLabelDetectorTest, TestPeelSensor);
    firmware.On(Test, CollectLabelProfileData, CollectLabelProfile);

    firmware.On(AccessoryProperties, OperationModeInPeelAccessory, PrepareAccessory);
    // The handler keeps the operation it saw last: exchange stores the new one and returns the old
    // one, so setting the same operation again does not prepare the accessory a second time.
    jobHandler.On(PrintOperations, UserPostPrintOperation,
                  [&firmware, &jobHandler, last = std::string()](bool succeeds) mutable {
                      const std::string &operation =
                          jobHandler.Text(PrintOperations, UserPostPrintOperation);
                      if (std::exchange(last, operation) != operation)
                          PrepareAccessory(firmware, succeeds);
                  });

    // The update shows by its three revisions, which rise together after 300 ms.
    firmware.On(SubstratePrinterProperties, FileUpdateWj, [&firmware] {
        firmware.After(300ms, [&firmware] {
            for (const std::string &revision : {FileRevisionW, FileRevisionJ, WJFileRevision})
                firmware.Increase(SubstratePrinterProperties, revision);
        });
    });
    // The response is kept twice: as the text that came, and as a picture among what was printed.
    firmware.On(ImageOperations, BitmapImageResponse, [&firmware] {
        const std::string &bitmap = firmware.Text(ImageOperations, BitmapImageResponse);
        KeepReceived("void-tag.txt", bitmap);
        KeepPrinted(PictureOfBitmap(bitmap));
    });
}
