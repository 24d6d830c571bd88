/*
 * Lists the printer's logged errors, exports them to a USB stick as CSV and has the logs deleted,
 * with a simulated printer that supplies ten errors. Reading and exporting run in the background,
 * so the tests wait for counts, signals or an idle task queue. Printer, application and facade
 * serve all tests, and so do the log folder and the stick. Each test therefore has to leave the
 * ten errors for the next, and the one that deletes them stands last.
 */
#include "settings/KQAnalyticsParser.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QDir>

#include <cerrno>

/// A stick that is pulled out takes everything, until it is asked whether it has it.
static bool isPulled = false;
// A function defined in the program is found before that of the C library, so the exporter gets
// this one. While isPulled is set, syncing fails with an input/output error although the writing
// before it went well.
extern "C" int fsync(int) {
    errno = EIO;
    return isPulled ? -1 : 0;
}

/// The printer's log of errors, as the simulated printer keeps it and as damaged printers might.
class AnalyticsParserTest : public QObject {
    Q_OBJECT

    QStringList Listed() const {
        // Name and time are joined by a space. An error whose time cannot be read therefore ends
        // with that space, as "Head Open Error ".
        QStringList listed;
        for (uint i = 0; i < facade->totalErrorEntries(); ++i)
            listed += facade->errorName(i) + " " + facade->logTime(i);
        return listed;
    }
    /// As when the user chooses the errors.
    void ReadErrors() const {
        // Without clearing first, the same errors would be listed again. The two reads return
        // before anything is listed, so the caller has to wait.
        facade->clear();
        facade->readCurrentLog();
        facade->readArchivedLogs();
    }
    // Gives up after the five seconds that qWaitFor allows by default and then returns false.
    static bool WaitForTasks() {
        return QTest::qWaitFor([] { return TaskQueue::Busy() == 0; });
    }

private slots:
    void initTestCase() {
        // The printer has to be there before the application that talks to it.
        printer = std::make_unique<PrinterService>();
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQAnalyticsParser>();
        KQAnalyticsParser::ConnectModel(
            facade, AnalyticsParser::Create(application->manager, application->client));
        QVERIFY(logs.exists());
        PlugIn();
    }
    void cleanupTestCase() {
        // Taken down in the opposite order, so that nothing outlives what it uses.
        facade.reset();
        application.reset();
        printer.reset();
    }

    void ListsNewestFirst() {
        ReadErrors();
        // The page says that there are none only when this is over.
        QVERIFY(facade->isReading());
        QTRY_VERIFY(!facade->isReading());
        QCOMPARE(facade->totalErrorEntries(), 10u);
        const QStringList expected{
            "Ribbon Stall Error 03/02/2026 12:30:00",     "Head Open Error 03/02/2026 10:30:00",
            "Media Not Loaded Error 03/01/2026 10:30:00", "Low Power Error 02/28/2026 14:30:00",
            "Head Open Error 02/28/2026 12:30:00",        "Substrate Out Error 02/28/2026 10:30:00",
            "Door Open Error 02/14/2026 12:30:00",        "Ribbon Is Invalid 02/14/2026 10:30:00",
            "Print Job Error 01/31/2026 12:30:00",        "Fatal Error 01/31/2026 10:30:00"};
        QCOMPARE(Listed(), expected);
        // With ten errors, index 10 is one past the end and gives an empty name.
        QCOMPARE(facade->errorName(10), QString());
        // The unpacked archive goes again.
        QTRY_COMPARE(logs.entryList({"*.json"}).size(), 3);
        // Reading leaves the two packed archives in place.
        QTRY_COMPARE(QDir(logs.filePath("Archived")).entryList(QDir::Files).size(), 2);
    }

    /// The user comes back while the logs are still read.
    void HastyReturnListsEachErrorOnce() {
        // Each round empties the list while reads of the round before may still be under way. What
        // these bring later must not be added.
        for (int i = 0; i < 5; ++i)
            ReadErrors();
        QTRY_COMPARE(facade->totalErrorEntries(), 10u);
        // Reaching ten is not yet proof, as late results could still raise the count. So the
        // printer, the tasks and then the event loop get the time to deliver everything before the
        // list is counted again.
        application->WaitForPrinter();
        QVERIFY(WaitForTasks());
        QTest::qWait(0);
        QCOMPARE(Listed().size(), 10);
        QTRY_COMPARE(QDir(logs.filePath("Archived")).entryList(QDir::Files).size(), 2);
    }

