/*
 * Plays a restart by ending one property manager and making a second, then compares what the
 * second run finds. Each test changes lasting and passing values in the first run; the lasting
 * ones must come back and the passing ones must be at their start values again. Nothing of the
 * first run may live on into the second, or values in memory would hide that they were not stored.
 */
#include "framework/KQDisplayPreferences.h"
#include "framework/KQLocalPreferences.h"
#include "jobs/queue/KQPrintingPreferences.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QScreen>

/// What the user chose is there after a restart, what the moment brought is not.
class PreferencesTest : public QObject {
    Q_OBJECT

private slots:
    void DisplayChoicesSurviveRestart() {
        {
            const auto preferences = DisplayPreferences::Create(TestApplication::MakeManager());
            QCOMPARE(preferences->language->GetValue(), "english");
            preferences->language->SetValue("polish");
            preferences->changePrinterLanguage->SetValue("polish");
            preferences->SetScreenResolution(320, 240);
        }
        // The block above has ended the first manager and its preferences, so "polish" can only
        // come from storage.
        const auto preferences = DisplayPreferences::Create(TestApplication::MakeManager());
        const auto facade = KQDisplayPreferences::Create(preferences, nullptr);
        QCOMPARE(preferences->language->GetValue(), "polish");
        // Set to "polish" before, but it is a request of the moment and must be empty again,
        // unlike the language beside it.
        QCOMPARE(facade->changePrinterLanguage(), "");
        // The 320 by 240 of the first run is not kept. The size comes from the screen that is
        // there now.
        QCOMPARE(QSize(facade->screenResolutionWidth(), facade->screenResolutionHeight()),
                 QGuiApplication::primaryScreen()->size());
    }

    void PrintingChoicesSurviveRestart() {
        auto manager = TestApplication::MakeManager();
        auto facade = KQPrintingPreferences::Create(PrintingPreferences::Create(manager), nullptr);
        QVERIFY(facade->enablePrintQueue());
        facade->setProperty("printStyle", facade->printStylePrintOnDemand());
        facade->setProperty("printOnDemandToggle", true);
        facade->setProperty("emulateReceivingJob", true);

        facade.reset();
        // Let go before the next one is made, after the facade that used it, so that two runs
        // never overlap.
        manager.reset();
        manager = TestApplication::MakeManager();
        facade = KQPrintingPreferences::Create(PrintingPreferences::Create(manager), nullptr);
        QCOMPARE(facade->printStyle(), facade->printStylePrintOnDemand());
        QVERIFY(!facade->printOnDemandToggle());
        QVERIFY(!facade->emulateReceivingJob());
    }

    void LocalChoicesSurviveRestart() {
        {
            const auto manager = TestApplication::MakeManager();
            KQLocalPreferences facade(manager, nullptr);
            // Shows that the start value is true, so the false read after the restart cannot be a
            // default.
            QVERIFY(facade.mfgMode());
            facade.setProperty("mfgMode", false);
            facade.setProperty("mfgReportStoragePath", R"(\\server\reports)");
        }
        const KQLocalPreferences facade(TestApplication::MakeManager(), nullptr);
        QVERIFY(!facade.mfgMode());
        // The backslashes come back as slashes, so the path that is read differs in form from the
        // one that was set.
        QCOMPARE(facade.mfgReportStoragePath(), "//server/reports");
    }
};

ZEKO_TEST_MAIN(QGuiApplication, PreferencesTest)
#include "PreferencesTest.moc"
