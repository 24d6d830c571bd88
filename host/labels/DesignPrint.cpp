#include "host/labels/DesignPrint.h"

#include "engine/DesignJob.h"
#include "engine/Events.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"

using namespace PrintEngine::Printing;

DesignPrint::~DesignPrint() {
    const auto isDone = EventFactory::GetSharedSimpleEvent(false);
    tasks.Post([isDone] { isDone->Signal(); });
    isDone->Wait();
}

void DesignPrint::generatePageMap() {
    {
        const auto process = PrintProcessHandler::GetInstance();
        const std::lock_guard lock(process->inUse);
        // Another design may be open there: that of a job, for one.
        process->SetDesign(open.getDesign(), open.File());
        process->GeneratePageMap();
        pages = process->GetPageMap();
    }
    labels = 0;
    for (const auto &row : pages)
        labels +=
            static_cast<int>(std::ranges::count_if(row, [](int label) { return label >= 0; }));
    emit pageMapChanged();
}

int DesignPrint::getNextLabelIndexForPage(int row, int column) const {
    if (row < 0 || row >= numPrintPages())
        return -1;
    const auto &places = pages[static_cast<std::size_t>(row)];
    return column >= 0 && column < static_cast<int>(places.size())
               ? places[static_cast<std::size_t>(column)]
               : -1;
}

int DesignPrint::getNumTWXCopies() const {
    const auto design = open.getDesign();
    return design ? static_cast<int>(design->options.GetPrintCopies()) : 0;
}

std::string DesignPrint::Name() const {
    return FileOperation::GetFileNameWithoutExtension(FileOperation::GetFileName(open.File()));
}

QString DesignPrint::Texts() const {
    const auto design = open.getDesign();
    if (!design)
        return {};
    QStringList texts;
    for (const auto &[prompt, value] : design->PromptValues())
        if (const QString text = QString::fromStdString(value).simplified(); text != "")
            texts += text;
    return texts.isEmpty() ? QString::fromStdString(Name()) : texts.join(", ");
}

std::shared_ptr<PrintProcessHandler> DesignPrint::BeginJob(const QString &folder,
                                                           int copies) const {
    const auto design = open.getDesign();
    if (!design)
        return {};
    auto process = PrintProcessHandler::GetOwn();
    process->SetDesign(std::make_shared<PrintEngine::UDF::Design>(*design), open.File());
    process->GeneratePageMap();
    if (copies > 0) {
        PrintJobOptions options = process->GetPrintOptions();
        options.SetPrintCopies(static_cast<std::uint32_t>(copies));
        process->SetPrintOptions(options);
    }
    JobMetaDataContainer data =
        DescribeJob(*process, Name(), FileOperation::GetDirectory(folder.toStdString()));
    data.JobName = data.DisplayName = Texts().toStdString();
    // Nobody draws the pages of such a job again: the file of the design lacks the typed texts.
    data.JobSource = JobMetaDataContainer::TWKSourceName;
    process->SetJobPath(data.JobPath);
    if (data.PagesPerCopy > 0 && FileOperation::MakeDirectory(data.JobPath) &&
        JSONJobMetaData::WriteMetaData(data.JobPath, data))
        return process;
    FileOperation::DeleteDirectory(data.JobPath, true, {});
    return {};
}

/// The job's folder; empty when not all of it could be written, or not even begun.
static std::string DrawLabels(const std::shared_ptr<PrintProcessHandler> &process) {
    if (!process)
        return {};
    std::string folder = process->GetJobPath();
    for (std::uint32_t page = 0; page < process->GetNumberOfPages(); ++page)
        if (!DrawPage(*process, page)) {
            FileOperation::DeleteDirectory(folder, true, {});
            return {};
        }
    return folder;
}

QString DesignPrint::setupTemplateDirectoryAndDataForPrint(const QString &folder, int copies) {
    const std::string job = DrawLabels(BeginJob(folder, copies));
    // Later: its texts are still to be emptied.
    if (job.empty())
        QMetaObject::invokeMethod(
            this, [this, texts = Texts()] { emit templateFailed(texts); }, Qt::QueuedConnection);
    return QString::fromStdString(job);
}

void DesignPrint::printTemplate(const KQStoredPrintJobsManager *jobs, int copies) {
    const auto store = jobs ? jobs->Store() : nullptr;
    const auto process =
        store ? BeginJob(jobs->getInternalJobProcessingTempFolder() + '/', copies) : nullptr;
    ++started;
    emit isDrawingJobsChanged();
    tasks.Post([this, store, process, texts = Texts()] {
        const std::string folder = DrawLabels(process);
        if (!folder.empty())
            store->PrintOnce(StringOperation::WStringFromUtf8(folder));
        const auto tell = [this, texts, isMissing = folder.empty()] {
            --started;
            emit isDrawingJobsChanged();
            if (isMissing)
                emit templateFailed(texts);
        };
        QMetaObject::invokeMethod(this, tell, Qt::QueuedConnection);
    });
}

#include "moc_DesignPrint.cpp"
