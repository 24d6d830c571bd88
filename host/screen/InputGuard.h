#pragma once

#include <QElapsedTimer>
#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTimer>

#include <array>
#include <deque>
#include <limits>
#include <map>
#include <vector>

/// Lets a touch do what the screen shows:
/// - It counts for what had stood there for a moment when the finger came down. That moment is
///   longer for what no touch had brought there, and where a finger has just been: a second tap was
///   meant for what stood there before.
/// - When something comes over what a finger holds, all fingers let go.
/// - What a finger holds while a scanner types does nothing.
/// - A finger that swipes or rubs presses nothing, also where a button is as wide as the screen.
/// - A further finger presses nothing while another one does, or wipes. Where one has been for
///   longer than a slow press, a hand rests: it does nothing once another finger comes, or as it
///   leaves after a while.
///
/// A touch that does not count still moves the list that lies under the finger.
///
/// Items say more by a property, for themselves and what they hold:
/// - "meaning": with other words it is another button.
/// - "isFinal" is true: nothing takes back what a touch does here, so it waits longest.
/// - "stopsPrinter" is true: it counts however long it is held. Others do nothing beside it, and
///   final ones nothing for a second behind it.
/// - "comesByItself" is true: it may have come behind a touch that has not asked for it.
/// - "repeats" is true: it acts while it is held, so a finger that stays there is no hand at rest.
/// - "hasKeys" is true: every finger counts, since people type with two thumbs, and they know where
///   the next key comes.
class InputGuard : public QObject {
    Q_OBJECT

public:
    /// The window owns it.
    explicit InputGuard(QQuickWindow *window);

    bool eventFilter(QObject *object, QEvent *event) override;

private:
    static constexpr qint64 Never = std::numeric_limits<qint64>::max();

    /// An item that takes touches, as it stands on the screen.
    struct Target {
        QPointer<QQuickItem> item;
        QString meaning;
        QRectF place;

        bool operator==(const Target &) const = default;
        bool IsSame(const Target &other) const {
            return item == other.item && meaning == other.meaning;
        }
        /// As Qt sees it: the right and the lower edge belong to what lies beside.
        bool Contains(QPointF point) const {
            return point.x() >= place.left() && point.x() < place.right() &&
                   point.y() >= place.top() && point.y() < place.bottom();
        }
    };
    /// What a finger can touch, from front to back.
    struct Picture {
        std::vector<Target> targets;
        qint64 time = Never; ///< when it came on the screen

        const Target *At(QPointF place) const;
    };
    struct Touch {
        Target target;
        QPointF place{-100, -100}; ///< where the finger came down; at first far from all
        QPointF reached;           ///< where it is now, but for its trembling
        qint64 time = 0;
        qint64 end = 0;       ///< when it was last there; a slow finger goes long after it came
        double way = 0;       ///< there and back
        qint64 left = -Never; ///< when it left the place where it came down
        QRectF button{};      ///< that it pressed; hurried taps scatter over all of it
        bool isStop = false;  ///< pressed what stops the printer
        QPointer<QQuickItem> list{}; ///< that a finger has scrolled since then
        qint64 scrolled = -Never;    ///< when that last rolled
        QPointF missed{-100, -100};  ///< where one has come since then just as its row had moved

        void MoveTo(QPointF now, qint64 when);
        bool Rests(qint64 now) const;
    };

    static void Collect(QQuickItem &item, const QRectF &clip, std::vector<Target> &targets);
    void Look();
    void NoteFrame(qint64 time);
    void NoteTick();
    qint64 TimeOf(const QPointerEvent &event);
    qint64 SeenSince(const Touch &touch, bool hasMeaning = true) const;
    bool HasMoved(const Touch &touch) const;
    bool GoesOn(qint64 time) const;
    bool IsSecondTap(const Touch &touch) const;
    bool Counts(const Touch &touch) const;
    bool IsCovered(const Touch &touch) const;
    void LetGo();
    void EndSwipes();
    void TakeFrom(const Touch &touch);
    void TakeFromAll();
    void EndMouse(int finger);
    void End(int finger, qint64 time);
    bool Separate(const QTouchEvent &event);
    bool Deliver(QPointerEvent &event);

    QQuickWindow *const window;
    QElapsedTimer clock;
    std::deque<Picture> pictures{1}; ///< the last one is that of now
    std::map<int, Touch> fingers;    ///< that hold something
    std::map<int, qint64> refused;   ///< since when, fingers whose touch did not count
    Touch last;                      ///< that counted
    Touch former;                    ///< that counted before it
    qint64 refusedEnd = -Never;      ///< of the last one that went on and did not count
    qint64 refusedTime = 0;          ///< how long such touches took since the last that counted

    /// No touch that is still to come was made before the first of them.
    std::array<qint64, 2> ticks{};
    QTimer ticking;
    qint64 clockAhead = Never; ///< of the touch screen's
};
