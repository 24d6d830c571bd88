/*
 * Keeps a set of feature identifiers and answers whether a condition of the property table holds
 * for it. The two ready-made profiles start from opposite ends: one takes the whole feature table
 * and removes exceptions, the other names its few features. The table also supplies the texts for
 * the JSON list.
 */
#include "simulator/Profile.h"

#include "common/FeatureCondition.h"
#include "simulator/Json.h"
#include "simulator/PropertyData.h"

#include <algorithm>
#include <span>

static std::span<const FeatureRow> AllFeatures() { return {featureRows, featureRowCount}; }

bool IsFeature(std::string_view name) {
    return std::ranges::any_of(AllFeatures(),
                               [&](const FeatureRow &feature) { return feature.name == name; });
}

// A feature added to the table is thus part of this profile unless it is removed below.
Profile Profile::Full() {
    Profile profile;
    for (const FeatureRow &feature : AllFeatures())
        profile.Add(feature.name);
    // These take something away or replace another feature.
    for (const char *feature :
         {"noUpgradeApp", "noJobHandler", "noFirmwareDriver", "noDisablePrintheadLift",
          "disablePausing", "mfgDiagNoEndOfLinePreparation", "deviceInsteadOfPrinter",
          "printOnlyMode", "batteryOnly", "inboardOutboardSensors", "wireFlagger",
          "manualPrintQueue"})
        profile.Remove(feature);
    return profile;
}

Profile Profile::Basic() {
    Profile profile;
    profile.features = {"noExternalApps",      "printAdjustments",   "printSpeed",
                        "printEnergySettings", "cutLocation",        "cutAfterSet",
                        "manualPrintQueue",    "screenSettings",     "externalHardware",
                        "diagnostics",         "passwordProtection", "storedPrintJobs"};
    return profile;
}

bool Profile::Meets(std::string_view condition) const {
    return MeetsFeatures(condition,
                         [this](std::string_view feature) { return features.contains(feature); });
}

// Walks the table rather than the set, so the order is the table's and an identifier that the
// table lacks is left out.
std::string Profile::ToJson() const {
    std::string json = "{\"features\":[";
    for (const FeatureRow &feature : AllFeatures()) {
        if (!features.contains(feature.name))
            continue;
        // The text ends with the bracket only before the first feature, so two features get one
        // comma between them.
        if (json.back() != '[')
            json += ',';
        AppendQuoted(json, feature.text);
    }
    return json + "]}\n";
}
