/*
 * Checks the accessory rules as plain functions, without a printer or a property manager. Most
 * tests are tables: a data function fills the rows, and QtTest runs the function of the same name
 * once for each row. Expected operation texts are built with PostPrintOperationHelper, so the rows
 * check which operation and numbers are chosen, not how the text is spelled. The peel setup tests
 * compare whole Change values, so a field changed without need fails as well.
 */
#include "accessories/AccessoryRules.h"
#include "accessories/CutterSettings.h"
#include "accessories/PeelSetupRules.h"
#include "engine/PostPrintOperationHelper.h"
#include "support/TestMain.h"

using namespace Accessory;
using Helper = PostPrintOperationHelper;
using Action = PostPrintOperationType;

// QtTest keeps table cells by their meta type, so each type used in addColumn and QFETCH below has
// to be declared here.
Q_DECLARE_METATYPE(Offer)
Q_DECLARE_METATYPE(Operation)
Q_DECLARE_METATYPE(CutChoice)
Q_DECLARE_METATYPE(PeelSetup::Facts)
Q_DECLARE_METATYPE(PeelSetup::Change)

class AccessoryRulesTest : public QObject {
    Q_OBJECT

private slots:
    void AccessoryOffersModes_data() {
        QTest::addColumn<unsigned>("accessory");
        QTest::addColumn<int>("mode");
        QTest::addColumn<Offer>("offer");

        // Both peel modules, 2 and 3, offer the same things except for auto next, which comes with
        // 3.
        const auto peels = [](int mode, bool autoNext) {
            return Offer{.tearBar = true,
                         .peelModule = true,
                         .rewinder = true,
                         .autoNext = autoNext,
                         .mode = mode};
        };
        // The mode column is the mode before the accessory is fitted. A tear bar can't peel, so
        // Peel becomes TearOff; in the same way a cutter turns whatever was set into Cut.
        QTest::newRow("tear bar") << 0u << int(Peel) << Offer{.tearBar = true, .mode = TearOff};
        QTest::newRow("cutter") << 1u << int(Peel) << Offer{.cutter = true, .mode = Cut};
        QTest::newRow("perforating cutter")
            << 4u << int(TearOff) << Offer{.cutter = true, .mode = Cut};
        // A peel module keeps a mode it can carry out, such as TearOff or InternalRewind. NoMode
        // and Cut are not among them and become Peel.
        QTest::newRow("peel module at first") << 2u << int(NoMode) << peels(Peel, false);
        QTest::newRow("peel module after cutter") << 3u << int(Cut) << peels(Peel, true);
        QTest::newRow("peel module, tearing") << 2u << int(TearOff) << peels(TearOff, false);
        QTest::newRow("peel module, rewinding")
            << 3u << int(InternalRewind) << peels(InternalRewind, true);
    }
    void AccessoryOffersModes() {
        QFETCH(unsigned, accessory);
        QFETCH(int, mode);
        QFETCH(Offer, offer);
        QVERIFY(OfferOf(accessory, mode) == offer);
    }

    void UnknownChangesNothing() {
        // The rows above use accessories 0 to 4, so 5 is the first unknown number. It gives no
        // offer, even with a mode that would otherwise be valid.
        QVERIFY(!OfferOf(5, TearOff));
        QVERIFY(!OperationOf(NoMode, TearBar, ManualNext, false, false));
    }

