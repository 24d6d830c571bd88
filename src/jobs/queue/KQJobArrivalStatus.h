#pragma once

#include "jobs/queue/JobArrivalStatus.h"
#include "property/Mirror.h"

/// Tells QML whether the printer receives a job.
class KQJobArrivalStatus : public QObject {
    Q_OBJECT
    KQ_MODEL(KQJobArrivalStatus, JobArrivalStatus)
    KQ_MIRROR(bool, receivingPrintJob, receivingPrintJob)

public:
    using QObject::QObject;
};
