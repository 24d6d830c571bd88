#include "host/screen/KeyGuard.h"

#include <QQuickItem>

static bool IsRecent(const QElapsedTimer &time) {
    static constexpr int ReactionTime = 250; // ms
    return time.isValid() && !time.hasExpired(ReactionTime);
}

static bool IsEnter(const QKeyEvent &key) {
    return key.key() == Qt::Key_Return || key.key() == Qt::Key_Enter;
}

/// Whether it confirms what was typed.
static bool Confirms(const QKeyEvent &key) { return IsEnter(key) || key.key() == Qt::Key_Tab; }

static bool IsLetter(const QKeyEvent &key) {
    return !key.text().isEmpty() && key.text().front().isPrint();
}

KeyGuard::KeyGuard(QQuickWindow *window, std::shared_ptr<const KQMessagePresenter> messages)
    : QObject(window), window(window), messages(std::move(messages)) {
    // As InputGuard, which would else keep some touches from it.
    QCoreApplication::instance()->installEventFilter(this);
    connect(this->messages.get(), &KQMessagePresenter::messageChanged, this,
            &KeyGuard::LookAtMessage);
    LookAtMessage();
}

void KeyGuard::LookAtMessage() {
    std::optional<QString> text;
    if (messages->MessageActive())
        text = messages->GetTitle() + '\n' + messages->GetUserMessage();
    if (std::exchange(shownMessage, text) != text)
        sinceMessage.start();
}

/// Whether the item with the focus or something around it has this property and it is true.
bool KeyGuard::FocusIsMarked(const char *property) const {
    const QQuickItem *item = window->activeFocusItem();
    while (item && !item->property(property).toBool())
        item = item->parentItem();
    return item;
}

/// Scanners send it twice, or a Tab and an Enter, and gloved fingers too. Held down, it would
/// confirm one entry after the other, and print. What is typed between two of them makes the second
/// one another.
bool KeyGuard::IsSameConfirmation(const QKeyEvent &key) {
    if (!Confirms(key)) {
        if (key.type() == QEvent::KeyPress)
            sinceConfirmation.invalidate();
        return false;
    }
    if (key.isAutoRepeat())
        return true;
    // The page acts on the press, and the next one may wait until it has done so.
    if (key.type() == QEvent::KeyRelease) {
        sinceConfirmation.start();
        return ignoresConfirmation;
    }
    const bool isQuick =
        key.spontaneous() ? IsRecent(sinceConfirmation) : sinceConfirmation.isValid();
    ignoresConfirmation = isQuick && !FocusIsMarked("takesEveryEnter");
    return ignoresConfirmation;
}

/// Whether the page behind a message gets the key.
bool KeyGuard::PassesMessage(const QKeyEvent &key) const {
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

bool KeyGuard::IsForMessage(const QKeyEvent &key) {
    const bool isForPage = !shownMessage || PassesMessage(key);
    if (key.type() == QEvent::KeyPress && IsLetter(key) && isForPage)
        sinceLetter.start();
    else if (key.type() == QEvent::KeyRelease && Confirms(key))
        sinceLetter.invalidate();
    return !isForPage;
}

bool KeyGuard::eventFilter(QObject *object, QEvent *event) {
    if (object != window)
        return false;
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
    case QEvent::TouchUpdate:
        // Keys on the screen are sent only as the finger goes, which may be long after it came.
        if (static_cast<QPointerEvent *>(event)->isBeginEvent() && !IsRecent(sinceConfirmation))
            sinceConfirmation.invalidate();
        return false;
    case QEvent::KeyPress:
    case QEvent::KeyRelease:
    case QEvent::ShortcutOverride: {
        const auto &key = *static_cast<QKeyEvent *>(event);
        return IsSameConfirmation(key) || IsForMessage(key);
    }
    default:
        return false;
    }
}

#include "moc_KeyGuard.cpp"
