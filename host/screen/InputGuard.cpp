#include "host/screen/InputGuard.h"

#include <QGuiApplication>
#include <QLineF>
#include <QStyleHints>
#include <QtGui/private/qeventpoint_p.h>
#include <QtQuick/private/qquickitem_p.h>
#include <QtQuick/private/qquickwindow_p.h>

#include <algorithm>

static constexpr qint64 Glance = 300, SecondGlance = 500, Reading = 1000; // ms
static constexpr qint64 LongestPress = 3000;                              // ms
static constexpr int TickTime = 50;                                       // ms
static constexpr int FingerWidth = 40, SwipeWay = 2 * FingerWidth;        // pixels
static constexpr double AimingSpeed = 0.5; // pixels in a ms, from the touch on
static constexpr qint64 Holding = 500;     // ms, then a key offers its accents

static bool IsList(const QQuickItem &item) { return item.inherits("QQuickFlickable"); }

/// Lists and pages can be touched anywhere, and nothing is pressed.
static bool IsGround(const QQuickItem &item) { return IsList(item) || item.inherits("QQuickPane"); }

/// They accept touches only to pass them on: texts look for links, and Qt's layer for popups lies
/// over all for as long as an application has a drawer.
static bool IsTransparent(const QQuickItem &item) {
    return item.inherits("QQuickText") || item.inherits("QQuickOverlay");
}

/// A MouseArea has a switch of its own, which Qt's function does not tell.
static bool IsEnabled(const QQuickItem &item) {
    return item.isEnabled() && item.property("enabled").toBool();
}

/// The item itself or the next around it of which this is true.
template <typename Matches> static QQuickItem *Around(QQuickItem *item, Matches matches) {
    while (item && !matches(*item))
        item = item->parentItem();
    return item;
}

static bool IsMarked(QQuickItem *item, const char *property) {
    return Around(item, [property](auto &other) { return other.property(property).toBool(); });
}

static QString MeaningOf(QQuickItem &item) {
    QString meaning;
    Around(&item, [&meaning](const auto &other) {
        meaning = other.property("meaning").toString();
        return !meaning.isEmpty();
    });
    return meaning;
}

InputGuard::InputGuard(QQuickWindow *window) : QObject(window), window(window) {
    clock.start();
    ticking.setInterval(TickTime);
    connect(&ticking, &QTimer::timeout, this, &InputGuard::NoteTick);
    connect(window, &QQuickWindow::afterAnimating, this, &InputGuard::Look);
    connect(window, &QQuickWindow::afterAnimating, this, &InputGuard::EndSwipes);
    // Qt may draw on another thread, and this one may be busy for long.
    connect(
        window, &QQuickWindow::frameSwapped, this,
        [this] {
            QMetaObject::invokeMethod(this, [this, time = clock.elapsed()] { NoteFrame(time); });
        },
        Qt::DirectConnection);
    // While Qt shows a popup, its layer takes the touches from the filters of the window.
    QCoreApplication::instance()->installEventFilter(this);
}

const InputGuard::Target *InputGuard::Picture::At(QPointF place) const {
    const auto found =
        std::ranges::find_if(targets, [&](const Target &target) { return target.Contains(place); });
    return found == targets.end() ? nullptr : &*found;
}

void InputGuard::Collect(QQuickItem &item, const QRectF &clip, std::vector<Target> &targets) {
    // Lists keep rows that have left, to use them again. Qt neither draws nor touches those.
    if (!item.isVisible() || QQuickItemPrivate::get(&item)->culled)
        return;
    const QRectF seen = item.clip() ? clip & item.mapRectToScene(item.clipRect()) : clip;
    QList<QQuickItem *> children = item.childItems();
    if (!std::ranges::is_sorted(children, {}, &QQuickItem::z))
        std::ranges::stable_sort(children, {}, &QQuickItem::z);
    for (auto child = children.crbegin(); child != children.crend(); ++child)
        Collect(**child, seen, targets);
    // Who taps a greyed button wants no other one. All else lets touches through while it is off.
    if (!item.acceptedMouseButtons() || IsTransparent(item) ||
        (!IsEnabled(item) && !item.inherits("QQuickAbstractButton")))
        return;
    const auto *mask = qobject_cast<QQuickItem *>(item.containmentMask());
    const QQuickItem &area = mask ? *mask : item;
    const QRectF place = seen & area.mapRectToScene({0, 0, area.width(), area.height()});
    if (!place.isEmpty())
        targets.push_back({&item, MeaningOf(item), place});
}

