/*
 * Simulates a printer that works through a queue of jobs label by label, driven by timers and by
 * changes of the firmware's properties. A job runs from StartJob to FinishJob; in between,
 * StartPage and FinishPage lead to one another until page reaches end. The job under way is the
 * front of tasks, so whatever reads it needs one there. One pending step carries the cycle on, and
 * an immediate pause, a failure or a cancellation drops or replaces it. The place in a spooled job
 * is kept in the control component, where StartJob finds it after a restart.
 */
#include "simulator/PrintCycle.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/FileOperation.h"
#include "simulator/LabelPicture.h"
#include "simulator/RfidLabel.h"

#include <algorithm>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

static constexpr char BegunJob[] = "Begun Job", Entry[] = "entry", Page[] = "page",
                      IsHeld[] = "held", IsNextHeld[] = "next held";

// The order decides which status is told when several errors are set. The handlers in the
// constructor hold references into this list, which stay valid because it is static.
static const std::vector<std::pair<std::string, std::string>> &Obstacles() {
    static const std::string stopped = "Print Error";
    static const std::vector<std::pair<std::string, std::string>> obstacles{
        {LowPowerError, "Print Error Low Power"},
        {MediaIsInvalid, "Print Error Media Is Invalid"},
        {HeadOpenError, stopped},
        {DoorOpenError, stopped},
        {FatalError, stopped},
        {SubstrateOutError, stopped},
        {SubstrateStallError, stopped},
        {RibbonRemainingOut, stopped},
        {RibbonStallError, stopped},
    };
    return obstacles;
}

std::optional<std::string> Obstacle(Component &firmware) {
    for (const auto &[error, status] : Obstacles())
        if (firmware.Flag(Error, error))
            return status;
    return {};
}

// StartPage asks again after 100 ms while this is true, and FinishPage asks once more before a
// label counts. IsOffered goes first where a printer may lack the property.
bool IsHeldForHands(Component &firmware) {
    static constexpr int HoldPrinting = 0, PeelModule = 2, PeelModuleWithSensor = 3;
    const long long accessory = firmware.Number(AccessoryProperties, PostPrintAccessoryType);
    return firmware.Flag(General, EnterCutterRepairMode) ||
           firmware.Flag(TrackOperation, MotionSuspended) ||
           (firmware.IsOffered(General, LoadLabels) && firmware.Flag(General, LoadLabels)) ||
           (firmware.IsOffered(PrintOperations, ReadyForHaldenPrinting) &&
            !firmware.Flag(PrintOperations, ReadyForHaldenPrinting)) ||
           ((accessory == PeelModule || accessory == PeelModuleWithSensor) &&
            firmware.Number(AccessoryProperties, AccessoryPreparingState) == HoldPrinting);
}

PrintCycle::PrintCycle(Component &printer, Component &zpl, Component &simulation)
    : firmware(printer), zplHost(zpl), control(simulation) {
    // "refusal" lets each job end in an error.
    control.Offer("Outcome", "Simulator/Job", "outcome", "success");
    // 0: a roll without end.
    control.Offer("Roll", "LabelsLeft", "uint32", 0);
    // Who is switched off in the middle of a job goes on there, or stays paused.
    for (const char *name : {Entry, Page, IsHeld, IsNextHeld}) {
        control.Offer(BegunJob, name, "string", "");
        control.Keep(BegunJob, name);
    }

    firmware.On(PrintOperations, PausePrinting, [this] { Pause(false); });
    firmware.On(PrintOperations, PausePrintingNow, [this] { Pause(true); });
    firmware.On(PrintOperations, CancelPrinting, [this] { Cancel(); });
    // A job that no user can resume goes on by itself at the same label once the error is gone. If
    // another obstacle remains, StartPage fails it again with that one's status.
    for (const auto &[error, status] : Obstacles())
        firmware.On(Error, error, [this, &error = error, &status = status] {
            if (firmware.Flag(Error, error))
                Fail(status);
            else if (state == State::Failed && !CanBeResumed())
                Resume(page, end - 1, false);
        });
    firmware.On(PrintOperations, CompleteCurrentLabelAndProceedNextLabel, [this](bool succeeds) {
        if (!succeeds || !firmware.Flag(PrintOperations, CompleteCurrentLabelAndProceedNextLabel))
            return;
        // One label, also when the application names it right behind.
        if (state == State::Paused)
            Next(300ms, [this] { Resume(page, end - 1, tasks.front().onDemand); });
        // Not through Next, which would replace the resumption just planned.
        firmware.After(300ms, [this] {
            firmware.Set(PrintOperations, CompleteCurrentLabelAndProceedNextLabel, false);
        });
    });
}

