#pragma once

#include "messages/KQMessagePresenter.h"

#include <QElapsedTimer>
#include <QQuickWindow>

#include <optional>

/// Keeps the keys of keyboards and scanners from what they were not meant for:
/// - While a message is up, none reaches the page behind it, except the rest of a text that was
///   being typed.
/// - An Enter or a Tab right after another is the same one.
///
/// Items ask for something else by a property that is true, for themselves and what they hold:
/// - "takesScans": people scan one text after the other here, also behind a message.
/// - "answersMessage": the entry was refused, and who types answers that message by Enter alone.
/// - "takesEveryEnter": a second Enter is another one.
class KeyGuard : public QObject {
    Q_OBJECT

public:
    /// The window owns it.
    KeyGuard(QQuickWindow *window, std::shared_ptr<const KQMessagePresenter> messages);

    bool eventFilter(QObject *object, QEvent *event) override;

private:
    void LookAtMessage();
    bool FocusIsMarked(const char *property) const;
    bool IsSameConfirmation(const QKeyEvent &key);
    bool PassesMessage(const QKeyEvent &key) const;
    bool IsForMessage(const QKeyEvent &key);

    QQuickWindow *const window;
    const std::shared_ptr<const KQMessagePresenter> messages;
    QElapsedTimer sinceMessage;
    QElapsedTimer sinceConfirmation;
    QElapsedTimer sinceLetter;
    bool ignoresConfirmation = false;
    std::optional<QString> shownMessage;
};
