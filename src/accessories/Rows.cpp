/*
 * Lists the models, facades and settings for accessories, each with the step in which it is made
 * and the condition under which a printer gets it. The feature plugAndPlayAccessory decides what
 * fills the one slot postPrintOperation: a PrinterAccessoryMode with it, a UserPostPrintOperation
 * without it. The peel set-up and the accessory mode's facade exist only with the feature and
 * build on the first of these.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "accessories/KQAccessoryPartsInterface.h"
#include "accessories/KQCutLocation.h"
#include "accessories/KQPeelAccessorySetup.h"
#include "accessories/KQPerfCutDepth.h"
#include "accessories/KQPrinterAccessoryMode.h"
#include "accessories/UserPostPrintOperation.h"

// The slot may hold either class, and the cast gives null for a fixed cutter or an empty slot.
// Both callers stand in rows that need the feature, where AddAccessoryMode filled the slot.
static auto AccessoryModeOf(const std::shared_ptr<AbstractPostPrintOperation> &operation) {
    return std::dynamic_pointer_cast<PrinterAccessoryMode>(operation);
}

static void AddAccessoryMode(ModelSetup &setup) {
    setup.models.postPrintOperation = PrinterAccessoryMode::Create(setup.manager, setup.client);
}

static void AddFixedCutter(ModelSetup &setup) {
    setup.models.postPrintOperation = UserPostPrintOperation::Create(setup.manager, setup.client);
}

// Has to run after AddAccessoryMode, whose model it hands on, and creates the peel set-up before
// the accessory is looked for.
static void AddPeelSetup(ModelSetup &setup) {
    setup.models.peelSetup = PeelAccessorySetup::Create(setup.manager, setup.client);
    // A mode that was set before would not begin the set-up anew.
    PrinterAccessoryMode::FindAccessory(AccessoryModeOf(setup.models.postPrintOperation));
}

// The facade is added at once, still without a model, and gets the one the printer holds at each
// connect. The handler keeps its own copies of both pointers, since it runs long after this
// function has returned.
static void AddAccessoryModeFacade(AppFacades &facades) {
    const auto facade = MakeFacade<KQPrinterAccessoryMode>();
    facades.Add(facade);
    facades.OnConnect([facade, printer = facades.printer](const auto &, const auto &) {
        KQPrinterAccessoryMode::ConnectModel(facade,
                                             AccessoryModeOf(printer->GetPrinterAccessoryMode()));
    });
}

Subject Accessories() {
    // A std::string, so that the word for the opposite condition can be joined to it below. The
    // two AccessoryMode rows thus exclude each other, and neither overwrites the other's model.
    const std::string accessory = FeatureNames::plugAndPlayAccessory;
    return {
        .models =
            {
                {ModelStep::AccessoryParts, Always, Make(&PrinterModels::accessoryParts)},
                {ModelStep::AccessoryMode, accessory, AddAccessoryMode},
                {ModelStep::AccessoryMode, "not " + accessory, AddFixedCutter},
                {ModelStep::PeelSetup, accessory, AddPeelSetup},
            },
        .facades =
            {
                {FacadeStep::AccessoryParts, Always,
                 Facade<KQAccessoryPartsInterface>(&VOXLPrinter::GetAccessoryPartsInterface)},
                {FacadeStep::AccessoryMode, accessory, AddAccessoryModeFacade},
                {FacadeStep::PeelSetup, accessory,
                 Facade<KQPeelAccessorySetup>(&VOXLPrinter::GetPeelAccessorySetup)},
            },
        .settings =
            {
                {SettingsStep::CutLocation, Always, Pair<KQCutLocation, CutLocation>()},
                {SettingsStep::PerfCutDepth, Always, Pair<KQPerfCutDepth, PerfCutDepth>()},
            },
    };
}