void InputGuard::Look() {
    if (last.list && last.list->property("flicking").toBool())
        last.scrolled = clock.elapsed();
    Picture now;
    Collect(*window->contentItem(), {QPointF(), window->size()}, now.targets);
    if (now.targets != pictures.back().targets) {
        pictures.push_back(std::move(now));
        while (pictures[1].time < ticks.front() - 2 * Reading)
            pictures.pop_front();
        if (!ticking.isActive())
            ticking.start();
    }
    if (std::ranges::any_of(fingers,
                            [this](const auto &finger) { return IsCovered(finger.second); }))
        LetGo();
}

void InputGuard::NoteFrame(qint64 time) {
    for (auto picture = pictures.rbegin(); picture != pictures.rend() && picture->time == Never;
         ++picture)
        picture->time = time;
}

void InputGuard::NoteTick() {
    ticks = {ticks.back(), clock.elapsed()};
    if (pictures.back().time < ticks.front() - 2 * Reading)
        ticking.stop();
}

/// When the finger came down, which may be long before the program sees it. The clock of the touch
/// screen tells, but one that jumps or stands still must not make the screen deaf: a touch waits no
/// longer than the program was busy.
qint64 InputGuard::TimeOf(const QPointerEvent &event) {
    const auto told = static_cast<qint64>(event.timestamp());
    clockAhead = std::min(clockAhead, clock.elapsed() - told);
    return std::max(ticks.front(), told + clockAhead);
}

/// Since when the same thing has stood there, whatever it says if that does not matter.
qint64 InputGuard::SeenSince(const Touch &touch, bool hasMeaning) const {
    qint64 since = Never;
    for (auto picture = pictures.rbegin(); picture != pictures.rend(); ++picture) {
        const Target *target = picture->At(touch.place);
        if (!target ||
            (hasMeaning ? !target->IsSame(touch.target) : target->item != touch.target.item))
            break;
        since = picture->time;
    }
    return since;
}

/// Whether it has come to its place in a list that had stood there before. What means the same as
/// the one before it has only been made anew.
bool InputGuard::HasMoved(const Touch &touch) const {
    const QQuickItem *list = Around(touch.target.item, IsList);
    const qint64 since = SeenSince(touch);
    const Target *before = nullptr;
    bool hasStood = false;
    for (const Picture &picture : pictures) {
        if (picture.time >= since)
            break;
        before = picture.At(touch.place);
        hasStood = hasStood ||
                   std::ranges::find(picture.targets, list, &Target::item) != picture.targets.end();
    }
    return list && hasStood &&
           !(before && !before->meaning.isEmpty() && before->meaning == touch.target.meaning);
}

/// Without a pause since the last touch that counted.
bool InputGuard::GoesOn(qint64 time) const {
    return time < std::max(last.end, refusedEnd) + 2 * Reading;
}

/// Where a finger has just been, with or without effect. Who scrolls has looked meanwhile, and
/// means what that has brought to this place.
bool InputGuard::IsSecondTap(const Touch &touch) const {
    const auto isNear = [&touch](QPointF place) {
        return QLineF(touch.place, place).length() < FingerWidth;
    };
    return SeenSince(touch) > last.scrolled + Glance && GoesOn(touch.time) &&
           (isNear(last.place) || isNear(last.missed) ||
            (!IsMarked(touch.target.item, "hasKeys") && last.button.contains(touch.place)));
}

