#pragma once

#include "PropertyGroups.h"
#include "engine/VOXLServerAgent.h"
#include "property/StringProperty.h"

#include <QVariantHash>

/// A client that is connected to nothing: the application holds each of the printer's values
/// itself, and all happens at once, on one thread. It notes what is sent without being held, such
/// as the time, and lists one job of the spooler.
class NotingClient : public VOXLServerAgent {
public:
    explicit NotingClient(const std::shared_ptr<PropertyManager> &manager)
        : VOXLServerAgent(manager, nullptr, 5, std::make_shared<StringProperty>("", "", "", "", ""),
                          std::nullopt) {}

    void SetRemotePropertyValue(std::string component, std::string group, std::string name,
                                std::string value) override {
        const std::lock_guard lock(mutex);
        sent[Path(component, group, name)] = QString::fromStdString(value);
    }

    bool GetPropertyNamesInGroup(std::vector<std::string> &names, const std::string &,
                                 const std::string &group, unsigned) override {
        if (group != PropertyGroups::AllJobsGroup)
            return false;
        names = {"Job"};
        return true;
    }
    bool GetAllPropertiesInGroup(std::deque<PropertyGetResponse> &properties, const std::string &,
                                 const std::string &group, unsigned) override {
        const std::lock_guard lock(mutex);
        for (auto entry = job.cbegin(); group == "Job" && entry != job.cend(); ++entry)
            properties.emplace_back(PropertyGetRequest("", group, entry.key().toStdString()),
                                    entry->toString().toStdString(), PropertyGetStatus::Successful);
        return group == "Job";
    }
    /// What the spooler tells of its job, by the names of its properties.
    void SetJob(const QVariantHash &properties) {
        const std::lock_guard lock(mutex);
        job = properties;
    }

    QVariant Sent(const QString &path) const {
        const std::lock_guard lock(mutex);
        return sent.value(path);
    }
    void Forget() {
        const std::lock_guard lock(mutex);
        sent.clear();
    }

private:
    static QString Path(const std::string &component, const std::string &group,
                        const std::string &name) {
        return QString::fromStdString(component + "/" + group + "/" + name);
    }

    mutable std::mutex mutex; ///< queues send too
    QVariantHash sent, job;
};
