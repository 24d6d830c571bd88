/*
 * Passes the firmware's offered error flags on to the application and into the error log. A change
 * is handled in a later turn of the event loop, which reads the flag again, so one that rose and
 * fell within a request leaves no log entry.
 */
#include "simulator/Reactions.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "messages/ErrorFormatter.h"
#include "simulator/ErrorLogs.h"

#include <QCoreApplication>

using namespace std::chrono_literals;

static void Report(Component &firmware, Component &application, const std::string &error) {
    application.Set(PropertyGroups::PrinterError, error,
                    firmware.Flag(PropertyGroups::Error, error) ? ErrorFormatter::ErrorActive
                                                                : ErrorFormatter::ErrorInactive);
}

// Only a raised flag is written down; when it falls, just the application hears of it.
static void WriteDown(Component &firmware, Component &analytics, const std::string &error) {
    // That is how the printer works, no error.
    if (firmware.Flag(PropertyGroups::Error, error) &&
        error != PropertyNames::MediaDetectionInvalid)
        LogErrors(analytics.Text(PropertyGroups::General, PropertyNames::AnalyticsLogFileName),
                  error, 1);
}

// The callbacks hold references to the components and to the names within the store's entries, so
// these must outlive them and stay in place.
void AddErrorReports(Simulator &simulator, Component &firmware, Component &application,
                     Component &analytics) {
    for (PropertyEntry &flag : simulator.Store().All()) {
        if (!flag.offered || flag.component != ComponentIdentifiers::FirmwareDriver ||
            flag.group != PropertyGroups::Error)
            continue;
        const std::string &error = flag.name;
        // What is over before the present request is answered was no error.
        flag.changed = [&] {
            firmware.After(
                0ms,
                [&] {
                    Report(firmware, application, error);
                    WriteDown(firmware, analytics, error);
                },
                qApp);
        };
        // The application starts without errors. What the user answers stays.
        application.On(PropertyGroups::PrinterError, error, [&] {
            // An error that is still raised comes back if the application sets it to inactive.
            // Report then sets it to active, which does not pass this condition again.
            if (firmware.Flag(PropertyGroups::Error, error) &&
                application.Text(PropertyGroups::PrinterError, error) ==
                    ErrorFormatter::ErrorInactive)
                Report(firmware, application, error);
        });
    }
}