bool InputGuard::Counts(const Touch &touch) const {
    const qint64 since = SeenSince(touch);
    const bool isFinal = IsMarked(touch.target.item, "isFinal");
    // Who goes on tapping has not looked yet, least of all under a finger that rests.
    const bool isHasty =
        touch.time < refusedEnd + Reading && !IsMarked(touch.target.item, "stopsPrinter");
    if (since < last.time || !IsSecondTap(touch)) {
        if (IsMarked(touch.target.item, "hasKeys")) {
            const qint64 shown = SeenSince(touch, false);
            const bool isAskedFor = shown < last.end + Reading;
            return shown <= touch.time - (isAskedFor ? 0 : Glance);
        }
        // The finger may be on its way to a row that has moved by itself, also behind a tap. Those
        // that the tap has brought together with their list have not.
        const bool isExpected = !last.isStop && since >= last.time && since < last.end + Reading &&
                                !HasMoved(touch) && !IsMarked(touch.target.item, "comesByItself");
        if (!isFinal || isExpected)
            return since <= touch.time - Glance;
        // Who has just stopped the printer may tap again with a knuckle beside, and as its job
        // ends, those that wait move.
        return last.isStop && GoesOn(touch.time) ? std::max(since, last.end) <= touch.time - Reading
                                                 : since <= touch.time - SecondGlance;
    }
    const qint64 needed = isFinal ? Reading : SecondGlance;
    // Whatever insists is heard in the end.
    return since <= touch.time - (isHasty ? 2 * needed + refusedTime : needed);
}

/// Whether something else lies over all of what the finger holds, or it says something else now.
bool InputGuard::IsCovered(const Touch &touch) const {
    const std::vector<Target> &targets = pictures.back().targets;
    const auto held = std::ranges::find(targets, touch.target.item, &Target::item);
    // Qt lets go of what has gone, and a list keeps the finger that has moved a row out of sight.
    if (held == targets.end())
        return false;
    // It counts where it is now: a list moves the next row to its place. A row may be as large as
    // its list.
    return held->meaning != touch.target.meaning ||
           std::any_of(targets.begin(), held, [&held](const Target &target) {
               return target.place.contains(held->place) && !held->item->isAncestorOf(target.item);
           });
}

void InputGuard::LetGo() {
    fingers.clear();
    window->contentItem()->setEnabled(false);
    window->contentItem()->setEnabled(true);
}

static bool IsPressed(const QQuickItem *item) { return item && item->property("pressed").toBool(); }

void InputGuard::Touch::MoveTo(QPointF now, qint64 when) {
    const double step = QLineF(reached, now).length();
    if (step < QGuiApplication::styleHints()->startDragDistance())
        return;
    if (way < FingerWidth)
        left = when;
    way += step;
    reached = now;
}

/// As switches and sliders do with the finger that pushes them.
static bool KeepsFinger(const QQuickItem &item) {
    return item.keepTouchGrab() || item.keepMouseGrab();
}

/// Whether it is a hand that lies there, once another finger comes. Beside a finger that presses
/// slowly or steps a number, the next one is a knuckle of its own hand.
bool InputGuard::Touch::Rests(qint64 now) const {
    return time < now - Reading && (IsPressed(target.item) || IsMarked(target.item, "hasKeys")) &&
           !KeepsFinger(*target.item) && !IsMarked(target.item, "repeats") &&
           !IsMarked(target.item, "stopsPrinter");
}

/// Lists have taken their fingers by now.
void InputGuard::EndSwipes() {
    for (const auto &[id, touch] : fingers) {
        QQuickItem *const item = touch.target.item;
        if (!item || touch.way < SwipeWay)
            continue;
        // Who slides to another key looks first, and then aims. The way to an accent may be long,
        // but it begins when the key offers it.
        const bool isKey =
            touch.left < touch.time + Holding &&
            static_cast<double>(clock.elapsed() - touch.time) * AimingSpeed < touch.way &&
            IsMarked(item, "hasKeys");
        if ((IsPressed(item) && !KeepsFinger(*item)) || isKey)
            TakeFrom(touch);
    }
}

/// What the finger has pressed does nothing as it leaves.
void InputGuard::TakeFrom(const Touch &touch) {
    // A later finger on the same keys has ended its press already, and would lose its own.
    if (std::ranges::any_of(fingers, [&touch](const auto &finger) {
            return finger.second.target.item == touch.target.item &&
                   finger.second.time > touch.time;
        }))
        return;
    // Qt's keys take it below what lies in front.
    for (const Target &target : pictures.back().targets)
        if (target.item && target.Contains(touch.place)) {
            target.item->ungrabTouchPoints();
            target.item->ungrabMouse();
        }
}

void InputGuard::TakeFromAll() {
    for (const auto &[id, touch] : fingers)
        TakeFrom(touch);
}

