/*
 * Follows a printer's error report to the message on the screen, and the user's answer back to the
 * error. AddError registers a string property for an error, and Report changes it, which moves the
 * state of its ErrorLink; the presenter then takes the message from the queue and mirrors it into
 * the displayed properties. Link states change within the call, but the shown error follows once
 * the event loop runs, hence plain checks on links and QTRY checks on titles. Popups go through
 * the same presenter and are shown at once.
 */
#include "PropertyGroups.h"
#include "messages/ErrorFormatter.h"
#include "messages/KQMessagePresenter.h"
#include "property/Mirror.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

/// An error as the host registers it.
struct Error {
    std::string name;
    std::uint8_t priority;
    std::string buttonType = ErrorFormatter::OKButton;
    // Takes over the name unless a title is given, and so has to be declared after it.
    std::string title = name;
};

class MessagePresenterTest : public QObject {
    Q_OBJECT

private slots:
    // Qt Test calls this before every test and data row, so no state or queue carries over.
    void init() {
        manager = TestApplication::MakeManager();
        errors = MessageQueue::Create();
        displayed = DisplayedErrorInterface::Create(manager);
        presenter = MakeFacade<KQMessagePresenter>(errors, displayed, nullptr);
        errors->RegisterObserver(presenter);
    }

    void ReportsBecomeStates_data() {
        QTest::addColumn<QString>("report");
        QTest::addColumn<QString>("state");
        QTest::addColumn<QStringList>("values");
        // The word before the first bar sets the state and the rest are values, so the closing bar
        // adds an empty one. In the next row Active comes without values and clears the earlier
        // ones.
        QTest::newRow("active") << "Active|12|"
                                << "active" << QStringList{"12", ""};
        QTest::newRow("without parameters") << "Active"
                                            << "active" << QStringList();
        QTest::newRow("response error") << "ResponseError|7"
                                        << "active" << QStringList{"7"};
        // From this row on the reports carry no values, and the one from the first report stays.
        QTest::newRow("reactivated") << "Reactivate"
                                     << "active" << QStringList{"old"};
        QTest::newRow("inactive") << "Inactive"
                                  << "inactive" << QStringList{"old"};
        QTest::newRow("answered") << "OK"
                                  << "answered" << QStringList{"old"};
        // Words are matched by case, and one that is not known, even an empty one, counts as an
        // answer.
        QTest::newRow("unknown word") << "active"
                                      << "answered" << QStringList{"old"};
        QTest::newRow("empty") << ""
                               << "answered" << QStringList{"old"};
    }
    void ReportsBecomeStates() {
        QFETCH(QString, report);
        const auto link = AddError({"HeadOpen", 5});
        Report("HeadOpen", "Active|old");
        Report("HeadOpen", report.toStdString());
        QTEST(QString(link->IsActive()      ? "active"
                      : link->IsInactive()  ? "inactive"
                      : link->HasResponse() ? "answered"
                                            : "none"),
              "state");
        QStringList values;
        for (const auto &value : link->GetParameterValues())
            values += QString::fromStdString(value);
        QTEST(values, "values");
    }

    void MostUrgentErrorIsShownAndAnswered() {
        AddError({"NoLabels", 5});
        const auto urgent = AddError({"HeadOpen", 9, ErrorFormatter::OKButtonWithResponse});
        QStringList severities;
        presenter->AddMessageSeverityCallback(
            [&](const std::string &severity) { severities += QString::fromStdString(severity); });

        Report("NoLabels", "Active|left");
        Report("HeadOpen", "Active|right");
        // Nothing has run the event loop since the reports, so no message is up yet. Once it runs,
        // priority 9 goes before 5. The single value fills the first placeholder, and the second
        // reads [No Data].
        QVERIFY(!presenter->MessageActive());
        QTRY_COMPARE(presenter->GetTitle(), "HeadOpen");
        QCOMPARE(presenter->GetUserMessage(), "Look right and [No Data]");
        QCOMPARE(displayed->body->GetValue(), "Look right and [No Data]");
        QVERIFY(displayed->okButtonActive->GetValue());

        // The dismissed error stays in the menu bar until the printer takes it back.
        presenter->forwardResponse("OK");
        QVERIFY(urgent->HasResponse());
        // The exclamation mark comes from the shortTitle that AddError sets, which tells the menu
        // bar's title from the message's own.
        QCOMPARE(presenter->GetMenuBarTitle(), "HeadOpen!");
        QTRY_COMPARE(presenter->GetTitle(), "NoLabels");
        Report("HeadOpen", "Inactive");
        QCOMPARE(presenter->GetMenuBarTitle(), "");

        Report("NoLabels", "Inactive");
        QTRY_VERIFY(!presenter->MessageActive());
        QCOMPARE(displayed->title->GetValue(), "");
        QVERIFY(!displayed->okButtonActive->GetValue());
        // Equal severities in a row are not merged, and the empty one ends the list when no error
        // is left.
        QCOMPARE(severities, QStringList({"Warning", "Warning", "Warning", ""}));
    }

