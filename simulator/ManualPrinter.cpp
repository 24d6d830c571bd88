#include "simulator/ManualPrinter.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "simulator/LabelPicture.h"
#include "simulator/PrintCycle.h"

#include <algorithm>

using namespace std::chrono_literals;
using namespace PropertyGroups;
using namespace PropertyNames;

ManualPrinter::ManualPrinter(Component &printer) : firmware(printer) {
    firmware.On(General, StartPrintOnlyCycle, [this] { StartCycle(); });
    firmware.On(PrintOperations, PageRegenerationResponse, [this] {
        if (waitsForPage && firmware.Number(PrintOperations, PageRegenerationResponse) >
                                firmware.Number(PrintOperations, PageRegenerationRequest))
            Print();
    });
}

bool ManualPrinter::StartCycle() {
    if (firmware.Text(PrintOperations, PageToPrintPathName).empty() ||
        !firmware.Flag(Gpio, RemoteReady) || Obstacle(firmware) || IsHeldForHands(firmware))
        return false;
    waitsForPage = firmware.Flag(PrintOperations, RegeneratePageOnTrigger);
    if (waitsForPage)
        // The application takes up to its last answer for done.
        firmware.Set(PrintOperations, PageRegenerationRequest,
                     1 + std::max(firmware.Number(PrintOperations, PageRegenerationRequest),
                                  firmware.Number(PrintOperations, PageRegenerationResponse)));
    else
        Print();
    return true;
}

void ManualPrinter::Print() {
    waitsForPage = false;
    const std::string &page = firmware.Text(PrintOperations, PageToPrintPathName);
    // The user may have paused while the label was drawn.
    if (page.empty())
        return;
    firmware.Set(Gpio, RemoteReady, false);
    firmware.Set(General, RemoteAlmostReady, false);
    firmware.After(
        800ms,
        [this, picture = PictureOfPage(page)] {
            KeepPrinted(picture);
            firmware.Increase(General, TotalCycles);
            firmware.Set(General, RemoteAlmostReady, true);
        },
        &cycle);
}
