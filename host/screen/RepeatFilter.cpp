#include "host/screen/RepeatFilter.h"

#include <QGuiApplication>
#include <QLineF>
#include <QStyleHints>

static bool IsNear(QPointF place, QPointF other) {
    static constexpr int FingerWidth = 40; // pixels
    return QLineF(place, other).length() < FingerWidth;
}

/// Where the item takes touches.
static QRectF AreaOf(const QQuickItem &item) {
    const auto *mask = qobject_cast<QQuickItem *>(item.containmentMask());
    const QQuickItem &area = mask ? *mask : item;
    return area.mapRectToScene(area.boundingRect());
}

RepeatFilter::RepeatFilter(QQuickWindow *window) : QObject(window) {
    window->installEventFilter(this);
}

/// What waits until the program is done comes at once, however long that takes.
void RepeatFilter::Start(QDeadlineTimer &timer, int milliseconds) {
    timer = QDeadlineTimer::Forever;
    const auto start = [&timer, milliseconds] {
        if (timer.isForever())
            timer.setRemainingTime(milliseconds);
    };
    QMetaObject::invokeMethod(this, start, Qt::QueuedConnection);
}

void RepeatFilter::EndTap(QPointerEvent &event, const QEventPoint &finger) {
    held = static_cast<qint64>(finger.timeHeld() * 1000);
    auto *item = qobject_cast<QQuickItem *>(event.exclusiveGrabber(finger));
    // On a page, or on a shield, it does nothing.
    if (!item || item->inherits("QQuickPane"))
        return;
    const QPointF place = finger.pressPosition();
    if (item != touched && touchedArea.contains(place) && IsNear(place, touchedPlace) &&
        !(tap + held).hasExpired()) {
        event.setExclusiveGrabber(finger, nullptr);
    } else if (IsNear(place, finger.position())) {
        touched = item;
        touchedArea = AreaOf(*item);
        touchedPlace = place;
        Start(tap, QGuiApplication::styleHints()->mouseDoubleClickInterval());
    }
}

bool RepeatFilter::IsSameEnter(const QKeyEvent &key) {
    if (key.key() != Qt::Key_Return && key.key() != Qt::Key_Enter && key.key() != Qt::Key_Tab) {
        enter = {};
        return false;
    }
    // The key on the screen sends it as the finger leaves.
    const bool isSame =
        key.isAutoRepeat() || !(enter + (key.spontaneous() ? 0 : held)).hasExpired();
    // Scanners send it twice at once. A busy system does not tell which keys are repeats.
    if (key.spontaneous())
        Start(enter, 90);
    // A finger taps the key on the screen twice.
    else if (!isSame)
        Start(enter, QGuiApplication::styleHints()->mouseDoubleClickInterval());
    return isSame;
}

bool RepeatFilter::eventFilter(QObject *, QEvent *event) {
    switch (event->type()) {
    case QEvent::MouseButtonRelease:
    case QEvent::TouchUpdate:
    case QEvent::TouchEnd: {
        auto &touch = *static_cast<QPointerEvent *>(event);
        for (const QEventPoint &finger : touch.points())
            if (finger.state() == QEventPoint::Released)
                EndTap(touch, finger);
        return false;
    }
    case QEvent::KeyPress:
        return IsSameEnter(*static_cast<QKeyEvent *>(event));
    default:
        return false;
    }
}

#include "moc_RepeatFilter.cpp"
