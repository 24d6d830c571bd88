/*
 * Checks which maintenance steps, pages and texts are offered for a given configuration file. A
 * test writes JSON into a temporary folder, or takes the file of the build, makes that folder the
 * current one and creates a new facade, whose parser finds the file by its relative path. Lists in
 * the file name the steps, and an object under the name of a step holds the choices for its page.
 */
#include "settings/KQMaintenanceConfigParser.h"
#include "support/Folders.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

/// What the menus of maintenance offer by the printer's file.
class MaintenanceConfigTest : public QObject {
    Q_OBJECT

    /// Reads the file of the application folder below this one.
    static std::shared_ptr<KQMaintenanceConfigParser> ReadIn(const QString &folder) {
        // The current folder belongs to the whole process and is not set back. It has to be
        // changed before the parser is made, and it stays until the next call.
        QDir::setCurrent(folder);
        auto facade = MakeFacade<KQMaintenanceConfigParser>();
        KQMaintenanceConfigParser::ConnectModel(facade,
                                                std::make_shared<MaintenanceConfigParser>());
        return facade;
    }

    static std::shared_ptr<KQMaintenanceConfigParser> ReadText(const QTemporaryDir &folder,
                                                               const QByteArray &text) {
        // The path below the folder has to be the one that the parser looks for. The caller owns
        // the folder, which is deleted with its QTemporaryDir.
        Write(folder.filePath("ZEKOApps/Settings/Maintenance/Config/maintenanceconfig.json"), text);
        return ReadIn(folder.path());
    }

private slots:
    void FileListsSteps_data() {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<QStringList>("cleaning");
        QTest::addColumn<QStringList>("replacement");
        QTest::addColumn<bool>("aligns");

        // The names are not in alphabetical order here, so sorting them would fail this row.
        QTest::newRow("in its order")
            << QByteArray(R"({"partsCleaning":["CleanGapSensor","CleanCutter"],
                              "maintenanceButtons":["AlignPrinthead"]})")
            << QStringList{"CleanGapSensor", "CleanCutter"} << QStringList() << true;
        // Names are compared with their case.
        QTest::newRow("other letters") << QByteArray(R"({"maintenanceButtons":["alignprinthead"]})")
                                       << QStringList() << QStringList() << false;
        // Text in place of a list gives no steps, and the 7 within a list is skipped. ReplaceTarp
        // stays in the list although its own entry is an array and not an object.
        QTest::newRow("wrong kinds")
            << QByteArray(R"({"partsCleaning":"CleanCutter","partsReplacement":[7,"ReplaceTarp"],
                              "ReplaceTarp":["ReplaceTarpPage"]})")
            << QStringList() << QStringList{"ReplaceTarp"} << false;
        // The name is complete, but the JSON around it is not, so nothing of the file is used.
        QTest::newRow("cut off") << QByteArray(R"({"partsCleaning":["CleanCutter")")
                                 << QStringList() << QStringList() << false;
    }
    void FileListsSteps() {
        QFETCH(QByteArray, text);
        QFETCH(QStringList, cleaning);
        QFETCH(QStringList, replacement);
        QFETCH(bool, aligns);
        const QTemporaryDir folder;
        const auto parser = ReadText(folder, text);
        QCOMPARE(parser->getCleaningConfiguration(), cleaning);
        QCOMPARE(parser->hasCleaningConfiguration(), !cleaning.isEmpty());
        QCOMPARE(parser->getPartReplacementConfiguration(), replacement);
        QCOMPARE(parser->hasPartReplacementConfiguration(), !replacement.isEmpty());
        QCOMPARE(parser->hasAlignPrintheadConfiguration(), aligns);
    }

    void FileChoosesPages_data() {
        QTest::addColumn<QByteArray>("choices");
        QTest::addColumn<bool>("general");
        QTest::addColumn<QString>("page");
        // Without choices a step gets the general page and no other name.
        QTest::newRow("none") << QByteArray("{}") << true << "";
        QTest::newRow("own page") << QByteArray(
                                         R"({"useDefaultQml":"no","alternateQmlName":"Page"})")
                                  << false << "Page";
        // The text counts as it is written, and "True" does not choose the general page.
        QTest::newRow("other letters") << QByteArray(R"({"useDefaultQml":"True"})") << false << "";
        // Empty text counts as no choice, so the general page stays. The other name is handed out
        // all the same, because the two answers do not depend on each other.
        QTest::newRow("empty") << QByteArray(R"({"useDefaultQml":"","alternateQmlName":"Page"})")
                               << true << "Page";
    }
    void FileChoosesPages() {
        QFETCH(QByteArray, choices);
        const QTemporaryDir folder;
        // Known and unknown steps alike; one that no list names has no choice.
        const auto parser = ReadText(
            folder, R"({"partsReplacement":["ReplaceTarp","Other"],"ReplaceTarp":)" + choices +
                        R"(,"Other":)" + choices + R"(,"CleanCutter":)" + choices + "}");
        for (const char *key : {"ReplaceTarp", "Other"}) {
            QTEST(parser->isUseDefaultQml(key), "general");
            QTEST(parser->getAlternateQmlName(key), "page");
        }
        // CleanCutter has the same choices in the file, but no list names it. It keeps the general
        // page even in the rows where the listed steps lose it.
        QVERIFY(parser->isUseDefaultQml("CleanCutter"));
        QCOMPARE(parser->getMenuDisplayString("ReplaceTarp"), "Tarp");
        // A step that the program does not know is listed and has its choices, but there is no
        // text for the menu.
        QCOMPARE(parser->getMenuDisplayString("Other"), "");
    }

    void OwnFileNamesKnownSteps() {
        const auto parser = ReadIn(InBuild("bin"));
        // With empty lists the loop below would check nothing and still pass.
        QVERIFY(parser->hasCleaningConfiguration() && parser->hasPartReplacementConfiguration());
        for (const QString &key :
             parser->getCleaningConfiguration() + parser->getPartReplacementConfiguration()) {
            // A misspelt step in the file would show up here, as an unknown one has no
            // instructions.
            QVERIFY2(parser->getInstructionText(key) != "", qPrintable(key));
            const QString page = parser->getAlternateQmlName(key);
            // An empty name stands for the general page. Any other has to be among the resources
            // built into the program, or the menu would lead to a page that does not exist.
            QVERIFY2(page == "" || QFile::exists(":/Settings/Maintenance/" + page + ".qml"),
                     qPrintable(page));
        }
    }
};

ZEKO_TEST_MAIN(QGuiApplication, MaintenanceConfigTest)
#include "MaintenanceConfigTest.moc"
