/*
 * Gives the message queue a table of printer errors with their texts and remedies, and lets three
 * flags of the application use the same path. The rows are filtered by the features of the printer
 * and ranked by their place in the table. For each name in a row that stays, a text property in
 * the group of printer errors and a link in the message queue are made, so that the state of the
 * property decides about the message. The three flags are then tied to their properties in both
 * directions, which relies on the table having been worked through first.
 */
#include "host/screen/PrinterErrors.h"

#include "FeatureNames.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "core/Features.h"
#include "messages/ErrorFormatter.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

#include <QObject>

#include <algorithm>

using namespace FeatureNames;
using namespace PropertyNames;

/// The class gives its texts the name under which they are translated.
struct PrinterMessage {
    // Each name also becomes the name of a property in the PrinterError group, so it must match
    // the reported one exactly. Names in one row share their texts and priority, but each has a
    // property and a link of its own.
    std::vector<std::string> flags;    ///< the printer's names for it
    // An empty list sets no condition. Of several features, one is enough.
    std::vector<std::string> features; ///< only printers with one of them have it
    std::string icon;
    // This text and the next two are source texts, marked for translation but not translated here.
    // They point to literals and so stay valid after the table is gone.
    const char *title;
    const char *message;
    const char *remedy;

    /// The most urgent first.
    static std::vector<PrinterMessage> All();
};

