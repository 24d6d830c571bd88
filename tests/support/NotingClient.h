#pragma once

#include "engine/VOXLServerAgent.h"
#include "property/StringProperty.h"

#include <QVariantHash>

/// A client that is connected to nothing: the application holds each of the printer's values
/// itself, and all happens at once, on one thread. It notes what is sent without being held, such
/// as the time, and answers for what the printer lists by group.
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
    QVariantHash sent;
};
