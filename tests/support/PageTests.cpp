// Tests of QML pages and components. A file tests/tst_NAME.qml is found by itself and runs on both
// screens: ctest -R tst_NAME, or build/tests/PageTests -input tests/tst_NAME.qml.
// - Its root is a TestScreen, in it a PageTest with the test functions, as in tst_KCPage.qml.
// - facades/KQ….qml stands in for the context object of that name; it has the functions and signals
//   that pages use. Every other facade is an empty map: tests write what the page reads.
// - pictures/NAME.qml shows a component in its states, stored as build/pictures/NAME-*.png.
#include "support/Folders.h"

#include "app/IconProvider.h"
#include "app/KQPopupMessage.h"
#include "host/ScreenKeyboard.h"

#include <QDir>
#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQmlPropertyMap>
#include <QStyleHints>
#include <QtQuickTest>

static constexpr auto FacadeNames =
    "KQAccessoryPartsInterface KQAnalogSensorsInfoInterface KQAnalyticsParser KQAppManager "
    "KQAppUsageDataCollector KQBluetoothInterface KQBookmarkInterface KQCartridgeInterfaceCmy "
    "KQCartridgeInterfaceMono KQCutLocation KQDataPipelineManager KQDateTime KQDesignInstance "
    "KQDeviceListTestStrip KQDisplayPreferences KQFeatures KQFontsPlugin KQGeneralInterface "
    "KQGraphicsPlugin KQHaldenMediaInterface KQImportFontsPlugin KQImportGraphicsPlugin "
    "KQImportJobsPlugin KQImportJsonWJFilesPlugin KQImportLabelLibraryFilesPlugin "
    "KQImportWJFilesPlugin KQJobArrivalStatus KQLabelSensorInterface KQLanguageSupport "
    "KQLeadingEdgeSensorInterface KQLocalPreferences KQLogsPlugin KQMaintenanceConfigParser "
    "KQManualPrintManager KQMediaInterface KQMemoryInfoInterface KQMessagePresenter KQMirrorPrint "
    "KQNetworkInterface KQOSKeyboardLayout KQPeelAccessorySetup KQPerfCutDepth "
    "KQPixelArrayTestStrip KQPlatformStrings KQPluginManager KQPowerSaveMode KQPrintAppInterface "
    "KQPrintHeadInfoInterface KQPrintHelper KQPrintOptions KQPrintPositionInterface "
    "KQPrintProcessorInstance KQPrintQueueManager KQPrintSpeed KQPrinterAccessoryMode "
    "KQPrinterConfigurationTestStrip KQPrintheadPressure KQPrintingPreferences "
    "KQRemoteControlInterface KQRemoteUpgradeInterface KQRfidInterface KQRfidReadShowInterface "
    "KQRfidRegionInterface KQRfidVoidTagInterface KQRibbonInterface KQScriptInterface "
    "KQScriptPrintOrientation KQSensorProfileTest KQSensorsInfoInterface KQSettingsAppInterface "
    "KQSettingsBatteryInterface KQStoredPrintJobsManager KQSuspendInterface KQTextMetrics "
    "KQUpgradeInterface KQVersionInterface KQWireInfoInterface KQWirelessNetworkInterface "
    "KQZPLInterface";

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

public slots:
    void applicationAvailable() {
        QGuiApplication::setFont(QFont("Noto Sans"));
        QGuiApplication::styleHints()->setStartDragDistance(16);
    }

    void qmlEngineAvailable(QQmlEngine *engine) {
        const QDir tests(qPrintable(InProject("tests")));
        const QStringList size = qEnvironmentVariable("ZEKO_SCREEN", "1024x600").split('x');
        QQmlContext *context = engine->rootContext();

        engine->addImportPath("qrc:/");
        engine->addImageProvider("icons", new IconProvider);
        qmlRegisterType<KQPopupMessage>("KQPopupMessage", 1, 0, "KQPopupMessage");
        context->setContextProperty("screenSize", QSize(size[0].toInt(), size[1].toInt()));
        context->setContextProperty("pictureFiles",
                                    QDir(tests.filePath("pictures")).entryList({"*.qml"}));
        context->setContextProperty("pictureFolder", InBuild("pictures"));
        for (const QString &name : QString(FacadeNames).split(' '))
            context->setContextProperty(name, new QQmlPropertyMap(engine));
        const QDir facades(tests.filePath("facades"));
        for (const QString &file : facades.entryList({"KQ*.qml"}))
            context->setContextProperty(file.chopped(4), Create(engine, facades.filePath(file)));
        Create(engine, tests.filePath("support/ScreenSize.qml"));
    }
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    UseScreenKeyboard();
    PageTests setup;
    return quick_test_main_with_setup(argc, argv, "PageTests", qPrintable(InProject("tests")), &setup);
}

#include "PageTests.moc"
