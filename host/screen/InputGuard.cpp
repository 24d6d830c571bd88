#include "host/screen/InputGuard.h"

#include <QLineF>

#include <algorithm>

static constexpr int ReactionTime = 250, ReadingTime = 1000; // ms
static constexpr int FingerWidth = 64;                       // pixels

static bool IsRecent(const QElapsedTimer &time, int duration = ReactionTime) {
    return time.isValid() && !time.hasExpired(duration);
}

InputGuard::InputGuard(QQuickWindow *window, std::shared_ptr<const KQMessagePresenter> messages)
    : QObject(window), window(window), messages(std::move(messages)),
      lastPlace(window->width() / 2., window->height() / 2.) {
    window->installEventFilter(this);
    connect(window, &QQuickWindow::afterAnimating, this, &InputGuard::Look);
    connect(this->messages.get(), &KQMessagePresenter::messageChanged, this,
            &InputGuard::LookAtMessage);
    connect(this->messages.get(), &KQMessagePresenter::userAcknowledged, this, [this] {
        sinceAnswer.start();
        // Who has answered the last one knows that it has gone.
        if (!shownMessage)
            sinceMessage.invalidate();
    });
    LookAtMessage();
}

void InputGuard::LookAtMessage() {
    std::optional<QString> text;
    if (messages->MessageActive())
        text = messages->GetTitle() + '\n' + messages->GetUserMessage();
    if (std::exchange(shownMessage, text) == text)
        return;
    sinceMessage.start();
    if (!text)
        return;
    // A finger that is down would go on changing the page behind it, or answer this message in
    // place of the one before.
    window->contentItem()->setEnabled(false);
    window->contentItem()->setEnabled(true);
}

/// The topmost item that takes touches at a place of its parent.
static QQuickItem *TargetAt(QQuickItem *item, const QPointF &place) {
    if (!item->isVisible() || (item->clip() && !item->contains(place)))
        return nullptr;
    QList<QQuickItem *> children = item->childItems();
    std::reverse(children.begin(), children.end());
    std::stable_sort(children.begin(), children.end(),
                     [](const auto *one, const auto *other) { return one->z() > other->z(); });
    for (QQuickItem *child : std::as_const(children))
        if (QQuickItem *target = TargetAt(child, item->mapToItem(child, place)))
            return target;
    return item->acceptedMouseButtons() && item->contains(place) ? item : nullptr;
}

/// Rows are made anew whenever their list changes, so a list counts as a whole.
static QQuickItem *ListOrSelf(QQuickItem *item) {
    for (QQuickItem *outer = item; outer; outer = outer->parentItem())
        if (outer->inherits("QQuickItemView"))
            return outer;
    return item;
}

void InputGuard::Look() {
    QQuickItem *const present = ListOrSelf(TargetAt(window->contentItem(), lastPlace));
    // A button that now says something else is another one.
    const QString text = present ? present->property("textToDisplay").toString() : QString();
    if (present == target && text == targetText)
        return;
    target = present;
    targetText = text;
    sinceChange.start();
}

bool InputGuard::IsTooEarly(const QPointF &place) {
    Look();
    const bool isNear = QLineF(place, lastPlace).length() < FingerWidth;
    // Nobody sees what a key has added to an entry that a scanner then goes on with.
    const int reactionTime =
        IsMarkedAt(place, "hasKeys") || IsMarkedAt(place, "isFinal") ? ReadingTime : ReactionTime;
    if (isNear && IsRecent(sinceChange, reactionTime))
        return true;
    // A message that comes or goes by itself changes all that a finger may be on its way to.
    if (IsRecent(sinceMessage))
        return true;
    // It may come a little later under one that has just tapped, and behind another with the same
    // buttons. A second tap is no answer to it until it can be read.
    if (shownMessage &&
        ((isNear && IsRecent(sinceMessage, ReadingTime)) || IsRecent(sinceAnswer, ReadingTime)))
        return true;
    lastPlace = place;
    Look();
    sinceChange.invalidate();
    return false;
}

/// Whether the item or something around it has this property and it is true.
static bool IsMarked(const QQuickItem *item, const char *property) {
    while (item && !item->property(property).toBool())
        item = item->parentItem();
    return item;
}

bool InputGuard::IsMarkedAt(const QPointF &place, const char *property) const {
    return IsMarked(TargetAt(window->contentItem(), place), property);
}

