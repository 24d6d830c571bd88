/*
 * Drives the property client over a local socket against two kinds of peer: PrinterService for
 * whole exchanges, and ScriptedService where a test has to choose the messages and their order
 * itself. A message is a 32-bit length followed by a JSON object; an answer repeats the id of its
 * request, while a change comes unasked. The service must exist before the Client, which connects
 * while it is built, and a scripted one must take the greeting with Accept before it reads
 * requests. Calls that wait for an answer run in a future, so that the test's thread can play the
 * service meanwhile.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "core/sockets/NetworkManager.h"
#include "engine/VOXLServerAgent.h"
#include "property/NumberProperty.h"
#include "property/StringProperty.h"
#include "property/TriggerProperty.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QSemaphore>

#include <future>

// The time limit handed to the client's requests, and milliseconds in the test's own waits.
static constexpr unsigned Patience = 5000;
static const std::string component = ComponentIdentifiers::JobHandler;
static const std::string group = PropertyGroups::General;
static const std::string name = PropertyNames::SubstrateCutPosition;

/// The client over one connection, as the application uses it.
struct Client {
    // The members below are ready before this body runs, so the stream is already there to be
    // handed over.
    Client() {
        agent->SetStream(stream);
        agent->Start();
    }

    // The agent gives out a weak pointer. The result is null when no property stands behind it, so
    // callers check it before use.
    template <typename P = UInt32Property> std::shared_ptr<P> Subscribe() {
        return agent->SubscribeToProperty<P>(component, group, name, Patience).lock();
    }
    // Does not touch the subscribed copy itself. A test that wants the copy to move first calls
    // SetValue on it.
    void Send(const std::string &value) {
        agent->SetRemotePropertyValue(component, group, name, value);
    }

    std::shared_ptr<Stream> stream =
        NetworkManager().GetNewLocalClientSocket(PlatformStrings::ComponentPaths::PropertyServer);
    std::shared_ptr<VOXLServerAgent> agent = std::make_shared<VOXLServerAgent>(
        nullptr, nullptr, 5,
        std::make_shared<StringProperty>("Test", ComponentIdentifiers::PerMainAndApps, "", "", ""),
        std::nullopt);
};

/// A service whose every message the test writes itself.
class ScriptedService {
public:
    ScriptedService() {
        // A folder that is already there is no error, so one test after another can do this.
        std::filesystem::create_directory(RootPath(std::string("/run")));
        listener = NetworkManager().GetNewLocalListenSocket(
            PlatformStrings::ComponentPaths::PropertyServer, nullptr, 1);
        // Open from the start, so that a Client can connect before Accept is called.
        listener->Open();
    }

    /// Takes the connection and its greeting.
    void Accept() {
        connection = listener->Listen();
        QCOMPARE(Receive()["do"], "hello");
    }

    QJsonObject Receive() {
        // The length travels in the machine's own byte order. If it stays 0, an empty object comes
        // back, and the caller's comparison fails on a missing field.
        quint32 length = 0;
        connection->Read(reinterpret_cast<unsigned char *>(&length), sizeof length);
        QByteArray json(length, 0);
        connection->Read(reinterpret_cast<unsigned char *>(json.data()),
                         static_cast<int>(json.size()));
        return QJsonDocument::fromJson(json).object();
    }

    void SendBytes(const QByteArray &bytes) {
        connection->Write(reinterpret_cast<const unsigned char *>(bytes.data()),
                          static_cast<int>(bytes.size()));
    }
    void Send(const QJsonObject &message) {
        const auto json = QJsonDocument(message).toJson(QJsonDocument::Compact);
        // Counts the JSON alone, without the four bytes of the length itself.
        const quint32 length = json.size();
        SendBytes(QByteArray(reinterpret_cast<const char *>(&length), sizeof length) + json);
    }

    // Has no "do", so that it can serve both as a change and as an entry in an answer's list of
    // properties.
    static QJsonObject Value(const QString &value) {
        return {{"component", QString::fromStdString(component)},
                {"group", QString::fromStdString(group)},
                {"name", QString::fromStdString(name)},
                {"value", value}};
    }
    void Change(const QString &value) {
        auto message = Value(value);
        message["do"] = "changed";
        Send(message);
    }
    /// The answer to a subscription or a get.
    void Answer(const QJsonObject &request, const QString &value) {
        QJsonObject property = Value(value);
        // Takes the name from the request, so that the same helper can answer for properties other
        // than the usual one.
        property["name"] = request["name"];
        Send({{"do", "answer"},
              {"id", request["id"]},
              {"status", "Successful"},
              {"properties", QJsonArray{property}}});
    }

    std::unique_ptr<ListenSocket> listener;
    std::shared_ptr<Stream> connection;
};

class PropertyClientTest : public QObject {
    Q_OBJECT

private slots:
    void HeldPropertiesCostNoExchange() {
        PrinterService service;
        Client client;
        const auto property = client.Subscribe();
        QVERIFY(property);
        QVERIFY(service.Set(component, group, name, "2"));
        QTRY_COMPARE(property->GetValue(), 2u);
        // An unknown name gives an expired pointer, not a property with a default value.
        QVERIFY(
            client.agent->SubscribeToProperty<UInt32Property>(component, group, "No such", Patience)
                .expired());

        // Without a connection no exchange can succeed, so what follows must come from the copy
        // the client holds. The second subscription has to give the very same object, and the get
        // succeeds even with a time limit of 0.
        client.stream->Close();
        QTRY_VERIFY(!client.agent->HasTransport());
        QCOMPARE(client.Subscribe(), property);
        unsigned value = 0;
        QVERIFY((client.agent->GetPropertyValue<UInt32Property>(value, component, group, name, 0)));
        QCOMPARE(value, 2u);
    }

    void GroupsAreListedInOrder() {
        PrinterService service;
        Client client;
        std::vector<std::string> names;
        QVERIFY(client.agent->GetPropertyNamesInGroup(names,
                                                      ComponentIdentifiers::NetworkConfigManager,
                                                      PropertyGroups::AllAdaptersGroup, Patience));
        QCOMPARE(names, (std::vector<std::string>{"Adapterdm0", "Adapterwlan0"}));

        std::string value;
        // Reads the first listed name over a new connection of its own, which shows that a name
        // from the list can be used as it is.
        QVERIFY(VOXLGetSetHelper::GetProperty(ComponentIdentifiers::NetworkConfigManager,
                                              PropertyGroups::AllAdaptersGroup, names[0],
                                              NetworkManager().GetNewLocalClientSocket(
                                                  PlatformStrings::ComponentPaths::PropertyServer),
                                              value));
    }

    // A step is an action and a value. "user" sets the copy and sends, "copy" only sets the copy,
    // "send" only sends. "changed" is news from the service, "answer" replies to the oldest set
    // still open, and "skip" leaves that one without a reply. The second column lists what the
    // callback hears, in order.
    void OwnValuesNeverJumpBack_data() {
        QTest::addColumn<QStringList>("steps");
        QTest::addColumn<QStringList>("told");

        // While the sets of 2 and 3 are open, neither the 9 nor the answer 2 may reach the user,
        // or the value would jump from 3 to 9 or back to 2.
        QTest::newRow("dragged") << QStringList{"user 2", "user 3", "changed 9", "answer 2",
                                                "answer 3"}
                                 << QStringList{"2", "3"};
        // Here no set is open when the 9 arrives, so it counts.
        QTest::newRow("other client last")
            << QStringList{"user 2", "answer 2", "changed 9"} << QStringList{"2", "9"};
        // The service kept 1 although 7 was sent, and the copy must follow the answer.
        QTest::newRow("refused") << QStringList{"user 7", "answer 1"} << QStringList{"7", "1"};
        QTest::newRow("past the copy") << QStringList{"send 4", "answer 4"} << QStringList{"4"};
        // The copy already stands at 3 when the answer for 2 comes, and that answer must not pull
        // it back.
        QTest::newRow("moved on before sending")
            << QStringList{"user 2", "copy 3", "answer 2"} << QStringList{"2", "3"};
        // The answer to the later set has to settle the earlier one too. If the first set stayed
        // open, the 4 would be held back for good.
        QTest::newRow("first answer missing")
            << QStringList{"user 2", "user 3", "skip", "answer 3", "changed 4"}
            << QStringList{"2", "3", "4"};
    }

    void OwnValuesNeverJumpBack() {
        QFETCH(QStringList, steps);
        QFETCH(QStringList, told);
        ScriptedService service;
        Client client;
        service.Accept();
        auto subscribed = std::async([&] { return client.Subscribe(); });
        service.Answer(service.Receive(), "1");
        const auto property = subscribed.get();
        QVERIFY(property);

        std::mutex mutex;
        QStringList heard;
        // Changes are told on another thread than the test's, so the list needs the lock.
        property->AddCallback([&](const auto &changed) {
            const std::lock_guard lock(mutex);
            heard += QString::fromStdString(changed->ToString());
        });

        QList<QJsonValue> sets;
        for (const QString &step : steps) {
            // "user 2" gives "user" and "2", while "skip" gives an empty value.
            const QString action = step.section(' ', 0, 0), value = step.section(' ', 1);
            if (action == "user" || action == "copy")
                property->SetValue(value.toUInt());
            // "user" passes through both conditions: first the copy, then the service.
            if (action == "user" || action == "send") {
                client.Send(value.toStdString());
                // Reading the set here yields its id and also makes sure that it has left the
                // client before the next step.
                sets += service.Receive()["id"];
            } else if (action == "changed") {
                service.Change(value);
            } else if (action == "skip") {
                sets.removeFirst();
            } else if (action == "answer") {
                service.Send({{"do", "answer"},
                              {"id", sets.takeFirst()},
                              {"status", "Successful"},
                              {"value", value}});
            }
        }
        // No row uses 100, so seeing it proves that the messages sent before it have been handled.
        service.Change("100"); // told last, when all else is done
        QTRY_COMPARE(property->GetValue(), 100u);
        const std::lock_guard lock(mutex);
        QCOMPARE(heard, told + QStringList{"100"});
    }

    /// The others then cost no exchange, unless a set may have changed them.
    void FirstPropertyBringsItsGroup() {
        ScriptedService service;
        Client client;
        service.Accept();
        // Subscribes on a thread of its own. A failed subscription gives a property holding 0, so
        // that the comparison fails instead of following a null pointer.
        const auto bind = [&](const std::string &wanted) {
            return std::async(std::launch::async, [&client, wanted] {
                const auto property =
                    client.agent
                        ->SubscribeToProperty<UInt32Property>(component, group, wanted, Patience)
                        .lock();
                return property ? property : std::make_shared<UInt32Property>(0u, "", "", "", "");
            });
        };
        auto first = bind(name);
        const auto request = service.Receive();
        // With this flag the client asks for the rest of the group along with the property it
        // wants.
        QCOMPARE(request["ahead"], true);
        QJsonArray properties{ScriptedService::Value("1")};
        // These entries carry only a name and a value, without component or group.
        for (const char *other : {"A", "B", "C", "D"})
            properties += QJsonObject{{"name", other}, {"value", "2"}};
        service.Send({{"do", "answer"},
                      {"id", request["id"]},
                      {"status", "Successful"},
                      {"properties", properties}});
        QCOMPARE(first.get()->GetValue(), 1u);
        // Nobody reads a request here. If the client asked for A, it would wait in vain and the
        // result would be 0.
        QCOMPARE(bind("A").get()->GetValue(), 2u);

        auto change = ScriptedService::Value("3");
        change["do"] = "changed";
        change["name"] = "B";
        service.Send(change);
        // B has no subscriber yet, so the change must reach the value kept from the first answer.
        // The macro subscribes anew on each try, so an early 2 does no harm.
        QTRY_COMPARE(bind("B").get()->GetValue(), 3u);

        // This set stays unanswered. Setting D may have changed C as well, so neither kept value
        // can be used any more and both must be asked for again.
        client.agent->SetRemotePropertyValue(component, group, "D", "5");
        QCOMPARE(service.Receive()["do"], "set");
        for (const char *asked : {"C", "D"}) {
            auto later = bind(asked);
            const auto again = service.Receive();
            QCOMPARE(again["name"], asked);
            // The group is fetched ahead only once; later requests are for the single property.
            QVERIFY(!again.contains("ahead"));
            service.Answer(again, "6");
            QCOMPARE(later.get()->GetValue(), 6u);
        }
    }

    void EverybodyEndsWithWhatTheServiceHolds() {
        PrinterService service;
        Client clients[3];
        std::vector<std::future<std::shared_ptr<UInt32Property>>> users;
        for (Client &client : clients)
            users.push_back(std::async(std::launch::async, [&client] {
                const auto copy = client.Subscribe();
                for (unsigned i = 0; i < 1000; ++i) {
                    // Runs through 0 to 5 again and again: i = 5 gives 35 % 6 = 5, and i = 6 gives
                    // 42 % 6 = 0. Neighbouring values always differ, so no SetValue repeats the
                    // one before it.
                    copy->SetValue(i * 7 % 6);
                    client.Send(copy->ToString());
                }
                // Answered when all sets are done.
                return client.agent
                    ->SubscribeToProperty<UInt32Property>(ComponentIdentifiers::FirmwareDriver,
                                                          group, PropertyNames::DotsPerInch,
                                                          Patience)
                    .lock();
            }));
        std::vector<std::shared_ptr<UInt32Property>> markers;
        for (auto &user : users)
            markers.push_back(user.get());

        // Told after everything else.
        QVERIFY(service.Set(ComponentIdentifiers::FirmwareDriver, group, PropertyNames::DotsPerInch,
                            "600"));
        // A client's marker and its copy share one connection, so once the marker shows 600 the
        // copy is final too. That is why the second comparison need not wait.
        for (std::size_t i = 0; i < markers.size(); ++i) {
            QTRY_COMPARE(markers[i]->GetValue(), 600u);
            QCOMPARE(QString::fromStdString(clients[i].Subscribe()->ToString()),
                     service.Get(component, group, name));
        }
    }

    void ChangesBeforeTheCopyStandsAreKept() {
        ScriptedService service;
        Client client;
        service.Accept();
        auto subscribed = std::async([&] { return client.Subscribe(); });
        service.Answer(service.Receive(), "1");
        // Sent right behind the answer, so it may arrive before the subscribing thread has set up
        // its copy. It must not be lost, nor be overwritten by the older 1.
        service.Change("2");
        const auto property = subscribed.get();
        QVERIFY(property);
        QTRY_COMPARE(property->GetValue(), 2u);
    }

    void StalledServiceHoldsNobodyUp() {
        static constexpr int Sets = 5000;
        ScriptedService service;
        Client client;
        service.Accept();
        // The service reads nothing until all sets are sent. Send must therefore wait neither for
        // an answer nor for room in the socket, or the test would hang here.
        for (int i = 0; i < Sets; ++i)
            client.Send(std::to_string(i));
        for (int i = 0; i < Sets; ++i) {
            // The sets must arrive complete and in the order they were sent.
            const auto set = service.Receive();
            QCOMPARE(set["value"], QString::number(i));
            service.Send({{"do", "answer"}, {"id", set["id"]}, {"status", "Unknown"}});
        }
    }

    void CallbackMayAskTheService() {
        ScriptedService service;
        Client client;
        service.Accept();
        auto subscribed = std::async([&] { return client.Subscribe<StringProperty>(); });
        service.Answer(service.Receive(), "");
        const auto property = subscribed.get();

        std::mutex mutex;
        QStringList heard;
        // Asks the service from within a callback. The answer can only arrive if the client goes
        // on reading while the callback waits for it.
        property->AddCallback([&](const auto &changed) {
            std::string answer;
            client.agent->GetPropertyValue<StringProperty>(answer, component, group, "Other",
                                                           Patience);
            const std::lock_guard lock(mutex);
            heard += QString::fromStdString(changed->ToString() + answer);
        });
        // Both changes are sent before the first request is answered. The callback for "b" has to
        // wait until the one for "a" is done, so the answers 1 and 2 pair up with them in order.
        service.Change("a");
        service.Change("b");
        for (const char *answer : {"1", "2"})
            service.Answer(service.Receive(), answer);
        // Hands out a copy made under the lock, which the comparison below can fetch again and
        // again while callbacks still add to the list.
        const auto all = [&] {
            const std::lock_guard lock(mutex);
            return heard;
        };
        QTRY_COMPARE(all(), (QStringList{"a1", "b2"}));
    }

    void RequestsEndWithTheConnection_data() {
        QTest::addColumn<QByteArray>("bytes");
        QTest::addColumn<QString>("log");

        const QString end = "The connection to the printer service ended: ";
        QTest::newRow("closed") << QByteArray() << end + "closed";
        // The sizes are given because the zero bytes would otherwise end the text. This one
        // announces 0x20 = 32 bytes, but only one follows.
        QTest::newRow("cut") << QByteArray("\x20\0\0\0{", 5) << end + "in the middle of a message";
        // Four bytes of 0xff are the largest length there is, 4294967295. It has to be refused as
        // a number, since so many bytes never come.
        QTest::newRow("4 GB") << QByteArray("\xff\xff\xff\xff{}", 6)
                              << end + "it announces a message of 4294967295 bytes";
        QTest::newRow("no JSON") << QByteArray("\4\0\0\0what", 8)
                                 << end + "it sends text that is no message";
        // [1] is valid JSON but an array, and is turned down just like text that is no JSON.
        QTest::newRow("no object")
            << QByteArray("\3\0\0\0[1]", 7) << end + "it sends text that is no message";
    }

    void RequestsEndWithTheConnection() {
        QFETCH(QByteArray, bytes);
        QFETCH(QString, log);
        ScriptedService service;
        Client client;
        service.Accept();
        auto read = std::async([&] {
            unsigned value = 5;
            // The limit of 60'000 is far longer than the wait below, so the request can only end
            // in time because the connection did. The result 5 shows two things: nothing was
            // found, and the variable was left as it was.
            const bool found = client.agent->GetPropertyValue<UInt32Property>(value, component,
                                                                              group, name, 60'000);
            return found ? 0 : value;
        });
        // Makes sure that the request is under way before the connection breaks.
        service.Receive();
        // Must be announced before the bytes are sent. The test also fails if this warning never
        // comes.
        QTest::ignoreMessage(QtWarningMsg, log.toUtf8());
        service.SendBytes(bytes);
        service.connection->Close();
        QCOMPARE(read.wait_for(std::chrono::milliseconds(Patience)), std::future_status::ready);
        QCOMPARE(read.get(), 5u);
        QVERIFY(!client.agent->HasTransport());
        QVERIFY(!client.agent->ReadAndDispatch(client.stream));
    }

    void OwnPropertiesAreServed() {
        ScriptedService service;
        Client client;
        service.Accept();
        const auto make = [](const std::string &ownName) {
            return std::make_shared<TriggerProperty>(false, ownName, "", group, "");
        };
        // Two properties with one name: the one published later takes the place of the other.
        const auto former = make("Fire"), trigger = make("Fire");
        // The first message read below is already about "Fire", so this property must not be
        // announced to the service.
        client.agent->PublishProperty(make("JobHandler-" + PropertyNames::EncryptedKey));
        client.agent->PublishProperty(former);
        client.agent->PublishEventProperty(trigger);
        for (const bool event : {false, true}) {
            const auto message = service.Receive();
            QCOMPARE(message["do"], "publish");
            QCOMPARE(message["name"], "Fire");
            QCOMPARE(message["event"].toBool(), event);
        }

        std::atomic<int> fired = 0;
        trigger->AddCallback([&](const auto &) { ++fired; });
        // Were this still passed on, its message would come first in the loop below and put the
        // replies out of step.
        former->SetValue(true); // nobody listens to it any more
        for (int id = 1; id <= 2; ++id) {
            // A set brings two messages: first the news of the change, without an id, then the
            // answer with the id of the set.
            service.Send({{"do", "set"},
                          {"id", id},
                          {"group", QString::fromStdString(group)},
                          {"name", "Fire"},
                          {"value", "true"}});
            QVERIFY(!service.Receive().contains("id")); // its own news
            const auto answer = service.Receive();
            QCOMPARE(answer["id"], id);
            // The trigger has fallen back to false by the time it answers. That is what lets the
            // second "true" fire it again.
            QCOMPARE(answer["value"], "false");
            QCOMPARE(fired, id);
        }
    }

    void ClientMayEndInItsCallback() {
        ScriptedService service;
        auto client = std::make_unique<Client>();
        service.Accept();
        auto subscribed = std::async([&] { return client->Subscribe(); });
        service.Answer(service.Receive(), "1");
        QSemaphore ended;
        subscribed.get()->AddCallback([&](const auto &) {
            // Destroys the client from within its own callback, so ending it must not wait for
            // that callback to return.
            client.reset();
            ended.release();
        });
        service.Change("2");
        // This blocks the test's thread without running its event loop, so the callback has to
        // come from another one.
        QVERIFY(ended.tryAcquire(1, Patience));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PropertyClientTest)
#include "PropertyClientTest.moc"
