#pragma once

#include <string>
#include <vector>

/// What this printer has, read once from its system-features files. Names come from FeatureNames.h.
class Features {
public:
    static const Features *GetInstance();

    bool Exists(const std::string &name) const;

private:
    Features();
    void AddFeaturesFromFile(const std::wstring &path);

    std::vector<std::string> names;
};
