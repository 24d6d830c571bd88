/*
 * Plays taps and keys to a QML stage behind a RepeatFilter and reads from the stage's log which of
 * them counted. The taps check that a second one does not hit a page the first has just opened,
 * the keys that a repeated Enter or Tab is not taken for a new one, and that an accent merges with
 * the next letter. Buttons, fields and page add their names to the log in the order they are used,
 * so a missing or extra word shows what was dropped or let through.
 */
#include "host/screen/RepeatFilter.h"
#include "support/TestMain.h"

#include <QQmlComponent>
#include <QQuickView>

/// Two keys, one over the other, and beside them a button. The upper key lays a page over all that
/// has a button on its left half. Of two fields, each leads on to the other.
static const char Stage[] = R"(
import QtQuick
import QtQuick.Templates as T

Item {
    id: stage

    property string log
    property int busyTime: 0
    property alias isOpen: page.visible

    function note(name) { log += name + " "; }

    width: 400
    height: 300

    T.Button {
        width: 200; height: 30
        onClicked: {
            stage.note("open");
            page.visible = true;
            for (const end = Date.now() + stage.busyTime; Date.now() < end;) { }
        }
    }
    T.Button { y: 30; width: 200; height: 30; onClicked: stage.note("key") }
    T.Button { x: 200; width: 200; height: 300; onClicked: stage.note("side") }

    component Field: TextInput {
        property Item next

        function end(key) {
            stage.note(key);
            next.forceActiveFocus();
        }

        onAccepted: end("enter")
        Keys.onTabPressed: end("tab")
    }

    Field { id: first; objectName: "field"; focus: true; next: last }
    Field { id: last; y: 30; next: first }

    T.Pane {
        id: page

        anchors.fill: parent
        visible: false

        MouseArea { width: 200; height: 300; onClicked: stage.note("page") }
    }
}
)";

class RepeatFilterTest : public QObject {
    Q_OBJECT

private slots:
    // Qt takes from this variable how far apart the two touches of a double tap may be. No
    // distance is as small as -1, so quick touches stay single taps and whatever is dropped is the
    // filter's doing. It has to be set before the first window gets a touch.
    void initTestCase() { qputenv("QT_DBL_TAP_DIST", "-1"); }

    void init() {
        view = std::make_unique<QQuickView>();
        new RepeatFilter(view.get());
        QQmlComponent component(view->engine());
        component.setData(Stage, QUrl());
        stage = qobject_cast<QQuickItem *>(component.create());
        QVERIFY2(stage, qPrintable(component.errorString()));
        view->setContent({}, nullptr, stage);
        view->setPosition(300, 200);
        view->show();
        QVERIFY(QTest::qWaitForWindowExposed(view.get()));
    }

    void cleanup() { view.reset(); }

    // "way" is how far a tap moves to the right before it is lifted, and "pauses" holds one wait
    // in milliseconds for each tap that follows the first.
    void SecondTapCountsForWhatTheFirstHasTouched_data() {
        QTest::addColumn<QPoint>("first");
        QTest::addColumn<int>("way");
        QTest::addColumn<int>("busyTime");
        QTest::addColumn<QList<int>>("pauses");
        QTest::addColumn<QPoint>("then");
        QTest::addColumn<QString>("log");

        const QPoint open(100, 20), key(100, 40);
        const auto row = [&](const char *name, QPoint first, QList<int> pauses, QPoint then,
                             const char *log, int way = 0, int busyTime = 0) {
            QTest::newRow(name) << first << way << busyTime << pauses << then << log;
        };
        // The second tap would land on the page's MouseArea, which now covers the button, and add
        // "page ". Only "open " may remain.
        row("on a new page", open, {100}, open, "open ");
        // The button's handler runs for 600 ms, longer than the 500 ms after which the next row
        // lets a tap through. Time the program was busy must not count as a pause, since the user
        // could not see the page yet.
        row("on a new page that keeps the program busy", open, {0}, open, "open ", 0, 600);
        row("later", open, {500}, open, "open page ");
        // The taps come 250 and about 450 ms after the first, and just one of them may reach the
        // page. An ignored tap must not keep blocking those after it, or steady tapping would
        // never get through.
        row("a third one", open, {250, 200}, open, "open page ");
        row("elsewhere on a new page", open, {100}, {100, 100}, "open page ");
        // The same button is under both taps, so a fast typist gets both. The next row is 20
        // pixels away on another button, and no page has opened, so that counts as well.
        row("on the same key", key, {100}, key, "key key ");
        row("on the neighbouring key", key, {100}, open, "key open ");
        // Moves from x = 100 to 180, still inside the button of width 200, so it opens the page.
        // Having moved, it does not hold back the tap behind it.
        row("behind a swipe", open, {100}, open, "open page ", 80);
    }

