/*
 * Plays sequences of property changes to the label models and checks what they conclude and what
 * they send. Events are texts of the form name=value, which Play applies one by one to the
 * properties held by the manager. Results are read from the model, from a facade connected to it,
 * or from what the noting client recorded as sent. Each test creates a model before it plays
 * events, since an event whose property cannot be found ends the program.
 */
#include "media/HaldenMediaInterface.h"
#include "media/HaldenPrintPositionInterface.h"
#include "media/KQPrintPositionInterface.h"
#include "media/LabelSensorInterface.h"
#include "support/NotingClient.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

/// Reports of the printer and settings of the user, in their order: "HeadOpenError=true".
using Events = QStringList;

class LabelsTest : public QObject {
    Q_OBJECT

private slots:
    // Runs before every data row as well, so each row starts with a new manager and none of the
    // values set by the row before.
    void init() {
        manager = TestApplication::MakeManager();
        client = std::make_shared<NotingClient>(manager);
    }

    void NewRollIsToBeSetUp_data() {
        QTest::addColumn<Events>("events");
        QTest::addColumn<bool>("sensorAdjusted");
        QTest::addColumn<bool>("isSetUp");

        // The order of these events matters as much as their values: the rows differ in whether
        // the printhead closes at the end and in what was set before that.
        const QString in = "MediaTofSensorBlocked=true", out = "MediaTofSensorBlocked=false";
        const QString open = "HeadOpenError=true", close = "HeadOpenError=false";
        const QString manual = "PrinterOperationMode=4";
        QTest::newRow("no labels") << Events{} << false << false;
        QTest::newRow("manual") << Events{open, in, manual, close} << true << false;
        // Mode 1 is set before the roll goes in and mode 4 after it. The mode in force when the
        // printhead closes counts, so the result equals that of the plain manual row.
        QTest::newRow("manual, after the printhead was closed without any")
            << Events{"PrinterOperationMode=1", open, in, manual, close} << true << false;
        QTest::newRow("open") << Events{open, in} << false << false;
        QTest::newRow("smart") << Events{open, in, "PrinterOperationMode=1", close} << true << true;
        QTest::newRow("smart, direct thermal")
            << Events{open, in, "PrinterOperationMode=7", close} << true << true;
        // Without the suspension these events would give true for both flags, as in the "smart"
        // row.
        QTest::newRow("suspended")
            << Events{open, in, "PrinterOperationMode=1", "MotionSuspended=true", close} << false
            << false;
        // The same events as in the "manual" row, but the user's setting makes the roll count as
        // set up.
        QTest::newRow("not wanted")
            << Events{"DoNotShowNewLabelRollDetected=true", open, in, manual, close} << true
            << true;
        // The two flags are independent: here the setup is done although the sensor was never
        // adjusted.
        QTest::newRow("none installed") << Events{"NoLabelsInstalled=true"} << false << true;
        QTest::newRow("taken out") << Events{in, "PrinterOperationMode=1", out} << false << false;
    }
    void NewRollIsToBeSetUp() {
        QFETCH(Events, events);
        const auto media = HaldenMediaInterface::Create(manager, client);
        Play(events);
        QTEST(media->mediaSensorAdjustmentDone->GetValue(), "sensorAdjusted");
        QTEST(media->walkthroughStepsDone->GetValue(), "isSetUp");
    }

    void SmartLabelsAreSetUpAtTheStart() {
        const auto before = HaldenMediaInterface::Create(manager, client);
        Play({"MediaTofSensorBlocked=true", "PrinterOperationMode=1"});
        // This second model is created after the events, so it has to work from values already
        // present instead of seeing them change.
        QVERIFY(HaldenMediaInterface::Create(manager, client)->walkthroughStepsDone->GetValue());
    }

    void LabelsRunFreeWithoutLeadingEdge_data() {
        QTest::addColumn<Events>("events");
        QTest::addColumn<bool>("runsFree");
        // Meets all conditions for running free. Each later row appends one event that overrides
        // an earlier value, such as roll type 0 followed by 2, so each row shows that a single
        // unmet condition is enough to prevent it.
        const Events free{"SubstrateMode=3", "HaldenLabelRollType=0",
                          "DetectLeadingEdgeEnabled=false"};
        QTest::newRow("continuous") << free << true;
        QTest::newRow("smart") << free + Events{"SubstrateMode=2"} << false;
        QTest::newRow("gap") << free + Events{"HaldenLabelRollType=2"} << false;
        QTest::newRow("detected") << free + Events{"DetectLeadingEdgeEnabled=true"} << false;
    }
    void LabelsRunFreeWithoutLeadingEdge() {
        QFETCH(Events, events);
        const auto media = HaldenMediaInterface::Create(manager, client);
        Play(events);
        QTEST(media->continuousMediaFreeRun->GetValue(), "runsFree");
    }

    void SensorMovesOneWayAtATime() {
        const QString sent =
            "FirmwareDriver/PrintOperations/HaldenMediaSensorPositioningAdjustment";
        const auto media = HaldenMediaInterface::Create(manager, client);
        media->MoveMediaSensor(-5);
        QCOMPARE(client->Sent(sent), "-5");
        // With 7 in the property, the following move by 9 must not be sent, so the client still
        // holds the -5 from the first move.
        Play({"HaldenMediaSensorPositioningAdjustment=7"});
        media->MoveMediaSensor(9);
        QCOMPARE(client->Sent(sent), "-5");
    }

