#pragma once

#include "property/Mirror.h"
#include "rfid/RfidVoidTagJsonEncoderInterface.h"

/// The printer's present request for the label of a void tag, for QML.
class KQRfidVoidTagInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRfidVoidTagInterface, RfidVoidTagJsonEncoderInterface)
    KQ_MIRROR(QString, rfidBitmapImageRequest, bitmapImageRequest)

public:
    using QObject::QObject;
};
