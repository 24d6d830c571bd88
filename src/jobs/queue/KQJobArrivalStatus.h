#pragma once

#include "property/Mirror.h"
#include "jobs/queue/JobArrivalStatus.h"

/// Tells QML whether the printer receives a job.
class KQJobArrivalStatus : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, receivingPrintJob, receivingPrintJob, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQJobArrivalStatus> &facade,
                             const std::shared_ptr<JobArrivalStatus> &model);

private:
    ModelRef<JobArrivalStatus> model;
};
