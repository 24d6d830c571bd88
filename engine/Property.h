#pragma once

#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

/// A named value. Owned by std::shared_ptr alone, since callbacks receive it as one.
class Property : public std::enable_shared_from_this<Property> {
public:
    using Callback = std::function<void(std::shared_ptr<Property>)>;

    Property(std::string name, std::string nameString, std::string group, std::string groupString);
    Property(const Property &) = delete;
    Property &operator=(const Property &) = delete;

    virtual ~Property();
    virtual std::string ToString() const = 0;
    virtual bool SetValueFromString(const std::string &text) = 0;
    virtual bool SetValueFromStringNoEvent(const std::string &text) = 0;
    virtual bool SetValueFromArray(const unsigned char *bytes, unsigned length) = 0;
    virtual std::string SaveValueToString() const = 0;
    virtual int SaveValueToArray(unsigned char *buffer, unsigned capacity) const = 0;
    virtual void OnSet();

    std::string GetName() const { return name; }
    std::string GetNameString() const { return nameString; }
    std::string GetGroup() const { return group; }
    std::string GetGroupString() const { return groupString; }

    /// Runs at every change, on the thread that made it. It stays until the property ends, so it
    /// holds its owner weakly.
    void AddCallback(Callback callback);

    unsigned AddTemporaryCallback(Callback callback);
    void RemoveTemporaryCallback(unsigned identifier);

private:
    struct Entry {
        unsigned identifier;
        Callback callback;
    };

    const std::string name;
    const std::string nameString;
    const std::string group;
    const std::string groupString;
    std::mutex callbacksMutex;
    std::vector<Entry> callbacks;
    unsigned lastIdentifier = 0;
};
