/*
 * Serves the application's render requests through a queue: the front one is rendered, then its
 * "done" property becomes true. The next one starts when the application has set that property
 * back to false. A first-page request loads the design and makes a job folder, while a whole-job
 * request draws the labels into the folder where the design lies. Labels are drawn one by one
 * through the event loop, so further requests can arrive meanwhile and wait.
 */
#include "simulator/DesignRenderer.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/JsonMember.h"
#include "common/ParseJson.h"
#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"
#include "simulator/DesignPainter.h"

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;
using PrintEngine::UDF::OpenErrorTypes;

DesignRenderer::DesignRenderer(Component &touchScreen, Component &handler)
    : application(touchScreen), jobHandler(handler) {
    application.On(PrintOperations, TWXPrintOptionsAndPathToRenderFirstPage,
                   [this](bool succeeds) { Add(false, succeeds); });
    application.On(PrintOperations, TWXPrintOptionsAndPathToRenderWholeJob,
                   [this](bool succeeds) { Add(true, succeeds); });
    // The application counts each change to true, so the next answer waits for its "false".
    for (const std::string &done : {TWXRenderFirstPageDone, TWXRenderWholeJobDone})
        application.On(PrintOperations, done, [this, done] {
            // Without the check of "answered", a false that comes while the front request is still
            // being rendered would drop that request.
            if (!answered || application.Flag(PrintOperations, done))
                return;
            // Cleared before RenderNext, which may answer at once and set it again.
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
    // The request keeps its own copy of the text, as the property may change before its turn
    // comes.
    requests.push_back({wholeJob, succeeds, text});
    // With more than one in the queue, the front one is still at work or waits for its "false",
    // and the handler of the "done" properties goes on from there.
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
        const OpenErrorTypes error = LoadDesign(design);
        // Set before the labels are drawn; DrawPages replaces it if one of them fails.
        application.Set(PrintOperations, TWXReturnErrorCode, static_cast<unsigned>(error));
        if (!request.succeeds || error != OpenErrorTypes::None)
            return Answer();
        const std::string folder = FileOperation::GetDirectory(design);
        JobMetaDataContainer record = JSONJobMetaData::ReadMetaData(folder);
        DescribeLabels(Painter(), record);
        JSONJobMetaData::UpdateMetaData(folder, record);
        Painter().SetJobPath(folder);
        return DrawPages(0);
    }
    // What is only printed lies beside its design, and goes with its print.
    const bool prints = application.Flag(PrintOperations, PrintTWXJobAfterImport);
    OpenErrorTypes error = LoadDesign(design);
    std::string folder;
    if (error == OpenErrorTypes::None) {
        if (request.succeeds)
            folder =
                MakeDesignJob(design, prints ? FileOperation::GetDirectory(design)
                                             : jobHandler.Text(PrintOperations, PathToStoredJobs));
        // Either the request is to fail or a step of MakeDesignJob did. Drawing label 0 as a
        // bitmap tells which error to report: if there is a bitmap, the job was not stored, else
        // it is too large.
        if (folder.empty()) {
            Painter().GenerateMonochromeBitmap(0);
            error = Painter().GetLastBitmapGeneratedForTextCache() ? OpenErrorTypes::NotStored
                                                                   : OpenErrorTypes::JobTooLarge;
        }
    }
    // Folder and error are set before the "done" property, so they are there when the application
    // sees the answer.
    application.Set(PrintOperations, TWXReturnJobFolderName, folder);
    application.Set(PrintOperations, TWXReturnErrorCode, static_cast<unsigned>(error));
    // It prints as soon as the answer is there.
    if (!folder.empty() && prints)
        return DrawPages(1);
    Answer();
}

// The request stays at the front until its answer is taken back; its kind selects the property to
// set.
void DesignRenderer::Answer() {
    answered = true;
    application.Set(PrintOperations,
                    requests.front().wholeJob ? TWXRenderWholeJobDone : TWXRenderFirstPageDone,
                    true);
}

// Draws one label and queues the next. A whole job starts at 0, a job to print at once starts at 1
// because MakeDesignJob has drawn label 0. With 3 labels the last call has page 3 and answers.
void DesignRenderer::DrawPages(std::uint32_t page) {
    const std::uint32_t pages = Painter().GetNumberOfPages();
    if (page >= pages)
        return Answer();
    // Files are named by page number: if label 2 of 5 fails, "2", "3" and "4" are deleted.
    if (!PrintEngine::Printing::DrawPage(Painter(), page)) {
        // Else labels from before would print.
        for (; page < pages; ++page)
            FileOperation::DeleteFile(Painter().GetJobPath() / std::to_string(page));
        application.Set(PrintOperations, TWXReturnErrorCode,
                        static_cast<unsigned>(OpenErrorTypes::NotStored));
        return Answer();
    }
    if (application.IsOffered(PrintOperations, TWXNextPageUpdated))
        application.Set(PrintOperations, TWXNextPageUpdated, page);
    // Other clients have their turn between two labels.
    const auto drawNext = [=, this] { DrawPages(page + 1); };
    application.After(0ms, drawNext, &drawing);
}
