#include "simulator/ManualPrinter.h"

#include "Names.h"
#include "simulator/LabelPicture.h"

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

void ManualPrinter::StartCycle() {
    if (firmware.Text(PrintOperations, PageToPrintPathName).empty() ||
        !firmware.Flag(Gpio, RemoteReady) || firmware.Flag(Error, HeadOpenError) || waitsForPage)
        return;
    waitsForPage = firmware.Flag(PrintOperations, RegeneratePageOnTrigger);
    if (waitsForPage)
        firmware.Increase(PrintOperations, PageRegenerationRequest);
    else
        Print();
}

void ManualPrinter::Print() {
    waitsForPage = false;
    firmware.Set(Gpio, RemoteReady, false);
    firmware.Set(General, RemoteAlmostReady, false);
    firmware.After(
        800ms,
        [this, page = firmware.Text(PrintOperations, PageToPrintPathName)] {
            KeepPrinted(PictureOfPage(page));
            firmware.Increase(General, TotalCycles);
            firmware.Set(General, RemoteAlmostReady, true);
        },
        &cycle);
}
