#include "printer/DataPipelineManager.h"

#include "Names.h"

std::shared_ptr<DataPipelineManager>
DataPipelineManager::Create(const std::shared_ptr<PropertyManager> &manager,
                            const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<DataPipelineManager>();
    PropertyBinder(manager, client, ComponentIdentifiers::JobHandler, PropertyGroups::DataPipeline)
        .Bind(model->dataPipelineActive, PropertyNames::DataPipelineActive, false);
    return model;
}
