/*
 * Checks the emulated supplies and the media model without a client, for several kinds of printer.
 * When ZEKO_TEST is not set, main hands the names of all kinds to RunForPrinters; otherwise it
 * runs the tests in this process for the kind named by ZEKO_PRINTER. The features of that kind are
 * written before the first test creates an emulator or model, and the expected values are derived
 * from the same features.
 */
#include "FeatureNames.h"
#include "media/InkSupplyEmulatorCmy.h"
#include "media/InkSupplyEmulatorMono.h"
#include "media/KQMediaInterface.h"
#include "media/MediaEmulator.h"
#include "media/MediaInterface.h"
#include "media/RibbonEmulator.h"
#include "support/TestApplication.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

/// A kind of printer, by its features, and what it takes without a service that tells.
struct Printer {
    QStringList features;
    // A height of 0 stands for continuous labels, which have no length of their own.
    unsigned labelWidth, labelHeight;
};

// The keys are the names expected in ZEKO_PRINTER. A name that is not in the map gives a Printer
// without features and with both sizes 0.
static QMap<QByteArray, Printer> Printers() {
    using namespace FeatureNames;
    const auto text = [](const std::string &name) { return QString::fromStdString(name); };
    return {
        {"wrapper", {{text(wireWrapper), text(wireFlagger), text(ribbonMemoryCell)}, 2000, 1000}},
        {"flagger", {{text(wireFlagger), text(battery), text(inkSupplyMemoryCellCmy)}, 2000, 1000}},
        {"mobile", {{text(battery), text(inkSupplyMemoryCellMono)}, 1900, 0}},
        {"label printer", {{text(haldenMediaSupport)}, 4000, 0}},
    };
}

/// Labels, ribbon and ink of a printer without a service.
class SuppliesTest : public QObject {
    Q_OBJECT

    const Printer printer = Printers().value(qgetenv("ZEKO_PRINTER"));
    // One manager serves the whole run, so the tests after the first set the values they depend on
    // themselves.
    const std::shared_ptr<PropertyManager> manager = TestApplication::MakeManager();

    bool Has(const std::string &feature) const {
        return printer.features.contains(QString::fromStdString(feature));
    }

private slots:
    // Qt Test calls this once, ahead of all other tests.
    void initTestCase() { WriteFeatures(printer.features); }

    void EmulatedSuppliesSuitPrinter() {
        const auto media = std::make_shared<MediaEmulator>(manager, nullptr);
        QCOMPARE(media->substrateWidth->GetValue(), printer.labelWidth);
        QCOMPARE(media->substrateHeight->GetValue(), printer.labelHeight);
        QCOMPARE(media->substrateIsContinuous->GetValue(), printer.labelHeight == 0);
        QCOMPARE(media->substrateRemainingPercent->GetValue(), 70u);
        QVERIFY(media->mediaExists->GetValue());
        QVERIFY(!media->substratePartNumber->GetValue().empty());

        const auto ribbon = std::make_shared<RibbonEmulator>(manager, nullptr);
        // A supply counts as valid only if the printer has the memory cell for it. The "mobile"
        // kind has just the mono cell, so its black ink is valid while ribbon and colour are
        // invalid. The remaining percentages are expected in either case.
        QCOMPARE(ribbon->ribbonIsInvalid->GetValue(), !Has(FeatureNames::ribbonMemoryCell));
        QCOMPARE(ribbon->ribbonRemainingPercent->GetValue(), 50u);
        const auto colour = std::make_shared<InkSupplyEmulatorCmy>(manager, nullptr);
        QCOMPARE(colour->inkSupplyIsInvalid->GetValue(),
                 !Has(FeatureNames::inkSupplyMemoryCellCmy));
        QCOMPARE(colour->inkRemainingPercent->GetValue(), 25u);
        const auto black = std::make_shared<InkSupplyEmulatorMono>(manager, nullptr);
        QCOMPARE(black->inkSupplyIsInvalid->GetValue(),
                 !Has(FeatureNames::inkSupplyMemoryCellMono));
        QCOMPARE(black->inkRemainingPercent->GetValue(), 50u);
    }

