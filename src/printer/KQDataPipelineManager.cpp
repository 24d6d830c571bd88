#include "printer/KQDataPipelineManager.h"

void KQDataPipelineManager::ConnectModel(const std::shared_ptr<KQDataPipelineManager> &facade,
                                         const std::shared_ptr<DataPipelineManager> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->dataPipelineActive, &KQDataPipelineManager::dataPipelineActiveChanged);
}

#include "moc_KQDataPipelineManager.cpp"
