#pragma once

#include <QQmlApplicationEngine>
#include <QQmlContext>

#include <memory>
#include <string>

namespace PluginHelpers {

/// Shows the facade to QML under the name.
template <typename T>
void RegisterUncreatableType(const std::shared_ptr<QQmlApplicationEngine> &engine, T *object,
                             const std::string &name) {
    // A type registered in no module would hide the object from files in import folders.
    engine->rootContext()->setContextProperty(QString::fromStdString(name), object);
}

} // namespace PluginHelpers
