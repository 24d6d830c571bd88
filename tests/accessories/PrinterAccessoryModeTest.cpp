/*
 * Runs the accessory models against a PrinterService and checks both directions: reports about
 * accessories, labels and errors change the model, and settings made in the model reach the
 * printer as operations or offsets. The work passes through a task queue and a connection, so
 * results arrive later than the call that causes them. Tests therefore poll for the expected
 * change and then let the queue run empty, above all before checking that something was not sent.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "accessories/KQPeelAccessorySetup.h"
#include "accessories/KQPrinterAccessoryMode.h"
#include "accessories/UserPostPrintOperation.h"
#include "engine/PostPrintOperationHelper.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QSemaphore>

using Action = PostPrintOperationType;

static const std::string firmware = ComponentIdentifiers::FirmwareDriver;
static const std::string general = PropertyGroups::General;

class PrinterAccessoryModeTest : public QObject {
    Q_OBJECT

    static QString Text(auto... numbers) {
        // The last number tells whether the labels are continuous. It is false until a test puts
        // in a continuous roll.
        return QString::fromStdString(PostPrintOperationHelper::SetPostPrintOperation(numbers...));
    }
    QStringList Operations() const {
        return printer->Received(ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
                                 PropertyNames::UserPostPrintOperation);
    }
    // Calling last() on an empty list is not allowed, and there may be no operation yet while
    // QTRY_COMPARE is polling.
    QString LastOperation() const { return Operations().isEmpty() ? "" : Operations().last(); }
    bool Fit(int accessory) {
        return printer->Play("accessory", {"type=" + std::to_string(accessory)});
    }
    void WaitForQueue() {
        // The queue has to be empty first, because a task that is still running may send something
        // more. Waiting for the printer before that could miss it.
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        application->WaitForPrinter();
    }

private slots:
    void init() {
        printer = std::make_unique<PrinterService>(QStringList{"--profile", "full"});
        // The printer already has a cutter when it starts.
        printer->Set(firmware, PropertyGroups::AccessoryProperties,
                     PropertyNames::AccessoryDeviceCreated, "false");
        // Comes after the property is set, so that the application meets the printer in that
        // state.
        application = std::make_unique<TestApplication>();
        model = PrinterAccessoryMode::Create(application->manager, application->client);
        PrinterAccessoryMode::FindAccessory(model);
    }
    void cleanup() {
        model.reset();
        application.reset();
        printer.reset();
    }

    void AccessoriesAreFittedInTurn() {
        // The order is tear bar, peel module, rewinder, cutter, as in the lists of the steps.
        const auto enabled = [this] {
            return QList<bool>{
                model->tearBarEnabled->GetValue(), model->peelModuleEnabled->GetValue(),
                model->internalRewinderEnabled->GetValue(), model->autoCutterEnabled->GetValue()};
        };
        struct Step {
            int accessory, mode;
            uint printStyle;
            QString operation;
            QList<bool> enabled;
        };
        // Each step starts from the mode the one before left behind. The first peel module brings
        // mode 1, the cutter forces 3 and the tear bar 0. The last module could peel too, but
        // tearing off is possible with it, so the mode stays 0.
        for (const Step &step :
             {Step{2, 1, 1, Text(Action::PeelWithManualNext, false), {1, 1, 1, 0}},
              Step{1, 3, 0, Text(Action::Cut, 1, 0, false), {0, 0, 0, 1}},
              Step{0, 0, 0, Text(Action::TearOff, 1, 1, false), {1, 0, 0, 0}},
              Step{3, 0, 0, Text(Action::TearOffOverPeelModule, 3, 1, false), {1, 1, 1, 0}}}) {
            QVERIFY(Fit(step.accessory));
            // The queue may still be empty right after Fit, before the model has heard of the
            // accessory. Waiting for the enabled flags first makes sure that the change has
            // arrived.
            QTRY_COMPARE(enabled(), step.enabled);
            WaitForQueue();
            QCOMPARE(model->mode->GetValue(), step.mode);
            QCOMPARE(model->printStyle->GetValue(), step.printStyle);
            QCOMPARE(LastOperation(), step.operation);
        }
    }

    /// "Auto next" goes with the module that can do it, but the printer must not begin to peel.
    void PlainPeelModuleGoesOnTearingOff() {
        // A mode the peel module can keep must be set before fitting it; from no mode at all it
        // would go to Peel.
        model->mode->SetValue(Accessory::TearOff);
        model->peelAndPresentMode->SetValue(Accessory::AutoNext);
        QVERIFY(Fit(2));
        QTRY_COMPARE(model->peelAndPresentMode->GetValue(), 0u);
        WaitForQueue();
        // Looks through all operations and not just the last, since a short switch to peeling
        // would be hidden by the next one.
        QVERIFY(Operations().filter(Text(Action::PeelWithManualNext, false)).isEmpty());
    }

    void PrintOnDemandStaysWithUser() {
        model->mode->SetValue(Accessory::TearOff);
        QVERIFY(Fit(2));
        QTRY_VERIFY(model->peelModuleEnabled->GetValue());
        WaitForQueue();
        // The operation for tearing off over a peel module brings print style 0. The user's 1 has
        // to survive both the toggle and the new roll.
        model->printStyle->SetValue(1);
        model->printOnDemandToggle->SetValue(true);
        WaitForQueue();
        // With print on demand the first number is 2 instead of 3.
        QCOMPARE(LastOperation(), Text(Action::TearOffOverPeelModule, 2, 1, false));
        QCOMPARE(model->printStyle->GetValue(), 1u);

        QVERIFY(printer->Play("new-roll", {"continuous=true"}));
        QTRY_COMPARE(LastOperation(), Text(Action::TearOffOverPeelModule, 2, 1, true));
        // Lets late tasks finish, so that a print style put back by one of them would be noticed.
        WaitForQueue();
        QCOMPARE(model->printStyle->GetValue(), 1u);
        // A change of mode, unlike a new roll, does set the print style again.
        model->mode->SetValue(Accessory::InternalRewind);
        QTRY_COMPARE(model->printStyle->GetValue(), 0u);
    }

    void CutRowsReachPrinter() {
        QVERIFY(Fit(1));
        QTRY_VERIFY(model->autoCutterEnabled->GetValue());
        model->position->SetValue(CutterSettings::CutAfterSet);
        model->fullCutRows->SetValue(9);
        WaitForQueue();
        // The numbers are position 4 for a cut after a set, the 9 rows, cut type 0 for a full cut,
        // and false for labels that are not continuous.
        QCOMPARE(LastOperation(), Text(Action::Cut, 4, 9, 0, false));
    }

    void PlainCutterOnlyCuts() {
        QVERIFY(Fit(4));
        QTRY_VERIFY(model->autoCutterEnabled->GetValue());
        model->position->SetValue(CutterSettings::CutAfterSetBothCut);
        model->fullCutRows->SetValue(9);
        // The choice of both cuts has to be settled before the cutter is exchanged. Accessory 1
        // can't perforate, so position 5 becomes 4, while the 9 rows are kept.
        WaitForQueue();
        QVERIFY(Fit(1));
        QTRY_COMPARE(LastOperation(), Text(Action::Cut, 4, 9, 0, false));
    }

    /// The printer keeps the tear-off offset elsewhere while a peel module is there.
    void OffsetsGoToAccessory_data() {
        QTest::addColumn<int>("accessory");
        QTest::addColumn<QString>("name");
        QTest::newRow("tear bar") << 0 << "UserTearOffAdjustmentInMils";
        QTest::newRow("peel module") << 2 << "UserPeelOffAdjustmentInMils";
    }
    void OffsetsGoToAccessory() {
        QFETCH(int, accessory);
        QFETCH(QString, name);
        // The offset is in the printer before the accessory is fitted, so the model can get the 30
        // by reading it from the property that belongs to this accessory.
        printer->Set(firmware, general, name.toStdString(), "30");
        QVERIFY(Fit(accessory));
        QTRY_COMPARE(model->tearOffOffset->GetValue(), 30);
        model->tearOffOffset->SetValue(-25);
        QTRY_COMPARE(printer->Get(firmware, general, name.toStdString()), "-25");

        // Another program changes it in the printer.
        const auto sent = [&] { return printer->Received(firmware, general, name.toStdString()); };
        // Taken before the outside change. If the model sent the 40 it has just received back to
        // the printer, the list would be longer afterwards.
        const auto before = sent();
        printer->Set(firmware, general, name.toStdString(), "40");
        QTRY_COMPARE(model->tearOffOffset->GetValue(), 40);
        WaitForQueue();
        QCOMPARE(sent(), before);
    }

    /// Also not when new labels come at the same time.
    void ResetIsNotReadBack() {
        printer->Set(firmware, general, PropertyNames::UserTearOffAdjustmentInMils, "30");
        QVERIFY(Fit(0));
        QTRY_COMPARE(model->tearOffOffset->GetValue(), 30);
        WaitForQueue();
        QSemaphore gate;
        // Holds up the model's queue, so that the work of the reset and of the new labels piles up
        // and then runs in close succession. The task refers to the local semaphore, so the queue
        // must be empty before the test returns.
        model->tasks.Post([&gate] { gate.acquire(); });
        model->ResetDefaultsPrintModeSettings();
        model->labelRollType->SetValue(1);
        gate.release();
        WaitForQueue();
        // Both sides are checked: the 30 that was in the printer must not come back into the
        // model, and the 0 must have reached the printer.
        QCOMPARE(model->tearOffOffset->GetValue(), 0);
        QCOMPARE(printer->Get(firmware, general, PropertyNames::UserTearOffAdjustmentInMils), "0");
    }

    void FixedCutterGetsUsersCut() {
        model.reset(); // a printer has one of the two
        const auto cutter =
            UserPostPrintOperation::Create(application->manager, application->client);
        cutter->position->SetValue(CutterSettings::Never);
        QTRY_COMPARE(LastOperation(), Text(Action::Cut, 2, false));
        // The cut itself stays the same here. A change of the labels alone must send the operation
        // again with the new flag.
        QVERIFY(printer->Set(firmware, PropertyGroups::SubstratePrinterProperties,
                             PropertyNames::SubstrateIsContinuous, "true"));
        QTRY_COMPARE(LastOperation(), Text(Action::Cut, 2, true));
    }

    void PlayButtonAsksForOneLabel() {
        // Has its own manager and no client, so no report from a printer can change the mode
        // during the test.
        const auto alone = PrinterAccessoryMode::Create(TestApplication::MakeManager(), nullptr);
        QVERIFY(alone->PlayButtonPressed());
        QVERIFY(!alone->completeCurrentLabelAndProceedNextLabel->GetValue());
        alone->mode->SetValue(Accessory::Peel);
        QVERIFY(alone->PlayButtonPressed());
        // The first press asked for a label. Another is refused until that request is taken back.
        QVERIFY(!alone->PlayButtonPressed());
        // Taking the request back makes sure that the refusal below comes from AutoNext and not
        // from the press before.
        alone->completeCurrentLabelAndProceedNextLabel->SetValue(false);
        alone->peelAndPresentMode->SetValue(Accessory::AutoNext);
        QVERIFY(!alone->PlayButtonPressed());
    }

    void PeelSetupIsDoneOnceForLabels() {
        const auto setup = MakeFacade<KQPeelAccessorySetup>();
        KQPeelAccessorySetup::ConnectModel(
            setup, PeelAccessorySetup::Create(application->manager, application->client));
        const auto set = [this](const std::string &name, const char *value) {
            return printer->Set(firmware, PropertyGroups::Error, name, value);
        };
        QVERIFY(Fit(3));
        QTRY_COMPARE(setup->peelInitState(), setup->stateWaitingPeelPathSetup());
        WaitForQueue();

        // A ribbon error counts with thermal transfer, which is the printer's default.
        QVERIFY(set(PropertyNames::RibbonStallError, "true"));
        QTRY_COMPARE(setup->peelInitState(), 0u);
        // The ribbon error is still set. Opening the head lifts the block all the same, and the
        // setup goes on at the peel path.
        QVERIFY(set(PropertyNames::HeadOpenError, "true"));
        QTRY_COMPARE(setup->peelInitState(), setup->stateWaitingPeelPathSetup());
        QVERIFY(!setup->doErrorsBlockPeelAccessorySetup());
        QVERIFY(set(PropertyNames::RibbonStallError, "false"));
        QVERIFY(set(PropertyNames::HeadOpenError, "false"));
        // The reports of both errors being cleared must be through before the state is set by
        // hand, or a late one could change it again.
        application->WaitForPrinter();

        // Ready marks the path as done for these labels. Opening the head now leads to the
        // initialization and not back to the peel path.
        setup->setProperty("peelInitState", setup->stateReady());
        QVERIFY(set(PropertyNames::HeadOpenError, "true"));
        QTRY_COMPARE(setup->peelInitState(), setup->stateWaitingPeelInitialization());
    }

    /// The accessory gets ready for a mode, and the printer prints then. Only a peel module has
    /// labels to be threaded.
    void ModeWaitsWhileLabelsAreThreaded() {
        const auto hold = [this](const char *state) {
            return printer->Set(firmware, PropertyGroups::AccessoryProperties,
                                PropertyNames::AccessoryPreparingState, state);
        };
        // The same value that holds back the peel module further down must not keep the cutter
        // from getting its operation.
        QVERIFY(hold("0"));
        QVERIFY(Fit(1));
        const QString cut = Text(Action::Cut, 1, 0, false);
        QTRY_COMPARE(LastOperation(), cut);
        // The cutter reports its own state once it is ready. Waiting for that 3 keeps it from
        // overwriting the 0 set next.
        QVERIFY(printer->WaitFor(firmware, PropertyGroups::AccessoryProperties,
                                 PropertyNames::AccessoryPreparingState, "3")); // the cutter's
        QVERIFY(hold("0"));
        QVERIFY(Fit(2)); // as after a start of the screen
        QTRY_VERIFY(model->peelModuleEnabled->GetValue());
        WaitForQueue();
        // The module is known and the queue is empty, yet the cut is still the last operation: the
        // one for peeling is held back until the state becomes 4.
        QCOMPARE(LastOperation(), cut);
        QVERIFY(hold("4"));
        QTRY_COMPARE(LastOperation(), Text(Action::PeelWithManualNext, false));
    }

private:
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<PrinterAccessoryMode> model;
};

ZEKO_TEST_MAIN(QGuiApplication, PrinterAccessoryModeTest)
#include "PrinterAccessoryModeTest.moc"
