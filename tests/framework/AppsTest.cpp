/*
 * Builds app folders under a test root, each with an appconfig.json and a copied library, and runs
 * the app list and the plug-in manager over them. Plug-ins are watched through the "calls"
 * property of the QML engine, where the recording library leaves its creation, init and close
 * calls as strings, so tests compare whole sequences. Host ties list, manager and engine together
 * and reads the folders as it is made, so apps are written first or brought in afterwards by
 * refreshAppsDetails followed by updateApps. The folders are emptied before each test, since an
 * app left there would turn up in the next list.
 */
#include "PropertyNames.h"
#include "engine/JobFileSystemStrings.h"
#include "framework/KQAppManager.h"
#include "framework/KQAppUsageDataCollector.h"
#include "framework/KQPluginManager.h"
#include "framework/KQUSBConnectionInterface.h"
#include "property/Mirror.h"
#include "support/Folders.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QJsonDocument>
#include <QJsonObject>
#include <QQmlExpression>
#include <QSignalSpy>

/// Apps from their folders to their plug-ins.
class AppsTest : public QObject {
    Q_OBJECT

    static void AddApp(const QString &root, const QString &name, const QJsonObject &more = {},
                       const QString &library = "libPlugin.so",
                       const QString &plugin = InBuild("lib/libRecordingPlugin.so")) {
        const QString folder = root + "/" + name + "/";
        QJsonObject config{{"name", name}, {"plugin", library}, {"size", 1.5}};
        // Assigning by key lets a test replace a default as well as add a member: {"plugin", ""}
        // takes the place of "libPlugin.so", and {"name", "App"} gives the folder "First" an app
        // called "App".
        for (auto member = more.begin(); member != more.end(); ++member)
            config[member.key()] = member.value();
        Write(InRoot(folder + "appconfig.json"), QJsonDocument(config).toJson());
        // The copy is named after the parameter, not after the "plugin" member of the config. An
        // app whose config was changed to "libMissing.so" therefore has only libPlugin.so beside
        // it.
        QFile::copy(plugin, InRoot(folder + library));
    }

    /// The apps that lie in the folders when it is made.
    struct Host {
        // Declared first, so it is made before the plug-in manager that takes it and let go after
        // it. It is shared so that a test can keep it and read the calls made while the host ends.
        const std::shared_ptr<QQmlApplicationEngine> engine =
            std::make_shared<QQmlApplicationEngine>();
        KQAppManager apps{nullptr};
        KQPluginManager plugins{{}, engine};

        // Runs after all members are made, when the app list has already read the folders. The
        // plug-ins are created here but not initialised, which takes a later initApps.
        Host() { plugins.createApps(apps.GetInstalledAppsDetails()); }
        QStringList Calls() const { return engine->property("calls").toStringList(); }
    };

    // Reads the name column row by row, so the result keeps the order of the table and can be
    // compared with an expected order directly.
    static QStringList Names(const KQAppManager &apps) {
        QStringList names;
        for (int row = 0; row < static_cast<int>(apps.appsCount()); ++row)
            names += apps.GetInstalledAppsDetails().at(row, KQAppManager::AppName);
        return names;
    }

private slots:
    // Removing a folder that does not exist counts as success in Qt, so the checks also hold
    // before the first app was ever written.
    void init() {
        QVERIFY(QDir(InRoot("/Store/ZEKOApps")).removeRecursively());
        QVERIFY(QDir(InRoot("/Storage_Card/ZEKOApps")).removeRecursively());
        QVERIFY(QDir(InRoot("/media/usb1/TalvoPrinterApps")).removeRecursively());
    }

