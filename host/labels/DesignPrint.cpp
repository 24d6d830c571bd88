/*
 * Works out which label goes where and turns a filled-in template into a job folder.
 * generatePageMap uses the shared print handler under its lock and copies the map, from which the
 * getters answer until the next call. A job is made from a copy of the design with a handler from
 * GetOwn, so it needs no lock.
 */
#include "host/labels/DesignPrint.h"

#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"

using namespace PrintEngine::Printing;

void DesignPrint::generatePageMap() {
    {
        // The lock ends with these braces, before pageMapChanged is emitted, so that its slots may
        // take it again.
        const auto process = PrintProcessHandler::GetInstance();
        const std::lock_guard lock(process->inUse);
        // Another design may be open there: that of a job, for one.
        process->SetDesign(open.getDesign(), open.File());
        process->GeneratePageMap();
        pages = process->GetPageMap();
    }
    // Negative entries are empty places: the rows {0, 1} and {2, -1} make two pages but three
    // labels.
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
    // Each row is checked against its own length.
    return column >= 0 && column < static_cast<int>(places.size())
               ? places[static_cast<std::size_t>(column)]
               : -1;
}

int DesignPrint::getNumTWXCopies() const {
    const auto design = open.getDesign();
    return design ? static_cast<int>(design->options.GetPrintCopies()) : 0;
}

/// What the user has typed tells the labels of one template apart.
static std::string NameOf(const PrintEngine::UDF::Design &design, const std::string &name) {
    // The texts "Anna " and " 3  kg" give "Anna, 3 kg"; if all are blank, the given name stays.
    QStringList texts;
    for (const auto &[prompt, value] : design.PromptValues())
        if (const QString text = QString::fromStdString(value).simplified(); text != "")
            texts += text;
    return texts.isEmpty() ? name : texts.join(", ").toStdString();
}

QString DesignPrint::setupTemplateDirectoryAndDataForPrint(const QString &folder, int copies) {
    const auto design = open.FilledIn();
    // Checked before any folder exists, so there is nothing to remove yet.
    if (!design || !design->HasFonts() || !open.areBarcodesValid())
        return {};
    const auto process = PrintProcessHandler::GetOwn();
    process->SetDesign(design, open.File());
    process->GeneratePageMap();
    // Set before DescribeJob gets the handler. Zero or less leaves the number of the design.
    if (copies > 0) {
        PrintJobOptions options = process->GetPrintOptions();
        options.SetPrintCopies(static_cast<std::uint32_t>(copies));
        process->SetPrintOptions(options);
    }
    const std::string name =
        FileOperation::GetFileNameWithoutExtension(FileOperation::GetFileName(open.File()));
    JobMetaDataContainer data =
        DescribeJob(*process, name, FileOperation::GetDirectory(folder.toStdString()));
    data.JobName = data.DisplayName = NameOf(*design, name);
    // Only labels, which nobody draws again: the file of the template lacks the typed texts.
    data.JobSource = JobMetaDataContainer::TWXSourceName;
    process->SetJobPath(data.JobPath);
    // Somebody waits for the next label: whoever queues the job waits for the disk.
    static constexpr bool WaitsForDisk = false;
    // Each part runs only if the one before it succeeded, and the first page that fails ends the
    // loop.
    bool isWhole = data.PagesPerCopy > 0 && FileOperation::MakeDirectory(data.JobPath) &&
                   JSONJobMetaData::WriteMetaData(data.JobPath, data, WaitsForDisk);
    for (std::uint32_t page = 0; isWhole && page < process->GetNumberOfPages(); ++page)
        isWhole = DrawPage(*process, page, WaitsForDisk);
    if (isWhole)
        return QString::fromStdString(data.JobPath);
    // A job that is not whole must not stay behind for somebody to print.
    FileOperation::DeleteDirectory(data.JobPath, true, {});
    return {};
}

#include "moc_DesignPrint.cpp"
