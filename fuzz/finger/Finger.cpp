/*
 * Drives the screen program with random touches and printer events, or with steps from a file, and
 * collects what goes wrong. Each step is a line of text for Do, which notes it and passes it to a
 * method here, to printerctl or to the screen. Ask writes a line to the screen and reads up to its
 * "done"; the lines before that go to Hear, which makes findings of warnings. Find keeps each
 * finding once, with the steps of the current round. Nothing but "start" has an effect until a
 * screen runs.
 */
#include "support/PrinterService.h"
#include "support/ScreenProgram.h"
#include "support/TestMain.h"

#include <QElapsedTimer>
#include <QMap>
#include <QRandomGenerator>
#include <QRegularExpression>
#include <QSet>

#include <algorithm>
#include <csignal>

/// Touches the screen without knowing what it does, while things happen at the printer:
///
///     Finger SIZE PROFILE MINUTES [SEED]    such as "Finger 800x480 basic 5"
///     Finger FILE                           repeats steps that were written down
///
/// It fails on a crash, a warning, a setting that nobody chose and memory that is not given back.
/// All steps of a run are kept in build/finger, those up to each finding in a file of their own.
class Finger {
public:
    int Run(const QStringList &words) {
        // One word is a file to repeat, three or four begin a random run. Minutes become
        // milliseconds, 5 giving 300,000. Without a seed a random one is drawn, which Touch
        // prints.
        if (words.size() == 1)
            Repeat(words.front());
        else if (words.size() < 3)
            qFatal("Finger SIZE PROFILE MINUTES [SEED], or Finger FILE");
        else
            Touch(words[0], words[1], words.value(2).toLongLong() * 60'000,
                  words.size() > 3 ? words[3].toUInt() : QRandomGenerator::global()->generate());
        std::printf("findings: %d\n", int(findings.size()));
        return findings.isEmpty() ? 0 : 1;
    }

private:
    // Skips the line with # that Find puts at the head of its files. Those files may stop before
    // an "end", so one is added; after an "end" from the file it does nothing, as no screen runs
    // any more. No record is open here, so findings are only printed.
    void Repeat(const QString &path) {
        QFile file(path);
        if (!file.open(QFile::ReadOnly))
            qFatal("cannot read %s", qPrintable(path));
        const QStringList steps = QString::fromUtf8(file.readAll()).split('\n', Qt::SkipEmptyParts);
        for (const QString &step : steps)
            if (!step.startsWith('#'))
                Do(step);
        Do("end");
    }

    void Touch(const QString &size, const QString &profile, qint64 time, unsigned seed) {
        const QString name = QStringList{size, profile, QString::number(seed)}.join('-');
        std::printf("seed %u, steps in %s\n", seed, qPrintable(InBuild("finger/" + name)));
        QDir().mkpath(InBuild("finger"));
        record.setFileName(InBuild("finger/" + name + ".steps"));
        if (!record.open(QFile::WriteOnly))
            qFatal("cannot write %s", qPrintable(record.fileName()));
        start = "start " + size + " " + profile;
        width = size.section('x', 0, 0).toInt();
        height = size.section('x', 1).toInt();
        // The seed fixes the order of the random steps; how many rounds there are depends on the
        // clock.
        random.seed(seed);

        QElapsedTimer clock;
        clock.start();
        qint64 counted = 0;
        while (!clock.hasExpired(time)) {
            // True at the beginning and after a crash. The figures of the old process say nothing
            // about the new one, so the comparison of memory begins again.
            if (screen.state() == QProcess::NotRunning) {
                memory.clear();
                firstCounts.clear();
                Do(start);
            }
            // The file of a finding can then be repeated by itself: it starts a fresh screen and
            // holds the steps of this round alone.
            round = {start};
            for (const char *step : calm)
                Do(step);
            for (int i = 0; i < 80; ++i)
                Do(AnyStep());
            for (const char *step : calm)
                Do(step);
            // Up to "unchanged" the screen gets only looks, so a setting that differs afterwards
            // was changed by a touch that should merely have looked.
            Do("remember");
            for (int i = 0; i < 20; ++i)
                Do("look " + QString::number(random.bounded(1000)));
            Do("unchanged");
            // At most one count a minute, and only between rounds, after the screen was led home.
            if (clock.elapsed() - counted > 60'000) {
                counted = clock.elapsed();
                Do("count");
            }
        }
        // The last count comes while the printer is still there. After "no-printer" there are only
        // touches, as events would find no service, and "remember" or "unchanged" would use a
        // printer that is gone.
        Do("count");
        CompareMemory();
        Do("no-printer");
        for (int i = 0; i < 40; ++i)
            Do(AnyTouch());
        Do("end");
    }

