/*
 * Checks that properties are found by name and group, outlive their manager in a file, and are
 * handed on to an interface. Tests of storage prepare the files by hand or through one manager,
 * let it go out of scope, then read the files or build a second manager in place of a restart.
 * They share the same paths, so init clears these before each test. The later tests compare
 * pointers, because two properties may carry the same name.
 */
#include "engine/PropertyManager.h"
#include "PropertyNames.h"
#include "property/NumberProperty.h"
#include "property/PublishingPropertyManager.h"
#include "property/StringProperty.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

static const QString preferences = InRoot("/Store/preferences.json");
// Needs preferences to stay defined above it, as statics of one source file are initialised in
// order of definition.
static const QString overriding = preferences + ".override";

static std::unique_ptr<DefaultPropertyManager> MakeManager() {
    auto manager = std::make_unique<DefaultPropertyManager>(std::make_shared<ThreadFactory>(5), 5,
                                                            5, preferences.toStdString(),
                                                            overriding.toStdString());
    manager->StartThread();
    return manager;
}

// A second call with the same name registers another object under it, which the tests of
// duplicates rely on. The value is only a default: a stored or overriding one takes its place.
static std::shared_ptr<StringProperty> Archive(PropertyManager &manager, const std::string &name,
                                               const std::string &value = "default") {
    return manager.CreateAndRegisterArchivedProperty<StringProperty>(value, name, "", "Group", "",
                                                                     nullptr);
}

class PropertyManagerTest : public QObject {
    Q_OBJECT

private slots:
    void init() {
        QFile::remove(preferences);
        QFile::remove(preferences + ".bad");
        QFile::remove(overriding);
    }

    void ArchivedValuesOutliveTheProcess() {
        {
            const auto manager = MakeManager();
            // Quotes and letters outside ASCII must survive the JSON text. The wait below also
            // shows that the letters are stored as UTF-8 and not as escapes.
            Archive(*manager, "Name")->SetValue("Größe \"1\"");
            Archive(*manager, "Untouched");
            // Polls while the manager still lives, so the value has to reach the file before the
            // manager is destroyed.
            QTRY_VERIFY(Read(preferences).contains("Größe"));
            Archive(*manager, PropertyNames::EncryptedKey)->SetValue("secret");
            // No wait follows, so this change has to survive the end of the manager right after
            // it.
            Archive(*manager, "Last")->SetValue("at the end");
            manager->CreateAndRegisterArchivedProperty<StringProperty>("", "Name", "",
                                                                       "Empty group", "", nullptr);
        }
        QVERIFY(!Read(preferences).contains("secret"));
        QVERIFY(!Read(preferences).contains("Empty group"));

        const auto manager = MakeManager();
        int told = 0;
        // The callback is passed at creation, yet restoring a stored value must not count as a
        // change, so told stays 0.
        const auto restored = manager->CreateAndRegisterArchivedProperty<StringProperty>(
            std::string(), "Name", "", "Group", "", [&](const auto &) { ++told; });
        QCOMPARE(restored->GetValue(), "Größe \"1\"");
        QCOMPARE(told, 0);
        QCOMPARE(Archive(*manager, "Last")->GetValue(), "at the end");
        // Never set in the first run, so its old default must not have been stored as a value.
        QCOMPARE(Archive(*manager, "Untouched", "new default")->GetValue(), "new default");
    }

    void OverridesWinAndAreNeverWritten() {
        Write(preferences, R"({"Group":{"Name":"stored"}})");
        Write(overriding, R"({"Group":{"Name":"overriding"}})");
        {
            const auto manager = MakeManager();
            QCOMPARE(Archive(*manager, "Name")->GetValue(), "overriding");
            // Changing another property makes the manager write the file; only then does it prove
            // something that "stored" is still in it.
            Archive(*manager, "Other")->SetValue("new");
        }
        QVERIFY(Read(preferences).contains("stored"));
        QVERIFY(Read(preferences).contains("new"));
        QVERIFY(!Read(preferences).contains("overriding"));
    }

