#include "media/MediaEmulator.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"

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

std::shared_ptr<MediaModel> MediaEmulator::Create(const std::shared_ptr<PropertyManager> &manager,
                                                  const std::shared_ptr<VOXLServerAgent> &client) {
    const EmulatingDefaults &defaults = DefaultsOfPrinter();
    const PropertyBinder labels(manager, client, ComponentIdentifiers::FirmwareDriver,
                                PropertyGroups::SubstratePrinterProperties);
    const auto error = labels.In(PropertyGroups::Error);
    auto model = std::make_shared<MediaModel>();
    OwnProperties(manager, PropertyGroups::SubstratePrinterProperties)
        .Add(model->mediaExists, AppPropertyNames::MediaExists, true, Registration::None);
    labels.Bind(model->substratePartNumber, PropertyNames::SubstratePartNumber,
                defaults.partNumber);
    labels.Bind(model->substrateRemainingPercent, PropertyNames::SubstrateRemainingPercent, 70);
    labels.Bind(model->substrateHeight, PropertyNames::SubstrateHeight, defaults.height);
    labels.Bind(model->substrateWidth, PropertyNames::SubstrateWidth, defaults.width);
    labels.Bind(model->substrateLabelColor, PropertyNames::SubstrateLabelColor, 0xFFFFFF);
    error.Bind(model->substrateIsInvalid, PropertyNames::SubstrateIsInvalid, false);
    labels.Bind(model->substrateIsDirectThermal, PropertyNames::SubstrateIsDirectThermal, false);
    labels.Bind(model->substrateIsContinuous, PropertyNames::SubstrateIsContinuous,
                defaults.continuous);
    error.Bind(model->mediaIsInvalid, PropertyNames::MediaIsInvalid, false);
    labels.Bind(model->substrateLinerWidth, PropertyNames::SubstrateLinerWidth, 0);
    return model;
}
