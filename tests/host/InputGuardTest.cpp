#include "host/app/InputGuard.h"

#include "property/Mirror.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQuickView>

/// A page with a button that opens another page over it, as one finger finds them.
static constexpr auto Pages = R"(
import QtQuick
Item {
    id: root
    property string log: ""
    width: 300; height: 300
    MouseArea { anchors.fill: parent; onClicked: { root.log += "open "; page.visible = true } }
    MouseArea {
        id: page
        anchors.fill: parent
        visible: false
        MouseArea { height: 100; width: 300; onClicked: { root.log += "close "; page.visible = false } }
        MouseArea { y: 100; height: 100; width: 300; onClicked: root.log += "plus " }
        MouseArea {
            property string textToDisplay: "start"
            y: 200; height: 100; width: 300
            onClicked: { root.log += textToDisplay + " "; textToDisplay = "stop" }
        }
    }
    TextInput { objectName: "input"; focus: true }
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

    void SecondTapAnswersNoSecondMessage() {
        QVERIFY(TapInTime(150));
        presenter->forwardResponse("OK");
        Tap(150);
        QCOMPARE(Log(), "open ");
    }

    void NothingReachesThePageBehindAMessage() {
        QQuickItem *const input = view->rootObject()->findChild<QQuickItem *>("input");
        QTest::keyClick(view.get(), Qt::Key_A);
        QTRY_VERIFY((QTest::mousePress(view.get(), Qt::LeftButton, {}, {10, 150}),
                     view->mouseGrabberItem()));
        KQPopupMessage question;
        presenter->addMessageToQueue(&question);
        QVERIFY(!view->mouseGrabberItem());
        QTest::mouseRelease(view.get(), Qt::LeftButton, {}, {10, 150});
        QTest::keyClick(view.get(), Qt::Key_B);
        presenter->forwardResponse("OK");
        QTest::keyClick(view.get(), Qt::Key_C);
        QCOMPARE(input->property("text"), "ac");
        QCOMPARE(Log(), "");
    }

private:
    void Tap(int y) { QTest::mouseClick(view.get(), Qt::LeftButton, {}, {10, y}); }
    /// A tap counts as soon as the eye has had its time.
    bool TapInTime(int y) {
        const QString before = Log();
        return QTest::qWaitFor([&] {
            Tap(y);
            return Log() != before;
        });
    }
    QString Log() const { return view->rootObject()->property("log").toString(); }

    std::shared_ptr<KQMessagePresenter> presenter;
    std::unique_ptr<QQuickView> view;
};

ZEKO_TEST_MAIN(QGuiApplication, InputGuardTest)
#include "InputGuardTest.moc"
