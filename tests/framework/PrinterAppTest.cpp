/*
 * Runs the application object against a printer service that is absent, silent, late, restarted or
 * gone, and checks what it tells and what QML sees. Screen counts finished connections and offers
 * a hook into the moment when the facades get their models. RegisterInterfaceClasses fills the QML
 * context and starts the search for a printer, so tests make a PrinterService before or after it
 * to choose who is first. Most results arrive through the event loop and are awaited; the life of
 * the printer is set by the block it is declared in.
 */
#include "framework/KQPrinterApp.h"

#include "ComponentIdentifierStrings.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/PlatformStrings.h"
#include "support/Folders.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <QLocalServer>
#include <QQmlComponent>
#include <QQmlExpression>

class Screen : public KQPrinterApp {
public:
    Screen() : KQPrinterApp("1.2", "345", nullptr) {}

    void CompleteConnection() override {
        // Must run in the thread that the screen belongs to. A failed comparison returns from here
        // before the count goes up, so tests that wait for it fail as well.
        QCOMPARE(QThread::currentThread(), thread());
        ++connections;
    }

    void ConnectToPrinter(const std::shared_ptr<VOXLIF> &service) override {
        // Added before the base class connects, so that the hook is in place when the models are
        // made. It is looked up at the time of the call, so a test can set it after the screen was
        // built.
        facades->OnConnect([this](const auto &, const auto &) { whileBinding(); });
        KQPrinterApp::ConnectToPrinter(service);
    }

    int connections = 0;
    // Does nothing by default rather than being empty, because calling an empty std::function
    // throws.
    std::function<void()> whileBinding = [] {};
};

/// A host that tries the printer once.
class SimpleHost : public KQApp {
public:
    // The members are already made when this body runs, so the printer object exists before it is
    // connected.
    SimpleHost() : KQApp(nullptr) { ConnectToPrinter(printer); }

    void RegisterInterfaceClasses(QGuiApplication &,
                                  std::shared_ptr<QQmlApplicationEngine>) override {}

    // Takes its thread factory and property manager from the base class, which is complete before
    // this member is initialised.
    const std::shared_ptr<VOXLIF> printer =
        std::make_shared<VOXLIF>(threadFactory, propertyManager);
};

/// The application on its road from a start without printer to its end.
class PrinterAppTest : public QObject {
    Q_OBJECT