/// While a hand that rests passes for a mouse, fields take no other finger, and Qt takes all off
/// the keys as one of them goes.
void InputGuard::EndMouse(int finger) {
    auto *const agent = QQuickWindowPrivate::get(window)->deliveryAgentPrivate();
    if (!agent->isDeliveringTouchAsMouse() || agent->touchMouseId == finger)
        return;
    if (QQuickItem *item = window->mouseGrabberItem()) {
        if (IsPressed(item) || KeepsFinger(*item))
            return;
        item->ungrabMouse();
    }
    // Else a field would stay pressed where another finger lies on it for longer.
    if (const auto hand = fingers.find(agent->touchMouseId); hand != fingers.end())
        TakeFrom(hand->second);
    agent->cancelTouchMouseSynthesis();
}

/// The finger leaves the screen.
void InputGuard::End(int finger, qint64 time) {
    // While the program is busy no frame comes, and Qt keeps the finger's way until then.
    QQuickWindowPrivate::get(window)->flushFrameSynchronousEvents();
    EndSwipes();
    const auto held = fingers.extract(finger);
    // The other hand may be in the printer. A key offers its accents for as long as it is held.
    if (held && held.mapped().Rests(time - LongestPress + Reading) &&
        !IsMarked(held.mapped().target.item, "hasKeys"))
        TakeFrom(held.mapped());
    const auto touch = refused.extract(finger);
    // Who types no more may be tapping the next field with the other thumb.
    if (IsMarked(last.target.item, "hasKeys"))
        EndMouse(finger);
    QQuickItem *const list = held ? Around(held.mapped().target.item, IsList) : nullptr;
    if (list && list->keepMouseGrab() && held.mapped().way > FingerWidth) {
        // It has pressed nothing.
        if (held.mapped().place == last.place)
            last = former;
        // A knuckle that slides off with its hand has not looked.
        if (held.mapped().time > last.end + Glance) {
            last.list = list;
            last.scrolled = time;
        }
    } else if (touch && GoesOn(touch.mapped())) {
        // A hand may have rested since long before, and with several fingers at once.
        refusedTime += time - std::max({touch.mapped(), last.end, refusedEnd});
        refusedEnd = time;
    }
}

/// The touch screen may tell of several fingers at once. What does not count under a new one is
/// hidden from its event, and must not be hidden from the others.
bool InputGuard::Separate(const QTouchEvent &event) {
    const auto isNew = [](const QEventPoint &point) {
        return point.state() == QEventPoint::Pressed;
    };
    const auto hasChanged = [](const QEventPoint &point) {
        return point.state() != QEventPoint::Stationary;
    };
    if (std::ranges::none_of(event.points(), isNew) ||
        std::ranges::count_if(event.points(), hasChanged) == 1)
        return false;
    QList<QEventPoint> points;
    const auto send = [&] {
        QTouchEvent part(QEvent::TouchUpdate, event.pointingDevice(), event.modifiers(), points);
        part.setTimestamp(event.timestamp());
        QCoreApplication::sendEvent(window, &part);
        points.removeIf(
            [](const QEventPoint &point) { return point.state() == QEventPoint::Released; });
        for (QEventPoint &point : points) {
            QMutableEventPoint::detach(point);
            QMutableEventPoint::setState(point, QEventPoint::Stationary);
            // Qt leaves it in the coordinates of an item.
            QMutableEventPoint::setPosition(point, point.scenePosition());
        }
    };
    std::ranges::remove_copy_if(event.points(), std::back_inserter(points), isNew);
    if (!points.isEmpty())
        send();
    for (const QEventPoint &point : event.points())
        if (isNew(point)) {
            points += point;
            send();
        }
    return true;
}

