/*
 * Walks through the screen from within its process and prints what would trouble a person. Walk
 * waits for the first buttons and calls Visit, which checks and pictures a page, collects the
 * names of its buttons, taps them one after another and calls itself for each page that opens. The
 * path of tapped names goes along with this: Report puts it before a finding, and Return replays
 * it from the home screen when Back does not lead to the page. Buttons are kept by name and looked
 * up again before each tap, since items may vanish when the screen changes. Check, TapBelow,
 * Return and Visit hand their findings to Report.
 */
#include "walk/Screen.h"

#include <QColor>
#include <QFile>
#include <QGenericPlugin>
#include <QGuiApplication>
#include <QJSValue>
#include <QRegularExpression>
#include <QSet>
#include <QTimer>
#include <QTranslator>
#include <QXmlStreamReader>

#include <algorithm>
#include <chrono>
#include <cstdio>

/// A language whose words are a third longer than the English ones.
class LongLanguage : public QTranslator {
public:
    // One character is added for every three, and each fifth of them is a space, so that long
    // texts can still wrap. A source of 15 letters gets "øøøø " behind it; an empty one stays
    // empty.
    QString translate(const char *, const char *source, const char *, int) const override {
        const QString text = QString::fromUtf8(source);
        QString more;
        for (qsizetype i = 0; i < text.size(); i += 3)
            more += QChar(i % 15 == 12 ? u' ' : u'ø');
        return text + more;
    }
    // A QTranslator without a loaded file counts as empty, and installTranslator takes an empty
    // one for a failure.
    bool isEmpty() const override { return false; }
};

/// The texts of a catalogue that a translated screen never shows.
static QSet<QString> ForeignTexts(const QString &catalogue) {
    QFile file(catalogue);
    // Without a readable catalogue the set is empty, and no text is reported as untranslated.
    if (!file.open(QIODevice::ReadOnly))
        return {};
    QSet<QString> sources, translations;
    for (QXmlStreamReader reader(&file); !reader.atEnd(); reader.readNext()) {
        if (!reader.isStartElement())
            continue;
        if (reader.name() == u"source")
            sources += reader.readElementText();
        else if (reader.name() == u"translation")
            translations += reader.readElementText();
    }
    // A word that is the same in both languages is no sign of a missing translation. Sources
    // "Stop" and "Cancel" with translations "Stop" and "Abbrechen" leave "Cancel".
    return sources - translations;
}

// Filled by the message handler, which is a plain function without access to the Walker, and
// emptied by Check.
static QStringList warnings;
static void KeepWarning(QtMsgType type, const QMessageLogContext &, const QString &text) {
    if (type != QtDebugMsg && type != QtInfoMsg)
        warnings += text;
}

/// Opens every page of the screen as a finger does, from within the program: Qt loads it by
/// QT_QPA_GENERIC_PLUGINS=walker. It stores a picture of each page in the folder WALK_PICTURES and
/// prints what is wrong, a line each. The file WALK_TIMES gets the milliseconds to each page.
class Walker : public QObject {
    Q_OBJECT

public:
    Walker() {
        // This comes first, so that warnings from the start of the program are kept for the first
        // Check.
        qInstallMessageHandler(KeepWarning);
        if (qEnvironmentVariable("WALK_LANGUAGE") == "long")
            QCoreApplication::installTranslator(new LongLanguage);
        if (const QString catalogue = qEnvironmentVariable("WALK_CATALOGUE"); catalogue != "") {
            foreignTexts = ForeignTexts(catalogue);
            foreignTexts -= "Product"; // also the name of a job
        }
        timesFile.setFileName(qEnvironmentVariable("WALK_TIMES"));
        // Whether this file is open decides later if times are taken; without WALK_TIMES it stays
        // closed.
        if (timesFile.fileName() != "" && !timesFile.open(QIODevice::WriteOnly))
            qFatal("cannot write %s", qPrintable(timesFile.fileName()));
        // Qt creates generic plugins while the application is still being set up. The walk has to
        // wait for the event loop, as it needs the window.
        QTimer::singleShot(0, this, &Walker::Walk);
    }

private:
    using Seen = Screen::Seen;

