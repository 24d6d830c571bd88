#pragma once

#include "property/ClearableAggregateBoolProperty.h"

/// Moved by its members alone.
class ReadOnlyAggregateBoolProperty : public ClearableAggregateBoolProperty {
public:
    using ClearableAggregateBoolProperty::ClearableAggregateBoolProperty;

    bool SetValue(bool) override { return true; }
};
