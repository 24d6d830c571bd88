/*
 * Turns complete folders in the spool folder into a list of jobs, published as property groups,
 * and takes the first one through a chain of steps: launch the application, ask it about the
 * labels, ask it about the tags, print. Begin moves along the chain, passes over checks that are
 * switched off, and otherwise waits for a handler set in the constructor or for a timer. Printing
 * is left to PrintCycle, whose onEnd drops the job and so begins the next. A stopped job that goes
 * on with other labels is checked again first, while resumption holds what to do afterwards.
 */
#include "simulator/PrintSpooler.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/ReplaceFile.h"
#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/PostPrintOperationHelper.h"
#include "engine/StringOperation.h"

#include <QFile>

#include <algorithm>
#include <array>
#include <charconv>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

// As the end of a range it comes to mean the last label, since PrintCycle::Resume limits it to
// that; in PrintingUnPaused it means that no page is named.
static constexpr std::uint32_t NoPage = 0xFFFFFFFF;

PrintSpooler::PrintSpooler(Component &service, Component &touchScreen, Component &handler,
                           Component &printer, PrintCycle &printCycle)
    : spooler(service), application(touchScreen), jobHandler(handler), firmware(printer),
      cycle(printCycle), spoolFolder(handler.Text(PrintOperations, PathToSpooledJobs)) {
    spooler.On(PrintOperations, PrintQueueMoveJobUp, [this] { Move(PrintQueueMoveJobUp, -1); });
    spooler.On(PrintOperations, PrintQueueMoveJobDown, [this] { Move(PrintQueueMoveJobDown, 1); });
    spooler.On(PrintOperations, CancelPrintJob, [this] {
        Cancel(spooler.Text(PrintOperations, CancelPrintJob));
        spooler.Set(PrintOperations, CancelPrintJob, "");
    });
    spooler.On(PrintOperations, CancelAllPrintJobs, [this] { CancelAll(); });
    application.On(PrintOperations, ZPLCancelAllJobs, [this] {
        if (!application.Flag(PrintOperations, ZPLCancelAllJobs))
            return;
        CancelAll();
        application.Set(PrintOperations, ZPLCancelAllJobs, false);
    });

    spooler.On(PrintOperations, RunAppLaunched, [this] {
        // A launch that is told after the wait has run out changes nothing.
        if (step == Step::LaunchApplication)
            Begin(Step::AskForMedia);
    });
    spooler.On(PrintOperations, CanSendCurrentJobToPrintResponse, [this] {
        // Both questions share this one answer, so the step tells which of them it belongs to.
        if (step != Step::AskForMedia && step != Step::AskForTags)
            return;
        if (spooler.Flag(PrintOperations, CanSendCurrentJobToPrintResponse))
            return Begin(step == Step::AskForMedia ? Step::AskForTags : Step::Print);
        if (!resumption)
            return Drop(jobs.front().name);
        // It stays stopped.
        resumption = nullptr;
        // Not through Begin, which would find no resumption and hand the job to the printer a
        // second time.
        patience.reset();
        step = Step::Print;
    });

    // Who switches a check off leaves its question unanswered, and other labels may make it
    // needless. Their name, which is told with the first check, may also need a new question.
    for (const auto &[check, question] :
         {std::pair(CheckPrinterHasCorrectMediaBeforePrint, Step::AskForMedia),
          std::pair(CheckRfidUndetectedWarning, Step::AskForTags)}) {
        spooler.On(PrintOperations, check, [this, question = question] {
            // Relies on the steps being declared in the order of the chain. News of the labels
            // while the tags are asked about leads back to the first question; news of the tags
            // while the labels are asked about is ignored, as that question is still to come.
            if (step < question || step == Step::Print)
                return;
            // Once, also when it is told twice: the answer to a second question would be taken for
            // that to the next check's.
            BeginAfter(20ms, question);
        });
    }

    spooler.On(PrintOperations, ResumePrintingPageRange, [this] {
        // "2:9", or "2" for one label.
        const std::string &range = spooler.Text(PrintOperations, ResumePrintingPageRange);
        const char *rangeEnd = range.data() + range.size();
        // "2:9" gives 2 and 9 and prints without stops; "2" leaves last at NoPage but pauses after
        // that label. Where no number follows the colon, from_chars leaves last alone, so "2:"
        // runs to the end.
        std::uint32_t first = 0, last = NoPage;
        const auto [rest, error] = std::from_chars(range.data(), rangeEnd, first);
        if (error != std::errc())
            return;
        if (rest != rangeEnd)
            std::from_chars(rest + 1, rangeEnd, last);
        GoOn([=, this, onDemand = rest == rangeEnd] {
            cycle.HoldNextJob(false);
            cycle.Resume(first, last, onDemand);
        });
    });
    application.On(PrintOperations, PrintingUnPaused,
                   [this] { ResumeAt(application.Number(PrintOperations, PrintingUnPaused)); });

    QObject::connect(&watcher, &QFileSystemWatcher::directoryChanged, &watcher, [this] {
        // Who pauses means the jobs that are there, not one that comes hours later.
        if (jobs.empty())
            cycle.HoldNextJob(false);
        // Behind the release above, since a job found here may start at once, and StartJob reads
        // the hold.
        FindJobs();
    });
    // Watched before the first search, so that a job which comes in between is noticed.
    watcher.addPath(QString::fromStdString(spoolFolder));
    FindJobs();
}