    // A finding is printed once for each path, so the same fault reached by another way gives
    // another line. The flush gets it out even if the program dies later.
    void Report(const QString &finding) {
        const QString line = path.join(" > ") + ": " + finding;
        if (!findings.contains(line))
            std::printf("%s\n", qPrintable(line));
        std::fflush(stdout);
        findings += line;
    }

    /// The title of the page on top, and of the window over it.
    QString Page() const {
        // A later page or layer replaces the name and a TabControl adds its tab to it, so the
        // result rests on Look giving what lies on top last. The beginnings "!" and "keyboard"
        // matter to others: Answer taps away what begins with "!", and Visit taps nothing on
        // either.
        QString name;
        for (const auto &[item, place, scrolls] : screen->Look()) {
            if (Screen::Is(*item, "KCMessagePanel"))
                name = "! " + item->property("title").toString();
            else if (Screen::Is(*item, "KCApplicationLayer")) {
                // A layer whose owner has a labelText is taken for a keyboard; one without is
                // named by the class of its owner and treated as a question.
                const auto *owner = item->property("owner").value<QObject *>();
                const QString prompt = owner->property("labelText").toString();
                name = prompt == "" ? QString("! ") + owner->metaObject()->className()
                                    : "keyboard " + prompt;
            } else if (Screen::Is(*item, "KCPage") || Screen::Is(*item, "HomeScreen"))
                name = QString::fromUtf8(item->metaObject()->className()).section("_QML", 0, 0) +
                       TitleIn(*item);
            else if (Screen::Is(*item, "TabControl"))
                name += " " + CurrentTab(*item);
        }
        return name;
    }
    // The tab is part of the page's name, so each tab is visited and pictured as a page of its
    // own.
    static QString CurrentTab(const QQuickItem &tabs) {
        // The lists may come as a JavaScript array or as a plain list of variants; both end as the
        // same kind of list.
        const auto list = [&tabs](const char *name) {
            const QVariant value = tabs.property(name);
            return value.canConvert<QJSValue>() ? value.value<QJSValue>().toVariant().toList()
                                                : value.toList();
        };
        // The position of the view among the views picks the title at the same position. If the
        // view is not found, the index is -1 and the title is empty.
        return list("dataModel")
            .value(list("viewsWithoutDelay").indexOf(tabs.property("nextView")))
            .toString();
    }
    // Searches depth first through visible children and takes the first title. The leading space
    // parts it from the type name in Page.
    static QString TitleIn(const QQuickItem &item) {
        if (Screen::Is(item, "KCAppTitleAndIcon"))
            return " " + item.property("appTitleText").toString();
        for (const QQuickItem *child : item.childItems())
            if (const QString title = child->isVisible() ? TitleIn(*child) : ""; title != "")
                return title;
        return {};
    }

    // The name stands for the button from one look to the next, so it must not depend on position
    // or address. A property that the button lacks adds nothing, and of a picture's address the
    // file name remains: "images/back.svg" gives "back.svg".
    static QString NameOf(const QQuickItem &button) {
        QString name = button.objectName();
        for (const char *text : {"textToDisplay", "text", "imageSource", "picture"})
            name += " " + button.property(text).toString().section('/', -1);
        // A button without words or picture of its own goes by the first text found inside it.
        if (name.simplified().isEmpty())
            name = TextIn(button);
        // The QML engine adds a suffix such as "_QMLTYPE_12" to type names; its number may differ
        // between runs, so it is cut off.
        return QString::fromUtf8(button.metaObject()->className()).section("_QML", 0, 0) + " " +
               name.simplified();
    }
    static QString TextIn(const QQuickItem &item) {
        if (Screen::Is(item, "QQuickText"))
            return item.property("text").toString();
        for (const QQuickItem *child : item.childItems())
            if (const QString text = TextIn(*child); text != "")
                return text;
        return {};
    }

