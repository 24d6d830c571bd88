#pragma once

#include "property/PublishingPropertyManager.h"

#include <QQmlApplicationEngine>

/// What the library of an app offers. Its root object is a QObject that also derives from this.
class KQPluginInterface {
public:
    /// Whatever a plug-in makes belongs to the main application.
    KQPluginInterface();
    KQPluginInterface(const KQPluginInterface &) = delete;
    KQPluginInterface &operator=(const KQPluginInterface &) = delete;
    virtual ~KQPluginInterface() = default;

    // The apps' libraries override these as they stand.
    // NOLINTBEGIN(performance-unnecessary-value-param)
    /// On the GUI thread: everything that QML needs before the printer is connected. The arguments
    /// are those of the app's configuration and its folder, joined by ";".
    virtual void Create(const QString &, std::shared_ptr<QQmlApplicationEngine>) {}
    /// On the thread that connects, or on the GUI thread when the app is opened later. Before the
    /// connection both are empty, and the call comes again.
    virtual void Init(std::shared_ptr<PublishingPropertyManager>,
                      std::shared_ptr<VOXLServerAgent>) {}
    // NOLINTEND(performance-unnecessary-value-param)
    /// When the app is left, and when the screen ends; that of an app that is always loaded only
    /// then. Nothing calls Create again: an app that needs its facades each time is to be always
    /// loaded.
    virtual void Close() {}
};

Q_DECLARE_INTERFACE(KQPluginInterface, "Talvo.ZEKOPlugins.Interfaces.KQPluginInterface")
