#pragma once

#include "simulator/DesignRenderer.h"
#include "simulator/PrintSpooler.h"
#include "simulator/Scenes.h"

/// The whole simulated printer: its components and what they do.
class Printer {
public:
    explicit Printer(Simulator &simulator);

    /// False when a socket cannot be opened.
    bool Listen();

private:
    Simulator &simulator;
    Component firmware, jobHandler, spooler, zplHost, network, bluetooth, system, upgradeLauncher,
        analytics, propertyServer;
    Component application; ///< what the touch screen publishes
    Component control;     ///< what tests and developers choose

    PrintCycle printCycle;
    PrintSpooler printSpooler;
    JobHandler jobs;
    DesignRenderer designs;
    ManualPrinter manualPrinter;
    FileTransfer fileTransfer;
    Scenes scenes;
};