ZplScript PrintCycle::Read(const QByteArray &script) {
    return {script, zplHost.Text(PrintOperations, ZPLFormatCharacter)[0],
            zplHost.Text(PrintOperations, ZPLDelimiterCharacter)[0]};
}

void PrintCycle::Print(PrintTask task) {
    tasks.push_back(std::move(task));
    if (state == State::Idle)
        StartJob();
}

void PrintCycle::StartJob() {
    firmware.Set(PrintOperations, HasProcessingJob, true);
    firmware.Set(PrintOperations, JobPrintingComplete, false);
    firmware.Set(PrintOperations, IsPrinting, true);
    const std::string &entry = tasks.front().queueEntry;
    // Switched off with Page kept at 3, the same job goes on at page 3, its fourth label; another
    // one starts at 0.
    const bool wasBegun = !entry.empty() && control.Text(BegunJob, Entry) == entry;
    page = wasBegun ? static_cast<std::uint32_t>(control.Number(BegunJob, Page)) : 0;
    const bool wasHeld = wasBegun && control.Flag(BegunJob, IsHeld);
    Note(Entry, entry);
    end = tasks.front().pages;
    const bool isHeld = wasHeld || control.Flag(BegunJob, IsNextHeld);
    if (isHeld && CanBeResumed() && !IsPrinted())
        return Enter(State::Paused, "Print Paused");
    Enter(State::Printing, "Printing");
    StartPage();
}

// An obstacle comes before a pause, and a pause before the wait for hands, so a job can still be
// paused while it waits.
void PrintCycle::StartPage() {
    if (IsPrinted())
        return FinishJob("Print Complete");
    // Also when it has to wait: from there the job goes on.
    TellPage();
    if (const auto status = Obstacle(firmware))
        return Fail(*status);
    if (state == State::Pausing)
        return Enter(State::Paused, "Print Paused");
    if (IsHeldForHands(firmware))
        return Next(100ms, [this] { StartPage(); });
    if (!tasks.front().hasTags || !HasTag(firmware))
        return Next(300ms, [this] { FinishPage(); });
    // A pause may come at any time, also between two labels.
    const auto tell = [this](const char *status) {
        // Enter sets the state too, so without this check a pause asked for meanwhile would be
        // lost.
        if (state == State::Printing)
            Enter(State::Printing, status);
    };
    tell("Encoding Rfid");
    Next(150ms, [this, tell] {
        tell("Printing");
        Next(150ms, [this] { FinishPage(); });
    });
}

