/*
 * Binds the number of seconds to its property and passes its changes on to QML. ConnectModel sets
 * the model before it follows the property, and does nothing when either pointer is null.
 */
#include "host/app/PrinterClock.h"

PrinterClock::Model::Model(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder clock(manager, client, "Simulator", "Clock");
    clock.Bind(secondsAhead, "SecondsAhead", 0);
}

void PrinterClock::ConnectModel(const std::shared_ptr<PrinterClock> &facade,
                                const std::shared_ptr<Model> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->secondsAhead, &PrinterClock::secondsAheadChanged);
}

#include "moc_PrinterClock.cpp"
