#pragma once

#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// Whether scripts are printed upright, or turned by 90 degrees.
class ScriptPrintOrientation : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<BoolProperty> isPortrait =
        Bind(JobHandler::PrintingPreferences::UserScriptPrinterIsPortrait);
};