/// A job that brings its pages along is complete with its marker, one that lies in the job store
/// with its metadata.
static bool IsComplete(const std::wstring &folder) {
    if (!FileOperation::Exists(folder + JobFileSystemStrings::MetaDataPathName))
        return false;
    std::error_code error;
    const JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
    // When the paths can't be compared, equivalent returns false, and no marker is asked for.
    return !std::filesystem::equivalent(data.JobPath, FilePath(folder).path, error) ||
           FileOperation::Exists(folder + JobFileSystemStrings::TransferDonePathName);
}

void PrintSpooler::FindJobs() {
    auto folders = FileOperation::EnumerateDirectories(spoolFolder);
    // Each name ends in the time at which its job came.
    static constexpr std::size_t TimeStamp = 17;
    // Compares the last 17 characters, not the names before them. The min keeps the start from
    // wrapping below 0 for a shorter path, which is compared whole.
    std::ranges::sort(folders, {}, [](const std::wstring &path) {
        return path.substr(path.size() - std::min(path.size(), TimeStamp));
    });
    for (const std::wstring &path : folders) {
        const std::string folder = StringOperation::WStringToUtf8(path);
        if (std::ranges::any_of(jobs, [&](const Job &job) { return job.folder == folder; }))
            continue;
        // Watched before it is looked at: what is written in between would go unnoticed.
        watcher.addPath(QString::fromStdString(folder));
        if (!IsComplete(path))
            continue;
        // An incomplete folder stays watched instead, and a change in it leads back here.
        watcher.removePath(QString::fromStdString(folder));
        List(folder);
    }
}

void PrintSpooler::List(const std::string &folder) {
    const JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
    // The number goes up with each job, so that the late withdrawal in Drop does not hit a newer
    // one.
    const Job job{"Job " + std::to_string(++jobsSeen), folder};
    spooler.OfferGroup("<internal name of the job>", job.name);
    const auto set = [&](const std::string &name, const auto &value) {
        spooler.Set(job.name, name, value);
    };
    set(PrintJobName, data.JobName);
    set(PrintJobPath, folder);
    set(PrintJobExternalId, FileOperation::GetFileName(data.JobPath));
    set(PrintJobTime, data.JobTime);
    set(PrintJobMaterialName, data.SubstratePart);
    set(DisablePrintJobMaterialNameMatch, data.DisableSubstratePartMatch);
    set(ExternalPrintJobPages, data.NumberOfPages);
    set(PrintJobLabelSizeXDots, data.LabelSizeX);
    set(PrintJobLabelSizeYDots, data.LabelSizeY);
    set(PrintJobType, data.JobType);
    set(PrintJobSource, data.JobSource);
    set(StoredPrintJobInternalPath, data.JobPath);
    set(PrintJobNumOfCopies, data.Copies);
    set(PrintJobNumOfOriginalPages, data.PagesPerCopy);
    set(PrintJobCollatedPrinting, data.Collate);
    set(PrintJobPrintSidesOption, data.PrintSides);
    set(PrintJobHasRfidOperations, data.HasRfidOperations);
    set(ExternalPrintJobStatus, "Print Pending");
    set(CurrentPrintJobSourcePath, data.JobPath);

    jobs.push_back(job);
    // Behind the job's own properties, so that whoever finds the name here finds them filled in.
    spooler.Offer(AllJobsGroup, job.name, "string", job.name);
    UpdatePositions();
    if (step == Step::None)
        Begin(Step::LaunchApplication);
}

void PrintSpooler::UpdatePositions() {
    for (std::size_t i = 0; i < jobs.size(); ++i)
        spooler.Set(jobs[i].name, PrintJobQueuePosition, i);
    spooler.Set(General, TotalJobsQueued, jobs.size());
    // The job that prints is left out: of three jobs, two are still to print.
    spooler.Set(PrintOperations, NumberOfJobsToPrint, jobs.size() - (step == Step::Print));
}

