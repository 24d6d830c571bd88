#pragma once

#include "jobs/store/PrintJobInfo.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

/// A job as the queue shows it.
struct QueuedJob {
    std::wstring name, path;
    std::string mediaPartNumber, jobType, jobSource;
    std::string importedDate; ///< month, day and year
    std::uint32_t numOfLabels = 0;
    std::uint32_t labelSizeX = 0, labelSizeY = 0;  ///< dots
    std::uint32_t labelWidth = 0, labelHeight = 0; ///< mils; spooler: always of the page shown
    bool disableMediaPartNumberMatch = false, hasRfidOperations = false;
};

/// The jobs that wait to be printed. Place 0 prints next. Outside the queue the answers are empty.
class PrintQueue : public PrinterModel {
public:
    using PrinterModel::PrinterModel;
    virtual ~PrintQueue() = default;

    Bound<TriggerProperty> printQueueJobsUpdated =
        Bind(Application::ManualPrintQueue::PrintQueueJobsUpdated);
    Bound<TriggerProperty> currentJobChanged =
        Bind(Application::ManualPrintQueue::CurrentJobChanged);

    virtual std::size_t NumJobs() const = 0;
    bool Empty() const { return NumJobs() == 0; }
    virtual QueuedJob JobAt(std::size_t place) const = 0;

    std::wstring GetJobNameAt(std::size_t place) const { return JobAt(place).name; }
    std::wstring GetJobPathAt(std::size_t place) const { return JobAt(place).path; }
    std::string GetMediaPartNumberAt(std::size_t place) const {
        return JobAt(place).mediaPartNumber;
    }
    bool GetDisableMediaPartNumberMatchAt(std::size_t place) const {
        return JobAt(place).disableMediaPartNumberMatch;
    }
    std::string GetJobTypeAt(std::size_t place) const { return JobAt(place).jobType; }
    std::uint32_t GetLabelSizeXAt(std::size_t place) const { return JobAt(place).labelSizeX; }
    std::uint32_t GetLabelSizeYAt(std::size_t place) const { return JobAt(place).labelSizeY; }
    std::uint32_t GetLabelWidthAt(std::size_t place) const { return JobAt(place).labelWidth; }
    std::uint32_t GetLabelHeightAt(std::size_t place) const { return JobAt(place).labelHeight; }
    std::string GetImportedDateAt(std::size_t place) const { return JobAt(place).importedDate; }
    std::string GetJobSourceAt(std::size_t place) const { return JobAt(place).jobSource; }
    bool HasRfidOperationsAt(std::size_t place) const { return JobAt(place).hasRfidOperations; }
    /// May ask the spooler.
    virtual std::uint32_t GetNumOfLabelsAt(std::size_t place) const = 0;

    /// Where the pages of a job lie.
    virtual std::wstring GetFolderAt(std::size_t place) const { return JobAt(place).path; }
    /// The picture of a page of the job at place 0.
    virtual std::wstring GetThumbnailAt(std::uint32_t page) const = 0;
    /// The design named after a job, in the folder of the job at place 0.
    virtual std::wstring GetUDFFileAt(std::size_t place) const = 0;

    virtual void CancelJob(std::size_t place) = 0;
    virtual void CancelAllJobs() = 0;
    /// Drops the jobs that lie on a USB volume.
    virtual void CancelAllExternalJobs() {}
    virtual bool MoveJobDown(std::size_t place) = 0;
    virtual bool MoveJobUp(std::size_t place) = 0;

    virtual void AddJob(const std::shared_ptr<PrintJobInfo> &job) = 0;
    virtual void AddJobFront(const std::shared_ptr<PrintJobInfo> &job) = 0;
    virtual bool IsInQueueByPath(const std::wstring &path) const = 0;
    virtual bool IsInQueueByName(const std::wstring &name) const = 0;
    /// Brings the queue up to date with the stored jobs or the spooler.
    virtual void RefreshJobsInQueue() = 0;
};
