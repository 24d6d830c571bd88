#include "core/ModelRows.h"
#include "jobs/manual/RemoteControlInterface.h"

static void AddRemoteControl(ModelSetup &setup) {
    setup.models.remoteControl = std::make_shared<RemoteControlInterface>(setup.manager);
}

Rows<ModelSetup> JobModels() {
    return {
        {13, Always, AddRemoteControl},
    };
}
