/*
 * Exercises address parsing and the local and TCP sockets handed out by one network manager. A
 * listener has to be opened before a client can connect, and Listen then returns the server's end
 * of that connection. Reads and writes return a byte count or a negative code, and the tests pin
 * down which code belongs to which situation. Closing a socket from another thread is the way to
 * end a wait without a time limit.
 */
#include "common/RootPath.h"
#include "core/sockets/IPAddress.h"
#include "core/sockets/NetworkManager.h"
#include "support/TestMain.h"

#include <future>

using namespace std::chrono_literals;

using Bytes = std::vector<unsigned char>;

class SocketsTest : public QObject {
    Q_OBJECT

    NetworkManager network;
    const std::string path = RootPath(std::string("/socket"));

    struct Pair {
        std::unique_ptr<ListenSocket> listener;
        std::shared_ptr<Stream> client;
        std::shared_ptr<Stream> server;
    };

    // Works on a single thread because the system queues the client's connection until Listen
    // picks it up. If the listener cannot be opened, both ends stay null, which is why callers
    // check them first.
    Pair Connect() {
        Pair pair{network.GetNewLocalListenSocket(path, nullptr, 1), nullptr, nullptr};
        if (pair.listener->Open()) {
            pair.client = network.GetNewLocalClientSocket(path);
            pair.server = pair.listener->Listen();
        }
        return pair;
    }

    // The count includes the directory entries "." and ".." and the descriptor used for listing,
    // so only the difference between two calls means anything.
    static qsizetype OpenDescriptors() { return QDir("/proc/self/fd").entryList().size(); }

private slots:
    void AddressText_data() {
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("address");

        QTest::newRow("plain") << "127.0.0.1"
                               << "127.0.0.1";
        // Each part is read as decimal despite its leading zeros: 010 is 10, not octal 8, and 08
        // is valid.
        QTest::newRow("leading zeros") << "010.0.08.1"
                                       << "10.0.8.1";
        for (const char *invalid : {"", "1.2.3", "1.2.3.4.5", "1..2.3", "1.2.3.", "256.1.1.1",
                                    "1.2.3.99999999999", "1.2.3.-4", " 1.2.3.4", "1.2.3.4 "})
            QTest::newRow(invalid) << invalid << QString();
    }

    void AddressText() {
        QFETCH(QString, text);
        QFETCH(QString, address);
        const IPAddress parsed(text.toStdString());
        QCOMPARE(parsed.IsValid(), !address.isEmpty());
        // An invalid address has the number 0; a valid one must survive the way through its number
        // and back to text.
        QCOMPARE(parsed.ToUInt32() == 0, address.isEmpty());
        if (parsed.IsValid())
            QCOMPARE(QString::fromStdString(IPAddress(parsed.ToUInt32()).ToString()), address);
    }

    void LocalClientReadsAndWrites() {
        auto [listener, client, server] = Connect();
        QVERIFY(client && server);
        Bytes buffer(16);

        // No data within the time limit gives -1, whereas asking for zero bytes succeeds with 0. A
        // null buffer or a negative limit is a usage error, -7.
        QCOMPARE(client->Read(buffer.data(), 16, 0us), -1);
        QCOMPARE(client->Read(buffer.data(), 0, 0us), 0);
        QCOMPARE(client->Read(nullptr, 1), -7);
        QCOMPARE(client->Read(buffer.data(), 1, -1us), -7);

        // The client is captured with an initializer because a structured binding cannot be
        // captured directly before C++20. The buffer must not be touched until the future has
        // delivered.
        auto waiting = std::async(std::launch::async, [&client = client, &buffer] {
            return client->Read(buffer.data(), 16, std::chrono::microseconds::max());
        });
        QCOMPARE(server->Write(Bytes{1, 2, 3}), 3);
        QCOMPARE(waiting.get(), 3);
        QCOMPARE(buffer[2], 3);

        QCOMPARE(client->Write(Bytes{4, 5}), 2);
        QCOMPARE(server->Read(buffer.data(), 2), 2);
        QCOMPARE(buffer[1], 5);
        QCOMPARE(server->Read(buffer.data(), 2, 1ms), -1);
    }

