/*
 * Checks the macros that mirror a model's bound properties as Qt properties of a facade. A small
 * model and facade serve as samples: a page writes to the facade, the model passes the value on,
 * and changes come back as signals. The tests cover the time before a model is connected, the
 * exchange of models, the end of the facade, and models bound on another thread while a page
 * reads.
 */
#include "property/Mirror.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "core/Rows.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQmlContext>
#include <QQmlEngine>
#include <QQmlExpression>

/// One member of each kind.
struct Sample : PrinterModel {
    explicit Sample(const std::shared_ptr<PropertyManager> &manager,
                    const std::shared_ptr<VOXLServerAgent> &client = nullptr)
        : PrinterModel(manager, client) {}

    Bound<UInt32Property> pressure =
        Bind(FirmwareDriver::General::UserPrintheadPressure.Needs(Always));
    // Writing this one changes it locally: the "local" row expects the printer to receive nothing.
    Bound<UInt32Property> absent = Bind(FirmwareDriver::General::RecommendedPrintheadPressure);
    Bound<StringProperty> name = Bind(FirmwareDriver::General::PrinterNetworkIdentifier);
    Bound<BoolProperty> missing; ///< this model does not hold it
    // The facade mirrors this as uint, so 21.9 is read as 21.
    Bound<DoubleProperty> temperature =
        Bind(Application::PollingList::ThermistorAmbientTemperature, 21.9);
    Bound<TriggerProperty> request = Bind(Application::AppGeneral::JumpToHomeScreen);
};

// The order of the mirror lines, not that of the model's members, is the order in which a new
// binding tells the values. The " " after name is what the page reads while there is no model. The
// watch raises pressed after pressureChanged when the pressure changes, but not on binding.
class KQSample : public QObject {
    Q_OBJECT
    KQ_MODEL(KQSample, Sample)
    KQ_MIRROR(QString, name, name, " ")
    KQ_MIRROR(uint, pressure, pressure)
    KQ_MIRROR(uint, absent, absent)
    KQ_MIRROR(bool, missing, missing)
    KQ_MIRROR(uint, temperature, temperature)
    KQ_MIRROR(bool, request, request)
    KQ_WATCH(pressure, pressed)

public:
    using QObject::QObject;

signals:
    void pressed();
};

class MirrorTest : public QObject {
    Q_OBJECT

private slots:
    void PageReadsDefaultsWithoutModel() {
        KQSample facade;
        const QSignalSpy told(&facade, &KQSample::pressureChanged);
        // Without a model the write is dropped: the value stays at 0 and nothing is signalled.
        facade.setProperty("pressure", 80);
        QCOMPARE(facade.pressure(), 0u);
        QCOMPARE(facade.name(), " ");
        QCOMPARE(told.size(), 0);
    }

    void BindingTellsEachMemberOnceInOrder() {
        const auto facade = MakeFacade<KQSample>();
        QVariantList told;
        const auto tell = [&](const QVariant &value) { told += value; };
        connect(facade.get(), &KQSample::pressureChanged, tell);
        connect(facade.get(), &KQSample::nameChanged, tell);
        connect(facade.get(), &KQSample::missingChanged, tell);
        connect(facade.get(), &KQSample::temperatureChanged, tell);
        connect(facade.get(), &KQSample::pressed, [&] { told += "pressed"; });

        const auto model = std::make_shared<Sample>(TestApplication::MakeManager());
        KQSample::ConnectModel(facade, model);
        // Name comes before pressure although its signal was connected second. The missing member
        // tells nothing, and pressed is not raised by binding.
        QCOMPARE(told, QVariantList({"NOT-SET", 60u, 21u}));
        model->pressure->SetValue(80);
        QCOMPARE(told, QVariantList({"NOT-SET", 60u, 21u, 80u, "pressed"}));

        // With another model, the former one tells the value that now holds.
        KQSample::ConnectModel(facade, std::make_shared<Sample>(TestApplication::MakeManager()));
        told.clear();
        // The former model is set to 40, but the facade reads from the present one, which has a
        // manager of its own and still holds 60.
        model->pressure->SetValue(40);
        QCOMPARE(told, QVariantList({60u, "pressed"}));
    }

