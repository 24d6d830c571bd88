#pragma once

#include "jobs/manual/RemoteControlInterface.h"
#include "property/Mirror.h"

/// What a remote client asks of the screen.
class KQRemoteControlInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRemoteControlInterface, RemoteControlInterface)
    KQ_MIRROR(QString, remoteOpenApp, remoteOpenApp)

public:
    using QObject::QObject;
};
