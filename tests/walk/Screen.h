#pragma once

#include <QQuickItem>
#include <QQuickWindow>

#include <vector>

/// A window of Qt Quick as a person sees and touches it, from within its program.
class Screen {
public:
    /// An item that shows, and where.
    struct Seen {
        QQuickItem *item;
        QRectF place;
        bool scrolls = false; ///< part of something that can be scrolled
    };

    /// Waits until the program shows its window.
    static QQuickWindow &ShownWindow();

    explicit Screen(QQuickWindow &window);

    /// What lies under something else is left out.
    std::vector<Seen> Look() const;
    /// All that the user can read, with its places: another text is another picture.
    QString Text() const;

    void Press(QPointF place);
    void Move(QPointF place);
    void Release(QPointF place);
    void Tap(QPointF place) {
        Press(place);
        Release(place);
    }
    /// While the first finger is down.
    void TapWithAnother(QPointF place);
    void Key(int key, const QString &text = "");

    /// Runs the program until nothing has changed for a while.
    void Settle() const;
    static void Wait(int milliseconds);

    /// Whether the item is of this QML type or made from it.
    static bool Is(const QObject &item, const char *type);
    template <typename Matches> static QQuickItem *Above(QQuickItem *item, Matches matches) {
        for (; item; item = item->parentItem())
            if (matches(*item))
                return item;
        return nullptr;
    }

    QQuickWindow &window;
};
