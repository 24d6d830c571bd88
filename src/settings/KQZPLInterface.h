#pragma once

#include "property/Mirror.h"
#include "settings/ZPLInterface.h"

/// The ZPL settings for QML, in the model's units.
class KQZPLInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQZPLInterface, ZPLInterface)
    KQ_MIRROR(QString, zplControlPrefix, zplControlPrefix, " ")
    KQ_MIRROR(QString, zplFormatPrefix, zplFormatPrefix, " ")
    KQ_MIRROR(QString, zplDelimiterChar, zplDelimiterChar, " ")
    KQ_MIRROR(uint, userEmulatedDpi, userEmulatedDpi)
    KQ_MIRROR(uint, haldenLabelWidthMils, haldenLabelWidthMils)
    KQ_MIRROR(uint, haldenLabelHeightMils, haldenLabelHeightMils)
    KQ_MIRROR(uint, zplLabelWidthMils, zplLabelWidthMils)
    KQ_MIRROR(uint, zplLabelHeightMils, zplLabelHeightMils)
    KQ_MIRROR(uint, maxZplLabelWidthMils, maxZplLabelWidthMils)
    KQ_MIRROR(uint, maxZplLabelHeightMils, maxZplLabelHeightMils)
    KQ_MIRROR(double, zplXOffset, zplXOffset)
    KQ_MIRROR(double, zplYOffset, zplYOffset)
    KQ_MIRROR(bool, rotatePage, rotatePage)
    KQ_MIRROR(uint, zplOffsetMeasurementUnit, zplOffsetMeasurementUnit)
    KQ_MIRROR(bool, rotatedForStrip, rotatedForStrip)

public:
    using QObject::QObject;
};