    void ModeHasOperation_data() {
        QTest::addColumn<int>("mode");
        QTest::addColumn<unsigned>("accessory");
        QTest::addColumn<bool>("byHand");
        QTest::addColumn<bool>("onDemand");
        QTest::addColumn<Operation>("operation");

        // Appends the flag for continuous labels, which is true in all these rows to match the
        // last argument of OperationOf in the test. So text(Action::TearOff, 1, 1) asks the helper
        // for TearOff with 1, 1, true.
        const auto text = [](Action type, auto... numbers) {
            return Helper::SetPostPrintOperation(type, numbers..., true);
        };
        const auto row = [](const char *name, Mode mode, unsigned accessory, bool byHand,
                            bool onDemand, const Operation &operation) {
            QTest::newRow(name) << int(mode) << accessory << byHand << onDemand << operation;
        };
        // Printing on demand changes the first number from 1 to 0. Over a peel module, below, it
        // goes from 3 to 2 instead. With a tear bar, printStyle and ofPeelModule keep their
        // defaults.
        row("tear off", TearOff, 0, true, false, {.text = text(Action::TearOff, 1, 1)});
        row("tear off on demand", TearOff, 0, true, true, {.text = text(Action::TearOff, 0, 1)});
        row("tear off over peel module", TearOff, 2, true, false,
            {.text = text(Action::TearOffOverPeelModule, 3, 1),
             .printStyle = 0,
             .ofPeelModule = 1});
        // Uses accessory 3 where the row before has 2: the ability to do auto next makes no
        // difference to tearing off.
        row("the same on demand", TearOff, 3, true, true,
            {.text = text(Action::TearOffOverPeelModule, 2, 1),
             .printStyle = 0,
             .ofPeelModule = 1});
        // While peeling, the print style follows from how the next label is asked for, 1 by hand
        // and 0 by itself, and the user has no choice in it.
        row("peel by hand", Peel, 2, true, false,
            {.text = text(Action::PeelWithManualNext),
             .printStyle = 1,
             .userChoosesPrintStyle = false,
             .ofPeelModule = 2});
        row("peel by itself", Peel, 3, false, false,
            {.text = text(Action::PeelWithAutomaticNext),
             .printStyle = 0,
             .userChoosesPrintStyle = false,
             .ofPeelModule = 2});
        row("rewind", InternalRewind, 2, true, false,
            {.text = text(Action::InternalRewind), .printStyle = 0, .ofPeelModule = 3});
    }
    void ModeHasOperation() {
        QFETCH(int, mode);
        QFETCH(unsigned, accessory);
        QFETCH(bool, byHand);
        QFETCH(bool, onDemand);
        QFETCH(Operation, operation);
        QVERIFY(OperationOf(mode, accessory, byHand ? ManualNext : AutoNext, onDemand, true) ==
                operation);
    }

    void CutFollowsSettings_data() {
        QTest::addColumn<CutChoice>("choice");
        QTest::addColumn<std::string>("text");

        // The choice is a copy, so each row can be completed here. Different row counts, 7 and 3,
        // let the expected text show which of the two was used.
        const auto row = [](const char *name, CutChoice choice, auto... numbers) {
            choice.fullCutRows = 7;
            choice.perforationCutRows = 3;
            choice.isContinuous = true;
            QTest::newRow(name) << choice << Helper::SetPostPrintOperation(Action::Cut, numbers...);
        };
        row("end of label", {.position = CutterSettings::EndOfLabel}, 0, true);
        // The numbers are the position, then the cut type of the end of job, then the continuous
        // flag: 1, 1, true.
        row("end of job", {.position = CutterSettings::EndOfJob, .endOfJobCutType = 1}, 1, 1, true);
        row("after a set", {.position = CutterSettings::CutAfterSet}, 4, 7, 0, true);
        // A perforated cut takes the 3 perforation rows instead of the 7 full ones and starts with
        // 6 instead of 4. Its last number is false although the choice says continuous.
        row("perforated after a set",
            {.position = CutterSettings::CutAfterSet, .cutAfterSetCutType = 1}, 6, 3, false);
        row("both cuts", {.position = CutterSettings::CutAfterSetBothCut}, 5, 7, 3, true);
        // 0x10001 is 1 with a higher bit set. The higher bit must be dropped, which leaves the end
        // of job with cut type 0: 1, 0, true.
        row("with more in the higher bits", {.position = 0x10001}, 1, 0, true);
    }
    void CutFollowsSettings() {
        QFETCH(CutChoice, choice);
        QFETCH(std::string, text);
        QCOMPARE(CutOperation(choice), text);
    }

    void LabelsTellWhetherContinuous() {
        // The two other arguments are set against each other to show which one counts. For 2 the
        // bool decides; for 3 the last number does, where 0 means continuous and 1 does not. For 0
        // the answer is false although both would speak for it.
        QVERIFY(IsContinuous(2, true, 1));
        QVERIFY(!IsContinuous(2, false, 0));
        QVERIFY(IsContinuous(3, false, 0));
        QVERIFY(!IsContinuous(3, true, 1));
        QVERIFY(!IsContinuous(0, true, 0));
    }

