/*
 * Plays touches on a stage of buttons, lists, keyboards and messages, and checks which of them
 * have an effect. A row of data names a page and its steps in words; Do turns a step into touches,
 * waits or calls of the stage's functions, and Tell sends the touches to the window as events of a
 * made-up device. Controls on the stage add words to its log, which is compared in the end. Steps
 * with a number are timed from the last picture, whose time frameSwapped notes. The engine is
 * shared by all tests, while view, guard and stage are made anew.
 */
#include "host/screen/InputGuard.h"

#include "host/TouchScreen.h"
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestMain.h"

#include <QQuickView>
#include <QStyleHints>
#include <QThread>

#include <qpa/qwindowsysteminterface.h>

/// What people touch: all of it lies at the same places. A touch on "home" opens "next".
static constexpr auto Stage = R"(
import QtQuick
import QtQuick.Templates as T
import KCControls
import KCScreens
import KCSupport
import KQPopupMessage

Item {
    id: stage

    property string log: ""
    property Item next: null
    readonly property bool isTyping: KCTextKeys.panel?.isTyping ?? false
    readonly property var rows: Array.from({ length: 30 }, (_, row) => [row, `Row ${row}`, ""])
    property KQPopupMessage first: KQPopupMessage { title: "first"; buttonType: KQMessagePresenter.yesNoButtons(); onUserResponded: stage.note("first") }
    property KQPopupMessage second: KQPopupMessage { title: "second"; buttonType: KQMessagePresenter.yesNoButtons(); onUserResponded: stage.note("second") }

    function note(text) {
        log += text + " ";
    }

    function ask(question) {
        KQMessagePresenter.addMessageToQueue(stage[question]);
    }

    function forget(question) {
        KQMessagePresenter.removeMessageFromQueue(stage[question]);
    }

    function fill(rows) {
        jobs.fill(Array.from(rows));
    }

    function focusNextField(_) {
        copies.forceActiveFocus();
    }

    function choose(row) {
        choice.showChoice(Number(row));
    }

    /// By itself, as the printer pauses.
    function say(text) {
        pause.textToDisplay = text;
    }

    /// By itself, as a set-up does.
    function show(page) {
        Array.from(stage.children).find(child => child.objectName === page).visible = true;
    }

    width: KCSize.screenWidth
    height: KCSize.screenHeight
    Component.onCompleted: {
        KCSize.screenWidth = 800;
        KCSize.screenHeight = 480;
        KCSettings.applicationArea = stage;
    }

    // With it, Qt's layer for popups lies over all.
    T.Drawer { }

    KCTouchTarget {
        objectName: "home"
        anchors.fill: parent
        onClicked: {
            stage.note("home");
            if (stage.next)
                stage.next.visible = true;
        }
    }

    KCPage {
        id: buttons

        objectName: "buttons"
        visible: false

        KCStepButton { objectName: "plus"; x: 100; y: 200; width: 200; height: 200; onStepped: if (repetitions < 2) stage.note("plus") }
        KCButton {
            id: pause

            objectName: "pause"
            x: 500; y: 50; width: 200; height: 100
            textToDisplay: "Pause"
            onClicked: {
                stage.note(textToDisplay);
                textToDisplay = "Resume";
            }
        }
        KCButton {
            objectName: "once"
            x: 720; y: 380; width: 70; height: 80
            onClicked: {
                stage.note("once");
                enabled = false;
            }
        }
        KCButton {
            readonly property bool stopsPrinter: true

            objectName: "stop"
            x: 720; y: 50; width: 70; height: 100
            onClicked: stage.note("stop")
        }
        KCDynamicSwitchButton { x: 500; y: 300; touchSize: Qt.size(400, 100); onSwitchState: stage.note("switch") }
        MouseArea {
            x: 100; y: 50; width: 300; height: 100
            onClicked: stage.note("field")

            Text { anchors.fill: parent; visible: parent.pressed; text: "pressed" }
        }
        KCTouchTarget {
            x: 500; y: 200; width: 200; height: 80
            onClicked: stage.note("row")

            KCTouchShield { anchors.bottomMargin: 40 }
        }
        KCSelectionItem {
            y: 400; width: 250
            modelData: ({ text: "Cut", value: "5 rows" })
            onOptionSelected: stage.note("option")
        }
        Item {
            x: 320; y: 160; width: 60; height: 40

            MouseArea { anchors.fill: parent; drag.target: parent; onReleased: stage.note("dropped") }
        }
        MouseArea {
            x: 320; y: 220; width: 100; height: 160
            onReleased: stage.note("value")

            MouseArea { width: 100; height: 30; visible: parent.pressed }
        }
        MouseArea { anchors.fill: parent; enabled: false }
    }

    MenuListSingleLine { objectName: "menu"; visible: false; model: stage.rows; onSelected: stage.note("row") }
    MenuListWithRadio { id: choice; objectName: "choice"; visible: false; model: stage.rows; onSelected: stage.note("choice") }

    KCPage {
        objectName: "jobs"
        visible: false

        KCListView {
            id: jobs

            anchors.fill: parent
            model: ["a", "b", "c"]
            delegate: KCTouchTarget {
                required property string modelData
                readonly property bool stopsPrinter: modelData === "s"

                width: jobs.width
                height: modelData === "L" ? jobs.height : 200
                isFinal: modelData === "f"
                onClicked: stage.note(modelData)
            }
        }
    }

    KCPage {
        objectName: "wizard"
        visible: false

        KCWizardStep {
            property int step: 1

            instruction: `Step ${step}`
            rightText: "Next"
            onRightClicked: stage.note(`step ${++step}`)
        }
    }

    KCDynamicVirtualKeyboard {
        objectName: "keys"
        inputMethodHints: Qt.ImhDigitsOnly
        onInputTextChanged: if (inputText !== "") stage.note(inputText)
        onVisibleChanged: if (!visible) clearInputText()
    }

    KCDynamicVirtualKeyboard { objectName: "letters"; onInputTextChanged: stage.note(inputText) }

    KCPage {
        objectName: "fields"
        visible: false
        onVisibleChanged: {
            if (!visible)
                return;
            KCTextKeys.showIn(keys);
            copies.forceActiveFocus();
        }

        TextInput {
            id: copies

            inputMethodHints: Qt.ImhDigitsOnly
            onAccepted: {
                stage.note("copies");
                name.forceActiveFocus();
            }
        }
        TextInput { id: name; onTextChanged: stage.note("name") }
        MouseArea { x: 100; y: 50; width: 300; height: 100; onClicked: stage.note("field") }
        Item { id: keys; y: parent.height - height; height: KCTextKeys.panel?.height ?? 0 }
    }
}
)";

