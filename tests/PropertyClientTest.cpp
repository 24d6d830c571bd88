/*
 * Runs a VOXLServerAgent against a PrinterService over the local property socket and checks that
 * subscribing again to a property gives back the object of the first subscription, even with the
 * stream closed. Client joins the agent, its stream and a thread that dispatches what arrives.
 * That thread runs from construction on, so answers can be handled while the test is still inside
 * a subscription.
 */
#include "Names.h"
#include "core/sockets/NetworkManager.h"
#include "engine/VOXLServerAgent.h"
#include "property/NumberProperty.h"
#include "property/StringProperty.h"
#include "property/TriggerProperty.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

#include <QJsonDocument>
#include <QJsonObject>
#include <QSemaphore>

#include <future>

using namespace std::chrono_literals;

static constexpr unsigned Patience = 5000;
static const std::string component = ComponentIdentifiers::JobHandler;
static const std::string group = PropertyGroups::General;
static const std::string name = PropertyNames::SubstrateCutPosition;

/// The client over one connection, with its receiving thread.
struct Client {
    Client() {
        agent->SetStream(stream);
        agent->Start();
        // The lambda copies both shared pointers, so the agent and the stream live at least as
        // long as the loop. The loop runs until ReadAndDispatch returns false.
        receiver = std::thread([agent = agent, stream = stream] {
            while (agent->ReadAndDispatch(stream)) {
            }
        });
    }
    ~Client() {
        // Close must come before join: it ends the reading loop, and join would otherwise wait for
        // a thread that is still reading. Without the join, destroying a running std::thread would
        // terminate the program.
        stream->Close();
        receiver.join();
    }

    std::shared_ptr<UInt32Property> Subscribe() {
        // The agent hands out a weak pointer. The result is null if the property is already gone,
        // so callers check it before use.
        return agent->SubscribeToProperty<UInt32Property>(component, group, name, Patience).lock();
    }
    void Set(const std::string &value) {
        agent->SetRemotePropertyValue(component, group, name, value);
    }

    std::shared_ptr<Stream> stream =
        NetworkManager().GetNewLocalClientSocket(PlatformStrings::ComponentPaths::PropertyServer);
    std::shared_ptr<VOXLServerAgent> agent = std::make_shared<VOXLServerAgent>(
        nullptr, nullptr, 5,
        std::make_shared<StringProperty>("Test", ComponentIdentifiers::PerMainAndApps, "", "", ""),
        std::nullopt);
    std::thread receiver;
};

/// A service whose every message the test writes itself.
class ScriptedService {
public:
    ScriptedService() {
        std::filesystem::create_directory(RootPath(std::string("/run")));
        listener = NetworkManager().GetNewLocalListenSocket(
            PlatformStrings::ComponentPaths::PropertyServer, nullptr, 1);
        listener->Open();
    }
    void Accept() { connection = listener->Listen(); }

    QJsonObject Receive() {
        quint32 length = 0;
        connection->Read(reinterpret_cast<unsigned char *>(&length), 4);
        QByteArray json(length, '\0');
        connection->Read(reinterpret_cast<unsigned char *>(json.data()), json.size());
        return QJsonDocument::fromJson(json).object();
    }
    void Send(const QByteArray &bytes) {
        connection->Write(reinterpret_cast<const unsigned char *>(bytes.data()), bytes.size());
    }
    /// A message about the property.
    static QByteArray Message(QJsonObject message) {
        message["component"] = QString::fromStdString(component);
        message["group"] = QString::fromStdString(group);
        message["name"] = QString::fromStdString(name);
        const auto json = QJsonDocument(message).toJson(QJsonDocument::Compact);
        const quint32 length = json.size();
        return QByteArray(reinterpret_cast<const char *>(&length), 4) + json;
    }

    std::unique_ptr<ListenSocket> listener;
    std::shared_ptr<Stream> connection;
};

class PropertyClientTest : public QObject {
    Q_OBJECT

private slots:
    void PropertiesAreSubscribedOnce() {
        // The service comes first because the client connects while it is constructed. Being
        // destroyed in reverse order, the client closes its stream while the service still exists.
        PrinterService service;
        Client client;
        const auto property = client.Subscribe();
        QVERIFY(property);
        QCOMPARE(QString::fromStdString(property->ToString()), service.Get(component, group, name));
        // With the stream closed, the service can't answer a second request, so the same pointer
        // has to come from what the agent already holds.
        client.stream->Close();
        QCOMPARE(client.Subscribe(), property);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PropertyClientTest)
#include "PropertyClientTest.moc"
