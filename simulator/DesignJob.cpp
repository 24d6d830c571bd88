#include "simulator/DesignJob.h"

#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "simulator/LabelPicture.h"

void OpenDesign(const std::string &design, const std::string &folder) {
    if (PrintEngine::UDF::Design::Load(design)) {
        Painter().OpenDesign(design);
    } else {
        // No design of ours: an empty label.
        const auto empty = std::make_shared<PrintEngine::UDF::Design>();
        empty->labels.resize(1);
        Painter().SetDesign(empty);
    }
    Painter().GeneratePageMap();
    Painter().SetJobPath(folder);
}

bool DrawPage(const std::string &folder, std::uint32_t page) {
    if (page >= Painter().GetNumberOfPages())
        return false;
    Painter().GenerateMonochromeBitmap(page);
    Painter().WriteMonoBitmapToFile(page, PostPrintOperationType::Cut,
                                    page + 1 == Painter().GetNumberOfPages());
    if (const auto bitmap = Painter().GetLastBitmapGeneratedForTextCache())
        WriteThumbnail(bitmap->GetImage(), folder, page);
    return true;
}

std::string MakeDesignJob(const std::string &design, const std::string &store) {
    if (!FileOperation::Exists(design) || FileOperation::IsDirectory(design))
        return {};
    const std::string file = FileOperation::GetFileName(design);
    JobMetaDataContainer data;
    data.JobName = data.DisplayName = FileOperation::GetFileNameWithoutExtension(file);
    data.JobTime = TimeUtilities::GetCurrentTimeStampString(1);
    data.JobID = data.JobName + data.JobTime;
    data.JobType = JobMetaDataContainer::JobTypeStore;
    const bool isTemplate = QString::fromStdString(file).endsWith(".twk", Qt::CaseInsensitive);
    data.JobSource =
        isTemplate ? JobMetaDataContainer::TWKSourceName : JobMetaDataContainer::UDFSourceName;
    data.JobPath = store + "/" + data.JobID;
    data.SubstratePart = PrintEngine::Printing::UdfDesignHandler().GetMediaName(design);

    OpenDesign(design, data.JobPath);
    data.PagesPerCopy = Painter().GetNumberOfPages();
    data.Copies = Painter().GetNumberOfLabelCopies();
    data.Collate = Painter().GetIsCollated();
    data.NumberOfPages = data.PagesPerCopy * data.Copies;
    data.PrintOptions = Painter().GetPrintOptionsAsString();
    data.PrintSpeed = Painter().GetPrintSpeed();
    data.PrintDensity = Painter().GetPrintEnergy();

    const std::string extension =
        StringOperation::WStringToUtf8(PrintEngine::Printing::TwxPrintFlow::GetExtensionTWXP());
    if (!FileOperation::MakeDirectory(data.JobPath) ||
        !FileOperation::CopyFile(design, data.JobPath + "/" + data.JobName + extension) ||
        !JSONJobMetaData::WriteMetaData(data.JobPath, data)) {
        FileOperation::DeleteDirectory(data.JobPath, true, {});
        return {};
    }
    DrawPage(data.JobPath, 0);
    return data.JobPath;
}
