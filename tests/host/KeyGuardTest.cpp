/*
 * Sends keys and taps to a small QML page and reads from its input's text and from its log which
 * of them a KeyGuard has let through. One group of tests puts a message on the presenter first,
 * the other repeats Enter or Tab. For each test and data row, init builds presenter, guard and
 * page anew and cleanup takes the view down. The tests steer the guard by setting takesScans on
 * the page's root, or takesEveryEnter and answersMessage on its input.
 */
#include "host/screen/KeyGuard.h"

#include "property/Mirror.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQuickItem>
#include <QQuickView>

// An entry in the log is the text so far plus "enter ", and the text is never cleared: "a"
// confirmed twice reads "aenter aenter ". Tab calls accepted() too, so the log does not tell it
// from Enter.
static constexpr auto Page = R"(
import QtQuick
Item {
    id: root
    property string log: ""
    property bool takesScans: false
    width: 300; height: 300
    TextInput {
        property bool takesEveryEnter: false
        property bool answersMessage: false
        objectName: "input"
        focus: true
        onAccepted: {
            root.log += text + "enter ";
            // The page acts for longer than a scanner takes to send the next key.
            for (const end = Date.now() + 300; Date.now() < end;);
        }
        Keys.onTabPressed: accepted()
    }
})";

class KeyGuardTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        const auto manager = TestApplication::MakeManager();
        presenter = MakeFacade<KQMessagePresenter>(
            MessageQueue::Create(), DisplayedErrorInterface::Create(manager), nullptr);
        view = std::make_unique<QQuickView>();
        new KeyGuard(view.get(), presenter);
        QQmlComponent page(view->engine());
        page.setData(Page, {});
        view->setContent({}, &page, page.create());
        input = view->rootObject()->findChild<QQuickItem *>("input");
        view->show();
        view->requestActivate();
        // The input gets active focus only once its window has it. Keys sent sooner would be lost
        // and look as if the guard had held them back.
        QVERIFY(QTest::qWaitForWindowActive(view.get()));
    }

    // The view goes while the presenter it was set up with is still alive; init replaces the
    // presenter only after that.
    void cleanup() { view.reset(); }

    // A has begun a scan before the message comes, so B and Return may still finish it, which logs
    // "abenter ". C follows that Return and is dropped for good, not kept for later: after the
    // answer, D makes the text "abd" and not "abcd".
    void NothingReachesThePageBehindAMessage() {
        QTest::keyClick(view.get(), Qt::Key_A);
        KQPopupMessage question;
        presenter->addMessageToQueue(&question);
        // The rest of a scan
        QTest::keyClick(view.get(), Qt::Key_B);
        QTest::keyClick(view.get(), Qt::Key_Return);
        // The next one
        QTest::keyClick(view.get(), Qt::Key_C);

        presenter->forwardResponse("OK");
        QTest::keyClick(view.get(), Qt::Key_D);
        QCOMPARE(input->property("text"), "abd");
        QCOMPARE(Log(), "abenter ");
    }

    void ScansGoOnBehindAMessage() {
        view->rootObject()->setProperty("takesScans", true);
        KQPopupMessage message;
        presenter->addMessageToQueue(&message);
        // The first Return has no code in front of it and must leave no trace, else the log would
        // start with "enter ". A and the second Return form a scan and pass.
        for (const Qt::Key key : {Qt::Key_Return, Qt::Key_A, Qt::Key_Return})
            QTest::keyClick(view.get(), key);
        QCOMPARE(Log(), "aenter ");
        // Confirms the copies, which no scan fills in.
        input->setProperty("takesEveryEnter", true);
        QTest::keyClick(view.get(), Qt::Key_Return);
        QCOMPARE(Log(), "aenter aenter ");
    }

    /// Whose entry was refused goes on typing, but not before the message can be seen.
    void RefusedFieldKeepsItsKeys() {
        input->setProperty("answersMessage", true);
        KQPopupMessage refusal;
        presenter->addMessageToQueue(&refusal);
        QTest::keyClick(view.get(), Qt::Key_A);
        QCOMPARE(input->property("text"), "");
        // Sends one B per round and stops at the first that arrives. The text is then exactly "b",
        // which also shows that the A from before was dropped and not delayed.
        QVERIFY(QTest::qWaitFor([&] {
            QTest::keyClick(view.get(), Qt::Key_B);
            return input->property("text") == "b";
        }));
    }

    /// Else the next codes would replace the refused one, and fill in the wrong fields.
    void ScanAnswersNoRefusal() {
        view->rootObject()->setProperty("takesScans", true);
        input->setProperty("answersMessage", true);
        KQPopupMessage refusal;
        presenter->addMessageToQueue(&refusal);
        // Proves that a lone Return gets through by now and logs "enter ". The code sent next is
        // therefore held back for being a scan, not for coming too early.
        QVERIFY(TakesEnterAfterAPause());
        QTest::keyClick(view.get(), Qt::Key_A);
        QTest::keyClick(view.get(), Qt::Key_Return);
        QCOMPARE(Log(), "enter ");
    }

    void HeldKeyCountsOnce_data() {
        QTest::addColumn<Qt::Key>("key");
        QTest::newRow("Enter") << Qt::Key_Return;
        QTest::newRow("Tab") << Qt::Key_Tab;
    }
    void HeldKeyCountsOnce() {
        QFETCH(Qt::Key, key);
        // One real press and two automatic repeats, with no release between them. They are sent as
        // events because keyClick cannot mark a key as repeated.
        for (const bool isRepeated : {false, true, true}) {
            QKeyEvent event(QEvent::KeyPress, key, {}, {}, isRepeated);
            QCoreApplication::sendEvent(view.get(), &event);
        }
        QCOMPARE(Log(), "enter ");
    }

    /// A space is a pause between two quick taps, "\n" an Enter on the screen by a slow finger.
    void SecondConfirmationIsTheSameOne_data() {
        QTest::addColumn<bool>("takesEveryEnter");
        QTest::addColumn<QString>("keys");
        QTest::addColumn<QString>("log");
        const auto row = [](const char *name, bool takesEveryEnter, const QString &keys,
                            const QString &log) {
            QTest::newRow(name) << takesEveryEnter << keys << log;
        };
        row("scanner with two", false, "\r\r", "enter ");
        row("scanner with Tab and Enter", false, "\t\r", "enter ");
        row("scanner with Enter and Tab", false, "\r\t", "enter ");
        row("scanner with two Tabs", false, "\t\t", "enter ");
        row("field that wants both", true, "\r\r", "enter enter ");
        // The first Return finds an empty field and logs "enter ". The A in between makes the
        // second one a new confirmation, "aenter ".
        row("code with two entries", false, "\ra\r", "enter aenter ");
        row("three quick taps", false, "\r \r \r", "enter ");
        // What counts is when the finger comes down, not when Enter arrives. Here it comes down
        // 150 ms after the last release, though its Enter follows 300 ms later still, and is
        // ignored. With two spaces it comes down after 300 ms and counts.
        row("two slow taps of a glove", false, "\n \n", "enter ");
        row("two taps with a look between", false, "\n  \n", "enter enter ");
    }
    void SecondConfirmationIsTheSameOne() {
        QFETCH(bool, takesEveryEnter);
        QFETCH(QString, keys);
        input->setProperty("takesEveryEnter", takesEveryEnter);
        for (const QChar key : keys)
            if (key == ' ')
                QTest::qWait(150);
            else if (key == '\n')
                TapEnter();
            else
                QTest::keyClick(view.get(), key.toLatin1());
        QTEST(Log(), "log");
        // Must come after the log is compared, as it adds an entry itself. It shows that ignoring
        // a repeat does not block later confirmations.
        QVERIFY(TakesEnterAfterAPause());
    }

