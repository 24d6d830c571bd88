/*
 * Binds the mirror-print preference of the job handler to a single Boolean property named enable.
 */
#pragma once

#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// Whether scripts are printed mirrored.
class MirrorPrint : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> enable = Bind(JobHandler::PrintingPreferences::MirrorPrint);
};
