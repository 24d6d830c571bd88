#pragma once

#include "property/Mirror.h"
#include "jobs/queue/PrintingPreferences.h"

/// The printing preferences for QML.
class KQPrintingPreferences : public QObject {
    Q_OBJECT
    KQ_MIRROR(uint, printMode, printMode, 0)
    KQ_MIRROR(uint, printStyle, printStyle, 0)
    KQ_MIRROR(bool, printOnDemandToggle, printOnDemandToggle, false)
    KQ_MIRROR(bool, forcePrintPreviewToggle, forcePrintPreviewToggle, false)
    KQ_MIRROR(bool, autoOpenPrintJobWhenReceived, autoOpenPrintJobWhenReceived, false)
    KQ_MIRROR(bool, enablePrintQueue, enablePrintQueue, false)
    KQ_MIRROR(bool, deletePrintJobWhenClosed, deletePrintJobWhenClosed, false)
    KQ_MIRROR(bool, closePrintJobWhenComplete, closePrintJobWhenComplete, false)
    KQ_MIRROR(bool, loadLastJob, loadLastJob, false)
    KQ_MIRROR(bool, resumePrintJobAtLastLabelNumber, resumePrintJobAtLastLabelNumber, false)
    KQ_MIRROR(bool, removePrintJobFromQueueWhenClosed, removePrintJobFromQueueWhenClosed, false)
    KQ_MIRROR(bool, promptForDeleteConfirmation, promptForDeleteConfirmation, false)
    KQ_MIRROR(uint, dynamicPageSyncMode, dynamicPageSyncMode, 0)
    KQ_MIRROR(bool, emulatePrinting, emulatePrinting, false)
    KQ_MIRROR(bool, emulateReceivingJob, emulateReceivingJob, false)

public:
    static std::shared_ptr<KQPrintingPreferences>
    Create(const std::shared_ptr<PrintingPreferences> &model, QObject *parent);
    KQPrintingPreferences(std::shared_ptr<PrintingPreferences> model, QObject *parent);

    Q_INVOKABLE uint printStylePrintAll() const { return PrintingPreferences::PrintAll; }
    Q_INVOKABLE uint printStylePrintOnDemand() const { return PrintingPreferences::PrintOnDemand; }

private:
    ModelRef<PrintingPreferences> model;
};
