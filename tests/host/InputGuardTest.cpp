#include "host/screen/InputGuard.h"

#include "property/Mirror.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQuickView>

/// A page with a button that opens another page over it, as one finger finds them.
static constexpr auto Pages = R"(
import QtQuick
import QtQuick.Templates
Item {
    id: root
    property string log: ""
    property bool takesScans: false
    width: 300; height: 300
    AbstractButton {
        anchors.fill: parent
        focusPolicy: Qt.NoFocus
        onClicked: { root.log += "open "; page.visible = true }
    }
    MouseArea {
        id: page
        anchors.fill: parent
        visible: false
        AbstractButton { height: 100; width: 300; onClicked: { root.log += "close "; page.visible = false } }
        AbstractButton {
            objectName: "plus"
            y: 100; height: 100; width: 300
            focusPolicy: Qt.NoFocus
            onClicked: root.log += "plus "

            AbstractButton {
                property bool hasKeys: true
                x: 200; height: 100; width: 100
                onClicked: root.log += "key "
            }
        }
        AbstractButton {
            property string textToDisplay: "start"
            property bool isFinal: true
            y: 200; height: 100; width: 300
            onClicked: { root.log += textToDisplay + " "; textToDisplay = "stop" }
        }
    }
    TextInput {
        property bool takesEveryEnter: false
        objectName: "input"
        focus: true
        onAccepted: {
            root.log += text + "enter ";
            // The page acts for longer than a scanner takes to send the next key.
            for (const end = Date.now() + 300; Date.now() < end;);
        }
    }
})";

class InputGuardTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        const auto manager = TestApplication::MakeManager();
        presenter = MakeFacade<KQMessagePresenter>(
            MessageQueue::Create(), DisplayedErrorInterface::Create(manager), nullptr);
        view = std::make_unique<QQuickView>();
        new InputGuard(view.get(), presenter);
        QQmlComponent pages(view->engine());
        pages.setData(Pages, {});
        view->setContent({}, &pages, pages.create());
        view->show();
        view->requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(view.get()));
    }

    void cleanup() { view.reset(); }

    void SecondTapHitsNothingNew_data() {
        QTest::addColumn<int>("y");
        QTest::addColumn<int>("taps");
        QTest::addColumn<QString>("log");
        QTest::newRow("page that opened") << 50 << 1 << "open ";
        QTest::newRow("page behind") << 50 << 2 << "open close ";
        QTest::newRow("the same button") << 150 << 2 << "open plus plus ";
        QTest::newRow("button that says something else") << 250 << 2 << "open start ";
    }
    void SecondTapHitsNothingNew() {
        QFETCH(int, y);
        QFETCH(int, taps);
        while (taps--)
            QVERIFY(TapInTime(y));
        Tap(y);
        QTEST(Log(), "log");
    }

    /// A busy sign that comes and goes must not keep Back from working.
    void TapFarFromTheLastCountsAtOnce() {
        QVERIFY(TapInTime(50));
        Tap(150);
        QCOMPARE(Log(), "open plus ");
    }

    void OnlyKeysTakeAFurtherFinger_data() {
        QTest::addColumn<QPoint>("place");
        QTest::addColumn<bool>("isLater");
        QTest::addColumn<QString>("log");
        QTest::newRow("button") << QPoint(10, 50) << true << "open plus ";
        QTest::newRow("both at once") << QPoint(10, 50) << false << "open plus ";
        QTest::newRow("key") << QPoint(290, 150) << true << "open key plus ";
    }
    void OnlyKeysTakeAFurtherFinger() {
        QFETCH(QPoint, place);
        QFETCH(bool, isLater);
        QVERIFY(TapInTime(50));
        auto fingers = QTest::touchEvent(view.get(), screen.get(), false);
        fingers.press(0, {10, 150});
        if (isLater) {
            fingers.commit();
            fingers.stationary(0);
        }
        fingers.press(1, place).commit();
        fingers.stationary(0).release(1, place).commit();
        fingers.release(0, {10, 150}).commit();
        QTEST(Log(), "log");
        Tap(150);
        QVERIFY(Log().endsWith("plus plus "));
    }

    void SecondTapAnswersNoSecondMessage() {
        QVERIFY(TapInTime(150));
        presenter->forwardResponse("OK");
        Tap(150);
        QCOMPARE(Log(), "open ");
    }

    void WhatNothingTakesBackWaitsLonger_data() {
        QTest::addColumn<QPoint>("place");
        QTest::addColumn<QString>("log");
        QTest::newRow("key") << QPoint(290, 150) << "open key ";
        QTest::newRow("button") << QPoint(10, 250) << "open start ";
    }
    void WhatNothingTakesBackWaitsLonger() {
        QFETCH(QPoint, place);
        QVERIFY(TapInTime(place.y(), place.x()));
        QElapsedTimer timer;
        timer.start();
        QVERIFY(TapInTime(place.y(), place.x()));
        QTEST(Log(), "log");
        QVERIFY(timer.hasExpired(SlowSecondTap));
    }

    void MessageCanBeReadFirst() {
        QVERIFY(TapInTime(50));
        KQPopupMessage first, second;
        presenter->addMessageToQueue(&first);
        QElapsedTimer timer;
        timer.start();
        QVERIFY(TapInTime(50));
        QVERIFY(timer.hasExpired(SlowSecondTap));
        presenter->forwardResponse("Y");
        timer.start();
        presenter->addMessageToQueue(&second);
        QVERIFY(TapInTime(150));
        QVERIFY(timer.hasExpired(SlowSecondTap));
        presenter->forwardResponse("Y");
    }

    /// An error may come in place of the question that the finger is on its way to.
    void FingerAnswersTheMessageThatItWasMeantFor() {
        QVERIFY(TapInTime(50));
        KQPopupMessage first, second;
        first.title = "first";
        presenter->addMessageToQueue(&first);
        presenter->addMessageToQueue(&second);
        QVERIFY(TapInTime(150));
        const QString before = Log();
        QTest::touchEvent(view.get(), screen.get()).press(0, {10, 150});
        presenter->removeMessageFromQueue(&first);
        QTest::touchEvent(view.get(), screen.get()).release(0, {10, 150});
        Tap(150);
        QCOMPARE(Log(), before);
    }

    /// The printer takes its error back while the finger is on its way to "OK".
    void FingerMeantForAMessageHitsNothingBehindIt() {
        QVERIFY(TapInTime(50));
        KQPopupMessage error;
        presenter->addMessageToQueue(&error);
        presenter->removeMessageFromQueue(&error);
        QElapsedTimer timer;
        timer.start();
        QVERIFY(TapInTime(150));
        QVERIFY(timer.hasExpired(200));
    }

    void NothingReachesThePageBehindAMessage() {
        const auto *input = view->rootObject()->findChild<QQuickItem *>("input");
        const auto *plus = view->rootObject()->findChild<QQuickItem *>("plus");
        QVERIFY(TapInTime(150));
        QVERIFY(TapInTime(150));
        QTest::touchEvent(view.get(), screen.get()).press(0, {10, 150});
        QVERIFY(plus->property("pressed").toBool());
        QTest::keyClick(view.get(), Qt::Key_A);

        KQPopupMessage question;
        presenter->addMessageToQueue(&question);
        QVERIFY(!plus->property("pressed").toBool());
        QTest::touchEvent(view.get(), screen.get()).release(0, {10, 150});
        // The rest of a scan
        QTest::keyClick(view.get(), Qt::Key_B);
        QTest::keyClick(view.get(), Qt::Key_Return);
        // The next one
        QTest::keyClick(view.get(), Qt::Key_C);

        presenter->forwardResponse("OK");
        QTest::keyClick(view.get(), Qt::Key_D);
        QCOMPARE(input->property("text"), "abd");
        QCOMPARE(Log(), "open plus abenter ");
    }

    void ScansGoOnBehindAMessage() {
        view->rootObject()->setProperty("takesScans", true);
        KQPopupMessage message;
        presenter->addMessageToQueue(&message);
        for (const Qt::Key key : {Qt::Key_Return, Qt::Key_A, Qt::Key_Return})
            QTest::keyClick(view.get(), key);
        QCOMPARE(Log(), "aenter ");
    }

    /// Whose entry was refused goes on typing, but not before the message can be seen.
    void RefusedFieldKeepsItsKeys() {
        auto *input = view->rootObject()->findChild<QQuickItem *>("input");
        input->setProperty("text", "");
        input->setProperty("answersMessage", true);
        KQPopupMessage refusal;
        presenter->addMessageToQueue(&refusal);
        QTest::keyClick(view.get(), Qt::Key_A);
        QCOMPARE(input->property("text"), "");
        QVERIFY(QTest::qWaitFor([&] {
            QTest::keyClick(view.get(), Qt::Key_B);
            return input->property("text") == "b";
        }));
        presenter->forwardResponse("OK");
        input->setProperty("answersMessage", false);
    }

    /// Else the next codes would replace the refused one, and fill in the wrong fields.
    void ScanAnswersNoRefusal() {
        view->rootObject()->setProperty("takesScans", true);
        view->rootObject()->findChild<QQuickItem *>("input")->setProperty("answersMessage", true);
        KQPopupMessage refusal;
        presenter->addMessageToQueue(&refusal);
        const auto enterAlone = [&] {
            QTest::keyClick(view.get(), Qt::Key_Return);
            return !Log().isEmpty();
        };
        QVERIFY(QTest::qWaitFor(enterAlone));
        QTest::keyClick(view.get(), Qt::Key_A);
        QTest::keyClick(view.get(), Qt::Key_Return);
        QCOMPARE(Log(), "enter ");
    }

    void HeldEnterCountsOnce() {
        for (const bool isRepeated : {false, true, true}) {
            QKeyEvent event(QEvent::KeyPress, Qt::Key_Return, {}, "\r", isRepeated);
            QCoreApplication::sendEvent(view.get(), &event);
        }
        QCOMPARE(Log(), "enter ");
    }

    void SecondEnterIsTheSameOne_data() {
        QTest::addColumn<bool>("takesEveryEnter");
        QTest::addColumn<QString>("keys");
        QTest::addColumn<QString>("log");
        QTest::newRow("scanner with two") << false << "\r\r"
                                          << "enter ";
        QTest::newRow("field that wants both") << true << "\r\r"
                                               << "enter enter ";
        QTest::newRow("code with two entries") << false << "\ra\r"
                                               << "enter aenter ";
    }
    void SecondEnterIsTheSameOne() {
        QFETCH(bool, takesEveryEnter);
        QFETCH(QString, keys);
        view->rootObject()->findChild<QQuickItem *>("input")->setProperty("takesEveryEnter",
                                                                          takesEveryEnter);
        for (const QChar key : keys)
            QTest::keyClick(view.get(), key.toLatin1());
        QTEST(Log(), "log");
        QVERIFY(QTest::qWaitFor([&] {
            const QString before = Log();
            QTest::keyClick(view.get(), Qt::Key_Return);
            return Log() != before;
        }));
    }

private:
    static constexpr int SlowSecondTap = 900; // ms

    /// As a touch screen reports it.
    void Tap(int y, int x = 10) {
        QTest::touchEvent(view.get(), screen.get()).press(0, {x, y});
        QTest::touchEvent(view.get(), screen.get()).release(0, {x, y});
    }
    /// A tap counts as soon as the eye has had its time.
    bool TapInTime(int y, int x = 10) {
        const QString before = Log();
        return QTest::qWaitFor([&] {
            Tap(y, x);
            return Log() != before;
        });
    }
    QString Log() const { return view->rootObject()->property("log").toString(); }

    const std::unique_ptr<QPointingDevice> screen{QTest::createTouchDevice()};
    std::shared_ptr<KQMessagePresenter> presenter;
    std::unique_ptr<QQuickView> view;
};

ZEKO_TEST_MAIN(QGuiApplication, InputGuardTest)
#include "InputGuardTest.moc"
