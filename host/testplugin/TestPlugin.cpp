/*
 * Makes two settings facades for the QML engine, one for the printer's time and one for the
 * Bluetooth address, and ties them to properties of the application itself. Create makes the
 * objects, Init connects them to the property manager and the client, and Close releases them.
 * Init and Close work on what Create has made, so Create has to come first.
 */
#include "Names.h"
#include "app/KQPluginInterface.h"
#include "printer/KQBtMacAddressHandler.h"
#include "printer/KQPrinterTimeInterface.h"
#include "settings/SettingsRows.h"

using Manager = std::shared_ptr<PropertyManager>;
using Client = std::shared_ptr<VOXLServerAgent>;

// Both structs below bind through this, so their properties share one component and one group and
// differ only in name.
static PropertyBinder OwnGroup(const Manager &manager, const Client &client) {
    return {manager, client, ComponentIdentifiers::PerMainAndApps,
            AppPropertyGroups::ManufacturingDiagnostics};
}

struct PrinterTimes : PrinterTimeInterface {
    PrinterTimes(const Manager &manager, const Client &client) {
        OwnGroup(manager, client).Bind(setTime, "SetTime", "");
        OwnGroup(manager, client).Bind(getTime, "GetTime", "");
    }
};

struct Production : BtMacAddressHandler {
    Production(const Manager &manager, const Client &client) {
        OwnGroup(manager, client).Bind(isInProduction, AppPropertyNames::IsInProduction, false);
    }
};

/// Asks a service on this machine.
struct AddressHandler : KQBtMacAddressHandler {
    AddressHandler()
        : KQBtMacAddressHandler(
              {"http://localhost/%1/api/assignaddress?serialnumber=%2&printer=%3", "", "02:00:00"},
              "") {}
};

/// Stands in for the applications that bring their own facades: the system has the classes but
/// never makes them.
class TestPlugin : public QObject, public KQPluginInterface {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "Talvo.ZEKOPlugins.TestPlugin")
    Q_INTERFACES(KQPluginInterface)

public:
    void Create(const QString &, std::shared_ptr<QQmlApplicationEngine> engine) override {
        // The name passed in plays no part. A further call destroys the objects of the one before.
        objects = std::make_unique<SettingsObjects>(engine);
        RunRows(*objects, {{{0, Always, Pair<KQPrinterTimeInterface, PrinterTimes>()},
                            {0, Always, Pair<AddressHandler, Production>()}}});
    }
    void Init(std::shared_ptr<PublishingPropertyManager> manager,
              std::shared_ptr<VOXLServerAgent> client) override {
        // Unless both are there, the objects stay unconnected.
        if (manager && client)
            objects->Connect(manager, client);
    }
    void Close() override { objects->Release(); }

private:
    std::unique_ptr<SettingsObjects> objects;
};

#include "TestPlugin.moc"
