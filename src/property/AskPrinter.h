#pragma once

#include "engine/VOXLServerAgent.h"
#include "property/PropertyRow.h"

/// What the printer answers about a row in time; empty when it does not.
template <typename P>
std::optional<ValueOf<P>> AskPrinter(const std::shared_ptr<VOXLServerAgent> &client,
                                     const PropertyRow<P> &row, unsigned milliseconds) {
    ValueOf<P> value{};
    if (client &&
        client->GetPropertyValue<P>(value, row.component, row.group, row.name, milliseconds))
        return value;
    return {};
}