// The log is the main evidence: a touch that was ignored shows as a missing word. Coordinates
// belong to a stage of 800 by 480. "here" (200, 300) lies on the plus button, which spans 100 to
// 300 and 200 to 400, or on the second row of "jobs", whose rows are 200 high. "there" (600, 100)
// lies on Pause, which spans 500 to 700 and 50 to 150, or on the first row. Whoever moves a
// control has to check the steps against these numbers.
class InputGuardTest : public QObject {
    Q_OBJECT

private slots:
    void initTestCase() {
        // The steps count on this distance: a finger that goes from y 300 to 280 has moved by 20,
        // which is more than 16 and so the beginning of a drag.
        QGuiApplication::styleHints()->setStartDragDistance(16);
        facades = std::make_unique<AllFacades>();
        facades->Connect(std::make_shared<NotingClient>(facades->Manager()));
        facades->engine->addImportPath("qrc:/");
        // Qt has to know the device before the first event comes from it.
        QWindowSystemInterface::registerInputDevice(&screen);
    }

    void init() {
        // The stamps of the device are this plus the time of the clock. It leaves room for a jump
        // back by an hour: 10,000,000 - 3,600,000 = 6,400,000, still positive when Tell makes it
        // unsigned.
        deviceClock = 10'000'000;
        deviceStands = false;
        view = std::make_unique<QQuickView>(facades->engine.get(), nullptr);
        new InputGuard(view.get());
        QQmlComponent stage(facades->engine.get());
        // The text is no file, so the URL gives it a name for error messages and a base for
        // relative paths.
        stage.setData(Stage, QUrl("qrc:/Stage.qml"));
        auto *item = qobject_cast<QQuickItem *>(stage.create());
        QVERIFY2(item, qPrintable(stage.errorString()));
        // The view deletes the item along with itself.
        view->setContent({}, nullptr, item);
        QQmlComponent window(facades->engine.get(), InProject("host/screen/MessageWindow.qml"));
        auto *messages = qobject_cast<QQuickItem *>(window.create());
        QVERIFY2(messages, qPrintable(window.errorString()));
        // The visual parent shows the messages above the rest of the stage, as its last child; the
        // object parent below deletes them with it.
        messages->setParentItem(item);
        messages->setParent(item);
        messages->setSize(item->size());
        // Direct, so that the time is taken as the picture is swapped in, and not when the event
        // loop next gets to it.
        connect(
            view.get(), &QQuickWindow::frameSwapped, this, [this] { drawn = clock.elapsed(); },
            Qt::DirectConnection);
        clock.start();
        view->show();
        QVERIFY(QTest::qWaitForWindowExposed(view.get()));
        // A fresh picture takes no touches at first. The row "too early" fails at 250 ms and
        // "seen" works at 350, so the first step of a test may follow at once.
        QTest::qWait(350);
    }
    // The view uses the engine of the facades without owning it, so it has to go first.
    void cleanup() { view.reset(); }
    void cleanupTestCase() { facades.reset(); }

