#include "Subjects.h"
#include "jobs/manual/RemoteControlInterface.h"
#include "printer/KQRemoteControlInterface.h"

Subject ManualJobs() {
    return {
        .models =
            {
                {ModelStep::RemoteControl, Always, Make(&PrinterModels::remoteControl)},
            },
        .facades =
            {
                {FacadeStep::RemoteControl, Always,
                 Facade<KQRemoteControlInterface>(&VOXLPrinter::GetRemoteControlInterface)},
            },
    };
}
