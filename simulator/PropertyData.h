#pragma once

#include <cstddef>
#include <iterator>

/// A property of the printer service as properties.tsv has it. The column "feature" names the
/// features by their identifiers.
struct TableRow {
    const char *component;
    const char *group;
    const char *name;
    const char *type;
    const char *kind;
    const char *healthy;
    const char *limits; ///< "0..100"
    const char *feature;
    const char *nameText;
    const char *groupText;
};

struct FeatureRow {
    const char *name;
    const char *text;
};

extern const TableRow propertyRows[];
extern const std::size_t propertyRowCount;
extern const FeatureRow featureRows[];
extern const std::size_t featureRowCount;
