/*
 * Runs the simulated printer and a client on a plain local socket in one thread. Each run builds a
 * new store, simulator and printer, and Compose turns the input into messages in one buffer, with
 * a last "get" behind them. Then sending, one pass of the event loop and receiving take turns
 * until the answer to that "get" arrives or the connection ends. Neither socket call may block,
 * since the service answers only while the loop runs.
 */
#include "common/RootPath.h"
#include "engine/PlatformStrings.h"
#include "engine/PropertyProtocol.h"
#include "engine/StringOperation.h"
#include "simulator/LocalSocket.h"
#include "simulator/Printer.h"
#include "simulator/PrinterFiles.h"
#include "simulator/Profile.h"

#include <QGuiApplication>
#include <QTemporaryDir>
#include <QTimer>

#include <algorithm>
#include <cstring>

static constexpr double Pace = 1e-6;
// Compose uses one byte as id, 0 to 255, so no answer to a message from the input can be taken for
// the last one.
static constexpr std::int64_t Farewell = 1 << 30;

/// The printer's paths are fixed when the libraries load, so the program starts itself once more.
extern "C" int LLVMFuzzerInitialize(int *count, char ***arguments) {
    if (geteuid() == 0) {
        std::fputs("Clients name files that the printer writes and deletes: not as root\n", stderr);
        std::exit(1);
    }
    // The variable also ends the restarts: the second start finds it set and goes on to the
    // application.
    if (!qEnvironmentVariableIsSet("ZEKO_ROOT")) {
        QTemporaryDir root("/tmp/zeko-XXXXXX");
        root.setAutoRemove(false);
        qputenv("ZEKO_ROOT", root.path().toUtf8());
        execv("/proc/self/exe", *arguments);
    }
    qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("QT_NO_GLIB", "1");
    static const QGuiApplication application(*count, *arguments);
    return 0;
}

/// Up to a zero the text is a message: its first byte chooses the action, the next two the
/// property.
static void Compose(ProtocolOutput &output, PropertyStore &store, std::string_view text) {
    static constexpr const char *actions[] = {"set",     "subscribe", "get",
                                              "publish", "changed",   "withdraw"};
    text = text.substr(0, text.find('\0'));
    if (text.size() < 3)
        return;
    const auto byte = [text](std::size_t i) { return static_cast<unsigned char>(text[i]); };
    // Bytes 3 and 1 give 3 + 256 * 1 = 259, which in a store of 100 properties is the one at place
    // 59.
    const std::size_t place = (byte(1) + 256 * byte(2)) % store.All().size();
    const auto &entry = *std::next(store.All().begin(), static_cast<std::ptrdiff_t>(place));
    output.Begin(actions[byte(0) % std::size(actions)])
        .Add("id", byte(0))
        .Add("component", entry.component)
        .Add("group", entry.group)
        .Add("name", entry.name)
        .Add("value", text.substr(3))
        .AddTrue("ahead")
        .End();
}

/// Whatever a client wants, the service goes on to answer.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    static const Profile profile = Profile::Full();
    PropertyStore store(profile);
    static const bool prepared = MakePrinterFiles(profile, store);
    Simulator simulator(store, Pace);
    Printer printer(simulator);
    if (!prepared || !printer.Listen())
        std::abort();

    ProtocolOutput output;
    // Cuts off one message with its zero. Without a zero, find gives its largest value, the
    // minimum becomes size - 1, and the whole rest goes.
    for (std::string_view rest(reinterpret_cast<const char *>(data), size); !rest.empty();
         rest.remove_prefix(std::min(rest.find('\0'), rest.size() - 1) + 1))
        Compose(output, store, rest);
    output.Begin("get").Add("id", Farewell).End();
    const int client = ConnectLocalSocket(
        StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::PropertyServer));

    // The service sends before its loop waits; the timer ends each wait at once.
    QTimer timer;
    timer.start(0);
    const auto pass = [] { QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents); };
    auto unsent = output.Bytes();
    ProtocolInput input;
    ProtocolMessage message;
    while (message.id != Farewell) {
        const ssize_t sent =
            send(client, unsent.data(), unsent.size(), MSG_DONTWAIT | MSG_NOSIGNAL);
        // A full socket gives -1, which counts as 0 bytes here; the same bytes are tried again
        // after the service has had its turn.
        unsent = unsent.subspan(static_cast<std::size_t>(std::max<ssize_t>(sent, 0)));
        pass();
        const auto space = input.Space();
        const ssize_t count = recv(client, space.data(), space.size(), MSG_DONTWAIT);
        if (count == 0)
            break; // The service has restarted.
        input.Add(static_cast<std::size_t>(std::max<ssize_t>(count, 0)));
        // The id is checked before Next, which would otherwise fill the message anew and lose the
        // farewell.
        while (message.id != Farewell && input.Next(message) == ProtocolInput::Complete) {
        }
    }
    close(client);
    // Lets the service deal with the closed connection before the printer and the simulator are
    // destroyed.
    for (int passes = 0; passes < 20; ++passes)
        pass();
    return 0;
}
