/*
 * Loads a design file into the shared painter and turns it into a job folder with its first label
 * drawn. MakeDesignJob describes the job from the design that is already open, so LoadDesign has
 * to have run on that file before. It then loads the job's own copy, which stays open for the
 * labels that follow.
 */
#include "simulator/DesignPainter.h"

#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"

using PrintEngine::UDF::OpenErrorTypes;

OpenErrorTypes LoadDesign(const std::string &file) {
    const auto design = PrintEngine::UDF::Design::Load(file);
    // A file without labels counts as unreadable, and the painter keeps the design it had.
    if (!design || design->labels.empty())
        return OpenErrorTypes::Unreadable;
    Painter().SetDesign(design, file);
    Painter().GeneratePageMap();
    // The user may have imported fonts since the last design.
    for (const std::wstring &folder :
         {PlatformStrings::FilePaths::SystemFontsDir,
          StringOperation::WStringFromUtf8(PlatformStrings::FilePaths::Store) + L"/fonts"})
        PrintEngine::Rendering::BitmapFontManager::Initialize(folder);
    // Asked after the font folders were read, so new fonts count. With fonts missing, the design
    // is in the painter all the same.
    return design->HasFonts() ? OpenErrorTypes::None : OpenErrorTypes::MissingFonts;
}

std::string MakeDesignJob(const std::string &design, const std::string &parent) {
    const std::string file = FileOperation::GetFileName(design);
    JobMetaDataContainer data = PrintEngine::Printing::DescribeJob(
        Painter(), FileOperation::GetFileNameWithoutExtension(file), parent);
    const bool isTemplate = QString::fromStdString(file).endsWith(".twk", Qt::CaseInsensitive);
    data.JobSource =
        isTemplate ? JobMetaDataContainer::TWKSourceName : JobMetaDataContainer::UDFSourceName;
    Painter().SetJobPath(data.JobPath);

    const std::string ownDesign =
        data.JobPath + "/" + data.JobName +
        StringOperation::WStringToUtf8(PrintEngine::Printing::TwxPrintFlow::GetExtensionTWXP());
    // The job's own design keeps the copies that were chosen for the file.
    if (!FileOperation::MakeDirectory(data.JobPath) ||
        !JSONJobMetaData::WriteMetaData(data.JobPath, data) ||
        !FileOperation::CopyFile(design, ownDesign) ||
        LoadDesign(ownDesign) != OpenErrorTypes::None || !Painter().UpdateDesignHeader() ||
        !PrintEngine::Printing::DrawPage(Painter(), 0)) {
        // Missing fonts in the copy also end up here, since only None passes.
        FileOperation::DeleteDirectory(data.JobPath, true, {});
        return {};
    }
    return data.JobPath;
}
