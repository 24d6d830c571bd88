#include "support/AllFacades.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QQuickItem>

/// What the home screen asks its program.
class Program : public QObject {
    Q_OBJECT
    Q_PROPERTY(bool connected MEMBER isConnected CONSTANT)

public:
    /// The applications' libraries are not loaded.
    Q_INVOKABLE bool hasPage(const QString &) const { return false; }

    bool isConnected = true;
};

class HomeScreenTest : public QObject {
    Q_OBJECT

    static void Install(const QString &app) {
        const QString folder = InRoot("/Store/ZEKOApps/" + app + "/");
        Write(folder + "appconfig.json",
              QString(R"({"name": "%1", "plugin": "lib.so", "buttonQml": "X.qml"})")
                  .arg(app)
                  .toUtf8());
        Write(folder + "lib.so");
    }

    static QStringList Buttons(const QQuickItem &item) {
        QStringList texts{item.property("textToDisplay").toString()};
        for (const QQuickItem *child : item.childItems())
            texts += Buttons(*child);
        return texts;
    }

private slots:
    void EveryApplicationHasAButton() {
        Install("One");
        AllFacades facades;
        facades.engine->addImportPath("qrc:/");
        Program program;
        facades.engine->rootContext()->setContextProperty("printerScreen", &program);
        QQmlComponent component(facades.engine.get(),
                                QUrl::fromLocalFile(InProject("host/screen/HomeScreen.qml")));
        const std::unique_ptr<QObject> made(component.create());
        auto *home = qobject_cast<QQuickItem *>(made.get());
        QVERIFY2(home, qPrintable(component.errorString()));
        QCOMPARE(Buttons(*home).filter("One").size(), 1);

        // Another one comes while something else shows.
        home->setVisible(false);
        Install("Two");
        home->setVisible(true);
        QCOMPARE(Buttons(*home).filter("Two").size(), 1);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, HomeScreenTest)
#include "HomeScreenTest.moc"
