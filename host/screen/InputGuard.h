#pragma once

#include "messages/KQMessagePresenter.h"

#include <QElapsedTimer>
#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>
#include <QSet>

#include <optional>

/// Keeps touches and keys from what they were not meant for:
/// - What appears under a finger takes no touch at first: the second of two quick taps belongs to
///   what stood there before.
/// - One finger counts at a time.
/// - While a message is up, no key reaches the page behind it, except the rest of a text that was
///   being typed.
/// - An Enter right after another is the same one.
///
/// Items ask for something else by a property that is true, for themselves and what they hold:
/// - "isFinal": nothing takes back what a touch does here, so it has to wait longer.
/// - "hasKeys": so have keys, and every finger counts: people type with two thumbs.
/// - "takesScans": people scan one text after the other here, also behind a message.
/// - "answersMessage": the entry was refused, and who types answers that message by Enter alone.
/// - "takesEveryEnter": a second Enter is another one.
class InputGuard : public QObject {
    Q_OBJECT

public:
    /// The window owns it.
    InputGuard(QQuickWindow *window, std::shared_ptr<const KQMessagePresenter> messages);

    bool eventFilter(QObject *, QEvent *event) override;

private:
    void LookAtMessage();
    void Look();
    bool IsTooEarly(const QPointF &place);
    bool IsMarkedAt(const QPointF &place, const char *property) const;
    bool FocusIsMarked(const char *property) const;
    bool DropFingers(QPointerEvent &event);
    bool IsSameEnter(const QKeyEvent &key);
    bool PassesMessage(const QKeyEvent &key) const;
    bool IsForMessage(const QKeyEvent &key);

    QQuickWindow *const window;
    const std::shared_ptr<const KQMessagePresenter> messages;
    QPointF lastPlace; ///< of the finger
    QPointer<QQuickItem> target;
    QString targetText;
    QElapsedTimer sinceChange;
    QElapsedTimer sinceMessage; ///< came, or left without an answer
    QElapsedTimer sinceAnswer;
    QElapsedTimer sinceEnter;
    QElapsedTimer sinceLetter;
    QSet<int> droppedFingers;
    bool ignoresEnter = false;
    std::optional<QString> shownMessage;
};
