#include "jobs/manual/RemoteControlInterface.h"

#include "engine/StringOperation.h"
#include "jobs/manual/ManualPrintManager.h"
#include "jobs/manual/RcpResponses.h"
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

void RemoteControlInterface::OpenJob() {
    const std::string name = remoteOpen->GetValue();
    if (name.empty())
        return;
    const auto job = storedJobs->GetPrintJobByName(StringOperation::WStringFromUtf8(name));
    if (job)
        printManager->AddJobFront(job);
    Send(Application::RemoteControlProtocol::RemoteOpenStatus,
         job ? RcpResponses::ResponseOK : RcpResponses::ResponseFileNotFound);
}

void RemoteControlInterface::ClearQueue() {
    if (remoteClearQueue->GetValue())
        printManager->CloseAllJobs();
}