    void MessageComesWhileThePrinterGoesOnReporting() {
        AddError({"HeadOpen", 5});
        QTimer reports;
        // A new value every 100 ms leaves no longer pause between reports. A presenter that began
        // its wait afresh at each one might never show anything.
        connect(&reports, &QTimer::timeout, this, [this, count = 0]() mutable {
            Report("HeadOpen", "Active|" + std::to_string(++count));
        });
        reports.start(100);
        QTRY_VERIFY(presenter->MessageActive());
    }

    void OneAnswerCountsForAllErrorsThatReadTheSame() {
        // The inks differ in name but share title, text, button and priority, so they read the
        // same. HeadOpen, at priority 4, must stay untouched by their answer.
        const auto color = AddError({"ColorInk", 5, ErrorFormatter::OKButton, "Ink"}),
                   black = AddError({"BlackInk", 5, ErrorFormatter::OKButton, "Ink"}),
                   other = AddError({"HeadOpen", 4});
        for (const char *name : {"ColorInk", "BlackInk", "HeadOpen"})
            Report(name, "Active");
        QTRY_COMPARE(presenter->GetTitle(), "Ink");
        presenter->forwardResponse("OK");
        QVERIFY(color->HasResponse() && black->HasResponse() && other->IsActive());

        // It is over, and comes again.
        Report("BlackInk", "Inactive");
        // The former answer no longer counts, so BlackInk goes before HeadOpen again, while
        // ColorInk stays answered.
        Report("BlackInk", "Active");
        QTRY_COMPARE(presenter->GetTitle(), "Ink");
    }

    void LightBarLearnsHowThingsStand_data() {
        QTest::addColumn<QString>("report");
        QTest::addColumn<QString>("severity");
        QTest::newRow("shown") << "Active"
                               << "Warning";
        // A dismissed error is not over and still sets the severity.
        QTest::newRow("put aside") << "OK"
                                   << "Warning";
        QTest::newRow("over since the last start") << "Inactive"
                                                   << "";
    }
    void LightBarLearnsHowThingsStand() {
        QFETCH(QString, report);
        QFETCH(QString, severity);
        QSignalSpy shown(presenter.get(), &KQMessagePresenter::messageChanged);
        AddError({"HeadOpen", 5});
        Report("HeadOpen", report.toStdString());
        // Only after the presenter has dealt with the report is the callback added, and it must
        // learn the present severity, once, without a further report.
        QVERIFY(shown.wait());
        QStringList severities;
        presenter->AddMessageSeverityCallback(
            [&](const std::string &severity) { severities += QString::fromStdString(severity); });
        QTRY_COMPARE(severities, QStringList{severity});
    }

    void DismissedErrorComesBackOrGoes() {
        AddError({"HeadOpen", 5});
        Report("HeadOpen", "OK");
        presenter->reactivateDismissedMessage();
        QTRY_COMPARE(presenter->GetTitle(), "HeadOpen");
        presenter->clearDismissedMessage();
        QCOMPARE(presenter->GetMenuBarIcon(), "");
        QTRY_VERIFY(!presenter->MessageActive());
    }

