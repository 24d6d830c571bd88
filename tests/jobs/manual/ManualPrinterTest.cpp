#include "core/VOXLPrinter.h"
#include "jobs/manual/KQManualPrintManager.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

/// A printer without a spooler prints a stored job through the program's own models.
class ManualPrinterTest : public QObject {
    Q_OBJECT

private slots:
    void StoredJobPrintsLabelByLabel() {
        const QStringList equipment{"--profile", "basic"};
        QCOMPARE(QProcess::execute(InBuild("bin/printer-simulator"),
                                   equipment + QStringList("--prepare")),
                 0);
        PrinterService service(equipment);
        TestApplication application;
        VOXLPrinter printer(std::make_shared<ThreadFactory>(0), application.manager);
        printer.SetupProperties();
        printer.SetupModels(application.client, false);
        const auto page = MakeFacade<KQManualPrintManager>();
        KQManualPrintManager::ConnectModel(page, printer.GetManualPrintManager());

        const auto job = printer.GetPrintJobListerFiles()->GetPrintJobByName(L"sheet steel 2 mm");
        QVERIFY(job);
        printer.GetPrintQueue()->AddJob(job);
        application.WaitForPrinter();
        QVERIFY(!service.Play("cycle")); // the queue starts paused
        page->setProperty("pauseQueue", false);
        application.WaitForPrinter();
        for (const unsigned label : {1u, 2u, 3u}) {
            QVERIFY(service.Play("cycle"));
            QTRY_COMPARE(page->currentPage(), label);
            QTRY_VERIFY(page->remoteReady());
            application.WaitForPrinter();
            QVERIFY(QFile::exists(QString::fromStdString(
                RootPath("/run/printed/" + std::to_string(label) + ".png"))));
        }
        QCOMPARE(page->count(), 3u);

        const auto testPrintMode = printer.GetManualPrintManager()->testPrintMode;
        testPrintMode->SetValue(true);
        application.WaitForPrinter();
        QVERIFY(service.Play("cycle"));
        QTRY_COMPARE(page->count(), 4u);
        QVERIFY(QFile::exists(QString::fromStdString(RootPath("/run/printed/4.png"))));
        testPrintMode->SetValue(false);
        QCOMPARE(page->currentPage(), 3u);

        page->closeCurrentJob();
        QVERIFY(page->promptJobDelete());
        page->deleteJobConfirmed(0);
        application.WaitForPrinter();
        QVERIFY(!service.Play("cycle"));
        QTRY_VERIFY(!FileOperation::Exists(job->path));
    }
};

ZEKO_TEST_MAIN(QGuiApplication, ManualPrinterTest)
#include "ManualPrinterTest.moc"
