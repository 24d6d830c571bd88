#pragma once

#include "printer/PrinterTimeInterface.h"
#include "property/Mirror.h"

/// The times of a printer for QML. An application that needs it makes and binds it.
class KQPrinterTimeInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrinterTimeInterface, PrinterTimeInterface)
    KQ_MIRROR(QString, setTime, setTime, " ")
    KQ_MIRROR(QString, getTime, getTime, " ")

public:
    using QObject::QObject;
};
