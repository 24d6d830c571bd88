#include "walk/Screen.h"

#include <QElapsedTimer>
#include <QGenericPlugin>
#include <QGuiApplication>
#include <QTimer>
#include <QtTest/qtestspontaneevent.h>

#include <cstdio>
#include <optional>

/// Fills in the template "Product" as a person does, from within the program: Qt loads it by
/// QT_QPA_GENERIC_PLUGINS=hand. HAND_PRINTER is its profile, HAND_LABELS has a line of texts for
/// each label, and HAND_TOOL is "touch", "keyboard", or "scanner" for one that sends two Enters. At
/// the end it prints "done", or what it did not find. "error" and "clear" ask for a message that is
/// up meanwhile: who scans does not look at the screen until the label is to be printed.
class Hand : public QObject {
    Q_OBJECT

public:
    Hand() { QTimer::singleShot(0, this, &Hand::Work); }

private:
    std::optional<QPointF> Find(const QString &text) const {
        for (const Screen::Seen &seen : screen->Look())
            for (const char *name : {"text", "textToDisplay", "placeholderText"})
                if (seen.item->property(name) == text)
                    return seen.place.center();
        return {};
    }

    QPointF WaitFor(const QString &text) const {
        QElapsedTimer timer;
        for (timer.start(); !timer.hasExpired(10000); Screen::Wait(20))
            if (const auto place = Find(text))
                return *place;
        Say("There is no \"" + text + "\" on the screen:\n" + screen->Text());
        std::_Exit(1);
    }

    static void Say(const QString &text) {
        std::printf("%s\n", qPrintable(text));
        std::fflush(stdout);
    }

    /// Who looks at the screen takes a moment. An Enter that comes at once is the last one again.
    static void Glance() { Screen::Wait(100); }

    void AwaitMessage(bool isUp) const {
        Say(isUp ? "error" : "clear");
        while (Find("Label Not Found").has_value() != isUp)
            Screen::Wait(20);
    }

    /// It is refused. A code that follows unseen must not take its place, nor that of another text.
    void ScanWrongCode() {
        for (const QString text : {"123", "4006381333931"})
            Type(text);
        WaitFor("OK");
        Tap("OK");
    }

    void Tap(const QString &text) {
        WaitFor(text);
        Glance();
        screen->Tap(WaitFor(text));
    }

    void TypeByTouch(const QString &text) {
        if (!Find(text.left(1)))
            Tap(text[0].isDigit() ? "&123" : "ABC");
        Glance();
        for (const QChar letter : text)
            screen->Tap(WaitFor(letter));
        screen->Tap(WaitFor("Enter"));
    }

    void Type(const QString &text) {
        for (const QChar letter : text)
            screen->Key(letter.unicode(), letter);
        screen->Key(Qt::Key_Return, "\r");
    }

    /// Only a printer with a spooler asks.
    static bool AsksForCopies() { return qEnvironmentVariable("HAND_PRINTER") == "full"; }

    void FillIn(const QStringList &texts) {
        TypeByTouch(texts[0]);
        TypeByTouch(texts[1]);
        Tap("Size");
        Tap(texts[2]);
    }

    /// It sends both Enters at once, however busy the screen is.
    void ScanText(const QString &text) {
        for (const QChar letter : text)
            screen->Key(letter.unicode(), letter);
        for (const auto type :
             {QEvent::KeyPress, QEvent::KeyRelease, QEvent::KeyPress, QEvent::KeyRelease}) {
            QKeyEvent enter(type, Qt::Key_Return, Qt::NoModifier, "\r");
            QSpontaneKeyEvent::setSpontaneous(&enter);
            QCoreApplication::instance()->notify(&screen->window, &enter);
        }
    }

    void Scan(const QStringList &texts, const QString &refused, const QString &interrupted) {
        for (const QString &text : texts) {
            if (text == refused)
                ScanWrongCode();
            ScanText(text);
            if (text == interrupted)
                AwaitMessage(true);
        }
        if (texts.contains(interrupted))
            AwaitMessage(false);
    }

    /// By the button where a finger fills in.
    void Confirm(const QString &button) {
        if (qEnvironmentVariable("HAND_TOOL") == "touch") {
            Tap(button);
            return;
        }
        Glance();
        Type("");
    }

    void Work() {
        screen = std::make_unique<Screen>(Screen::ShownWindow());
        const QString tool = qEnvironmentVariable("HAND_TOOL");
        Tap("Print");
        Tap("Product");
        WaitFor("Enter"); // the keys
        const QStringList labels = qEnvironmentVariable("HAND_LABELS").split('\n');
        for (const QString &label : labels) {
            const QStringList texts = label.split(' ');
            if (tool == "touch")
                FillIn(texts);
            else if (tool == "scanner")
                Scan(texts, labels[2].section(' ', 1, 1), labels[4].section(' ', 1, 1));
            else
                for (const QString &text : texts)
                    Type(text);
            if (AsksForCopies()) {
                WaitFor("Number of copies: 1");
                Confirm("Enter");
            }
            Glance();
            if (Find("Print"))
                Confirm("Print");
        }
        Say("done");
    }

    std::unique_ptr<Screen> screen;
};

class HandPlugin : public QGenericPlugin {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "hand.json")

public:
    QObject *create(const QString &, const QString &) override { return new Hand; }
};

#include "Hand.moc"
