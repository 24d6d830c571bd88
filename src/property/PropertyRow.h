#pragma once

#include "engine/BoolProperty.h"
#include "property/NumberProperty.h"
#include "property/Registration.h"
#include "property/StringProperty.h"
#include "property/TriggerProperty.h"

#include <type_traits>

template <typename P>
using ValueOf = std::remove_cvref_t<decltype(std::declval<const P &>().GetValue())>;

/// A row of properties.tsv.
template <typename P> struct PropertyRow {
    const char *component; ///< empty for a property of the application itself
    const char *group;
    const char *name;
    std::conditional_t<std::is_same_v<P, StringProperty>, const char *, ValueOf<P>> value;
    const char *feature = ""; ///< "A or B", "not C"
    Registration registration = Registration::Plain;

    /// The row for a model that needs another feature than the table says. Bind it at once: it
    /// refers to the text.
    PropertyRow Needs(const std::string &otherFeature) const {
        PropertyRow row = *this;
        row.feature = otherFeature.c_str();
        return row;
    }
    /// The same for a group whose name is found at run time, such as an adapter's.
    PropertyRow In(const std::string &itsGroup) const {
        PropertyRow row = *this;
        row.group = itsGroup.c_str();
        return row;
    }
};