    /// What a person does who takes over.
    static constexpr const char *calm[] = {
        "play no-stick",
        "play close-head",
        "play clear name=PrintheadLiftError",
        "play clear name=FatalError",
        "play clear name=LowPowerError",
        "set SystemManager/General/AdminPasswordEnabled false",
        "set PerMainAndApps/DisplayPreferences/InvertScreen false",
        "settle",
        "leave",
    };

    QString AnyStep() {
        static const QStringList events{
            "play open-head",
            "play close-head",
            "play new-roll width=2000 height=3000",
            "play new-roll width=4000 height=6000 rfid=true",
            "play new-roll width=1000 height=500 continuous=true",
            "play new-roll mode=3 width=3000 height=2000",
            "play no-media",
            "play accessory type=0",
            "play accessory type=1",
            "play accessory type=2",
            "play accessory type=3",
            "play accessory type=4",
            "play networks count=0",
            "play networks count=9",
            "play prompt text=Amount value=7",
            "play transfer name=labels.zip size=300000",
            "play stick folder=stick",
            "play stick folder=stick",
            "play no-stick",
            "play no-stick",
            "play pair name=Scanner",
            "play error name=PrintheadLiftError",
            "play clear name=PrintheadLiftError",
            "play error name=FatalError",
            "play clear name=FatalError",
            "play error name=LowPowerError",
            "play clear name=LowPowerError",
            "play old-errors count=30",
            "play remote app=Print",
            "play remote app=Settings",
            "play remote clear",
            "play cycle",
            "set PerMainAndApps/DisplayPreferences/ChangePrinterLanguage german",
            "set PerMainAndApps/DisplayPreferences/ChangePrinterLanguage english",
        };
        // One step in twelve is an event. Those that stand twice in the list come twice as often.
        return random.bounded(12) == 0 ? events[random.bounded(events.size())] : AnyTouch();
    }

    QString AnyTouch() {
        static const QStringList keys{"Return", "Escape", "Backspace", "Tab", "Up", "Down",
                                      "Left",   "Right",  "Space",     "A",   "7",  "0"};
        const int x = random.bounded(width), y = random.bounded(height);
        // Of 100 steps about 40 are presses, 20 taps, 2 "both", 5 drags, 3 holds, 10 keys, 3
        // touches on Back and 17 waits.
        const int kind = random.bounded(100);
        // Else it would rarely get far.
        if (kind < 40)
            return "press " + QString::number(random.bounded(1000));
        if (kind < 60)
            return QString("tap %1 %2").arg(x).arg(y);
        if (kind < 67)
            return QString("%1 %2 %3 %4 %5")
                .arg(kind < 62 ? "both" : "drag")
                .arg(x)
                .arg(y)
                .arg(random.bounded(width))
                .arg(random.bounded(height));
        if (kind < 70)
            return QString("hold %1 %2 %3").arg(x).arg(y).arg(random.bounded(1500));
        if (kind < 80)
            return "key " + keys[random.bounded(keys.size())];
        // Back stands in the upper left corner.
        if (kind < 83)
            return QString("tap %1 20").arg(width / 9);
        return "wait " + QString::number(random.bounded(700));
    }

