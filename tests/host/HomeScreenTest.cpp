/*
 * Drives the host screens HomeScreen.qml and OpenApplication.qml against applications that the
 * tests put into a store folder. A test installs its application first, then makes the facades and
 * a Program, and lets Create load the screen into the shared window. Program is what the screen
 * finds in QML under the name printerScreen. What came of it is read back from the items of the
 * screen, or from properties of the engine and of a facade.
 */
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QQuickItem>
#include <QQuickWindow>

/// What the home screen asks its program.
class Program : public QObject {
    Q_OBJECT
    Q_PROPERTY(bool connected MEMBER isConnected CONSTANT)
    Q_PROPERTY(QString startApplication MEMBER startApplication CONSTANT)

public:
    // The ":/" in front makes it look among the compiled-in resources, not on the disk: "a/B.qml"
    // becomes ":/a/B.qml".
    Q_INVOKABLE bool hasPage(const QString &file) const { return QFile::exists(":/" + file); }

    explicit Program(bool isConnected = true, QString startApplication = "")
        : isConnected(isConnected), startApplication(std::move(startApplication)) {}

    bool isConnected;
    QString startApplication;
};

class HomeScreenTest : public QObject {
    Q_OBJECT

    static void Install(const QString &app, const QString &page = "") {
        const QString folder = InRoot("/Store/ZEKOApps/" + app + "/");
        Write(
            folder + "appconfig.json",
            QString(
                R"({"name": "%1", "plugin": "lib.so", "buttonQml": "InALibraryThatIsNotLoaded.qml",
                          "qml": "%2"})")
                .arg(app, page)
                .toUtf8());
        // The link has to carry the name that "plugin" gives in the configuration above.
        QFile::link(InBuild("lib/libRecordingPlugin.so"), folder + "lib.so");
    }

    /// Without a parent, a page would not show.
    QQuickWindow window;

    /// A file of the screen, for the program.
    std::unique_ptr<QQuickItem> Create(const AllFacades &facades, Program &program,
                                       const QString &file) const {
        facades.engine->addImportPath("qrc:/");
        // Set before create(), as bindings look the name up while the screen is being made. The
        // context keeps a bare pointer, so the program must outlive the item.
        facades.engine->rootContext()->setContextProperty("printerScreen", &program);
        QQmlComponent component(facades.engine.get(),
                                QUrl::fromLocalFile(InProject("host/screen/" + file)));
        // The caller owns the item, since a visual parent does not delete it. It is null if
        // loading failed.
        std::unique_ptr<QQuickItem> item(qobject_cast<QQuickItem *>(component.create()));
        if (!item)
            qWarning().noquote() << component.errorString();
        else
            item->setParentItem(window.contentItem());
        return item;
    }

    static QStringList Buttons(const QQuickItem &item) {
        // A hidden item hides its whole branch. Visible items without the property add an empty
        // text, so callers filter for a name.
        if (!item.isVisible())
            return {};
        QStringList texts{item.property("textToDisplay").toString()};
        for (const QQuickItem *child : item.childItems())
            texts += Buttons(*child);
        return texts;
    }

private slots:
    void EveryApplicationHasAButton() {
        Install("One");
        const AllFacades facades;
        Program program;
        const auto home = Create(facades, program, "HomeScreen.qml");
        QVERIFY(home);
        QCOMPARE(Buttons(*home).filter("One").size(), 1);

        // Another one comes while something else shows.
        home->setVisible(false);
        Install("Two");
        // No events are processed before the comparison, so the new button must be there as soon
        // as this returns.
        home->setVisible(true);
        QCOMPARE(Buttons(*home).filter("Two").size(), 1);
    }

    void NothingOpensBeforeThePrinterHasAnswered() {
        Install("One");
        const AllFacades facades;
        Program program{false};
        const auto home = Create(facades, program, "HomeScreen.qml");
        QVERIFY(home);
        QCOMPARE(Buttons(*home).filter("One"), QStringList());
    }

    void AnApplicationLeftEarlyGetsItsPrinterLater() {
        Install("Early", "KCControls/KCDynamicAppMain.qml");
        AllFacades facades;
        Program program{false, "Early"};
        const auto applications = Create(facades, program, "OpenApplication.qml");
        QVERIFY(applications && applications->property("isOpen").toBool());
        QMetaObject::invokeMethod(applications.get(), "home");
        QTRY_VERIFY(applications->childItems().isEmpty());
        QCoreApplication::processEvents();
        facades.Connect(std::make_shared<NotingClient>(facades.Manager()));
        // The first entry is dropped; the rest shows that "Init" follows once the printer is
        // connected.
        QCOMPARE(facades.engine->property("calls").toStringList().mid(1),
                 QStringList({"Init without connection", "Init"}));
    }

    void SaysThatAnApplicationCannotBeOpened() {
        Install("Damaged", "Missing.qml");
        const AllFacades facades;
        Program program{true, "Damaged"};
        // Must precede Create, during which the warning comes. The test also fails if it stays
        // away.
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("Missing.qml"));
        const auto applications = Create(facades, program, "OpenApplication.qml");
        QVERIFY(applications && !applications->property("isOpen").toBool());
        QTRY_COMPARE(facades.Facade("KQMessagePresenter")->property("message"), "Damaged");
    }
};

ZEKO_TEST_MAIN(QGuiApplication, HomeScreenTest)
#include "HomeScreenTest.moc"
