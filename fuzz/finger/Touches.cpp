/*
 * Drives the window of the process it is loaded into by commands from standard input. A socket
 * notifier wakes Read, which hands the split words to Do; a step either acts on the screen or
 * gives back text, and one "done" line ends it. The steps that look for a button only name the
 * point, so the tap itself has to be sent as a step of its own. The constructor also installs
 * hooks that keep a set of living objects, which Count reads under the same mutex, and a handler
 * that mixes warnings into the answers.
 */
#include "walk/Screen.h"

#include <QGenericPlugin>
#include <QGuiApplication>
#include <QMap>
#include <QMetaEnum>
#include <QMutex>
#include <QQmlEngine>
#include <QSet>
#include <QSocketNotifier>

#include <private/qhooks_p.h>

#include <cstdio>
#include <fstream>
#include <iostream>
#include <malloc.h>

/// Only the address sanitizer has it. NOLINTNEXTLINE(bugprone-reserved-identifier)
extern "C" std::size_t __sanitizer_get_current_allocated_bytes() __attribute__((weak));

// Output to a pipe is buffered in blocks: without the flush the reader would wait for a line that
// is still in here.
static void Tell(const QString &line) {
    std::printf("%s\n", qPrintable(line));
    std::fflush(stdout);
}

// Line breaks become spaces, so that a warning stays one line and none of its text can pass for an
// answer.
static void TellWarning(QtMsgType type, const QMessageLogContext &, const QString &text) {
    if (type != QtDebugMsg && type != QtInfoMsg)
        Tell("warning: " + QString(text).replace('\n', ' '));
}

/// All objects of Qt that live, from Qt's own hooks. The last ones die after the program's own.
static QMutex objectsMutex;
// Made with new and never deleted, so no destructor at exit takes the set away from RemoveObject.
static auto &objects = *new QSet<const QObject *>;
// Qt calls this from the constructor of QObject, in whichever thread that runs. The derived class
// does not exist yet, so only the pointer is kept and Count asks for the class later.
static void AddObject(QObject *object) {
    const QMutexLocker lock(&objectsMutex);
    objects.insert(object);
}
static void RemoveObject(QObject *object) {
    const QMutexLocker lock(&objectsMutex);
    objects.remove(object);
}

/// Touches the screen from within its program, as the program Finger asks: Qt loads it by
/// QT_QPA_GENERIC_PLUGINS=touches. It reads a step from each line and answers "done".
class Touches : public QObject {
    Q_OBJECT

public:
    Touches() : input(fileno(stdin), QSocketNotifier::Read) {
        qInstallMessageHandler(TellWarning);
        // Objects made earlier, this one and its notifier among them, are missing from the set.
        // Removing them later does nothing.
        qtHookData[QHooks::AddQObject] = reinterpret_cast<quintptr>(&AddObject);
        qtHookData[QHooks::RemoveQObject] = reinterpret_cast<quintptr>(&RemoveObject);
        connect(&input, &QSocketNotifier::activated, this, &Touches::Read);
    }

private:
    void Read() {
        // One line is read for each wake-up. The stream may buffer more than that, and the
        // notifier knows nothing of it, so the next step should come only after the answer to this
        // one.
        std::string line;
        // Finger is gone. An orderly end would wait for what its last step waits for.
        if (!std::getline(std::cin, line))
            std::_Exit(1);
        const QStringList words = QString::fromStdString(line).split(' ');
        Screen screen(Screen::ShownWindow());
        const QString answer = Do(screen, words);
        Tell("done " + answer);
    }

    QString Do(Screen &screen, const QStringList &words) {
        // A missing word or one that is no number counts as 0, so "press" alone means the first
        // button.
        const auto number = [&](int i) { return words.value(i).toInt(); };
        const QPointF place(number(1), number(2)), other(number(3), number(4));
        // Splitting gives at least one word, even for an empty line, so there is a front.
        const QString &step = words.front();
        if (step == "tap" || step == "hold") {
            screen.Press(place);
            // For "hold 100 200 800" the third number is the time to wait, not a coordinate.
            Screen::Wait(step == "tap" ? 30 : number(3));
            screen.Release(place);
        } else if (step == "both") {
            screen.Press(place);
            screen.TapWithAnother(other);
            screen.Release(place);
        } else if (step == "drag") {
            static constexpr int Moves = 8;
            const QPointF way = other - place;
            screen.Press(place);
            // From 0,0 to 80,40 the first move goes to 10,5 and the eighth to 80,40, where the
            // finger is then lifted.
            for (int i = 1; i <= Moves; ++i) {
                Screen::Wait(15);
                screen.Move(place + way * i / Moves);
            }
            screen.Release(place + way);
        } else if (step == "key") {
            const auto keys = QMetaEnum::fromType<Qt::Key>();
            const QString name = words.value(1);
            // "key A" looks up Key_A and types "a"; "key Return" has no text. A name that Qt does
            // not know gives -1.
            const int key = keys.keyToValue(qPrintable("Key_" + name));
            screen.Key(key, name.size() == 1 ? name.toLower() : QString());
        } else if (step == "wait") {
            Screen::Wait(number(1));
        } else if (step == "settle") {
            screen.Settle();
        } else if (step == "picture") {
            screen.window.grabWindow().save(words.value(1));
        } else if (step == "press") {
            return Button(screen, number(1), [](const QQuickItem &) { return true; });
        } else if (step == "look") {
            return Button(screen, number(1), IsWay);
        } else if (step == "leave") {
            return Button(screen, 0, IsHome);
        } else if (step == "count") {
            return Count(screen);
        }
        // Steps without a result end here, and so does an unknown word.
        return {};
    }