    // The search begins with the item itself and goes up through its parents. Keys are left out of
    // the size check, of the scrolling and of the names that Visit collects.
    bool IsKey(const Seen &seen) const {
        return Screen::Above(seen.item, [](const QQuickItem &item) {
            return Screen::Is(item, "KCApplicationLayer") || Screen::Is(item, "KCNumberPad");
        });
    }

    // The items are those of this moment. After a tap or a scroll the list has to be fetched
    // again.
    std::vector<Seen> Buttons() const {
        std::vector<Seen> buttons;
        for (const Seen &seen : screen->Look())
            if (seen.item->isEnabled() && Screen::Is(*seen.item, "QQuickAbstractButton"))
                buttons.push_back(seen);
        return buttons;
    }

    // The result points into the given vector, so the caller has to keep that vector alive. Of
    // several buttons with one name the first is found.
    const Seen *Find(const std::vector<Seen> &buttons, const QString &name) const {
        for (const Seen &seen : buttons)
            if (NameOf(*seen.item) == name)
                return &seen;
        return nullptr;
    }

    bool TapBar(const char *picture) {
        for (const Seen &seen : Buttons())
            if (seen.item->property("picture").toString().endsWith(picture)) {
                screen->Tap(seen.place.center());
                screen->Settle();
                // The tap may have changed the screen, so the rest of the list is no longer used.
                return true;
            }
        return false;
    }

    /// Lists are read from their first row to the last, until the function is false.
    template <typename Function> void WithEachPart(Function look) {
        // The part in view is read first, without going to the top; who needs all rows calls
        // ScrollUp before.
        if (!look())
            return;
        for (int part = 0; part < 12; ++part) {
            bool moved = false;
            for (const Seen &seen : screen->Look()) {
                if (!Screen::Is(*seen.item, "QQuickFlickable") || IsKey(seen))
                    continue;
                // The last position counts from originY, as a list may begin at another place than
                // 0. A height of 400 with a content of 1000 from 0 gives 600.
                const double y = seen.item->property("contentY").toDouble(),
                             last = seen.item->property("contentHeight").toDouble() +
                                    seen.item->property("originY").toDouble() - seen.item->height();
                if (last - y < 1)
                    continue;
                // Steps of 80 percent keep a strip of the former part in view, so a row cut at the
                // edge shows whole next time. With the numbers above the positions are 0, 320 and
                // 600.
                seen.item->setProperty("contentY", std::min(last, y + 0.8 * seen.item->height()));
                moved = true;
            }
            if (!moved)
                return;
            screen->Settle();
            if (!look())
                return;
        }
    }
    void ScrollUp() {
        // A list only knows where it begins when its first rows are there.
        for (int i = 0; i < 5 && ToStart(); ++i)
            screen->Settle();
    }
    /// False when all lists are there already.
    bool ToStart() const {
        bool moved = false;
        for (const Seen &seen : screen->Look()) {
            const QVariant start = seen.item->property("originY");
            if (!Screen::Is(*seen.item, "QQuickFlickable") ||
                seen.item->property("contentY") == start)
                continue;
            seen.item->setProperty("contentY", start);
            moved = true;
        }
        return moved;
    }

    /// Notes the time until the first frame that shows another page.
    void TapTimed(QPointF place) {
        // Without a times file the name is not needed, and the handler below is taken off again
        // before the tap.
        const QString before = timesFile.isOpen() ? Page() : QString();
        const auto began = std::chrono::steady_clock::now();
        const auto frames = connect(&screen->window, &QQuickWindow::frameSwapped, this, [&] {
            const std::chrono::duration<double, std::milli> time =
                std::chrono::steady_clock::now() - began;
            if (const QString page = Page(); page != before) {
                timesFile.write(QString("%1\t%2\n").arg(time.count()).arg(page).toUtf8());
                timesFile.flush();
                // The first frame with another page is the one that counts; later ones must not
                // add lines.
                disconnect(&screen->window, &QQuickWindow::frameSwapped, this, nullptr);
            }
        });
        if (!timesFile.isOpen())
            disconnect(frames);
        screen->Tap(place);
        screen->Settle();
        // The handler refers to variables of this call, so it must be gone before they are.
        disconnect(frames);
    }

