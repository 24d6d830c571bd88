#include "jobs/queue/DrawLabel.h"

#include "engine/DesignJob.h"
#include "jobs/store/DesignFile.h"

using namespace PrintEngine::Printing;

bool DrawLabel(const PrintJobInfo &job, std::uint32_t label) {
    const std::wstring design = DesignFileOf(job);
    if (design.empty())
        return false;
    const auto handler = PrintProcessHandler::GetOwn();
    // The user chose those for another job.
    handler->ResetWasSetFromPrinter();
    handler->OpenDesign(design);
    // Some hold for one print alone.
    if (const std::string &options = job.metaData.PrintOptions; !options.empty())
        handler->SetPrintOptions(PrintJobOptions::FromString(options));
    handler->ResetDirectDrawFromDesign();
    handler->GeneratePageMap();
    handler->SetJobPath(job.GetPathName());
    return DrawPage(*handler, job.OriginalPageOf(label));
}