    /// A printer service that never answers.
    static std::unique_ptr<QLocalServer> ListenSilently() {
        const QString socket =
            QString::fromStdWString(PlatformStrings::ComponentPaths::PropertyServer);
        QDir().mkpath(QFileInfo(socket).path());
        // Clears a socket left by an earlier server, which would keep the new one from listening.
        QLocalServer::removeServer(socket);
        auto server = std::make_unique<QLocalServer>();
        // Clients can connect, but no one takes them up or replies, so they are left waiting.
        server->listen(socket);
        return server;
    }

private slots:
    void initTestCase() {
        KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                    ComponentIdentifierStrings::PerMainAndApps);
        WriteFeatures({"PrintSpeed", "PrinterLed"});
        // Puts an app that is always loaded into the folder for the whole run, so every screen in
        // this class starts with it.
        Write(InRoot("/Store/ZEKOApps/Settings/appconfig.json"),
              R"({"name": "Settings", "plugin": "libSettings.so", "pluginType": "LoadAlways"})");
        QVERIFY(QFile::link(InBuild("bin/ZEKOApps/Settings/libSettings.so"),
                            InRoot("/Store/ZEKOApps/Settings/libSettings.so")));
    }

    void PrinterComesLateAndGoes() {
        auto screen = std::make_unique<Screen>();
        const QSignalSpy lost(screen.get(), &KQPrinterApp::printerLost);
        const auto engine = std::make_shared<QQmlApplicationEngine>();
        const auto evaluate = [&engine](const QString &expression) {
            return QQmlExpression(engine->rootContext(), nullptr, expression).evaluate();
        };
        screen->RegisterInterfaceClasses(*qGuiApp, engine);
        // No printer is running yet. The facade can already be used and shows its start value,
        // while KQUpgradeInterface is null and there is no agent.
        QCOMPARE(evaluate("KQPrintSpeed.currentSpeed"), 0);
        QVERIFY(evaluate("KQUpgradeInterface === null").toBool());
        QVERIFY(!screen->GetServerAgent());
        {
            PrinterService printer;
            // Waits with the event loop running, since the connection is completed by the screen's
            // own thread.
            QTRY_COMPARE(screen->connections, 1);
            // The printer's value has replaced the 0 in the facade that was registered before. The
            // write that follows must reach the printer's driver.
            QCOMPARE(evaluate("KQPrintSpeed.currentSpeed"), 3000);
            evaluate("KQPrintSpeed.currentSpeed = 3500");
            QVERIFY(printer.WaitFor(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                                    PropertyNames::UserPrintSpeedInMilsPerSec, "3500"));
        }
        QTRY_COMPARE(lost.size(), 1);
        // The agent itself stays after the loss, only its transport is gone. Code that checks just
        // for an agent would still take the printer to be there.
        QVERIFY(!screen->GetServerAgent()->HasTransport());
        // Without a printer a value can still be set and read back, so open pages go on working.
        QCOMPARE(evaluate("KQPrintSpeed.currentSpeed = 4000; KQPrintSpeed.currentSpeed"), 4000);
        screen.reset();
        // The engine outlives the screen here. The facade must be gone from its context by then
        // and not be left as a dead object.
        QVERIFY(evaluate("KQPrintSpeed").isNull());
    }

    void LoadsALaterAppBeforeQmlLearnsOfIt() {
        Screen screen;
        const auto engine = std::make_shared<QQmlApplicationEngine>();
        screen.RegisterInterfaceClasses(*qGuiApp, engine);
        QQmlComponent component(engine.get());
        // The handler notes what KQPrinterTimeInterface is at the moment the number of apps
        // changes. It is "object" only if the plug-in was loaded before QML heard of the new app;
        // otherwise it would be "undefined".
        component.setData("import QtQml\n"
                          "QtObject {\n"
                          "    property int apps: KQAppManager.appsCount\n"
                          "    property string facade\n"
                          "    onAppsChanged: facade = typeof KQPrinterTimeInterface\n"
                          "}",
                          {});
        const std::unique_ptr<QObject> button(component.create());
        QVERIFY2(button, qPrintable(component.errorString()));

        const QString folder = InRoot("/Store/ZEKOApps/Late/");
        Write(folder + "appconfig.json",
              R"({"name": "Late", "plugin": "libTestPlugin.so", "pluginType": "LoadAlways"})");
        QVERIFY(QFile::link(InBuild("lib/libTestPlugin.so"), folder + "libTestPlugin.so"));
        QQmlExpression(engine->rootContext(), nullptr, "KQAppManager.refreshAppsDetails()")
            .evaluate();
        QCOMPARE(button->property("facade"), "object");
        // The folder is shared by all tests here, so a later screen would otherwise load this app
        // too.
        QVERIFY(QDir(folder).removeRecursively());
    }

    void WaitsOnWhenThePrinterGoesBeforeItIsReady() {
        Screen screen;
        {
            const auto silent = ListenSilently();
            screen.RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
            // Makes sure that the screen has reached the silent server before the block ends and
            // takes it away. Ending it sooner would only test a start without a printer.
            QTRY_VERIFY(silent->hasPendingConnections());
        }
        // Starts after the first attempt has broken off. The same screen must connect to it
        // without being asked again.
        PrinterService printer;
        QTRY_COMPARE(screen.connections, 1);
        QVERIFY(screen.GetServerAgent()->HasTransport());
    }

    void TellsWhenThePrinterGoesWhileItsModelsAreMade() {
        PrinterService printer;
        Screen screen;
        // Runs while the facades get their models and does not return before the transport is
        // gone, so the loss falls into the middle of the connecting.
        screen.whileBinding = [&] {
            printer.Play("restart");
            QVERIFY(QTest::qWaitFor([&] { return !screen.GetServerAgent()->HasTransport(); }));
        };
        int connectionsBefore = 0;
        // Notes how many connections were complete when the loss was told.
        connect(&screen, &KQPrinterApp::printerLost, &screen,
                [&] { connectionsBefore = screen.connections; });
        screen.RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
        // A 1 means that the loss was told after CompleteConnection. Told too early it would stay
        // 0, and a screen that completes afterwards would not know that its printer has gone.
        QTRY_COMPARE(connectionsBefore, 1);
    }

    /// Whoever would hear of it is already gone in part.
    void PrinterThatGoesWhileTheScreenEndsIsNotTold() {
        struct EndingScreen : Screen {
            std::shared_ptr<void> last; ///< ends behind the destructor's own steps
        };
        auto printer = std::make_unique<PrinterService>();
        int told = 0;
        {
            EndingScreen screen;
            connect(&screen, &KQPrinterApp::printerLost, [&] { ++told; });
            screen.RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
            QTRY_COMPARE(screen.connections, 1);
            // The deleter runs even though the pointer is null, so this member works as a hook
            // into the destruction. The base classes of EndingScreen end only after it, so the
            // printer goes while the screen is partly gone. The client is held by the hook itself,
            // so it can still be asked for its transport.
            screen.last =
                std::shared_ptr<void>(nullptr, [&, client = screen.GetServerAgent()](void *) {
                    printer.reset();
                    // What ends handles no events.
                    while (client->HasTransport())
                        QThread::msleep(1);
                });
        }
        // Delivers what may still be queued, so that a late signal would be counted before the
        // check.
        QCoreApplication::processEvents();
        QCOMPARE(told, 0);
    }

    void EndsAtOnce_data() {
        QTest::addColumn<bool>("listening");

        QTest::newRow("without a printer") << false;
        QTest::newRow("while the printer is silent") << true;
    }

    void EndsAtOnce() {
        QFETCH(bool, listening);
        const auto silent = listening ? ListenSilently() : nullptr;
        auto screen = std::make_unique<Screen>();
        screen->RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
        // Passes at once when there is no server. Otherwise it waits until the screen hangs on the
        // silent one, so that its end has to break off a wait in progress.
        QTRY_VERIFY(!silent || silent->hasPendingConnections());
        QElapsedTimer timer;
        timer.start();
        screen.reset();
        QVERIFY(timer.elapsed() < 5000); // Who is not woken waits for minutes.
    }

    void SimpleHostNeedsNoPrinter() {
        // Its one attempt finds no printer, so it has no agent, but the display preferences must
        // be there all the same.
        const SimpleHost alone;
        QVERIFY(!alone.printer->GetServerAgent());
        QVERIFY(alone.printer->displayPreferences);
        PrinterService printer;
        // Here the service runs before the host is made, so the single attempt succeeds.
        QVERIFY(SimpleHost().printer->GetServerAgent());
    }

    void OpenPagesStoreTheirValuesAtTheEnd() {
        PrinterService printer;
        // The page writes the speed only as it is destroyed, which is after the event loop has
        // ended.
        Write(InRoot("/Main.qml"),
              "import QtQml\n"
              "QtObject { Component.onDestruction: KQPrintSpeed.currentSpeed = 2500 }");
        {
            Screen screen;
            connect(&screen, &KQPrinterApp::connectedToPrinter, qGuiApp, &QGuiApplication::quit);
            QCOMPARE(screen.LoadAndExec(*qGuiApp, QUrl::fromLocalFile(InRoot("/Main.qml"))), 0);
        }
        // The screen has ended with its block, so the value must have been sent before it let go
        // of the connection.
        QVERIFY(printer.WaitFor(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                                PropertyNames::UserPrintSpeedInMilsPerSec, "2500"));
    }

    void WindowClosesWellWhenThePrinterIsGone() {
        auto printer = std::make_unique<PrinterService>();
        Write(InRoot("/Main.qml"), "import QtQuick\n"
                                   "Window { visible: true\n"
                                   "Component.onDestruction: KQPrintSpeed.currentSpeed = 2500 }");
        Screen screen;
        // Ends the printer first and then closes the only window, which ends the event loop. The
        // page then writes its speed with no printer to take it, and the program must still return
        // 0.
        connect(&screen, &KQPrinterApp::connectedToPrinter, qGuiApp, [&printer] {
            printer.reset();
            QGuiApplication::topLevelWindows().first()->close();
        });
        QCOMPARE(screen.LoadAndExec(*qGuiApp, QUrl::fromLocalFile(InRoot("/Main.qml"))), 0);
    }

    void LanguageChangeShowsMessagesAnew() {
        Screen screen;
        screen.RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
        PrinterService printer;
        QTRY_COMPARE(screen.connections, 1);
        // The change comes from the printer's side, not from a page, and only after the connection
        // is complete.
        QVERIFY(printer.Set(ComponentIdentifiers::PerMainAndApps,
                            PropertyGroups::DisplayPreferences, PropertyNames::Language, "german"));
        // There is no message, and the light bar shows that.
        QTRY_COMPARE(printer.Received(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                                      PropertyNames::LightbarColor),
                     QStringList{"1"});
    }

    void UserEmulatesSupplies() {
        Screen screen;
        const auto engine = std::make_shared<QQmlApplicationEngine>();
        const auto evaluate = [&engine](const QString &expression) {
            return QQmlExpression(engine->rootContext(), nullptr, expression).evaluate();
        };
        screen.RegisterInterfaceClasses(*qGuiApp, engine);
        // Chosen before there is a printer, so the choice has to hold until the models are made.
        evaluate("KQLocalPreferences.emulateSupplies = true");
        // This printer reports no supplies, so the 70 read below can only come from the emulation.
        PrinterService printer({"--no-supplies"});
        QTRY_COMPARE(screen.connections, 1);
        QCOMPARE(evaluate("KQMediaInterface.mediaRemaining"), 70);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, PrinterAppTest)
#include "PrinterAppTest.moc"
