/*
 * Drives the RFID facade against a simulated printer and checks both directions: what the printer
 * is sent, and what comes back into the facade's properties. The facade is bound to a model that
 * works through the application's manager and client. Requests run asynchronously, so tests watch
 * change signals, poll a property, or let WaitForPrinter settle the traffic before they look at
 * the printer's list of received settings. One printer, application and facade serve the whole
 * class, so a test that alters the printer affects those after it.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "rfid/KQRfidInterface.h"
#include "rfid/KQRfidRegionInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QDirIterator>

// Component and group that hold the recommended values and the setup result on the printer.
static const std::string firmware = ComponentIdentifiers::FirmwareDriver;
static const std::string encoder = PropertyGroups::RfidEncoderOperations;

class RfidInterfaceTest : public QObject {
    Q_OBJECT

    using Operation = std::function<void(KQRfidInterface &)>;

    /// What the printer recommends: each value another one.
    static QString Recommended(const QString &name) {
        static const QStringList values{"RfidRecommendedPrimaryAntennaNumber",
                                        "RfidRecommendedPrimaryTagOffsetMils",
                                        "RfidRecommendedPrimaryTxPower",
                                        "RfidRecommendedPrimaryRxPower",
                                        "RfidRecommendedSecondaryAntennaNumber",
                                        "RfidRecommendedSecondaryTagOffsetMils",
                                        "RfidRecommendedSecondaryTxPower",
                                        "RfidRecommendedSecondaryRxPower",
                                        "ManualRfidRecommendedPrimaryAntennaNumber",
                                        "ManualRfidRecommendedPrimaryTagOffsetMils",
                                        "ManualRfidRecommendedPrimaryTxPower",
                                        "ManualRfidRecommendedPrimaryRxPower",
                                        "ManualRfidRecommendedSecondaryAntennaNumber",
                                        "ManualRfidRecommendedSecondaryTagOffsetMils",
                                        "ManualRfidRecommendedSecondaryTxPower",
                                        "ManualRfidRecommendedSecondaryRxPower",
                                        "ManualRfidRecommendedMaxPowerStrength"};
        // Position in the list plus one: RfidRecommendedPrimaryTxPower gives 3 and the last name
        // 17. An unlisted name has index -1 and gives 0, which no listed name shares. Distinct
        // numbers reveal a reset that copies the wrong recommendation.
        return QString::number(values.indexOf(name) + 1);
    }

private slots:
    void initTestCase() {
        // The printer comes first and gets its recommendations before the application is created.
        printer = std::make_unique<PrinterService>(QStringList{"--profile", "full"});
        // Two prefixes, two places and four values make 16 names, such as
        // ManualRfidRecommendedSecondaryRxPower. The seventeenth does not follow this pattern and
        // is set separately below.
        for (const auto &prefix : {"", "Manual"})
            for (const auto &place : {"Primary", "Secondary"})
                for (const auto &value : {"AntennaNumber", "TagOffsetMils", "TxPower", "RxPower"}) {
                    const QString name = QString("%1RfidRecommended%2%3").arg(prefix, place, value);
                    QVERIFY(printer->Set(firmware, encoder, name.toStdString(),
                                         Recommended(name).toStdString()));
                }
        const std::string most = PropertyNames::ManualRfidRecommendedMaxPowerStrength;
        QVERIFY(printer->Set(firmware, encoder, most,
                             Recommended(QString::fromStdString(most)).toStdString()));
        application = std::make_unique<TestApplication>();
        facade = MakeFacade<KQRfidInterface>();
        KQRfidInterface::ConnectModel(
            facade, std::make_shared<RfidInterface>(application->manager, application->client));
    }
    // Goes against the order of creation: the facade's model was given the application's manager
    // and client, and the application talks to the printer.
    void cleanupTestCase() {
        facade.reset();
        application.reset();
        printer.reset();
    }

    /// Each memory keeps what was written, digit for digit, and the passwords stay there.
    void TagKeepsData() {
        struct Bank {
            const char *data;
            void (KQRfidInterface::*write)();
            void (KQRfidInterface::*read)();
            QString digits;
        };
        // Mixed case shows whether digits come back as written instead of being brought to one
        // case.
        const QString password = "0c0ffeE5";
        const auto done = [this](void (KQRfidInterface::*request)()) {
            // The spy must exist before the request starts, or the first change could be missed.
            // Two changes are the start and the end of processing; only then does the error code
            // belong to this request. A timeout gives false.
            QSignalSpy ended(facade.get(), &KQRfidInterface::processingRfidAdhocRequestChanged);
            (*facade.*request)();
            return QTest::qWaitFor([&] { return ended.size() == 2; }) &&
                   facade->rfidEncoderErrorCode() == 0;
        };
        // Lengths differ on purpose: 102 digits are 51 bytes, an odd number, 300 digits are 150
        // bytes, and each password has 8 digits, or 32 bits.
        for (const Bank &bank :
             {Bank{"rfidEPCData", &KQRfidInterface::rfidWriteEPCMemory,
                   &KQRfidInterface::rfidReadEPCMemory, QString(100, '0') + "aF"},
              Bank{"rfidUserData", &KQRfidInterface::rfidWriteUserMemory,
                   &KQRfidInterface::rfidReadUserMemory, QString("00fF").repeated(75)},
              Bank{"rfidAccessPwdData", &KQRfidInterface::rfidWriteAccessPassword,
                   &KQRfidInterface::rfidReadAccessPassword, password},
              Bank{"rfidKillPwdData", &KQRfidInterface::rfidWriteKillPassword,
                   &KQRfidInterface::rfidReadKillPassword, password}}) {
            facade->setProperty(bank.data, bank.digits);
            QVERIFY(done(bank.write));
            // Emptied so that the digits compared below can only come from the tag, not from what
            // was just written.
            facade->setProperty(bank.data, "");
            QVERIFY(done(bank.read));
            // Polls, because the data may arrive after the end of processing has been told.
            QTRY_COMPARE(facade->property(bank.data).toString(), bank.digits);
        }

        // Searches the whole test root, since a password that was archived like other properties
        // would show up in one of its files.
        QDirIterator files(InRoot(""), QDir::Files, QDirIterator::Subdirectories);
        while (files.hasNext()) {
            const QString file = files.next();
            QVERIFY2(!Read(file).contains(password.toLatin1()), qPrintable(file));
        }
    }

    void FeedingBringsNewTag() {
        const auto read = [this] {
            // Clearing first makes any text a new answer. If none comes in time, the result is an
            // empty string.
            facade->setProperty("rfidTIDData", "");
            facade->rfidReadTagID();
            return QTest::qWaitFor([this] { return !facade->rfidTIDData().isEmpty(); })
                       ? facade->rfidTIDData()
                       : QString();
        };
        const QString first = read();
        QSignalSpy fed(facade.get(), &KQRfidInterface::feedCutInProgressChanged);
        facade->moveToNextLabel();
        QTRY_COMPARE(fed.size(), 2);
        const QString second = read();
        // Needed before the comparison: a failed read gives an empty string, which would also
        // differ from a real tag.
        QVERIFY(!first.isEmpty() && !second.isEmpty());
        QVERIFY(first != second);
    }

    void TagThatIsGoneIsUnknown() {
        QVERIFY(printer->Set("Simulator", "Rfid", "Tags", "0"));
        facade->rfidReadTagID();
        // The facade still held another tag's data before, so this text must come from the new
        // read.
        QTRY_COMPARE(facade->rfidTIDData(), "Unknown");
        // The printer is shared, so later tests need its tag back.
        QVERIFY(printer->Set("Simulator", "Rfid", "Tags", "1"));
    }

    /// The encoder applies what was written before, and stores what is in force.
    void PrinterReceivesOperationInOrder_data() {
        QTest::addColumn<Operation>("operation");
        QTest::addColumn<QStringList>("received");
        // Taking an Operation turns each lambda into the exact type of the column, which the row's
        // stream operator requires.
        const auto row = [](const char *name, const Operation &operation,
                            const QStringList &received) {
            QTest::newRow(name) << operation << received;
        };
        // Builds one expected line; RfidEncoderPrimaryAntennaTxPower from
        // RfidRecommendedPrimaryTxPower becomes "RfidEncoderPrimaryAntennaTxPower = 3".
        const auto from = [](const QString &setting, const QString &recommended) {
            return setting + " = " + Recommended(recommended);
        };
        // Expected from the resets for manual labels and without labels, but not from the one for
        // smart labels.
        const QStringList tag{"SubstrateRfidMediaTypeIsOnMetal = false",
                              "SubstrateRfidManualMediaTypeIsOnMetal = false",
                              "SubstrateRfidMediaTypeIsWriteOnce = false",
                              "SubstrateRfidManualMediaTypeIsWriteOnce = false",
                              "RfidEncoderManualOverrideEnabled = false"};
        const QStringList encoding{"RfidLabelRetryCount = 1", "RfidErrorPrintEnable = true",
                                   "RfidEncodingInReleaseMode = false",
                                   "VerifyWrittenEpcUserData = true"};
        // Expected only from the two resets that have labels; the encoding lines above belong to
        // all three.
        const QStringList flow{"RefreshRfidEncoderPrintFlow = true",
                               "ResetDefaultRfidEncodingAction = true"};
        // Goes with the resets for smart labels and without labels, whereas the maximum strength
        // below goes with manual labels and without labels.
        const QString invalidate = "InvalidateSmartRfidPowerVerification = true";
        const QString most = from("SubstrateRfidManualMaxRfFieldPowerStrength",
                                  "ManualRfidRecommendedMaxPowerStrength");

        // The value has to arrive before the command that applies it, and the command to store
        // comes last, as it keeps what is in force by then.
        row("power to write",
            [](KQRfidInterface &rfid) {
                rfid.setProperty("rfidTxPower", 7);
                rfid.rfidSetTxPower();
            },
            {"RfidEncoderPrimaryAntennaTxPower = 7", "SetUhfTxPowerLevel = true",
             "UhfStoreCurrentSetup = true"});
        // Unlike the write power, this one is applied without being stored.
        row("power to read",
            [](KQRfidInterface &rfid) {
                rfid.setProperty("rfidRxPower", 8);
                rfid.rfidSetRxPower();
            },
            {"RfidEncoderPrimaryAntennaRxPower = 8", "SetUhfRxPowerLevel = true"});
        // Choosing the antenna already in use must still send the full sequence.
        row("the present antenna",
            [](KQRfidInterface &rfid) {
                rfid.rfidSetActiveAntennaNumber(rfid.rfidAntennaPosition());
            },
            {"RfidEncoderPrimaryAntennaNumber = 2", "SetUhfPrimaryAntennaNumber = true",
             "UhfStoreCurrentSetup = true"});
        // The length must precede FeedLabel, and the zero must follow it, or the feed would run
        // with the wrong length.
        row("next label",
            [](KQRfidInterface &rfid) {
                rfid.moveToNextLabel();
                rfid.resetFeedLengthInMils();
            },
            {"FeedLengthInMils = 6125", "FeedLabel = true", "FeedLengthInMils = 0"});
        // The recommendations without the Manual prefix, so the numbers run from 1 to 8, primary
        // antenna first.
        row(
            "reset for smart labels",
            [](KQRfidInterface &rfid) { rfid.resetToTalvoDefaultsSmart(); },
            QStringList{
                from("RfidEncoderPrimaryAntennaNumber", "RfidRecommendedPrimaryAntennaNumber"),
                from("RfidEncoderPrimaryAntennaTagOffset", "RfidRecommendedPrimaryTagOffsetMils"),
                from("RfidEncoderPrimaryAntennaTxPower", "RfidRecommendedPrimaryTxPower"),
                from("RfidEncoderPrimaryAntennaRxPower", "RfidRecommendedPrimaryRxPower"),
                from("RfidEncoderSecondaryAntennaNumber", "RfidRecommendedSecondaryAntennaNumber"),
                from("RfidEncoderSecondaryAntennaTagOffset",
                     "RfidRecommendedSecondaryTagOffsetMils"),
                from("RfidEncoderSecondaryAntennaTxPower", "RfidRecommendedSecondaryTxPower"),
                from("RfidEncoderSecondaryAntennaRxPower", "RfidRecommendedSecondaryRxPower"),
                invalidate} +
                encoding + flow);
        // Takes the Manual recommendations, 9 to 17. The tag settings stand between the primary
        // antenna's number and its offset, and no power verification is invalidated.
        row(
            "reset for manual labels",
            [](KQRfidInterface &rfid) { rfid.resetToTalvoDefaultsManual(); },
            QStringList{from("RfidEncoderPrimaryAntennaNumber",
                             "ManualRfidRecommendedPrimaryAntennaNumber")} +
                tag +
                QStringList{
                    from("RfidEncoderPrimaryAntennaTagOffset",
                         "ManualRfidRecommendedPrimaryTagOffsetMils"),
                    from("RfidEncoderPrimaryAntennaTxPower", "ManualRfidRecommendedPrimaryTxPower"),
                    from("RfidEncoderPrimaryAntennaRxPower", "ManualRfidRecommendedPrimaryRxPower"),
                    from("RfidEncoderSecondaryAntennaNumber",
                         "ManualRfidRecommendedSecondaryAntennaNumber"),
                    from("RfidEncoderSecondaryAntennaTagOffset",
                         "ManualRfidRecommendedSecondaryTagOffsetMils"),
                    from("RfidEncoderSecondaryAntennaTxPower",
                         "ManualRfidRecommendedSecondaryTxPower"),
                    from("RfidEncoderSecondaryAntennaRxPower",
                         "ManualRfidRecommendedSecondaryRxPower"),
                    most} +
                encoding + flow);
        // Sends no antenna settings, since these depend on the kind of label.
        row(
            "reset without labels",
            [](KQRfidInterface &rfid) { rfid.resetToTalvoDefaultsNoLabel(); },
            QStringList{invalidate} + tag + QStringList{most} + encoding);
        row("region",
            [this](KQRfidInterface &) {
                const auto region = MakeFacade<KQRfidRegionInterface>();
                KQRfidRegionInterface::ConnectModel(
                    region, std::make_shared<RfidRegionInterface>(application->manager,
                                                                  application->client));
                // The largest unsigned value must reach the printer as it is, not as -1.
                region->setRfidUhfRegion(4294967295);
                region->refreshRfidUhfRegion();
                // Its answer would take back what is set meanwhile.
                application->WaitForPrinter();
                // Waits for the answer itself, as sending the request is not enough. On failure
                // QVERIFY leaves only this lambda, so the calling test goes on to its comparison.
                QVERIFY(printer->WaitFor(firmware, encoder, PropertyNames::RfidGetSetupInfoResult,
                                         "1"));
            },
            {"RfidUhfRegion = 4294967295", "SetUhfRegion = true", "UhfStoreCurrentSetup = true",
             "UhfGetSetupInfo = true"});
    }
    void PrinterReceivesOperationInOrder() {
        QFETCH(Operation, operation);
        // Traffic left from earlier tests must settle first, or its settings would be counted as
        // this operation's.
        application->WaitForPrinter();
        const auto earlier = printer->Sets().size();
        operation(*facade);
        application->WaitForPrinter();
        QStringList received;
        // Drops the first two parts between slashes and keeps the rest, such as "FeedLabel =
        // true".
        for (const QString &set : printer->Sets().mid(earlier))
            received += set.section('/', 2);
        QTEST(received, "received");
    }

    /// The screen was killed during a test of another antenna.
    void NextStartGivesAntennaBack() {
        const uint antenna = facade->rfidAntennaPosition();
        facade->noteAntenna();
        facade->rfidSetActiveAntennaNumber(antenna + 1);
        // The second note, made while the other antenna is active, must not replace the first, or
        // the wrong antenna would be given back.
        facade->noteAntenna();
        for (const bool isFirst : {true, false}) {
            application->WaitForPrinter();
            const auto earlier = printer->Sets().size();
            // A further model on the same manager stands for the restart, as its constructor is
            // what restores the antenna.
            const RfidInterface nextStart(application->manager, application->client);
            application->WaitForPrinter();
            // Three settings match the sequence for choosing an antenna: number, apply, store. The
            // second start must send nothing, because the note is used up.
            QCOMPARE(printer->Sets().size() - earlier, isFirst ? 3 : 0);
        }
        QCOMPARE(facade->rfidAntennaPosition(), antenna);
    }

    void ErrorCodesHaveTexts_data() {
        QTest::addColumn<uint>("code");
        QTest::addColumn<QString>("text");
        QTest::newRow("none") << 0u << "No Error";
        // A code without a text of its own is shown as a number, and as unsigned: the largest one
        // must not appear as -1.
        QTest::newRow("unknown") << 11u << "Unknown Error: 11";
        QTest::newRow("antenna") << 97u << "Antenna connection error";
        QTest::newRow("last") << 5002u << "Previous tag still detected";
        QTest::newRow("large") << 4294967295u << "Unknown Error: 4294967295";
    }
    void ErrorCodesHaveTexts() {
        QFETCH(uint, code);
        QTEST(facade->getRfidErrorMessage(code), "text");
    }

    void UnboundFacadeDoesNothing() {
        // ConnectModel is not called here, so properties and requests that need a model must be
        // ignored without a signal or a crash.
        KQRfidInterface unbound;
        QSignalSpy told(&unbound, &KQRfidInterface::rfidLabelRetryCountChanged);
        unbound.setProperty("rfidLabelRetryCount", 3);
        unbound.rfidReadEPCMemory();
        unbound.rfidSetActiveAntennaNumber(1);
        QVERIFY(told.isEmpty());
        QCOMPARE(unbound.rfidEPCData(), " ");

        QSignalSpy shown(&unbound, &KQRfidInterface::markBadTagsInfoActiveChanged);
        // This flag works without a model and is told only when it changes, so setting it twice
        // gives one signal.
        for (int i = 0; i < 2; ++i)
            unbound.setProperty("markBadTagsInfoActive", true);
        QCOMPARE(shown.size(), 1);
    }

private:
    // Declared in order of creation, so that destruction without cleanupTestCase would also run
    // from the facade back to the printer.
    std::unique_ptr<PrinterService> printer;
    std::unique_ptr<TestApplication> application;
    std::shared_ptr<KQRfidInterface> facade;
};

ZEKO_TEST_MAIN(QGuiApplication, RfidInterfaceTest)
#include "RfidInterfaceTest.moc"
