#include "jobs/manual/RemoteControlInterface.h"

#include "engine/StringOperation.h"
#include "jobs/manual/ManualPrintManager.h"
#include "jobs/manual/RcpResponses.h"

std::shared_ptr<RemoteControlInterface> RemoteControlInterface::Create(const ModelSetup &setup) {
    auto remote = std::make_shared<RemoteControlInterface>(setup.manager, setup.client);
    remote->storedJobs = setup.models.storedJobFiles;
    remote->printManager = setup.models.manualPrintManager;
    if (!remote->printManager)
        return remote;
    const auto watch = [weak = std::weak_ptr(remote)](const auto &property,
                                                      void (RemoteControlInterface::*command)()) {
        property->AddCallback([weak, command](const auto &) {
            if (const auto remote = weak.lock())
                (remote.get()->*command)();
        });
    };
    watch(remote->remoteOpen, &RemoteControlInterface::OpenJob);
    watch(remote->remoteClearQueue, &RemoteControlInterface::ClearQueue);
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
