#include "printer/KQPrinterTimeInterface.h"

void KQPrinterTimeInterface::ConnectModel(const std::shared_ptr<KQPrinterTimeInterface> &facade,
                                          const std::shared_ptr<PrinterTimeInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->setTime, &KQPrinterTimeInterface::setTimeChanged);
    Follow(facade, model->getTime, &KQPrinterTimeInterface::getTimeChanged);
}

#include "moc_KQPrinterTimeInterface.cpp"