    void DamagedFileIsKept() {
        const QByteArray half = "{\"Group\":{\"Name\":\"sto";
        Write(preferences, half);
        // Must be announced before the manager is made. Qt Test then swallows this warning and
        // fails the test if it does not come.
        QTest::ignoreMessage(QtWarningMsg,
                             ("Preferences that cannot be read: " + preferences).toUtf8());
        {
            const auto manager = MakeManager();
            const auto property = Archive(*manager, "Name");
            QCOMPARE(property->GetValue(), "default");
            property->SetValue("new");
        }
        QCOMPARE(Read(preferences + ".bad"), half);
        QVERIFY(Read(preferences).contains("new"));
    }

    void NewestPropertyOfANameCounts() {
        PropertyTable table;
        const auto make = [](const char *name, const char *group) {
            return std::make_shared<UInt32Property>(1u, name, "", group, "");
        };
        const auto first = make("A", "1"), newer = make("A", "1");
        for (const auto &property : {first, make("B", "2"), make("C", "1"), newer})
            QVERIFY(table.RegisterProperty(property));
        QVERIFY(!table.RegisterProperty(nullptr));

        QCOMPARE(table.GetProperty<UInt32Property>("A", "1"), newer);
        QVERIFY(!table.GetProperty<StringProperty>("A", "1"));
        std::deque<std::shared_ptr<Property>> listed;
        table.GetAllPropertiesInGroup(listed, "1");
        // Three of the four registrations were in group 1, but newer replaced first, which leaves
        // newer and C.
        QCOMPARE(listed.size(), std::size_t(2));
        QCOMPARE(listed.front(), newer);
        std::deque<std::string> groups;
        table.GetGroupsRegistered(groups);
        QCOMPARE(groups, (std::deque<std::string>{"1", "2"}));

        // The star is no pattern here, for group 2 has to survive.
        table.RemoveGroup({"*", "1"});
        QVERIFY(!table.GetProperty("C", "1"));
        QVERIFY(table.GetProperty("B", "2"));
    }

    /// Some are made anew for each connection, also for one that fails.
    void NewestPropertyOfANameIsPublished() {
        struct Service : VOXLInterface {
            void PublishProperty(std::shared_ptr<Property> property) override {
                published.push_back(std::move(property));
            }
            void PublishEventProperty(std::shared_ptr<Property>) override {}
            void WithdrawProperty(std::shared_ptr<Property>) override {}
            std::vector<std::shared_ptr<Property>> published;
        };
        PublishingPropertyManager manager(std::make_shared<ThreadFactory>(5), 5, 5, "", "");
        Archive(manager, "Name");
        // Braces evaluate from left to right, so Other is registered before the newer Name, and
        // both are expected in that order. The Name registered above must not appear.
        const std::vector<std::shared_ptr<Property>> newest{Archive(manager, "Other"),
                                                            Archive(manager, "Name")};
        const auto service = std::make_shared<Service>();
        manager.TakeVOXLInterface(service);
        QCOMPARE(service->published, newest);
    }

    void OnlyTheRegisteredPropertyIsUnregistered() {
        const auto manager = MakeManager();
        const auto former = Archive(*manager, "Name"), newer = Archive(*manager, "Name");
        const auto event = EventFactory::GetSharedSimpleEvent(true);
        QVERIFY(!manager->UnregisterProperty(former, event));
        // A refused request has to signal the event as well, or a caller waiting for it would
        // hang; Wait(0) checks without waiting.
        QVERIFY(event->Wait(0));
        QCOMPARE(manager->GetProperty("Name", "Group"), std::shared_ptr<Property>(newer));
        QVERIFY(manager->UnregisterProperty(newer, nullptr));
        QVERIFY(!manager->GetProperty("Name", "Group"));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PropertyManagerTest)
#include "PropertyManagerTest.moc"
