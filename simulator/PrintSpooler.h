#pragma once

#include "engine/JobMetaDataContainer.h"
#include "simulator/PrintCycle.h"

#include <QFileSystemWatcher>

/// Lists the jobs whose folders appear in the spool folder, has the application agree to each and
/// prints them in their order.
class PrintSpooler {
public:
    PrintSpooler(Component &spooler, Component &application, Component &jobHandler,
                 Component &firmware, PrintCycle &cycle);

    /// Goes on with the present job in the way that its metadata names by now.
    void ResumeAt(long long page);

private:
    struct Job {
        std::string name; ///< as the spooler calls it; the group of its properties
        std::string folder;
    };
    /// What has to happen before a job prints. Each step but the last may wait for an answer.
    enum class Step { None, LaunchApplication, AskForMedia, AskForTags, Print };

    void FindJobs();
    void List(const std::string &folder);
    void Drop(const std::string &name);
    void Cancel(const std::string &name);
    void CancelAll();
    void Move(const std::string &command, int places);
    void UpdatePositions();

    void Begin(Step next);
    /// Unless another step begins before.
    void BeginAfter(std::chrono::milliseconds time, Step next);
    void PrintJob();
    /// Resumes the present job. On other labels than before it is checked like a new one.
    void GoOn(std::function<void()> resume);
    std::string LoadedLabels() const;
    /// Each label has to be taken off before the next one comes: as the job asks for or, when it
    /// leaves that to the printer, as the user has set.
    bool IsPeeledByHand(const JobMetaDataContainer &job) const;

    Component &spooler, &application, &jobHandler, &firmware;
    PrintCycle &cycle;
    const std::string spoolFolder;
    QFileSystemWatcher watcher;
    std::deque<Job> jobs; ///< the first one prints, or is about to
    Step step = Step::None;
    std::string labels;               ///< on which the present job may print
    std::function<void()> resumption; ///< kept while a job is checked that has begun
    std::unique_ptr<QObject> patience;
    unsigned jobsSeen = 0;
};
