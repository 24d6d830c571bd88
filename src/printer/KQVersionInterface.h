#pragma once

#include "printer/VersionInterface.h"
#include "property/Mirror.h"

#include <QVariant>

/// The versions of the printer and its software for QML. Only new revisions of the supply data are
/// told; the others are read when a page opens.
class KQVersionInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQVersionInterface, VersionInterface)
    KQ_MIRROR_QUIET(QString, productName, productName)
    KQ_MIRROR_QUIET(QString, osVersion, osVersion)
    KQ_MIRROR_QUIET(QString, osBuildNumber, osBuildNumber)
    KQ_MIRROR_QUIET(QString, qtVersion, qtVersion)
    KQ_MIRROR_QUIET(QString, qtBuildNumber, qtBuildNumber)
    KQ_MIRROR_QUIET(QString, qtCommonBuildNumber, qtCommonBuildNumber)
    KQ_MIRROR_QUIET(QString, firmwareVersion, firmwareVersion)
    KQ_MIRROR_QUIET(QString, appVersion, componentVersion)
    KQ_MIRROR(QString, wFileRevision, fileRevisionW)
    KQ_MIRROR(QString, jFileRevision, fileRevisionJ)
    KQ_MIRROR(QString, wjFileRevision, wjFileRevision)
    KQ_MIRROR_QUIET(QString, fpgaVersion, fpgaVersionNumber)
    KQ_MIRROR_QUIET(QString, printEngineVersion, printEngineVersion)

public:
    using QObject::QObject;

    /// "component: version" for each component of the printer service.
    Q_INVOKABLE QVariantList getComponentVersions() const;
    Q_INVOKABLE uint getInactiveDpi() const;
    Q_INVOKABLE QString getInactiveWJFileRevison() const;
};
