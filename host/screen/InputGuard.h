#pragma once

#include "messages/KQMessagePresenter.h"

#include <QElapsedTimer>
#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>
#include <QSet>

#include <optional>

/// Keeps touches and keys from what they were not meant for. What appears under a finger takes no
/// touch at first: the second of two quick taps belongs to what stood there before. Keys wait
/// longer, and items whose property "isFinal" is true: nothing takes back what they do. One finger
/// counts at a time, except on items whose property "hasKeys" is true: people type with two thumbs.
/// While a message is up, no key reaches the page behind it, except the rest of a text that was
/// being typed, all texts in an item whose property "takesScans" is true, and an item whose
/// property "answersMessage" is true: its entry was refused, and who types answers by Enter. An
/// Enter right after another is the same one, unless the item with the focus has a property
/// "takesEveryEnter" that is true.
class InputGuard : public QObject {
    Q_OBJECT

public:
    /// The window owns it.
    InputGuard(QQuickWindow *window, std::shared_ptr<const KQMessagePresenter> messages);

    bool eventFilter(QObject *, QEvent *event) override;

private:
    /// A finger that is down when a message comes up would go on changing the page behind it, or
    /// answer this message in place of the one before.
    void ReleaseWhatIsHeld();
    void Look();
    bool IsTooEarly(const QPointF &place);
    bool IsMarkedAt(const QPointF &place, const char *property) const;
    bool FocusHas(const char *property) const;
    bool DropFingers(QPointerEvent &event);
    bool AnswersByKey() const;
    bool IsSameEnter(const QKeyEvent &key);
    bool BelongsToText(const QKeyEvent &key) const;
    bool IsForMessage(const QKeyEvent &key);

    QQuickWindow *const window;
    const std::shared_ptr<const KQMessagePresenter> messages;
    QPointF lastPlace; ///< of the finger
    QPointer<QQuickItem> target;
    QString targetText;
    QElapsedTimer sinceChange;
    QElapsedTimer sinceMessage;
    QElapsedTimer sinceMessageLeft; ///< without an answer
    QElapsedTimer sinceAnswer;
    QElapsedTimer sinceEnter;
    QElapsedTimer sinceLetter;
    QSet<int> droppedFingers;
    bool ignoresEnter = false;
    std::optional<QString> shownMessage;
};
