// From the connection to the printer until the pages can use it, beside one exchange over a bare
// local socket for each property that is bound, although most need none. All share one CPU.
#include "ComponentIdentifierStrings.h"
#include "ComponentIdentifiers.h"
#include "bench/BareSocket.h"
#include "bench/Timing.h"
#include "framework/KQPrinterApp.h"
#include "support/Folders.h"
#include "support/PrinterService.h"
#include "support/TestMain.h"

using Clock = std::chrono::steady_clock;

static constexpr int Runs = 15;

// The constructor runs an event loop until the connection is complete, so a constructed Screen
// already holds its time and can be asked for its properties.
class Screen : public KQPrinterApp {
public:
    Screen() : KQPrinterApp("1.0", "1", nullptr) {
        RegisterInterfaceClasses(*qGuiApp, std::make_shared<QQmlApplicationEngine>());
        connected.exec();
    }

    void ConnectToPrinter(const std::shared_ptr<VOXLIF> &printer) override {
        // Taken before the base class starts, so that all of its work for the connection counts.
        start = Clock::now();
        KQPrinterApp::ConnectToPrinter(printer);
    }
    void CompleteConnection() override {
        // The time is taken first, then the loop in the constructor is released.
        milliseconds = std::chrono::duration<double, std::milli>(Clock::now() - start).count();
        connected.quit();
    }

    int CountBoundProperties() const {
        std::deque<PropertyGetResponse> all;
        GetServerAgent()->GetAllProperties(all, 5000);
        // A property counts as bound while the weak reference found by its component, name and
        // group has not expired, that is, while some object still holds it.
        return static_cast<int>(std::ranges::count_if(all, [this](const auto &property) {
            return !GetServerAgent()
                        ->GetExternalProperty<Property>(property.GetComponent(), property.GetName(),
                                                        property.GetGroup())
                        .expired();
        }));
    }

    double milliseconds = 0;

private:
    Clock::time_point start;
    QEventLoop connected;
};

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    // Must come before the echo and before Qt, since processes and threads started later inherit
    // the CPU set of the one that starts them.
    UseOneCpu();
    // Forks while no QGuiApplication exists yet, so the child carries no copy of Qt's connections.
    Echo echo;
    QDir::setCurrent(InBuild("bin")); // where the applications are
    const QGuiApplication application(argc, argv);
    KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                ComponentIdentifierStrings::PerMainAndApps);
    const PrinterService printer;

    std::vector<double> screen, bare;
    int properties = 0;
    for (int run = 0; run < Runs; ++run) {
        // Each run connects anew; the screen lives until the end of the run, also during the bare
        // exchanges.
        const Screen started;
        screen.push_back(started.milliseconds);
        properties = started.CountBoundProperties();
        bare.push_back(Milliseconds([&] {
            // One exchange of 64 bytes each way for each bound property: 300 properties make 300
            // round trips, one after the other.
            for (int i = 0; i < properties; ++i)
                echo.Exchange();
        }));
    }
    const double ours = Median(screen), socket = Median(bare);
    std::printf("%d properties: connection %.1f ms   bare socket %.1f ms   ratio %.2f\n",
                properties, ours, socket, ours / socket);
}