// The place of a row decides its priority, counted from the end: the last row gets 1, the one
// above it 2. A new row therefore raises those above it by one and leaves those below it
// unchanged. Moving a row changes which message wins, even if its texts stay the same.
std::vector<PrinterMessage> PrinterMessage::All() {
    // The icon has no say in the urgency: the open printhead is a warning, yet it ranks above the
    // stuck labels, which are a fault.
    const std::string fault = ErrorFormatter::ErrorIcon, warning = ErrorFormatter::WarningIcon;
    // clang-format off
    return {
        {{FatalError}, {}, fault,
         QT_TR_NOOP("Printer Fault"),
         QT_TR_NOOP("The printer cannot continue."),
         QT_TR_NOOP("Switch the printer off and on. If the error returns, contact technical support.")},
        {{HeadOpenError}, {}, warning,
         QT_TR_NOOP("Printhead Open"),
         QT_TR_NOOP("The printer cannot print while this is open."),
         QT_TR_NOOP("Close the printhead.")},
        {{DoorOpenError}, {}, warning,
         QT_TR_NOOP("Cover Open"),
         QT_TR_NOOP("The printer cannot print while this is open."),
         QT_TR_NOOP("Close the cover.")},
        {{LowPowerError}, {}, warning,
         QT_TR_NOOP("Low Power"),
         QT_TR_NOOP("There is not enough power to print."),
         QT_TR_NOOP("Connect the power supply.")},
        {{BatteryTooLowToUpgrade}, {linuxUpgrader}, warning,
         QT_TR_NOOP("Battery Too Low"),
         QT_TR_NOOP("The battery is too low for the update."),
         QT_TR_NOOP("Connect the power supply.")},

        {{PrintHeadEepromNotFound, PrintHeadEepromReadError}, {plugAndPlayAccessory}, fault,
         QT_TR_NOOP("Printhead Not Found"),
         QT_TR_NOOP("The printer does not recognize its printhead."),
         QT_TR_NOOP("Switch the printer off and insert the printhead again.")},
        {{PrintHeadResolutionError}, {plugAndPlayAccessory}, fault,
         QT_TR_NOOP("Wrong Printhead"),
         QT_TR_NOOP("This printhead does not fit the printer."),
         QT_TR_NOOP("Switch the printer off and insert another printhead.")},
        {{PrintheadLiftError}, {plugAndPlayAccessory}, fault,
         QT_TR_NOOP("Printhead Stuck"),
         QT_TR_NOOP("The printhead does not move up and down."),
         QT_TR_NOOP("Switch the printer off, open the printhead and remove the obstruction.")},
        {{CrosswebFindHomeError}, {plugAndPlayAccessory}, fault,
         QT_TR_NOOP("Label Sensor Stuck"),
         QT_TR_NOOP("The label sensor does not move freely."),
         QT_TR_NOOP("Switch the printer off and clear the label sensor's path.")},
        {{RewindMoverStallError}, {plugAndPlayAccessory}, fault,
         QT_TR_NOOP("Rewinder Stuck"),
         QT_TR_NOOP("The rewinder does not turn."),
         QT_TR_NOOP("Check that the labels run straight onto the rewinder.")},
        {{RewindMoverMediaFullError}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Rewinder Full"),
         QT_TR_NOOP("There is no more room on the rewinder."),
         QT_TR_NOOP("Take the roll off the rewinder.")},
        {{PostPrintAccessoryNotAttached}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Accessory Missing"),
         QT_TR_NOOP("This printer mode needs an accessory."),
         QT_TR_NOOP("Attach it or choose another mode.")},
        {{PeelOrCutterNimbitReadError}, {plugAndPlayAccessory}, fault,
         QT_TR_NOOP("Accessory Unknown"),
         QT_TR_NOOP("The printer does not recognize the accessory."),
         QT_TR_NOOP("Take the accessory off and attach it again.")},

        {{SubstrateStallError}, {}, fault,
         QT_TR_NOOP("Labels Stuck"),
         QT_TR_NOOP("The labels do not move."),
         QT_TR_NOOP("Insert the labels again and close the printhead.")},
        {{NoLabelsInstalled}, {haldenMediaSupport, plugAndPlayAccessory}, warning,
         QT_TR_NOOP("No Labels"),
         QT_TR_NOOP("There are no labels in the printer."),
         QT_TR_NOOP("Insert labels.")},
        {{SubstrateOutError}, {}, warning,
         QT_TR_NOOP("Out of Labels"),
         QT_TR_NOOP("The label roll is used up."),
         QT_TR_NOOP("Insert a new roll.")},
        {{SubstrateRemainingOut}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Label Roll Used Up"),
         QT_TR_NOOP("By the printer's count this roll is empty."),
         QT_TR_NOOP("Insert a new roll.")},
        {{SubstrateIsInvalid, SubstrateInvalidCRC, SubstrateInvalidChecksum}, {}, warning,
         QT_TR_NOOP("Labels Not Readable"),
         QT_TR_NOOP("The printer cannot identify these labels."),
         QT_TR_NOOP("Insert the labels again or use another roll.")},
        {{SubstrateInvalidPrinterClass}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Wrong Labels"),
         QT_TR_NOOP("These labels are made for another printer."),
         QT_TR_NOOP("Insert labels for this printer.")},
        {{PeelOffWithContinuousMediaError}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Labels Do Not Peel"),
         QT_TR_NOOP("Continuous labels cannot be peeled off."),
         QT_TR_NOOP("Insert other labels or choose another mode.")},
        {{LeadingEdgeError}, {}, warning,
         QT_TR_NOOP("Label Not Found"),
         QT_TR_NOOP("The printer cannot find the start of the labels."),
         QT_TR_NOOP("Insert the labels again and close the printhead.")},
        {{MediaNotLoadedError, MediaFailedToLoadError}, {}, warning,
         QT_TR_NOOP("Labels Not Loaded"),
         QT_TR_NOOP("There are no labels at the printhead."),
         QT_TR_NOOP("Insert labels and close the printhead.")},
        {{FailureCalibratingLabelsError}, {haldenMediaSupport}, warning,
         QT_TR_NOOP("Labels Not Measured"),
         QT_TR_NOOP("The printer could not measure the labels."),
         QT_TR_NOOP("Tap the labels on the home screen and set the label sensor again.")},

        {{RibbonStallError}, {}, fault,
         QT_TR_NOOP("Ribbon Stuck"),
         QT_TR_NOOP("The ribbon does not move."),
         QT_TR_NOOP("Pull the ribbon tight and close the printhead.")},
        {{NoRibbonInstalled}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("No Ribbon"),
         QT_TR_NOOP("There is no ribbon in the printer."),
         QT_TR_NOOP("Insert a ribbon.")},
        {{RibbonRemainingOut}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Out of Ribbon"),
         QT_TR_NOOP("The ribbon is used up."),
         QT_TR_NOOP("Insert a new ribbon.")},
        {{RibbonDirError}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Ribbon Reversed"),
         QT_TR_NOOP("The ribbon is the wrong way around."),
         QT_TR_NOOP("Take the ribbon out and turn it around.")},
        {{RibbonIsInsertedWithDirectThermalMediaError}, {plugAndPlayAccessory}, warning,
         QT_TR_NOOP("Ribbon Not Needed"),
         QT_TR_NOOP("These labels are printed without a ribbon."),
         QT_TR_NOOP("Take the ribbon out.")},
        {{RibbonIsInvalid, RibbonInvalidCRC, RibbonInvalidChecksum}, {}, warning,
         QT_TR_NOOP("Ribbon Not Readable"),
         QT_TR_NOOP("The printer cannot identify this ribbon."),
         QT_TR_NOOP("Insert the ribbon again or use another one.")},
        {{InkSupplyIsInvalidCmy, InkSupplyIsInvalidMono},
         {inkSupplyMemoryCellCmy, inkSupplyMemoryCellMono}, warning,
         QT_TR_NOOP("Ink Not Readable"),
         QT_TR_NOOP("The printer cannot read the ink cartridge."),
         QT_TR_NOOP("Insert the cartridge again or use another one.")},
        {{AutoAlignProcessError}, {inkjet}, warning,
         QT_TR_NOOP("Ink Not Aligned"),
         QT_TR_NOOP("The printer could not align the ink cartridges."),
         QT_TR_NOOP("Clean the ink cartridges, then align them again.")},
        {{Application::Error::AutoAlignUserNotReady.name}, {inkjet}, warning,
         QT_TR_NOOP("Printer Not Ready"),
         QT_TR_NOOP("The ink cartridges cannot be aligned now."),
         QT_TR_NOOP("Insert labels, close the printer and wait until printing has ended.")},
        {{RfidTagWriteError}, {haldenMediaSupport}, warning,
         QT_TR_NOOP("RFID Tag Not Written"),
         QT_TR_NOOP("The RFID tag of a label could not be written."),
         QT_TR_NOOP("Discard this label. If the printer does not repeat it, print it again.")},

        {{Application::AppMessaging::NetworkConfigError.name}, {ethernet}, warning,
         QT_TR_NOOP("Network Not Set Up"),
         QT_TR_NOOP("The printer cannot use the new network settings."),
         QT_TR_NOOP("Check the cable and the addresses.")},
        {{Application::AppMessaging::WirelessNetworkConfigError.name}, {wireless}, warning,
         QT_TR_NOOP("Wi-Fi Not Connected"),
         QT_TR_NOOP("The printer cannot join the Wi-Fi network."),
         QT_TR_NOOP("Check the password, the certificates and the addresses.")},
    };
    // clang-format on
}

