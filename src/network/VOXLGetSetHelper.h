#pragma once

#include "engine/VOXLServerAgent.h"
#include "property/PropertyRow.h"

/// Values that the client holds already. The functions that ask the printer stand beside the
/// client, in engine/VOXLServerAgent.h.
namespace VOXLGetSetHelper {

template <typename P, typename V>
V GetPropertyValue(const std::weak_ptr<P> &property, std::type_identity_t<V> otherwise) {
    const auto held = property.lock();
    return held ? V(held->GetValue()) : std::move(otherwise);
}

/// Runs the property's callbacks on this thread; the printer gets nothing.
template <typename P, typename V>
void SetPropertyValue(const std::weak_ptr<P> &property, std::type_identity_t<V> value) {
    if (const auto held = property.lock())
        held->SetValue(std::move(value));
}

template <typename P, typename V>
V GetPropertyValue(const std::shared_ptr<VOXLServerAgent> &client, const std::string &component,
                   const std::string &group, const std::string &name,
                   std::type_identity_t<V> otherwise) {
    const auto held =
        client ? client->GetExternalProperty<P>(component, name, group) : std::weak_ptr<P>();
    return GetPropertyValue<P, V>(held, std::move(otherwise));
}

template <typename P>
ValueOf<P> GetPropertyValue(const std::shared_ptr<VOXLServerAgent> &client,
                            const PropertyRow<P> &row, std::type_identity_t<ValueOf<P>> otherwise) {
    return GetPropertyValue<P, ValueOf<P>>(client, row.component, row.group, row.name,
                                           std::move(otherwise));
}

} // namespace VOXLGetSetHelper
