#pragma once

#include "Names.h"
#include "app/KQPrinterApp.h"
#include "property/RootPath.h"
#include "settings/SettingsPlugin.h"

#include <QDir>

/// QML as on a printer with all features that is not connected yet.
class AllFacades {
public:
    explicit AllFacades(const QString &project) {
        KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                    ComponentIdentifierStrings::PerMainAndApps);
        WriteFeatures(project);
        screen = std::make_unique<Screen>();
        screen->RegisterInterfaceClasses(*qGuiApp, engine);
        settings.Create("", engine);
    }

    // Shared pages would go on reading facades that are gone.
    ~AllFacades() { engine->clearSingletons(); }

    const std::shared_ptr<QQmlApplicationEngine> engine = std::make_shared<QQmlApplicationEngine>();

private:
    struct Screen : KQPrinterApp {
        Screen() : KQPrinterApp("", "", nullptr) {}
        void CompleteConnection() override {}
    };

    /// Many facades exist only with their feature.
    static void WriteFeatures(const QString &project) {
        QFile table(project + "/features.tsv");
        const QString folder = QString::fromStdString(RootPath("/boot/SystemFeatures"));
        QFile file(folder + "/systemfeatures.json");
        if (!table.open(QFile::ReadOnly) || !QDir().mkpath(folder) || !file.open(QFile::WriteOnly))
            qFatal("cannot write the features");
        QStringList features;
        for (const QString &line : QString::fromUtf8(table.readAll()).split('\n').mid(1)) {
            const QString text = line.section('\t', 1, 1);
            features +=
                '"' +
                (text.isEmpty() ? line.left(1).toUpper() + line.section('\t', 0, 0).mid(1) : text) +
                '"';
        }
        file.write("{\"features\": [" + features.join(", ").toUtf8() + "]}");
    }

    std::unique_ptr<Screen> screen;
    SettingsPlugin settings;
};
