#include "jobs/queue/DrawLabel.h"

#include "engine/DesignJob.h"
#include "jobs/spooler/CopyCollateHelper.h"
#include "jobs/store/DesignFile.h"

using namespace PrintEngine::Printing;

static bool DrawPage(const std::wstring &design, const PrintJobInfo &job, std::uint32_t page) {
    const auto handler = PrintProcessHandler::GetInstance();
    const std::lock_guard lock(handler->inUse);
    handler->OpenDesign(design);
    handler->RefreshDesignData();
    handler->ResetDirectDrawFromDesign();
    handler->GeneratePageMap();
    handler->SetJobPath(job.GetPathName());
    handler->SetupForPrintJob({});
    return DrawPage(*handler, page);
}

bool DrawLabel(const PrintJobInfo &job, std::uint32_t label) {
    const std::wstring design = DesignFileOf(job);
    const JobMetaDataContainer &data = job.metaData;
    const std::uint32_t page = CopyCollateHelper::GetOriginalPage(label, data.PagesPerCopy,
                                                                  data.Copies, data.Collate, false);
    return !design.empty() && DrawPage(design, job, page) &&
           (page == label || (FileOperation::CopyFile(job.GetPageFilePathName(page),
                                                      job.GetPageFilePathName(label)) &&
                              FileOperation::CopyFile(job.GetThumbnailPathName(page),
                                                      job.GetThumbnailPathName(label))));
}
