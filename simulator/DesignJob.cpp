/*
 * Opens a design in the process-wide painter, draws its pages and makes a job folder from a design
 * file. OpenDesign has to come first, since page count and drawing refer to the design the painter
 * holds at that moment. MakeDesignJob runs the whole path itself and leaves its design open.
 */
#include "simulator/DesignJob.h"

#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"

void OpenDesign(const std::string &design) {
    if (PrintEngine::UDF::Design::Load(design)) {
        Painter().OpenDesign(design);
    } else {
        // No design of ours: an empty label.
        const auto empty = std::make_shared<PrintEngine::UDF::Design>();
        empty->labels.resize(1);
        Painter().SetDesign(empty);
    }
    Painter().GeneratePageMap();
}

bool DrawPage(std::uint32_t page) {
    // Pages count from 0: with 3 pages, page 2 still draws and page 3 returns false.
    if (page >= Painter().GetNumberOfPages())
        return false;
    PrintEngine::Printing::DrawPage(Painter(), page);
    return true;
}

std::string MakeDesignJob(const std::string &design, const std::string &store) {
    // Checked before the painter is touched, so a missing file or a folder leaves the open design
    // as it was.
    if (!FileOperation::Exists(design) || FileOperation::IsDirectory(design))
        return {};
    const std::string file = FileOperation::GetFileName(design);
    OpenDesign(design);
    JobMetaDataContainer data = PrintEngine::Printing::DescribeJob(
        Painter(), FileOperation::GetFileNameWithoutExtension(file), store);
    const bool isTemplate = QString::fromStdString(file).endsWith(".twk", Qt::CaseInsensitive);
    data.JobSource =
        isTemplate ? JobMetaDataContainer::TWKSourceName : JobMetaDataContainer::UDFSourceName;
    Painter().SetJobPath(data.JobPath);

    const std::string extension =
        StringOperation::WStringToUtf8(PrintEngine::Printing::TwxPrintFlow::GetExtensionTWXP());
    if (!FileOperation::MakeDirectory(data.JobPath) ||
        !FileOperation::CopyFile(design, data.JobPath + "/" + data.JobName + extension) ||
        !JSONJobMetaData::WriteMetaData(data.JobPath, data)) {
        // The first step that fails ends the chain, and the folder goes with whatever is in it.
        FileOperation::DeleteDirectory(data.JobPath, true, {});
        return {};
    }
    DrawPage(0);
    return data.JobPath;
}
