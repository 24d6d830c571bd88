/*
 * Checks the properties of the page facades one by one against a running printer service. The data
 * function connects facades to their models and makes a row for each writable property with a
 * notify signal, unless it is listed in "others". A row writes a different value, waits, and
 * expects exactly one change, either at the printer or among the properties that the application
 * holds. If the printer got it, the old value is then set there and has to come back to the page.
 * Printer, application and facades are shared by the rows, so each row first waits for earlier
 * work to end.
 */
#include "FeatureNames.h"
#include "accessories/KQCutLocation.h"
#include "accessories/KQPeelAccessorySetup.h"
#include "accessories/KQPerfCutDepth.h"
#include "accessories/KQPrinterAccessoryMode.h"
#include "calibration/KQCalibrationInterface.h"
#include "core/Rows.h"
#include "core/platform/TaskQueue.h"
#include "files/KQFonts.h"
#include "files/KQGraphics.h"
#include "files/KQLogs.h"
#include "files/import/ImportPrintJobWatcher.h"
#include "files/import/KQImportGraphicsPlugin.h"
#include "files/supplies/ImportJsonWJFileWatcher.h"
#include "files/supplies/KQImportWJFilesPlugin.h"
#include "jobs/manual/KQManualPrintManager.h"
#include "jobs/queue/KQJobArrivalStatus.h"
#include "jobs/spooler/KQSpooledPrintManager.h"
#include "mechanics/KQPrintHeadInfoInterface.h"
#include "mechanics/KQPrintSpeed.h"
#include "mechanics/KQPrintheadPressure.h"
#include "mechanics/KQSensorsInfoInterface.h"
#include "mechanics/KQWireInfoInterface.h"
#include "media/CartridgeInterfaceCmy.h"
#include "media/CartridgeInterfaceMono.h"
#include "media/KQCartridgeInterfaceCmy.h"
#include "media/KQCartridgeInterfaceMono.h"
#include "media/KQHaldenMediaInterface.h"
#include "media/KQLabelSensorInterface.h"
#include "media/KQLeadingEdgeSensorInterface.h"
#include "media/KQMediaInterface.h"
#include "media/KQPrintPositionInterface.h"
#include "media/KQRibbonInterface.h"
#include "media/KQSuspendInterface.h"
#include "media/MediaInterface.h"
#include "media/RibbonInterface.h"
#include "network/wireless/KQWirelessNetworkInterface.h"
#include "network/wireless/ZEKOWirelessController.h"
#include "printer/KQBluetoothInterface.h"
#include "printer/KQDataPipelineManager.h"
#include "printer/KQDateTime.h"
#include "printer/KQGeneralInterface.h"
#include "printer/KQOSKeyboardLayout.h"
#include "printer/KQScriptInterface.h"
#include "printer/KQVersionInterface.h"
#include "rfid/KQRfidInterface.h"
#include "rfid/KQRfidReadShowInterface.h"
#include "rfid/KQRfidRegionInterface.h"
#include "rfid/KQRfidVoidTagInterface.h"
#include "settings/KQAnalyticsParser.h"
#include "settings/KQMirrorPrint.h"
#include "settings/KQPowerSaveMode.h"
#include "settings/KQScriptPrintOrientation.h"
#include "settings/KQSensorProfileTest.h"
#include "settings/KQZPLInterface.h"
#include "support/HeldProperties.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"
#include "teststrips/KQDeviceListTestStrip.h"
#include "teststrips/KQPixelArrayTestStrip.h"
#include "teststrips/KQPrinterConfigurationTestStrip.h"

#include <QQmlProperty>

/// Each value that a page sets reaches one property of the printer, and the page shows what the
/// printer makes of it. What the printer lacks the application keeps to itself.
class BoundModelsTest : public QObject {
    Q_OBJECT

