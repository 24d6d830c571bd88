#pragma once

#include <map>
#include <string>

/// What the printer still knows after a restart: values by the paths of their properties.
class SavedState {
public:
    explicit SavedState(std::string file);

    /// Null when nothing was saved.
    const std::string *Find(const std::string &path) const;
    void Set(const std::string &path, const std::string &value);
    /// Only when something has changed.
    void Write();

private:
    const std::string file;
    std::map<std::string, std::string> values;
    bool changed = false;
};
