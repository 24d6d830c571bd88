/*
 * Installs a translator that puts a mark before each text, opens a page with one mark, switches to
 * another and looks for texts that still carry the first. Texts collects the strings of an item
 * tree, and any "old " left in them is a text that was not fetched anew.
 */
#include "messages/KQPopupMessage.h"
#include "support/AllPages.h"
#include "support/TestMain.h"

#include <QTranslator>

/// "Translates" every text by a mark before it.
class Marker : public QTranslator {
public:
    QString translate(const char *, const char *text, const char *, int) const override {
        return mark + text;
    }
    // QTranslator counts as empty while no file is loaded, and Qt would then not treat this one as
    // a source of texts.
    bool isEmpty() const override { return false; }

    QString mark;
};

/// A text that does not follow "retranslate" stays in the old language until its page is opened
/// anew.
class LanguageSwitchTest : public QObject {
    Q_OBJECT

    void SwitchTo(const QString &mark) {
        marker.mark = mark;
        // The index stays 0; writing it is what triggers the translation with the new mark, so the
        // mark has to be set first.
        pages->facades.Facade("KQLanguageSupport")->setProperty("currentLanguageIndex", 0);
    }

    static QStringList Texts(const QQuickItem &item) {
        QStringList texts{item.property("text").toString()};
        // Title and body are not covered by the "text" property read above.
        for (const auto *popup : item.findChildren<KQPopupMessage *>(Qt::FindDirectChildrenOnly))
            texts += {popup->title, popup->body};
        for (const QQuickItem *child : item.childItems())
            texts += Texts(*child);
        return texts;
    }

private slots:
    void initTestCase() {
        pages = std::make_unique<AllPages>();
        QCoreApplication::installTranslator(&marker);
    }

    void PagesFollow_data() {
        QTest::addColumn<QUrl>("page");
        for (const QUrl &url : AllPages::Urls())
            QTest::newRow(qPrintable(url.fileName())) << url;
    }

    void PagesFollow() {
        QFETCH(QUrl, page);
        SwitchTo("old ");
        const auto item = pages->Open(page);
        if (!item)
            return; // Its page has to give it something.
        SwitchTo("new ");
        QCOMPARE(Texts(*item).filter("old "), QStringList());
    }

private:
    std::unique_ptr<AllPages> pages;
    Marker marker;
};

ZEKO_TEST_MAIN(QGuiApplication, LanguageSwitchTest)
#include "LanguageSwitchTest.moc"
