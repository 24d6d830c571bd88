/*
 * Checks that printing a file sends its bytes unchanged to the job handler's local socket and that
 * a failure is returned as false. The test plays the job handler: Receive collects the bytes on a
 * second thread while printFile runs on the test's own, and the future brings them back. The
 * socket must be open before Receive is called.
 */
#include "files/KQPrintHelper.h"
#include "common/RootPath.h"
#include "core/sockets/NetworkManager.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "support/TestMain.h"

#include <future>

/// Print files go to the printer's job handler byte for byte.
class KQPrintHelperTest : public QObject {
    Q_OBJECT

    const QString path = QString::fromStdString(RootPath(std::string("/Etikett äöü.prn")));
    // Only created here, not opened. One test relies on printing while nobody listens.
    const std::unique_ptr<ListenSocket> jobHandler = NetworkManager().GetNewLocalListenSocket(
        StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::JobHandler), nullptr, 1);

    void Write(const QByteArray &content) {
        QVERIFY(QDir().mkpath(QFileInfo(path).path() + "/run"));
        QFile file(path);
        QVERIFY(file.open(QFile::WriteOnly) && file.write(content) == content.size());
    }

    /// What the next sender gives until it closes, or until it has given enough.
    std::future<QByteArray> Receive(qsizetype enough = std::numeric_limits<qsizetype>::max()) {
        return std::async(std::launch::async, [this, enough] {
            const auto sender = jobHandler->Listen();
            QByteArray received;
            unsigned char byte = 0;
            // Returning drops the sender, so a small limit makes the job handler leave early.
            while (received.size() < enough && sender->Read(&byte, 1) == 1)
                received += static_cast<char>(byte);
            return received;
        });
    }

private slots:
    void FileReachesPrinterWhole_data() {
        QTest::addColumn<int>("size");

        for (const int size : {0, 1000, 2500, 300'000})
            QTest::addRow("%d bytes", size) << size;
    }

    void FileReachesPrinterWhole() {
        QFETCH(int, size);
        QByteArray content(size, '\0');
        // Counts 0, 2, 4, 7, 9 and so on, wrapping within a byte. Zeros and high bytes occur, and
        // a lost or doubled piece shows as a shift.
        for (int i = 0; i < size; ++i)
            content[i] = static_cast<char>(i * 7 / 3);
        Write(content);
        QVERIFY(jobHandler->Open());
        auto received = Receive();
        QVERIFY(KQPrintHelper().printFile(path));
        QCOMPARE(received.get(), content);
        jobHandler->Close();
    }

    void FailureIsTold() {
        // Large enough that the sender is still writing when the other side leaves after 10 bytes;
        // a short file could vanish into the socket's buffer and count as sent.
        Write(QByteArray(3'000'000, 'x'));
        QVERIFY(!KQPrintHelper().printFile(path)); // nobody listens
        QVERIFY(jobHandler->Open());
        auto received = Receive(10);
        QVERIFY(!KQPrintHelper().printFile(path)); // the printer leaves in the middle
        QCOMPARE(received.get().size(), 10);
        // The socket is still open here, so these two fail because of the path: one names no file,
        // the other a folder.
        QVERIFY(!KQPrintHelper().printFile(path + "missing"));
        QVERIFY(!KQPrintHelper().printFile(QFileInfo(path).path()));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, KQPrintHelperTest)

#include "KQPrintHelperTest.moc"
