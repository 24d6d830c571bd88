/*
 * Turns a scene's name and words into changes of the simulated printer's properties. The
 * constructor fills a table from names to actions and registers the handlers; a new value of Play
 * then reaches the method Play, which checks the text, clears Problem and runs the action. The
 * actions work on three components: control for the simulation, firmware for the printer and
 * jobHandler for the script prompts. Refused texts and some failed actions leave their reason in
 * Problem.
 */
#include "simulator/Scenes.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"

#include <set>

using namespace PropertyGroups;
using namespace PropertyNames;

static const std::string Scene = "Scene", PlayName = "Play", Problem = "Problem";

// The actions keep references to several of these arguments and the address of this object, so the
// arguments must outlive it and it must stay in place.
Scenes::Scenes(Simulator &simulator, Component &simulation, Component &printer, Component &handler,
               JobHandler &jobs, ManualPrinter &manualPrinter, FileTransfer &fileTransfer)
    : control(simulation), firmware(printer), jobHandler(handler) {
    scenes["open-head"] = [this](Words &) { firmware.Order(Error, HeadOpenError, true); };
    scenes["close-head"] = [this](Words &) { firmware.Order(Error, HeadOpenError, false); };
    scenes["new-roll"] = [this](Words &words) { LoadRoll(words); };
    scenes["no-media"] = [this](Words &) { RunOut(); };
    scenes["accessory"] = [this](Words &words) {
        static constexpr int FullCutter = 1, PerforatingCutter = 3;
        const std::string &type = words["type"];
        // The device counts as not created while its type and cutter change, and as created only
        // at the end, when the values fit together. Type 4, for example, gives subtype 3 and no
        // peel device; type 2 gives subtype 1 and a peel device.
        firmware.Set(AccessoryProperties, AccessoryDeviceCreated, false);
        firmware.Set(AccessoryProperties, PostPrintAccessoryType, type);
        firmware.Set(Gpio, PostPrintAccessoryPresent, type != "0");
        firmware.Set(AccessoryProperties, EndCutterSubType,
                     type == "4" ? PerforatingCutter : FullCutter);
        firmware.Set(AccessoryProperties, PeelAccessoryDeviceInitialized,
                     type == "2" || type == "3");
        firmware.Set(AccessoryProperties, AccessoryDeviceCreated, true);
    };
    scenes["networks"] = [this](Words &words) {
        control.Set("Networks", "InReach", words["count"]);
    };
    scenes["prompt"] = [this](Words &words) {
        jobHandler.Set(General, ScriptPromptText, words["text"]);
        jobHandler.Set(General, ScriptPromptValue, words["value"]);
        jobHandler.Set(General, IsScriptPrompt, true);
    };
    scenes["transfer"] = [&fileTransfer](Words &words) {
        // QString gives 0 for a size that is missing or too large for an unsigned int.
        fileTransfer.Start(words["name"], QString::fromStdString(words["size"]).toUInt());
    };
    scenes["void-tag"] = [this](Words &words) {
        firmware.Set(ImageOperations, BitmapImageRequest, words["json"]);
    };
    scenes["job"] = [&jobs](Words &words) { jobs.Receive(words["file"]); };
    scenes["stick"] = [this](Words &words) { PlugIn(words["folder"]); };
    scenes["no-stick"] = [this](Words &) { PlugIn({}); };
    scenes["cycle"] = [&manualPrinter, this](Words &) {
        if (!manualPrinter.StartCycle())
            control.Set(Scene, Problem, "the printer has no page to print, or is not ready");
    };
    scenes["pair"] = [this](Words &words) {
        firmware.Set(PropertyGroups::Bluetooth, BluetoothPairRequest, words["name"]);
    };
    scenes["old-errors"] = [this](Words &words) {
        control.Order("ErrorLog", "Add", words["count"]);
    };
    scenes["error"] = [this](Words &words) { SetError(words["name"], true); };
    scenes["clear"] = [this](Words &words) { SetError(words["name"], false); };
    scenes["restart"] = [&simulator](Words &) { simulator.Restart(); };

    control.On("Roll", "LabelsLeft", [this] {
        if (control.Number("Roll", "LabelsLeft") == 0)
            RunOut();
    });

    control.Offer(Scene, Problem, "string", "");
    control.Offer(Scene, PlayName, "string", "");
    control.On(Scene, PlayName, [this] { Play(control.Text(Scene, PlayName)); });

    // Whatever the user answers ends the prompt.
    for (const std::string &answer : {ScriptPromptValue, IsScriptPrompt})
        jobHandler.On(General, answer, [this] { jobHandler.Set(General, IsScriptPrompt, false); });
    firmware.On(PropertyGroups::Bluetooth, BluetoothPairResponse,
                [this] { firmware.Set(PropertyGroups::Bluetooth, BluetoothPairRequest, ""); });
}

