/*
 * Makes four facades for the QML engine, each paired with a counterpart that works on the
 * printer's properties. Create builds the pairs from a table of rows, Init connects them to the
 * manager and the client, and Close releases them. Create has to come first, since the other two
 * use the objects that it makes. Two of the counterparts are derived here to choose which
 * properties they bind.
 */
#include "calibration/KQCalibrationInterface.h"
#include "calibration/KQCalibrationValuesStore.h"
#include "framework/KQPluginInterface.h"
#include "printer/KQBtMacAddressHandler.h"
#include "printer/KQPrinterTimeInterface.h"
#include "settings/SettingsRows.h"

struct PrinterTimes : PrinterTimeInterface {
    PrinterTimes(const std::shared_ptr<PropertyManager> &manager,
                 const std::shared_ptr<VOXLServerAgent> &client)
        : PrinterTimeInterface(manager, client) {
        // Both members belong to the base, whose constructor has already received the manager and
        // the client when Bind is called.
        setTime = Bind(PropertyRow<StringProperty>{"", "ManufacturingDiagnostics", "SetTime", ""});
        getTime = Bind(PropertyRow<StringProperty>{"", "ManufacturingDiagnostics", "GetTime", ""});
    }
};

struct Production : BtMacAddressHandler {
    Production(const std::shared_ptr<PropertyManager> &manager,
               const std::shared_ptr<VOXLServerAgent> &client)
        : BtMacAddressHandler(manager, client) {
        // A BoolProperty row ends with a bool, where the StringProperty rows above end with a
        // text.
        isInProduction = Bind(
            PropertyRow<BoolProperty>{"", "ManufacturingDiagnostics", "IsInProduction", false});
    }
};

/// Asks a service on this machine.
struct AddressHandler : KQBtMacAddressHandler {
    AddressHandler() : KQBtMacAddressHandler("") {
        // The numbered percent signs are places still to be filled when the text is handed over.
        SetService(
            {"http://localhost/%1/api/assignaddress?serialnumber=%2&printer=%3", "", "02:00:00"});
    }
};

/// Stands in for the applications that bring their own facades: the system has the classes but
/// never makes them.
class TestPlugin : public QObject, public KQPluginInterface {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "Talvo.ZEKOPlugins.TestPlugin")
    Q_INTERFACES(KQPluginInterface)

public:
    void Create(const QString &, std::shared_ptr<QQmlApplicationEngine> engine) override {
        objects = std::make_unique<SettingsObjects>(engine);
        // The rows differ only in their pair: each has an empty step and the same Always, so no
        // facade depends on a condition of its own.
        RunRows(
            *objects,
            {{{SettingsStep{}, Always, Pair<KQPrinterTimeInterface, PrinterTimes>()},
              {SettingsStep{}, Always, Pair<AddressHandler, Production>()},
              {SettingsStep{}, Always, Pair<KQCalibrationInterface, CalibrationInterface>()},
              {SettingsStep{}, Always, Pair<KQCalibrationValuesStore, CalibrationValuesStore>()}}});
    }
    void Init(std::shared_ptr<PublishingPropertyManager> manager,
              std::shared_ptr<VOXLServerAgent> client) override {
        // The host may call Init without a connection. Unless both pointers are set, the facades
        // exist but stay unconnected.
        if (manager && client)
            objects->Connect(manager, client);
    }
    // The SettingsObjects itself stays until the plug-in ends or Create replaces it.
    void Close() override { objects->Release(); }

private:
    std::unique_ptr<SettingsObjects> objects;
};

#include "TestPlugin.moc"
