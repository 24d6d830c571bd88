/*
 * Checks how files and folders are found in a directory tree: application folders, USB volumes,
 * translations, the maintenance configuration and the feature files. The tests build that tree
 * under the test root and share it, along with the settings singleton, so what one test leaves can
 * still be there for the next. Some searches start at the working directory, which is why it is
 * set before the tests run.
 */
#include "property/AppSettings.h"
#include "core/Features.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

class AppSettingsTest : public QObject {
    Q_OBJECT

    const AppSettings *const settings = AppSettings::GetInstance();
    const QString root = QString::fromStdString(RootPrefix());
    // Five levels deep, so that a file in root/1 lies four parents above the working directory and
    // still inside the test's own tree.
    const QString working = root + "/1/2/3/4/5";

    static QString Text(const std::wstring &text) { return QString::fromStdWString(text); }

private slots:
    void initTestCase() {
        QVERIFY(QDir().mkpath(working));
        QVERIFY(QDir::setCurrent(working));
    }

    void ExternalAppPath_data() {
        QTest::addColumn<QString>("path");
        QTest::addColumn<bool>("external");

        QTest::newRow("usb") << "/media/usb1/TalvoPrinterApps/Labels" << true;
        QTest::newRow("letter case") << "/media/usb1/TALVOprinterapps" << true;
        // The folder name has to match as a whole, though in any letter case; a longer name that
        // ends in it does not count.
        QTest::newRow("no folder") << "/media/usb1/MyTalvoPrinterApps" << false;
        QTest::newRow("store") << "/Store/ZEKOApps/Labels" << false;
    }

    void ExternalAppPath() {
        QFETCH(QString, path);
        QTEST(AppSettings::IsExternalAppPath(path.toStdWString()), "external");
    }

    void AppFolderIsFoundInSearchOrder() {
        // A folder that is not found leaves the name as it was given.
        QCOMPARE(settings->FindFullAppDir(L"Labels"), std::wstring(L"Labels"));
        // A plain file of that name under Storage_Card; the folder under Store is the one to be
        // returned.
        Write(root + "/Storage_Card/ZEKOApps/Labels");
        QDir().mkpath(root + "/Store/ZEKOApps/Labels");
        QCOMPARE(Text(settings->FindFullAppDir(L"Labels")), root + "/Store/ZEKOApps/Labels");
    }

    void UsbVolumesAreThoseNamedSo() {
        const std::filesystem::path &usbRoot = PlatformStrings::Devices::UsbRootPath;
        QVERIFY(AppSettings::GetAllUsbVolumes().empty());
        // The first two count as volumes. The others have usb later in the name, lack it, or are
        // not valid UTF-8, and must be left out without an error.
        for (const char *name : {"usb1", "usb2", "HardDisk usb", "card", "usb\xFF"})
            QVERIFY(
                std::filesystem::create_directories(PlatformStrings::Devices::UsbRootPath / name));
        const std::vector<std::wstring> expected{PlatformStrings::Devices::UsbPath,
                                                 RootPath(std::wstring(L"/media/usb2"))};
        QCOMPARE(AppSettings::GetAllUsbVolumes(), expected);
        std::filesystem::remove_all(usbRoot); // Qt cannot remove the name that is not UTF-8
    }

    void TranslationFolders() {
        AppSettings::GetInstance()->SetComponentName("PerMain");
        QDir().mkpath(working + "/KCControls");
        // Neither kcOther, in lower case, nor KCFile, which is no folder, may appear in the list.
        QDir().mkpath(working + "/kcOther");
        Write(working + "/KCFile");
        QDir().mkpath(root + "/Store/ZEKOApps/Labels");

        QStringList folders;
        for (const std::string &folder : settings->LanguageFilePathList())
            folders += QDir::cleanPath(QString::fromStdString(folder));
        const QStringList expected{":/PerMain/translations", working + "/KCControls/translations",
                                   root + "/Store/ZEKOApps/Labels/translations",
                                   root + "/boot/translations/PerMain",
                                   root + "/boot/translations/errors"};
        QCOMPARE(folders, expected);
    }

    void MaintenanceConfiguration() {
        const QString file = "/ZEKOApps/Settings/Maintenance/Config/maintenanceconfig.json";
        // While the file does not exist, the path in the working directory is returned; once it is
        // written below root/1, the search up the parents finds it there.
        QCOMPARE(QDir::cleanPath(Text(AppSettings::MaintenanceConfigPathFileName())),
                 working + file);
        Write(root + "/1" + file);
        QCOMPARE(QDir::cleanPath(Text(AppSettings::MaintenanceConfigPathFileName())),
                 root + "/1" + file);
    }

    void FeaturesComeFromBothFiles() {
        const QString folder = working + "/ZEKOApps/SystemFeatures";
        // The number 7 in the list must do no harm, and "other" is a key beside the list, not a
        // feature.
        Write(folder + "/systemfeatures.json", R"({"other":1,"features":["PrintSpeed",7]})");
        Write(folder + "/DiagnosticSystemFeatures.json", R"({"features":["LinuxUpgrader"]})");

        const Features *features = Features::GetInstance();
        QVERIFY(features->Exists("PrintSpeed"));
        QVERIFY(features->Exists("LinuxUpgrader"));
        QVERIFY(!features->Exists("printspeed"));
        QVERIFY(!features->Exists("other"));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, AppSettingsTest)
#include "AppSettingsTest.moc"