    void ListsValidAppsInTheirOrder() {
        AddApp("/Store/ZEKOApps", "B");
        AddApp("/Store/ZEKOApps", "A");
        AddApp("/Store/ZEKOApps", "First");
        AddApp("/Store/ZEKOApps", "Wrapped");
        // This app and the next two, as well as "Broken" below, must be left out of the list, each
        // for another reason: the name of its library, an empty plug-in name, a library that is
        // not there, and a config that is no valid JSON.
        AddApp("/Store/ZEKOApps", "Excluded", {}, "libManualIntensityCalibrator.so");
        AddApp("/Store/ZEKOApps", "NoPlugin", {{"plugin", ""}});
        AddApp("/Store/ZEKOApps", "Missing", {{"plugin", "libMissing.so"}});
        AddApp("/Store/ZEKOApps", "Background", {{"appType", "qmlBackground"}});
        AddApp("/Storage_Card/ZEKOApps", "OnCard");
        Write(InRoot("/Store/ZEKOApps/Broken/appconfig.json"), "{");
        // "Wrapped" with 200 is expected before "First" with 1. That fits an order kept in a
        // signed byte, where 200 becomes 200 - 256 = -56. Apps without an entry here follow after
        // both.
        Write(InRoot("/Store/ZEKOApps/appsorder.json"), R"({"First": "1", "Wrapped": "200"})");

        const KQAppManager apps(nullptr);
        QCOMPARE(Names(apps), QStringList({"Wrapped", "First", "OnCard", "A", "B", "Background"}));
        // Six apps are listed but five are visible: the one of type "qmlBackground" keeps its row,
        // at index 5, without being counted.
        QCOMPARE(apps.visibleAppsCount(), 5);
        const KQInstalledApps &table = apps.GetInstalledAppsDetails();
        QCOMPARE(table.getAppIndex("Background", KQAppManager::AppName), 5);
        QCOMPARE(table.getAppIndex("None", KQAppManager::AppName), -1);
        QCOMPARE(table.at(0, KQAppManager::LanguagesSupported), QString());
        // The valid rows are 0 to 5, so -1 and 6 lie just outside on either side. The joined text
        // is empty only if both reads gave an empty text.
        QCOMPARE(table.at(-1, 0) + table.at(6, 0), QString());
    }

    void HidesAndShowsEveryAppOfAName() {
        AddApp("/Store/ZEKOApps", "App");
        AddApp("/Storage_Card/ZEKOApps", "App");
        KQAppManager apps(nullptr);
        const QSignalSpy changes(&apps, &KQAppManager::appDetailsChanged);

        // Both folders hold an app of this name, so a single call has to hide two rows. The rows
        // stay in the table: the visible count falls to 0 while the full count remains 2.
        apps.hideApp("App");
        QCOMPARE(apps.visibleAppsCount(), 0);
        QCOMPARE(apps.appsCount(), 2);
        apps.showApp("App");
        QCOMPARE(apps.visibleAppsCount(), 2);
        // One signal for hiding and one for showing. A signal for each row would have made four.
        QCOMPARE(changes.size(), 2);

        QFile config(InRoot("/Storage_Card/ZEKOApps/App/appconfig.json"));
        QVERIFY(config.open(QIODevice::ReadOnly));
        // The config on the card had no "appType" when it was written, so showing an app also
        // stores its type in the file. The other members have to survive that rewriting, here the
        // size of 1.5.
        QCOMPARE(QJsonDocument::fromJson(config.readAll()).object(),
                 QJsonObject({{"name", "App"},
                              {"plugin", "libPlugin.so"},
                              {"size", 1.5},
                              {"appType", "button"}}));
    }

    void DrivesPlugins_data() {
        QTest::addColumn<QString>("type");
        QTest::addColumn<QStringList>("calls");

        // The first entry is only the part with the arguments; the test appends the folder, which
        // depends on the root. The two rows go through the same steps and differ by one more
        // "Close" for the plug-in that is loaded when its app is active.
        QTest::newRow("always") << "LoadAlways" << QStringList{"Create x;", "Init", "Close"};
        QTest::newRow("when active")
            << "LoadWhenAppActive" << QStringList{"Create x;", "Init", "Close", "Close"};
    }

    void DrivesPlugins() {
        QFETCH(QString, type);
        QFETCH(QStringList, calls);
        // Makes the first entry "Create x;" followed by the app's folder. The double slash before
        // "App" belongs to the text that the plug-in is given, so it has to be in the comparison
        // too.
        calls[0] += InRoot("/Store/ZEKOApps//App");
        AddApp("/Store/ZEKOApps", "App", {{"pluginType", type}, {"arguments", "x"}});

        // Holds the engine beyond the inner block. The calls made while the host is taken down can
        // then still be read, which they could not be if the engine ended with it.
        std::shared_ptr<QQmlApplicationEngine> engine;
        {
            Host host;
            engine = host.engine;
            host.plugins.initApps(TestApplication::MakeManager(), {});
            host.plugins.loadAppPlugin("App");
            host.plugins.appExited("App");
            host.plugins.loadAppPlugin("App");
            // No app has this name, so the request must leave no entry in the compared list.
            host.plugins.loadAppPlugin("None");
        }
        QCOMPARE(engine->property("calls").toStringList(), calls);
        // The test's own pointer is the last one, so neither the managers nor the plug-in still
        // holds the engine after the host has ended.
        QCOMPARE(engine.use_count(), 1);
    }

