/*
 * Checks two things that have to outlast their owners. The switch for the battery notice is set
 * through one manager and facade and read through a second pair. The object that the plugin gives
 * to the QML pages is used after the plugin was closed.
 */
#include "settings/KQSettingsBatteryInterface.h"
#include "settings/SettingsPlugin.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQmlContext>

/// What Settings keeps to itself.
class SettingsStateTest : public QObject {
    Q_OBJECT

private slots:
    void SwitchShowsStoredNotice_data() {
        QTest::addColumn<bool>("enabled");
        // Whatever the switch shows by default, one of the two rows asks for the opposite, so a
        // value that is not stored fails there.
        QTest::newRow("off") << false;
        QTest::newRow("on again") << true;
    }
    void SwitchShowsStoredNotice() {
        QFETCH(bool, enabled);
        // Each call builds a manager and a facade of its own, which share nothing in memory with
        // those of another call.
        const auto open = [] {
            const auto manager = TestApplication::MakeManager();
            manager->StartThread();
            auto facade = MakeFacade<KQSettingsBatteryInterface>();
            KQSettingsBatteryInterface::ConnectModel(
                facade, std::make_shared<SettingsBatteryInterface>(manager, nullptr));
            return std::pair(manager, facade);
        };
        // The pair is a temporary and is gone at the end of this statement, so the value has to be
        // stored by then.
        open().second->setProperty("isLowBatteryNotificationEnabled", enabled);
        const auto [manager, facade] = open();
        QCOMPARE(facade->isLowBatteryNotificationEnabled(), enabled);
        QCOMPARE(facade->property("lowBatteryPowerToggleActive").toBool(), enabled);
    }

    void PagesMayOutliveThePlugin() {
        const auto engine = std::make_shared<QQmlApplicationEngine>();
        SettingsPlugin plugin;
        plugin.Create("", engine);
        auto *pages =
            engine->rootContext()->contextProperty("KQSettingsAppInterface").value<QObject *>();
        // The object is known here as a plain QObject, so its signal has to be named by text.
        QSignalSpy told(pages, SIGNAL(zplOffsetDropDownMenuActiveChanged(bool)));
        plugin.Close();
        // The pointer was taken before the closing. The property still has to change and tell so
        // exactly once, as open pages may go on using it.
        pages->setProperty("zplOffsetDropDownMenuActive", true);
        QCOMPARE(told.size(), 1);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, SettingsStateTest)
#include "SettingsStateTest.moc"
