/*
 * Builds the simulated printer by giving its components to the objects that play its parts, and
 * then adds the reactions to property changes. Setting a property on a component runs the handlers
 * registered here or in the reaction functions, which answer by setting further properties.
 * Handlers keep references to the components, so these have to live as long as the service may
 * call them.
 */
#include "simulator/Printer.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "simulator/Reactions.h"

using namespace std::chrono_literals;

// The components are declared before the objects that take references to them, and the print cycle
// before the spooler and job handler that use it. Keep that order in the header, since it decides
// the order of construction.
Printer::Printer(Simulator &service)
    : simulator(service), firmware(service, ComponentIdentifiers::FirmwareDriver),
      jobHandler(service, ComponentIdentifiers::JobHandler),
      spooler(service, ComponentIdentifiers::PrintSpooler),
      zplHost(service, ComponentIdentifiers::ZplHost),
      network(service, ComponentIdentifiers::NetworkConfigManager),
      bluetooth(service, ComponentIdentifiers::BluetoothDriver),
      system(service, ComponentIdentifiers::SystemManager),
      upgradeLauncher(service, ComponentIdentifiers::UpgradeLauncher),
      analytics(service, ComponentIdentifiers::PrinterAnalytics),
      propertyServer(service, ComponentIdentifiers::PropertyServer),
      application(service, ComponentIdentifiers::PerMainAndApps), control(service, "Simulator"),
      printCycle(firmware, zplHost, control),
      printSpooler(spooler, application, jobHandler, firmware, printCycle),
      jobs(jobHandler, printCycle), designs(application, jobHandler), manualPrinter(firmware),
      fileTransfer(propertyServer),
      scenes(service, control, firmware, jobHandler, jobs, manualPrinter, fileTransfer) {
    AddFirmwareReactions(firmware, jobHandler);
    AddMediaReactions(firmware);
    AddCalibrationReactions(firmware, network);
    AddRfidReactions(firmware, control);
    AddNetworkReactions(network, firmware, control);
    AddSystemReactions(system, control);
    AddUpgradeReactions(upgradeLauncher, simulator);
    AddAnalyticsReactions(analytics, control);
    AddErrorReports(simulator, firmware, application, analytics);

    zplHost.On(PropertyGroups::PrintOperations, PropertyNames::ZplUnPause, [this] {
        printSpooler.ResumeAt(
            zplHost.Number(PropertyGroups::PrintOperations, PropertyNames::ZplUnPause));
    });
    bluetooth.On(PropertyGroups::Bluetooth, PropertyNames::SetBluetoothMacAddress, [this] {
        // The address is read when the 300 ms are over, so the latest one written is taken.
        bluetooth.After(300ms, [this] {
            bluetooth.Set(
                PropertyGroups::Bluetooth, PropertyNames::BluetoothMacAddress,
                bluetooth.Text(PropertyGroups::Bluetooth, PropertyNames::SetBluetoothMacAddress));
        });
    });
}

// When the job handler cannot listen, the service does not try.
bool Printer::Listen() { return jobs.Listen() && simulator.Listen(); }
