#pragma once

#include "engine/VOXLServerAgent.h"
#include "framework/PluginHelpers.h"
#include "property/Mirror.h"
#include "property/PublishingPropertyManager.h"

#include <functional>
#include <vector>

/// Facades that belong together. They are made and shown to QML on the GUI thread, and bound to
/// their models later, on the thread that connects.
class Facades {
public:
    using Binding = std::function<void(const std::shared_ptr<PublishingPropertyManager> &,
                                       const std::shared_ptr<VOXLServerAgent> &)>;

    explicit Facades(std::shared_ptr<QQmlApplicationEngine> engine) : engine(std::move(engine)) {}

    template <typename KQ>
    void Add(const std::shared_ptr<KQ> &facade,
             const char *name = KQ::staticMetaObject.className()) {
        PluginHelpers::RegisterUncreatableType(engine, facade.get(), name);
        facades.emplace_back(name, facade);
    }

    /// Empty when there is none of that name.
    template <typename KQ>
    std::shared_ptr<KQ> Get(const char *name = KQ::staticMetaObject.className()) const {
        for (const auto &[itsName, facade] : facades)
            if (itsName == name)
                return std::dynamic_pointer_cast<KQ>(facade);
        return {};
    }

    /// Bindings run in the order in which they were added.
    void OnConnect(Binding binding) { bindings.push_back(std::move(binding)); }

    void Connect(const std::shared_ptr<PublishingPropertyManager> &manager,
                 const std::shared_ptr<VOXLServerAgent> &client) {
        for (const auto &binding : bindings)
            binding(manager, client);
    }

    void Release() {
        bindings.clear();
        facades.clear();
        engine.reset();
    }

private:
    std::shared_ptr<QQmlApplicationEngine> engine;
    std::vector<std::pair<std::string, std::shared_ptr<QObject>>> facades;
    std::vector<Binding> bindings;
};