    /// A step with a time comes so long after the last picture, and the program sees it late. One
    /// with "with" is told together with the next. "here" and "there" are two places, other words
    /// name a button.
    void TouchDoesWhatItShows_data() {
        // TouchDoesWhatItShows fetches the columns by these names, and the helper below fills them
        // in this order. Neighbouring rows often differ in one number and so hold a limit from
        // both sides; change them together.
        QTest::addColumn<QString>("page");
        QTest::addColumn<QString>("steps");
        QTest::addColumn<QString>("log");

        const auto row = [](const char *name, const QString &page, const QString &steps,
                            const QString &log) { QTest::newRow(name) << page << steps << log; };
        // "home" is the first tap, which opens the page. The second one is ignored 250 ms after
        // the picture and counts at 350.
        row("too early", "menu", "tap here, look, 250 tap there", "home");
        row("seen", "menu", "tap here, look, 350 tap there", "home row");
        // The tap is told after the picture but stamped 100 ms before it. The stamp has to decide,
        // not the arrival.
        row("before it was drawn", "menu", "tap here, look, -100 tap there", "home");
        // The place of the opening tap stays closed for longer than others: 350 was enough
        // "there", but here neither 350 nor 450 is, while 550 in the next row is.
        row("second tap", "menu", "tap here, look, 350 tap here, 450 tap here", "home");
        row("late second tap", "menu", "tap here, look, 550 tap here", "home row");
        row("third tap", "menu", "tap here, look, 300 tap here, 650 tap here, 1050 tap here",
            "home row");
        // The rows of "choice" act at once and wait longer still: 900 is too soon here, 1050 in
        // the next row is enough.
        row("second tap on what acts at once", "choice",
            "tap here, look, 350 tap here, 600 tap here, 900 tap here", "home");
        row("late second tap on what acts at once", "choice", "tap here, look, 1050 tap here",
            "home choice");
        // An ignored tap starts the wait again: the one at 1550 comes 800 after the one at 750 and
        // is ignored too, although 1050 alone would do. The next row begins with the same taps, so
        // its "choice" must come from the last one, at 2250.
        row("third tap on what acts at once", "choice",
            "tap here, look, 750 tap here, 1550 tap here", "home");
        row("tap after tap on what acts at once", "choice",
            "tap here, look, 750 tap here, 1550 tap here, 2250 tap here", "home choice");
        row("second tap of a slow finger on what acts at once", "choice",
            "hold here, wait 1500, release, look, 700 tap here", "home");
        // The delays count from the last look, not from the last step: the second press ends at
        // about 200 + 1800 = 2000, so the tap at 2300 comes just 300 after it.
        row("third tap of a slow finger on what acts at once", "choice",
            "hold here, wait 1800, release, look, 200 hold here, wait 1800, release, 2300 tap here",
            "home");
        row("third tap of a slow finger", "menu",
            "hold here, wait 900, release, look, 200 hold here, wait 900, release, 1400 tap here",
            "home");
        // "fill af" makes two rows, one for a letter, so "here" lies on f, which the stage marks
        // as final. A press of 2500 ms still counts; 3500 in the next row is taken for a resting
        // hand.
        row("slow press on what acts at once", "jobs",
            "tap there, look, fill af, look, wait 1100, hold here, wait 2500, release", "home f");
        row("hand that rested on what acts at once", "jobs",
            "tap there, look, fill af, look, wait 1100, hold here, wait 3500, release", "home");
        row("knuckle beside a finger that came too early", "menu",
            "tap here, look, 200 hold here, 400 rest there, lift, release", "home");
        // One "plus" for the hold and one for each tap. The knuckle lies on Pause, whose word must
        // not appear when it is lifted.
        row("taps beside a knuckle that stays", "buttons",
            "tap there, look, 400 hold here, rest there, release, tap here, tap here, lift",
            "home plus plus plus");
        // The page is opened from 400 450, where it has no button. So the touches that follow are
        // not second taps at the place of the first.
        row("stop beside a knuckle that came first", "buttons",
            "tap 400 450, look, 600 rest there, tap stop, lift", "home stop");
        row("stop under a hand beside another one", "buttons",
            "tap 400 450, look, 400 hold stop, wait 1100, rest there, lift, wait 2500, release",
            "home stop");
        // 750 140 lies on the stop button, which spans 720 to 790 and 50 to 150; 710 200 lies
        // outside it. Three fingers that come and go must still make a single "stop".
        row("stop under two fingers and a third", "buttons",
            "tap 400 450, look, 600 hold stop, rest 750 140, lean 710 200, release, lift, leave",
            "home stop");
        // "once" disables itself when clicked, so the order of the words tells which tap worked:
        // "plus" stands before "once", hence the tap right after the stop was ignored and the last
        // one counted.
        row("knuckle at the second tap on stop", "buttons",
            "tap 400 450, look, 600 tap stop, wait 600, tap once, tap here, wait 600, tap once",
            "home stop plus once");
        // Without a, the final row f moves up from the third place to the second, right under
        // "here". The tap at 600 is ignored, the one after a further 1100 counts.
        row("row that moves as the printer stops", "jobs",
            "tap there, look, fill saf, look, wait 600, tap there, fill sf, look, 600 tap here, "
            "wait 1100, tap here",
            "home s f");
        row("next tap of a slow finger on what acts at once", "wizard",
            "hold here, wait 1200, release, look, 400 tap right", "home step 2");
        // Away from the place of the opening tap 400 is enough, even on what acts at once.
        row("next tap on a list that acts at once", "choice", "tap here, look, 400 tap there",
            "home choice");
        // 550 is enough here, while 750 is not in the row "third tap on what acts at once": a scan
        // lies between the tap and the page. In the next row it is a wait of 1700 that sets them
        // apart.
        row("first tap on what a scan has brought", "",
            "tap here, scan text, show choice, look, 550 tap here", "home choice");
        row("tap on what has come long after the last one", "",
            "tap here, wait 1700, show choice, look, 550 tap here", "home choice");
        // The button logs the words it showed when clicked, then changes them. If a later tap got
        // through, "Resume" would stand in the log.
        row("button that says something else", "buttons",
            "tap here, look, 400 tap there, look, 350 tap there, 600 tap there, 900 tap there",
            "home Pause");
        // 660 100 is 60 beside the first tap but still on the same button. The whole button is
        // closed, not just the spot; in the next row this holds even for what has covered it.
        row("second tap elsewhere on a button that says something else", "buttons",
            "tap here, look, 400 tap there, look, 350 tap 660 100", "home Pause");
        row("second tap elsewhere on what comes in place of a button", "buttons",
            "tap here, look, 600 tap there, show choice, look, 550 tap 660 100", "home Pause");
        // Five taps, five words: whoever steps a number taps fast, and none of it may be lost.
        row("tap after tap", "buttons",
            "tap there, look, 400 tap here, look, tap here, look, tap here, tap here, tap here",
            "home plus plus plus plus plus");
        // The number is raised before it is logged, so the first click gives "step 2" and a second
        // one would give "step 3".
        row("second tap on the next step", "wizard",
            "tap here, look, 400 tap right, look, 350 tap right, 900 tap right", "home step 2");
        row("row that has come in place of another", "jobs",
            "tap there, look, fill bc, look, 250 tap here, 350 tap here", "home c");
        // The tap takes a. When a goes, f moves from the third place to the second, where the next
        // tap lands 350 ms later; it would log "f".
        row("row that has moved by itself behind a tap", "jobs",
            "tap there, look, fill abf, look, 600 tap there, fill bf, look, 350 tap here",
            "home a");
        row("row that has moved by itself in a list that a tap has just brought", "jobs",
            "tap there, look, fill abf, look, fill bf, look, 350 tap here", "home");
        // After 2500 the opening tap is long over, so it is the move of the row that holds taps
        // back. Of the three taps one counts.
        row("second tap on a row that has moved by itself", "jobs",
            "tap there, look, fill abf, look, wait 2500, fill bf, look, 350 tap here, "
            "800 tap here, wait 1100, tap here",
            "home f");
        // The finger goes up from 300 to 240 and back to 290, so the list ends about 10 from where
        // it began. "here" is on the second row before and after, first b and then f.
        row("second tap on a row that has moved by itself long after a scroll", "jobs",
            "tap there, look, fill abfcd, look, wait 600, hold 200 300, hold 200 270, look, "
            "hold 200 240, look, hold 200 290, look, release, wait 2500, fill afcd, look, "
            "350 tap here, 800 tap here",
            "home");
        // In the new rows f has the first place, where s was tapped. The second tap lands on it
        // and must not log "f".
        row("second tap behind a knuckle that slides over a list", "jobs",
            "tap there, look, fill sabc, look, wait 600, hold there, rest 200 450, release, look, "
            "rest 200 420, look, rest 200 390, look, rest 200 330, look, lift, fill fabc, look, "
            "700 tap there",
            "home s");
        row("second tap behind a hand that brushes a list as it leaves", "jobs",
            "tap there, look, fill sabc, look, wait 600, tap there, look, rest 200 450, "
            "rest 200 420, look, rest 200 390, look, rest 200 330, look, lift, fill fabc, look, "
            "700 tap there",
            "home s");
        row("tap beside the one that has stopped the printer", "jobs",
            "tap there, look, fill sabc, look, wait 600, tap there, show wizard, look, "
            "600 tap right, wait 1100, tap right",
            "home s step 2");
        // Keys that a tap has asked for need no long wait: 50 is enough. The stage logs the whole
        // text after a key, hence "5" and then "57".
        row("first keys", "keys", "tap here, look, 50 tap 5, 150 tap 7", "home 5 57");
        row("first key after a slow finger", "keys",
            "hold here, wait 1200, release, look, 50 tap 5", "home 5");
        // The same 50, but the keyboard comes by itself 1100 after the tap, so the key is ignored.
        row("first key that nobody has asked for", "",
            "tap here, wait 1100, show keys, look, 50 tap 5", "home");
        // Both questions wait in the queue, and the second appears under the finger as soon as the
        // first is answered. Neither 350 nor 900 may answer it.
        row("question after question", "",
            "ask first, ask second, look Yes, 550 tap Yes, look Yes, 350 tap Yes, 900 tap Yes",
            "first");
        row("taps on a question that nobody has asked for", "",
            "ask first, look Yes, 550 tap Yes, wait 2500, ask second, look Yes, 200 tap Yes, 600 "
            "tap Yes",
            "first second");
        // After its first click the button stays disabled, and the person goes on tapping. The
        // last tap, on the page that has come over it, still belongs to that series.
        row("taps on a greyed button until something else comes", "buttons",
            "tap here, look, 400 tap once, wait 900, tap once, wait 900, tap once, wait 900, "
            "tap once, show choice, look, 600 tap once",
            "home once");
        // 400 would do for a page that a tap has opened; a question that comes by itself needs
        // longer.
        row("question that nobody has asked for", "", "wait 1000, ask first, look Yes, 400 tap Yes",
            "");
        row("question that nobody has asked for behind a tap", "",
            "tap here, ask first, look Yes, 400 tap Yes, 900 tap Yes", "home first");
        // A number may stand before any verb: here the message goes 400 after its picture. Then
        // "home" lies open below it, and 250 is too early for a tap, so the log stays empty.
        row("behind a message that went by itself", "",
            "ask first, look, 400 forget first, look, 250 tap here", "");

        row("hand that rests", "buttons", "tap there, look, 400 rest 400 450, tap here, lift",
            "home plus");
        // The hand that came before the page is lifted after it was drawn. Lifting it must log
        // nothing, and of the two taps one counts.
        row("hand that rested before", "menu",
            "hold here, rest there, wait 2000, release, look, lift, 600 tap here, 1300 tap here",
            "home row");
        row("second tap while the other hand slides away", "wizard",
            "tap here, look, 400 rest 100 100, wait 50, tap right, rest 300 100, lift, look, "
            "400 tap right",
            "home step 2");
        row("hand that rests beside a held button", "buttons",
            "tap here, look, 400 hold there, rest 400 450, tap 300 450, lift, release",
            "home Pause");
        // Pause logs when it is released and "plus" comes after it, so the tap during the hold was
        // dropped. In the next row the first finger has lain there for 1100 and passes for a
        // resting hand: its button stays silent and both taps count.
        row("second finger on a button", "buttons",
            "tap 400 450, look, 400 hold there, tap here, release, tap here", "home Pause plus");
        row("tap while a hand rests on another button", "buttons",
            "tap 400 450, look, 400 hold there, wait 1100, tap here, release, tap here",
            "home plus plus");
        row("touch where nothing is while a hand rests on a button", "buttons",
            "tap 400 450, look, 400 hold there, wait 1100, rest 400 450, lift, release", "home");
        // 120 100 lies on the upper field, 350 360 on the one that logs "value". The upper one
        // must not log "field" when the hand leaves it.
        row("tap on a field while a hand rests on another one", "buttons",
            "tap there, look, 400 hold 120 100, wait 1100, tap 350 360, release", "home value");
        row("tap on a field while a hand rests where nothing is", "buttons",
            "tap 400 450, look, rest 600 215, wait 1100, tap 120 100, lift", "home field");
        row("knuckle beside a slow finger", "buttons",
            "tap 400 450, look, 400 hold there, wait 600, rest here, lift, release", "home Pause");
        // The stage logs a step just while repetitions is below 2, which keeps the later steps of
        // a held button out of the log.
        row("knuckle beside a finger that steps a number", "buttons",
            "tap 400 450, look, 400 hold here, wait 1100, rest there, lift, release", "home plus");
        row("knuckle beside a finger that wipes", "jobs",
            "tap there, look, fill ab, look, wait 600, hold 200 300, hold 200 250, look, "
            "hold 200 100, look, rest 600 100, lift, release",
            "home");
        // "with" puts both fingertips into one event, when they come and when they go. 240 340
        // still lies on the plus button, so two points have to make one step.
        row("two fingertips at once on a button", "buttons",
            "tap 400 450, look, 400 with hold here, rest 240 340, with release, lift", "home plus");
        // When both come in one event, stop goes before Pause.
        row("stop and a knuckle at once", "buttons",
            "tap 400 450, look, 600 with hold there, rest stop, release, lift", "home stop");
        row("second finger on a key", "keys",
            "tap here, look, wait 600, hold cancel, tap 5, tap 6, release", "home 5 56");
        // The 5 under the hand is not typed: the text is "6", then "67".
        row("key beside a hand that rests on another one", "keys",
            "tap here, look, wait 600, hold 5, wait 1100, tap 6, release, tap 7", "home 6 67");
        // On this keyboard 320 345 is f and 400 345 is g. The hand on g types nothing.
        row("letter beside a hand that rests on another one", "letters",
            "tap here, look, wait 600, rest 400 345, wait 1100, tap 320 345, lift", "home f");
        // Shift is the exception: held for 1100 like a resting hand, it still has to work, hence
        // the capital. The same goes for the &123 key in the next row, where 56 293 becomes a 1.
        row("letter beside a held Shift", "letters",
            "tap here, look, wait 600, rest 60 397, wait 1100, tap 320 345, lift", "home F");
        row("digit beside a held &123", "letters",
            "tap here, look, wait 600, rest 60 450, wait 700, tap 56 293, lift", "home 1");
        row("first key beside a hand that rested before", "",
            "rest 400 345, show letters, look, wait 600, tap 320 345, lift", "f");
        // Both thumbs use the usual two fingers, so the palm needs the third one, "lean". The log
        // shows the text after each thumb: "f", then "fg".
        row("two thumbs on the keys while a palm rests on the text", "letters",
            "tap here, look, wait 600, lean 400 80, hold 320 345, rest 400 345, release, lift, "
            "leave",
            "home f fg");
        row("two thumbs on the keys while a palm begins to rest beside them", "letters",
            "tap here, look, wait 600, lean 10 345, wait 900, hold 320 345, wait 200, "
            "rest 400 345, release, lift, leave",
            "home f fg");
        row("thumb on a field before the other one has left the keys", "fields",
            "tap here, look, wait 600, hold 320 345, rest 200 100, release, lift", "home field");
        row("hand that rested on a field while a thumb typed", "fields",
            "tap here, look, wait 600, rest 200 100, tap 320 345, lift", "home");
        // Neither knuckle may click the field as it leaves; the tap 1100 later has to, once.
        row("tap on a field where two knuckles rested while a thumb typed", "fields",
            "tap here, look, wait 600, lean 200 100, rest 250 100, tap 320 345, leave, lift, "
            "wait 1100, tap 200 100",
            "home field");
        // The finger beside the typing thumb moves from y 264 to 280 and adds no letter.
        row("finger that slips onto the keys while a thumb types", "letters",
            "tap here, look, wait 600, with hold 330 264, rest 320 345, hold 330 280, release, "
            "lift",
            "home f");
        // The page that comes over the button takes the touch away: its release may reach neither
        // "plus" nor a row of the menu.
        row("page over a held button", "buttons",
            "tap there, look, 400 hold here, show menu, look, release", "home");
        row("message over a held button", "buttons",
            "tap there, look, 400 hold here, ask first, look, release, forget first, wait 600, "
            "tap here",
            "home plus");
        // The finger came down on "Pause". Were the release to count, it would log "Resume", which
        // is not what was touched.
        row("other words under the finger", "buttons",
            "tap here, look, 400 hold there, say Resume, look, release", "home");
        // As the first message goes, the second has its Yes under the same finger. The release
        // must answer neither.
        row("message in place of another under the finger", "",
            "ask first, ask second, look Yes, 400 hold Yes, forget first, release", "");

        // "drag" leaves the finger on the screen, so a "release" has to follow; "swipe" in the
        // next row lifts it by itself. Just the tap may log "home".
        row("swipe over a button", "", "drag, look, release, tap here", "home");
        row("swipe over a button while the program is busy", "", "swipe, tap here", "home");
        // The finger goes 40 aside and comes back to where it began, so its start and end alone
        // would look like a tap.
        row("rub over a button", "buttons",
            "tap here, look, 400 hold there, hold 640 100, hold 600 100, look, release", "home");
        row("swipe inside a field", "buttons",
            "tap there, look, 400 hold 120 100, hold 220 100, look, release, tap 120 100",
            "home field");
        // The lower edge of the shield lies at 200 + 80 - 40 = 240, exactly where the taps land.
        row("hasty touch at the edge of a shield", "buttons", "tap 600 240, tap 600 240", "home");
        // The rows are numbered from 0 to 29, so 29 brings the last one into view. The swipe then
        // goes 100 sideways and must not choose a row.
        row("swipe over a row that has come back", "choice",
            "tap here, look, 400 swipe, wait 1500, choose 29, choose 29, look, wait 600, "
            "hold 120 300, hold 220 300, look, release",
            "home");
        row("push of a switch", "buttons",
            "tap there, look, 400 hold 510 315, hold 550 315, look, hold 605 315, look, release",
            "home switch");
        row("drag", "buttons",
            "tap there, look, 400 hold 350 180, hold 380 180, look, hold 450 180, look, release",
            "home dropped");
        // While it is pressed, the field shows an inner area from y 220 to 250, right under the
        // finger at 235. The outer one must still get the release.
        row("value that shows where the finger is", "buttons",
            "tap there, look, 400 hold 350 235, look, release", "home value");
        row("value of an option that is not chosen", "buttons", "tap there, look, 600 tap 240 430",
            "home option");
        // The swipe ends at 440, short of the switch, which begins at 500. It begins on the value
        // field, which must not log either.
        row("swipe far beside a switch", "buttons",
            "tap there, look, 400 hold 340 315, hold 390 315, look, hold 440 315, look, release",
            "home");
        // The wipe over several keys types nothing, while a press that slides from f to its
        // neighbour types the one where it ends.
        row("swipe over keys, then a slide to the next one", "letters",
            "tap here, look, wait 600, hold 480 345, hold 240 345, look, release, "
            "hold 320 345, wait 350, hold 400 345, look, release",
            "home g");
        // The second press rests on a for 600, which brings up its accents, and takes one of them
        // by sliding to it.
        row("wipe over keys that begins slowly, then a slide to an accent", "letters",
            "tap here, look, wait 600, hold 480 345, wait 350, hold 200 345, look, release, "
            "hold 80 345, wait 600, hold 480 345, look, release",
            "home \u00e0");
        // The scan arrives as the key 1 while a finger is on f. The scan wins, and the f is
        // dropped on release.
        row("scan while a hand rests on a key", "letters",
            "tap here, look, wait 600, hold 320 345, scan text, release, look", "home 1");
        row("scan while a hand rests on a field", "buttons",
            "tap here, look, wait 600, hold 240 100, scan text, release, look", "home");
        // 478 448 accepts the digits, which logs "copies" and moves the focus to the name. Its
        // keyboard has another key at that spot, so a fast second tap would type by mistake; of
        // the two later taps one types.
        row("second tap on a key that has changed", "fields",
            "tap here, look, wait 600, tap 478 448, look, 350 tap 478 448, look, 900 tap 478 448, "
            "look",
            "home copies name");
        row("next key as the keys change", "fields",
            "tap here, look, wait 600, tap 478 448, look, 50 tap 320 345, look",
            "home copies name");
        // The scan types into the name, which logs "name", and then gives the focus back to the
        // copies. So the digits return, and their key works again after 50.
        row("same key as the keys are back", "fields",
            "tap here, look, wait 600, tap 478 448, look, scan text, look, 50 tap 478 448, look",
            "home copies name copies");
        row("scroll at once", "menu", "tap here, look, 100 swipe, look, wait 3000, tap here",
            "home row");
        // From 450 to 48 the list scrolls by about 402. "here" then meets (300 + 402) / 200 = 3.5,
        // the fourth row, d. Were one of the moves by 200 lost, it would be c.
        row("scroll by exactly one row, and on", "jobs",
            "tap there, look, fill abcdefgh, look, wait 600, hold 200 470, hold 200 450, look, "
            "hold 200 449, look, hold 200 448, look, hold 200 248, look, hold 200 48, look, "
            "wait 200, release, wait 1000, tap here",
            "home d");
        // L is as high as the list, 480, so a begins there. A scroll by about 280 puts "here" at
        // 300 + 280 = 580, on a.
        row("scroll of a row as large as its list, at once", "jobs",
            "tap there, look, fill La, look, 100 hold 200 400, hold 200 380, look, "
            "hold 200 340, look, hold 200 100, look, wait 200, release, wait 1000, tap here",
            "home a");
        // The tap on the rolling list just stops it; the one after it counts, so there is one
        // "row".
        row("stops a list that rolls", "menu",
            "tap here, look, 400 swipe, wait 100, tap here, wait 1000, tap here", "home row");
        row("tap where a list was scrolled", "choice",
            "tap there, look, 400 swipe, wait 1000, 600 tap 200 400", "home choice");
        // 600 would be too soon at the place of a tap, but the list has moved by 60 since. In the
        // next row the finger slips by 30 at most, and the tap still passes for a second one.
        row("tap where a list was scrolled by one row", "choice",
            "tap there, look, wait 1100, hold here, hold 200 280, look, hold 200 260, look, "
            "hold 200 240, look, release, 600 tap here",
            "home choice");
        row("taps of a finger that slips", "choice",
            "tap here, look, wait 100, hold here, hold 200 280, look, hold 200 270, look, release, "
            "600 tap here",
            "home");
        row("tap where a slow finger scrolled at once", "menu",
            "tap here, look, 100 drag, look, wait 1500, release, 600 tap here", "home row");
        // The message comes while the finger scrolls. Its release must answer nothing, and
        // afterwards the list has to work as before.
        row("scroll that a message interrupts", "menu",
            "tap here, look, 400 drag, ask first, look, release, forget first, wait 400, tap here",
            "home row");
    }
    void TouchDoesWhatItShows() {
        QFETCH(QString, page);
        QFETCH(QString, steps);
        // Without a page the stage's "next" is null, and a touch on "home" is logged but opens
        // nothing.
        view->rootObject()->setProperty("next",
                                        QVariant::fromValue(page == "" ? nullptr : Find(page)));
        // Steps are parted by exactly ", " and words by one blank; a second blank would make an
        // empty word.
        for (const QString &step : steps.split(", "))
            Do(step.split(' '));
        // note() puts a blank behind each word, so the last one is cut off here.
        QTEST(view->rootObject()->property("log").toString().trimmed(), "log");
        // Once all fingers are gone, the keyboard must not believe that somebody is still typing.
        QVERIFY(!view->rootObject()->property("isTyping").toBool() || !fingers.isEmpty());
    }

