/*
 * Looks for a Qt Quick window on every turn of the event loop, then lets the swapped frames of
 * that window drive a queue of steps. A step whose item is not there yet stays at the front and
 * asks for another frame. Both kinds of search walk the item tree through Find. The times count
 * from one shared instant, which is the given start of the program until a tap replaces it.
 */
#include <QCoreApplication>
#include <QFile>
#include <QGenericPlugin>
#include <QGuiApplication>
#include <QMouseEvent>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTimer>

#include <chrono>
#include <cstdio>

/// Measures a Qt Quick program from within, without a line in the program itself: Qt loads it by
/// QT_QPA_GENERIC_PLUGINS=screenprobe. It follows PROBE_STEPS, a list of "see:TYPE" (wait for a
/// frame that shows an item of that QML type), "tap:TEXT" (touch that text or picture) and "end".
/// It prints the milliseconds of each "see", at the end the peak of the memory, and ends the
/// program.
class ScreenProbe : public QObject {
    Q_OBJECT

public:
    explicit ScreenProbe() : steps(qEnvironmentVariable("PROBE_STEPS").split(';')) {
        // Microseconds of the steady clock, taken by the process that starts this one. On Linux
        // both read the same monotonic clock, so the two can be subtracted.
        began = qEnvironmentVariable("PROBE_BEGAN").toLongLong();
        // The plugin is created before the program has a window, so a timer of zero keeps looking.
        startTimer(0);
    }

protected:
    void timerEvent(QTimerEvent *event) override {
        for (QWindow *shown : QGuiApplication::topLevelWindows()) {
            window = qobject_cast<QQuickWindow *>(shown);
            if (!window)
                continue;
            // Without this, each further turn would connect the signal again and a frame would run
            // several steps.
            killTimer(event->timerId());
            connect(window, &QQuickWindow::frameSwapped, this, &ScreenProbe::Continue);
            return;
        }
    }

private:
    static qint64 Now() {
        return std::chrono::steady_clock::now().time_since_epoch() / std::chrono::microseconds(1);
    }

    // Searches depth first, a parent before its children, and gives the first match. An invisible
    // item rules out its whole subtree, since its children cannot be seen either.
    template <typename Matches> QQuickItem *Find(QQuickItem *item, Matches matches) {
        if (!item->isVisible())
            return nullptr;
        if (matches(item))
            return item;
        for (QQuickItem *child : item->childItems())
            if (QQuickItem *found = Find(child, matches))
                return found;
        return nullptr;
    }

    void Continue() {
        if (steps.isEmpty() || resting)
            return;
        // Takes all that follows the first colon, so a text may itself contain colons.
        const QString argument = steps.first().section(':', 1);
        if (steps.first().startsWith("see:")) {
            // The class name of a type defined in QML goes on with "_QML" after the type, so
            // "see:Bare" does not match BareMenu.
            const QByteArray type = argument.toUtf8() + "_QML";
            // A still window swaps no frames, so update() asks for one, whose swap leads back
            // here.
            if (!Find(window->contentItem(), [&](QQuickItem *item) {
                    return QByteArrayView(item->metaObject()->className()).startsWith(type);
                }))
                return window->update();
            std::printf("%.3f\n", (Now() - began) / 1000.0);
            std::fflush(stdout);
            steps.removeFirst();
            // What follows the frame is not part of the next step.
            resting = true;
            // Calls Continue itself after the pause, because the page may be at rest by then and
            // swap no more frames.
            QTimer::singleShot(300, this, [this] {
                resting = false;
                Continue();
            });
        } else if (steps.first().startsWith("tap:")) {
            QQuickItem *text = Find(window->contentItem(), [&](QQuickItem *item) {
                return item->property("text").toString() == argument ||
                       item->property("picture").toString() == argument;
            });
            if (!text)
                return window->update();
            steps.removeFirst();
            const QPointF place = text->mapToScene(QPointF(text->width() / 2, text->height() / 2));
            Touch(QEvent::MouseButtonPress, place, Qt::LeftButton);
            // The time starts before the release, since a click is normally handled there and
            // sendEvent runs the handlers before it returns.
            began = Now();
            Touch(QEvent::MouseButtonRelease, place, Qt::NoButton);
        } else {
            PrintPeakMemory();
            steps.clear();
            QCoreApplication::quit();
        }
    }

    // The last argument is the state after the event: the left button is held after a press, none
    // after a release.
    void Touch(QEvent::Type type, QPointF place, Qt::MouseButtons buttons) {
        QMouseEvent event(type, place, window->mapToGlobal(place), Qt::LeftButton, buttons, {});
        QCoreApplication::sendEvent(window, &event);
    }

    // The kernel gives the peak resident size in kB: "VmHWM: 51200 kB" has 51200 as its field 1
    // and prints 50.000 MiB.
    static void PrintPeakMemory() {
        QFile status("/proc/self/status");
        if (!status.open(QIODevice::ReadOnly))
            return;
        for (const QByteArray &line : status.readAll().split('\n'))
            if (line.startsWith("VmHWM"))
                std::printf("%.3f\n", line.simplified().split(' ').value(1).toDouble() / 1024);
    }

    QStringList steps;
    qint64 began;
    bool resting = false;
    QQuickWindow *window = nullptr;
};

class ScreenProbePlugin : public QGenericPlugin {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "screenprobe.json")

public:
    QObject *create(const QString &, const QString &) override { return new ScreenProbe; }
};

#include "ScreenProbe.moc"
