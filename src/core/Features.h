#pragma once

#include <string>
#include <string_view>
#include <vector>

/// What this printer has, read once from its system-features files. Names come from FeatureNames.h.
class Features {
public:
    static const Features *GetInstance();

    bool Exists(std::string_view name) const;
    /// "A or B", "not C"; an empty condition holds.
    bool Meet(std::string_view condition) const;

private:
    Features();
    void AddFeaturesFromFile(const std::wstring &path);

    std::vector<std::string> names;
};