    /// Those that are more than a value.
    const QSet<QString> others{
        // The model or the printer goes on with them.
        "KQCutLocation.value",
        "KQGeneralInterface.adminPasswordEnabled",
        "KQGeneralInterface.autoAlignSuccess",
        "KQGeneralInterface.cutActive",
        "KQGeneralInterface.jumpToHomeScreen",
        "KQGeneralInterface.userScreenIntensity",
        "KQHaldenMediaInterface.detectLeadingEdgeEnabled",
        "KQHaldenMediaInterface.headOpenError",
        "KQHaldenMediaInterface.labelRollType",
        "KQHaldenMediaInterface.mediaIsPresent",
        "KQHaldenMediaInterface.printerOperationMode",
        "KQHaldenMediaInterface.substrateMode",
        "KQLabelSensorInterface.calibrateLabelSensor",
        "KQManualPrintManager.currentPage",
        "KQManualPrintManager.pauseQueue",
        "KQManualPrintManager.promptJobDelete",
        "KQManualPrintManager.updateJobRequest",
        "KQManualPrintManager.upgradeUIActive",
        "KQManualPrintManager.wrapOnlyMode",
        "KQPeelAccessorySetup.peelAccessoryWalkthroughStepsDone",
        "KQPerfCutDepth.cutDepth",
        "KQPrinterAccessoryMode.currentMode",
        "KQPrinterAccessoryMode.tearOffOffsetInMils",
        "KQRfidReadShowInterface.hasPendingJob",
        "KQRfidReadShowInterface.rfidReadAndShowInProgress",
        "KQRfidVoidTagInterface.rfidBitmapImageRequest",
        "KQRfidInterface.jobAndInlayRfidMismatch",
        "KQScriptInterface.isScriptPrompt",
        "KQSensorsInfoInterface.headOpen",
        "KQSensorsInfoInterface.mediaTofSensorBlocked",
        "KQSpooledPrintManager.currentPrintJobId",
        "KQSpooledPrintManager.runAppActive",
        "KQSpooledPrintManager.showWrongLabelWarning",
        "KQZPLInterface.haldenLabelHeightMils",
        "KQZPLInterface.haldenLabelWidthMils",
        // Nobody else sees it.
        "KQImportFilesPlugin.argsForPlugin",
        "KQImportGraphicsPlugin.argsForPlugin",
        "KQCalibrationInterface.downloadWJFileResult",
        "KQGeneralInterface.suppressNimbitReadInProgress",
        "KQManualPrintManager.promptAllJobsDelete",
        "KQPeelAccessorySetup.settingsTriggeredPeelOperationModeChange",
        "KQRfidInterface.markBadTagsInfoActive",
        "KQRfidInterface.txCalibrationInProgress",
        "KQSpooledPrintManager.disablePrintButton",
        "KQWirelessNetworkInterface.connectingNetwork",
        // A command that reads false again.
        "KQManualPrintManager.mediaMismatchCloseJob",
        "KQManualPrintManager.mediaMismatchContinueJob",
        "KQSpooledPrintManager.updateJobRequest",
        "KQSpooledPrintManager.updatePageRequest",
        // Its facade wants a feature that other users of the property do without.
        "KQPrintHeadInfoInterface.disablePrintheadLift",
    };

    // For models that need nothing but the manager and the client. The others are made by the
    // caller and passed to the overload below, which takes any shared pointer, whether from
    // make_shared or from a Create function.
    template <typename KQ, typename Model> void Add() {
        Add<KQ>(MakeModel<Model>(application->manager, application->client));
    }
    // Connects the facade to its model and turns its properties into rows. The rows hold only a
    // raw pointer to the facade, so it is kept in "facades" until cleanupTestCase.
    template <typename KQ, typename Model> void Add(const std::shared_ptr<Model> &model) {
        const auto facade = MakeFacade<KQ>();
        KQ::ConnectModel(facade, model);
        facades.push_back(facade);
        const QMetaObject &meta = *facade->metaObject();
        // Starts behind the properties of QObject itself, so objectName gets no row, while those
        // that a facade inherits from a class in between do.
        for (int i = QObject::staticMetaObject.propertyCount(); i < meta.propertyCount(); ++i) {
            const QString name = QString("%1.%2").arg(meta.className(), meta.property(i).name());
            // Without a notify signal a page could not follow a change made by the printer, so
            // such properties are left out. The name has the same form as the entries of "others",
            // for example "KQCutLocation.value"; a renamed class or property needs its entry
            // renamed too, or it gets a row again.
            if (meta.property(i).isWritable() && meta.property(i).hasNotifySignal() &&
                !others.contains(name))
                QTest::newRow(qPrintable(name))
                    << static_cast<QObject *>(facade.get()) << QString(meta.property(i).name());
        }
    }

