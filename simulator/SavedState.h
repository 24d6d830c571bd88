#pragma once

#include <map>
#include <string>

/// What the printer still knows after a restart: values by the paths of their properties. A
/// power cut costs what was set in the last moment.
class SavedState {
public:
    explicit SavedState(std::string file);

    /// Null when nothing was saved.
    const std::string *Find(const std::string &path) const;
    void Set(const std::string &path, const std::string &value);
    void Write() const;

private:
    const std::string file;
    std::map<std::string, std::string> values;
};
