/*
 * Builds the table that ties RFID into the program, as one Subject with three lists. Region and
 * void tag each have a row under models and one under facades, while the settings rows pair a KQ
 * class with its interface.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "rfid/KQRfidInterface.h"
#include "rfid/KQRfidReadShowInterface.h"
#include "rfid/KQRfidRegionInterface.h"
#include "rfid/KQRfidVoidTagInterface.h"

Subject Rfid() {
    // All six rows carry this one feature name, so a change here moves them together.
    const std::string encoder = FeatureNames::rfidEncoderSupport;
    return {
        .models =
            {
                {ModelStep::RfidRegion, encoder, Make(&PrinterModels::rfidRegion)},
                {ModelStep::RfidVoidTag, encoder, Make(&PrinterModels::rfidVoidTag)},
            },
        .facades =
            {
                {FacadeStep::RfidRegion, encoder,
                 Facade<KQRfidRegionInterface>(&VOXLPrinter::GetRfidRegionInterface)},
                {FacadeStep::RfidVoidTag, encoder,
                 Facade<KQRfidVoidTagInterface>(&VOXLPrinter::GetRfidVoidTagJsonEncoderInterface)},
            },
        .settings =
            {
                {SettingsStep::Rfid, encoder, Pair<KQRfidInterface, RfidInterface>()},
                {SettingsStep::RfidReadShow, encoder,
                 Pair<KQRfidReadShowInterface, RfidReadShowInterface>()},
            },
    };
}
