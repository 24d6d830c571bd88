/*
 * Checks the calibration tools: the bytes of a command, the answer that counts as success, where
 * print files are looked for, and what the facade does with files, scripts and job states.
 * CommandServer plays the other end of a connection on its own thread, because Execute blocks the
 * calling one. The test passes it a function that writes the answer, and takes from it the link
 * that Execute needs. File tests work below the test root or in a temporary folder.
 */
#include "calibration/CalibrationTools.h"
#include "calibration/KQCalibrationInterface.h"
#include "common/RootPath.h"
#include "engine/StringOperation.h"
#include "support/TestApplication.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QTcpServer>
#include <QTcpSocket>

using namespace std::chrono_literals;

/// Answers one command, on a thread of its own, since who asks waits.
class CommandServer {
public:
    // The thread passes its port back through the promise. Since port.get() waits for it, the link
    // is complete and the server listening when the constructor returns.
    explicit CommandServer(std::function<void(QTcpSocket &)> answer) {
        std::promise<quint16> listening;
        auto port = listening.get_future();
        thread = std::thread([this, answer = std::move(answer), &listening] {
            QTcpServer server;
            server.listen(QHostAddress::LocalHost);
            listening.set_value(server.serverPort());
            // The time limit lets the thread end if nobody connects, so that the destructor's join
            // cannot wait for ever.
            if (!server.waitForNewConnection(5000))
                return;
            QTcpSocket &socket = *server.nextPendingConnection();
            socket.waitForReadyRead(5000);
            received = socket.readAll();
            answer(socket);
        });
        link = {port.get(), 5000ms, 300ms};
    }
    // The thread writes to members of this object and calls a function that refers to the test's
    // variables, so it must have ended before either goes.
    ~CommandServer() { thread.join(); }

    CalibrationTools::CommandLink link;
    QByteArray received; ///< once this has ended

private:
    std::thread thread;
};

class CalibrationToolsTest : public QObject {
    Q_OBJECT

private slots:
    void CommandFitsItsPlace() {
        using CalibrationTools::CommandRequest;
        // In these cases the request has three bytes more than the text has characters, and at
        // least one must stay zero. "€" takes three of its four bytes and fits. "Ä€" would fill
        // all five with no zero left, so the result is empty.
        QCOMPARE(CommandRequest("ABC"), QByteArray("ABC\0\0\0", 6));
        QCOMPARE(CommandRequest(""), QByteArray(3, '\0'));
        QCOMPARE(CommandRequest("€"), QByteArray("€\0", 4));
        QCOMPARE(CommandRequest("Ä€"), QByteArray());
    }

    void OnlySuccessSucceeds_data() {
        QTest::addColumn<QByteArray>("answer");
        QTest::addColumn<int>("piece"); // its bytes arrive one after the other
        QTest::addColumn<bool>("success");

        const auto wide = [](const QString &text) {
            // Two bytes per character in the machine's own order, so "Success" takes 14 bytes.
            return QByteArray(reinterpret_cast<const char *>(text.utf16()), text.size() * 2);
        };
        QTest::newRow("success") << wide("Success") << 14 << true;
        // Pieces of 5, 5 and 4 bytes cut characters in half, so the answer must be joined before
        // it is read as text.
        QTest::newRow("in pieces") << wide("Success") << 5 << true;
        QTest::newRow("other case") << wide("success") << 14 << false;
        QTest::newRow("narrow") << QByteArray("Success") << 7 << false;
        QTest::newRow("nothing") << QByteArray() << 1 << false;
        QTest::newRow("babble") << QByteArray(1 << 20, 'x') << (1 << 20) << false;
        // One byte short of the 14 that success needs, sent over about 650 ms, so bytes that keep
        // coming must not keep the caller waiting.
        QTest::newRow("slow babble") << QByteArray(13, 'x') << 1 << false;
    }
    void OnlySuccessSucceeds() {
        QFETCH(QByteArray, answer);
        QFETCH(int, piece);
        QFETCH(bool, success);
        QElapsedTimer timer;
        {
            const CommandServer server([&](QTcpSocket &socket) {
                for (int i = 0; i < answer.size(); i += piece) {
                    // A failed write means that the caller has hung up, as it may during the long
                    // babble.
                    if (socket.write(answer.mid(i, piece)) < 0 || !socket.waitForBytesWritten(1000))
                        return;
                    std::this_thread::sleep_for(piece == 1 ? 50ms : 5ms);
                }
                // The rows with pieces of one byte keep the connection open after the last byte.
                // The caller therefore has to give up by its own time limit, not because the
                // server closes.
                if (piece == 1)
                    socket.waitForDisconnected(2000);
            });
            timer.start();
            QCOMPARE(CalibrationTools::Execute("Go", "127.0.0.1", server.link), success);
            QVERIFY(timer.elapsed() < 2000);
        }
    }

