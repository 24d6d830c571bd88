#include "host/labels/DesignPrint.h"

#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"

using namespace PrintEngine::Printing;

void DesignPrint::HandOver(PrintProcessHandler &process) const {
    process.SetDesign(open.getDesign(), open.File());
    process.GeneratePageMap();
}

void DesignPrint::generatePageMap() {
    {
        const auto process = PrintProcessHandler::GetInstance();
        const std::lock_guard lock(process->inUse);
        HandOver(*process);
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

/// False when not all of it could be written.
static bool WriteJob(PrintProcessHandler &process, const JobMetaDataContainer &data) {
    if (!FileOperation::MakeDirectory(data.JobPath) ||
        !JSONJobMetaData::WriteMetaData(data.JobPath, data))
        return false;
    process.SetJobPath(data.JobPath);
    for (std::uint32_t page = 0; page < data.PagesPerCopy; ++page)
        if (!DrawPage(process, page))
            return false;
    return data.PagesPerCopy > 0;
}

QString DesignPrint::setupTemplateDirectoryAndDataForPrint(const QString &folder, int copies) {
    const auto process = PrintProcessHandler::GetInstance();
    const std::lock_guard lock(process->inUse);
    HandOver(*process);
    if (copies > 0) {
        PrintJobOptions options = process->GetPrintOptions();
        options.SetPrintCopies(static_cast<std::uint32_t>(copies));
        process->SetPrintOptions(options);
    }
    const std::string name =
        FileOperation::GetFileNameWithoutExtension(FileOperation::GetFileName(open.File()));
    JobMetaDataContainer data =
        DescribeJob(*process, name, FileOperation::GetDirectory(folder.toStdString()));
    // Nobody draws the pages of such a job again: the file of the design lacks the typed texts.
    data.JobSource = JobMetaDataContainer::TWKSourceName;
    if (WriteJob(*process, data))
        return QString::fromStdString(data.JobPath);
    FileOperation::DeleteDirectory(data.JobPath, true, {});
    return {};
}

#include "moc_DesignPrint.cpp"