    bool Tap(const QString &name) {
        // Looking on from the present position saves the way up for names in the order of the
        // list. Only if that fails is the list searched from its top.
        if (TapBelow(name))
            return true;
        ScrollUp();
        return TapBelow(name);
    }
    bool TapBelow(const QString &name) {
        bool found = false;
        WithEachPart([&] {
            const auto buttons = Buttons();
            const Seen *button = Find(buttons, name);
            // A button of which less than 60 percent of the height shows is passed over until
            // scrolling brings more of it: with a height of 50, at least 30 must be in view.
            // Returning true asks WithEachPart for the next part.
            if (!button || button->place.height() < 0.6 * button->item->height())
                return true;
            found = true;
            // These are expected to open or change something. Switches and other buttons may leave
            // the texts as they are, so they are not reported for it.
            const bool opens = Screen::Is(*button->item, "KCCommandButton") ||
                               (Screen::Is(*button->item, "MenuRow") &&
                                !button->item->property("isSwitch").toBool());
            const QString before = opens ? screen->Text() : QString(), page = Page();
            TapTimed(button->place.center());
            // A touched button looks pressed for a moment.
            if (opens && Page() == page)
                Screen::Wait(200);
            // Allows up to another second, in steps of 50 ms, for a slow page to change the text.
            for (int i = 0; opens && i < 20 && screen->Text() == before; ++i)
                Screen::Wait(50);
            if (opens && screen->Text() == before)
                Report("does nothing: " + name);
            return false;
        });
        // True says that the button was found and tapped, not that the tap had an effect.
        return found;
    }

    /// A page may hold its rows back while the printer is at work.
    bool TapLater(const QString &name) {
        // Every failed try is followed by a wait, so this gives up after 5 seconds of waiting,
        // besides the time for the searches.
        for (int i = 0; i < 50; ++i, Screen::Wait(100))
            if (Tap(name))
                return true;
        return false;
    }

    // The item of a text may be larger than its letters, and comparing whole items would report
    // overlaps nobody sees. Text 80 wide, centred in an item 200 wide without padding, begins at
    // 60. The result is in the coordinates of the scene.
    static QRectF Painted(const QQuickItem &text) {
        const double width = text.property("contentWidth").toDouble(),
                     height = text.property("contentHeight").toDouble();
        const int horizontal = text.property("effectiveHorizontalAlignment").toInt(),
                  vertical = text.property("verticalAlignment").toInt();
        const double x = text.property("leftPadding").toDouble() +
                         (horizontal & Qt::AlignRight     ? text.width() - width
                          : horizontal & Qt::AlignHCenter ? (text.width() - width) / 2
                                                          : 0);
        const double y = vertical & Qt::AlignBottom    ? text.height() - height
                         : vertical & Qt::AlignVCenter ? (text.height() - height) / 2
                                                       : 0;
        return text.mapRectToScene({x, y, width, height});
    }

