/*
 * Connects the analytics properties to the error log files: one request unpacks them and reports
 * when that is done, others delete the unpacked copies or the logs. A control property adds errors
 * on demand.
 */
#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/FileOperation.h"
#include "simulator/ErrorLogs.h"

#include <algorithm>

using namespace PropertyGroups;
using namespace PropertyNames;

void AddAnalyticsReactions(Component &analytics, Component &control) {
    control.Offer("ErrorLog", "Add", "uint32", 0);
    control.On("ErrorLog", "Add", [&analytics, &control] {
        static constexpr long long Most = 3'000'000; // some 200 MB
        // A request for 5'000'000 errors is cut to 3'000'000.
        const long long count = std::min(control.Number("ErrorLog", "Add"), Most);
        LogErrors(analytics.Text(General, AnalyticsLogFileName), RibbonStallError,
                  static_cast<unsigned>(count));
    });
    // Asks for the path at each call, so the handlers follow a changed file name.
    const auto folder = [&analytics] {
        return FileOperation::GetDirectory(analytics.Text(General, AnalyticsLogFileName));
    };
    analytics.On(General, DecompressAnalyticsLog, [&analytics, folder] {
        UnpackErrorLogs(folder());
        analytics.Set(General, DecompressingAnalyticsLogDone, true);
    });
    analytics.On(General, DeleteDecompressedAnalyticsLog,
                 [folder] { DeleteUnpackedErrorLogs(folder()); });
    analytics.On(General, DeleteAnalyticsInfo, [folder] { DeleteErrorLogs(folder()); });
}