    // While no screen runs, all but "start" is dropped, so the rest of a round passes quickly
    // after a crash.
    void Do(const QString &step) {
        const QString word = step.section(' ', 0, 0);
        if (step.isEmpty() || (word != "start" && screen.state() == QProcess::NotRunning))
            return;
        // What "press", "look" and "leave" lead to depends on what the screen shows. They return
        // before Note, and the touch that the screen names is noted in their place, so a
        // repetition does not have to choose again.
        if (word == "press")
            return Do(Ask(step));
        if (word == "look")
            return Look(step);
        if (word == "leave")
            return Leave();
        // Noted before it is done, so the step that brings the screen down is the last one in the
        // file of the finding.
        Note(step);
        if (word == "start")
            Start(step.section(' ', 1, 1), step.section(' ', 2, 2));
        else if (word == "play" || word == "set" || word == "outcome")
            Happen(step);
        else if (word == "remember")
            remembered = Settings();
        else if (word == "unchanged")
            CompareSettings();
        else if (word == "count")
            Count();
        else if (word == "no-printer")
            printer.reset();
        else if (word == "end")
            End();
        else
            Ask(step);
    }

    void Look(const QString &step) {
        const QString touch = Ask(step);
        if (touch.isEmpty())
            return;
        Do(touch);
        Do("settle");
    }

    /// To the home screen, past all questions.
    void Leave() {
        // The screen names one touch at a time, and an empty answer ends the way. After a crash
        // the answer is empty too, but Ask has reported that already. The limit stops a screen
        // that goes round in circles.
        for (int i = 0; i < 30; ++i) {
            const QString touch = Ask("leave");
            if (touch.isEmpty())
                return;
            Do(touch);
            Do("settle");
        }
        Find("there is no way home");
    }

    void Note(const QString &step) {
        round += step;
        if (record.isOpen()) {
            record.write(step.toUtf8() + '\n');
            // Written out at once, so the record is complete even if this program is stopped.
            record.flush();
        }
    }

    // The text decides whether a finding is new, so a warning that comes again is told once.
    // Numbers begin at 1, since the finding is added first: "800x480-basic-7.steps" gets
    // "800x480-basic-7-1.steps" beside it.
    void Find(const QString &finding) {
        if (findings.contains(finding))
            return;
        findings += finding;
        std::printf("%s\n", qPrintable(finding));
        if (record.isOpen()) {
            QFile file(QString(record.fileName())
                           .replace(".steps", QString("-%1.steps").arg(findings.size())));
            if (file.open(QFile::WriteOnly))
                file.write(("# " + finding + '\n' + round.join('\n') + '\n').toUtf8());
            std::printf("    %s\n", qPrintable(file.fileName()));
        }
    }

    void Start(const QString &size, const QString &profile) {
        // The old service has to go first. The assignment below would build the new one while the
        // old one still lived, and the preparation would run beside it as well.
        printer.reset();
        const QStringList options{"--profile", profile};
        QProcess::execute(InBuild("bin/printer-simulator"), options + QStringList{"--prepare"});
        // Touches are to meet what still runs.
        printer = std::make_unique<PrinterService>(options + QStringList{"--pace", "0.5"});
        // Nobody switches the printer on again.
        Happen("outcome UpgradeLauncher/UpgradeOperations/TriggerSystemReboot refusal");
        // Fills the folder that "play stick folder=stick" names. Happen runs printerctl in the
        // root, so the short name leads here.
        const QString root = qEnvironmentVariable("ZEKO_ROOT");
        QDir().mkpath(root + "/stick");
        QProcess::execute("cp", {"-r", root + "/Store/JobStore", root + "/stick"});

        // With handle_abort the sanitizer also reports where the screen stood when Ask ends it
        // with SIGABRT. Its search for leaks is off; Count and CompareMemory watch the memory
        // instead.
        StartScreen(screen, "touches",
                    {{"ZEKO_SCREEN", size},
                     {"ASAN_OPTIONS", "detect_leaks=0:handle_abort=1"},
                     {"UBSAN_OPTIONS", "print_stacktrace=1"}});
        Ask("wait 2000");
    }

