#pragma once

#include "files/KQFileListerFileEntry.h"
#include "jobs/store/StoredPrintJobsManager.h"
#include "property/Mirror.h"

/// The rows of the list of stored jobs.
class KQStoredPrintJobsObject : public KQFileListerFileEntry {
    Q_OBJECT

public:
    KQStoredPrintJobsObject(const ModelRef<StoredPrintJobsManager> &model, QObject *parent)
        : KQFileListerFileEntry(parent), model(model) {}

    QString fileNameAt(int i) override;
    QString creationDateAt(int i) override;
    /// A queued job is locked, also while its labels are still to be drawn.
    bool locked(int i) override;
    bool selected(int i) override;
    /// Of the first label.
    QString thumbnailAt(int i) override;
    uint selectedItemsCount() override;
    QString fileNameAtFirstSelection() override;
    int fileIndexAtFirstSelection() override;

    Q_INVOKABLE QString mediaPartNumberAt(int i) const;
    Q_INVOKABLE uint numOfLabelsAt(int i) const;
    /// From 1; empty for a job that was not chosen.
    Q_INVOKABLE QString selectionOrderAt(int i) const;
    Q_INVOKABLE uint heightInMilsAt(int i) const;
    Q_INVOKABLE uint widthInMilsAt(int i) const;
    Q_INVOKABLE uint directorySizeBytesAt(int i) const;
    Q_INVOKABLE QString jobSourceAt(int i) const;
    /// Whether its labels are drawn as it prints; also true for a template.
    Q_INVOKABLE bool isDesignAt(int i) const;
    Q_INVOKABLE bool isTemplateAt(int i) const;
    Q_INVOKABLE bool isDirectoryAt(int i) const;
    Q_INVOKABLE QString pathNameAt(int i) const;
    /// Of a file on the stick: another folder may have one of the same name.
    Q_INVOKABLE QString folderAt(int i) const;
    Q_INVOKABLE bool isOnStick(const QString &path) const;
    /// Or -1. To look for it place by place may miss it, since others arrive at any moment.
    Q_INVOKABLE int placeOf(const QString &path) const;
    Q_INVOKABLE bool hasRfidOperations(int i) const;

private:
    std::shared_ptr<PrintJobInfo> JobAt(int i) const;
    /// What the function gives for the job, or nothing outside the list.
    template <typename Function> auto Of(int i, Function function) const {
        const auto job = JobAt(i);
        return job ? function(*job) : decltype(function(*job)){};
    }

    const ModelRef<StoredPrintJobsManager> &model;
};
