#include "Subjects.h"
#include "media/CartridgeInterfaceCmy.h"
#include "media/CartridgeInterfaceMono.h"
#include "media/InkSupplyEmulatorCmy.h"
#include "media/InkSupplyEmulatorMono.h"
#include "media/KQCartridgeInterfaceCmy.h"
#include "media/KQCartridgeInterfaceMono.h"
#include "media/KQMediaInterface.h"
#include "media/KQRibbonInterface.h"
#include "media/MediaEmulator.h"
#include "media/MediaInterface.h"
#include "media/RibbonEmulator.h"
#include "media/RibbonInterface.h"

template <typename Media, typename Ribbon, typename InkCmy, typename InkMono>
static void MakeSupplies(ModelSetup &setup) {
    setup.models.media = MakeModel<Media>(setup.manager, setup.client);
    setup.models.ribbon = MakeModel<Ribbon>(setup.manager, setup.client);
    setup.models.inkCmy = MakeModel<InkCmy>(setup.manager, setup.client);
    setup.models.inkMono = MakeModel<InkMono>(setup.manager, setup.client);
}

static void AddSupplies(ModelSetup &setup) {
    if (setup.emulateSupplies)
        MakeSupplies<MediaEmulator, RibbonEmulator, InkSupplyEmulatorCmy, InkSupplyEmulatorMono>(
            setup);
    else
        MakeSupplies<MediaInterface, RibbonInterface, CartridgeInterfaceCmy,
                     CartridgeInterfaceMono>(setup);
}

Subject Media() {
    return {
        .models =
            {
                {ModelStep::Supplies, Always, AddSupplies},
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
            },
    };
}
