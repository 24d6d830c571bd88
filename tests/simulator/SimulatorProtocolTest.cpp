/*
 * Talks to a running PrinterService over its local socket in raw JSON and checks the answers. The
 * tests start a printer, connect one or more Wire clients by name, send framed requests and
 * compare the next messages as normalised text. Receive hands out whatever comes next on its
 * connection, so a test has to take the messages in the order in which the service sends them, and
 * an unexpected one shows up as a wrong answer. Because the printer is declared before its
 * clients, they disconnect before it is destroyed. Several tests use a later request as a marker
 * to show that an earlier one was left unanswered.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QtEndian>

#include <future>

// Evaluated during static initialisation, before main runs. One test reads it to see which
// features a profile offers, another to see that a failed start has left it alone.
static const QString features = InRoot("/boot/SystemFeatures/systemfeatures.json");

/// A client that knows nothing but the socket.
class Wire {
public:
    // Connects at once. With a name the first message on the connection is a hello; without one
    // nothing is sent. The name goes into the JSON unescaped, so it must not contain quotes or
    // backslashes.
    explicit Wire(const char *name = nullptr)
        : socket(ConnectLocalSocket(RootPath(std::string("/run/PropertyServer")))) {
        // A receive gives up after five seconds, so a message that never comes fails the test
        // instead of blocking it.
        const timeval time{5, 0};
        setsockopt(socket, SOL_SOCKET, SO_RCVTIMEO, &time, sizeof time);
        if (name)
            Send(QByteArray(R"({"do":"hello","component":"PerMainAndApps","name":")") + name +
                 "\"}");
    }
    ~Wire() { Close(); }

    // Leaves -1 behind, so the destructor does not close the same number again after an explicit
    // Close, when it may already belong to another descriptor.
    void Close() {
        if (socket >= 0)
            close(std::exchange(socket, -1));
    }

    // Puts the length in four little-endian bytes before the text: {} becomes 02 00 00 00 and the
    // two braces, six bytes in all. Separate from Send so that tests can join several messages or
    // cut one short.
    static QByteArray Framed(const QByteArray &json) {
        QByteArray length(4, '\0');
        qToLittleEndian(static_cast<quint32>(json.size()), length.data());
        return length + json;
    }

    void Send(const QByteArray &json) { SendBytes(Framed(json)); }
    void SendBytes(const QByteArray &bytes) {
        // A single send may take only a part of the bytes, so the loop goes on from where the last
        // one stopped.
        for (qsizetype sent = 0; sent < bytes.size();) {
            // MSG_NOSIGNAL turns writing to a closed connection into an error; otherwise SIGPIPE
            // would end the whole test process.
            const ssize_t count =
                send(socket, bytes.data() + sent, bytes.size() - sent, MSG_NOSIGNAL);
            // Gives up quietly, since the service may end a connection in the middle of broken
            // input. The test notices by what it receives afterwards.
            if (count <= 0)
                return;
            sent += count;
        }
    }

    /// The next message as text with sorted keys; empty when the connection has ended.
    QByteArray Receive() {
        quint32 length = 0;
        // MSG_WAITALL collects all four bytes even if they arrive in pieces. Fewer than four mean
        // a closed connection, an error or the time limit, and all of these yield an empty text.
        if (recv(socket, &length, 4, MSG_WAITALL) != 4)
            return {};
        QByteArray json(qFromLittleEndian(length), '\0');
        recv(socket, json.data(), json.size(), MSG_WAITALL);
        return Sorted(json);
    }

    // Reading and writing again drops the white space and sorts the keys, as QJsonObject keeps
    // them in order: {"id":8, "do":"get"} becomes {"do":"get","id":8}. Expected texts may
    // therefore be broken over lines and list their keys in any order.
    static QByteArray Sorted(const QByteArray &json) {
        return QJsonDocument::fromJson(json).toJson(QJsonDocument::Compact);
    }

private:
    int socket;
};

// A macro, so that a failure is reported with the line of the test and QCOMPARE's return leaves
// the test itself. It fits only functions that return void.
#define RECEIVES(wire, text) QCOMPARE((wire).Receive(), Wire::Sorted(text))

// A piece of an object without braces, to be put in place of the $ in a request. The printer
// itself owns this property; it starts at 1, takes 2 and 4 and refuses 6.
static constexpr char CutPosition[] =
    R"("component":"JobHandler","group":"General","name":"SubstrateCutPosition")";
// Belongs to an application: the tests that use it have a client publish it first.
static constexpr char Language[] =
    R"("component":"PerMainAndApps","group":"DisplayPreferences","name":"Language")";

// Works on a copy and replaces every $, so neither the request nor the inserted text may use that
// character for anything else. A request without $ comes back unchanged.
static QByteArray With(const QByteArray &json, const char *property) {
    return QByteArray(json).replace("$", property);
}

class SimulatorProtocolTest : public QObject {
    Q_OBJECT

private slots:
    void RequestsAreAnswered_data() {
        QTest::addColumn<QByteArray>("request");
        QTest::addColumn<QByteArray>("answer");

        // Beside the names the answer carries texts for display, such as Job Handler for
        // JobHandler. The value is text even where it is a number.
        QTest::newRow("get") << With(R"({"do":"get","id":8,$})", CutPosition)
                             << QByteArray(R"({"do":"answer","id":8,"status":"Successful",
                                "properties":[{"component":"JobHandler",
                                "componentText":"Job Handler","group":"General",
                                "groupText":"General","name":"SubstrateCutPosition",
                                "nameText":"Substrate Cut Position","value":"1"}]})");
        // A single name that does not exist is Unknown, and the answer then has no list of
        // properties.
        QTest::newRow("missing") << QByteArray(R"({"do":"subscribe","id":7,"component":"JobHandler",
                                    "group":"General","name":"Moon"})")
                                 << QByteArray(R"({"do":"answer","id":7,"status":"Unknown"})");
        // With a star, finding nothing is a success with an empty list, unlike the missing single
        // name above.
        QTest::newRow("group without properties")
            << QByteArray(R"({"do":"get","id":1,"component":"ZplHost","group":"Error","name":"*"})")
            << QByteArray(R"({"do":"answer","id":1,"status":"Successful","properties":[]})");
        // A refusal tells the value that stays in force, here still the initial 1.
        QTest::newRow("no number") << With(R"({"do":"set","id":2,$,"value":"two"})", CutPosition)
                                   << QByteArray(R"({"do":"answer","id":2,"status":"Refused",
                                      "value":"1"})");
        // A proper number this time, but beyond the accepted range.
        QTest::newRow("outside") << With(R"({"do":"set","id":2,$,"value":"6"})", CutPosition)
                                 << QByteArray(R"({"do":"answer","id":2,"status":"Refused",
                                    "value":"1"})");
    }

    void RequestsAreAnswered() {
        QFETCH(QByteArray, request);
        QFETCH(QByteArray, answer);
        // Every row gets a fresh printer, so the expected answers can rely on initial values.
        PrinterService printer;
        Wire client("PerMain");
        client.Send(request);
        RECEIVES(client, answer);
    }

    void LimitsHold_data() {
        using namespace PropertyGroups;
        using namespace PropertyNames;
        QTest::addColumn<std::string>("group");
        QTest::addColumn<std::string>("name");
        QTest::addColumn<std::string>("last");
        QTest::addColumn<std::string>("next");

        // The property's name also labels the row, so each property appears only once in the
        // table.
        const auto row = [](const std::string &group, const std::string &name, const char *last,
                            const char *next) {
            QTest::newRow(name.c_str()) << group << name << std::string(last) << std::string(next);
        };
        // The third column is the outermost value that is accepted, the fourth one beyond it that
        // is refused. The accepted one must be spelled as the printer returns it, because it is
        // compared as text.
        row(General, LcdBacklightBrightness, "10000", "10001");
        row(General, UserXOffsetInMils, "400", "401");
        row(General, UserYOffsetInMils, "-330", "-331");
        // Decimal properties come back with six places, hence -2.000000; the refused value is
        // never read back and may be short.
        row(PrintOperations, ZplXOffset, "-2.000000", "-2.01");
        row(PrintOperations, ZplYOffset, "2.000000", "2.01");
        row(PrintEnergy, UserDensityAdjustment, "100", "105");
    }

    void LimitsHold() {
        QFETCH(std::string, group);
        QFETCH(std::string, name);
        QFETCH(std::string, last);
        QFETCH(std::string, next);
        PrinterService printer;
        QVERIFY(printer.Set(ComponentIdentifiers::FirmwareDriver, group, name, last));
        QVERIFY(!printer.Set(ComponentIdentifiers::FirmwareDriver, group, name, next));
        // The refused set must have left the accepted value in place.
        QCOMPARE(printer.Get(ComponentIdentifiers::FirmwareDriver, group, name).toStdString(),
                 last);
    }

    void ChangesReachTheOthers() {
        PrinterService printer;
        Wire writer("PerMain"), reader("Other");
        // The writer subscribes as well. Below it must still find nothing but its answers between
        // its sets, so its own changes are not told to it there.
        for (Wire *client : {&writer, &reader}) {
            client->Send(With(R"({"do":"subscribe","id":1,$})", CutPosition));
            QVERIFY(client->Receive().contains("Successful"));
        }
        // The second 2 changes nothing but is still answered as successful.
        for (const char *value : {"2", "2", "4"}) {
            writer.Send(
                With(R"({"do":"set","id":5,$,"value":"?"})", CutPosition).replace("?", value));
            RECEIVES(writer,
                     QByteArray(R"({"do":"answer","id":5,"status":"Successful","value":"?"})")
                         .replace("?", value));
        }
        // Three sets, two messages: the repeated 2 is not told, so the 4 follows at once.
        RECEIVES(reader, With(R"({"do":"changed",$,"value":"2"})", CutPosition));
        RECEIVES(reader, With(R"({"do":"changed",$,"value":"4"})", CutPosition));
        // The printer's own record keeps all three sets, the repeated one included.
        QCOMPARE(printer.Received(ComponentIdentifiers::JobHandler, PropertyGroups::General,
                                  PropertyNames::SubstrateCutPosition),
                 QStringList({"2", "2", "4"}));
    }

    /// The service passes a set on to the application that owns the property and answers with what
    /// that has made of it. Subscriptions outlive the publication.
    void ApplicationsOwnProperties() {
        PrinterService printer;
        Wire other("Other");
        // Held by pointer so that the connection can be ended in the middle of the test.
        auto owner = std::make_unique<Wire>("PerMain");
        const QByteArray publish = With(R"({"do":"publish",$,"groupText":"Display Preferences",
                                           "nameText":"Language","value":"german"})",
                                        Language);
        const QByteArray subscribe = With(R"({"do":"subscribe","id":1,$})", Language);
        owner->Send(publish);
        owner->Send(subscribe);
        // The owner's first message answers its subscription and already holds the value that it
        // published.
        QVERIFY(owner->Receive().contains("german"));
        other.Send(subscribe);
        QVERIFY(other.Receive().contains(R"("groupText":"Display Preferences")"));

        other.Send(With(R"({"do":"set","id":6,$,"value":"FRENCH"})", Language));
        const QByteArray set = owner->Receive();
        QVERIFY(set.contains(R"("value":"FRENCH")"));
        // The id of the forwarded set is taken from the message and not assumed to be 6. Returning
        // it with the change is what ties the owner's result to the request that is waiting.
        const QByteArray id = QByteArray::number(QJsonDocument::fromJson(set)["id"].toInt());
        owner->Send(
            With(R"({"do":"changed","id":#,$,"value":"french"})", Language).replace("#", id));
        // The answer carries the asker's own id again and the value as the owner has spelled it,
        // french instead of FRENCH.
        RECEIVES(other, R"({"do":"answer","id":6,"status":"Successful","value":"french"})");
        // The owner has subscribed too, so it hears of the change that another client asked for,
        // now without an id.
        RECEIVES(*owner, With(R"({"do":"changed",$,"value":"french"})", Language));

        other.Send(With(R"({"do":"set","id":7,$,"value":"dutch"})", Language));
        // The owner takes this set but leaves without replying, so the service has to answer the
        // waiting client itself.
        QVERIFY(owner->Receive().contains("dutch"));
        owner.reset();
        RECEIVES(other, R"({"do":"answer","id":7,"status":"Unknown"})");
        // The property has gone with its owner; no last value is kept for later questions.
        other.Send(With(R"({"do":"get","id":8,$})", Language));
        RECEIVES(other, R"({"do":"answer","id":8,"status":"Unknown"})");

        Wire next("PerMain");
        next.Send(publish);
        // The other client has not subscribed again. Its old subscription brings it the new
        // owner's value as a change.
        RECEIVES(other, With(R"({"do":"changed",$,"value":"german"})", Language));
    }

    /// The first one ends before it takes its answer.
    void NextApplicationHasItsDesignsDrawnToo() {
        PrinterService printer;
        const char *order = R"("component":"PerMainAndApps","group":"PrintOperations",)"
                            R"("name":"TWXPrintOptionsAndPathToRenderWholeJob")";
        const char *done = R"("component":"PerMainAndApps","group":"PrintOperations",)"
                           R"("name":"TWXRenderWholeJobDone")";
        for (int count = 0; count < 2; ++count) {
            Wire client("PerMain");
            // Both properties are published before the order changes, so that the service has one
            // that it can set to true in return.
            client.Send(With(R"({"do":"publish",$,"value":""})", order));
            client.Send(With(R"({"do":"publish",$,"value":"false"})", done));
            client.Send(With(R"({"do":"changed",$,"value":"{}"})", order));
            // The client takes the set but never confirms it, and its connection ends with the
            // loop's body. The second round shows that this open request does not keep the next
            // client from getting its own.
            QVERIFY(client.Receive().contains(R"("value":"true")"));
        }
    }

    /// Not even those that this printer lacks.
    void NobodyPublishesThePrintersProperties() {
        PrinterService printer;
        Wire client("PerMain");
        const char *lacking =
            R"("component":"FirmwareDriver","group":"General","name":"RemoteAlmostReady")";
        // One property that the printer has and one that it lacks. Neither publication may take
        // effect: the first keeps its 1, the second stays Unknown instead of coming into being.
        for (const char *property : {CutPosition, lacking})
            client.Send(With(R"({"do":"publish",$,"value":"9"})", property));
        client.Send(With(R"({"do":"get","id":1,$})", CutPosition));
        QVERIFY(client.Receive().contains(R"("value":"1")"));
        client.Send(With(R"({"do":"get","id":2,$})", lacking));
        RECEIVES(client, R"({"do":"answer","id":2,"status":"Unknown"})");
    }

    /// What is secret or belongs to an application is only told to who asks for it.
    void SubscriptionBringsTheRestOfTheGroup() {
        PrinterService printer;
        Wire client("PerMain");
        client.Send(R"({"do":"publish","component":"SystemManager","group":"General",
                       "name":"Foreign","value":"1"})");
        // With ahead set, the answer lists the rest of the group beside the property that was
        // asked for.
        client.Send(R"({"do":"subscribe","id":1,"ahead":true,"component":"SystemManager",
                       "group":"General","name":"ProtectManageFiles"})");
        QStringList names;
        const auto answer = QJsonDocument::fromJson(client.Receive());
        for (const auto &property : answer["properties"].toArray())
            names += property.toObject()["name"].toString();
        // The requested property comes first and is not repeated among the others. value(0) gives
        // an empty text for an empty list, so a wrong answer fails here instead of stopping the
        // program.
        QCOMPARE(names.value(0), "ProtectManageFiles");
        QCOMPARE(names.count("ProtectManageFiles"), 1);
        QVERIFY(names.contains("OSLocalKeyboardLayout") && !names.contains("Foreign"));
        QVERIFY(!names.contains("ClearTextAdminPassword"));
        // The client never named this property; that it hears of the change shows that ahead has
        // subscribed it to the others as well.
        printer.Set(ComponentIdentifiers::SystemManager, PropertyGroups::General,
                    PropertyNames::OSLocalKeyboardLayout, "new");
        QVERIFY(client.Receive().contains("OSLocalKeyboardLayout"));
    }

    /// No client could be told of a longer text.
    void LongTextsAreRefused() {
        PrinterService printer;
        // The sizes are in MiB, less 1000 characters: 1,047,576 are accepted, 16,776,216 are not.
        for (const int size : {1, 16}) {
            const std::string text((size << 20) - 1000, 'x');
            QCOMPARE(printer.Set(ComponentIdentifiers::SystemManager, PropertyGroups::General,
                                 PropertyNames::OSLocalKeyboardLayout, text),
                     size == 1);
        }
    }

    /// Its requests wait, so that the answers do not fill the memory.
    void ClientThatDoesNotReadIsNotServed() {
        static constexpr int Requests = 100;
        PrinterService printer;
        Wire client("PerMain");
        // The padding makes each request over 50,000 bytes long, so a hundred make more than 5 MB,
        // too much to wait in the socket while the service does not read.
        const QByteArray request =
            With(R"({"do":"get","id":1,"component":"*","group":"*","name":"*","padding":"$"})",
                 QByteArray(50'000, 'x'));
        // Sending has to run in a thread of its own, because it is expected to block until this
        // one begins to read.
        auto sending = std::async(std::launch::async, [&] {
            for (int i = 0; i < Requests; ++i)
                client.Send(request);
        });
        // Here the timeout is the success: the sender is still stuck after 300 ms.
        QCOMPARE(sending.wait_for(std::chrono::milliseconds(300)), std::future_status::timeout);
        // Another connection is answered meanwhile, so only the client that does not read is held
        // up.
        QVERIFY(!printer
                     .Get(ComponentIdentifiers::FirmwareDriver, PropertyGroups::General,
                          PropertyNames::DotsPerInch)
                     .isNull());
        // Once the client reads, every waiting request gets its full answer. Only then can the
        // sender finish, so get comes after this loop.
        for (int i = 0; i < Requests; ++i)
            QVERIFY(client.Receive().size() > 100'000);
        sending.get();
    }

    void EventsPassEqualValuesOn() {
        PrinterService printer;
        Wire owner("PerMain"), other("Other");
        owner.Send(With(R"({"do":"publish",$,"value":"a","event":true})", Language));
        // The answer shows that the publication has been dealt with. Without this step the other
        // client's subscription might overtake it and find the property Unknown.
        owner.Send(With(R"({"do":"get","id":1,$})", Language));
        QVERIFY(owner.Receive().contains("Successful"));
        other.Send(With(R"({"do":"subscribe","id":1,$})", Language));
        QVERIFY(other.Receive().contains("Successful"));
        // The value is the same as before. For an ordinary property nothing would be told; the
        // event flag makes the difference.
        owner.Send(With(R"({"do":"changed",$,"value":"a"})", Language));
        RECEIVES(other, With(R"({"do":"changed",$,"value":"a"})", Language));
    }

    /// Neither a client that never reads nor the length of the burst may cost a message.
    void BurstArrivesCompleteAndInOrder() {
        static constexpr int Sets = 10'000;
        PrinterService printer;
        // After the answer to its subscription the silent client reads nothing more, yet stays
        // connected throughout.
        Wire silent("Silent"), reader("Reader"), writer("PerMain");
        for (Wire *client : {&silent, &reader}) {
            client->Send(With(R"({"do":"subscribe","id":1,"component":"FirmwareDriver",
                                 "group":"General","name":"LeadingWhiteSpaceMils"})",
                              ""));
            QVERIFY(client->Receive().contains("Successful"));
        }
        // All the messages go out as one block. The reader begins only after it has been sent, and
        // the writer never takes its answers, so the service has to hold what it cannot deliver
        // yet.
        QByteArray burst;
        for (int i = 1; i <= Sets; ++i)
            burst += Wire::Framed(QByteArray(R"({"do":"set","id":1,"component":"FirmwareDriver",
                "group":"General","name":"LeadingWhiteSpaceMils","value":")") +
                                  QByteArray::number(i) + "\"}");
        writer.SendBytes(burst);
        // Each set has a new value, so none may be left out as equal: the reader must see 1 to
        // 10,000 without a gap.
        for (int i = 1; i <= Sets; ++i)
            QCOMPARE(QJsonDocument::fromJson(reader.Receive())["value"].toString(),
                     QString::number(i));
    }

    void BrokenInputEndsOnlyItsConnection_data() {
        QTest::addColumn<QByteArray>("bytes");
        QTest::addColumn<QByteArray>("log");

        QTest::newRow("no JSON") << Wire::Framed("ring ring") << QByteArray("no message");
        QTest::newRow("no object") << Wire::Framed("[1]") << QByteArray("no message");
        // Over a million opened arrays; this too must end as a message that cannot be read and not
        // bring the service down.
        QTest::newRow("deep") << Wire::Framed(R"({"a":)" + QByteArray(1 << 20, '['))
                              << QByteArray("no message");
        // Four ff bytes announce 4,294,967,295 bytes, of which only one follows. The length alone
        // must end the connection. The brace is no hex digit and so closes the last escape.
        QTest::newRow("4 GB") << QByteArray("\xff\xff\xff\xff{") << QByteArray("4294967295 bytes");
        // Of the six bytes of a framed {} only five are sent: two are announced, one arrives.
        QTest::newRow("cut") << Wire::Framed("{}").chopped(1) << QByteArray("middle of a message");
    }

    void BrokenInputEndsOnlyItsConnection() {
        QFETCH(QByteArray, bytes);
        QFETCH(QByteArray, log);
        PrinterService printer;
        Wire broken("Broken"), other("PerMain");
        broken.SendBytes(bytes);
        // Half a message might still be completed, so here the client has to hang up first. In the
        // other rows it is the service that ends the connection.
        if (log.startsWith("middle"))
            broken.Close();
        else
            QCOMPARE(broken.Receive(), QByteArray());
        // The log may be written a little after the connection has ended, hence the repeated look.
        QTRY_VERIFY(printer.Log().contains("Broken") && printer.Log().contains(log));
        // This client was connected all the while and must still be served.
        other.Send(With(R"({"do":"get","id":8,$})", CutPosition));
        QVERIFY(other.Receive().contains("Successful"));
    }

    void OutcomesOfASetting() {
        PrinterService printer;
        const auto set = With(R"({"do":"set","id":1,$,"value":"2"})", CutPosition);
        Wire client("PerMain");
        const auto choose = [&](const char *outcome) {
            return printer.SetOutcome(ComponentIdentifiers::JobHandler, PropertyGroups::General,
                                      PropertyNames::SubstrateCutPosition, outcome);
        };
        // An outcome that the simulator does not know is turned down.
        QVERIFY(!choose("chaos"));
        QVERIFY(choose("refusal"));
        client.Send(set);
        // The value 2 would be valid; it is refused only because of the chosen outcome, and the 1
        // stays.
        RECEIVES(client, R"({"do":"answer","id":1,"status":"Refused","value":"1"})");
        QVERIFY(choose("silence"));
        client.Send(set);
        // Sent as a marker: since its answer is the next message, the set before it got none.
        client.Send(R"({"do":"get","id":2,"component":"ZplHost","group":"Error","name":"*"})");
        QVERIFY(client.Receive().contains(R"("id":2)"));
    }

    void SecretsAreNeverListed() {
        PrinterService printer;
        printer.Set(ComponentIdentifiers::SystemManager, PropertyGroups::General,
                    PropertyNames::ClearTextAdminPassword, "hush1234");
        Wire client("PerMain");
        for (const char *component : {"SystemManager", "*"}) {
            client.Send(
                QByteArray(R"({"do":"get","id":2,"component":"?","group":"General","name":"*"})")
                    .replace("?", component));
            const QByteArray answer = client.Receive();
            // Shows that the group was really listed, so the missing password means something. The
            // search is for the value, which must not appear under any name.
            QVERIFY(answer.contains("ProtectManageFiles"));
            QVERIFY(!answer.contains("hush1234"));
        }
        // The log does name the property that was set, but with asterisks in place of its value.
        QVERIFY(Read(InRoot("/run/sets.log")).endsWith("General/ClearTextAdminPassword = ***\n"));
    }

    /// Neither without a folder of its own, nor beside another printer, whose files stay.
    void PrinterDoesNotStart_data() {
        QTest::addColumn<QString>("root");
        QTest::addColumn<int>("exitCode");

        // An empty root has an exit code of its own, 2; the other two rows end with 1.
        QTest::newRow("machine's own folders") << QString() << 2;
        const QString root = qEnvironmentVariable("ZEKO_ROOT");
        QTest::newRow("second printer") << root << 1;
        // The path is filled up with x to a length of 85 characters.
        QTest::newRow("no application finds its socket")
            << (root + "/").leftJustified(85, 'x') << 1;
    }

    void PrinterDoesNotStart() {
        QFETCH(QString, root);
        QFETCH(int, exitCode);
        PrinterService printer;
        QProcess second;
        // Only the root differs from the test's own environment.
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert("ZEKO_ROOT", root);
        second.setProcessEnvironment(environment);
        second.start(InBuild("bin/printer-simulator"), {"--profile", "basic"});
        QVERIFY(second.waitForFinished());
        QCOMPARE(second.exitCode(), exitCode);
        QCOMPARE(second.readAllStandardOutput(), QByteArray());
        // The second printer was started with the basic profile, which has no battery. If it had
        // written its files before giving up, Battery would be gone from the first one's list.
        QVERIFY(Read(features).contains("Battery"));
    }

    void ProfileDecidesWhatIsOffered_data() {
        QTest::addColumn<QStringList>("options");
        QTest::addColumn<bool>("offered");

        // Without options the full profile applies. The other rows show that a single feature can
        // be taken from it or added to the basic one.
        QTest::newRow("full") << QStringList() << true;
        QTest::newRow("full without") << QStringList{"--without", "battery"} << false;
        QTest::newRow("basic") << QStringList{"--profile", "basic"} << false;
        QTest::newRow("basic with")
            << QStringList{"--profile", "basic", "--feature", "battery"} << true;
    }

    void ProfileDecidesWhatIsOffered() {
        QFETCH(QStringList, options);
        QFETCH(bool, offered);
        PrinterService printer(options);
        // A feature that is not offered takes its properties along: Get then returns an empty text
        // instead of a voltage.
        QCOMPARE(printer.Get(ComponentIdentifiers::FirmwareDriver, PropertyGroups::Sensors,
                             PropertyNames::BatteryVoltage),
                 offered ? "16.400000" : QString());
        const QJsonValue list = QJsonDocument::fromJson(Read(features))["features"];
        // The list of features and the properties have to agree.
        QCOMPARE(list.toArray().contains("Battery"), offered);
        QVERIFY(list.toArray().contains("NoExternalApps"));
    }
};

// The class with Q_OBJECT is defined in this source file, so the moc output has to be included
// after it.
ZEKO_TEST_MAIN(QCoreApplication, SimulatorProtocolTest)
#include "SimulatorProtocolTest.moc"
