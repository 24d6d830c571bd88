/*
 * Checks that printhead power switched on by BorrowPower is switched off again when the next
 * PrintHeadInfoInterface is created, while power that was on beforehand stays on.
 */
#include "mechanics/PrintHeadInfoInterface.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

class PrintHeadInfoTest : public QObject {
    Q_OBJECT

private slots:
    void NextStartEndsOnlyBorrowedPower_data() {
        QTest::addColumn<bool>("wasOn");
        QTest::newRow("borrowed") << false;
        QTest::newRow("on before") << true;
    }
    void NextStartEndsOnlyBorrowedPower() {
        QFETCH(bool, wasOn);
        const PrinterService printer;
        const TestApplication application;
        const PrintHeadInfoInterface screen(application.manager, application.client);
        screen.gpioPrintHeadPower->SetValue(wasOn);
        screen.BorrowPower();
        QVERIFY(screen.gpioPrintHeadPower->GetValue());
        // Shares manager and client with the first screen, which still exists. In the "borrowed"
        // row the power goes from false to true and must be false again after this constructor.
        const PrintHeadInfoInterface nextStart(application.manager, application.client);
        QCOMPARE(nextStart.gpioPrintHeadPower->GetValue(), wasOn);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PrintHeadInfoTest)
#include "PrintHeadInfoTest.moc"