    void PageSetsValue_data() {
        QTest::addColumn<QString>("property");
        QTest::addColumn<QString>("printerName");
        QTest::addColumn<QVariant>("value");
        QTest::addColumn<QVariantList>("signalled");
        QTest::addColumn<QStringList>("received");

        const QString town = "Żółć 漢";
        // A new value is signalled twice, an equal one (next row) once: the write is answered even
        // if nothing changed, and the printer is sent the value in both cases.
        QTest::newRow("new") << "pressure"
                             << "UserPrintheadPressure" << QVariant(80u) << QVariantList{80u, 80u}
                             << QStringList{"80"};
        QTest::newRow("equal") << "pressure"
                               << "UserPrintheadPressure" << QVariant(60u) << QVariantList{60u}
                               << QStringList{"60"};
        QTest::newRow("text") << "name"
                              << "PrinterNetworkIdentifier" << QVariant(town)
                              << QVariantList{town, town} << QStringList{town};
        QTest::newRow("local") << "absent"
                               << "RecommendedPrintheadPressure" << QVariant(80u)
                               << QVariantList{80u, 80u} << QStringList();
        QTest::newRow("missing") << "missing"
                                 << "" << QVariant(true) << QVariantList() << QStringList();
        // The request belongs to the application, not to the printer, so nothing is received.
        QTest::newRow("request") << "request"
                                 << "JumpToHomeScreen" << QVariant(true)
                                 << QVariantList{false, true} << QStringList();
    }

    void PageSetsValue() {
        QFETCH(QString, property);
        QFETCH(QString, printerName);
        QFETCH(QVariant, value);
        QFETCH(QVariantList, signalled);
        QFETCH(QStringList, received);
        PrinterService printer;
        TestApplication application;
        const auto facade = MakeFacade<KQSample>();
        KQSample::ConnectModel(facade,
                               std::make_shared<Sample>(application.manager, application.client));
        // Found by name and written through the meta object, so that one test serves members of
        // different types.
        const QMetaProperty mirrored = facade->metaObject()->property(
            facade->metaObject()->indexOfProperty(property.toLatin1()));

        QSignalSpy told(facade.get(), mirrored.notifySignal());
        QVERIFY(mirrored.write(facade.get(), value));
        QVariantList values;
        for (const auto &arguments : told)
            values += arguments;
        QCOMPARE(values, signalled);

        // Needed for the rows that expect nothing as well: a value sent by mistake must have time
        // to arrive.
        application.WaitForPrinter();
        QCOMPARE(printer.Received(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                                  printerName.toStdString()),
                 received);
    }

    void PrinterChangesValue() {
        PrinterService printer;
        TestApplication application;
        const auto facade = MakeFacade<KQSample>();
        KQSample::ConnectModel(facade,
                               std::make_shared<Sample>(application.manager, application.client));
        QList<uint> told;
        connect(facade.get(), &KQSample::pressureChanged, this, [&](uint value) { told += value; });
        printer.Set(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                    PropertyNames::UserPrintheadPressure, "40");
        QTRY_COMPARE(told, QList<uint>{40});
        QCOMPARE(facade->pressure(), 40u);
    }

    void ModelOutlivesFacade() {
        const auto model = std::make_shared<Sample>(TestApplication::MakeManager());
        auto facade = MakeFacade<KQSample>();
        KQSample::ConnectModel(facade, model);
        QSignalSpy ended(facade.get(), &QObject::destroyed);
        // The test's pointer has to be the last one: connecting may not keep the facade alive, and
        // the model's later change must not reach the dead one.
        facade.reset();
        QCOMPARE(ended.size(), 1);
        model->pressure->SetValue(80);
    }

    void PageReadsWhileModelsAreBound() {
        const auto manager = TestApplication::MakeManager();
        const auto facade = MakeFacade<KQSample>();
        QQmlEngine engine;
        engine.rootContext()->setContextProperty("KQSample", facade.get());
        QQmlExpression name(engine.rootContext(), nullptr, "KQSample.name + KQSample.pressure");
        // Without this the expression would not emit valueChanged; the first evaluation then
        // records which properties it depends on.
        name.setNotifyOnValueChanged(true);
        name.evaluate();
        QString shown;
        connect(&name, &QQmlExpression::valueChanged, [&] { shown = name.evaluate().toString(); });

        std::thread connection([&] {
            // The models share one manager and so the same properties. The last pressure is 100,
            // hence "printer100" as the final text.
            for (unsigned pressure = 0; pressure <= 100; ++pressure) {
                const auto model = std::make_shared<Sample>(manager);
                KQSample::ConnectModel(facade, model);
                model->name->SetValue("printer");
                model->pressure->SetValue(pressure);
            }
        });
        // Polling runs the event loop, so that changes made on the other thread can reach the
        // expression meanwhile.
        QTRY_COMPARE(shown, "printer100");
        connection.join();
    }
};

ZEKO_TEST_MAIN(QGuiApplication, MirrorTest)
#include "MirrorTest.moc"