void PrintSpooler::Drop(const std::string &name) {
    const auto place = std::ranges::find(jobs, name, &Job::name);
    if (place == jobs.end())
        return;
    const bool wasFirst = place == jobs.begin();
    // The name passed in may belong to this very entry, as with jobs.front().name, so job.name is
    // used from here on.
    const Job job = std::move(*place);
    jobs.erase(place);
    FileOperation::DeleteDirectory(job.folder, true, {});
    SyncFile(spoolFolder); // Else a power cut brings it back.
    // FinishJob calls onStatus before onEnd, so a job that was printed to its end already says so
    // here.
    if (spooler.Text(job.name, ExternalPrintJobStatus) != "Print Complete")
        spooler.Set(job.name, ExternalPrintJobStatus, "Print Canceled");
    // An empty list alone does not tell whether the job is done.
    spooler.After(
        2000ms,
        [this, name = job.name] {
            spooler.Withdraw(AllJobsGroup, name);
            spooler.WithdrawGroup(name);
        },
        &watcher);
    // Has to come before UpdatePositions: with an empty list and the step still at Print, 0 - 1
    // would wrap.
    if (wasFirst)
        Begin(Step::None);
    UpdatePositions();
    if (wasFirst && !jobs.empty())
        Begin(Step::LaunchApplication);
}

void PrintSpooler::Cancel(const std::string &name) {
    // A job whose labels are checked again is still with the printer, though the step is not
    // Print, so it has to end there too.
    if ((step == Step::Print || resumption) && jobs.front().name == name)
        cycle.CancelSpooled(); // The job leaves the list once the printer has stopped.
    else
        Drop(name);
}

void PrintSpooler::CancelAll() {
    // From the back, since dropping the first job would begin the next one.
    while (jobs.size() > 1)
        Drop(jobs.back().name);
    if (!jobs.empty())
        Cancel(jobs.front().name);
    // Reaches the scripts as well, which are not in this list.
    cycle.CancelAll();
}

void PrintSpooler::Move(const std::string &command, int places) {
    const auto place = std::ranges::find(jobs, spooler.Text(PrintOperations, command), &Job::name);
    const std::ptrdiff_t from = place - jobs.begin(), to = from + places;
    // Once a step has begun, the first job keeps its place: of three jobs, the one at 1 can move
    // to 2 but not to 0.
    const std::ptrdiff_t firstThatMoves = step == Step::None ? 0 : 1;
    if (place != jobs.end() && from >= firstThatMoves && to >= firstThatMoves &&
        to < std::ssize(jobs)) {
        std::swap(jobs[from], jobs[to]);
        UpdatePositions();
    }
    spooler.Set(PrintOperations, command, "");
    // Flipped even when nothing could move, so the value changes with each command.
    spooler.Set(PrintOperations, PrintQueueReordered,
                !spooler.Flag(PrintOperations, PrintQueueReordered));
}

void PrintSpooler::BeginAfter(std::chrono::milliseconds time, Step next) {
    // The old object takes its pending step along, so two calls in a row lead to one Begin.
    patience = std::make_unique<QObject>();
    const auto begin = [this, next] { Begin(next); };
    spooler.After(time, begin, patience.get());
}

void PrintSpooler::Begin(Step next) {
    step = next;
    // Whatever led here, a step still waiting for its time is off, such as the one after 5 seconds
    // when the application answers sooner.
    patience.reset();
    switch (next) {
    case Step::None:
        resumption = nullptr;
        break;
    case Step::LaunchApplication:
        if (!spooler.Flag(PrintOperations, LaunchRunAppOnJobReceived) ||
            !application.IsOffered(PrintOperations, LaunchRunAppOnJobReceived))
            return Begin(Step::AskForMedia);
        // Set before the application is told: if its answer came at once, a timer started
        // afterwards would lead back to the media question.
        BeginAfter(5000ms, Step::AskForMedia);
        application.Set(PrintOperations, LaunchRunAppOnJobReceived, true);
        break;
    // An application that has ended orders its checks anew when it is back.
    case Step::AskForMedia: {
        if (!spooler.Flag(PrintOperations, CheckPrinterHasCorrectMediaBeforePrint))
            return Begin(Step::AskForTags);
        // Waits without a timer, until news of a check begins the question anew.
        if (!application.IsOffered(PrintOperations, CanSendCurrentJobToPrint))
            return;
        const std::string &job = jobs.front().name;
        // These belong to the question and are set first, so that the application has them when it
        // is asked.
        application.Set(PrintOperations, CurrentPrintJobSubstratePartNumber,
                        spooler.Text(job, PrintJobMaterialName));
        application.Set(PrintOperations, DisablePrintJobSubstratePartNumberMatch,
                        spooler.Flag(job, DisablePrintJobMaterialNameMatch));
        application.Set(PrintOperations, CanSendCurrentJobToPrint, true);
        break;
    }
    case Step::AskForTags:
        if (!spooler.Flag(PrintOperations, CheckRfidUndetectedWarning))
            return Begin(Step::Print);
        if (!application.IsOffered(PrintOperations, CanSendCurrentRfidJobToPrint))
            return;
        application.Set(PrintOperations, CurrentPrintJobHasRfidOperations,
                        spooler.Flag(jobs.front().name, PrintJobHasRfidOperations));
        application.Set(PrintOperations, CanSendCurrentRfidJobToPrint, true);
        break;
    case Step::Print:
        // GoOn compares with this to see whether other labels were loaded since.
        labels = LoadedLabels();
        // Emptied before it is called, so that the job no longer counts as being checked. The
        // printer already has the job, so PrintJob is passed over.
        if (resumption)
            return std::exchange(resumption, nullptr)();
        UpdatePositions();
        PrintJob();
        break;
    }
}

