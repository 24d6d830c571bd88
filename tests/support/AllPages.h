#pragma once

#include "support/AllFacades.h"

#include <QDirIterator>
#include <QQuickItem>
#include <QQuickWindow>
#include <QtTest>

/// A window on which every page of the program can be opened.
class AllPages {
public:
    AllPages() {
        facades.engine->addImportPath("qrc:/");
        window.resize(1024, 2000); // Long menus are seen whole.
        window.show();
        if (!QTest::qWaitForWindowExposed(&window))
            qFatal("no window");
    }

    static std::vector<QUrl> Urls() {
        std::vector<QUrl> urls;
        for (const QString &folder : {QString(":/KCControls"), QString(":/KCScreens"),
                                      QString(":/Settings"), InProject("host/screen")}) {
            QDirIterator files(folder, {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
            while (files.hasNext()) {
                QFile file(files.next());
                if (file.open(QFile::ReadOnly) && !file.readLine().startsWith("pragma Singleton"))
                    urls.emplace_back((folder[0] == ':' ? "qrc" : "file:") + file.fileName());
            }
        }
        return urls;
    }

    /// Empty for what is no item, or needs something that its user gives it.
    std::unique_ptr<QQuickItem> Open(const QUrl &url) {
        QQmlComponent component(facades.engine.get(), url);
        if (!component.isReady())
            qFatal("%s", qPrintable(component.errorString()));
        std::unique_ptr<QObject> object(component.createWithInitialProperties(
            {{"parent", QVariant::fromValue(window.contentItem())}}));
        auto *item = qobject_cast<QQuickItem *>(object.get());
        if (!item)
            return {};
        static_cast<void>(object.release());
        window.grabWindow(); // Lists make their rows when they are drawn.
        return std::unique_ptr<QQuickItem>(item);
    }

    AllFacades facades;
    QQuickWindow window;
};