    void NoServerIsNoSuccess() {
        QTcpServer server;
        QVERIFY(server.listen(QHostAddress::LocalHost));
        // Closing the server frees a port that was just in use, so a connection to it is refused.
        const quint16 port = server.serverPort();
        server.close();
        QVERIFY(!CalibrationTools::Execute("Go", "127.0.0.1", {port}));
        QVERIFY(!CalibrationTools::Execute("Go", "server", {port}));
    }

    void PrintFilesLieInApplicationsOrOnSticks() {
        const QString data = "/ManufacturingDiagnostics/ManufacturingData/PrnFiles/",
                      root = QString::fromStdString(RootPrefix());
        const auto paths = [&] {
            return CalibrationTools::PrintFilePaths("a.prn").replaceInStrings(root, "");
        };
        // With no folder there is no path. Later the paths come although "a.prn" never exists, so
        // folders decide and not the file.
        QCOMPARE(paths(), QStringList());
        const std::string stick = StringOperation::WStringToUtf8(AppSettings::USBVolume1());
        QVERIFY(QDir().mkpath(QString::fromStdString(stick)));
        QCOMPARE(paths(), QStringList(QString::fromStdString(stick).remove(root) +
                                      "/TalvoPrinterApps" + data + "a.prn"));
        // Each folder made here takes the place of the earlier result: the store goes before the
        // stick, and "/boot" before the store.
        for (const char *apps : {"/Store/ZEKOApps", "/boot/ZEKOApps"}) {
            QVERIFY(QDir().mkpath(root + apps + data));
            QCOMPARE(paths(), QStringList(apps + data + "a.prn"));
        }
    }

    void FilesAndPrograms() {
        const QTemporaryDir folder;
        const KQCalibrationInterface facade;
        const auto write = [&](const QString &name, const QByteArray &text) {
            Write(folder.filePath(name), text);
        };
        const auto read = [&](const QString &name) { return Read(folder.filePath(name)); };
        // Two semicolons make a line break, read from the left, so ";;;c" becomes a break and
        // ";c". The missing folder is made on the way.
        facade.storeCalibrationReport("a;;b;;;c", folder.path() + "/new", "report");
        QCOMPARE(read("new/report"), "a\nb\n;c");

        // The first line is no valid expression and is passed over; the second matches "ABB"
        // whatever the case.
        write("patterns", "(\n^ab+$\n");
        QVERIFY(facade.regexStringCompare(folder.filePath("patterns"), "ABB"));
        QVERIFY(!facade.regexStringCompare(folder.filePath("patterns"), "ABC"));
        // An empty line is an expression that matches any text, even "XYZ".
        write("patterns", "a\n\nb");
        QVERIFY(facade.regexStringCompare(folder.filePath("patterns"), "XYZ"));

        QVERIFY(facade.copyFileTmp(folder.path() + "/", folder.path() + "/to/", "patterns"));
        QVERIFY(!facade.copyFileTmp(folder.path() + "/", folder.path() + "/to/", "missing"));
        QVERIFY(facade.renameFileTmp(folder.path() + "/to/", "patterns"));
        QCOMPARE(read("to/patterns"), "a\n\nb");

        // A script is found below the applications and stays readable for its interpreter.
        QVERIFY(QDir(folder.path()).mkdir("ZEKOApps"));
        // The script succeeds if its first argument is 5 and its second names a readable file. The
        // test passes only the number, so the second comes from executeScript.
        write("ZEKOApps/script", "#!/bin/sh\n[ \"$1\" = 5 ] && [ -r \"$2\" ]\n");
        const QString before = QDir::currentPath();
        // Scripts are looked for from the current folder, which belongs to the whole process and
        // is therefore set back at the end.
        QVERIFY(QDir::setCurrent(folder.path()));
        QVERIFY(facade.executeScript("/script", {5}));
        QVERIFY(!facade.executeScript("/script", {6}));
        QVERIFY(!facade.executeScript("/missing", {}));
        QVERIFY(QDir::setCurrent(before));
    }

    void JobThatStandsIsCancelled_data() {
        // The row's name is the job status itself. Case and a trailing space count.
        QTest::addColumn<bool>("paused");
        QTest::newRow("Print Paused") << true;
        QTest::newRow("Print Error") << true;
        QTest::newRow("print error") << false;
        QTest::newRow("Print Paused ") << false;
        QTest::newRow("") << false;
    }
    void JobThatStandsIsCancelled() {
        QFETCH(bool, paused);
        const auto facade = MakeFacade<KQCalibrationInterface>();
        // A facade without a model has to answer too, and says no.
        QVERIFY(!facade->printJobPaused());
        KQCalibrationInterface::ConnectModel(
            facade, CalibrationInterface::Create(TestApplication::MakeManager(), nullptr));
        facade->SetprintJobStatus(QTest::currentDataTag());
        QCOMPARE(facade->printJobPaused(), paused);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, CalibrationToolsTest)
#include "CalibrationToolsTest.moc"
