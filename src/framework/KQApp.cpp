/*
 * Prepares Qt for a host application and runs its QML. InitializeQtSettings has to come first, as
 * it fills the two path variables and sets what Qt reads at its start; the constructor then loads
 * the fonts and needs an existing QGuiApplication. LoadAndExec makes the engine, lets the subclass
 * register its objects, loads the QML and returns after the event loop ends. ConnectToPrinter
 * starts the property manager's thread and sets up the printer's properties, with or without a
 * service.
 */
#include "framework/KQApp.h"

#include "core/VOXLIF.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "framework/KQLocalPreferences.h"

#include <QDir>
#include <QFontDatabase>
#include <QFontMetrics>
#include <QQmlComponent>
#include <QQuickWindow>

#include <list>

static constexpr int QtAppPriority = 5;

// Both stay empty until InitializeQtSettings. Later changes of the current directory don't reach
// them.
static QString ApplicationRoot;
static QString QmlDevLoc;

static QString InBin(const char *path) {
    return QString::fromStdWString(AppSettings::AppBin()) + path;
}

static QString InDev(const char *path) {
    return QString::fromStdWString(AppSettings::DevDir()) + path;
}

void KQApp::InitializeQtSettings(const std::string &componentName,
                                 const std::string &componentIdentifier,
                                 const std::string &componentIdentifierString) {
    ApplicationRoot = QDir::currentPath();
    QmlDevLoc = ApplicationRoot + "/qml";

    AppSettings &settings = *AppSettings::GetInstance();
    settings.SetComponentName(componentName);
    settings.SetComponentIdentifier(componentIdentifier);
    settings.SetComponentIdentifierString(componentIdentifierString);

    SetEnvironmentVariablesForVirtualKeyboard();
    // A page runs most of its bindings only a few times. To compile them first takes longer.
    qputenv("QV4_FORCE_INTERPRETER", "1");
    // Qt puts each added path in front, so the last one here is searched first.
    for (const QString &path : {InDev("\\qt\\plugins"), InBin("\\qt\\plugins"),
                                QmlDevLoc + "\\QtAddOns\\VirtualKeyboard\\plugins",
                                ApplicationRoot + "/plugins/platforminputcontexts",
                                ApplicationRoot + "/QtAddOns/QtQuick/VirtualKeyboard/Styles"})
        QCoreApplication::addLibraryPath(path);
    // Qt Quick takes the graphics API only before its first window sets up the scene graph.
    QQuickWindow::setGraphicsApi(QSGRendererInterface::OpenGL);
}

void KQApp::SetEnvironmentVariablesForVirtualKeyboard() {
    const QString keyboard = ApplicationRoot + "/QtAddOns/QtQuick/VirtualKeyboard";
    const QString dictionaries = InBin("\\QtQuick\\VirtualKeyboard\\Styles");

    qputenv("QT_IM_MODULE", "qtvirtualkeyboard");
    // Set only when the folder exists; otherwise the variable keeps what the environment gave it.
    if (const QString layouts = keyboard + "/Layouts/Talvo"; QFile::exists(layouts))
        qputenv("QT_VIRTUALKEYBOARD_LAYOUT_PATH", layouts.toUtf8());
    if (QFile::exists(keyboard + "/Styles/Talvo"))
        qputenv("QT_VIRTUALKEYBOARD_STYLE", "Talvo");
    for (const auto &[variable, file] :
         {std::pair("QT_VIRTUALKEYBOARD_PINYIN_DICTIONARY", "\\pinyin\\dict_pinyin.dat"),
          std::pair("QT_VIRTUALKEYBOARD_CANGJIE_DICTIONARY", "\\tcime\\dict_cangjie.dat"),
          std::pair("QT_VIRTUALKEYBOARD_ZHUYIN_DICTIONARY", "\\tcime\\dict_zhuyin.dat"),
          std::pair("QT_VIRTUALKEYBOARD_PHRASE_DICTIONARY", "\\tcime\\dict_phrase.dat")})
        qputenv(variable, (dictionaries + file).toUtf8());
}

