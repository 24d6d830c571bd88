#pragma once

#include "engine/BoolProperty.h"

/// A command: setting it to true runs its callbacks and leaves it reading false.
class TriggerProperty : public BoolProperty {
public:
    using BoolProperty::BoolProperty;

    bool SetValue(bool fire) override {
        if (fire)
            OnSet();
        return true;
    }
};
