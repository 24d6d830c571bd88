/*
 * Prints ten labels from end to end and compares each image with one drawn directly from the
 * template. The texts are made up first and go to the screen program in its environment, where the
 * plugin Hand fills them in. Meanwhile the test keeps the simulated printer going and answers the
 * lines that Hand writes, until one is neither "error" nor "clear". Only after "done" are the
 * printed files counted and compared.
 */
#include "AppPropertyNames.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/Design.h"
#include "engine/LabelPainter.h"
#include "support/LookAlike.h"
#include "support/PrinterService.h"
#include "support/ScreenProgram.h"
#include "support/TestMain.h"

#include <QDirIterator>

using PrintEngine::UDF::Design;
using namespace ComponentIdentifiers;
using namespace PropertyGroups;
using namespace PropertyNames;

/// TenLabels PROFILE TOOL [preview], such as "TenLabels basic scanner preview": fills in a template
/// ten times in a row on the running screen, and sees what the printer prints.
class TenLabels : public QObject {
    Q_OBJECT

public:
    explicit TenLabels(const QStringList &words)
        : profile(words.value(1)), tool(words.value(2)), hasPreview(words.contains("preview")) {}

private slots:
    void EachPrintsOnceAsFilledIn() {
        QProcess::execute(InBuild("bin/printer-simulator"), {"--profile", profile, "--prepare"});
        // The list begins with it.
        for (const QFileInfo &job :
             QDir(InRoot("/Store/JobStore")).entryInfoList(QDir::Dirs | QDir::NoDotAndDotDot))
            if (!job.fileName().startsWith("Product"))
                QDir(job.filePath()).removeRecursively();
        // Blanks separate the texts and line breaks the labels, since Hand and Expected split them
        // there again. Label 3 becomes "D 4006381333030 XL".
        QStringList labels;
        for (int label = 0; label < 10; ++label)
            labels += QString("%1 %2 %3")
                          .arg(QChar('A' + label))
                          .arg(WithCheckDigit(QString::number(400638133300 + label)))
                          .arg(QStringList{"S", "M", "L", "XL"}[label % 4]);
        PrinterService printer({"--profile", profile, "--plain-labels"});
        QProcess screen;
        StartScreen(
            screen, "hand",
            {{"HAND_PRINTER", profile}, {"HAND_TOOL", tool}, {"HAND_LABELS", labels.join('\n')}});
        QTRY_VERIFY(printer.Set(PerMainAndApps, PrintingPreferences,
                                AppPropertyNames::ForcePrintPreviewToggle,
                                hasPreview ? "true" : "false"));

        const QDir printed(InRoot("/run/printed"));
        const auto count = [&] { return printed.entryList(QDir::Files).size(); };
        // Without a spooler each label waits for the signal of a machine.
        const auto isPrinting = [&] {
            if (profile == "full")
                return printer.Get(FirmwareDriver, PrintOperations, HasProcessingJob) == "true";
            return printer.Play("cycle") ||
                   printer.Get(FirmwareDriver, PrintOperations, PageToPrintPathName) != "";
        };
        QByteArray report;
        while (screen.state() == QProcess::Running && report.isEmpty()) {
            // Called for its effect: with a profile other than "full" it plays the "cycle" that a
            // label waits for.
            isPrinting();
            QTest::qWait(50);
            report = screen.readLine();
            if (report == "error\n" || report == "clear\n") {
                QVERIFY(printer.Play(report.trimmed().toStdString(), {"name=LeadingEdgeError"}));
                report.clear();
            }
        }
        // When Hand misses a text, the loop ends with the first line of its complaint; the rest,
        // with what the screen showed, is added here.
        QVERIFY2(report == "done\n", report + screen.readAllStandardOutput());
        // Waiting for at least ten and then comparing with exactly ten makes a label printed twice
        // fail at once instead of timing out. isPrinting stands first so that each round of the
        // wait still plays a cycle.
        QTRY_VERIFY(!isPrinting() && count() >= labels.size());
        QCOMPARE(count(), labels.size());
        for (int label = 0; label < labels.size(); ++label)
            QVERIFY2(LookAlike(QImage(printed.filePath(QString::number(label + 1) + ".png")),
                               Expected(labels[label].split(' '))),
                     qPrintable(labels[label]));
        screen.terminate();
        QVERIFY(screen.waitForFinished());
    }

private:
    // The digits weigh 1 and 3 in turn, beginning with 1. For 400638133303 the sum is 11 + 3 * 23
    // = 80, and the outer % 10 makes the check digit 0 instead of "10".
    static QString WithCheckDigit(const QString &digits) {
        int sum = 0;
        for (int i = 0; i < digits.size(); ++i)
            sum += digits[i].digitValue() * (i % 2 ? 3 : 1);
        return digits + QString::number((10 - sum % 10) % 10);
    }

    // Loads the template anew for each label, so that no prompt keeps a value from the one before.
    // Prompts count from 1, texts from 0.
    static QImage Expected(const QStringList &texts) {
        QDirIterator files(InRoot("/Store"), {"Product.TWXP"}, QDir::Files,
                           QDirIterator::Subdirectories);
        const auto design = Design::Load(files.next().toStdString());
        for (unsigned prompt = 1; prompt <= 3; ++prompt)
            design->SetPromptValue(prompt, texts[prompt - 1].toStdString());
        static constexpr std::uint32_t Resolution = 300;
        return PrintEngine::Rendering::DrawLabels(*design, {0}, Resolution, QImage::Format_Mono);
    }

    const QString profile, tool;
    const bool hasPreview;
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    QGuiApplication application(argc, argv);
    TenLabels test(application.arguments());
    // The words of the command line are for TenLabels. QtTest would take "basic" for the name of a
    // test function, so it gets none of them.
    return QTest::qExec(&test);
}

#include "TenLabels.moc"
