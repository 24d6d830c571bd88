#include "media/MediaEmulator.h"

#include "FeatureNames.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"

/// Lengths are in mils.
struct EmulatingDefaults {
    const char *partNumber;
    unsigned width;
    unsigned height;
    bool continuous;
};

static constexpr EmulatingDefaults FlaggerDefaults{"FLAG-2X1", 2000, 1000, false};
static constexpr EmulatingDefaults WrapperDefaults{"WRAP-2X1", 2000, 1000, false};
static constexpr EmulatingDefaults PortableDefaults{"TAPE-1.9", 1900, 0, true};
static constexpr EmulatingDefaults BenchTopDefaults{"TAPE-4", 4000, 0, true};

static const EmulatingDefaults &DefaultsOfPrinter() {
    const auto *features = Features::GetInstance();
    if (features->Exists(FeatureNames::wireWrapper))
        return WrapperDefaults;
    if (features->Exists(FeatureNames::wireFlagger))
        return FlaggerDefaults;
    return features->Exists(FeatureNames::battery) ? PortableDefaults : BenchTopDefaults;
}

MediaEmulator::MediaEmulator(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client)
    : MediaModel(manager, client) {
    namespace Labels = FirmwareDriver::SubstratePrinterProperties;
    namespace Error = FirmwareDriver::Error;
    const EmulatingDefaults &defaults = DefaultsOfPrinter();
    mediaExists = Bind(Application::SubstratePrinterProperties::MediaExists);
    substratePartNumber = Bind(Labels::SubstratePartNumber, defaults.partNumber);
    substrateRemainingPercent = Bind(Labels::SubstrateRemainingPercent, 70);
    substrateHeight = Bind(Labels::SubstrateHeight, defaults.height);
    substrateWidth = Bind(Labels::SubstrateWidth, defaults.width);
    substrateLabelColor = Bind(Labels::SubstrateLabelColor);
    substrateIsInvalid = Bind(Error::SubstrateIsInvalid, false);
    substrateIsDirectThermal = Bind(Labels::SubstrateIsDirectThermal);
    substrateIsContinuous = Bind(Labels::SubstrateIsContinuous, defaults.continuous);
    mediaIsInvalid = Bind(Error::MediaIsInvalid);
    substrateLinerWidth = Bind(Labels::SubstrateLinerWidth);
}
