/*
 * Makes a C++ object reachable from QML as a type and a context property.
 */
#pragma once

#include <QQmlApplicationEngine>
#include <QQmlContext>

#include <memory>
#include <string>

namespace PluginHelpers {

/// Shows the facade to QML under the name.
template <typename T>
void RegisterUncreatableType(std::shared_ptr<QQmlApplicationEngine> engine, T *object,
                             const std::string &name) {
    const QString qmlName = QString::fromStdString(name);
    qmlRegisterUncreatableType<T>("", 1, 0, name.c_str(),
                                  QStringLiteral("Can't register %1!").arg(qmlName));
    // The context does not own the object, so it must outlive its use in QML.
    engine->rootContext()->setContextProperty(qmlName, object);
}

} // namespace PluginHelpers