// What stops a label before page is raised, such as hands, a refusal or a missing folder, leaves
// page alone, so that label is still to come.
void PrintCycle::FinishPage() {
    // They may have come since the label began.
    if (IsHeldForHands(firmware))
        return StartPage();
    // The job may have been deleted meanwhile, or its stick pulled out.
    const std::string &folder = tasks.front().folder;
    if (control.Text("Outcome", "Simulator/Job") == "refusal" ||
        (!folder.empty() && !FileOperation::Exists(folder)))
        return Fail("Print Error");
    // The picture and the tag's file go by page, so both come before it is raised.
    KeepPrinted(Picture());
    if (tasks.front().hasTags)
        ProcessTag(firmware, PageFile());
    control.Order("Rfid", "NextTag", true);
    if (const long long left = control.Number("Roll", "LabelsLeft"))
        control.Order("Roll", "LabelsLeft", left - 1);
    firmware.Set(PrintOperations, CurrentPagePrinted, true);
    firmware.Increase(AnalyticsLifetime, LifetimeLabelsPrinted);
    // Kept once the label is out, so that a restart does not print it again.
    Note(Page, ++page);
    // The application counts the label when the pause comes while it still reads as printed.
    if ((tasks.front().onDemand || state == State::Pausing) && !IsPrinted())
        Enter(State::Paused, "Print Paused");
    Next(50ms, [this] {
        firmware.Set(PrintOperations, CurrentPagePrinted, false);
        if (state != State::Paused)
            StartPage();
    });
}

void PrintCycle::FinishJob(const std::string &status) {
    Note(Entry, "");
    // Out of the queue before the callbacks run, as onEnd can make the spooler hand in its next
    // job at once. Note above still needs it at the front.
    const PrintTask task = std::move(tasks.front());
    tasks.pop_front();
    firmware.Set(PrintOperations, CurrentPagePrinted, false);
    firmware.Set(Error, PrintJobError, false);
    firmware.Set(PrintOperations, IsPrinting, false);
    firmware.Set(PrintOperations, JobPrintingComplete, true);
    firmware.Set(PrintOperations, PrintJobStatus, status);
    firmware.Set(PrintOperations, PrintJobStatus, "");
    firmware.Set(PrintOperations, HasProcessingJob, false);
    firmware.Increase(General, LifeTimePrintJobsCount);
    // The next job waits, so that nobody misses the end of this one.
    state = State::Resting;
    Next(50ms, [this] {
        state = State::Idle;
        if (!tasks.empty())
            StartJob();
    });
    if (task.onStatus)
        task.onStatus(status);
    if (task.onEnd)
        task.onEnd();
}

// Holds the next job even when none is printing. A plain pause takes effect between labels; one at
// once drops the pending step, and a label not yet counted is still to be printed.
void PrintCycle::Pause(bool atOnce) {
    HoldNextJob(true);
    if ((state != State::Printing && state != State::Pausing) || IsPrinted())
        return;
    Enter(State::Pausing, "Print Pausing");
    if (atOnce) {
        step.reset();
        Enter(State::Paused, "Print Paused");
    }
}

// The first failure stays: another error while Failed changes nothing, nor does one while Idle,
// Resting or Canceling.
void PrintCycle::Fail(const std::string &status) {
    if ((state != State::Printing && state != State::Pausing && state != State::Paused) ||
        IsPrinted())
        return;
    step.reset();
    firmware.Set(Error, PrintJobError, true);
    Enter(State::Failed, status);
}

void PrintCycle::ResumeSoon(std::uint32_t first, bool onDemand) {
    if (state == State::Paused || state == State::Failed)
        Next(20ms, [=, this] { Resume(first, tasks.front().pages - 1, onDemand); });
}

bool PrintCycle::CanBeResumed() const {
    return tasks.front().onEnd && firmware.IsOffered(PrintOperations, PausePrinting);
}

// StartJob reads this without clearing it, so it holds one job after another until it is taken
// back.
void PrintCycle::HoldNextJob(bool isHeld) { control.Set(BegunJob, IsNextHeld, isHeld); }

void PrintCycle::Resume(std::uint32_t first, std::uint32_t last, bool onDemand) {
    if (state != State::Paused && state != State::Failed)
        return;
    page = first;
    // Pages count from 0 and last is included: of 10 labels, 2 to 20 gives min(20, 9) + 1 = 10.
    // The limit comes before the 1 is added, since the largest number would wrap to 0.
    end = std::min(last, tasks.front().pages - 1) + 1;
    tasks.front().onDemand = onDemand;
    // Fail or ResumeSoon may have done away with the step that clears this.
    firmware.Set(PrintOperations, CurrentPagePrinted, false);
    firmware.Set(Error, PrintJobError, false);
    Enter(State::Printing, "Printing");
    StartPage();
}