    void ScriptsFitLabel() {
        const auto media = MediaInterface::Create(manager, nullptr);
        // Four different numbers reveal which pair was used: a printer with haldenMediaSupport
        // must return 3 and 4, the others 1 and 2.
        media->substrateWidth->SetValue(1);
        media->substrateHeight->SetValue(2);
        media->zplLabelWidthInMils->SetValue(3);
        media->zplLabelHeightInMils->SetValue(4);
        const bool manual = Has(FeatureNames::haldenMediaSupport);
        QCOMPARE(media->GetLabelWidthZpl(), manual ? 3u : 1u);
        QCOMPARE(media->GetLabelHeightZpl(), manual ? 4u : 2u);
    }

    void ManualRollMayBeContinuous_data() {
        QTest::addColumn<unsigned>("mode");
        QTest::addColumn<unsigned>("rollType");
        QTest::addColumn<bool>("reported");
        QTest::addColumn<bool>("continuous");

        const bool manual = Has(FeatureNames::haldenMediaSupport);
        // Mode 3 with roll type 0 means continuous only on a printer with haldenMediaSupport. The
        // rows below change the roll type or the mode and expect false on every kind.
        QTest::newRow("manual") << 3u << 0u << false << manual;
        QTest::newRow("manual with gaps") << 3u << 2u << false << false;
        QTest::newRow("smart") << 2u << 0u << false << false;
        // A reported continuous substrate is enough by itself, even with a mode and roll type that
        // do not suggest it.
        QTest::newRow("reported") << 2u << 2u << true << true;
    }
    void ManualRollMayBeContinuous() {
        QFETCH(unsigned, mode);
        QFETCH(unsigned, rollType);
        QFETCH(bool, reported);
        QFETCH(bool, continuous);
        const auto media = MediaInterface::Create(manager, nullptr);
        media->substrateMode->SetValue(mode);
        media->haldenLabelRollType->SetValue(rollType);
        media->substrateIsContinuous->SetValue(reported);
        QCOMPARE(media->IsContinuous(), continuous);
    }

    void LoadedLabelsMustBeFed_data() {
        QTest::addColumn<bool>("fed");
        QTest::newRow("fed") << true;
        QTest::newRow("forgotten") << false;
    }
    void LoadedLabelsMustBeFed() {
        QFETCH(bool, fed);
        const auto media = MediaInterface::Create(manager, nullptr);
        const auto facade = MakeFacade<KQMediaInterface>();
        KQMediaInterface::ConnectModel(facade, media);
        // Cleared first, so that an error found at the end was raised during this test.
        media->leadingEdgeError->SetValue(false);
        media->mediaIsInvalid->SetValue(true);
        media->mediaNotLoadedError->SetValue(true);
        QVERIFY(!facade->mediaExists());
        QVERIFY(!facade->waitingForFeed());

        // The labels become valid while the not-loaded error is still set. This combination is
        // what starts the wait for feeding; before it, invalid media did not count as waiting.
        media->mediaIsInvalid->SetValue(false);
        QVERIFY(facade->mediaExists());
        QVERIFY(facade->waitingForFeed());

        // The wait can end in two ways. Clearing the error means the labels were fed and leaves no
        // leading edge error, whereas the elapsed timer raises one. The timer's handler is called
        // directly, so the test need not wait for it.
        if (fed)
            media->mediaNotLoadedError->SetValue(false);
        else
            facade->feedTimerElapsed();
        QVERIFY(!facade->waitingForFeed());
        QCOMPARE(media->leadingEdgeError->GetValue(), !fed);
    }
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunForPrinters(argc, argv, Printers().keys());
    QCoreApplication application(argc, argv);
    SuppliesTest test;
    // Returns the number of failed tests, so the exit code is 0 only if all passed.
    return QTest::qExec(&test, argc, argv);
}

#include "SuppliesTest.moc"
