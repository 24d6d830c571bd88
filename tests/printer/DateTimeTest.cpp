/*
 * Checks the two facades for time. One takes a date from a script, as a page would give it, and
 * the test reads what the printer service received; the other shows two times that come from bound
 * properties, without a printer. Both are also used before a model is connected, which must do no
 * harm.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "printer/KQDateTime.h"
#include "printer/KQPrinterTimeInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QJSEngine>

class DateTimeTest : public QObject {
    Q_OBJECT

private slots:
    // Months count from 0 in the call and from 1 at the printer, so 11 becomes 12. The third
    // number is the weekday, with Sunday as 0, and is not sent. Numbers go out without leading
    // zeros.
    void PageSetsClock_data() {
        QTest::addColumn<QString>("arguments");
        QTest::addColumn<QString>("received");
        QTest::newRow("last second of a year") << "2024, 11, 2, 31, 23, 59, 59"
                                               << "31:12:2024:23:59:59";
        QTest::newRow("first second of a year") << "2025, 0, 3, 1, 0, 0, 0"
                                                << "1:1:2025:0:0:0";
    }
    void PageSetsClock() {
        QFETCH(QString, arguments);
        QFETCH(QString, received);
        const PrinterService printer;
        TestApplication application;
        const auto facade = MakeFacade<KQDateTime>();
        QJSEngine engine;
        // Without this the engine would own the object, which has no parent, and could delete it
        // while the shared pointer still holds it.
        QJSEngine::setObjectOwnership(facade.get(), QJSEngine::CppOwnership);
        engine.globalObject().setProperty("KQDateTime", engine.newQObject(facade.get()));
        const auto set = [&] {
            return engine.evaluate("KQDateTime.setDateTime(" + arguments + ")").isError();
        };
        // There is no model yet: the call must neither throw nor be kept for later, as the list at
        // the end has a single entry.
        QVERIFY(!set());

        KQDateTime::ConnectModel(
            facade, std::make_shared<DateTimeInterface>(application.manager, application.client));
        QVERIFY(!set());
        application.WaitForPrinter();
        QCOMPARE(printer.Received(ComponentIdentifiers::SystemManager, PropertyGroups::General,
                                  PropertyNames::SetSystemDateTime),
                 QStringList{received});
    }

    void ApplicationShowsItsOwnTimes() {
        const auto facade = MakeFacade<KQPrinterTimeInterface>();
        struct Times : PrinterTimeInterface {
            Times() : PrinterTimeInterface(TestApplication::MakeManager(), nullptr) {
                setTime = Bind(PropertyRow<StringProperty>{"Sample", "Times", "Set", "10:00"});
                getTime = Bind(PropertyRow<StringProperty>{"Sample", "Times", "Get", "10:01"});
            }
        };
        // Without a model the two times together are just two blanks.
        QCOMPARE(facade->setTime() + facade->getTime(), "  ");
        KQPrinterTimeInterface::ConnectModel(facade, std::make_shared<Times>());
        QCOMPARE(facade->setTime(), "10:00");
        QCOMPARE(facade->getTime(), "10:01");
    }
};

ZEKO_TEST_MAIN(QGuiApplication, DateTimeTest)
#include "DateTimeTest.moc"
