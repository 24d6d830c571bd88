/*
 * Puts the operating system services behind the factory to the test: encrypting text, installing a
 * file and running a program, and then the JSON text of post-print operations. The slots share one
 * crypto object and the folder named by ZEKO_ROOT, below which the key and the test files lie. Qt
 * Test runs slots in the order they are declared, and the first one counts on that. The cases for
 * running programs come from a data slot, whose rows the slot of the same name fetches one at a
 * time.
 */
#include "engine/OSAbstractions.h"
#include "engine/PostPrintOperationHelper.h"
#include "support/TestMain.h"

#include <thread>

class OSAbstractionsTest : public QObject {
    Q_OBJECT

    const QString root = qEnvironmentVariable("ZEKO_ROOT");
    const std::shared_ptr<CryptoOperations> crypto =
        GetOSAbstractionsFactory()->GetCryptoOperations();

private slots:
    /// First, since the key does not exist yet: whoever encrypts at once must use the same one.
    void SecretsAreReadByEveryone() {
        std::vector<std::string> secrets(8);
        std::vector<std::thread> writers;
        writers.reserve(secrets.size());
        // The lambda captures a reference to the vector's element, so it stays valid after the
        // loop moves on. Each thread writes only its own element, which is why no lock is needed.
        for (std::string &secret : secrets)
            writers.emplace_back([&] { secret = crypto->Encrypt("Schlüssel"); });
        for (std::thread &writer : writers)
            writer.join();
        // A new object decrypts each secret, so the key has to come from outside `crypto`. A
        // thread that had encrypted with a key of its own would fail here.
        for (const std::string &secret : secrets)
            QCOMPARE(CryptoOperations().Decrypt(secret), "Schlüssel");
        // Equal text must not give equal secrets.
        QVERIFY(secrets[0] != secrets[1]);
        // Qt keeps permissions as hex digits, not octal. The mask drops the owner digit (0x7000),
        // and 0x600 leaves reading and writing to the user alone.
        QCOMPARE(QFile::permissions(root + "/Store/Config/cipher.key") & 0x777, 0x600);
        QCOMPARE(QDir(root + "/Store/Config").entryList(QDir::Files).size(), 1);
    }

    void ForeignTextIsNoSecret() {
        std::string changed = crypto->Encrypt("text");
        // Swapping between A and B changes the character whatever it was before.
        changed[5] = changed[5] == 'A' ? 'B' : 'A';
        for (const std::string &text : {std::string(), std::string("plain"), changed})
            QCOMPARE(crypto->Decrypt(text), "");
        QCOMPARE(crypto->Encrypt(""), "");
    }

    void InstalledFilesAreWholeAndPrivate() {
        QFile source(root + "/certificate");
        QVERIFY(source.open(QIODevice::WriteOnly));
        source.write(QByteArray(200'000, 'x'));
        source.close();
        const std::string target = (root + "/installed").toStdString();
        QVERIFY(crypto->InstallFile(source.fileName().toStdString(), target));
        const QFileInfo installed(root + "/installed");
        QCOMPARE(installed.size(), 200'000);
        QCOMPARE(installed.permissions() & 0x777, 0x600);
        // A missing source and a folder as source both fail, and must leave the file installed
        // before at its full size.
        QVERIFY(!crypto->InstallFile(source.fileName().toStdString() + "x", target));
        QVERIFY(!crypto->InstallFile(root.toStdString(), target));
        QCOMPARE(QFileInfo(root + "/installed").size(), 200'000);
    }

    void ProgramsRunWithoutAShell_data() {
        QTest::addColumn<QStringList>("command");
        QTest::addColumn<int>("result");
        QTest::addColumn<int>("exitCode");
        QTest::addColumn<QString>("output");

        QTest::newRow("input") << QStringList{"cat"} << 0 << 0 << "text";
        // A shell would replace $HOME and end the command at the semicolon.
        QTest::newRow("argument") << QStringList{"printf", "%s", "$HOME;"} << 0 << 0 << "$HOME;";
        QTest::newRow("exit code") << QStringList{"false"} << 0 << 1 << "";
        // -5 is what exitCode holds before the call, so a run that fails must leave it alone.
        QTest::newRow("missing") << QStringList{"no-such-program"} << -1 << -5 << "";
        QTest::newRow("too slow") << QStringList{"sleep", "1000"} << -1 << -5 << "";
    }

    void ProgramsRunWithoutAShell() {
        QFETCH(QStringList, command);
        std::vector<std::string> arguments;
        for (const QString &argument : command)
            arguments.push_back(argument.toStdString());
        int exitCode = -5;
        std::string output;
        // Only the sleeping program gets the short limit, so that it is the one to run out of
        // time.
        const unsigned time = command[0] == "sleep" ? 50 : 20'000;
        const int result = GetOSAbstractionsFactory()->GetProcessRunner()->Run(
            arguments[0], arguments, exitCode, time, "text", &output);
        QTEST(result, "result");
        QTEST(exitCode, "exitCode");
        QTEST(QString::fromStdString(output), "output");
    }

    void OperationsCarryTheirNumbers() {
        const auto text = [](auto... numbers) {
            return PostPrintOperationHelper::SetPostPrintOperation(PostPrintOperationType::Cut,
                                                                   numbers...);
        };
        // The last argument becomes Continuous and the numbers before it become Values, which may
        // be empty.
        QCOMPARE(text(true), R"({"Type":0,"Values":[],"Continuous":true})");
        QCOMPARE(text(1, 2u, false), R"({"Type":0,"Values":[1,2],"Continuous":false})");
    }
};

ZEKO_TEST_MAIN(QCoreApplication, OSAbstractionsTest)
#include "OSAbstractionsTest.moc"