bool InputGuard::FocusIsMarked(const char *property) const {
    return IsMarked(window->activeFocusItem(), property);
}

/// Hands on the event without the fingers that do not count, until they leave the screen. A second
/// one would press another button at the same time, also one that lies behind the page under the
/// first.
bool InputGuard::DropFingers(QPointerEvent &event) {
    QList<QEventPoint> counting;
    for (const QEventPoint &finger : event.points()) {
        const bool isFirst =
            event.type() != QEvent::TouchUpdate && finger == event.points().first();
        if (finger.state() == QEventPoint::Pressed &&
            ((!isFirst && !IsMarkedAt(finger.position(), "hasKeys")) ||
             IsTooEarly(finger.position())))
            droppedFingers += finger.id();
        if (!droppedFingers.contains(finger.id()))
            counting += finger;
        else if (finger.state() == QEventPoint::Released)
            droppedFingers.remove(finger.id());
    }
    if (counting.size() == event.points().size())
        return false;
    if (!counting.isEmpty()) {
        QTouchEvent rest(event.type(), event.pointingDevice(), event.modifiers(), counting);
        rest.setTimestamp(event.timestamp());
        static_cast<QObject *>(window)->event(&rest);
    }
    // Else Qt makes a mouse of it.
    event.accept();
    return true;
}

static bool IsEnter(const QKeyEvent &key) {
    return key.key() == Qt::Key_Return || key.key() == Qt::Key_Enter;
}

static bool IsLetter(const QKeyEvent &key) {
    return !key.text().isEmpty() && key.text().front().isPrint();
}

/// Scanners send it twice, and gloved fingers too. Held down, it would confirm one entry after the
/// other, and print. What is typed between two of them makes the second one another.
bool InputGuard::IsSameEnter(const QKeyEvent &key) {
    if (!IsEnter(key)) {
        if (key.type() == QEvent::KeyPress)
            sinceEnter.invalidate();
        return false;
    }
    if (key.isAutoRepeat())
        return true;
    // The page acts on the press, and the next one may wait until it has done so.
    if (key.type() == QEvent::KeyRelease) {
        if (!ignoresEnter)
            sinceEnter.start();
        return ignoresEnter;
    }
    ignoresEnter = IsRecent(sinceEnter) && !FocusIsMarked("takesEveryEnter");
    return ignoresEnter;
}

/// Whether the page behind a message gets the key.
bool InputGuard::PassesMessage(const QKeyEvent &key) const {
    const bool wasRefused = FocusIsMarked("answersMessage");
    const bool followsText = sinceLetter.isValid();
    // Who types answers by Enter. One that ends a scan is no answer, since who scans does not look
    // at the screen, nor is the scanner's second one, which comes at once.
    if (wasRefused && !IsRecent(sinceMessage) && !(IsEnter(key) && followsText))
        return true;
    // A code that is being scanned when the message comes up still ends: else half of it would stay
    // in its field, and the next code would be added to it.
    if (!FocusIsMarked("takesScans"))
        return IsRecent(sinceLetter);
    // The next ones go on too: else they would fill in the wrong fields afterwards.
    return IsLetter(key) || FocusIsMarked("takesEveryEnter") || (followsText && !wasRefused);
}

bool InputGuard::IsForMessage(const QKeyEvent &key) {
    const bool isForPage = !shownMessage || PassesMessage(key);
    if (key.type() == QEvent::KeyPress && IsLetter(key) && isForPage)
        sinceLetter.start();
    else if (key.type() == QEvent::KeyRelease && (IsEnter(key) || key.key() == Qt::Key_Tab))
        sinceLetter.invalidate();
    return !isForPage;
}

bool InputGuard::eventFilter(QObject *, QEvent *event) {
    switch (event->type()) {
    case QEvent::KeyPress:
    case QEvent::KeyRelease:
    case QEvent::ShortcutOverride: {
        const auto &key = *static_cast<QKeyEvent *>(event);
        return IsSameEnter(key) || IsForMessage(key);
    }
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::MouseButtonRelease:
    case QEvent::TouchBegin:
    case QEvent::TouchUpdate:
    case QEvent::TouchEnd:
        return DropFingers(*static_cast<QPointerEvent *>(event));
    case QEvent::TouchCancel:
        droppedFingers.clear();
        return false;
    default:
        return false;
    }
}

#include "moc_InputGuard.cpp"