/// There is one new finger at most.
bool InputGuard::Deliver(QPointerEvent &event) {
    if (!event.isUpdateEvent())
        Look();
    const qint64 time = TimeOf(event);
    /// What the new finger must not touch.
    struct Hidden {
        QPointer<QQuickItem> item;
        Qt::MouseButtons buttons;
        bool takesTouches;
    };
    std::vector<Hidden> hidden;
    const auto hide = [&hidden](QQuickItem *item) {
        hidden.push_back({item, item->acceptedMouseButtons(), item->acceptTouchEvents()});
    };
    // Hands that have rested since before do nothing as they leave.
    if (event.isBeginEvent())
        std::erase_if(fingers, [this, time](const auto &finger) {
            const bool rests = finger.second.Rests(time);
            if (rests)
                TakeFrom(finger.second);
            return rests;
        });
    // Beside one that wipes or has come too early, the next is a knuckle of its hand. One that has
    // come beside a finger that counted was a knuckle itself.
    const auto isBusy = [time](const auto &finger) {
        return IsPressed(finger.second.target.item) || finger.second.left > time - Reading;
    };
    const auto isEarly = [this, time](const auto &finger) {
        return finger.second > std::max(time - Reading, last.end);
    };
    const bool isPressing =
        std::ranges::any_of(fingers, isBusy) || std::ranges::any_of(refused, isEarly);
    for (const QEventPoint &point : event.points()) {
        if (const auto finger = fingers.find(point.id()); finger != fingers.end()) {
            finger->second.MoveTo(point.position(), time);
            if (finger->second.time == last.time)
                last.end = time;
        }
        if (point.state() == QEventPoint::Released)
            End(point.id(), time);
        if (point.state() != QEventPoint::Pressed)
            continue;
        const QQuickItem *ground = nullptr;
        bool isRefused = false;
        for (const Target &target : pictures.back().targets) {
            if (!target.Contains(point.position()))
                continue;
            if (ground) {
                // A page takes only one finger, and Qt gives the next to what lies below.
                if (!target.item->isAncestorOf(ground))
                    hide(target.item);
                continue;
            }
            const Touch touch{target, point.position(), point.position(), time, time};
            QQuickItem *const item = target.item;
            const bool isKey = IsMarked(item, "hasKeys");
            if (IsList(*item))
                fingers[point.id()] = touch;
            if (IsGround(*item)) {
                ground = item;
                continue;
            }
            const bool isStop = IsMarked(item, "stopsPrinter") && !IsPressed(item);
            if (!isRefused && item->isEnabled() && (isKey || isStop || !isPressing) &&
                Counts(touch)) {
                // Who stops the printer wants nothing else.
                if (isStop)
                    TakeFromAll();
                EndMouse(point.id());
                former = std::exchange(last, touch);
                fingers[point.id()] = touch;
                last.isStop = isStop;
                if (isStop || IsMarked(item, "isFinal"))
                    last.button = target.place;
                refusedTime = 0;
                break;
            }
            // As nothing happens, it comes again without a look.
            if (IsMarked(item, "isFinal") && HasMoved(touch)) {
                last.missed = touch.place;
                refusedEnd = time;
            }
            isRefused = true;
            refused.try_emplace(point.id(), time);
            hide(item);
        }
    }
    // Qt's keys and buttons also take a finger that came before them, did not count or was taken
    // from others. A mouse moves without a press.
    if (event.type() != QEvent::MouseMove)
        for (const QEventPoint &point : event.points())
            if (point.state() != QEventPoint::Pressed && !event.exclusiveGrabber(point))
                event.setExclusiveGrabber(point, window->contentItem());
    if (hidden.empty())
        return false;
    for (const Hidden &one : hidden) {
        one.item->setAcceptedMouseButtons(Qt::NoButton);
        one.item->setAcceptTouchEvents(false);
    }
    static_cast<QObject *>(window)->event(&event);
    for (const Hidden &one : hidden)
        if (one.item) {
            one.item->setAcceptedMouseButtons(one.buttons);
            one.item->setAcceptTouchEvents(one.takesTouches);
        }
    // Else Qt makes a mouse of it.
    event.accept();
    return true;
}

bool InputGuard::eventFilter(QObject *object, QEvent *event) {
    if (object != window)
        return false;
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::MouseButtonRelease:
        return Deliver(*static_cast<QPointerEvent *>(event));
    case QEvent::TouchBegin:
    case QEvent::TouchUpdate:
    case QEvent::TouchEnd:
        return Separate(*static_cast<QTouchEvent *>(event)) ||
               Deliver(*static_cast<QPointerEvent *>(event));
    case QEvent::TouchCancel:
        fingers.clear();
        refused.clear();
        return false;
    case QEvent::KeyPress:
        // Who has scanned a text since the last tap now means what that has brought. The keys on
        // the screen are taps themselves.
        if (event->spontaneous()) {
            last = {};
            // A hand that rests means nothing: its key would come into the middle of a code, and
            // its field would take the next one.
            TakeFromAll();
        }
        return false;
    default:
        return false;
    }
}

#include "moc_InputGuard.cpp"