    void SecondTapCountsForWhatTheFirstHasTouched() {
        QFETCH(QPoint, first);
        QFETCH(int, way);
        QFETCH(int, busyTime);
        QFETCH(QList<int>, pauses);
        QFETCH(QPoint, then);
        // Touch and Click have the same signature, so each row runs once with a finger and once
        // with the mouse.
        for (const auto tap : {&RepeatFilterTest::Touch, &RepeatFilterTest::Click}) {
            // Qt Test has called init once for this row, but the second way of tapping needs a
            // closed page and an empty log too.
            init();
            stage->setProperty("busyTime", busyTime);
            (this->*tap)(first, way);
            for (const int pause : pauses) {
                if (pause > 0)
                    QTest::qWait(pause);
                (this->*tap)(then, 0);
            }
            QTEST(stage->property("log").toString(), "log");
        }
    }

    /// Else nobody who insists would get through.
    void TapOnAPageIsNone() {
        // Lies on the right half, where the page has no MouseArea and the first touch logs
        // nothing. Once the page is hidden, the side button is at this place, and a touch there
        // must count at once although another has just gone before.
        const QPoint place(300, 100);
        stage->setProperty("isOpen", true);
        Touch(place, 0);
        stage->setProperty("isOpen", false);
        Touch(place, 0);
        QCOMPARE(stage->property("log"), "side ");
    }

    void EnterCountsOnce_data() {
        QTest::addColumn<QString>("keys");
        QTest::addColumn<QString>("log");

        QTest::newRow("sent twice") << "\r\r"
                                    << "enter ";
        QTest::newRow("held") << "\r+"
                              << "enter ";
        // These are separate presses, not marked as repeats, so only their distance of 50 ms tells
        // that the key is held. The row "again" waits 150 ms and counts twice.
        QTest::newRow("held while the system is busy") << "\r.\r.\r"
                                                       << "enter ";
        QTest::newRow("behind another text") << "\ra\r"
                                             << "enter enter ";
        QTest::newRow("again") << "\r \r"
                               << "enter enter ";
        // Each Tab moves on to the other field. Nothing has been typed there, so the second Tab is
        // the user's own and counts.
        QTest::newRow("tabs around an empty field") << "\t\t"
                                                    << "tab tab ";
        QTest::newRow("enter in an empty field") << "\t\r"
                                                 << "tab enter ";
        QTest::newRow("tab behind an enter") << "\r\t"
                                             << "enter tab ";
        // The first Tab leads to the last field, "a" fills it and the second Tab ends it. Return
        // then comes right behind an ending that had text before it, and is dropped as part of the
        // same scan. The next two rows do so with other pairs of keys.
        QTest::newRow("tab and enter behind the last text") << "\ta\t\r"
                                                            << "tab tab ";
        QTest::newRow("enter and tab behind the last text") << "\ta\r\t"
                                                            << "tab enter ";
        QTest::newRow("two tabs behind the last text") << "\ta\t\t"
                                                       << "tab tab ";
        QTest::newRow("held tab") << "\t*"
                                  << "tab ";
        // Two spaces and the 150 ms the finger stays down put about 450 ms between the two Enters,
        // and still they count as one. Enter from a real keyboard counts again after 150 ms, so
        // the filter must take the finger into account.
        QTest::newRow("tapped twice on the screen") << "e  e"
                                                    << "enter ";
    }