    void LoadsTheFirstAppOfAName() {
        // The name in here overrides the folder's name in the config, so two folders claim to be
        // "App". Only the one in "First" may be created, and "Init" may come only once.
        const QJsonObject always{{"name", "App"}, {"pluginType", "LoadAlways"}};
        AddApp("/Store/ZEKOApps", "First", always);
        AddApp("/Store/ZEKOApps", "Second", always);
        Host host;
        host.plugins.initApps(TestApplication::MakeManager(), {});
        QCOMPARE(host.Calls(),
                 QStringList({"Create ;" + InRoot("/Store/ZEKOApps//First"), "Init"}));
    }

    void RefusesALibraryThatWouldEndTheProgram_data() {
        QTest::addColumn<QString>("library");
        QTest::addColumn<QString>("warning");
        QTest::newRow("misses a function") << InBuild("lib/libBrokenPlugin.so") << "NobodyHasIt";
        const QByteArray whole = Read(InBuild("lib/libRecordingPlugin.so"));
        const QByteArray half = whole.left(whole.size() / 2);
        // Fills the missing half with zeros up to the full length, so the size of the file does
        // not give the damage away. For 101 bytes, 50 are kept and 51 are zeros.
        Write(InRoot("/half.so"), half + QByteArray(whole.size() - half.size(), '\0'));
        QTest::newRow("copied by half") << InRoot("/half.so") << "cut off";
    }

    void RefusesALibraryThatWouldEndTheProgram() {
        QFETCH(QString, library);
        QFETCH(QString, warning);
        const QJsonObject always{{"pluginType", "LoadAlways"}};
        AddApp("/Store/ZEKOApps", "Broken", always, "libPlugin.so", library);
        AddApp("/Store/ZEKOApps", "Fine", always);
        // The test also fails if no such message comes, so this requires the warning as well as
        // silencing it. The pattern ties the app's name to the reason given by the row.
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^Cannot load Broken: .*" + warning));
        // "Fine" must still be created, so one bad library does not stop the others. There is no
        // "Init" because this host never calls initApps.
        QCOMPARE(Host().Calls(), QStringList("Create ;" + InRoot("/Store/ZEKOApps//Fine")));
    }

    void TakesUpAppsThatComeLater() {
        Host host;
        // Called while there is no app at all. An app that is found later must be initialised by
        // updateApps, with the connection given here.
        host.plugins.initApps(TestApplication::MakeManager(), {});
        AddApp("/Store/ZEKOApps", "App", {{"pluginType", "LoadAlways"}});
        host.apps.refreshAppsDetails();
        for (int time = 0; time < 2; ++time)
            host.plugins.updateApps(host.apps.GetInstalledAppsDetails());
        // Leaves out the creation entry. One "Init" is expected although updateApps ran twice, so
        // a repeated update must not initialise a known app again.
        QCOMPARE(host.Calls().mid(1), QStringList("Init"));
    }

    void OpensAnAppThatMovedFromTheStickToThePrinter() {
        AddApp("/media/usb1/TalvoPrinterApps", "App");
        Host host;
        // The host has already taken the app from the stick, so its stored folder is now out of
        // date. The same name then appears in another folder before the list is refreshed.
        QVERIFY(QDir(InRoot("/media/usb1/TalvoPrinterApps")).removeRecursively());
        AddApp("/Store/ZEKOApps", "App");
        host.apps.refreshAppsDetails();
        host.plugins.updateApps(host.apps.GetInstalledAppsDetails());
        host.plugins.loadAppPlugin("App");
        // The folder in the creation entry shows which copy was loaded. Reading by value gives an
        // empty text for an empty list, so a missing call fails the comparison instead of ending
        // the program.
        QCOMPARE(host.Calls().value(0), "Create ;" + InRoot("/Store/ZEKOApps//App"));
    }