    void End() {
        // Do lets "end" through only while a screen runs. Without one the process id would be 0,
        // and the signal would go to the whole process group.
        kill(static_cast<pid_t>(screen.processId()), SIGTERM);
        screen.waitForFinished();
        // The last lines may hold warnings, so they are heard before the verdict on the exit.
        while (screen.canReadLine())
            Hear(screen.readLine().trimmed());
        if (screen.state() != QProcess::NotRunning || screen.exitStatus() != QProcess::NormalExit ||
            screen.exitCode() != 0)
            Find("it does not end in order");
        screen.kill();
        screen.waitForFinished();
        // The printer goes after the screen has been heard, since Hear excuses the end of the
        // service only when there is no printer.
        printer.reset();
    }

    /// Something at the printer, in the words of printerctl.
    static void Happen(const QString &step) {
        // Each word of the step becomes an argument. Waiting for the tool keeps events and touches
        // in their order.
        QProcess tool;
        tool.setWorkingDirectory(qEnvironmentVariable("ZEKO_ROOT"));
        tool.start(InBuild("bin/printerctl"), step.split(' '));
        tool.waitForFinished();
    }

    /// Lets the screen do a step and waits for its answer.
    QString Ask(const QString &step) {
        static constexpr int Patience = 60'000;
        screen.write(step.toUtf8() + '\n');
        QElapsedTimer clock;
        clock.start();
        for (;;) {
            // All lines are read before the state is checked, so the last words of a crashed
            // screen are still heard.
            while (screen.canReadLine()) {
                const QString line = QString::fromUtf8(screen.readLine()).trimmed();
                // "done tap 5 6" gives "tap 5 6", and a bare "done" gives an empty answer.
                if (line.startsWith("done"))
                    return line.mid(5);
                Hear(line);
            }
            if (screen.state() == QProcess::NotRunning) {
                Find("it has crashed");
                return {};
            }
            if (clock.hasExpired(Patience)) {
                Find("it does not answer");
                // An abort, unlike SIGKILL, lets the sanitizer show where the screen hangs.
                // Afterwards none is running, so Touch starts a new one with the next round.
                kill(static_cast<pid_t>(screen.processId()), SIGABRT);
                screen.waitForFinished();
                return {};
            }
            // Returns early when output comes; otherwise state and clock are looked at again every
            // second.
            screen.waitForReadyRead(1000);
        }
    }

    // Only lines that begin with "warning: " can become findings; others are dropped.
    void Hear(const QString &line) {
        // Exports need a stick, as do the pictures of its jobs, and the service goes at the end.
        const bool isExpected = line.startsWith("warning: Cannot write") ||
                                line.contains(QRegularExpression("provider.*/media/usb")) ||
                                (!printer && line.contains("printer service ended"));
        if (line.startsWith("warning: ") && !isExpected)
            Find(line);
    }

    /// All that a user can set, in the printer and on its screen.
    std::map<std::string, std::string> Settings() {
        // The table is read once, as the names stay the same for the whole run.
        static const QSet<QString> names = SettingNames();
        auto settings = printer->GetAll();
        std::erase_if(settings, [](const auto &setting) {
            return !names.contains(QString::fromStdString(setting.first));
        });
        return settings;
    }

    static QSet<QString> SettingNames() {
        // Some tell what goes on, and nobody chooses them. The page of jobs has its own order.
        static const QRegularExpression told(
            "^(LifeTimeAppLaunchedCount|CurrentPrintJobID|AccessoryPreparingState|LoadLabels|"
            "Lightbar(Color|BlinkEnable)|PeelLabelDetectorTest|IsPrintEnergyTest|ResetTrack|"
            "RequestMotionSuspension|SuspendMediaDetection|RfidSession.*|Uhf.*Data|SortByIndex|"
            ".*(ScanComplete|WirelessComplete|Response|CalibrationState|CollectState|ConfigStatus))"
            "$");
        QSet<QString> names;
        QFile table(InProject("properties.tsv"));
        if (!table.open(QFile::ReadOnly))
            qFatal("no properties.tsv");
        while (!table.atEnd()) {
            const QStringList row = QString::fromUtf8(table.readLine()).split('\t');
            const bool isOwn = row[0] == "Application";
            // Rows of Application count if the ninth column says "archived", all others if it says
            // "setting".
            if (row[8] != (isOwn ? "archived" : "setting") || row[2].contains(told))
                continue;
            const QString component = isOwn ? "PerMainAndApps" : row[0];
            // A group with a placeholder stands for one setting per adapter, so both names are put
            // in. Without a placeholder both turns give the same text, which the set keeps once.
            // The result has the form of the keys of GetAll, such as
            // "PerMainAndApps/DisplayPreferences/InvertScreen".
            static const QRegularExpression adapter("<.*adapter name>");
            for (const char *name : {"Adapterdm0", "Adapterwlan0"})
                names += component + '/' + QString(row[1]).replace(adapter, name) + '/' + row[2];
        }
        return names;
    }