    void PeerThatLeavesClosesLocalClient() {
        auto [listener, client, server] = Connect();
        QVERIFY(client && server);
        QCOMPARE(server->Write(Bytes{1}), 1);
        server->Close();
        Bytes buffer(2);
        // The byte sent before the close is still delivered, although two were asked for. The next
        // read reports the end with -2.
        QCOMPARE(client->Read(buffer.data(), 2), 1);
        QCOMPARE(client->Read(buffer.data(), 2, 0us), -2);
        // A read that finds the peer gone does not change the connected state; the failed write
        // does.
        QVERIFY(client->Connected());
        QCOMPARE(client->Write(Bytes{1}), -2);
        QVERIFY(!client->Connected());
    }

    void CloseEndsWhoeverWaits() {
        auto [listener, client, server] = Connect();
        QVERIFY(client && server);
        auto reading = std::async(std::launch::async, [&client = client] {
            unsigned char byte = 0;
            return client->Read(&byte, 1, std::chrono::microseconds::max());
        });
        auto listening =
            std::async(std::launch::async, [&listener = listener] { return listener->Listen(); });
        // The reader has no time limit, so this close has to wake it, or get would never return.
        // The same holds for the listener, whose Listen then returns null.
        client->Close();
        QCOMPARE(reading.get(), -2);
        listener->Close();
        QVERIFY(!listening.get());
        // Closing the listener also removes its socket file, leaving the path free for the next
        // test.
        QVERIFY(!QFile::exists(QString::fromStdString(path)));
    }

    void NobodyListens() {
        const auto before = OpenDescriptors();
        QVERIFY(!network.GetNewLocalClientSocket(path));
        QVERIFY(!network.GetNewClientSocket(IPAddress("127.0.0.1"), 1));
        // Failed attempts, local and TCP, must give back the descriptors they opened.
        QCOMPARE(OpenDescriptors(), before);
    }

    void LongPathCountsWithItsStart() {
        const std::string longPath = path + std::string(200, 'x');
        const auto listener = network.GetNewLocalListenSocket(longPath, nullptr, 1);
        QVERIFY(listener->Open());
        QVERIFY(network.GetNewLocalClientSocket(longPath));
        // A path too long for a socket address is cut to its first 102 characters. Listener and
        // client cut it alike, so they still meet.
        QVERIFY(QFile::exists(QString::fromStdString(longPath.substr(0, 102))));
    }

    void TcpClientTalksToListener() {
        std::unique_ptr<ListenSocket> listener;
        unsigned short port = 20000;
        // Ports from 20001 upwards are tried until one can be opened, as others on the machine may
        // be in use.
        do
            listener = network.GetNewListenSocket(++port, 1, true);
        while (!listener->Open());
        const auto client = network.GetNewClientSocket(IPAddress("127.0.0.1"), port);
        QVERIFY(client);
        const auto server = listener->Listen();
        QVERIFY(server);

        Bytes buffer(4);
        // Unlike the local client, which returns 0, the TCP client treats a request for zero bytes
        // as an error.
        QCOMPARE(client->Read(buffer.data(), 0), -5);
        QCOMPARE(client->Write(Bytes{1, 2}), 2);
        QCOMPARE(server->Read(buffer.data(), 4), 2);
        QCOMPARE(server->Write(Bytes{3}), 1);
        server->Close();
        QCOMPARE(client->Read(buffer.data(), 4), 1);
        QCOMPARE(client->Read(buffer.data(), 4), -2);
    }

    void SwitchedOffPortAcceptsNobody() {
        const auto listener = network.GetNewListenSocket(65534, 1, true);
        // Opening this port reports success, yet Listen hands out no connection and just blocks
        // until the listener is closed.
        QVERIFY(listener->Open());
        auto listening = std::async(std::launch::async, [&] { return listener->Listen(); });
        QCOMPARE(listening.wait_for(10ms), std::future_status::timeout);
        listener->Close();
        QVERIFY(!listening.get());
    }
};

ZEKO_TEST_MAIN(QCoreApplication, SocketsTest)
#include "SocketsTest.moc"
