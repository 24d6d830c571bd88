#include "simulator/Printer.h"

#include "Names.h"
#include "simulator/Reactions.h"

Printer::Printer(Simulator &service)
    : simulator(service), firmware(service, ComponentIdentifiers::FirmwareDriver),
      jobHandler(service, ComponentIdentifiers::JobHandler),
      spooler(service, ComponentIdentifiers::PrintSpooler),
      network(service, ComponentIdentifiers::NetworkConfigManager),
      zplHost(service, ComponentIdentifiers::ZplHost),
      application(service, ComponentIdentifiers::PerMainAndApps), control(service, "Simulator"),
      printCycle(firmware, control),
      printSpooler(
          spooler, application, printCycle,
          jobHandler.Text(PropertyGroups::PrintOperations, PropertyNames::PathToSpooledJobs)),
      jobs(jobHandler, zplHost, printCycle), designs(application, jobHandler),
      manualPrinter(firmware) {
    AddFirmwareReactions(firmware, jobHandler);
    AddMediaReactions(firmware);
    AddCalibrationReactions(firmware, network);
    AddRfidReactions(firmware, control);

    zplHost.On(PropertyGroups::PrintOperations, PropertyNames::ZplUnPause, [this] {
        printSpooler.ResumeAt(
            zplHost.Number(PropertyGroups::PrintOperations, PropertyNames::ZplUnPause));
    });
}

bool Printer::Listen() { return jobs.Listen() && simulator.Listen(); }
