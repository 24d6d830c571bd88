#pragma once

#include "property/Mirror.h"
#include "jobs/manual/RemoteControlInterface.h"

/// What a remote client asks of the screen.
class KQRemoteControlInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(QString, remoteOpenApp, remoteOpenApp, "")

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQRemoteControlInterface> &facade,
                             const std::shared_ptr<RemoteControlInterface> &model);

private:
    ModelRef<RemoteControlInterface> model;
};
