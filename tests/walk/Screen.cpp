/*
 * Reads a Qt Quick window as a user would see it and plays touches and keys into it. Look() walks
 * the item tree in drawing order and drops what is clipped away or covered; Text() turns the
 * result into a string, and Settle() compares such strings until the screen stands still. Waiting
 * runs the event loop, so the program goes on meanwhile.
 */
#include "walk/Screen.h"

#include <QCoreApplication>
#include <QElapsedTimer>
#include <QEventLoop>
#include <QGuiApplication>
#include <QQmlContext>
#include <QQmlExpression>
#include <QStyleHints>
#include <QTest>
#include <QTimer>

#include <algorithm>

// Types defined in QML get a generated class name, such as Name_QMLTYPE_3, so the part before _QML
// counts as a match too. Base classes are searched as well.
bool Screen::Is(const QObject &item, const char *type) {
    for (const QMetaObject *meta = item.metaObject(); meta; meta = meta->superClass()) {
        const QByteArrayView name(meta->className());
        if (name == type ||
            (name.startsWith(type) && name.sliced(qstrlen(type)).startsWith("_QML")))
            return true;
    }
    return false;
}

/// Whether the item hides what lies under it. A dimmed page can neither be read nor touched.
static bool Hides(const QQuickItem &item) {
    return Screen::Is(item, "QQuickRectangle") &&
           item.property("color").value<QColor>().alphaF() > 0.3;
}

static void Look(QQuickItem &item, QRectF clip, bool scrolls, std::vector<Screen::Seen> &seen) {
    // Returning here leaves out the children too, as they are hidden along with their parent.
    if (!item.isVisible() || item.opacity() < 0.1)
        return;
    const QRectF place = item.mapRectToScene(item.boundingRect());
    if (item.clip())
        clip &= item.mapRectToScene(item.clipRect());
    const QRectF part = place & clip;
    if (!part.isEmpty()) {
        // Items seen so far lie underneath. One goes only if it is covered whole, and ancestors
        // stay, since a child does not hide its parent's other content.
        if (Hides(item))
            std::erase_if(seen, [&](const auto &other) {
                return part.contains(other.place) && !other.item->isAncestorOf(&item);
            });
        seen.push_back({&item, part, scrolls});
    }
    QList<QQuickItem *> children = item.childItems();
    // The sort has to be stable: siblings of equal z are drawn in their given order.
    std::ranges::stable_sort(children, {}, &QQuickItem::z);
    for (QQuickItem *child : children)
        Look(*child, clip, scrolls || Screen::Is(item, "QQuickFlickable"), seen);
}

QQuickWindow &Screen::ShownWindow() {
    // This has no time limit and returns only once a Quick window is exposed.
    for (;; Wait(20))
        for (QWindow *shown : QGuiApplication::topLevelWindows())
            if (auto *window = qobject_cast<QQuickWindow *>(shown); window && window->isExposed())
                return *window;
}

Screen::Screen(QQuickWindow &window) : window(window) {
    // Tests tap faster than people.
    QGuiApplication::styleHints()->setMouseDoubleClickInterval(0);
    QQmlExpression(qmlContext(&window), &window, "KCSettings.arrivalTime = 0").evaluate();
}

std::vector<Screen::Seen> Screen::Look() const {
    std::vector<Seen> seen;
    ::Look(*window.contentItem(), QRectF(QPointF(), window.size()), false, seen);
    return seen;
}

QString Screen::Text() const {
    QString text;
    for (const auto &[item, place, scrolls] : Look())
        for (const char *name : {"text", "source", "on", "checked", "color"})
            if (const QVariant value = item->property(name); value.isValid())
                text += QString("%1 %2 %3\n").arg(value.toString()).arg(place.x()).arg(place.y());
    return text;
}

static QTest::QTouchEventSequence &Fingers(QQuickWindow &window) {
    // Automatic sending is off, so nothing reaches the window before commit().
    static auto fingers = QTest::touchEvent(&window, QTest::createTouchDevice(), false);
    return fingers;
}

void Screen::Press(QPointF place) { Fingers(window).press(0, place.toPoint()).commit(); }
void Screen::Move(QPointF place) { Fingers(window).move(0, place.toPoint()).commit(); }
void Screen::Release(QPointF place) { Fingers(window).release(0, place.toPoint()).commit(); }

// Finger 0 must already be down, as it is reported as resting while finger 1 taps.
void Screen::TapWithAnother(QPointF place) {
    Fingers(window).stationary(0).press(1, place.toPoint()).commit();
    Fingers(window).stationary(0).release(1, place.toPoint()).commit();
}

void Screen::Key(int key, const QString &text) {
    QTest::sendKeyEvent(QTest::Click, &window, static_cast<Qt::Key>(key), text, Qt::NoModifier);
}

void Screen::Wait(int milliseconds) {
    // In steps, so that on a busy machine the program gets as much done meanwhile as on a quiet
    // one.
    static constexpr int Step = 10;
    // For 25 milliseconds the steps are 10, 10 and 5.
    for (int left = milliseconds; left > 0; left -= Step) {
        QEventLoop loop;
        QTimer::singleShot(std::min(left, Step), &loop, &QEventLoop::quit);
        loop.exec();
    }
}

void Screen::Settle() const {
    static constexpr int Pause = 30, Longest = 3000;
    QElapsedTimer timer;
    timer.start();
    QString before;
    // Ends when two texts 30 milliseconds apart are equal, or after about 3 seconds without an
    // error. An empty screen ends it at once.
    for (QString now = Text(); now != before && timer.elapsed() < Longest; now = Text()) {
        before = now;
        Wait(Pause);
    }
}