    /// It may jump or stand still.
    void BrokenClockMakesTheScreenNotDeaf_data() {
        QTest::addColumn<qint64>("jump");
        QTest::addColumn<bool>("stands");
        QTest::newRow("forward") << qint64(3600'000) << false;
        QTest::newRow("back") << qint64(-3600'000) << false;
        QTest::newRow("a little back") << qint64(-2000) << false;
        QTest::newRow("stands still") << qint64(0) << true;
    }
    void BrokenClockMakesTheScreenNotDeaf() {
        QFETCH(qint64, jump);
        QFETCH(bool, stands);
        view->rootObject()->setProperty("next", QVariant::fromValue(Find("menu")));
        // Clock and stage go on as usual; the stamps alone shift, for instance from 10,000,000 to
        // 6,400,000. With "stands" all of them are the same number.
        deviceClock += jump;
        deviceStands = stands;
        for (const char *step : {"tap here", "look", "wait 500", "tap there", "look", "tap there"})
            Do(QString(step).split(' '));
        // Not trimmed, hence the blank at the end.
        QCOMPARE(view->rootObject()->property("log").toString(), "home row row ");
    }

private:
    // Searches depth first and returns the first match. Hidden items are found too, which is
    // needed since a page is looked up before it is shown.
    static QQuickItem *FindIn(QQuickItem *item, const QString &name) {
        if (item->objectName() == name)
            return item;
        for (QQuickItem *child : item->childItems())
            if (QQuickItem *found = FindIn(child, name))
                return found;
        return nullptr;
    }
    QQuickItem *Find(const QString &name) const { return FindIn(view->rootObject(), name); }

    // Two words are a pair of coordinates, so the name of a button has to be a single word.
    QPointF Place(const QStringList &words) const {
        if (words.size() == 2)
            return {words[0].toDouble(), words[1].toDouble()};
        if (words[0] == "here")
            return {200, 300};
        if (words[0] == "there")
            return {600, 100};
        const QQuickItem *item = Find(words[0]);
        // A misspelt name ends the whole run instead of touching a wrong place.
        if (!item)
            qFatal("no %s", qPrintable(words[0]));
        return item->mapToScene({item->width() / 2, item->height() / 2});
    }

    // Reads a step from left to right: first a delay, if there is one, then "with", then the verb
    // and what belongs to it. "400 with hold here" has all three.
    void Do(QStringList words) {
        qint64 time = clock.elapsed();
        bool isLate = false;
        if (const int delay = words.front().toInt(&isLate); isLate) {
            words.removeFirst();
            // Counted from the last picture. If that moment has passed, as with -100, nothing is
            // slept and the old time goes into the stamp.
            time = drawn + delay;
            // The program is busy meanwhile.
            QThread::msleep(
                static_cast<unsigned long>(std::max<qint64>(0, time - clock.elapsed())));
        }
        static constexpr int Finger = 1, Hand = 2, Palm = 3;
        // Holds for one step. "with" suits verbs that change one finger once; a tap would
        // overwrite its own press before it is told.
        isTold = words.front() != "with";
        if (!isTold)
            words.removeFirst();
        const QString verb = words.takeFirst();
        // Functions of the stage have parameters without a type, which QML takes as QVariant.
        const auto invoke = [&](const char *function) {
            QMetaObject::invokeMethod(view->rootObject(), function, Q_ARG(QVariant, words.front()));
        };
        // Press and release bear the same time, so a tap has no length of its own.
        if (verb == "tap") {
            Touch(time, Tapping, Place(words));
            Lift(time, Tapping);
        } else if (verb == "hold") {
            Touch(time, Finger, Place(words));
        } else if (verb == "release") {
            Lift(time, Finger);
        } else if (verb == "rest") {
            Touch(time, Hand, Place(words));
        } else if (verb == "lift") {
            Lift(time, Hand);
        } else if (verb == "lean") {
            Touch(time, Palm, Place(words));
        } else if (verb == "leave") {
            Lift(time, Palm);
        } else if (verb == "swipe" || verb == "drag") {
            // Eleven points, 20 apart, in about 55 ms and without the event loop, so the program
            // gets no time to draw between them.
            for (int y = 400; y >= 200; y -= 20) {
                Touch(clock.elapsed(), Finger, {200, double(y)});
                QThread::msleep(5);
            }
            if (verb == "swipe")
                Lift(clock.elapsed(), Finger);
        } else if (verb == "look") {
            // Buttons of a message are made when it appears, so wait for the named one first.
            if (!words.isEmpty())
                QTRY_VERIFY(Find(words.front()));
            // The spy must exist before the update is asked for, or the frame might be missed. The
            // update makes a frame come even if nothing has changed, and thereby renews the time
            // from which the next delay counts.
            QSignalSpy frames(view.get(), &QQuickWindow::frameSwapped);
            view->update();
            frames.wait();
        } else if (verb == "scan") {
            // A scan is a key typed into whatever has the focus, after which the focus goes back
            // to the copies.
            QTest::keyClick(view.get(), Qt::Key_1);
            invoke("focusNextField");
        } else if (verb == "wait") {
            QTest::qWait(words.front().toInt());
        } else {
            // Other verbs are names of functions on the stage: ask, forget, fill, choose, say and
            // show.
            invoke(qPrintable(verb));
        }
    }

    // Apart from the other fingers, so that a tap can come while those rest.
    static constexpr int Tapping = 0;
    void Touch(qint64 time, int finger, QPointF place) {
        // A finger that is already on the screen moves; a new one presses.
        changes[finger] = fingers.contains(finger) ? QEventPoint::Updated : QEventPoint::Pressed;
        fingers[finger] = place;
        Tell(time);
    }
    void Lift(qint64 time, int finger) {
        // Its place stays known until Tell has sent the release.
        changes[finger] = QEventPoint::Released;
        Tell(time);
    }
    void Tell(qint64 time) {
        // The change is kept and goes out with the next one, in the same event.
        if (!isTold)
            return;
        QList<QWindowSystemInterface::TouchPoint> points;
        // An event has to list all fingers on the screen; those without a change are told as
        // stationary.
        for (auto finger = fingers.cbegin(); finger != fingers.cend(); ++finger) {
            QWindowSystemInterface::TouchPoint point;
            point.id = finger.key();
            point.state = changes.value(finger.key(), QEventPoint::Stationary);
            // A fingertip of 8 by 8 around the place, in coordinates of the whole screen.
            point.area = QRectF(view->mapToGlobal(*finger) - QPointF(4, 4), QSizeF(8, 8));
            points += point;
        }
        // Synchronous, so the window has handled the touch when this returns and the next step
        // meets the result.
        QWindowSystemInterface::handleTouchEvent<QWindowSystemInterface::SynchronousDelivery>(
            view.get(), static_cast<ulong>(deviceClock + (deviceStands ? 0 : time)), &screen,
            points);
        // Lifted fingers go after sending, so they are told exactly once. If they stayed, the next
        // event would call them stationary.
        fingers.removeIf(
            [this](auto finger) { return changes.value(finger.key()) == QEventPoint::Released; });
        changes.clear();
    }

    // Up to ten points at once; the steps use four at most.
    QPointingDevice screen{"touch screen",
                           1,
                           QInputDevice::DeviceType::TouchScreen,
                           QPointingDevice::PointerType::Finger,
                           QInputDevice::Capability::Position,
                           10,
                           0};
    std::unique_ptr<AllFacades> facades;
    std::unique_ptr<QQuickView> view;
    QElapsedTimer clock;
    // In ms since the clock started, like the times that Do hands on.
    qint64 drawn = 0;
    qint64 deviceClock = 0; ///< where it began
    bool deviceStands = false;
    QMap<int, QPointF> fingers; ///< that are on the screen
    // What has happened to a finger since the last event; empty after each Tell that sends.
    QMap<int, QEventPoint::State> changes;
    bool isTold = true; ///< at once
};

int main(int argc, char **argv) {
    // Without the variable the program hands over to RunInOwnRoot and makes neither application
    // nor test here.
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    UseTouchScreen();
    QGuiApplication application(argc, argv);
    InputGuardTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "InputGuardTest.moc"