    /// Cut, overlapping and foreign texts, targets too small for a finger.
    void Check() {
        // The limit grows with the width of the window between 480 and 1024 and stays fixed
        // beyond: 27.2 at 480, about 39.4 at 800, 48 at 1024.
        const double smallest = 0.8 * (34 + (std::clamp(screen->window.width(), 480, 1024) - 480) *
                                                (60 - 34) / (1024. - 480));
        std::vector<std::pair<QRectF, QString>> texts;
        for (const Seen &seen : screen->Look()) {
            if (Screen::Is(*seen.item, "QQuickAbstractButton") && seen.item->isEnabled() &&
                !seen.scrolls && !IsKey(seen)) {
                // A containment mask decides where a button takes touches, so its size counts
                // instead of the item's own.
                const auto *mask = qobject_cast<QQuickItem *>(seen.item->containmentMask());
                const QQuickItem &area = mask ? *mask : *seen.item;
                if (std::min(area.width(), area.height()) < smallest)
                    Report(QString("small target: %1, %2 x %3")
                               .arg(NameOf(*seen.item))
                               .arg(area.width())
                               .arg(area.height()));
            }
            if (!Screen::Is(*seen.item, "QQuickText"))
                continue;
            const QString text = seen.item->property("text").toString();
            if (text.trimmed().isEmpty())
                continue;
            if (seen.item->property("truncated").toBool())
                Report("cut text: " + text);
            if (foreignTexts.contains(text))
                Report("not translated: " + text);
            const QRectF painted = Painted(*seen.item);
            // One pixel of tolerance takes up rounding. Texts in something that scrolls are left
            // out, as they can be brought into view.
            if (!seen.scrolls &&
                !QRectF(QPointF(), screen->window.size()).adjusted(-1, -1, 1, 1).contains(painted))
                Report("text leaves the screen: " + text);
            for (const auto &[place, other] : texts) {
                // Only what really shows of both texts counts. They must share more than 3 pixels
                // across and over a quarter of the later text's height: for one 20 high, 5 pixels
                // pass and 6 are reported.
                const QRectF shared = place & painted & seen.place;
                if (shared.width() > 3 && shared.height() > 0.25 * painted.height())
                    Report("texts overlap: " + other + " / " + text);
            }
            // Added after the comparison, so each pair is looked at once and no text is compared
            // with itself.
            texts.emplace_back(painted & seen.place, text);
        }
        // There is no stick to export to.
        for (const QString &warning : std::exchange(warnings, {}))
            if (!warning.startsWith("Cannot write"))
                Report("warning: " + warning);
    }

    void Picture(const QString &page) {
        if (!qEnvironmentVariableIsSet("WALK_PICTURES"))
            return;
        static const QRegularExpression others("[^A-Za-z0-9]+");
        // Visit has already added the page to seenPages, so numbers begin at 001. The page "!
        // Paper out", seen as the seventh, is stored as 007--Paper-out.png.
        const QString file = QString("%1/%2-%3.png")
                                 .arg(qEnvironmentVariable("WALK_PICTURES"))
                                 .arg(seenPages.size(), 3, 10, QChar('0'))
                                 .arg(QString(page).replace(others, "-").left(80));
        screen->window.grabWindow().save(file);
    }

    /// Back to a page that was left; false when no way leads there any more.
    bool Return(const QString &page) {
        // Tries the short way first: up to four times Back, with questions answered in between.
        for (int i = 0; i < 4 && Page() != page; ++i) {
            const QString before = Page();
            Answer();
            if (Page() == page || !TapBar("back.svg"))
                break;
            if (Page() == before && !before.startsWith('!'))
                Report("Back does not leave " + before);
        }
        if (Page() == page)
            return true;
        // The long way: home, then every tap of the path again. The path must therefore lead to
        // this very page when Return is called.
        Answer();
        TapBar("home.svg");
        Answer();
        for (const QString &step : path)
            if (!Tap(step))
                return false;
        // Some pages come when the printer is done.
        for (int i = 0; i < 100 && Page() != page; ++i)
            Screen::Wait(50);
        return Page() == page;
    }

    /// Says no, or else takes note. What has no answer goes when the printer is done.
    void Answer() {
        // Without a button there is nothing to tap, so the loop just waits, for 3 seconds at most.
        // One question may follow another, which is why the page is asked for anew each time.
        for (int i = 0; i < 30 && Page().startsWith('!'); ++i) {
            Screen::Wait(100);
            const auto buttons = Buttons();
            if (buttons.empty())
                continue;
            // The leftmost button is taken for the one that declines; a single button is tapped
            // whatever it says.
            const Seen *first = &buttons.front();
            for (const Seen &seen : buttons)
                if (seen.place.x() < first->place.x())
                    first = &seen;
            screen->Tap(first->place.center());
            screen->Settle();
        }
    }

