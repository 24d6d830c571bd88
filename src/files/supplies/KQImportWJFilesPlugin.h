#pragma once

#include "files/supplies/ImportWJFileWatcher.h"
#include "property/Mirror.h"

/// The import of supply data from USB volumes, for QML. There is one for each form of the data.
class KQImportWJFilesPlugin : public QObject {
    Q_OBJECT
    KQ_MODEL(KQImportWJFilesPlugin, ImportWJFileWatcher)
    KQ_MIRROR(bool, wjFilesAvailable, filesAvailable)
    KQ_MIRROR(bool, importing, inProgress)
    KQ_MIRROR(uint, percentDone, percentDone)
    KQ_MIRROR(bool, importDone, importComplete)
    KQ_MIRROR(bool, errorDuringImport, importError)
    KQ_MIRROR(uint, wjFileDataRevisionUser, dataRevision)
    KQ_COMMAND(doImport, StartImporting)

public:
    using QObject::QObject;
};
