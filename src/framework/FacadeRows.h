#pragma once

#include "core/Rows.h"
#include "core/VOXLPrinter.h"
#include "framework/Facades.h"

class MessageQueue;

/// The order in which facades are bound to their models.
enum class FacadeStep {
    Unbound, ///< those that need no connection
    DateTime,
    Media,
    Ribbon,
    InkCmy,
    InkMono,
    General,
    PrintManager,
    PrintQueue,
    MemoryInfo,
    StoredJobs,
    Versions,
    RemoteControl,
    Bluetooth,
    Script,
    AppUsage,
    JobArrival,
    PrintHead,
    Sensors,
    AnalogSensors,
    Wires,
    AccessoryParts,
    Applications, ///< the plug-ins bind theirs
    Fonts,
    Graphics,
    ImportJobs,
    ImportFonts,
    ImportGraphics,
    PrintPosition,
    Upgrade,
    Logs,
    RfidRegion,
    RfidVoidTag,
    ImportWJFiles,
    ImportJsonWJFiles,
    ImportLabelLibraryFiles,
    RemoteUpgrade,
    HaldenMedia,
    Suspend,
    AccessoryMode,
    PeelSetup,
    PrinterConfigurationStrip,
    PixelArrayStrip,
    DeviceListStrip,
    Bookmarks,
    DataPipeline,
    LightBar,
};

/// What the facades of the application are made from.
struct AppFacades : Facades {
    using Step = FacadeStep;

    AppFacades(std::shared_ptr<QQmlApplicationEngine> engine, std::shared_ptr<VOXLPrinter> printer,
               std::string version, std::string buildNumber)
        : Facades(std::move(engine)), printer(std::move(printer)), version(std::move(version)),
          buildNumber(std::move(buildNumber)) {}

    const std::shared_ptr<VOXLPrinter> printer;
    const std::string version;
    const std::string buildNumber;
    std::shared_ptr<MessageQueue> messageQueue;
};

/// For a row: a facade that needs no model.
template <typename KQ> auto Facade() {
    return [](AppFacades &facades) { facades.Add(MakeFacade<KQ>()); };
}

/// For a row: a facade that is bound to a model of the printer object.
template <typename KQ, typename Model>
auto Facade(std::shared_ptr<Model> (VOXLPrinter::*model)() const,
            const char *name = KQ::staticMetaObject.className()) {
    return [model, name](AppFacades &facades) {
        const auto facade = MakeFacade<KQ>();
        facades.Add(facade, name);
        facades.OnConnect([facade, model, printer = facades.printer](const auto &, const auto &) {
            KQ::ConnectModel(facade, (*printer.*model)());
        });
    };
}
