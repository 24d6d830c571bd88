#include "printer/KQRemoteControlInterface.h"

void KQRemoteControlInterface::ConnectModel(const std::shared_ptr<KQRemoteControlInterface> &facade,
                                            const std::shared_ptr<RemoteControlInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->remoteOpenApp, &KQRemoteControlInterface::remoteOpenAppChanged);
}

#include "moc_KQRemoteControlInterface.cpp"