private:
    // Holds the button down for 300 ms and sends Enter before letting go, so the guard sees the
    // press well ahead of the key that belongs to it.
    void TapEnter() {
        QTest::mousePress(view.get(), Qt::LeftButton);
        QTest::qWait(300);
        for (const auto type : {QEvent::KeyPress, QEvent::KeyRelease}) {
            QKeyEvent event(type, Qt::Key_Return, {});
            QCoreApplication::sendEvent(view.get(), &event);
        }
        QTest::mouseRelease(view.get(), Qt::LeftButton);
    }
    QString Log() const { return view->rootObject()->property("log").toString(); }
    // Waits 300 ms before each Return so that none passes for a quick repeat, and tries again
    // until the log grows or qWaitFor gives up. On success the log is longer than before.
    bool TakesEnterAfterAPause() const {
        const QString before = Log();
        return QTest::qWaitFor([&] {
            QTest::qWait(300);
            QTest::keyClick(view.get(), Qt::Key_Return);
            return Log() != before;
        });
    }

    std::shared_ptr<KQMessagePresenter> presenter;
    std::unique_ptr<QQuickView> view;
    // Belongs to the page in the view: init looks it up again, and after cleanup it must not be
    // used.
    QQuickItem *input = nullptr;
};

ZEKO_TEST_MAIN(QGuiApplication, KeyGuardTest)
#include "KeyGuardTest.moc"
