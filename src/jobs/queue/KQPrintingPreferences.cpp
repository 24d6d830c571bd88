#include "jobs/queue/KQPrintingPreferences.h"

std::shared_ptr<KQPrintingPreferences>
KQPrintingPreferences::Create(const std::shared_ptr<PrintingPreferences> &model, QObject *parent) {
    auto facade = MakeFacade<KQPrintingPreferences>(model, parent);
    if (!model)
        return facade;
    Follow(facade, model->printMode, &KQPrintingPreferences::printModeChanged);
    Follow(facade, model->autoOpenPrintJobWhenReceived,
           &KQPrintingPreferences::autoOpenPrintJobWhenReceivedChanged);
    Follow(facade, model->enablePrintQueue, &KQPrintingPreferences::enablePrintQueueChanged);
    Follow(facade, model->deletePrintJobWhenClosed,
           &KQPrintingPreferences::deletePrintJobWhenClosedChanged);
    Follow(facade, model->closePrintJobWhenComplete,
           &KQPrintingPreferences::closePrintJobWhenCompleteChanged);
    Follow(facade, model->loadLastJob, &KQPrintingPreferences::loadLastJobChanged);
    Follow(facade, model->resumePrintJobAtLastLabelNumber,
           &KQPrintingPreferences::resumePrintJobAtLastLabelNumberChanged);
    Follow(facade, model->removePrintJobFromQueueWhenClosed,
           &KQPrintingPreferences::removePrintJobFromQueueWhenClosedChanged);
    Follow(facade, model->promptForDeleteConfirmation,
           &KQPrintingPreferences::promptForDeleteConfirmationChanged);
    Follow(facade, model->emulatePrinting, &KQPrintingPreferences::emulatePrintingChanged);
    Follow(facade, model->printStyle, &KQPrintingPreferences::printStyleChanged);
    Follow(facade, model->printOnDemandToggle, &KQPrintingPreferences::printOnDemandToggleChanged);
    Follow(facade, model->forcePrintPreviewToggle,
           &KQPrintingPreferences::forcePrintPreviewToggleChanged);
    Follow(facade, model->emulateReceivingJob, &KQPrintingPreferences::emulateReceivingJobChanged);
    Follow(facade, model->dynamicPageSyncMode, &KQPrintingPreferences::dynamicPageSyncModeChanged);
    return facade;
}

KQPrintingPreferences::KQPrintingPreferences(std::shared_ptr<PrintingPreferences> newModel,
                                             QObject *parent)
    : QObject(parent) {
    model.Set(std::move(newModel));
}

#include "moc_KQPrintingPreferences.cpp"
