#include "jobs/queue/KQJobArrivalStatus.h"

void KQJobArrivalStatus::ConnectModel(const std::shared_ptr<KQJobArrivalStatus> &facade,
                                      const std::shared_ptr<JobArrivalStatus> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->receivingPrintJob, &KQJobArrivalStatus::receivingPrintJobChanged);
}

#include "moc_KQJobArrivalStatus.cpp"
