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

bool RepeatFilter::IsSameEnter(const QKeyEvent &key, QQuickItem *field) {
    const bool isTab = key.key() == Qt::Key_Tab;
    if (!isTab && key.key() != Qt::Key_Return && key.key() != Qt::Key_Enter) {
        enter = {};
        return false;
    }
    // Of two at once, one is a Tab where a scanner leaves the field between them empty. The first
    // has led on to that field, so it lies lower.
    const bool leavesEmpty =
        (isTab || wasTab) && entered && field && field->mapFromItem(entered, QPointF()).y() < 0;
    entered = field;
    wasTab = isTab;
    // The key on the screen sends it as the finger leaves.
    const bool isAtOnce = !(enter + (key.spontaneous() ? 0 : held)).hasExpired();
    const bool isSame = key.isAutoRepeat() || (isAtOnce && !leavesEmpty);
    // Scanners send it twice at once. A busy system does not tell which keys are repeats.
    if (key.spontaneous())
        Start(enter, 90);
    // A finger taps the key on the screen twice.
    else if (!isSame)
        Start(enter, QGuiApplication::styleHints()->mouseDoubleClickInterval());
    return isSame;
}

bool RepeatFilter::JoinAccent(QObject *window, const QKeyEvent &key) {
    // In the order of their keys: each by itself, and at a letter
    static constexpr QStringView accents = u"`'^~¯˘˙\"˚˝ˇ¸˛";
    static constexpr QStringView marks =
        u"\u0300\u0301\u0302\u0303\u0304\u0306\u0307\u0308\u030A\u030B\u030C\u0327\u0328";
    const int place = key.key() - Qt::Key_Dead_Grave;
    if (place >= 0 && place < accents.size()) {
        accent = place;
        Start(accented, 2000);
        return true;
    }
    // Shift may come in between.
    if (accented.hasExpired() || key.text().isEmpty())
        return false;
    accented = {};
    if (!key.text()[0].isPrint())
        return false;
    const QString joined = (key.text() + marks[accent]).normalized(QString::NormalizationForm_C);
    QKeyEvent letter(QEvent::KeyPress, key.key(), key.modifiers(),
                     joined.size() == 1 ? joined : accents[accent] + key.text().trimmed());
    QCoreApplication::sendEvent(window, &letter);
    return true;
}

bool RepeatFilter::eventFilter(QObject *window, QEvent *event) {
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
    case QEvent::KeyPress: {
        const auto &key = *static_cast<QKeyEvent *>(event);
        return IsSameEnter(key, static_cast<QQuickWindow *>(window)->activeFocusItem()) ||
               JoinAccent(window, key);
    }
    default:
        return false;
    }
}

#include "moc_RepeatFilter.cpp"
