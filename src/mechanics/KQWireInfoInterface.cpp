#include "mechanics/KQWireInfoInterface.h"

void KQWireInfoInterface::ConnectModel(const std::shared_ptr<KQWireInfoInterface> &facade,
                                       const std::shared_ptr<WireInfoInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->numberOfRevolutionsForWrap,
           &KQWireInfoInterface::numberOfRevolutionsForWrapChanged);
    Follow(facade, model->prepeelCount, &KQWireInfoInterface::prepeelCountChanged);
    Follow(facade, model->printheadToWireDistanceInRasters,
           &KQWireInfoInterface::printHeadToWireDistanceInRastersChanged);
    Follow(facade, model->userFeedToWireAdjustmentInMils,
           &KQWireInfoInterface::userFeedToWireAdjustmentInMilsChanged);
    Follow(facade, model->totalCycles, &KQWireInfoInterface::totalCyclesChanged);
    Follow(facade, model->enableWireTensioning, &KQWireInfoInterface::enableWireTensioningChanged);
    Follow(facade, model->wireDiameter, &KQWireInfoInterface::wireDiameterChanged);
    Follow(facade, model->autoWireDiameterSizing, &KQWireInfoInterface::autoWireSizingChanged);
    Follow(facade, model->defaultWireDiameter, &KQWireInfoInterface::defaultWireDiameterChanged);
    Follow(facade, model->maxWireDiameter, &KQWireInfoInterface::maxWireDiameterChanged);
    Follow(facade, model->minWireDiameter, &KQWireInfoInterface::minWireDiameterChanged);
    Follow(facade, model->startPrintOnlyCycle, &KQWireInfoInterface::startPrintOnlyCycleChanged);
    Follow(facade, model->wrapperAsssemblyOpen, &KQWireInfoInterface::servicePositionChanged);
}

#include "moc_KQWireInfoInterface.cpp"