/// What the printer only logs. The list of errors shows its names for them.
[[maybe_unused]] static constexpr const char *loggedOnly[] = {
    QT_TRANSLATE_NOOP("PrinterMessage", "Fire Overflow Latched Error"),
    QT_TRANSLATE_NOOP("PrinterMessage", "J File Read Error"),
    QT_TRANSLATE_NOOP("PrinterMessage", "Label Library File Read Error"),
    QT_TRANSLATE_NOOP("PrinterMessage", "Media Is Invalid"),
    QT_TRANSLATE_NOOP("PrinterMessage", "Platen Move Distance Calibration Error"),
    QT_TRANSLATE_NOOP("PrinterMessage", "Print Job Error"),
    QT_TRANSLATE_NOOP("PrinterMessage", "Substrate Media Energy Not Found"),
    QT_TRANSLATE_NOOP("PrinterMessage", "W File Read Error"),
    QT_TRANSLATE_NOOP("PrinterMessage", "WJ File Read Error"),
};

// Decides whether a row applies to this printer. NoLabelsInstalled lists two features and applies
// if either exists. FatalError lists none and applies to any printer; the empty list needs its own
// test, because any_of yields false for it.
static bool HasOneOf(const std::vector<std::string> &features) {
    return features.empty() || std::ranges::any_of(features, [](const auto &feature) {
               return Features::GetInstance()->Exists(feature);
           });
}

