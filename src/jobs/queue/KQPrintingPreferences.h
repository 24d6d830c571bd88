#pragma once

#include "jobs/queue/PrintingPreferences.h"
#include "property/Mirror.h"

/// The printing preferences for QML.
class KQPrintingPreferences : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrintingPreferences, PrintingPreferences)
    KQ_MIRROR(uint, printMode, printMode)
    KQ_MIRROR(uint, printStyle, printStyle)
    KQ_MIRROR(bool, printOnDemandToggle, printOnDemandToggle)
    KQ_MIRROR(bool, forcePrintPreviewToggle, forcePrintPreviewToggle)
    KQ_MIRROR(bool, autoOpenPrintJobWhenReceived, autoOpenPrintJobWhenReceived)
    KQ_MIRROR(bool, enablePrintQueue, enablePrintQueue)
    KQ_MIRROR(bool, deletePrintJobWhenClosed, deletePrintJobWhenClosed)
    KQ_MIRROR(bool, closePrintJobWhenComplete, closePrintJobWhenComplete)
    KQ_MIRROR(bool, loadLastJob, loadLastJob)
    KQ_MIRROR(bool, resumePrintJobAtLastLabelNumber, resumePrintJobAtLastLabelNumber)
    KQ_MIRROR(bool, removePrintJobFromQueueWhenClosed, removePrintJobFromQueueWhenClosed)
    KQ_MIRROR(bool, promptForDeleteConfirmation, promptForDeleteConfirmation)
    KQ_MIRROR(uint, dynamicPageSyncMode, dynamicPageSyncMode)
    KQ_MIRROR(bool, emulatePrinting, emulatePrinting)
    KQ_MIRROR(bool, emulateReceivingJob, emulateReceivingJob)

public:
    using QObject::QObject;

    static std::shared_ptr<KQPrintingPreferences>
    Create(const std::shared_ptr<PrintingPreferences> &model, QObject *parent) {
        auto facade = MakeFacade<KQPrintingPreferences>(parent);
        ConnectModel(facade, model);
        return facade;
    }

    Q_INVOKABLE uint printStylePrintAll() const { return PrintingPreferences::PrintAll; }
    Q_INVOKABLE uint printStylePrintOnDemand() const { return PrintingPreferences::PrintOnDemand; }
};