    void Visit() {
        const QString page = Page();
        if (page.isEmpty() || seenPages.contains(page))
            return;
        // The page is noted before anything on it is tapped. Pages that lead to each other would
        // otherwise be visited without end.
        seenPages += page;
        if (timesFile.isOpen())
            Screen::Wait(400); // a person reads it first
        Picture(page);
        // The names are collected in full before the first tap, since a tap would change the page
        // that is being read.
        QStringList names, last;
        ScrollUp();
        WithEachPart([&] {
            // The printer may ask something at any time.
            if (Page() != page)
                Answer();
            Check();
            // Counted anew for each part, so up to two new choices are taken from every part of a
            // long list.
            int choices = 0;
            for (const Seen &seen : Buttons()) {
                const QString name = NameOf(*seen.item);
                // Buttons of the bar at the top are not tapped as part of the page: Return uses
                // them to find its way.
                const bool isBar =
                    !seen.item->property("picture").toString().isEmpty() && seen.place.y() < 1;
                // Each choice of a list does the same.
                const bool isChoice =
                    Screen::Is(*seen.item, "KCRadioButton") || Screen::Is(*seen.item, "RadioRow");
                // Parts overlap, so a name that is known already is skipped; the same goes for a
                // second button with the same name. The choice is counted last, so that known ones
                // do not use up the two.
                if (isBar || IsKey(seen) || (names + last).contains(name) ||
                    (isChoice && ++choices > 2))
                    continue;
                // These may take away what they stand for, so they come last.
                const bool isLast = Screen::Is(*seen.item, "KCDynamicSwitchButton") ||
                                    seen.item->property("isSwitch").toBool() ||
                                    seen.item->objectName() == "cancel";
                (isLast ? last : names) += name;
            }
            return true;
        });
        // Another language would give all that follows other names, and upside down the bar is
        // below.
        if (page.startsWith('!') || page.startsWith("keyboard") ||
            page.startsWith("LanguageSelect") || page.startsWith("RotateScreen"))
            return;
        for (const QString &name : names + last) {
            if (Page() != page && !Return(page)) {
                Report("no way back to " + page + " from " + Page());
                return;
            }
            // A question of the printer may come in between.
            for (int i = 0; i < 2; ++i) {
                const bool mayBeGone = last.contains(name);
                // If the button is not there, the page is opened afresh and searched again. One
                // that may have gone by its own doing gets a single try and is not reported; the
                // others get the time of TapLater.
                if (!Tap(name) && !(Return(page) && (mayBeGone ? Tap(name) : TapLater(name)))) {
                    if (!mayBeGone)
                        Report("out of reach: " + name);
                    break;
                }
                // The tap changed something on the page itself, such as a switch, and there is
                // nothing to descend into.
                if (Page() == page)
                    break;
                // Must be read before Visit, which leaves the screen on some other page.
                const bool isQuestion = Page().startsWith('!');
                path += name;
                Visit();
                // The step has to go before Return is called, because Return replays the path and
                // would end up one page too deep. After a question the same button is tapped a
                // second time, as the first tap may not have reached its page.
                path.removeLast();
                if (!isQuestion || !Return(page))
                    break;
            }
        }
    }

    void Walk() {
        QQuickWindow &window = Screen::ShownWindow();
        screen = std::make_unique<Screen>(window);
        // The applications show once the printer has answered.
        while (std::ranges::none_of(
            Buttons(), [](const Seen &seen) { return Screen::Is(*seen.item, "KCCommandButton"); }))
            Screen::Wait(20);
        screen->Settle();
        Visit();
        // Must stay the last line of the output, with the number at its end: the test takes it off
        // there and counts all lines before it as findings.
        std::printf("pages: %d\n", int(seenPages.size()));
        std::fflush(stdout);
        QCoreApplication::quit();
    }

    // Set by Walk once the window shows; Page, Buttons and what builds on them need it.
    std::unique_ptr<Screen> screen;
    QStringList path; ///< what was tapped since the home screen
    QFile timesFile;  ///< open while the pages are measured
    QSet<QString> seenPages;
    QSet<QString> foreignTexts;
    QSet<QString> findings;
};

// Lets Qt create the Walker at the start of the program. Key and specification are ignored, as the
// settings come from the environment.
class WalkerPlugin : public QGenericPlugin {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "walker.json")

public:
    QObject *create(const QString &, const QString &) override { return new Walker; }
};

#include "Walker.moc"
