/*
 * Checks where the value of a bound property is held: by the printer, by the application itself
 * or, when the one asked does not know it, by a local property with the row's default. The tests
 * tell these cases apart by the value, by the name of the property and by what the printer service
 * received. Send, in contrast, passes a value on without a bound member.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string general = PropertyGroups::General;

/// A model whose members the test binds.
struct Sample : PrinterModel {
    explicit Sample(const TestApplication &application)
        : PrinterModel(application.manager, application.client) {}
    using PrinterModel::Bind;
    using PrinterModel::Send;
};

class ExternalAppPropertyTest : public QObject {
    Q_OBJECT

private slots:
    void ValueIsHeldWhereItBelongs_data() {
        QTest::addColumn<QString>("component");
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("outcome");
        QTest::addColumn<uint>("value");
        QTest::addColumn<QString>("heldAs");
        QTest::addColumn<QStringList>("received");

        // The printer's 300 wins over the row's default of 5, and the write of 7 reaches it.
        QTest::newRow("printer") << "FirmwareDriver"
                                 << "DotsPerInch"
                                 << "success" << 300u << "DotsPerInch" << QStringList{"7"};
        // The default 5 is held locally, under a name prefixed with the component, and the write
        // stays there.
        QTest::newRow("unknown to the printer")
            << "FirmwareDriver"
            << "Wings"
            << "success" << 5u << "FirmwareDriver-Wings" << QStringList();
        // A printer that does not answer in time is treated like one that does not know the
        // property.
        QTest::newRow("silent printer")
            << "FirmwareDriver"
            << "DotsPerInch"
            << "silence" << 5u << "FirmwareDriver-DotsPerInch" << QStringList();
        QTest::newRow("application") << "PerMainAndApps"
                                     << "Sheets"
                                     << "success" << 4u << "Sheets" << QStringList();
        QTest::newRow("unknown to the application") << "PerMainAndApps"
                                                    << "Wings"
                                                    << "success" << 5u << "Wings" << QStringList();
    }

    void ValueIsHeldWhereItBelongs() {
        QFETCH(QString, component);
        QFETCH(QString, name);
        QFETCH(QString, outcome);
        PrinterService printer;
        TestApplication application;
        // Has to exist before the binding, which then finds 4 and does not fall back on the
        // default 5.
        OwnProperty(application.manager,
                    PropertyRow<UInt32Property>{"", general.c_str(), "Sheets", 4});
        if (outcome != "success")
            printer.SetOutcome(component.toStdString(), general, name.toStdString(),
                               outcome.toStdString());
        // The silence has to be waited out, so that row gets 20 ms; the others get 3000, so that a
        // slow answer is not taken for silence. The setting lives in a singleton and would last,
        // so it is set anew for every row.
        AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS(
            outcome == "silence" ? 20 : 3000);

        // The row takes bare character pointers, so the strings behind them need names that
        // outlive it.
        const std::string itsComponent = component.toStdString(), itsName = name.toStdString();
        const PropertyRow<UInt32Property> row{itsComponent.c_str(), general.c_str(),
                                              itsName.c_str(), 5};
        const Sample sample(application);
        // The second default, 6, must not replace the value: both bindings share one property, as
        // the write below shows.
        const auto member = sample.Bind(row), other = sample.Bind(row, 6);
        QTEST(member->GetValue(), "value");
        QTEST(QString::fromStdString(member->GetName()), "heldAs");

        member->SetValue(7);
        QCOMPARE(other->GetValue(), 7u);
        application.WaitForPrinter();
        QTEST(printer.Received(component.toStdString(), general, name.toStdString()), "received");
    }

    void ValuesAreSentAsText() {
        PrinterService printer;
        TestApplication application;
        const Sample firmware(application);
        const auto received = [&](const std::string &name) {
            application.WaitForPrinter();
            return printer.Received(ComponentIdentifiers::FirmwareDriver, general, name);
        };
        firmware.Send(FirmwareDriver::General::FeedLabel, true);
        // Sent again although the value is the same; it has to arrive twice.
        firmware.Send(FirmwareDriver::General::FeedLabel, true);
        firmware.Send(FirmwareDriver::General::UserPrintheadPressure, 80);
        firmware.Send(FirmwareDriver::General::PrinterNetworkIdentifier, "desk");
        QCOMPARE(received(PropertyNames::FeedLabel), QStringList({"true", "true"}));
        QCOMPARE(received(PropertyNames::UserPrintheadPressure), QStringList{"80"});
        QCOMPARE(received(PropertyNames::PrinterNetworkIdentifier), QStringList{"desk"});
    }

    void CommandsTakenBackAtOnceAreSent() {
        PrinterService printer;
        TestApplication application;
        // The model is a temporary; the bound property outlives it and still sends.
        const auto feed = Sample(application).Bind(FirmwareDriver::General::FeedLabel);
        // The value goes back to false within the callback for true. The printer must still
        // receive that one true, and no false.
        feed->AddCallback([](const auto &property) { property->SetValueFromString("false"); });
        feed->SetValue(true);
        application.WaitForPrinter();
        QCOMPARE(printer.Received(ComponentIdentifiers::FirmwareDriver, general,
                                  PropertyNames::FeedLabel),
                 QStringList{"true"});
    }
};

ZEKO_TEST_MAIN(QCoreApplication, ExternalAppPropertyTest)
#include "ExternalAppPropertyTest.moc"
