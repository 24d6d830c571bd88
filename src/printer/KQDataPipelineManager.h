#pragma once

#include "printer/DataPipelineManager.h"
#include "property/Mirror.h"

/// The switch of the data pipeline for QML.
class KQDataPipelineManager : public QObject {
    Q_OBJECT
    KQ_MODEL(KQDataPipelineManager, DataPipelineManager)
    KQ_MIRROR(bool, dataPipelineActive, dataPipelineActive)

public:
    using QObject::QObject;
};
