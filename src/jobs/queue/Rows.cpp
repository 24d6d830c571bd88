#include "Subjects.h"
#include "jobs/queue/KQJobArrivalStatus.h"
#include "jobs/queue/KQPrintOptions.h"
#include "jobs/queue/KQPrintQueueManager.h"
#include "jobs/queue/KQPrintingPreferences.h"

static void AddPrintingPreferences(AppFacades &facades) {
    facades.Add(KQPrintingPreferences::Create(facades.printer->GetPrintingPreferences(), nullptr));
}

Subject JobQueue() {
    return {
        .models =
            {
                {ModelStep::JobArrival, Always, Make(&PrinterModels::jobArrival)},
            },
        .facades =
            {
                {FacadeStep::Unbound, Always, AddPrintingPreferences},
                {FacadeStep::Unbound, Always, Facade<KQPrintOptions>()},
                {FacadeStep::PrintQueue, Always,
                 Facade<KQPrintQueueManager>(&VOXLPrinter::GetPrintQueue)},
                {FacadeStep::JobArrival, Always,
                 Facade<KQJobArrivalStatus>(&VOXLPrinter::GetJobArrivalStatus)},
            },
    };
}
