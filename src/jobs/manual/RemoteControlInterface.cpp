#include "jobs/manual/RemoteControlInterface.h"

#include "engine/StringOperation.h"
#include "jobs/manual/ManualPrintManager.h"
#include "jobs/manual/RcpResponses.h"
#include "jobs/store/ScriptFilePrintJobInfo.h"
#include "property/Watch.h"

std::shared_ptr<RemoteControlInterface> RemoteControlInterface::Create(const ModelSetup &setup) {
    auto remote = std::make_shared<RemoteControlInterface>(setup.manager, setup.client);
    remote->storedJobs = setup.models.storedJobFiles;
    remote->printManager = setup.models.manualPrintManager;
    if (!remote->printManager)
        return remote;
    Watch(remote, remote->remoteOpen, &RemoteControlInterface::OpenJob);
    Watch(remote, remote->remoteClearQueue, &RemoteControlInterface::ClearQueue);
    return remote;
}

/// A single file has no labels until it is imported. Of several versions the newest counts.
static std::shared_ptr<PrintJobInfo> FindJob(const PrintJobListerFiles &list,
                                             const std::wstring &name) {
    auto jobs = list.GetAllPrintJobs(name);
    std::erase_if(jobs, [](const auto &job) {
        return std::dynamic_pointer_cast<ScriptFilePrintJobInfo>(job) != nullptr;
    });
    const auto isNewer = PrintJobListerFiles::CompareFunction(PrintJobInfo::DateDescending);
    const auto newest = std::ranges::min_element(
        jobs, [&](const auto &a, const auto &b) { return isNewer(*a, *b); });
    return newest == jobs.end() ? nullptr : *newest;
}

void RemoteControlInterface::OpenJob() {
    const std::string name = remoteOpen->GetValue();
    if (name.empty())
        return;
    const auto job = FindJob(*storedJobs, StringOperation::WStringFromUtf8(name));
    if (job)
        printManager->AddJobFront(job);
    Send(Application::RemoteControlProtocol::RemoteOpenStatus,
         job ? RcpResponses::ResponseOK : RcpResponses::ResponseFileNotFound);
}

void RemoteControlInterface::ClearQueue() {
    if (remoteClearQueue->GetValue())
        printManager->CloseAllJobs();
}