    /// "e" is the key on the screen, which the finger leaves slowly, "+" one that is held, "*" a
    /// held tab, a dot a short pause and a space a long one.
    void EnterCountsOnce() {
        QFETCH(QString, keys);
        for (const QChar key : keys) {
            if (key == ' ' || key == '.')
                QTest::qWait(key == ' ' ? 150 : 50);
            else if (key == 'a')
                QTest::keyClick(view.get(), Qt::Key_A);
            else if (key == '\r' || key == '\t')
                QTest::keyClick(view.get(), key == '\r' ? Qt::Key_Return : Qt::Key_Tab);
            else {
                if (key == 'e') {
                    // There is no button at this place, so the touch logs nothing. It is there for
                    // the filter, which gets to see a finger just before the Enter.
                    auto fingers = QTest::touchEvent(view.get(), screen, false);
                    fingers.press(0, {100, 200}).commit();
                    QTest::qWait(150);
                    fingers.release(0, {100, 200}).commit();
                }
                // "+" and "*" are marked as automatic repeats, "e" is not. No release is sent for
                // any of them.
                QKeyEvent press(QEvent::KeyPress, key == '*' ? Qt::Key_Tab : Qt::Key_Return, {},
                                "\r", key != 'e');
                QCoreApplication::sendEvent(view.get(), &press);
            }
        }
        QTEST(stage->property("log").toString(), "log");
    }

    // "pause" is the wait between the accent and the letter. An accent that finds no letter to
    // join is written in front as a plain sign, as in "'t", and a space turns it into the sign
    // alone. After 2100 ms it is forgotten, and "e" stays "e".
    void AccentJoinsItsLetter_data() {
        QTest::addColumn<int>("accent");
        QTest::addColumn<QString>("letter");
        QTest::addColumn<int>("pause");
        QTest::addColumn<QString>("text");

        const auto row = [](const char *name, int accent, const char *letter, const char *text,
                            int pause = 0) {
            QTest::newRow(name) << accent << QString(letter) << pause << QString(text);
        };
        row("joined", Qt::Key_Dead_Acute, "e", "é");
        row("last accent", Qt::Key_Dead_Ogonek, "A", "Ą");
        row("no such letter", Qt::Key_Dead_Acute, "t", "'t");
        row("by itself", Qt::Key_Dead_Diaeresis, " ", "\"");
        row("before a digit", Qt::Key_Dead_Circumflex, "2", "^2");
        row("by mistake", Qt::Key_Dead_Acute, "e", "e", 2100);
    }

    // Sends the accent, Shift, the letter and an "x". Shift comes between accent and capital
    // letter on a real keyboard and must not use the accent up. The "x" has to arrive unchanged,
    // which shows that the accent is spent after one letter.
    void AccentJoinsItsLetter() {
        QFETCH(int, accent);
        QFETCH(QString, letter);
        QFETCH(int, pause);
        for (const auto &[key, text] :
             {std::pair(accent, QString()), {Qt::Key_Shift, QString()}, {0, letter}, {0, "x"}}) {
            if (key == Qt::Key_Shift)
                QTest::qWait(pause);
            QKeyEvent press(QEvent::KeyPress, key, {}, text);
            QCoreApplication::sendEvent(view.get(), &press);
        }
        QFETCH(QString, text);
        QCOMPARE(stage->findChild<QObject *>("field")->property("text"), text + "x");
    }

private:
    // Sends press, move and release as separate events. Without a way there is no move at all, so
    // the tap cannot be mistaken for a swipe.
    void Touch(QPoint place, int way) {
        auto fingers = QTest::touchEvent(view.get(), screen, false);
        fingers.press(0, place).commit();
        if (way > 0)
            fingers.move(0, place + QPoint(way, 0)).commit();
        fingers.release(0, place + QPoint(way, 0)).commit();
    }
    void Click(QPoint place, int way) {
        QTest::mousePress(view.get(), Qt::LeftButton, {}, place);
        if (way > 0)
            QTest::mouseMove(view.get(), place + QPoint(way, 0));
        QTest::mouseRelease(view.get(), Qt::LeftButton, {}, place + QPoint(way, 0));
    }

    // Created once and shared by all tests, while init makes a new view for each.
    QPointingDevice *const screen = QTest::createTouchDevice();
    std::unique_ptr<QQuickView> view;
    // The root item of the current view, replaced by each init and not to be used after cleanup.
    QQuickItem *stage = nullptr;
};

ZEKO_TEST_MAIN(QGuiApplication, RepeatFilterTest)

#include "RepeatFilterTest.moc"
