/*
 * Loads QML files from four folders as pages, shows each under one fake translation, switches to
 * another and fails if a text in its item tree still carries the old mark. The window and facades
 * are built once and shared by the rows, which PagesFollow_data makes from the files it finds.
 * Marker stays installed throughout; SwitchTo changes its mark and then sets the language index on
 * the context object, so bindings that run again fetch the new text.
 */
#include "support/AllFacades.h"
#include "support/Folders.h"
#include "support/TestMain.h"

#include <QDirIterator>
#include <QQmlContext>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTranslator>

/// "Translates" every text by a mark before it.
class Marker : public QTranslator {
public:
    QString translate(const char *, const char *text, const char *, int) const override {
        return mark + text;
    }
    // A translator without a loaded file counts as empty by default, and Qt sends no language
    // change event when an empty one is installed.
    bool isEmpty() const override { return false; }

    QString mark;
};

/// A text that does not follow "retranslate" stays in the old language until its page is opened
/// anew.
class LanguageSwitchTest : public QObject {
    Q_OBJECT

    void SwitchTo(const QString &mark) {
        // The mark must change before the property is set, since bindings that run on the change
        // ask the translator at once. The index is 0 each time, so only the mark tells the two
        // languages apart.
        marker.mark = mark;
        facades->engine->rootContext()
            ->contextProperty("KQLanguageSupport")
            .value<QObject *>()
            ->setProperty("currentLanguageIndex", 0);
    }

    static QStringList Texts(const QQuickItem &item) {
        // An item without a text property adds an empty string, which no filter for a mark can
        // match.
        QStringList texts{item.property("text").toString()};
        for (const QQuickItem *child : item.childItems())
            texts += Texts(*child);
        return texts;
    }

private slots:
    void initTestCase() {
        facades = std::make_unique<AllFacades>();
        facades->engine->addImportPath("qrc:/");
        window.resize(1024, 2000); // Long menus are seen whole.
        window.show();
        QVERIFY(QTest::qWaitForWindowExposed(&window));
        QCoreApplication::installTranslator(&marker);
    }

    void PagesFollow_data() {
        QTest::addColumn<QUrl>("page");
        for (const QString &folder : {QString(":/KCControls"), QString(":/KCScreens"),
                                      QString(":/Settings"), project + "/host/app"}) {
            QDirIterator files(folder, {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
            while (files.hasNext()) {
                QFile file(files.next());
                if (file.open(QFile::ReadOnly) && !file.readLine().startsWith("pragma Singleton"))
                    QTest::newRow(qPrintable(files.fileName()))
                        << QUrl((folder[0] == ':' ? "qrc" : "file:") + file.fileName());
            }
        }
    }

    void PagesFollow() {
        QFETCH(QUrl, page);
        SwitchTo("old ");
        QQmlComponent component(facades->engine.get(), page);
        QVERIFY2(component.isReady(), qPrintable(component.errorString()));
        // The parent is given at creation, so bindings that refer to it find the window's content
        // from the start.
        const std::unique_ptr<QObject> object(component.createWithInitialProperties(
            {{"parent", QVariant::fromValue(window.contentItem())}}));
        const auto *item = qobject_cast<QQuickItem *>(object.get());
        if (!item)
            return;          // Its page has to give it something.
        window.grabWindow(); // Lists make their rows when they are drawn.
        SwitchTo("new ");
        QCOMPARE(Texts(*item).filter("old "), QStringList());
    }

private:
    const QString project = QString(ProjectFolder);
    std::unique_ptr<AllFacades> facades;
    Marker marker;
    QQuickWindow window;
};

ZEKO_TEST_MAIN(QGuiApplication, LanguageSwitchTest)
#include "LanguageSwitchTest.moc"
