/*
 * Lists what the test strips contribute: model steps that fill the PrinterModels in setup with the
 * ZPL job sender and three strips, and facade steps that pair a KQ class with the VOXLPrinter
 * getter for each strip. A strip is given the sender and media that setup.models holds when its
 * step runs, so both have to be in place before it.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "teststrips/KQDeviceListTestStrip.h"
#include "teststrips/KQPixelArrayTestStrip.h"
#include "teststrips/KQPrinterConfigurationTestStrip.h"
#include "teststrips/ZPLPrintJobInterface.h"

// Kept apart from Add because this strip is made through Create and also takes
// setup.models.printPosition.
static void AddConfigurationStrip(ModelSetup &setup) {
    setup.models.printerConfigurationStrip = PrinterConfigurationTestStrip::Create(
        setup.manager, setup.client, setup.models.media, setup.models.printPosition,
        setup.models.zplJobSender);
}

// The member pointer settles both the class and the slot: Add(&PrinterModels::pixelArrayStrip)
// deduces Strip from the slot's shared_ptr. Nothing is built until the returned function runs.
template <typename Strip> static auto Add(std::shared_ptr<Strip> PrinterModels::*strip) {
    return [strip](ModelSetup &setup) {
        setup.models.*strip = std::make_shared<Strip>(
            setup.manager, setup.client, setup.models.media, setup.models.zplJobSender);
    };
}

Subject TestStrips() {
    const std::string accessory = FeatureNames::plugAndPlayAccessory;
    return {
        .models =
            {
                {ModelStep::ZPLJobSender, accessory, Make(&PrinterModels::zplJobSender)},
                {ModelStep::PrinterConfigurationStrip, accessory, AddConfigurationStrip},
                {ModelStep::PixelArrayStrip, accessory, Add(&PrinterModels::pixelArrayStrip)},
                {ModelStep::DeviceListStrip, accessory, Add(&PrinterModels::deviceListStrip)},
            },
        .facades =
            {
                {FacadeStep::PrinterConfigurationStrip, accessory,
                 Facade<KQPrinterConfigurationTestStrip>(
                     &VOXLPrinter::GetPrinterConfigurationTestStrip)},
                {FacadeStep::PixelArrayStrip, accessory,
                 Facade<KQPixelArrayTestStrip>(&VOXLPrinter::GetPixelArrayTestStrip)},
                {FacadeStep::DeviceListStrip, accessory,
                 Facade<KQDeviceListTestStrip>(&VOXLPrinter::GetDeviceListTestStrip)},
            },
        .settings = {},
    };
}
