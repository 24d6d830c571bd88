#pragma once

#include "property/PrinterModel.h"

/// The times of a printer as texts. The application that shows them binds the members.
struct PrinterTimeInterface : PrinterModel {
    using PrinterModel::PrinterModel;

    Bound<StringProperty> setTime;
    Bound<StringProperty> getTime;
};
