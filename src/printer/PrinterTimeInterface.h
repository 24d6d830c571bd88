#pragma once

#include "property/PropertyBinder.h"

/// The times of a printer as texts. The application that shows them binds the members.
struct PrinterTimeInterface {
    Bound<StringProperty> setTime;
    Bound<StringProperty> getTime;
};
