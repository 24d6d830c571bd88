#pragma once

#include "property/PropertyBinder.h"

/// What the user chose about print jobs. Most of it survives a restart.
class PrintingPreferences {
public:
    enum PrintStyle : unsigned { PrintAll, PrintOnDemand };

    static std::shared_ptr<PrintingPreferences>
    Create(const std::shared_ptr<PropertyManager> &manager);
    /// Without a manager the defaults hold.
    explicit PrintingPreferences(const std::shared_ptr<PropertyManager> &manager);

    std::shared_ptr<Int32Property> printMode;
    std::shared_ptr<UInt32Property> printStyle;
    std::shared_ptr<BoolProperty> printOnDemandToggle;
    std::shared_ptr<BoolProperty> removePrintJobFromQueueWhenClosed;
    std::shared_ptr<BoolProperty> autoOpenPrintJobWhenReceived;
    std::shared_ptr<BoolProperty> loadLastJob;
    std::shared_ptr<BoolProperty> resumePrintJobAtLastLabelNumber;
    std::shared_ptr<BoolProperty> enablePrintQueue;
    std::shared_ptr<BoolProperty> deletePrintJobWhenClosed;
    std::shared_ptr<BoolProperty> promptForDeleteConfirmation;
    std::shared_ptr<BoolProperty> closePrintJobWhenComplete;
    std::shared_ptr<BoolProperty> emulatePrinting;
    std::shared_ptr<BoolProperty> emulateReceivingJob;
    std::shared_ptr<BoolProperty> forcePrintPreviewToggle;
    std::shared_ptr<UInt32Property> dynamicPageSyncMode;
};
