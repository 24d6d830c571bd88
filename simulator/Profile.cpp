#include "simulator/Profile.h"

#include "simulator/Json.h"
#include "simulator/PropertyData.h"

#include <algorithm>
#include <span>

static std::span<const FeatureRow> AllFeatures() { return {featureRows, featureRowCount}; }

bool IsFeature(std::string_view name) {
    return std::ranges::any_of(AllFeatures(),
                               [&](const FeatureRow &feature) { return feature.name == name; });
}

Profile Profile::Full() {
    Profile profile;
    for (const FeatureRow &feature : AllFeatures())
        profile.Add(feature.name);
    // These take something away or replace another feature.
    for (const char *feature :
         {"noUpgradeApp", "noJobHandler", "noFirmwareDriver", "noDisablePrintheadLift",
          "disablePausing", "mfgDiagNoEndOfLinePreparation", "deviceInsteadOfPrinter",
          "printOnlyMode", "batteryOnly", "inboardOutboardSensors", "wireFlagger"})
        profile.Remove(feature);
    return profile;
}

Profile Profile::Basic() {
    Profile profile;
    profile.features = {"noExternalApps",      "printAdjustments",  "printSpeed",
                        "printEnergySettings", "cutLocation",       "cutAfterSet",
                        "manualPrintQueue",    "screenSettings",    "externalHardware",
                        "diagnostics",         "passwordProtection"};
    return profile;
}

bool Profile::Meets(std::string_view condition) const {
    static constexpr std::string_view separator = " or ", negation = "not ";
    if (condition.empty())
        return true;
    while (!condition.empty()) {
        const std::size_t end = std::min(condition.find(separator), condition.size());
        std::string_view feature = condition.substr(0, end);
        const bool wanted = !feature.starts_with(negation);
        if (!wanted)
            feature.remove_prefix(negation.size());
        if (features.contains(feature) == wanted)
            return true;
        condition.remove_prefix(std::min(end + separator.size(), condition.size()));
    }
    return false;
}

std::string Profile::ToJson() const {
    std::string json = "{\"features\":[";
    for (const FeatureRow &feature : AllFeatures()) {
        if (!features.contains(feature.name))
            continue;
        if (json.back() != '[')
            json += ',';
        AppendQuoted(json, feature.text);
    }
    return json + "]}\n";
}