/// The application's own flags become reports like those of the printer. They tell how a request
/// ended, so that they are over once the user has read them.
static void Report(const std::shared_ptr<PropertyManager> &manager,
                   const PropertyRow<BoolProperty> &row) {
    // Looks for the property that the table should have made. If the row was left out for want of
    // a feature, there may be none, and then the flag is not followed either. On a printer without
    // the inkjet feature, for example, the table makes no property for AutoAlignUserNotReady.
    const auto error = manager->GetProperty<StringProperty>(row.name, PropertyGroups::PrinterError);
    if (!error)
        return;
    const auto flag = OwnProperty(manager, row);
    // The way from the flag to the report. It writes the bare ErrorActive without any names, since
    // the messages of these flags have no placeholders to fill. The callback also shares ownership
    // of the report.
    flag->AddCallback([error](const std::shared_ptr<Property> &changed) {
        const bool isSet = std::static_pointer_cast<BoolProperty>(changed)->GetValue();
        error->SetValue(isSet ? ErrorFormatter::ErrorActive : ErrorFormatter::ErrorInactive);
    });
    // The way back from the report to the flag. Clearing the flag leads to the callback above,
    // which makes the report inactive, so the next request that fails can raise it again. The flag
    // is held weakly because its own callback already holds the report: with two strong pointers
    // each would keep the other alive for good.
    error->AddCallback([flag = std::weak_ptr(flag)](const std::shared_ptr<Property> &changed) {
        const auto itsFlag = flag.lock();
        // Other states must leave the flag alone. The ErrorActive written above arrives here as
        // well, and clearing the flag on it would end the message before anybody has read it.
        if (itsFlag && ErrorFormatter::StateIsUserResponse(changed->ToString()))
            itsFlag->SetValue(false);
    });
}

// The features are asked once, during this call, so a feature that turns up later does not bring
// in its rows. Within a row the property comes before the link that names it, and the flags of the
// application come last.
void AddPrinterErrors(const std::shared_ptr<PropertyManager> &manager, MessageQueue &messages) {
    // Must live until the loop is done, since the property rows below get pointers into its
    // strings.
    const auto errors = PrinterMessage::All();
    // 0 is left to questions.
    auto priority = static_cast<std::uint8_t>(errors.size() + 1);
    for (const PrinterMessage &error : errors) {
        // Counts down before the filter, so a row that is skipped still uses up its number, and
        // the others rank alike on each printer. With these 35 rows the count starts at 36:
        // FatalError gets 35, NoLabelsInstalled as the fifteenth row gets 21, and the Wi-Fi row
        // gets 1. The start value has to fit into a byte, which allows for 254 rows at most.
        --priority;
        if (!HasOneOf(error.features))
            continue;
        // The row of SubstrateIsInvalid has three names and so yields three properties and three
        // links, each with priority 18 and the same texts. Whichever of them the printer reports,
        // the user reads the same message.
        for (const std::string &flag : error.flags) {
            // Starts as inactive, so that registering alone brings up no message. The link below
            // gets the same name, and the manager along with it.
            OwnProperty(manager, PropertyRow<StringProperty>{
                                     "", PropertyGroups::PrinterError.c_str(), flag.c_str(),
                                     ErrorFormatter::ErrorInactive.c_str()});
            // OK is the one button here: the user can acknowledge the message but makes no choice,
            // unlike with the yes/no questions about a held job.
            messages.AddErrorLink(ErrorLink::Create({.title = error.title,
                                                     .baseMessage = error.message,
                                                     .remedy = error.remedy,
                                                     .shortTitle = error.title,
                                                     .buttonType = ErrorFormatter::OKButton,
                                                     .iconType = error.icon,
                                                     .priority = priority,
                                                     .propertyName = flag,
                                                     .extraText = ""},
                                                    *manager));
        }
    }
    // These calls have to follow the loop. Before it, Report would not find the properties that
    // the loop makes and would return without connecting the flags.
    Report(manager, Application::AppMessaging::NetworkConfigError);
    Report(manager, Application::AppMessaging::WirelessNetworkConfigError);
    Report(manager, Application::Error::AutoAlignUserNotReady);
}