KQApp::KQApp(QObject *parent)
    : KQApp(StringOperation::WStringToUtf8(AppSettings::AppPreferencesPropertyFilename()),
            StringOperation::WStringToUtf8(AppSettings::AppPreferencesPropertyOverrideFilename()),
            parent) {}

// threadFactory is declared before propertyManager in the class, so it exists when it is handed on
// here. With the declarations swapped, the manager would get a pointer that isn't constructed yet.
KQApp::KQApp(const std::filesystem::path &preferencesFile,
             const std::filesystem::path &overrideFile, QObject *parent)
    : QObject(parent), threadFactory(std::make_shared<ThreadFactory>(QtAppPriority)),
      propertyManager(std::make_shared<PublishingPropertyManager>(
          threadFactory, QtAppPriority, QtAppPriority, preferencesFile, overrideFile)) {
    LoadApplicationFonts();
}

void KQApp::LoadApplicationFonts() {
    const QString folder =
        QString::fromStdWString(FileOperation::GetAbsolutePath(AppSettings::AppFontsDir()));
    // Folder and name are joined without a separator, so the folder's path has to end with one.
    for (const QString &name :
         QDir(folder).entryList({"*.ttf", "*.ttc", "*.otf"}, QDir::Files, QDir::Unsorted))
        QFontDatabase::addApplicationFont(folder + name);
    QGuiApplication::setFont(QFont("Noto Sans", -1, QFont::Normal));
}

int KQApp::LoadAndExec(QGuiApplication &app, const QUrl &mainFile, const QList<QUrl> &pages) {
    const auto engine = std::make_shared<QQmlApplicationEngine>();
    // As with the library paths, the engine puts each new path in front, so the last entry is
    // looked through first.
    for (const QString &path :
         {InDev("\\QtDev"), InDev("\\qt\\qml"), InBin("\\qt\\qml"), ApplicationRoot + "/QtAddOns",
          QmlDevLoc, QmlDevLoc + "\\QtAddOns\\VirtualKeyboard\\qml",
          ApplicationRoot + "/QtAddOns/QtQuick/VirtualKeyboard/Styles", QString("qrc:///"),
          QString(":/")})
        engine->addImportPath(path);
    RegisterInterfaceClasses(app, engine);
    // The types load on a thread of their own: those of the main file while this one loads the
    // fonts, those of the pages while it makes what the main file holds.
    const QQmlComponent types(engine.get(), mainFile, QQmlComponent::Asynchronous);
    QFontMetrics(QGuiApplication::font()).height();
    // This one loads synchronously and so blocks until the main file's types are ready. Only then
    // do the pages begin to load.
    const QQmlComponent waitsForTypes(engine.get(), mainFile);
    // A list, because QQmlComponent can be neither copied nor moved, which a growing vector would
    // need.
    std::list<QQmlComponent> pageTypes;
    for (const QUrl &page : pages)
        pageTypes.emplace_back(engine.get(), page, QQmlComponent::Asynchronous);
    engine->load(mainFile);
    const int exitCode = QGuiApplication::exec();
    // The pages store what is open while the facades still exist.
    qDeleteAll(engine->rootObjects());
    // Singletons go after the root objects, whose last code may still use them, and before the
    // engine itself is destroyed.
    engine->clearSingletons();
    return exitCode;
}

void KQApp::ConnectToPrinter(const std::shared_ptr<VOXLIF> &printer) {
    localPreferences = std::make_shared<KQLocalPreferences>(propertyManager, nullptr);
    propertyManager->StartThread();
    // A failed connection is replaced by DummyConnect, so SetupProperties runs in both cases.
    if (!printer->Connect(PlatformStrings::ComponentPaths::PropertyServer))
        printer->DummyConnect();
    printer->SetupProperties();
}

#include "moc_KQApp.cpp"