    void ReadsWhatIsSound_data() {
        QTest::addColumn<QByteArray>("log");
        QTest::addColumn<QStringList>("listed");
        const QByteArray good = R"({"name":"HeadOpenError","time":"20240315143005"})";
        const QString shown = "Head Open Error 03/15/2024 14:30:05";
        // Errors are taken from "properties" alone, so the "x" in the other list does not appear.
        QTest::newRow("good") << R"({"a":[{"name":"x"}],"properties":[)" + good + "]}"
                              << QStringList{shown};
        // A file is taken as a whole or not at all: the complete error before the cut is not
        // listed either.
        QTest::newRow("cut off") << R"({"properties":[)" + good + "," << QStringList();
        // Null bytes behind the closing brace make the file as unusable as a cut does.
        QTest::newRow("more behind it")
            << R"({"properties":[)" + good + "]}" + QByteArray(4, '\0') << QStringList();
        // An unknown name costs its own entry, and the next one is still listed.
        QTest::newRow("unknown error")
            << R"({"properties":[{"name":"Nobody","time":"20240315143005"},)" + good + "]}"
            << QStringList{shown};
        // A time that is missing, too short or has a letter in it is shown as empty, and the error
        // stays. The third entry holds another object with a good time and the name "x", which
        // must not replace its own.
        QTest::newRow("bad times")
            << QByteArray(R"({"properties":[{"name":"HeadOpenError"},
                {"name":"HeadOpenError","time":"2024"},{"time":"2024031514300x",
                "name":"HeadOpenError","more":{"time":"20240315143005","name":"x"}}]})")
            << QStringList{"Head Open Error ", "Head Open Error ", "Head Open Error "};
        QTest::newRow("no list") << QByteArray(R"({"properties":{"a":{"name":"HeadOpenError"}}})")
                                 << QStringList();
        // A parser that went one call deeper for each bracket without a limit would run out of
        // stack here.
        QTest::newRow("deep") << QByteArray(1'000'000, '[') << QStringList();
        QTest::newRow("empty") << QByteArray() << QStringList();
    }
    void ReadsWhatIsSound() {
        QFETCH(QByteArray, log);
        QFETCH(QStringList, listed);
        Write(logs.filePath("z.json"), log);
        Write(logs.filePath("analyticslog.json"), R"({"properties":[{"name":"HeadOpenError"}]})");
        facade->clear();
        facade->readCurrentLog();
        QTRY_COMPARE(facade->totalErrorEntries(), static_cast<uint>(6 + listed.size()));
        // The errors of z.json stand first although their times are older than those of the
        // printer's own logs, so the order is not made from the times of the single errors.
        QCOMPARE(Listed().mid(0, listed.size()), listed);
        // No task may still be reading when the files go, and they have to go because later tests
        // expect the printer's ten errors alone.
        QVERIFY(WaitForTasks());
        QVERIFY(QFile::remove(logs.filePath("z.json")));
        QVERIFY(QFile::remove(logs.filePath("analyticslog.json")));
    }

    void ExportKeepsWhatItCannotReplace() {
        ReadErrors();
        QTRY_COMPARE(facade->totalErrorEntries(), 10u);
        const QString file = stick + "/errors.csv";
        QVERIFY(facade->exportToCsv("errors.csv", KQAnalyticsParser::KeepLogFiles));
        const QByteArray exported = Read(file);
        // Ten errors and the heading.
        QCOMPARE(exported.count('\n'), 11);
        QVERIFY(exported.startsWith("Error Name,DateTime\n"
                                    "Ribbon Stall Error,03/02/2026 12:30:00\n"));
        // A name that leads out of the stick's folder is refused.
        QVERIFY(!facade->exportToCsv("../errors.csv", KQAnalyticsParser::KeepLogFiles));

        // Saved by a spreadsheet.
        Write(file, QByteArray(exported).replace("\n", "\r\n"));
        // The rows are recognised despite the other line ends. None is added twice, and the file
        // has plain line ends again.
        QVERIFY(facade->exportToCsv("errors.csv", KQAnalyticsParser::KeepLogFiles));
        QCOMPARE(Read(file), exported);

        // A link on the stick neither shows nor changes what the printer holds.
        const QString own = logs.filePath("own");
        Write(own, "own\n");
        QVERIFY(QFile::remove(file) && QFile::link(own, file));
        // The link gives way to a real file: the export can be read under its name while the file
        // it pointed to keeps its content.
        QVERIFY(facade->exportToCsv("errors.csv", KQAnalyticsParser::KeepLogFiles));
        QCOMPARE(Read(file), exported);
        QCOMPARE(Read(own), "own\n");

        isPulled = true;
        QVERIFY(!facade->exportToCsv("errors.csv", KQAnalyticsParser::KeepLogFiles));
        isPulled = false;

        PullOut();
        QVERIFY(QDir().mkdir(stick)); // Without a stick it is only a folder of the printer's.
        QVERIFY(!facade->exportToCsv("errors.csv", KQAnalyticsParser::DeleteLogFiles));
        // Removing works for an empty folder alone, so this also shows that the refused export
        // left nothing behind.
        QVERIFY(QDir().rmdir(stick));
        PlugIn();
        QCOMPARE(Read(file), exported);
        // The failed export was one that deletes, and still the list is whole.
        QCOMPARE(facade->totalErrorEntries(), 10u);
    }

    /// Only an export that deletes the logs waits until all are read.
    void ExportHasWhatIsListed() {
        QSignalSpy ended(facade.get(), &KQAnalyticsParser::exportEnded);
        facade->readAllLogs();
        QTRY_VERIFY(facade->totalErrorEntries() > 0);
        // More errors may follow, as the reading goes on. No events are handled between this count
        // and the start of the export, so both see the same list.
        const uint listed = facade->totalErrorEntries();
        facade->startExport("listed.csv", KQAnalyticsParser::KeepLogFiles);
        QVERIFY(facade->isExporting());
        // While one export runs, another is refused at once. That is why its signal, with false,
        // comes before the signal of the first.
        facade->startExport("second.csv", KQAnalyticsParser::KeepLogFiles);
        QTRY_COMPARE(ended.size(), 2);
        QCOMPARE(ended.takeFirst(), (QVariantList{"second.csv", false}));
        QCOMPARE(ended.takeFirst(), (QVariantList{"listed.csv", true}));
        QVERIFY(!facade->isExporting());
        QCOMPARE(Read(stick + "/listed.csv").count('\n'), listed + 1);

        // Whoever leaves the page gets no list that has just been emptied.
        facade->readAllLogs();
        facade->startExport("left.csv", KQAnalyticsParser::DeleteLogFiles);
        // The export still waits for the logs here. Clearing calls it off, and the signal has been
        // sent by the time this returns, because takeFirst does not wait.
        facade->clear();
        QCOMPARE(ended.takeFirst(), (QVariantList{"left.csv", false}));
        QVERIFY(WaitForTasks());
        QVERIFY(!QFile::exists(stick + "/left.csv"));
    }

    /// What the file lacks is never deleted.
    void DeletesOnlyWhatWasExported() {
        // A refused attempt changes nothing, so this can be called once to see the refusal or
        // again and again until it succeeds.
        const auto deleteAll = [this] {
            return facade->exportToCsv("all.csv", KQAnalyticsParser::DeleteLogFiles);
        };
        // Holds nothing that can be read. It does not hold up the deletion at the end and goes
        // with the other logs.
        Write(logs.filePath("damaged.json"), "{");
        ReadErrors();
        QVERIFY(!deleteAll()); // Nothing is read yet.
        QTRY_COMPARE(facade->totalErrorEntries(), 10u);
        QVERIFY(WaitForTasks());
        // This log came after the reading. Even without any error in it, it stops the deletion
        // until the logs are read again.
        Write(logs.filePath("log-3.json"), R"({"properties":[]})");
        QVERIFY(!deleteAll());
        const QString packed = logs.filePath("Archived/packed.lz4");
        // An archive that cannot be unpacked may hold errors that the list lacks. The reading
        // ends, but the deletion is refused as long as the archive is there.
        Write(packed, "not to be unpacked");
        ReadErrors();
        QTRY_VERIFY(!facade->isReading());
        QVERIFY(!deleteAll());
        QVERIFY(QFile::remove(packed));
        QVERIFY(!QFile::exists(stick + "/all.csv"));
        // None of the refused attempts wrote a file or sent the printer the command to delete.
        QVERIFY(printer->Received("PrinterAnalytics", "General", "DeleteAnalyticsInfo").isEmpty());

        ReadErrors();
        // Tries until the reading is over, as each attempt before that returns false.
        QVERIFY(QTest::qWaitFor(deleteAll));
        QCOMPARE(facade->totalErrorEntries(), 0u);
        QCOMPARE(Read(stick + "/all.csv").count('\n'), 11);
        QTRY_VERIFY(logs.entryList({"*.json"}).isEmpty());
        QTRY_VERIFY(QDir(logs.filePath("Archived")).isEmpty());

        // Both exports of a day have one name, and the printer has nothing of the first any more.
        const QByteArray exported = Read(stick + "/all.csv");
        Write(logs.filePath("new.json"),
              R"({"properties":[{"name":"HeadOpenError","time":"20260315143005"}]})");
        // It was logged after the others were read.
        QSignalSpy ended(facade.get(), &KQAnalyticsParser::exportEnded);
        // Nothing has asked for a reading since new.json was written, so the export has to fetch
        // the new error itself before it deletes.
        facade->startExport("all.csv", KQAnalyticsParser::DeleteLogFiles);
        QTRY_COMPARE(ended.size(), 1);
        QTRY_VERIFY(!logs.exists("new.json"));
        // The new row belongs directly below the heading, which ends at the first line break. The
        // ten older rows can come only from the file on the stick, as their logs are gone.
        QCOMPARE(Read(stick + "/all.csv"),
                 QByteArray(exported).insert(exported.indexOf('\n') + 1,
                                             "Head Open Error,03/15/2026 14:30:05\n"));
    }

private:
    const QDir logs{InRoot("/Store/Analytics")};
    const QString stick = QString::fromStdWString(AppSettings::USBVolume1());
    // Members are destroyed from the last to the first, so the facade goes before the application
    // and the application before the printer, even without cleanupTestCase.
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQAnalyticsParser> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, AnalyticsParserTest)
#include "AnalyticsParserTest.moc"