// Takes the scene's name from the first line and a word from each further one. All are checked
// before the action runs, so a bad word does not leave a scene half played. A known word that the
// scene does not use passes without notice.
void Scenes::Play(const std::string &text) {
    // A word for a new scene must be added to one of these sets, or Play refuses it. Those in the
    // first set take digits only, so -5 and 1.5 are refused.
    static const std::set<std::string> numbers{"count", "height", "labels", "mode",
                                               "size",  "type",   "width"};
    static const std::set<std::string> texts{"continuous", "file", "folder", "json", "name",
                                             "part",       "rfid", "text",   "value"};
    const std::vector<std::string> lines = StringOperation::SplitString(text, '\n');
    const auto scene = scenes.find(lines.front());
    if (scene == scenes.end())
        return control.Set(Scene, Problem, "there is no scene " + lines.front());
    Words words;
    for (std::size_t i = 1; i < lines.size(); ++i) {
        const std::size_t sign = lines[i].find('=');
        if (sign == std::string::npos)
            return control.Set(Scene, Problem, "no value in " + lines[i]);
        const std::string name = lines[i].substr(0, sign), value = lines[i].substr(sign + 1);
        if (!numbers.contains(name) && !texts.contains(name))
            return control.Set(Scene, Problem, "there is no word " + name);
        if (numbers.contains(name) &&
            (value.empty() || value.find_first_not_of("0123456789") != value.npos))
            return control.Set(Scene, Problem, "no number in " + lines[i]);
        words[name] = value;
    }
    // Cleared before the action runs, because actions such as cycle or stick may set a problem of
    // their own.
    control.Set(Scene, Problem, "");
    scene->second(words);
}

// Serves the scene no-media and a LabelsLeft of 0. LoadRoll sets the same four properties again
// for the new roll.
void Scenes::RunOut() {
    firmware.Set(SubstratePrinterProperties, MediaTofSensorBlocked, false);
    firmware.Set(SubstratePrinterProperties, SubstrateMode, 0);
    firmware.Set(Error, MediaIsInvalid, true);
    firmware.Set(Error, MediaNotLoadedError, true);
}

void Scenes::LoadRoll(Words &words) {
    static constexpr int Smart = 2, Manual = 3;
    static constexpr int SmartLabelSmartRibbon = 1, ManualLabelSmartRibbon = 3;
    firmware.Order(Error, HeadOpenError, true);
    // The old roll leaves the track before the new one comes.
    firmware.Set(SubstratePrinterProperties, MediaTofSensorBlocked, false);
    // Mode 0 in between makes the mode change even when a roll follows one of the same kind: 2, 0,
    // 2.
    firmware.Set(SubstratePrinterProperties, SubstrateMode, 0);
    const auto set = [&](const char *word, const std::string &fact) {
        if (words.contains(word))
            firmware.Set(SubstratePrinterProperties, fact, words[word]);
    };
    set("width", SubstrateWidth);
    set("height", SubstrateHeight);
    // Only 3 makes a manual roll; a missing mode or another number gives a smart one.
    const bool isManual = words["mode"] == std::to_string(Manual);
    if (words.contains("part") || isManual)
        firmware.Set(SubstratePrinterProperties, SubstratePartNumber,
                     words.contains("part") ? words["part"] : "MANUAL");
    else
        firmware.Reset(SubstratePrinterProperties, SubstratePartNumber);
    // Stays ahead of the sensor, the errors and the mode: the handler on LabelsLeft answers 0 with
    // RunOut, and the lines below then put right what that changes.
    control.Set("Roll", "LabelsLeft", words.contains("labels") ? words["labels"] : "0");
    set("continuous", SubstrateIsContinuous);
    set("rfid", SubstrateIsRfidMedia);
    firmware.Set(SubstratePrinterProperties, MediaTofSensorBlocked, true);
    firmware.Set(Error, MediaIsInvalid, false);
    firmware.Set(Error, MediaNotLoadedError, false);
    // The application reads the size when the mode changes.
    firmware.Set(SubstratePrinterProperties, SubstrateMode, isManual ? Manual : Smart);
    // It has to measure labels that tell nothing themselves.
    firmware.Set(PrintOperations, ReadyForHaldenPrinting, !isManual);
    // A manual ribbon adds 1 to the operation mode: smart labels give 1 or 2, manual labels 3 or
    // 4.
    const bool isManualRibbon = firmware.Number(RibbonPrinterProperties, RibbonMode) == Manual;
    firmware.Set(PrintOperations, PrinterOperationMode,
                 (isManual ? ManualLabelSmartRibbon : SmartLabelSmartRibbon) + isManualRibbon);
    firmware.Order(Error, HeadOpenError, false);
}

/// A USB stick with what the folder holds. What the application writes there stays in the folder.
void Scenes::PlugIn(const std::filesystem::path &folder) {
    const std::filesystem::path stick = PlatformStrings::Devices::UsbPath;
    std::error_code error;
    // Removes the link itself, not the folder behind it. It has to go first, as no link can be
    // made over an existing one.
    remove(stick, error);
    if (folder.empty())
        return;
    if (is_directory(folder, error))
        create_directory_symlink(folder, stick, error);
    // Catches both a folder that does not exist and a link that could not be made.
    if (!is_symlink(stick, error))
        control.Set(Scene, Problem, "cannot plug in " + folder.string());
}

void Scenes::SetError(const std::string &name, bool isSet) {
    if (firmware.IsOffered(Error, name))
        firmware.Order(Error, name, isSet);
    else
        control.Set(Scene, Problem, "this printer has no error " + name);
}
