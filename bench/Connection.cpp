// From the connection to the printer until the pages can use it, beside as many exchanges over a
// bare local socket. Twice as long is good, four times the limit. All share one CPU.
#include "Names.h"
#include "app/KQPrinterApp.h"
#include "bench/BareSocket.h"
#include "support/Folders.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

using Clock = std::chrono::steady_clock;

static constexpr int Runs = 15;

static double MillisecondsSince(Clock::time_point start) {
    return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
}

class Screen : public KQPrinterApp {
public:
    Screen() : KQPrinterApp("1.0", "1", nullptr) {
        RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
        connected.exec();
    }

    void ConnectToPrinter(const std::shared_ptr<VOXLIF> &printer) override {
        start = Clock::now();
        KQPrinterApp::ConnectToPrinter(printer);
    }
    void CompleteConnection() override {
        milliseconds = MillisecondsSince(start);
        connected.quit();
    }

    /// What was asked or set until now: the client numbers it.
    int CountExchanges() const {
        const PropertyGetRequest request(ComponentIdentifiers::FirmwareDriver,
                                         PropertyGroups::General, PropertyNames::DotsPerInch);
        JsonVoxlMessage message;
        message.AddPropertyGetRequest(request);
        const auto answers = GetServerAgent()->CreateEventGetResponsePair(request);
        GetServerAgent()->SendRequest(message, answers->first, request.GetComponent(),
                                      request.GetGroup(), request.GetName(), 5000);
        return message.FindTag("id")->GetInt() - 1;
    }

    double milliseconds = 0;

private:
    Clock::time_point start;
    QEventLoop connected;
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    UseOneCpu();
    Echo echo;
    QDir::setCurrent(InBuild("bin")); // where the applications are
    const QGuiApplication application(argc, argv);
    KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                ComponentIdentifierStrings::PerMainAndApps);
    const PrinterService printer;

    std::vector<double> screen, bare;
    int exchanges = 0;
    for (int run = 0; run < Runs; ++run) {
        const Screen started;
        screen.push_back(started.milliseconds);
        exchanges = started.CountExchanges();
        const auto start = Clock::now();
        for (int i = 0; i < exchanges; ++i)
            echo.Exchange();
        bare.push_back(MillisecondsSince(start));
    }
    const double ours = Median(screen), socket = Median(bare);
    std::printf("%d exchanges: connection %.1f ms   bare socket %.1f ms   ratio %.2f\n", exchanges,
                ours, socket, ours / socket);
}