    void InitsAgainWhatWasOpenedBeforeTheConnection_data() {
        QTest::addColumn<bool>("isLeft");
        QTest::addColumn<QString>("last");
        QTest::newRow("still open") << false << "Init";
        QTest::newRow("left") << true << "Close";
    }
    void InitsAgainWhatWasOpenedBeforeTheConnection() {
        QFETCH(bool, isLeft);
        QFETCH(QString, last);
        AddApp("/Store/ZEKOApps", "App");
        Host host;
        host.plugins.loadAppPlugin("App");
        if (isLeft)
            host.plugins.appExited("App");
        // Gives the connection after the plug-in was loaded without one. A plug-in that is still
        // open gets a second init, while for one that was left the "Close" stays the last entry.
        host.plugins.initApps(TestApplication::MakeManager(), {});
        QCOMPARE(host.Calls().mid(1), QStringList({"Init without connection", last}));
    }

    void AppOnStickOutlivesTheStick() {
        AddApp("/media/usb1/TalvoPrinterApps", "Stick", {{"pluginType", "LoadAlways"}});
        QCOMPARE(Host().Calls().size(), 1);
        // The copy is named after the app, "Stick", and not after its library "libPlugin.so". It
        // is still there when the host has ended.
        QVERIFY(QFile::exists(QString::fromStdString(JobFileSystemStrings::Temp) + "/Stick.dll"));
    }

    void PluginBringsItsOwnFacades() {
        AddApp("/Store/ZEKOApps", "App", {{"pluginType", "LoadWhenAppActive"}}, "libTestPlugin.so",
               InBuild("lib/libTestPlugin.so"));
        const PrinterService printer;
        const TestApplication application;
        // Declared last and so destroyed first, while the manager and client it was given still
        // exist.
        Host host;
        // Evaluates in the root context, so it sees the facades a plug-in puts there just as a
        // page would.
        const auto evaluate = [&host](const QString &expression) {
            return QQmlExpression(host.engine->rootContext(), nullptr, expression).evaluate();
        };
        host.plugins.loadAppPlugin("App");
        // The facade already exists before any connection and answers with a blank, so a page can
        // bind to it early.
        QCOMPARE(evaluate("KQPrinterTimeInterface.setTime"), " ");
        host.plugins.initApps(application.manager, application.client);
        QCOMPARE(evaluate("KQPrinterTimeInterface.setTime = '10:00';"
                          "KQPrinterTimeInterface.setTime + KQPrinterTimeInterface.getTime"),
                 "10:00");
        QCOMPARE(evaluate("KQBtMacAddressHandler.isInProduction"), false);
        host.plugins.appExited("App");
        // Leaving the app also takes its facade away, so the name no longer gives a value.
        QVERIFY(evaluate("KQPrinterTimeInterface").isNull());
    }

    void PluginForUsbBelongsToNoApp() {
        struct Connection : KQUSBConnectionInterface {
            // Lets the test choose the library for each attempt without a new object.
            std::string GetUSBConnectionPluginName() override { return name; }
            std::string name;
        } connection;
        const auto engine = std::make_shared<QQmlApplicationEngine>();
        const auto plugins = std::make_shared<KQPluginManager>(nullptr, engine);
        QVERIFY(!KQUSBConnectionInterface().LoadUSBConnectionPlugin(plugins));
        connection.name = "/missing.so";
        QVERIFY(!connection.LoadUSBConnectionPlugin(plugins));
        connection.name = InBuild("lib/libRecordingPlugin.so").toStdString();
        QVERIFY(connection.LoadUSBConnectionPlugin(plugins));
        // The creation entry has neither arguments nor a folder, since both come from an app. The
        // manager was never given a connection, so the init is one without.
        QCOMPARE(engine->property("calls").toStringList(),
                 QStringList({"Create ", "Init without connection"}));
    }

    void CountsLaunches() {
        AddApp("/Store/ZEKOApps", "App");
        const KQAppManager apps(nullptr);
        const auto manager = TestApplication::MakeManager();
        const auto usage = MakeFacade<KQAppUsageDataCollector>();
        const auto launches = [&manager] {
            return manager
                ->GetProperty<UInt32Property>(PropertyNames::LifeTimeAppLaunchedCount, "App")
                ->GetValue();
        };
        // Not kept for later: after ConnectModel the count starts at 0, and only the two launches
        // that follow are in it. "None" is not in the table and adds nothing.
        usage->appLaunched("App"); // too early
        KQAppUsageDataCollector::ConnectModel(usage, manager, apps.GetInstalledAppsDetails());
        usage->appLaunched("App");
        usage->appLaunched("App");
        usage->appLaunched("None");
        QCOMPARE(launches(), 2);
        usage->resetCount();
        QCOMPARE(launches(), 0);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, AppsTest)
#include "AppsTest.moc"