void PrintCycle::Cancel() {
    if (state == State::Idle || state == State::Resting || state == State::Canceling)
        return;
    // In this state Pause, Fail and Resume leave the step alone, so the end 200 ms later is not
    // lost.
    Enter(State::Canceling, "Print Canceling");
    Next(200ms, [this] { FinishJob("Print Canceled"); });
}

void PrintCycle::CancelSpooled() {
    const auto job =
        std::ranges::find_if(tasks, [](const PrintTask &task) { return task.onEnd != nullptr; });
    if (job == tasks.end())
        return;
    // While Resting, the front job has not begun and is taken out like one further behind.
    if (job == tasks.begin() && state != State::Resting)
        return Cancel();
    const PrintTask task = std::move(*job);
    tasks.erase(job);
    task.onEnd();
}

void PrintCycle::CancelAll() {
    const bool busy = state != State::Idle && state != State::Resting;
    // The job under way is left for Cancel. The others leave the queue before their onEnd runs,
    // which can reach back into it.
    while (tasks.size() > (busy ? 1 : 0)) {
        const PrintTask task = std::move(tasks.back());
        tasks.pop_back();
        if (task.onEnd)
            task.onEnd();
    }
    Cancel();
}

template <typename Value> void PrintCycle::Note(const char *name, const Value &value) {
    // A script keeps nothing, and so does not wipe the place of a job begun before a restart.
    if (!tasks.front().queueEntry.empty())
        control.Set(BegunJob, name, value);
}

void PrintCycle::Enter(State newState, const std::string &status) {
    state = newState;
    // Pausing, Failed and Canceling count as held too, so after a restart the job waits as paused
    // if it can be resumed.
    Note(IsHeld, state != State::Printing);
    firmware.Set(PrintOperations, PrintJobStatus, status);
    // Behind the status, which lets the application count the label before.
    if (state == State::Paused || state == State::Failed)
        TellPage();
    if (tasks.front().onStatus)
        tasks.front().onStatus(status);
}

void PrintCycle::TellPage() {
    Note(Page, page);
    firmware.Set(PrintOperations, CurrentPrintingPageNumber, page);
}

void PrintCycle::Next(std::chrono::milliseconds time, std::function<void()> work) {
    step = std::make_unique<QObject>();
    firmware.After(time, std::move(work), step.get());
}

QImage PrintCycle::Picture() {
    const QByteArray &script = tasks.front().script;
    if (script.isEmpty())
        return PictureOfPage(PageFile());
    static constexpr double MilsPerInch = 1000, MostDots = 32'000;
    // 4000 mils at 300 dpi are 4 inches, so 1200 dots. The limit applies before the cast, which a
    // huge setting could otherwise overflow.
    const auto dots = [this](const std::string &length) {
        const double inches =
            static_cast<double>(firmware.Number(SubstratePrinterProperties, length)) / MilsPerInch;
        const auto resolution =
            static_cast<double>(zplHost.Number(PrintOperations, ZPLEmulatedDpi));
        return static_cast<int>(std::min(inches * resolution, MostDots));
    };
    return Read(script).Draw(page, {dots(ZplLabelWidthInMils), dots(ZplLabelHeightInMils)});
}

/// Copies print the same page files again, whole sets of them when they are collated.
std::string PrintCycle::PageFile() const {
    const PrintTask &task = tasks.front();
    // With 2 copies of 3 pages, labels 0 to 5 take files 0, 1, 2, 0, 1, 2 when collated and 0, 0,
    // 1, 1, 2, 2 when not. A count of 0 is caught before it could divide.
    const std::uint32_t original = !task.pagesPerCopy ? page
                                   : task.collated    ? page % task.pagesPerCopy
                                                      : page / std::max(task.copies, 1u);
    return task.folder + "/" + std::to_string(original);
}
