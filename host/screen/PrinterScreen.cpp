/*
 * Forms the application that shows a printer's pages on a screen, built on a general printer
 * application that does the connecting. Setting up the QML engine adds label texts, their
 * translation and a filter for each root window. Connecting first registers errors, clock and
 * label drawing, then hands over to the base class. QML learns by a signal whether the printer is
 * connected.
 */
#include "host/screen/PrinterScreen.h"

#include "common/ReplaceFile.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "framework/KQAppManager.h"
#include "framework/KQLanguageSupport.h"
#include "host/labels/AddLabels.h"
#include "host/screen/PrinterClock.h"
#include "host/screen/PrinterErrors.h"
#include "host/screen/RepeatFilter.h"
#include "jobs/manual/KQManualPrintManager.h"
#include "jobs/queue/DrawLabel.h"
#include "properties/Application.h"
#include "property/AppSettings.h"

#include <QDir>
#include <QQmlContext>
#include <QScreen>

PrinterScreen::PrinterScreen(std::string version, std::string buildNumber)
    : KQPrinterApp(std::move(version), std::move(buildNumber), nullptr) {
    // The counterpart of CompleteConnection. The values are set before the signal, because
    // listeners may read them at once.
    connect(this, &KQPrinterApp::printerLost, this, [this] {
        lost = true;
        connected = false;
        emit connectedChanged();
    });
    // Without this file the printer seems to have hardly a part.
    if (!FileOperation::IsFile(AppSettings::SystemFeaturesFilePath()))
        qWarning().noquote() << "There is no systemfeatures.json in"
                             << QString::fromStdWString(
                                    PlatformStrings::FilePaths::SystemFeaturesDir);
}

// The first call unpacks the test prints from the program's resources into a folder of real files;
// later calls return that same folder.
QString PrinterScreen::TestPrintFolder() {
    if (!testPrints) {
        testPrints.emplace();
        const QDir carried(":/Settings/Diagnostics/TestPrintData");
        for (const QString &name : carried.entryList()) {
            const auto copy = [&](QFileDevice &file) {
                return WriteCopy(file, carried.filePath(name).toStdString());
            };
            // Each start makes them anew, and need not wait for the disk.
            ReplaceFile(testPrints->filePath(name).toStdString(), copy, false);
        }
    }
    return testPrints->path();
}

void PrinterScreen::RegisterInterfaceClasses(QGuiApplication &application,
                                             std::shared_ptr<QQmlApplicationEngine> engine) {
    KQPrinterApp::RegisterInterfaceClasses(application, engine);
    engine->rootContext()->setContextProperty("printerScreen", this);
    AddLabels(*engine);
    TranslateLabelTexts();
    // QML has translated its texts before this.
    connect(facades->Get<KQLanguageSupport>().get(), &KQLanguageSupport::currentLanguageChanged,
            this, [this, texts = engine.get()] {
                // The new texts must be installed before QML evaluates its bindings again, or the
                // labels would keep the earlier language.
                TranslateLabelTexts();
                texts->retranslate();
            });
    connect(engine.get(), &QQmlApplicationEngine::objectCreated, this, [this](QObject *object) {
        // The object is null if loading failed, and the cast also gives null for a root that is no
        // window.
        if (auto *window = qobject_cast<QQuickWindow *>(object))
            new RepeatFilter(window);
    });
}

// A language "de" loads ":/translations/translations/de.qm". Removing the translator first means
// that no earlier language stays behind if the file is missing.
void PrinterScreen::TranslateLabelTexts() {
    const auto &row = Application::DisplayPreferences::Language;
    const auto language = propertyManager->GetProperty(row.name, row.group);
    QCoreApplication::removeTranslator(&labelTexts);
    if (language && labelTexts.load(QString::fromStdString(":/translations/translations/" +
                                                           language->ToString() + ".qm")))
        QCoreApplication::installTranslator(&labelTexts);
}

// The base class is called last, so that errors and handlers are in place when connecting starts.
// The clock's model needs the manager and the client, so a handler makes it on connection.
void PrinterScreen::ConnectToPrinter(const std::shared_ptr<VOXLIF> &service) {
    AddPrinterErrors(propertyManager, *facades->messageQueue);
    const auto clock = MakeFacade<PrinterClock>();
    facades->Add(clock);
    facades->OnConnect([clock](const auto &manager, const auto &client) {
        PrinterClock::ConnectModel(clock, std::make_shared<ClockModel>(manager, client));
    });
    // Only a printer without a spooler leaves the drawing to its screen.
    if (const auto manual = facades->Get<KQManualPrintManager>())
        connect(manual.get(), &KQManualPrintManager::updateJobRequestTriggered, this, [this] {
            // Looked up at each request; without it the request is dropped.
            if (const auto printManager = printer->GetManualPrintManager())
                printManager->UpdateCurrentJob(
                    [](const auto &job, bool) { DrawLabel(*job, job->CurrentPage()); });
        });
    KQPrinterApp::ConnectToPrinter(service);
}

bool PrinterScreen::hasPage(const QString &file) const {
    // An empty name would leave the bare prefix, and an existing folder would pass for a page.
    return !file.isEmpty() && QFile::exists(appManager->qmlFilePrefix() + file);
}

// Takes the last visible popup among the overlay's children, so one call closes one. Dialogs are
// rejected, which counts as cancelling. Returns false if none is open.
bool PrinterScreen::closePopup(const QQuickItem *overlay) {
    QObject *popup = nullptr;
    for (const QQuickItem *item : overlay->childItems())
        if (item->isVisible() && item->parent() && item->parent()->inherits("QQuickPopup"))
            popup = item->parent();
    return popup &&
           QMetaObject::invokeMethod(popup, popup->inherits("QQuickDialog") ? "reject" : "close");
}

QList<QUrl> PrinterScreen::FirstPages() const {
    const KQInstalledApps &apps = appManager->GetInstalledAppsDetails();
    QList<QUrl> pages;
    const auto add = [&](int row, int column) {
        if (const QString file = apps.at(row, column); hasPage(file))
            pages += QUrl(appManager->qmlUrlPrefix() + file);
    };
    const int started = apps.getAppIndex(StartApplication(), KQAppManager::AppName);
    // An application to start replaces the home screen and the button pages.
    if (started >= 0) {
        add(started, KQAppManager::QmlName);
        return pages;
    }
    pages += QUrl("qrc:/host/HomeScreen.qml");
    for (int row = 0; row < static_cast<int>(apps.visibleCount()); ++row)
        add(row, KQAppManager::ButtonQml);
    return pages;
}

// A screen 480 high gives 800x480, one 600 high 1024x600. What is no number counts as 0 and is
// raised to the minimum: ZEKO_SCREEN=1280 gives 1280x272.
QSize PrinterScreen::WindowSize() const {
    const bool isSmall = QGuiApplication::primaryScreen()->size().height() < 600;
    const QStringList size =
        qEnvironmentVariable("ZEKO_SCREEN", isSmall ? "800x480" : "1024x600").split('x');
    return QSize(size.value(0).toInt(), size.value(1).toInt()).expandedTo(QSize(480, 272));
}

void PrinterScreen::CompleteConnection() {
    connected = true;
    emit connectedChanged();
}

#include "moc_PrinterScreen.cpp"
