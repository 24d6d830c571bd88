#pragma once

#include "printer/VersionInterface.h"
#include "property/Mirror.h"

#include <QVariant>

/// The versions of the printer and its software for QML.
class KQVersionInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQVersionInterface, VersionInterface)
    KQ_MIRROR(QString, productName, productName)
    KQ_MIRROR(QString, osVersion, osVersion)
    KQ_MIRROR(QString, osBuildNumber, osBuildNumber)
    KQ_MIRROR(QString, qtVersion, qtVersion)
    KQ_MIRROR(QString, qtBuildNumber, qtBuildNumber)
    KQ_MIRROR(QString, qtCommonBuildNumber, qtCommonBuildNumber)
    KQ_MIRROR(QString, firmwareVersion, firmwareVersion)
    KQ_MIRROR(QString, appVersion, componentVersion)
    KQ_MIRROR(QString, wFileRevision, fileRevisionW)
    KQ_MIRROR(QString, jFileRevision, fileRevisionJ)
    KQ_MIRROR(QString, wjFileRevision, wjFileRevision)
    KQ_MIRROR(QString, fpgaVersion, fpgaVersionNumber)
    KQ_MIRROR(QString, printEngineVersion, printEngineVersion)

public:
    using QObject::QObject;

    /// "component: version" for each component of the printer service.
    Q_INVOKABLE QVariantList getComponentVersions() const;
    Q_INVOKABLE uint getInactiveDpi() const;
    Q_INVOKABLE QString getInactiveWJFileRevison() const;
};
