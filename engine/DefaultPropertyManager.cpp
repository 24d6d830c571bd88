#include "engine/PreferenceFile.h"
#include "engine/PropertyManager.h"
#include "engine/Secrets.h"

/// Callbacks of properties that outlive the manager hold it weakly.
struct DefaultPropertyManager::Archive {
    explicit Archive(std::unique_ptr<PropertyArchiverInterface> archiver)
        : archiver(std::move(archiver)) {}

    /// The value is read under the lock, so that of two changes at once the later one stays.
    void Save(const Property &property) {
        const std::lock_guard lock(mutex);
        archiver->Save(property.GetGroup(), property.GetName(), property.SaveValueToString());
    }

    std::mutex mutex;
    const std::unique_ptr<PropertyArchiverInterface> archiver;
};

DefaultPropertyManager::DefaultPropertyManager(const std::shared_ptr<ThreadFactory> &threadFactory,
                                               int threadPriority, int,
                                               const std::filesystem::path &preferenceFile,
                                               const std::filesystem::path &overrideFile)
    : DefaultPropertyManager(threadFactory, threadPriority,
                             std::make_unique<PreferenceFile>(preferenceFile, overrideFile)) {}

DefaultPropertyManager::DefaultPropertyManager(const std::shared_ptr<ThreadFactory> &, int,
                                               std::unique_ptr<PropertyArchiverInterface> archiver)
    : archive(std::make_shared<Archive>(std::move(archiver))) {}

DefaultPropertyManager::~DefaultPropertyManager() = default;

void DefaultPropertyManager::StartThread() { archive->archiver->Start(); }

bool DefaultPropertyManager::RegisterArchivedProperty(std::shared_ptr<Property> property) {
    if (!property)
        return false;
    if (IsSecret(property->GetName()))
        return RegisterProperty(std::move(property));

    std::string text;
    {
        const std::lock_guard lock(archive->mutex);
        if (archive->archiver->Load(property->GetGroup(), property->GetName(), text))
            property->SetValueFromStringNoEvent(text);
    }
    property->AddCallback([archive = std::weak_ptr(archive)](const auto &changed) {
        if (const auto open = archive.lock())
            open->Save(*changed);
    });
    return RegisterProperty(std::move(property));
}

bool DefaultPropertyManager::RegisterEventProperty(std::shared_ptr<Property> property) {
    return RegisterProperty(std::move(property));
}

bool DefaultPropertyManager::UnregisterProperty(std::shared_ptr<Property> property,
                                                std::shared_ptr<SimpleEvent> event) {
    // Another one may have taken its name.
    const bool registered =
        property && GetProperty(property->GetName(), property->GetGroup()) == property;
    if (registered)
        RemoveProperty({property->GetName(), property->GetGroup()});
    if (event)
        event->Signal();
    return registered;
}

bool DefaultPropertyManager::UnregisterGroup(std::string group,
                                             std::shared_ptr<SimpleEvent> event) {
    RemoveGroup({{}, std::move(group)});
    if (event)
        event->Signal();
    return true;
}

void DefaultPropertyManager::StopPublishing(std::shared_ptr<Property>) {}
