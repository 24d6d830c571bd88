#pragma once

#include "property/Mirror.h"
#include "teststrips/PixelArrayTestStrip.h"
#include "teststrips/ZPLPrintJob.h"

/// The strip that shows each dot of the printhead, for QML.
class KQPixelArrayTestStrip : public QObject, public ZPLPrintJob {
    Q_OBJECT
    KQ_MODEL(KQPixelArrayTestStrip, PixelArrayTestStrip)
    KQ_MIRROR(bool, isPrinting, isPrinting)
    KQ_COMMAND(takeBack, TakeBack)

public:
    using QObject::QObject;

    void BuildZPLScript() override;

public slots:
    void printPixelArray() { Print(model.Get()); }
};
