/*
 * Answers QML's questions about the list of stored jobs, mostly by a row's place. A question about
 * one row goes through JobAt, which takes the model and looks the job up anew, so nothing is
 * remembered between calls and a row that has gone gives an empty value, 0 or false. Questions
 * about the selection walk through the jobs that the list shows, or compare with the list's own
 * record of what was chosen. Label sizes and job sizes are read from the job's files when they are
 * first asked for.
 */
#include "jobs/store/KQStoredPrintJobsObject.h"

#include "jobs/store/DesignFile.h"

// A negative place is turned away before the cast, which would make a huge index of -1. The shared
// pointer keeps the job alive while it is read, even if another thread takes it off the list
// meanwhile.
std::shared_ptr<PrintJobInfo> KQStoredPrintJobsObject::JobAt(int i) const {
    const auto store = model.Get();
    return store && i >= 0 ? store->list->At(static_cast<std::size_t>(i)) : nullptr;
}

QString KQStoredPrintJobsObject::fileNameAt(int i) {
    return Of(i, [](const auto &job) { return QString::fromStdWString(job.name); });
}

QString KQStoredPrintJobsObject::creationDateAt(int i) {
    return Of(i,
              [](const auto &job) { return QString::fromStdString(job.CreationDateTimeString()); });
}

bool KQStoredPrintJobsObject::locked(int i) {
    const auto store = model.Get();
    return Of(i, [&](const auto &job) { return store->IsToBePrinted(job.path); });
}

bool KQStoredPrintJobsObject::selected(int i) {
    return Of(i, [](const auto &job) { return job.selected.load(); });
}

QString KQStoredPrintJobsObject::thumbnailAt(int i) {
    return Of(i,
              [](const auto &job) { return QString::fromStdWString(job.GetThumbnailPathName(0)); });
}

// Counts the flags of the shown jobs, while selectionOrderAt goes by the list's record of the
// selection. Without a model the count is 0.
uint KQStoredPrintJobsObject::selectedItemsCount() {
    const auto store = model.Get();
    return store ? static_cast<uint>(std::ranges::count_if(
                       store->list->Shown(), [](const auto &job) { return job->selected.load(); }))
                 : 0;
}

// With nothing chosen the index is -1, which JobAt turns away, so the name is empty.
QString KQStoredPrintJobsObject::fileNameAtFirstSelection() {
    return fileNameAt(fileIndexAtFirstSelection());
}

int KQStoredPrintJobsObject::fileIndexAtFirstSelection() {
    const auto store = model.Get();
    // A list of its own, so that the search and the subtraction below work on the same jobs while
    // others arrive. Without a model it is empty and the result is -1.
    const auto jobs = store ? store->list->Shown() : JobStoreScan::Jobs();
    const auto first =
        std::ranges::find_if(jobs, [](const auto &job) { return job->selected.load(); });
    return first == jobs.end() ? -1 : static_cast<int>(first - jobs.begin());
}

QString KQStoredPrintJobsObject::mediaPartNumberAt(int i) const {
    return Of(i, [](const auto &job) { return QString::fromStdString(job.mediaPartNumber); });
}

uint KQStoredPrintJobsObject::numOfLabelsAt(int i) const {
    return Of(i, [](const auto &job) { return job.numOfLabels; });
}

QString KQStoredPrintJobsObject::selectionOrderAt(int i) const {
    const auto job = JobAt(i);
    if (!job)
        return {};
    const auto chosen = model.Get()->list->selection.Get();
    // Jobs are compared by pointer, so another object made for the same path does not count as
    // chosen. A job found at offset 2 gives "3".
    const auto place = std::ranges::find(chosen, job);
    return place == chosen.end() ? QString() : QString::number(place - chosen.begin() + 1);
}

uint KQStoredPrintJobsObject::heightInMilsAt(int i) const {
    // The job is taken as not const because the call may fill in its label size. While the page
    // can't be read the size stays 0, and the next question tries again.
    return Of(i, [](auto &job) {
        job.ReadCurrentLabelData();
        return job.labelHeight.load();
    });
}

uint KQStoredPrintJobsObject::widthInMilsAt(int i) const {
    return Of(i, [](auto &job) {
        job.ReadCurrentLabelData();
        return job.labelWidth.load();
    });
}

uint KQStoredPrintJobsObject::directorySizeBytesAt(int i) const {
    return Of(i, [](auto &job) { return job.CalculateJobSize(); });
}

QString KQStoredPrintJobsObject::jobSourceAt(int i) const {
    return Of(i, [](const auto &job) { return QString::fromStdString(job.jobSource); });
}

bool KQStoredPrintJobsObject::isDesignAt(int i) const { return Of(i, IsDesign); }

bool KQStoredPrintJobsObject::isTemplateAt(int i) const { return Of(i, IsTemplate); }

bool KQStoredPrintJobsObject::isDirectoryAt(int i) const {
    return Of(i, [](const auto &job) { return FileOperation::IsDirectory(job.path); });
}

QString KQStoredPrintJobsObject::pathNameAt(int i) const {
    return Of(i, [](const auto &job) { return QString::fromStdWString(job.path); });
}

QString KQStoredPrintJobsObject::folderAt(int i) const {
    return Of(i, [](const auto &job) { return QString::fromStdWString(job.folderOnStick); });
}

bool KQStoredPrintJobsObject::isOnStick(const QString &path) const {
    return StoredPrintJobsManager::IsOnStick(path.toStdWString());
}

int KQStoredPrintJobsObject::placeOf(const QString &path) const {
    const auto store = model.Get();
    return store ? store->list->GetPrintJobIndex(path.toStdWString()) : -1;
}

bool KQStoredPrintJobsObject::hasRfidOperations(int i) const {
    return Of(i, [](const auto &job) { return job.hasRfidOperations; });
}

#include "moc_KQStoredPrintJobsObject.cpp"