    // Gives a value of the same type that differs from the one passed in: false becomes true,
    // "abc" becomes "abcż" and 4 becomes 5. The letter outside ASCII also shows whether text keeps
    // its encoding on the way to the printer and back. An empty text becomes "ż".
    static QVariant OtherThan(const QVariant &value) {
        if (value.typeId() == QMetaType::Bool)
            return !value.toBool();
        if (value.typeId() == QMetaType::QString)
            return value.toString() + "ż";
        QVariant other = value.toDouble() + 1;
        // The sum is a double, so that whole and broken numbers share one way. It is turned back
        // into the property's own type, from 5.0 to the integer 5, before it is written and
        // compared.
        other.convert(value.metaType());
        return other;
    }

private slots:
    void initTestCase() {
        // The printer has to be there before the application that connects to it. Its options come
        // from the environment as one text that is split at single spaces, so no option can have a
        // space within it.
        printer = std::make_unique<PrinterService>(qEnvironmentVariable("ZEKO_PRINTER").split(' '));
        application = std::make_unique<TestApplication>();
    }
    void cleanupTestCase() {
        // Read while the printer still exists; anything in the log fails the run. After it things
        // go in the opposite order of their making: the facades before the application whose
        // manager and client their models use, and the printer last.
        QCOMPARE(printer->Log(), QByteArray());
        facades.clear();
        application.reset();
        printer.reset();
    }

