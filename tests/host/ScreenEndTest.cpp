/*
 * Starts the built printer-screen program as a child process, sets its display language through
 * the printer service, and ends it with SIGTERM or SIGINT. The test passes when the process has
 * exited normally and its preferences file holds the language that was set just before the signal.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/StringOperation.h"
#include "property/AppSettings.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <csignal>

class ScreenEndTest : public QObject {
    Q_OBJECT

private slots:
    void SignalsEndTheScreenInOrder_data() {
        QTest::addColumn<int>("signal");

        QTest::newRow("service manager") << SIGTERM;
        QTest::newRow("Ctrl-C") << SIGINT;
    }

    /// What was set in the last moment is kept.
    void SignalsEndTheScreenInOrder() {
        QFETCH(int, signal);
        // Each row sets its own language, so the file left by one row cannot satisfy the other.
        const std::string language = signal == SIGTERM ? "german" : "english";
        PrinterService printer;
        QProcess screen;
        screen.start(InBuild("bin/printer-screen"), {});
        const auto set = [&] {
            return printer.Set(ComponentIdentifiers::PerMainAndApps,
                               PropertyGroups::DisplayPreferences, PropertyNames::Language,
                               language);
        };
        // The process needs time to come up, so the set is retried until it succeeds.
        QTRY_VERIFY(set());
        // Nobody reads its log any more.
        kill(static_cast<pid_t>(screen.processId()), SIGPIPE);
        kill(static_cast<pid_t>(screen.processId()), signal);
        QVERIFY(screen.waitForFinished());
        // A process that dies from the signal itself would report CrashExit here.
        QCOMPARE(screen.exitStatus(), QProcess::NormalExit);
        QFile preferences(QString::fromStdWString(AppSettings::AppPreferencesPropertyFilename()));
        QVERIFY(preferences.open(QFile::ReadOnly));
        QVERIFY(preferences.readAll().contains('"' + QByteArray::fromStdString(language) + '"'));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, ScreenEndTest)
#include "ScreenEndTest.moc"
