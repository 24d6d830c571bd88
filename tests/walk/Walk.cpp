/*
 * Runs the screen program against a printer service and judges what the walker inside it prints.
 * NobodyStumbles prepares the profile, starts the service, sets German if asked, and hands the
 * settings over through the environment. The walker's standard output is the whole result: a line
 * for each finding, then a last line with the number of pages. The language must be stored before
 * the walker starts, because the screen is started anew for the walk.
 */
#include "support/PrinterService.h"
#include "support/ScreenProgram.h"
#include "support/TestMain.h"

#include <csignal>

/// Walk SIZE PROFILE LANGUAGE, such as "Walk 800x480 basic german": opens every page of the screen
/// as a finger does. It fails on what a person would stumble over, and stores a picture of each
/// page in build/pictures.
class Walk : public QObject {
    Q_OBJECT

public:
    explicit Walk(const QStringList &words)
        : size(words.value(1)), profile(words.value(2)), language(words.value(3)) {}

private slots:
    void NobodyStumbles() {
        QProcess::execute(InBuild("bin/printer-simulator"), {"--profile", profile, "--prepare"});
        PrinterService printer({"--profile", profile});
        if (language == "german")
            SpeakGerman(printer);

        const QString pictures =
            InBuild("pictures/" + QStringList{"walk", size, profile, language}.join('-'));
        // A folder that does not exist yet counts as removed, so the first run passes too.
        QVERIFY(QDir(pictures).removeRecursively() && QDir().mkpath(pictures));
        QProcess screen;
        std::map<QString, QString> environment{
            {"ZEKO_SCREEN", size}, {"WALK_LANGUAGE", language}, {"WALK_PICTURES", pictures}};
        // With the catalogue at hand, the walker can tell an English text that was left
        // untranslated.
        if (language == "german")
            environment["WALK_CATALOGUE"] = InProject("host/screen/translations/german.ts");
        StartScreen(screen, "walker", environment);
        const bool ended = screen.waitForFinished(580000);
        QStringList findings =
            QString::fromUtf8(screen.readAllStandardOutput()).split('\n', Qt::SkipEmptyParts);
        QVERIFY2(ended && screen.exitStatus() == QProcess::NormalExit,
                 qPrintable("It did not come to an end:\n" + findings.join('\n')));
        // The last line, such as "pages: 42", is taken off here, so that what remains are
        // findings.
        const int pages = findings.isEmpty() ? 0 : findings.takeLast().section(' ', -1).toInt();
        for (const QString &finding : findings)
            std::fprintf(stderr, "%s\n", qPrintable(finding));
        QCOMPARE(findings.size(), 0);
        // A walk that got stuck early would have few findings as well, so it must also have seen
        // enough pages.
        const int least = profile == "full" ? 100 : 30;
        QVERIFY2(pages >= least, qPrintable(QString::number(pages)));
    }

private:
    /// It is kept for the next start.
    static void SpeakGerman(PrinterService &printer) {
        QProcess screen;
        screen.start(InBuild("bin/printer-screen"), {});
        // The call is repeated until the service accepts the value or the time of QTRY_VERIFY is
        // up.
        QTRY_VERIFY(printer.Set("PerMainAndApps", "DisplayPreferences", "Language", "german"));
        kill(static_cast<pid_t>(screen.processId()), SIGTERM);
        QVERIFY(screen.waitForFinished());
    }

    const QString size, profile, language;
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    QCoreApplication application(argc, argv);
    Walk walk(application.arguments());
    return QTest::qExec(&walk);
}

#include "Walk.moc"