void PrintSpooler::PrintJob() {
    const Job &job = jobs.front();
    const JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(job.folder);
    PrintTask task;
    task.folder = data.JobPath;
    // The folder keeps its name through a restart, so StartJob can recognise by it a job that was
    // begun.
    task.queueEntry = job.folder;
    if (data.JobSource == JobMetaDataContainer::ZPLSourceName) {
        const bool tells = application.IsOffered(PrintOperations, ZPLRenderingJob);
        if (tells)
            application.Set(PrintOperations, ZPLRenderingJob, true);
        QFile script(QString::fromStdString(data.JobPath));
        if (script.open(QIODevice::ReadOnly))
            task.script = script.readAll();
        if (tells)
            application.Set(PrintOperations, ZPLRenderingJob, false);
    }
    task.pages = data.NumberOfPages;
    task.pagesPerCopy = data.PagesPerCopy;
    task.copies = data.Copies;
    task.collated = data.Collate;
    task.onDemand = data.PrintStyle != 0 || IsPeeledByHand(data);
    task.hasTags = data.HasRfidOperations;
    // Holds the name by value, as the entries in jobs change places and are erased.
    task.onStatus = [this, name = job.name](const std::string &status) {
        spooler.Set(name, ExternalPrintJobStatus, status);
    };
    task.onEnd = [this, name = job.name, data] {
        // Ahead of Drop, which may hand in the next job right away.
        if (IsPeeledByHand(data))
            cycle.HoldNextJob(true);
        Drop(name);
    };
    cycle.Print(std::move(task));
}

bool PrintSpooler::IsPeeledByHand(const JobMetaDataContainer &job) const {
    // "SetByPrinter" goes by the setting at the time of asking, so the result can differ between
    // the start and the end of a job.
    const std::string &operation = job.UserPostPrintOperation == "SetByPrinter"
                                       ? jobHandler.Text(PrintOperations, UserPostPrintOperation)
                                       : job.UserPostPrintOperation;
    return std::ranges::any_of(std::array{false, true}, [&](bool isContinuous) {
        return operation == PostPrintOperationHelper::SetPostPrintOperation(
                                PostPrintOperationType::PeelWithManualNext, isContinuous);
    });
}

void PrintSpooler::ResumeAt(long long page) {
    if (page == NoPage)
        return;
    GoOn([=, this] {
        cycle.HoldNextJob(false);
        // Read when the action runs, which may be after a check. Without a job in the list,
        // default metadata decides.
        const JobMetaDataContainer data = jobs.empty()
                                              ? JobMetaDataContainer()
                                              : JSONJobMetaData::ReadMetaData(jobs.front().folder);
        cycle.ResumeSoon(static_cast<std::uint32_t>(page),
                         data.PrintStyle != 0 || IsPeeledByHand(data));
    });
}

void PrintSpooler::GoOn(std::function<void()> resume) {
    const bool isBeingChecked = resumption != nullptr;
    // Goes on at once unless the job is with the printer and the labels differ from those noted at
    // Step::Print. During a check, a new request just replaces the waiting one and asks nothing
    // again.
    if (!isBeingChecked && (step != Step::Print || labels == LoadedLabels()))
        return resume();
    // The application often sends two in a row, of which the second tells more.
    resumption = std::move(resume);
    // The action is stored by now, since Begin runs straight through to it when both checks are
    // off.
    if (!isBeingChecked)
        Begin(Step::AskForMedia);
}

std::string PrintSpooler::LoadedLabels() const {
    // Goes by the part number, so a new roll of the same kind counts as unchanged.
    return firmware.Text(SubstratePrinterProperties, SubstratePartNumber);
}
