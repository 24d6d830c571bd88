#pragma once

#include <functional>
#include <memory>

/// Runs a member function or a signal of the owner, or a function that takes the owner, at every
/// change of the property. A property that the model does not hold is skipped.
template <typename Owner, typename P, typename Reaction>
void Watch(const std::shared_ptr<Owner> &owner, const std::shared_ptr<P> &property,
           Reaction reaction) {
    if (!property)
        return;
    // The property keeps the callback for ever, so it must not keep the owner alive.
    property->AddCallback(
        [weakOwner = std::weak_ptr(owner), reaction = std::move(reaction)](const auto &) {
            if (const auto owner = weakOwner.lock())
                std::invoke(reaction, *owner);
        });
}
