/*
 * Describes the media subject as a table of models, facades and settings. A row joins a step and a
 * condition with the function that does the work, and the condition is Always, a feature name or a
 * feature name after "not ". The model functions fill the slots of setup.models, while the facade
 * rows name the VOXLPrinter getter through which a facade reaches its model.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "media/BookmarkInterface.h"
#include "media/CartridgeInterfaceCmy.h"
#include "media/CartridgeInterfaceMono.h"
#include "media/HaldenMediaInterface.h"
#include "media/HaldenPrintPositionInterface.h"
#include "media/InkSupplyEmulatorCmy.h"
#include "media/InkSupplyEmulatorMono.h"
#include "media/KQBookmarkInterface.h"
#include "media/KQCartridgeInterfaceCmy.h"
#include "media/KQCartridgeInterfaceMono.h"
#include "media/KQHaldenMediaInterface.h"
#include "media/KQLabelSensorInterface.h"
#include "media/KQLeadingEdgeSensorInterface.h"
#include "media/KQMediaInterface.h"
#include "media/KQPrintPositionInterface.h"
#include "media/KQRibbonInterface.h"
#include "media/KQSuspendInterface.h"
#include "media/MediaEmulator.h"
#include "media/MediaInterface.h"
#include "media/RibbonEmulator.h"
#include "media/RibbonInterface.h"
#include "media/SuspendInterface.h"

// Fills the four supply slots in one go from the same manager and client. Choosing the classes as
// one set keeps emulated and reported supplies from being mixed.
template <typename Media, typename Ribbon, typename InkCmy, typename InkMono>
static void MakeSupplies(ModelSetup &setup) {
    setup.models.media = MakeModel<Media>(setup.manager, setup.client);
    setup.models.ribbon = MakeModel<Ribbon>(setup.manager, setup.client);
    setup.models.inkCmy = MakeModel<InkCmy>(setup.manager, setup.client);
    setup.models.inkMono = MakeModel<InkMono>(setup.manager, setup.client);
}

// The choice is made when the row runs, not when Media builds the table, because it depends on the
// setup passed in.
static void AddSupplies(ModelSetup &setup) {
    if (setup.emulateSupplies)
        MakeSupplies<MediaEmulator, RibbonEmulator, InkSupplyEmulatorCmy, InkSupplyEmulatorMono>(
            setup);
    else
        MakeSupplies<MediaInterface, RibbonInterface, CartridgeInterfaceCmy,
                     CartridgeInterfaceMono>(setup);
}

// Both print position rows use this with different classes and write the same slot. Their
// conditions exclude each other, so one of them does not overwrite the other's model.
template <typename Model> static void AddPrintPosition(ModelSetup &setup) {
    setup.models.printPosition = MakeModel<Model>(setup.manager, setup.client);
}

// AddSupplies and AddPrintPosition are handed over here, not called. A model and its facade need
// matching conditions: Halden media, suspension and bookmarks carry the same feature in both
// lists. The print position facade can be Always because its two model rows cover the feature
// being present and being absent. A new model row with a condition needs a facade row with that
// condition too.
Subject Media() {
    const auto &halden = FeatureNames::haldenMediaSupport;
    const auto &bookmarks = FeatureNames::bookmarkUserSettings;
    return {
        .models =
            {
                {ModelStep::Supplies, Always, AddSupplies},
                {ModelStep::HaldenMedia, halden, Make(&PrinterModels::haldenMedia)},
                {ModelStep::Suspend, halden, Make(&PrinterModels::suspend)},
                {ModelStep::Bookmarks, bookmarks, Make(&PrinterModels::bookmarks)},
                {ModelStep::PrintPosition, halden, AddPrintPosition<HaldenPrintPositionInterface>},
                {ModelStep::PrintPosition, "not " + halden,
                 AddPrintPosition<PrintPositionInterface>},
            },
        .facades =
            {
                {FacadeStep::Media, Always, Facade<KQMediaInterface>(&VOXLPrinter::GetMediaModel)},
                {FacadeStep::Ribbon, Always,
                 Facade<KQRibbonInterface>(&VOXLPrinter::GetRibbonModel)},
                {FacadeStep::InkCmy, Always,
                 Facade<KQCartridgeInterfaceCmy>(&VOXLPrinter::GetInkCmyModel)},
                {FacadeStep::InkMono, Always,
                 Facade<KQCartridgeInterfaceMono>(&VOXLPrinter::GetInkMonoModel)},
                {FacadeStep::PrintPosition, Always,
                 Facade<KQPrintPositionInterface>(&VOXLPrinter::GetPrintPositionInterface)},
                {FacadeStep::HaldenMedia, halden,
                 Facade<KQHaldenMediaInterface>(&VOXLPrinter::GetHaldenMediaInterface)},
                {FacadeStep::Suspend, halden,
                 Facade<KQSuspendInterface>(&VOXLPrinter::GetSuspendInterface)},
                {FacadeStep::Bookmarks, bookmarks,
                 Facade<KQBookmarkInterface>(&VOXLPrinter::GetBookmarkInterface)},
            },
        .settings =
            {
                {SettingsStep::LabelSensor, halden,
                 Pair<KQLabelSensorInterface, LabelSensorInterface>()},
                {SettingsStep::LeadingEdgeSensor, halden,
                 Pair<KQLeadingEdgeSensorInterface, LeadingEdgeSensorInterface>()},
            },
    };
}
