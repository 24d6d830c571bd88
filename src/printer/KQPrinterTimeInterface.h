#pragma once

#include "property/Mirror.h"
#include "printer/PrinterTimeInterface.h"

/// The times of a printer for QML. An application that needs it makes and binds it.
class KQPrinterTimeInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(QString, setTime, setTime, " ")
    KQ_MIRROR(QString, getTime, getTime, " ")

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQPrinterTimeInterface> &facade,
                             const std::shared_ptr<PrinterTimeInterface> &model);

private:
    ModelRef<PrinterTimeInterface> model;
};
