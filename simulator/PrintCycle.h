#pragma once

#include "simulator/Component.h"
#include "simulator/ZplScript.h"

#include <cstdint>
#include <deque>
#include <optional>

/// How the printer reports a job while something stops it, such as missing labels.
std::optional<std::string> Obstacle(Component &firmware);

/// Hands may be at the cutter, the tarp or the diverter, or in the labels' way, also until labels
/// without an ID are measured.
bool IsHeldForHands(Component &firmware);

/// What is to be printed, and who wants to hear of it.
struct PrintTask {
    std::string folder;             ///< of the page files, or the file of a script
    std::string queueEntry;         ///< the spooler's own name for the job, which no other job gets
    QByteArray script;              ///< in place of page files
    std::uint32_t pages = 1;        ///< labels, copies included
    std::uint32_t pagesPerCopy = 0; ///< 0: each label has a page of its own
    std::uint32_t copies = 1;
    bool collated = false;
    bool onDemand = false; ///< pauses after each label
    bool hasTags = false;  ///< reads or writes the labels' RFID tags
    std::function<void(const std::string &status)> onStatus;
    std::function<void()> onEnd; ///< of the spooler's jobs alone
};

/// Prints one job at a time, label by label, as the firmware does.
class PrintCycle {
public:
    PrintCycle(Component &firmware, Component &zplHost, Component &control);

    /// As the printer's present settings say.
    ZplScript Read(const QByteArray &script);

    /// As soon as the jobs before it are done.
    void Print(PrintTask task);

    /// Goes on with a job that is paused or failed.
    void Resume(std::uint32_t first, std::uint32_t last, bool onDemand);
    /// The same up to the last label, unless a range comes right behind, which tells more.
    void ResumeSoon(std::uint32_t first, bool onDemand);

    /// Whether the next job of the spooler stops before its first label, as behind a pause.
    void HoldNextJob(bool isHeld);

    void Cancel();
    /// The job of the spooler, which may still wait behind a script.
    void CancelSpooled();
    /// The jobs behind the present one too.
    void CancelAll();

private:
    enum class State { Idle, Printing, Pausing, Paused, Failed, Canceling, Resting };

    void StartJob();
    void StartPage();
    void FinishPage();
    void FinishJob(const std::string &status);
    void Pause(bool atOnce);
    void Fail(const std::string &status);
    QImage Picture();
    /// By a user, who sees no script in a queue, and on a printer without a spooler no job at all.
    /// They go on alone.
    bool CanBeResumed() const;
    /// Behind the last label nothing is left to stop: going on would print that again.
    bool IsPrinted() const { return page >= end; }
    /// About a job that outlives the printer.
    template <typename Value> void Note(const char *name, const Value &value);
    void Enter(State newState, const std::string &status);
    /// The label that prints now, or will when the job goes on.
    void TellPage();
    /// Replaces whatever was to come.
    void Next(std::chrono::milliseconds time, std::function<void()> step);
    std::string PageFile() const;

    Component &firmware, &zplHost, &control;
    std::deque<PrintTask> tasks; ///< the first one prints
    State state = State::Idle;
    std::uint32_t page = 0, end = 0;
    std::unique_ptr<QObject> step;
};
