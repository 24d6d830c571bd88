/*
 * Holds shared properties under pairs of name and group, and declares how they are registered,
 * archived and withdrawn. PropertyTable does the holding and can be used alone; PropertyManager
 * adds the registration calls as pure virtuals and a template that builds a property and hands it
 * to one of them. DefaultPropertyManager implements these calls and keeps its state behind a
 * pointer. The archiver takes group before name, while the table takes name before group, and as
 * both are strings a swap would compile.
 */
#pragma once

#include "engine/Events.h"
#include "engine/Property.h"
#include "engine/Threads.h"

#include <deque>
#include <filesystem>
#include <map>

struct FullPropertyIdentifier {
    FullPropertyIdentifier(std::string name, std::string group)
        : name(std::move(name)), group(std::move(group)) {}

    std::string name;
    std::string group;
};

/// Properties by name and group.
class PropertyTable {
public:
    // Has to be spelled out, since declaring the copy constructor, even as deleted, takes away the
    // implicit default one.
    PropertyTable() = default;
    PropertyTable(const PropertyTable &) = delete;
    PropertyTable &operator=(const PropertyTable &) = delete;

    virtual ~PropertyTable() = default;
    virtual bool RegisterProperty(std::shared_ptr<Property> property);
    virtual std::shared_ptr<Property> GetProperty(std::string name, std::string group);
    // Appends to the deque and leaves what it already holds, as the two functions below do.
    virtual void GetAllPropertiesInGroup(std::deque<std::shared_ptr<Property>> &properties,
                                         std::string group);
    virtual void GetAllProperties(std::deque<std::shared_ptr<Property>> &properties);
    virtual void GetGroupsRegistered(std::deque<std::string> &groups);
    virtual void RemoveProperty(const FullPropertyIdentifier &identifier);
    // Only the identifier's group counts; its name is not looked at.
    virtual void RemoveGroup(const FullPropertyIdentifier &identifier);

    /// Empty also for a property of another class.
    template <typename T> std::shared_ptr<T> GetProperty(std::string name, std::string group) {
        // The call without a template argument goes to the virtual function, so an override in a
        // subclass counts here too. A missing property stays null through the cast.
        return std::dynamic_pointer_cast<T>(GetProperty(std::move(name), std::move(group)));
    }

private:
    using Key = std::pair<std::string, std::string>;

    template <typename Condition> void Remove(Condition condition);

    // Guards both containers, which hold the same properties: the list in order of registration,
    // the map for lookup. A change to one needs the matching change to the other under the same
    // lock.
    std::mutex mutex;
    std::vector<std::shared_ptr<Property>> ordered;
    std::map<Key, std::shared_ptr<Property>> byName;
};

/// The application's own properties.
class PropertyManager : public PropertyTable {
public:
    virtual bool RegisterArchivedProperty(std::shared_ptr<Property> property) = 0;
    virtual bool RegisterEventProperty(std::shared_ptr<Property> property) = 0;
    virtual bool UnregisterProperty(std::shared_ptr<Property> property,
                                    std::shared_ptr<SimpleEvent> event) = 0;
    virtual bool UnregisterGroup(std::string group, std::shared_ptr<SimpleEvent> event) = 0;
    virtual void StopPublishing(std::shared_ptr<Property> property) = 0;

    template <typename T, typename V>
    std::shared_ptr<T>
    CreateAndRegisterArchivedProperty(const V &value, const std::string &name,
                                      const std::string &nameString, const std::string &group,
                                      const std::string &groupString, Property::Callback callback) {
        auto property = std::make_shared<T>(value, name, nameString, group, groupString);
        // Added before registration, so that the callback is in place once others can find the
        // property.
        if (callback)
            property->AddCallback(std::move(callback));
        // The result is not passed on: the caller gets the property even when registration returns
        // false.
        RegisterArchivedProperty(property);
        return property;
    }
};

/// Where archived values live. One operation runs at a time.
class PropertyArchiverInterface {
public:
    virtual ~PropertyArchiverInterface() = default;
    virtual void Start() {}
    virtual bool Load(const std::string &group, const std::string &name, std::string &text) = 0;
    virtual void Save(const std::string &group, const std::string &name,
                      const std::string &text) = 0;
};

/// Keeps the archived properties in a preference file. The values of the override file win and
/// are never written.
class DefaultPropertyManager : public PropertyManager {
public:
    DefaultPropertyManager(const std::shared_ptr<ThreadFactory> &threadFactory, int threadPriority,
                           int writerPriority, const std::filesystem::path &preferenceFile,
                           const std::filesystem::path &overrideFile);
    DefaultPropertyManager(const std::shared_ptr<ThreadFactory> &threadFactory, int threadPriority,
                           std::unique_ptr<PropertyArchiverInterface> archiver);
    ~DefaultPropertyManager() override;

    /// Until then changes are kept, but not written.
    void StartThread();

    /// Restores the stored value silently, then registers the property.
    bool RegisterArchivedProperty(std::shared_ptr<Property> property) override;
    bool RegisterEventProperty(std::shared_ptr<Property> property) override;
    bool UnregisterProperty(std::shared_ptr<Property> property,
                            std::shared_ptr<SimpleEvent> event) override;
    bool UnregisterGroup(std::string group, std::shared_ptr<SimpleEvent> event) override;
    void StopPublishing(std::shared_ptr<Property> property) override;

private:
    // Only declared here, which a shared_ptr allows, so its content can change without touching
    // this header.
    struct Archive;

    const std::shared_ptr<Archive> archive;
};
