#pragma once

#include "ComponentIdentifierStrings.h"
#include "ComponentIdentifiers.h"
#include "framework/KQPrinterApp.h"
#include "settings/SettingsPlugin.h"
#include "support/Folders.h"
#include "support/TestFiles.h"

#include <QDir>
#include <QQmlContext>
#include <QQmlPropertyMap>

/// QML as on a printer with all features but one, if it is named; at first without a connection.
class AllFacades {
public:
    explicit AllFacades(const QString &missing = {}) {
        KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                    ComponentIdentifierStrings::PerMainAndApps);
        WriteFeaturesWithout(missing);
        screen = std::make_unique<Screen>();
        screen->RegisterInterfaceClasses(*qGuiApp, engine);
        settings.Create("", engine);
    }

    // Shared pages would go on reading facades that are gone.
    ~AllFacades() { engine->clearSingletons(); }

    /// Makes the models and binds all facades, as the program does once the printer answers.
    void Connect(const std::shared_ptr<VOXLServerAgent> &client) {
        screen->BindFacades(client);
        settings.Init(screen->propertyManager, client);
    }

    std::shared_ptr<PublishingPropertyManager> Manager() const { return screen->propertyManager; }
    MessageQueue &Messages() const { return *screen->facades->messageQueue; }

    /// Null for what is none.
    QObject *Facade(const QString &name) const {
        auto *facade = engine->rootContext()->contextProperty(name).value<QObject *>();
        return qobject_cast<QQmlPropertyMap *>(facade) ? nullptr : facade;
    }

    const std::shared_ptr<QQmlApplicationEngine> engine = std::make_shared<QQmlApplicationEngine>();

private:
    struct Screen : KQPrinterApp {
        Screen() : KQPrinterApp("", "", nullptr) {}
        void CompleteConnection() override {}
        void ConnectToPrinter(const std::shared_ptr<VOXLIF> &) override {}
        using KQApp::propertyManager;
        using KQPrinterApp::BindFacades;
        using KQPrinterApp::facades;
    };

    /// Many facades exist only with their feature.
    static void WriteFeaturesWithout(const QString &missing) {
        QStringList features;
        for (const QString &line :
             QString::fromUtf8(Read(InProject("features.tsv"))).split('\n').mid(1)) {
            const QString name = line.section('\t', 0, 0), text = line.section('\t', 1, 1);
            if (name != missing)
                features += text.isEmpty() ? name.left(1).toUpper() + name.mid(1) : text;
        }
        WriteFeatures(features);
    }

    std::unique_ptr<Screen> screen;
    SettingsPlugin settings;
};
