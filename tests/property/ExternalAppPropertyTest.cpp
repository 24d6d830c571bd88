#include "property/PropertyBinder.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

static const std::string general = PropertyGroups::General;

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

        QTest::newRow("printer") << "FirmwareDriver"
                                 << "DotsPerInch"
                                 << "success" << 300u << "DotsPerInch" << QStringList{"7"};
        QTest::newRow("unknown to the printer")
            << "FirmwareDriver"
            << "Wings"
            << "success" << 5u << "FirmwareDriver-Wings" << QStringList();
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
        std::shared_ptr<UInt32Property> sheets;
        OwnProperties(application.manager, general).Add(sheets, "Sheets", 4);
        if (outcome != "success")
            printer.SetOutcome(component.toStdString(), general, name.toStdString(),
                               outcome.toStdString());
        AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS(
            outcome == "silence" ? 20 : 3000);

        const PropertyBinder binder(application.manager, application.client,
                                    component.toStdString(), general);
        Bound<UInt32Property> member, other;
        binder.Bind(member, name.toStdString(), 5);
        binder.Bind(other, name.toStdString(), 6);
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
        const PropertyBinder firmware(application.manager, application.client,
                                      ComponentIdentifiers::FirmwareDriver, general);
        const auto received = [&](const std::string &name) {
            application.WaitForPrinter();
            return printer.Received(ComponentIdentifiers::FirmwareDriver, general, name);
        };
        firmware.Send(PropertyNames::FeedLabel, true);
        firmware.Send(PropertyNames::FeedLabel, true);
        firmware.Send(PropertyNames::UserPrintheadPressure, 80);
        firmware.Send(PropertyNames::PrinterNetworkIdentifier, "desk");
        QCOMPARE(received(PropertyNames::FeedLabel), QStringList({"true", "true"}));
        QCOMPARE(received(PropertyNames::UserPrintheadPressure), QStringList{"80"});
        QCOMPARE(received(PropertyNames::PrinterNetworkIdentifier), QStringList{"desk"});
    }

    void CommandsTakenBackAtOnceAreSent() {
        PrinterService printer;
        TestApplication application;
        const PropertyBinder firmware(application.manager, application.client,
                                      ComponentIdentifiers::FirmwareDriver, general);
        Bound<BoolProperty> feed;
        firmware.Bind(feed, PropertyNames::FeedLabel, false);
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
