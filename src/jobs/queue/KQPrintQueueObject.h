#pragma once

#include "jobs/queue/PrintQueue.h"
#include "property/Mirror.h"

#include <QFile>

/// What QML asks about the queued jobs. Place 0 prints next; outside the queue the answers are
/// empty.
class KQPrintQueueObject : public QObject {
    Q_OBJECT

    static QString Shown(const std::wstring &text) { return QString::fromStdWString(text); }
    static QString Shown(const std::string &text) { return QString::fromStdString(text); }
    template <typename Number> static Number Shown(Number number) { return number; }

    template <typename Value>
    auto Of(uint place, Value (PrintQueue::*value)(std::size_t) const) const {
        const auto itsQueue = queue.Get();
        return itsQueue && place < itsQueue->NumJobs() ? Shown(((*itsQueue).*value)(place))
                                                       : decltype(Shown(Value())){};
    }

    const ModelRef<PrintQueue> &queue;

public:
    KQPrintQueueObject(const ModelRef<PrintQueue> &queue, QObject *parent)
        : QObject(parent), queue(queue) {}

    Q_INVOKABLE QString jobNameAt(uint i) const { return Of(i, &PrintQueue::GetJobNameAt); }
    Q_INVOKABLE QString jobPathAt(uint i) const { return Of(i, &PrintQueue::GetJobPathAt); }
    Q_INVOKABLE QString jobSourceAt(uint i) const { return Of(i, &PrintQueue::GetJobSourceAt); }
    Q_INVOKABLE QString mediaPartNumberAt(uint i) const {
        return Of(i, &PrintQueue::GetMediaPartNumberAt);
    }
    Q_INVOKABLE uint numOfLabelsAt(uint i) const { return Of(i, &PrintQueue::GetNumOfLabelsAt); }
    Q_INVOKABLE uint labelSizeXAt(uint i) const { return Of(i, &PrintQueue::GetLabelSizeXAt); }
    Q_INVOKABLE uint labelSizeYAt(uint i) const { return Of(i, &PrintQueue::GetLabelSizeYAt); }
    Q_INVOKABLE uint labelWidthAt(uint i) const { return Of(i, &PrintQueue::GetLabelWidthAt); }
    Q_INVOKABLE uint labelHeightAt(uint i) const { return Of(i, &PrintQueue::GetLabelHeightAt); }
    Q_INVOKABLE QString importedDateAt(uint i) const {
        return Of(i, &PrintQueue::GetImportedDateAt);
    }
    /// The small picture of a job's first label; empty when there is none.
    Q_INVOKABLE QString pictureAt(uint i) const {
        const QString file = Of(i, &PrintQueue::GetFolderAt) + "/0" +
                             QString::fromStdWString(PrintJobInfo::ThumbnailFileExtension);
        return QFile::exists(file) ? file : QString();
    }
    /// The picture of a page of the current job.
    Q_INVOKABLE QString thumbnailAt(uint page) const {
        const auto itsQueue = queue.Get();
        return itsQueue ? Shown(itsQueue->GetThumbnailAt(page)) : QString();
    }
    Q_INVOKABLE bool isJobTypePrintType(uint i) const {
        return Of(i, &PrintQueue::GetJobTypeAt) ==
               QString::fromStdString(JobMetaDataContainer::JobTypePrint);
    }
    Q_INVOKABLE bool isJobFromUDF(uint) const { return false; }
    /// The job's design; empty for a job that was not made of one.
    Q_INVOKABLE QString getTWXFilePath(uint i) const {
        return jobSourceAt(i) == QString::fromStdString(JobMetaDataContainer::UDFSourceName)
                   ? Of(i, &PrintQueue::GetUDFFileAt)
                   : QString();
    }
    Q_INVOKABLE bool hasRfidOperations(uint i) const {
        return Of(i, &PrintQueue::HasRfidOperationsAt);
    }
};
