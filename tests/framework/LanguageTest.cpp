/*
 * Compiles small catalogues and a language table with Qt's own tools and checks how
 * KQLanguageSupport chooses, applies and remembers a language. initTestCase lays out the
 * catalogues, makes the preferences and registers the table as a resource before any language
 * object exists. The preferences are shared by the tests, so a stored language carries over from
 * one to the next, and each test that depends on it sets its own. The translated text of
 * "Language" shows which catalogue is in use.
 */
#include "framework/KQLanguageSupport.h"

#include "engine/PlatformStrings.h"
#include "framework/DisplayPreferences.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

#include <QLibraryInfo>
#include <QResource>
#include <QSignalSpy>

class LanguageTest : public QObject {
    Q_OBJECT

    const QTemporaryDir work;
    std::shared_ptr<DisplayPreferences> preferences;

    QString WriteSource(const QString &name, const QByteArray &text) const {
        const QString path = work.filePath(name);
        Write(path, text);
        return path;
    }

    // Compiles a catalogue with one message into the given folder. The file is always called
    // german.qm, whatever the language, so a catalogue for another one has to be renamed
    // afterwards.
    void AddCatalogue(const std::string &folder, const QByteArray &language,
                      const QByteArray &translation) const {
        const QString source = WriteSource(
            "catalogue.ts", "<TS version='2.1' language='" + language +
                                "'><context><name>Settings</name><message>"
                                "<source>Language</source><translation>" +
                                translation + "</translation></message></context></TS>");
        const QString path = QString::fromStdString(folder);
        QVERIFY(QDir().mkpath(path));
        QCOMPARE(QProcess::execute(QLibraryInfo::path(QLibraryInfo::BinariesPath) + "/lrelease",
                                   {"-silent", source, "-qm", path + "/german.qm"}),
                 0);
    }