    /// A line for each facade, sorted by name.
    void PageAndPrinterShareValue_data() {
        // The columns are declared in the order in which Add streams its values into a row: the
        // facade, then the name of the property.
        QTest::addColumn<QObject *>("facade");
        QTest::addColumn<QString>("name");
        PrinterModels models;
        // For the models that take more than the manager and the client. Its remaining fields are
        // filled in below, before the first model is made from it.
        ModelSetup setup{models, application->manager, application->client,
                         std::make_shared<ThreadFactory>(0), false};
        setup.importFilesInProgress =
            std::make_shared<ReadOnlyAggregateBoolProperty>(false, "", "", "", "");
        setup.newPrintJobReceived =
            OwnProperty(setup.manager, Application::PrintOperations::NewPrintJobReceived);
        // Has to come before the manual queue, which takes its resumePrintJobAtLastLabelNumber
        // from these preferences.
        models.printingPreferences = PrintingPreferences::Create(setup.manager);
        setup.manualQueue = std::make_shared<ManualPrintQueue>(
            setup.manager, models.printingPreferences->resumePrintJobAtLastLabelNumber, nullptr);
        Add<KQAnalyticsParser, AnalyticsParser>();
        Add<KQBluetoothInterface, BluetoothInterface>();
        Add<KQCalibrationInterface, CalibrationInterface>();
        Add<KQCartridgeInterfaceCmy, CartridgeInterfaceCmy>();
        Add<KQCartridgeInterfaceMono, CartridgeInterfaceMono>();
        Add<KQCutLocation, CutLocation>();
        Add<KQDataPipelineManager, DataPipelineManager>();
        Add<KQDateTime, DateTimeInterface>();
        // Made here and not by the short form of Add, because the constructor takes two more
        // arguments. They stay null, as for the other test strips below.
        Add<KQDeviceListTestStrip>(std::make_shared<DeviceListTestStrip>(
            application->manager, application->client, nullptr, nullptr));
        Add<KQFonts>(std::make_shared<FontsInterface>(setup));
        Add<KQGeneralInterface, GeneralInterface>();
        Add<KQGraphics>(std::make_shared<GraphicFileInterface>(setup));
        Add<KQHaldenMediaInterface, HaldenMediaInterface>();
        Add<KQImportFilesPlugin>(std::make_shared<ImportPrintJobWatcher>(setup));
        Add<KQImportGraphicsPlugin>(std::make_shared<ImportGraphicWatcher>(setup));
        Add<KQImportWJFilesPlugin>(std::make_shared<ImportJsonWJFileWatcher>(setup));
        Add<KQJobArrivalStatus, JobArrivalStatus>();
        Add<KQLabelSensorInterface, LabelSensorInterface>();
        Add<KQLeadingEdgeSensorInterface, LeadingEdgeSensorInterface>();
        Add<KQLogs>(std::make_shared<LogFileInterface>(setup));
        // A printer has either this manager or the spooled one further down, chosen by the same
        // feature, so a single run has rows for one of the two. Covering both takes printers that
        // differ in this feature.
        if (!Features::GetInstance()->Exists(FeatureNames::spooledPrintManager))
            Add<KQManualPrintManager>(ManualPrintManager::Create(setup));
        Add<KQMediaInterface, MediaInterface>();
        Add<KQMirrorPrint, MirrorPrint>();
        Add<KQNetworkInterface, NetworkInterface>();
        Add<KQOSKeyboardLayout, OSKeyboardLayout>();
        Add<KQPeelAccessorySetup, PeelAccessorySetup>();
        Add<KQPerfCutDepth, PerfCutDepth>();
        Add<KQPixelArrayTestStrip>(std::make_shared<PixelArrayTestStrip>(
            application->manager, application->client, nullptr, nullptr));
        Add<KQPowerSaveMode, PowerSaveMode>();
        Add<KQPrintHeadInfoInterface, PrintHeadInfoInterface>();
        Add<KQPrintPositionInterface, PrintPositionInterface>();
        Add<KQPrintSpeed, PrintSpeed>();
        Add<KQPrinterAccessoryMode, PrinterAccessoryMode>();
        Add<KQPrinterConfigurationTestStrip>(PrinterConfigurationTestStrip::Create(
            application->manager, application->client, nullptr, nullptr, nullptr));
        Add<KQPrintheadPressure, PrintheadPressure>();
        Add<KQRfidInterface, RfidInterface>();
        Add<KQRfidReadShowInterface, RfidReadShowInterface>();
        Add<KQRfidRegionInterface, RfidRegionInterface>();
        Add<KQRfidVoidTagInterface, RfidVoidTagJsonEncoderInterface>();
        Add<KQRibbonInterface, RibbonInterface>();
        Add<KQScriptInterface, ScriptInterface>();
        Add<KQScriptPrintOrientation, ScriptPrintOrientation>();
        Add<KQSensorProfileTest, SensorProfileTest>();
        Add<KQSensorsInfoInterface, SensorsInfoInterface>();
        // The counterpart of the choice made for KQManualPrintManager. This manager gets
        // preferences of its own and not those in "models", which serve the manual queue.
        if (Features::GetInstance()->Exists(FeatureNames::spooledPrintManager))
            Add<KQSpooledPrintManager>(SpooledPrintManager::Create(
                application->manager, application->client,
                PrintingPreferences::Create(application->manager),
                SpoolerPrintQueue::Create(application->manager, application->client, nullptr)));
        Add<KQSuspendInterface, SuspendInterface>();
        Add<KQVersionInterface>(std::make_shared<VersionInterface>(
            application->manager, application->client, "1.2", "345"));
        Add<KQWireInfoInterface, WireInfoInterface>();
        // It would wait long for what this printer never offers.
        if (Features::GetInstance()->Exists(FeatureNames::zplScripting))
            Add<KQZPLInterface, ZPLInterface>();
        // The network model is built on a controller, which is made first from the same client.
        Add<KQWirelessNetworkInterface>(
            WirelessNetworkInterface::Create(ZEKOWirelessController::Create(application->client),
                                             application->manager, application->client));
    }