    /// A tap on the number'th of the accepted buttons. The first button of a message says no; where
    /// all are accepted, any may answer.
    template <typename Accepts>
    static QString Button(const Screen &screen, int number, Accepts accepts) {
        std::vector<QPointF> buttons;
        bool isAsked = false;
        for (const auto &[item, place, scrolls] : screen.Look()) {
            // Buttons listed before the message are dropped, so that the answer goes to the
            // message. Its first enabled button is taken even if the filter refuses it: otherwise
            // "look" could find no way past a message.
            if (Screen::Is(*item, "KCMessagePanel")) {
                buttons.clear();
                isAsked = true;
            }
            // The place must be higher than 0.6 of the item: a button 50 high needs more than 30.
            if (item->isEnabled() && Screen::Is(*item, "QQuickAbstractButton") &&
                (accepts(*item) || (isAsked && buttons.empty())) &&
                place.height() > 0.6 * item->height())
                buttons.push_back(place.center());
        }
        if (buttons.empty())
            return {};
        // The remainder makes any number hit a button: 7 among three buttons picks the one at
        // index 1.
        const QPoint place = buttons[static_cast<std::size_t>(number) % buttons.size()].toPoint();
        return QString("tap %1 %2").arg(place.x()).arg(place.y());
    }

    static bool IsHome(const QQuickItem &button) {
        return button.property("picture").toString().endsWith("home.svg");
    }
    /// Whether it only opens or leaves a page.
    static bool IsWay(const QQuickItem &button) {
        // Decided before the other rules: a row that is a switch would change something instead of
        // opening a page.
        if (Screen::Is(button, "MenuRow"))
            return !button.property("isSwitch").toBool();
        return IsHome(button) || button.property("picture").toString().endsWith("back.svg") ||
               Screen::Above(const_cast<QQuickItem *>(&button),
                             [](const QQuickItem &item) { return Screen::Is(item, "HomeScreen"); });
    }

    /// Bytes in use and resident, and the objects of each class: "8123456 91234567 KCButton=12 …".
    QString Count(const Screen &screen) const {
        // Garbage goes first, with a pause for what is deleted later, so that two counts can be
        // compared. It needs at least one item on the screen.
        qmlEngine(screen.Look().front().item)->collectGarbage();
        Screen::Wait(100);
        // The weak symbol has a null address unless the sanitizer is linked in. With it, malloc is
        // replaced and mallinfo2 would not see the allocations.
        const std::size_t bytes = __sanitizer_get_current_allocated_bytes
                                      ? __sanitizer_get_current_allocated_bytes()
                                      : mallinfo2().uordblks;
        QMap<QString, int> counts;
        const QMutexLocker lock(&objectsMutex);
        // Objects of other threads may be half destroyed at this moment, so their virtual
        // metaObject() is not called. Create or delete no QObject while the lock is held: the
        // hooks would wait for the same mutex. "KCButton_QMLTYPE_12" counts as "KCButton".
        for (const QObject *object : objects)
            if (object->thread() == thread())
                ++counts[QString(object->metaObject()->className()).section("_QML", 0, 0)];
        std::ifstream memory("/proc/self/statm");
        std::size_t pages = 0, resident = 0;
        memory >> pages >> resident;
        // The second field of statm counts resident pages, taken as 4096 bytes each: 1000 pages
        // give 4096000.
        QString answer = QString("%1 %2").arg(bytes).arg(resident * 4096);
        for (auto count = counts.cbegin(); count != counts.cend(); ++count)
            answer += QString(" %1=%2").arg(count.key()).arg(count.value());
        return answer;
    }

    QSocketNotifier input;
};

class TouchesPlugin : public QGenericPlugin {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "touches.json")

public:
    QObject *create(const QString &, const QString &) override { return new Touches; }
};

#include "Touches.moc"
