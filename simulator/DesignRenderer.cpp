#include "simulator/DesignRenderer.h"

#include "Names.h"
#include "common/JsonMember.h"
#include "common/ParseJson.h"
#include "engine/JobMetaData.h"
#include "engine/PrintProcess.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;
using PrintEngine::UDF::OpenErrorTypes;

static PrintEngine::Printing::PrintProcessHandler &Painter() {
    return *PrintEngine::Printing::PrintProcessHandler::GetInstance();
}

/// A file that holds no design of ours becomes an empty label.
static void Open(const std::string &file) {
    if (PrintEngine::UDF::Design::Load(file)) {
        Painter().OpenDesign(file);
    } else {
        const auto design = std::make_shared<PrintEngine::UDF::Design>();
        design->labels.resize(1);
        Painter().SetDesign(design);
    }
    Painter().GeneratePageMap();
}

static void DrawPage(const std::string &folder, std::uint32_t page) {
    static constexpr int ThumbnailWidth = 200;
    Painter().GenerateMonochromeBitmap(page);
    Painter().WriteMonoBitmapToFile(page, PostPrintOperationType::Cut,
                                    page + 1 == Painter().GetNumberOfPages());
    if (const auto bitmap = Painter().GetLastBitmapGeneratedForTextCache())
        bitmap->GetImage()
            .scaledToWidth(ThumbnailWidth)
            .save(QString::fromStdString(folder + "/" + std::to_string(page) + ".thumbnail.bmp"));
}

DesignRenderer::DesignRenderer(Component &touchScreen, Component &handler)
    : application(touchScreen), jobHandler(handler) {
    application.On(PrintOperations, TWXPrintOptionsAndPathToRenderFirstPage,
                   [this](bool succeeds) { Add(false, succeeds); });
    application.On(PrintOperations, TWXPrintOptionsAndPathToRenderWholeJob,
                   [this](bool succeeds) { Add(true, succeeds); });
    // The application counts each change to true, so the next answer waits for its "false".
    for (const std::string &done : {TWXRenderFirstPageDone, TWXRenderWholeJobDone})
        application.On(PrintOperations, done, [this, done] {
            if (!answered || application.Flag(PrintOperations, done))
                return;
            answered = false;
            requests.pop_front();
            if (!requests.empty())
                RenderNext();
        });
}

void DesignRenderer::Add(bool wholeJob, bool succeeds) {
    const std::string &text =
        application.Text(PrintOperations, wholeJob ? TWXPrintOptionsAndPathToRenderWholeJob
                                                   : TWXPrintOptionsAndPathToRenderFirstPage);
    if (text.empty())
        return;
    requests.push_back({wholeJob, succeeds, text});
    if (requests.size() == 1)
        RenderNext();
}

void DesignRenderer::RenderNext() {
    const Request &request = requests.front();
    rapidjson::Document document;
    ParseJson(document, request.text);
    const std::string design(JsonMember::Text(document, "Path"));
    const std::string text(JsonMember::Text(document, "Options"));
    auto options = PrintEngine::Printing::PrintJobOptions::FromString(text);
    options.SetWasResetFromPrinter(!text.empty()); // Else the design's own hold.
    Painter().SetPrintOptions(options);

    if (request.wholeJob) {
        if (!request.succeeds)
            return Answer();
        const std::string folder = FileOperation::GetDirectory(design);
        Open(design);
        Painter().SetJobPath(folder);
        return DrawPages(folder, 0);
    }
    const std::string folder = request.succeeds ? MakeJob(design) : std::string();
    application.Set(PrintOperations, TWXReturnJobFolderName, folder);
    application.Set(
        PrintOperations, TWXReturnErrorCode,
        static_cast<unsigned>(folder.empty() ? OpenErrorTypes::JobTooLarge : OpenErrorTypes::None));
    Answer();
}

void DesignRenderer::Answer() {
    answered = true;
    application.Set(PrintOperations,
                    requests.front().wholeJob ? TWXRenderWholeJobDone : TWXRenderFirstPageDone,
                    true);
}

std::string DesignRenderer::MakeJob(const std::string &design) const {
    if (!FileOperation::Exists(design) || FileOperation::IsDirectory(design))
        return {};
    JobMetaDataContainer data;
    data.JobName = data.DisplayName =
        FileOperation::GetFileNameWithoutExtension(FileOperation::GetFileName(design));
    data.JobTime = TimeUtilities::GetCurrentTimeStampString(1);
    data.JobID = data.JobName + data.JobTime;
    data.JobType = JobMetaDataContainer::JobTypeStore;
    data.JobSource = JobMetaDataContainer::UDFSourceName;
    data.JobPath = jobHandler.Text(PrintOperations, PathToStoredJobs) + "/" + data.JobID;
    data.SubstratePart = PrintEngine::Printing::UdfDesignHandler().GetMediaName(design);

    Open(design);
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
    Painter().SetJobPath(data.JobPath);
    DrawPage(data.JobPath, 0);
    return data.JobPath;
}

void DesignRenderer::DrawPages(const std::string &folder, std::uint32_t page) {
    if (page >= Painter().GetNumberOfPages())
        return Answer();
    DrawPage(folder, page);
    // Other clients have their turn between two labels.
    application.After(
        0ms, [=, this] { DrawPages(folder, page + 1); }, &drawing);
}
