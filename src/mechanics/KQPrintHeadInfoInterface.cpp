#include "mechanics/KQPrintHeadInfoInterface.h"

void KQPrintHeadInfoInterface::ConnectModel(const std::shared_ptr<KQPrintHeadInfoInterface> &facade,
                                            const std::shared_ptr<PrintHeadInfoInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->factoryPrintheadResistanceValue,
           &KQPrintHeadInfoInterface::printHeadResistorFactoryValueChanged);
    Follow(facade, model->factoryPrintheadResistanceValueMin,
           &KQPrintHeadInfoInterface::printHeadResistorMinValueChanged);
    Follow(facade, model->factoryPrintheadResistanceValueMax,
           &KQPrintHeadInfoInterface::printHeadResistorMaxValueChanged);
    Follow(facade, model->gpioPrintHeadPower, &KQPrintHeadInfoInterface::printHeadPowerChanged);
    Follow(facade, model->printheadSerialNumberMono,
           &KQPrintHeadInfoInterface::printHeadSerialNumberMonoChanged);
    Follow(facade, model->printheadSerialNumberCmy,
           &KQPrintHeadInfoInterface::printHeadSerialNumberCmyChanged);
    Follow(facade, model->disablePrintheadLift,
           &KQPrintHeadInfoInterface::disablePrintheadLiftChanged);
}

#include "moc_KQPrintHeadInfoInterface.cpp"
