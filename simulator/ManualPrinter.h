#pragma once

#include "simulator/Component.h"

/// A printer without a spooler: it prints the one page that the application names, then the
/// application names the next.
class ManualPrinter {
public:
    explicit ManualPrinter(Component &firmware);

    /// False without a page, and while the printer is not ready.
    bool StartCycle();

private:
    void Print();

    Component &firmware;
    bool waitsForPage = false;
    QObject cycle;
};