    void CompareSettings() {
        // Without this check an empty answer at both times would pass as unchanged.
        if (remembered.empty())
            Find("the printer has told no settings");
        // A setting that was missing before reads as empty, so it is a finding if it now has a
        // value.
        for (const auto &[name, value] : Settings())
            if (const std::string &before = remembered[name]; before != value)
                Find(QString("nobody chose %1: \"%2\" became \"%3\"")
                         .arg(QString::fromStdString(name), QString::fromStdString(before),
                              QString::fromStdString(value)));
    }

    /// How much memory is in use, and which objects have become more since the first time.
    void Count() {
        // The answer holds the bytes in use, the resident bytes and then pairs such as
        // "Button=40".
        const QStringList counts = Ask("count").split(' ');
        QMap<QString, int> now;
        for (const QString &count : counts.mid(2))
            now[count.section('=', 0, 0)] = count.section('=', 1).toInt();
        QString more;
        // A name that the first count did not have starts from 0. If Button was 12 and is 40 now,
        // " Button +28" is printed; growth up to 20 is left out.
        for (auto count = now.cbegin(); count != now.cend(); ++count)
            if (const int growth = count.value() - firstCounts.value(count.key()); growth > 20)
                more += QString(" %1 +%2").arg(count.key()).arg(growth);
        std::printf("memory: %.1f MB, resident %.1f MB%s\n", counts[0].toDouble() / 1e6,
                    counts.value(1).toDouble() / 1e6,
                    firstCounts.isEmpty() ? "" : qPrintable(more));
        memory += counts[0].toDouble();
        // The first count after a start of the screen is what later ones are measured against.
        if (firstCounts.isEmpty())
            firstCounts = now;
    }

    /// Pages that are still open make single counts higher, so the lowest of a few minutes counts.
    void CompareMemory() {
        static constexpr qsizetype Few = 5;
        // The first five and the last five counts must not overlap, so a screen with fewer than
        // ten is not judged.
        if (memory.size() < 2 * Few)
            return;
        const double first = *std::min_element(memory.begin(), memory.begin() + Few),
                     last = *std::min_element(memory.end() - Few, memory.end());
        // A fifth more is allowed: from a low of 50 MB, 59 MB passes and 61 MB is a finding.
        if (last > 1.2 * first)
            Find(QString("memory has grown from %1 MB to %2 MB").arg(first / 1e6).arg(last / 1e6));
    }

    // Empty before the first start and after "no-printer" or "end"; Hear judges messages by that.
    std::unique_ptr<PrinterService> printer;
    QProcess screen;
    QRandomGenerator random;
    int width = 0, height = 0;
    QString start;
    QStringList round; ///< the steps since the screen was last left alone
    QFile record;      ///< all steps
    QStringList findings;
    std::map<std::string, std::string> remembered;
    QList<double> memory; ///< in use, in bytes
    QMap<QString, int> firstCounts;
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    QCoreApplication application(argc, argv);
    // Line by line, so that findings show at once even when the output goes to a file or a pipe.
    std::setvbuf(stdout, nullptr, _IOLBF, 0);
    return Finger().Run(application.arguments().mid(1));
}
