#pragma once

#include "property/Mirror.h"
#include "printer/DataPipelineManager.h"

/// The switch of the data pipeline for QML.
class KQDataPipelineManager : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, dataPipelineActive, dataPipelineActive, false)

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQDataPipelineManager> &facade,
                             const std::shared_ptr<DataPipelineManager> &model);

private:
    ModelRef<DataPipelineManager> model;
};
