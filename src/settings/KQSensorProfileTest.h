#pragma once

#include "property/Mirror.h"
#include "settings/SensorProfileTest.h"

#include <QVariantList>

/// The sensor profile for QML.
class KQSensorProfileTest : public QObject {
    Q_OBJECT
    KQ_MODEL(KQSensorProfileTest, SensorProfileTest)
    KQ_MIRROR(bool, collectLabelProfileData, collect)
    KQ_MIRROR(uint, labelProfileDataCollectState, collectState)

public:
    using QObject::QObject;

    /// The readings of the last test, one for each line of dots that the labels moved.
    Q_INVOKABLE QVariantList getPoints() const;
    /// The lines of a file; none when there is no such file.
    std::vector<std::string> readCSV(const std::string &path) const;
};