    void PrintPositionFollowsLabels_data() {
        QTest::addColumn<Events>("labels");
        // The offset and limit columns hold names of properties, not values: they tell which
        // property the facade has to follow for these labels.
        QTest::addColumn<QString>("offset");
        QTest::addColumn<QString>("limit");
        QTest::addColumn<int>("xLimit");
        const QString general = "UserYOffsetInMils", generalMax = "UserYOffsetMaxInMils";
        const QString label = "UserLabelYPositionOffsetInMils";
        const QString labelMax = "MaximumUserLabelYPositionOffsetInMils";
        QTest::newRow("manual") << Events{"SubstrateIsContinuous=false", "SubstrateMode=3"} << label
                                << labelMax << 400;
        // Offset and limit are chosen separately. Continuous manual labels take the general offset
        // but keep the limit for labels.
        QTest::newRow("manual, continuous")
            << Events{"SubstrateMode=3"} << general << labelMax << 400;
        // Starts as manual and ends in mode 2, so the facade must change over to other properties
        // while it is connected.
        QTest::newRow("smart") << Events{"SubstrateMode=3", "SubstrateIsContinuous=false",
                                         "SubstrateMode=2"}
                               << general << generalMax << 330;
        QTest::newRow("smart, by sensor alone")
            << Events{"SubstrateMode=2", "SubstrateIsContinuous=false",
                      "ApplyOnlyMediaSensorRegistration=true"}
            << label << generalMax << 330;
    }
    void PrintPositionFollowsLabels() {
        QFETCH(Events, labels);
        QFETCH(QString, offset);
        QFETCH(QString, limit);
        const auto facade = MakeFacade<KQPrintPositionInterface>();
        KQPrintPositionInterface::ConnectModel(
            facade, HaldenPrintPositionInterface::Create(manager, client));
        Play(labels);
        QTEST(facade->userXOffsetMaxInMils(), "xLimit");

        // Created after the labels are played, so signals from choosing the properties are not
        // counted. After that, the reported 50 and the 60 set through the facade must each signal
        // exactly once.
        const QSignalSpy changes(facade.get(), &KQPrintPositionInterface::userYOffsetInMilsChanged);
        Play({offset + "=50"});
        QCOMPARE(changes.size(), 1);
        QCOMPARE(facade->getUserYOffsetInMils(), 50);
        facade->setUserYOffsetInMils(60);
        QCOMPARE(changes.size(), 2);
        QCOMPARE(Find(offset)->ToString(), "60");
        Play({limit + "=210"});
        QCOMPARE(facade->getUserYOffsetMaxInMils(), 210);
    }

    void LabelsAreMeasuredAfterCalibration_data() {
        QTest::addColumn<Events>("events");
        QTest::addColumn<bool>("isMeasured");
        // A calibration appears as the invalid flag going up and coming down again. The "not yet"
        // row has only the first half and must not lead to a measurement.
        const Events detected{"MediaDetectionInvalid=true", "MediaDetectionInvalid=false"};
        const Events manual{"PrinterOperationMode=4"};
        QTest::newRow("detected") << manual + detected << true;
        QTest::newRow("not yet") << manual + Events{"MediaDetectionInvalid=true"} << false;
        QTest::newRow("smart") << Events{"PrinterOperationMode=2"} + detected << false;
        // The first calibration, in mode 2, uses up the request made by VerifyCalibration, so the
        // second one, in mode 4, measures nothing.
        QTest::newRow("used up by smart")
            << Events{"PrinterOperationMode=2"} + detected + manual + detected << false;
        QTest::newRow("opened") << manual + Events{"HeadOpenError=true"} + detected << false;
    }
    void LabelsAreMeasuredAfterCalibration() {
        QFETCH(Events, events);
        const QString measure =
            "FirmwareDriver/PrintOperations/PerformHaldenMediaDimensionCalibration";
        const auto sensor = LabelSensorInterface::Create(manager, client);
        // A complete calibration before VerifyCalibration must send nothing, which shows that the
        // measurement has to be requested first.
        Play({"MediaDetectionInvalid=true", "MediaDetectionInvalid=false"});
        QVERIFY(client->Sent(measure).isNull());
        sensor->VerifyCalibration();
        Play(events);
        QTEST(!client->Sent(measure).isNull(), "isMeasured");
    }

private:
    /// The property of that name, whichever group and component it has.
    std::shared_ptr<Property> Find(const QString &name) const {
        // Compares only the end of each name, so events can leave out a prefix. The first match in
        // the manager's order is returned.
        std::deque<std::shared_ptr<Property>> properties;
        manager->GetAllProperties(properties);
        for (const auto &property : properties)
            if (QString::fromStdString(property->GetName()).endsWith(name))
                return property;
        // Ends the program, so a misspelt event cannot pass unnoticed and no return value is
        // needed here.
        qFatal("%s", qPrintable(name));
    }

    // Splits at the first equals sign: "HeadOpenError=true" sets HeadOpenError from the text
    // "true". Passing text lets one list mix flags and numbers.
    void Play(const Events &events) const {
        for (const QString &event : events)
            Find(event.section('=', 0, 0))->SetValueFromString(event.section('=', 1).toStdString());
    }

    std::shared_ptr<PublishingPropertyManager> manager;
    std::shared_ptr<NotingClient> client;
};

ZEKO_TEST_MAIN(QCoreApplication, LabelsTest)

#include "LabelsTest.moc"