    void ErrorThatIsOverStaysOver() {
        const auto link = AddError({"HeadOpen", 5});
        Report("HeadOpen", "Active");
        QTRY_VERIFY(presenter->MessageActive());
        // Both taps come before the screen has read the printer's news.
        Report("HeadOpen", "Inactive");
        // The event loop does not run between these lines, so the presenter may still hold the
        // error as active. Neither the answer nor the reactivation may replace Inactive, which
        // only a new report from the printer can end.
        presenter->forwardResponse("OK");
        QVERIFY(link->IsInactive());
        link->ReactivateError();
        QVERIFY(link->IsInactive());
    }

    void PopupsWaitTheirTurn() {
        KQPopupMessage first, second;
        auto destroyed = std::make_unique<KQPopupMessage>();
        first.title = "first";
        second.title = "second";
        QStringList answers;
        connect(&first, &KQPopupMessage::userResponded, [&](const QString &answer) {
            // Queues the popup again from within its own answer, the first time only, as doing so
            // at each answer would never empty the queue.
            answers += answer;
            if (answers.size() == 1)
                presenter->addMessageToQueue(&first);
        });
        // The second call for first has no effect while it is already queued. The order is first,
        // then second because the one between is destroyed, then first once more through the
        // handler. After No nothing is left, as it would be if the double entry had counted.
        for (auto *popup : {&first, destroyed.get(), &second, &first})
            presenter->addMessageToQueue(popup);
        QCOMPARE(presenter->GetTitle(), "first");
        destroyed.reset();
        presenter->forwardResponse(presenter->oKButton());
        QCOMPARE(presenter->GetTitle(), "second");
        QCOMPARE(presenter->GetButtonType(), presenter->oKButton());
        presenter->forwardResponse(presenter->oKButton());
        QCOMPARE(presenter->GetTitle(), "first"); // asked again
        presenter->forwardResponse(presenter->noButton());
        QCOMPARE(answers, QStringList({"OK", "No"}));
        QVERIFY(!presenter->MessageActive());
    }

    void ErrorsComeFromAnyThread() {
        const auto link = AddError({"HeadOpen", 5});
        std::thread printer([&] {
            // Even counts report Active with the number and odd ones OK, so the state keeps
            // flipping while the other thread reads. The Inactive after the loop settles the
            // outcome.
            for (int count = 0; count < 1000; ++count)
                Report("HeadOpen", count % 2 ? "OK" : "Active|" + std::to_string(count));
            Report("HeadOpen", "Inactive");
        });
        for (int count = 0; count < 1000; ++count) {
            presenter->GetCurrentMessage();
            presenter->GetUserMessage();
        }
        // A std::thread must be joined before it goes out of scope, and only then is the last
        // report certain to have been made.
        printer.join();
        QTRY_VERIFY(!errors->GetCurrentMessage() && presenter->GetMenuBarTitle().isEmpty());
    }

private:
    std::shared_ptr<ErrorLink> AddError(const Error &error) {
        // The property is registered before the link is made, because the link gets only its name
        // and the manager.
        manager->RegisterProperty(std::make_shared<StringProperty>(
            "Inactive", error.name, error.name, PropertyGroups::PrinterError, ""));
        const auto link = ErrorLink::Create({.title = error.title,
                                             .baseMessage = "Look <Parameter> and <Parameter>",
                                             .remedy = "",
                                             .shortTitle = error.name + "!",
                                             .buttonType = error.buttonType,
                                             .iconType = ErrorFormatter::WarningIcon,
                                             .priority = error.priority,
                                             .propertyName = error.name,
                                             .extraText = ""},
                                            *manager);
        errors->AddErrorLink(link);
        return link;
    }

    void Report(const std::string &name, const std::string &text) {
        // The name must have gone through AddError first, as the result is used without a check.
        // The value is set on the calling thread.
        manager->GetProperty<StringProperty>(name, PropertyGroups::PrinterError)->SetValue(text);
    }

    std::shared_ptr<PublishingPropertyManager> manager;
    std::shared_ptr<MessageQueue> errors;
    std::shared_ptr<DisplayedErrorInterface> displayed;
    std::shared_ptr<KQMessagePresenter> presenter;
};

ZEKO_TEST_MAIN(QGuiApplication, MessagePresenterTest)
#include "MessagePresenterTest.moc"
