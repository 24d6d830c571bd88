#include "core/platform/TaskQueue.h"
#include "support/AllPages.h"
#include "support/HeldProperties.h"
#include "support/NotingClient.h"
#include "support/TestMain.h"

/// People are faster than a printer that starts. A page that was opened before the printer answers
/// shows afterwards what the same page shows that is opened then.
class LateConnectionTest : public QObject {
    Q_OBJECT

    /// What the user sees of the item and its content.
    static QStringList Shown(const QQuickItem &item) {
        QStringList shown;
        if (!item.isVisible())
            return shown;
        for (const char *name : {"text", "value", "currentValue", "defaultValue", "selectedIndex",
                                 "checked", "switchState", "percentage"})
            if (const QVariant value = item.property(name); value.canConvert<QString>())
                shown += QString("%1 %2 %3")
                             .arg(item.metaObject()->className(), name, value.toString())
                             .remove(QRegularExpression("\\d\\d:\\d\\d:\\d\\d")); // time goes on
        for (const QQuickItem *child : item.childItems())
            shown += Shown(*child);
        return shown;
    }

private slots:
    void initTestCase() {
        pages = std::make_unique<AllPages>();
        for (const QUrl &url : AllPages::Urls())
            if (auto page = pages->Open(url))
                early.emplace(url, std::move(page));
        pages->facades.Connect(std::make_shared<NotingClient>(pages->facades.Manager()));
        pages->window.grabWindow();
    }

    void PageCatchesUp_data() {
        QTest::addColumn<QUrl>("url");
        for (const auto &[url, page] : early)
            if (url.fileName() != "DeviceListView.qml") // asks the printer only as it shows
                QTest::newRow(qPrintable(url.fileName())) << url;
    }

    void PageCatchesUp() {
        QFETCH(QUrl, url);
        const auto late = pages->Open(url);
        // What a page asks the printer for comes by a queue.
        QTRY_COMPARE(Shown(*early.at(url)), Shown(*late));
    }

    /// The printer keeps what it had: nobody has chosen anything.
    void LeavingStoresNothing() {
        const auto before = HeldProperties(*pages->facades.Manager());
        for (const auto &[url, page] : early)
            QMetaObject::invokeMethod(page.get(), "close");
        QTRY_COMPARE(TaskQueue::Busy(), 0);
        QStringList changed;
        for (const auto &[path, text] : HeldProperties(*pages->facades.Manager()))
            if (before.at(path) != text)
                changed += path + ": " + before.at(path) + " > " + text;
        QCOMPARE(changed, QStringList());
    }

    void cleanupTestCase() {
        early.clear();
        pages.reset();
    }

private:
    std::unique_ptr<AllPages> pages;
    std::map<QUrl, std::unique_ptr<QQuickItem>> early;
};

ZEKO_TEST_MAIN(QGuiApplication, LateConnectionTest)
#include "LateConnectionTest.moc"
