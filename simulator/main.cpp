/*
 * Builds a simulated printer from the command line and serves it from Qt's event loop. The options
 * pick a profile of features, the profile fills a property store, and the store supplies the
 * folders that are made on disk and the state that the simulator runs on. The order of the steps
 * counts: the environment is set before the application object exists, and the options and the
 * search for a running simulator come before the printer's files are made. Wrong usage ends with
 * 2, a failed start with 1.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/EndSignals.h"
#include "common/RootPath.h"
#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "simulator/LocalSocket.h"
#include "simulator/Log.h"
#include "simulator/Printer.h"
#include "simulator/PrinterFiles.h"
#include "simulator/Profile.h"
#include "simulator/SampleJobs.h"

#include <QCommandLineParser>
#include <QGuiApplication>

#include <cstdio>
#include <sys/stat.h>

int main(int argc, char **argv) {
    // What the printer keeps is nobody else's business: it holds keys and passwords.
    umask(077);
    // Qt's own event loop answers a request faster than GLib's.
    qputenv("QT_NO_GLIB", "1");
    // Labels are drawn without a screen.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const std::string runtimeFolder = RootPath(std::string("/run"));
    const bool hasRoot = !RootPrefix().empty();
    // The folder is made even if XDG_RUNTIME_DIR is set already, but then the variable keeps its
    // value. Without a root nothing is made here, so the machine's own /run stays as it is.
    if (hasRoot && FileOperation::MakeDirectory(runtimeFolder) &&
        !qEnvironmentVariableIsSet("XDG_RUNTIME_DIR"))
        qputenv("XDG_RUNTIME_DIR", runtimeFolder.c_str());
    QGuiApplication application(argc, argv);

    QCommandLineParser options;
    options.setApplicationDescription("The printer service of a simulated label printer.");
    options.addHelpOption();
    options.addOptions({
        {"profile", "The printer's equipment: full or basic.", "name", "full"},
        {"pace", "Multiplies every time that the printer takes.", "factor", "1"},
        {"feature", "Adds a feature to the profile.", "name"},
        {"without", "Takes a feature from the profile.", "name"},
        {"no-supplies", "The printer reports no labels, ribbon and ink."},
        {"plain-labels", "The loaded labels have no RFID tags."},
        {"prepare", "Makes the printer's folders and files and ends."},
    });
    // Ends the program by itself for --help and for unknown options. It runs before the root is
    // checked, so the help can be read without ZEKO_ROOT.
    options.process(application);

    // A printer's paths are those of the machine itself.
    if (!hasRoot) {
        Log("ZEKO_ROOT has to name the folder for the printer's files");
        return 2;
    }
    const QString name = options.value("profile");
    bool isNumber = false;
    // A word such as "fast" leaves isNumber false, while "0" and "-1" are numbers that fail the
    // test for the range. With "0.5" the printer takes half its usual times.
    const double pace = options.value("pace").toDouble(&isNumber);
    if ((name != "full" && name != "basic") || !isNumber || pace <= 0) {
        Log("wrong value for --profile or --pace: see --help");
        return 2;
    }
    Profile profile = name == "full" ? Profile::Full() : Profile::Basic();
    // Both lists are checked before either is applied, so one unknown name ends the start with the
    // profile untouched.
    for (const QString &feature : options.values("feature") + options.values("without")) {
        if (!IsFeature(feature.toStdString())) {
            Log("there is no feature " + feature.toStdString());
            return 2;
        }
    }
    // Additions come first, so --without has the last word on a feature that is named in both
    // options.
    for (const QString &feature : options.values("feature"))
        profile.Add(feature.toStdString());
    for (const QString &feature : options.values("without"))
        profile.Remove(feature.toStdString());

    // Its files are not to be changed either.
    const std::string service =
        StringOperation::WStringToUtf8(PlatformStrings::ComponentPaths::PropertyServer);
    // A connection that succeeds shows that somebody listens there. It is closed at once, since
    // nothing is asked over it. 0 is a valid descriptor too, hence the comparison with >= 0.
    if (const int other = ConnectLocalSocket(service); other >= 0) {
        close(other);
        Log("another simulator is running at " + service);
        return 1;
    }

    PropertyStore store(profile);
    // The &= can take an offer away but not give one: entries of other groups keep what the
    // profile decided.
    if (options.isSet("no-supplies"))
        for (PropertyEntry &entry : store.All())
            entry.offered &= entry.group != PropertyGroups::SubstratePrinterProperties &&
                             entry.group != PropertyGroups::RibbonPrinterProperties &&
                             entry.group != PropertyGroups::InkPrinterProperties;
    // Unlike --no-supplies, this leaves the property on offer and changes just its value.
    if (options.isSet("plain-labels"))
        store
            .Find({ComponentIdentifiers::FirmwareDriver, PropertyGroups::SubstratePrinterProperties,
                   PropertyNames::SubstrateIsRfidMedia})
            ->value = "false";
    const std::string jobStore =
        store
            .Find({ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
                   PropertyNames::PathToStoredJobs})
            ->value;
    // Has to be asked before MakePrinterFiles, which may make this folder; afterwards a first
    // start would look like a later one.
    const bool isNew = !FileOperation::IsDirectory(jobStore);
    if (!MakePrinterFiles(profile, store))
        return 1;
    if (options.isSet("prepare")) {
        // Sample jobs go into a new job store only, so preparing the same root again adds none to
        // the jobs that are there. The fixed pages are made each time.
        if (isNew)
            MakeSampleJobs(jobStore);
        MakeFixedPages();
        return 0;
    }

    EndOnSignals(application);
    Simulator simulator(store, pace);
    Printer printer(simulator);
    if (!printer.Listen())
        return 1;
    // Who has started it may now start what needs a printer.
    std::puts("ready");
    // Output into a pipe is buffered in blocks. Without the flush, a script that waits for "ready"
    // could wait until the simulator ends.
    std::fflush(stdout);
    return QGuiApplication::exec();
}