    void PageAndPrinterShareValue() {
        QFETCH(QObject *, facade);
        QFETCH(QString, name);
        // Reads and writes the property by its name through Qt's meta-object, so one test body
        // serves facades of different classes.
        const QQmlProperty shown(facade, name);
        application->WaitForPrinter();
        QTRY_COMPARE(TaskQueue::Busy(), 0); // with what another row has begun
        // The value, the number of sets and the held properties are noted only after both waits. A
        // change still under way from an earlier row would otherwise be counted as one of this
        // row.
        const QVariant before = shown.read();
        const auto earlier = printer->Sets().size();
        const auto heldBefore = HeldProperties(*application->manager);

        // False when the property does not take the value, which ends the row here.
        QVERIFY(shown.write(OtherThan(before)));
        application->WaitForPrinter();
        // Only what was added since the count was noted: with 7 sets before and 8 now, mid(7)
        // leaves the one that this row caused.
        const QStringList sets = printer->Sets().mid(earlier);
        QStringList held;
        for (const auto &[path, text] : HeldProperties(*application->manager))
            if (heldBefore.at(path) != text)
                held += path;
        // One change in total is right, be it 1 and 0 or 0 and 1. A sum of 0 means that the write
        // reached nothing, and 2 or more that it touched another property as well. The message
        // names all that changed.
        QVERIFY2(sets.size() + held.size() == 1, qPrintable((sets + held).join(", ")));
        // Nothing went to the printer, so by the check above exactly one held property has changed
        // and held[0] exists. It is right to hold it only if the printer does not offer it.
        if (sets.isEmpty()) {
            // "FirmwareDriver-FeedLabel" stands in for what this printer lacks.
            const QStringList path = held[0].split('/'), words = path[1].split('-');
            // From "FirmwareDriver-FeedLabel" come the group "FirmwareDriver", which is asked for,
            // and the name "FeedLabel", which must not be among the answers. A name without a
            // hyphen has no group to ask for, so the list stays empty and the check passes.
            std::vector<std::string> offered;
            if (words.size() > 1)
                application->client->GetPropertyNamesInGroup(offered, words[0].toStdString(),
                                                             path[0].toStdString(), 5000);
            QVERIFY(std::ranges::find(offered, words.last().toStdString()) == offered.end());
            // There is nothing to put back at the printer. The held value stays changed, which
            // does not disturb the next row, since that one notes the held properties anew.
            return;
        }

        // An entry reads like "a/b/c = value". The part before the first " = " is split into the
        // three names that Set needs.
        const QStringList path = sets[0].section(" = ", 0, 0).split('/');
        // The printer may still change it while it obeys the command of another row.
        const auto changeBack = [&] {
            // Now the other direction: the old value is set at the printer, past the application,
            // and the page has to show it without being written to. The value travels as text, so
            // true goes out as "true".
            const bool isSet = printer->Set(path[0].toStdString(), path[1].toStdString(),
                                            path[2].toStdString(), before.toString().toStdString());
            application->WaitForPrinter();
            return isSet && shown.read() == before;
        };
        // Runs the lambda again and again until it returns true or the time is up, so the old
        // value may be set more than once.
        QVERIFY(QTest::qWaitFor(changeBack));
    }

private:
    // The order of these members matters when cleanupTestCase ends early at a failed comparison:
    // members are destroyed from the last to the first, so the facades still go before the
    // application, and the application before the printer.
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::vector<std::shared_ptr<QObject>> facades;
};

// ZEKO_TEST decides what the process does. Without it the two sets of printer options go to
// RunForPrinters, whose result becomes the exit code; with it the tests run in this process,
// against the printer described by ZEKO_PRINTER.
int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunForPrinters(argc, argv,
                              {"--profile full --feature inboardOutboardSensors",
                               "--profile basic --without printSpeed"});
    // Made before the test and so destroyed after it. The waits in the rows need its event loop,
    // and queued calls to qApp arrive through it.
    QGuiApplication application(argc, argv);
    BoundModelsTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "BoundModelsTest.moc"
