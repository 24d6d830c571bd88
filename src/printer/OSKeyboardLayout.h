#pragma once

#include "properties/SystemManager.h"
#include "property/PrinterModel.h"

class OSKeyboardLayout : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    /// The layout of a keyboard on the printer's USB port, "QWERTZ" for instance.
    Bound<StringProperty> osLocalKeyboardLayout =
        Bind(SystemManager::General::OSLocalKeyboardLayout);
};