    void PeelSetupFollowsPrinter_data() {
        QTest::addColumn<PeelSetup::Facts>("facts");
        QTest::addColumn<PeelSetup::Change>("change");

        using namespace PeelSetup;
        const Facts peel{.hasPeelModule = true, .mode = Peel, .hasLabels = true};
        // Takes the value by copy and returns the altered copy, so peel, visible and anew stay as
        // they are for the next rows.
        const auto with = [](auto facts, auto change) {
            change(facts);
            return facts;
        };
        // An expected change names just the fields to be written. Those left out must stay unset
        // in the result, which is different from being set to false.
        const Change visible{.dontShowWalkthrough = false};
        const Change anew{.performWalkthrough = false,
                          .selectionDone = false,
                          .walkthroughStepsDone = false,
                          .dontShowWalkthrough = false};

        // Without a peel module, or when tearing off, there is nothing to set up. The steps count
        // as done and no state is given.
        QTest::newRow("no peel module") << with(peel, [](auto &f) { f.hasPeelModule = false; })
                                        << Change{.walkthroughStepsDone = true};
        QTest::newRow("tears off") << with(peel, [](auto &f) { f.mode = TearOff; })
                                   << Change{.walkthroughStepsDone = true};
        QTest::newRow("nothing to do") << peel << visible;
        QTest::newRow("error") << with(peel, [](auto &f) { f.errorsBlock = true; })
                               << with(anew, [](auto &c) { c.state = NotAllowed; });
        // Once the block is lifted the setup starts again from the peel path, because
        // completedForLabels is not set in these facts.
        QTest::newRow("error is gone")
            << with(peel, [](auto &f) { f.state = NotAllowed; }) << with(anew, [](auto &c) {
                   c.settingsTriggeredModeChange = false;
                   c.state = WaitingPeelPath;
               });
        // The path was already set up for these labels, so opening the printhead asks for the
        // initialization and not for WaitingPeelPath as in the row before.
        QTest::newRow("opened, path was set up") << with(peel, [](auto &f) {
            f.isPrintheadOpen = true;
            f.completedForLabels = true;
        }) << with(anew, [](auto &c) {
            c.settingsTriggeredModeChange = false;
            c.state = WaitingPeelInitialization;
        });
        // A finished setup belongs to the labels it was made with. When they are taken out the
        // mark is withdrawn and the path has to be set up again.
        QTest::newRow("labels taken out") << with(peel, [](auto &f) {
            f.hasLabels = false;
            f.completedForLabels = true;
        }) << with(visible, [](auto &c) {
            c.completedForLabels = false;
            c.state = WaitingPeelPath;
        });
        // Rewinding has its own waiting state. Invalid labels also put the accessory back to
        // ReadyForPrepare.
        QTest::newRow("labels of another kind, rewinding") << with(peel, [](auto &f) {
            f.mode = InternalRewind;
            f.areLabelsInvalid = true;
        }) << with(visible, [](auto &c) {
            c.state = WaitingRewind;
            c.preparingState = ReadyForPrepare;
        });
    }
    void PeelSetupFollowsPrinter() {
        QFETCH(PeelSetup::Facts, facts);
        QFETCH(PeelSetup::Change, change);
        QVERIFY(PeelSetup::AfterReport(facts) == change);
    }

    void PeelSetupFollowsMode() {
        using namespace PeelSetup;
        // The extra parentheses keep the macro from splitting its argument at commas inside
        // braces. Tearing off needs no setup, so it is Ready at once.
        QVERIFY((AfterModeChange(TearOff, false) == Change{.state = Ready}));
        Change begun{.selectionDone = false,
                     .settingsTriggeredModeChange = true,
                     .dontShowWalkthrough = false,
                     .completedForLabels = false,
                     .state = WaitingPeelPath};
        QVERIFY(AfterModeChange(Peel, false) == begun);
        begun.state = WaitingRewind;
        // The second argument decides this field: with false it is set to true, with true it is
        // left unset.
        begun.settingsTriggeredModeChange.reset();
        QVERIFY(AfterModeChange(InternalRewind, true) == begun);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, AccessoryRulesTest)
#include "AccessoryRulesTest.moc"
