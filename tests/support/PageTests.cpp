// Tests of QML pages and components, on the program's own models and facades. A file tst_NAME.qml
// in any folder of tests/ is found by itself and runs on both screens: ctest -R tst_NAME, or
// build/tests/PageTests -input $PWD/tests/FOLDER/tst_NAME.qml.
// - Its root is a TestScreen, in it a PageTest with the test functions, as in tst_KCPage.qml. What
//   each of them needs of the printer stands in prepare().
// - "TouchScreen" takes all fingers away, and plays a key that is held.
// - "Printer" plays the printer (support/TestPrinter.h). KQFeatures alone is a stand-in, since each
//   test has other equipment. Only for files tst_ManualPrinter….qml the printer has no spooler.
// - pictures/NAME.qml shows a component in its states, stored as build/pictures/NAME-*.png.
#include "framework/IconProvider.h"
#include "framework/KQPreviewImageProvider.h"
#include "host/TouchScreen.h"
#include "host/labels/AddLabels.h"
#include "support/TestMain.h"
#include "support/TestPrinter.h"

#include <QDirIterator>
#include <QQmlComponent>
#include <QStyleHints>
#include <QtQuickTest>

/// Of all facades that the pages name.
static QSet<QString> FacadeNames() {
    static const QRegularExpression pattern(R"(\bKQ[A-Z]\w+)");
    QSet<QString> names;
    for (const QString &folder : {QString(":/"), InProject("host/screen")}) {
        QDirIterator files(folder, {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
        while (files.hasNext()) {
            QFile file(files.next());
            if (!file.open(QFile::ReadOnly))
                continue;
            auto found = pattern.globalMatch(QString::fromUtf8(file.readAll()));
            while (found.hasNext())
                names += found.next().captured();
        }
    }
    return names;
}

static QObject *Create(QQmlEngine *engine, const QString &file) {
    QQmlComponent component(engine, file);
    QObject *object = component.create();
    if (!object)
        qFatal("%s", qPrintable(component.errorString()));
    object->setParent(engine);
    return object;
}

class PageTests : public QObject {
    Q_OBJECT

public:
    explicit PageTests(bool hasSpooler) : hasSpooler(hasSpooler) {}

    /// The system takes all fingers away, as when something comes over what they hold.
    Q_INVOKABLE void cancelTouches() const {
        for (const QInputDevice *device : QInputDevice::devices()) {
            const auto *screen = qobject_cast<const QPointingDevice *>(device);
            if (!screen || screen->type() != QInputDevice::DeviceType::TouchScreen)
                continue;
            QTouchEvent cancel(QEvent::TouchCancel, screen);
            QGuiApplication::sendEvent(QGuiApplication::focusWindow(), &cancel);
        }
    }

public slots:
    void applicationAvailable() {
        QGuiApplication::setFont(QFont("Noto Sans"));
        QGuiApplication::styleHints()->setStartDragDistance(16);
        QDir::setCurrent(InBuild("bin")); // where the program finds its configuration
        facades = std::make_unique<AllFacades>(hasSpooler ? "" : "spooledPrintManager");
        printer = std::make_unique<TestPrinter>(*facades);
    }

    void qmlEngineAvailable(QQmlEngine *engine) {
        const QDir tests(InProject("tests"));
        const QStringList size = qEnvironmentVariable("ZEKO_SCREEN", "1024x600").split('x');
        QQmlContext *context = engine->rootContext();

        engine->addImportPath("qrc:/");
        engine->addImageProvider("icons", new IconProvider);
        engine->addImageProvider("KQPreviewImageProvider", new KQPreviewImageProvider);
        context->setContextProperty("screenSize", QSize(size[0].toInt(), size[1].toInt()));
        context->setContextProperty("pictureFiles",
                                    QDir(tests.filePath("pictures")).entryList({"*.qml"}));
        context->setContextProperty("pictureFolder", InBuild("pictures"));
        context->setContextProperty("Printer", printer.get());
        context->setContextProperty("TouchScreen", this);
        for (const QString &name : FacadeNames())
            context->setContextProperty(name, Facade(engine, name));
        AddLabels(*engine);
        context->setContextProperty("KQFeatures",
                                    Create(engine, tests.filePath("support/TestFeatures.qml")));
        Create(engine, tests.filePath("support/ScreenSize.qml"));
    }

    void cleanupTestCase() {
        printer.reset();
        facades.reset();
    }

private:
    QObject *Facade(QQmlEngine *engine, const QString &name) const {
        QObject *facade = facades->Facade(name);
        return facade ? facade : new QQmlPropertyMap(engine);
    }

    const bool hasSpooler;
    std::unique_ptr<AllFacades> facades;
    std::unique_ptr<TestPrinter> printer;
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    UseTouchScreen();
    PageTests setup(QStringList(argv, argv + argc).filter("tst_ManualPrinter").isEmpty());
    return quick_test_main_with_setup(argc, argv, "PageTests", qPrintable(InProject("tests")),
                                      &setup);
}

#include "PageTests.moc"
