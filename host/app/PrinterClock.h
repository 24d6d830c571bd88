#pragma once

#include "property/Mirror.h"
#include "property/PropertyBinder.h"

/// How far the printer's clock is ahead of this machine's, for QML. A printer has one clock; a
/// simulated printer leaves that of its machine alone.
class PrinterClock : public QObject {
    Q_OBJECT
    KQ_MIRROR(int, secondsAhead, secondsAhead, 0)

public:
    struct Model {
        Model(const std::shared_ptr<PropertyManager> &manager,
              const std::shared_ptr<VOXLServerAgent> &client);

        Bound<Int32Property> secondsAhead;
    };

    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<PrinterClock> &facade,
                             const std::shared_ptr<Model> &model);

private:
    ModelRef<Model> model;
};
