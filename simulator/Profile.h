#pragma once

#include <set>
#include <string>
#include <string_view>

/// Which features the simulated printer has, by their identifiers.
class Profile {
public:
    static Profile Full();
    static Profile Basic();

    void Add(const std::string &feature) { features.insert(feature); }
    void Remove(const std::string &feature) { features.erase(feature); }

    /// A condition of the property table.
    bool Meets(std::string_view condition) const;

    /// {"features":[…]} as the application reads it.
    std::string ToJson() const;

private:
    std::set<std::string, std::less<>> features;
};

/// Whether there is a feature of this identifier.
bool IsFeature(std::string_view name);
