/*
 * Raises printer errors and checks the titles a message presenter then shows, in its message and
 * in its menu bar, until the cause ends or the user answers. A test starts the PrinterService
 * first and then a Screen, which connects queue, presenter and error properties. Since changes
 * arrive with a delay, most checks poll with QTRY macros.
 */
#include "host/screen/PrinterErrors.h"
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"

#include "messages/KQMessagePresenter.h"
#include "properties/Application.h"
#include "property/Mirror.h"
#include "property/PrinterModel.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

class PrinterErrorsTest : public QObject {
    Q_OBJECT

    /// What shows the printer's errors.
    struct Screen {
        // The order of these members matters: the presenter is built from the queue and from the
        // application's manager, so both must be declared before it.
        TestApplication application;
        std::shared_ptr<MessageQueue> messages = MessageQueue::Create();
        std::shared_ptr<KQMessagePresenter> presenter = MakeFacade<KQMessagePresenter>(
            messages, DisplayedErrorInterface::Create(application.manager), nullptr);

        Screen() {
            // The presenter observes the queue before any errors are connected to it, so it cannot
            // miss a message queued from then on.
            messages->RegisterObserver(presenter);
            AddPrinterErrors(application.manager, *messages);
        }
    };

private slots:
    // Answering a message does not end its error. After OK the open printhead moves to the menu
    // bar while "No Labels" takes the message. Closing the printhead empties the menu bar only,
    // and the second message goes without an answer once its property is "false".
    void MessageStaysAsLongAsItsCause() {
        PrinterService printer;
        const auto setNoLabels = [&](const char *isSet) {
            return printer.Set(ComponentIdentifiers::FirmwareDriver, PropertyGroups::Error,
                               PropertyNames::NoLabelsInstalled, isSet);
        };
        // Somebody opened the printhead before the screen started.
        QVERIFY(printer.Play("open-head"));
        const Screen screen;
        const auto &[application, messages, presenter] = screen;
        QTRY_COMPARE(presenter->GetTitle(), "Printhead Open");

        QVERIFY(setNoLabels("true"));
        presenter->forwardResponse(presenter->oKButton());
        QTRY_COMPARE(presenter->GetTitle(), "No Labels");
        QCOMPARE(presenter->GetMenuBarTitle(), "Printhead Open");

        QVERIFY(printer.Play("close-head"));
        QTRY_COMPARE(presenter->GetMenuBarTitle(), "");
        QVERIFY(presenter->MessageActive());
        QVERIFY(setNoLabels("false"));
        QTRY_VERIFY(!presenter->MessageActive());
    }

    // No error is raised here. One name is translated to the title of its message, and the other
    // comes back unchanged.
    void LoggedErrorsAreCalledLikeTheirMessages() {
        const PrinterService printer;
        const Screen screen;
        QCOMPARE(screen.presenter->titleOf("Head Open Error"), "Printhead Open");
        QCOMPARE(screen.presenter->titleOf("Print Job Error"), "Print Job Error");
    }

    void ScreenReportsLikePrinter_data() {
        QTest::addColumn<PropertyRow<BoolProperty>>("flag");
        QTest::addColumn<QString>("title");
        QTest::newRow("wrong key")
            << Application::AppMessaging::WirelessNetworkConfigError << "Wi-Fi Not Connected";
        QTest::newRow("no alignment now")
            << Application::Error::AutoAlignUserNotReady << "Printer Not Ready";
    }
    // Sets the flag through the application's manager instead of through the printer. Unlike an
    // open printhead, such an error leaves nothing in the menu bar after OK.
    void ScreenReportsLikePrinter() {
        QFETCH(PropertyRow<BoolProperty>, flag);
        QFETCH(QString, title);
        PrinterService printer({"--profile", "full"});
        const Screen screen;
        const auto &[application, messages, presenter] = screen;
        const auto error = OwnProperty(application.manager, flag);
        // The second time is told like the first.
        for (int i = 0; i < 2; ++i) {
            // Nothing in this loop sets the flag back to false, so the second round passes only if
            // the first has left it ready to report again.
            error->SetValue(true);
            QTRY_COMPARE(presenter->GetTitle(), title);
            presenter->forwardResponse(presenter->oKButton());
            QTRY_VERIFY(!presenter->MessageActive());
            QCOMPARE(presenter->GetMenuBarTitle(), "");
        }
    }
};

ZEKO_TEST_MAIN(QGuiApplication, PrinterErrorsTest)
#include "PrinterErrorsTest.moc"