    static QString Translated() { return QCoreApplication::translate("Settings", "Language"); }

private slots:
    void initTestCase() {
        using namespace PlatformStrings::FilePaths;
        AppSettings::GetInstance()->SetComponentName("PerMain");
        AddCatalogue(TranslationsPath + "/PerMain", "de", "Language of the application");
        AddCatalogue(ErrorDetectorsTranslationsPath, "de", "Sprache");
        // A stick that is in at the start. Its apps do not count, nor do their texts.
        const QString stick = InRoot("/media/usb1/TalvoPrinterApps/App/translations");
        AddCatalogue(stick.toStdString(), "zh", "Text of the stick");
        // This becomes the only simchinese.qm there is. If the stick's folder were searched,
        // choosing Chinese would show its text instead of the source text.
        QVERIFY(QFile::rename(stick + "/german.qm", stick + "/simchinese.qm"));
        WriteFeatures({"NoExternalApps"});

        preferences = std::make_shared<DisplayPreferences>(nullptr);

        WriteSource("languages.json", R"({"languages": [
            {"name": "English", "file": "", "kb_locale_code": "en_US"},
            {"name": "Deutsch", "file": "german.qm", "kb_locale_code": "de_DE"},
            {"name": "中文", "file": "simchinese.qm", "kb_locale_code": "zh_CN"},
            {"name": "Latina", "file": "la"}]})");
        const QString list =
            WriteSource("languages.qrc", R"(<RCC><qresource prefix="/PerMain/translations">
            <file>languages.json</file></qresource></RCC>)");
        const QString resource = work.filePath("languages.rcc");
        // The table is compiled at run time into a binary resource, whose prefix makes it appear
        // as /PerMain/translations/languages.json once it is registered.
        QCOMPARE(
            QProcess::execute(QLibraryInfo::path(QLibraryInfo::LibraryExecutablesPath) + "/rcc",
                              {"--binary", list, "-o", resource}),
            0);
        QVERIFY(QResource::registerResource(resource));
    }

    void SwitchesTextsAndKeepsTheChoice_data() {
        QTest::addColumn<QString>("baseName");
        QTest::addColumn<QString>("current");
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("stored");

        // Both german.qm files translate the same message, one as "Language of the application"
        // and one as "Sprache". The one from the folder of the error detectors must win.
        QTest::newRow("later catalogue wins") << "german"
                                              << "Deutsch"
                                              << "Sprache"
                                              << "german";
        // The language is chosen and stored although it has no catalogue, and the text falls back
        // to its source.
        QTest::newRow("no catalogue") << "simchinese"
                                      << "中文"
                                      << "Language"
                                      << "simchinese";
        // Not in the table, so the language chosen before, simchinese, must stay both current and
        // stored.
        QTest::newRow("unknown") << "none"
                                 << "中文"
                                 << "Language"
                                 << "simchinese";
        QTest::newRow("source") << "english"
                                << "English"
                                << "Language"
                                << "english";
    }

    void SwitchesTextsAndKeepsTheChoice() {
        QFETCH(QString, baseName);
        KQLanguageSupport languages(preferences, nullptr);
        // A fixed start that differs from most rows, so that a change can be seen. The spy is made
        // after it and counts only the second call.
        languages.changePrinterLanguage("simchinese");
        const QSignalSpy retranslated(&languages, &KQLanguageSupport::currentLanguageChanged);
        languages.changePrinterLanguage(baseName);
        // One signal is expected in every row, even for the unknown name that changes nothing.
        QCOMPARE(retranslated.size(), 1);
        QTEST(languages.currentLanguage(), "current");
        QTEST(Translated(), "text");
        QTEST(QString::fromStdString(preferences->language->GetValue()), "stored");
    }

    void SpeaksTheLanguageOfTheLastRun() {
        // Set before the language object is made, as it would be found after a restart. The
        // constructor alone has to apply it.
        preferences->language->SetValue("german");
        const KQLanguageSupport languages(preferences, nullptr);
        QCOMPARE(Translated(), "Sprache");
        QCOMPARE(languages.localizedMonth(3, "MMMM"), "März");
        // Months end at 12, and a number beyond gives an empty text.
        QCOMPARE(languages.localizedMonth(13, "MMMM"), "");
        QVERIFY(!languages.localizedDateHasMonthFirst());
        QVERIFY(!languages.currentLanguageIsEnglish());
    }

    void CatalogueInUseMayBeOverwritten() {
        KQLanguageSupport languages(preferences, nullptr);
        languages.changePrinterLanguage("german");
        // Empties the file while its catalogue is loaded. The text must still be there, so the
        // translations may not depend on the file's content after loading.
        QVERIFY(QFile::resize(
            QString::fromStdString(PlatformStrings::FilePaths::ErrorDetectorsTranslationsPath) +
                "/german.qm",
            0));
        QCOMPARE(Translated(), "Sprache");
    }

    void TableMayLackTheExtensionOfACatalogue() {
        KQLanguageSupport languages(preferences, nullptr);
        // The last entry of the table, whose file is "la" without ".qm" and which has no keyboard
        // locale. Its name must be found all the same.
        languages.setCurrentLanguageIndex(3);
        QCOMPARE(languages.currentLanguage(), "Latina");
    }

    void KnowsTheKeyboards() {
        KQLanguageSupport languages(preferences, nullptr);
        // One more than a byte can hold: 256 - 256 = 0, the first language.
        languages.setCurrentLanguageIndex(256); // counts as 0
        QCOMPARE(languages.currentLanguage(), "English");
        QCOMPARE(languages.virtualKbLocale(1), "de_DE");
        // The table has the indexes 0 to 3, so these two lie just outside. The joined text is
        // empty only if both are.
        QCOMPARE(languages.virtualKbLocale(-1) + languages.virtualKbLocale(4), "");
        QCOMPARE(languages.virtualKbLanguageDisplay("zh_CN"), "中文");
    }
};

ZEKO_TEST_MAIN(QGuiApplication, LanguageTest)
#include "LanguageTest.moc"
