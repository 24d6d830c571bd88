#include "framework/KQPrinterApp.h"

#include "FeatureNames.h"
#include "Subjects.h"
#include "engine/PlatformStrings.h"
#include "framework/IconProvider.h"
#include "framework/KQAppManager.h"
#include "framework/KQAppUsageDataCollector.h"
#include "framework/KQLocalPreferences.h"
#include "framework/KQPluginManager.h"
#include "framework/KQPreviewImageProvider.h"
#include "framework/TalvoTimeZone.h"
#include "properties/FirmwareDriver.h"
#include "properties/JobHandler.h"
#include "properties/NetworkConfigManager.h"
#include "properties/PrintSpooler.h"
#include "properties/UpgradeLauncher.h"
#include "property/AskPrinter.h"

using namespace std::chrono_literals;

KQPrinterApp::KQPrinterApp(std::string version, std::string buildNumber, QObject *parent)
    : KQApp(parent), printer(std::make_shared<VOXLPrinter>(threadFactory, propertyManager)),
      appManager(std::make_unique<KQAppManager>(nullptr)), version(std::move(version)),
      buildNumber(std::move(buildNumber)) {
    localPreferences = std::make_shared<KQLocalPreferences>(propertyManager, nullptr);
    propertyManager->StartThread();
    printer->SetupProperties();
    connect(this, &KQPrinterApp::connectedToPrinter, this, &KQPrinterApp::CompleteConnection);
    // The printer may go while this object ends. Then nobody is left to be told.
    printer->onConnectionLost = [self = QPointer(this)] {
        const auto tell = [self] {
            if (self)
                self->TellLoss();
        };
        QMetaObject::invokeMethod(qApp, tell, Qt::QueuedConnection);
    };
}

KQPrinterApp::~KQPrinterApp() {
    {
        const std::lock_guard lock(connecting);
        stopping.Signal();
        // Ends what the connection thread waits for.
        if (!connected)
            printer->Disconnect();
    }
    connectionThread.reset();
    facades.reset();
}

void KQPrinterApp::RegisterInterfaceClasses(QGuiApplication &,
                                            std::shared_ptr<QQmlApplicationEngine> engine) {
    pluginManager = std::make_shared<KQPluginManager>(printer, engine);
    facades = std::make_unique<AppFacades>(engine, printer, version, buildNumber);

    qmlRegisterUncreatableMetaObject(TalvoTimeZone::staticMetaObject, "TalvoTimeZone", 1, 0,
                                     "TalvoTimeZone", "Error: only enums");
    qmlRegisterUncreatableType<KQAppManager>("KQAppManager", 1, 0, "QAppManager",
                                             "Can't create KQAppManager!");
    engine->rootContext()->setContextProperty("KQAppManager", appManager.get());
    // The name exists on every printer, the facade only with its feature.
    engine->rootContext()->setContextProperty("KQUpgradeInterface",
                                              static_cast<QObject *>(nullptr));
    auto tables = RowsOfSubjects(&Subject::facades);
    tables.push_back(OwnFacades());
    RunRows(*facades, tables);
    engine->addImageProvider("icons", new IconProvider);
    engine->addImageProvider("KQPreviewImageProvider", new KQPreviewImageProvider);
    pluginManager->createApps(appManager->GetInstalledAppsDetails());
    connect(appManager.get(), &KQAppManager::appsListed, this,
            [this] { pluginManager->updateApps(appManager->GetInstalledAppsDetails()); });
    ConnectToPrinter(printer);
}

Rows<AppFacades> KQPrinterApp::OwnFacades() {
    const auto add = [this](AppFacades &) {
        facades->Add(localPreferences);
        facades->Add(pluginManager);
    };
    const auto countLaunches = [this](AppFacades &) {
        const auto usage = MakeFacade<KQAppUsageDataCollector>();
        facades->Add(usage);
        facades->OnConnect([this, usage](const auto &manager, const auto &) {
            KQAppUsageDataCollector::ConnectModel(usage, manager,
                                                  appManager->GetInstalledAppsDetails());
        });
    };
    const auto initApps = [this](AppFacades &) {
        facades->OnConnect([this](const auto &manager, const auto &client) {
            pluginManager->initApps(manager, client);
        });
    };
    return {{FacadeStep::Unbound, Always, add},
            {FacadeStep::AppUsage, Always, countLaunches},
            {FacadeStep::Applications, Always, initApps}};
}

void KQPrinterApp::ConnectToPrinter(const std::shared_ptr<VOXLIF> &) {
    connectionThread = ThreadFactory::GetNewThread(ConnectionThreadBootstrap, 16, 0);
    connectionThread->Start(this, "");
}

void *KQPrinterApp::ConnectionThreadBootstrap(void *app) {
    auto &self = *static_cast<KQPrinterApp *>(app);
    self.localPreferences->Write_printerIsUsbConnected(false);
    while (!self.ConnectToReadyPrinter())
        if (self.stopping.Wait(1000))
            return nullptr;
    self.BindFacades(self.GetServerAgent());
    emit self.connectedToPrinter();
    self.connected = true;
    const auto complete = [&self] {
        self.connectionTold = true;
        self.TellLoss();
    };
    QMetaObject::invokeMethod(&self, complete, Qt::QueuedConnection);
    return nullptr;
}

void KQPrinterApp::TellLoss() {
    const auto client = GetServerAgent();
    if (connectionTold && client && !client->HasTransport() && !std::exchange(lossTold, true))
        emit printerLost();
}

void KQPrinterApp::BindFacades(const std::shared_ptr<VOXLServerAgent> &client) {
    printer->SetupModels(client, localPreferences->emulateSupplies());
    facades->Connect(propertyManager, client);
}

bool KQPrinterApp::ConnectToReadyPrinter() {
    {
        const std::lock_guard lock(connecting);
        if (stopping.Wait(0) || !printer->Connect(PlatformStrings::ComponentPaths::PropertyServer))
            return false;
    }
    WaitForPrinterComponentsToInitialize();
    // A printer service that went away before it was ready counts as none.
    const auto client = GetServerAgent();
    return client && client->HasTransport();
}

void KQPrinterApp::WaitForPrinterComponentsToInitialize() {
    const auto exists = [](const std::string &feature) {
        return Features::GetInstance()->Exists(feature);
    };
    if (!exists(FeatureNames::noFirmwareDriver))
        WaitForComponent(FirmwareDriver::General::ComponentInitialized);
    if (!exists(FeatureNames::noJobHandler))
        WaitForComponent(JobHandler::General::ComponentInitialized);
    if (exists(FeatureNames::printSpooler))
        WaitForComponent(PrintSpooler::General::ComponentInitialized);
    if (exists(FeatureNames::networkConfigManager))
        WaitForComponent(NetworkConfigManager::General::ComponentInitialized);
    if (!exists(FeatureNames::noUpgradeApp))
        WaitForComponent(UpgradeLauncher::General::ComponentInitialized);
}

void KQPrinterApp::WaitForComponent(const PropertyRow<BoolProperty> &initialized) {
    const auto client = GetServerAgent();
    const auto end = std::chrono::steady_clock::now() + 120s;
    while (client && client->HasTransport() && std::chrono::steady_clock::now() <= end)
        if (AskPrinter(client, initialized, 1000).value_or(false) || stopping.Wait(250))
            return;
}

#include "moc_KQPrinterApp.cpp"
