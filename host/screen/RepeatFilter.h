#pragma once

#include <QDeadlineTimer>
#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>

/// Gives the window what its user means:
/// - The second of two quick taps in one place counts only for what the first has touched, not for
///   what has come there meanwhile.
/// - An Enter or Tab that is held or sent twice counts once, unless it leaves a field empty.
/// - ´ and e are é. Qt's own keyboard takes the place of what else joins them.
class RepeatFilter : public QObject {
    Q_OBJECT

public:
    /// The window owns it.
    explicit RepeatFilter(QQuickWindow *window);

    bool eventFilter(QObject *window, QEvent *event) override;

private:
    void Start(QDeadlineTimer &timer, int milliseconds);
    void EndTap(QPointerEvent &event, const QEventPoint &finger);
    bool IsSameEnter(const QKeyEvent &key, QQuickItem *field);
    bool JoinAccent(QObject *window, const QKeyEvent &key);

    // Each still runs while what it follows comes at once.
    QDeadlineTimer tap;
    QDeadlineTimer enter;
    QPointer<QQuickItem> entered; ///< where the last Enter or Tab came
    bool wasTab = false;          ///< not an Enter
    qint64 held = 0;              ///< by the last finger, in milliseconds
    QPointer<QQuickItem> touched; ///< by the last tap that did something
    QRectF touchedArea;
    QPointF touchedPlace;
    QDeadlineTimer accented; ///< runs while the accent waits for its letter
    int accent = 0;
};
