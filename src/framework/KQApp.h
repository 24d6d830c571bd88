#pragma once

#include "property/PublishingPropertyManager.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>

class KQLocalPreferences;
class VOXLIF;

/// The application object of a host: what every host needs before a printer is connected.
class KQApp : public QObject {
    Q_OBJECT

public:
    /// Comes before everything else, the QGuiApplication too.
    static void InitializeQtSettings(const std::string &componentName,
                                     const std::string &componentIdentifier,
                                     const std::string &componentIdentifierString);

    explicit KQApp(QObject *parent);
    KQApp(const std::filesystem::path &preferencesFile, const std::filesystem::path &overrideFile,
          QObject *parent);

    /// Shows the QML file and runs until the application quits. Gives its exit code.
    /// The pages are those that the main file shows first. They load faster when they are named.
    int LoadAndExec(QGuiApplication &app, const QUrl &mainFile, const QList<QUrl> &pages = {});

    /// Shows the objects that QML reads, before the main file is loaded.
    virtual void RegisterInterfaceClasses(QGuiApplication &app,
                                          std::shared_ptr<QQmlApplicationEngine> engine) = 0;
    /// Tries once. Without a printer service the application works on its own values.
    virtual void ConnectToPrinter(const std::shared_ptr<VOXLIF> &printer);

protected:
    const std::shared_ptr<ThreadFactory> threadFactory;
    const std::shared_ptr<PublishingPropertyManager> propertyManager;
    std::shared_ptr<KQLocalPreferences> localPreferences;

private:
    static void SetEnvironmentVariablesForVirtualKeyboard();
    static void LoadApplicationFonts();
};
