#include "media/MediaInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"
#include "core/PrinterIF.h"
#include "property/Watch.h"

static constexpr unsigned White = 0xFFFFFF;
static constexpr unsigned ContinuousRoll = 0;

static bool HasManualMedia() {
    return Features::GetInstance()->Exists(FeatureNames::haldenMediaSupport);
}

std::shared_ptr<MediaInterface>
MediaInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                       const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<MediaInterface>(PrivateToken(), manager, client);
    Watch(model, model->mediaIsInvalid, &MediaInterface::UpdateMediaExists);
    model->UpdateMediaExists();
    return model;
}

MediaInterface::MediaInterface(PrivateToken, const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder labels(manager, client, ComponentIdentifiers::FirmwareDriver,
                                PropertyGroups::SubstratePrinterProperties);
    const auto error = labels.In(PropertyGroups::Error);
    labels.Bind(substratePartNumber, PropertyNames::SubstratePartNumber, "---");
    labels.Bind(substrateRemainingPercent, PropertyNames::SubstrateRemainingPercent, 50);
    error.Bind(mediaIsInvalid, PropertyNames::MediaIsInvalid, false);
    labels.Bind(substrateHeight, PropertyNames::SubstrateHeight, 0);
    labels.Bind(substrateWidth, PropertyNames::SubstrateWidth, 0);
    labels.Bind(substrateLabelColor, PropertyNames::SubstrateLabelColor, White);
    error.Bind(substrateIsInvalid, PropertyNames::SubstrateIsInvalid, true);
    labels.Bind(substrateIsContinuous, PropertyNames::SubstrateIsContinuous, true);
    labels.Bind(substrateIsDirectThermal, PropertyNames::SubstrateIsDirectThermal, false);
    labels.Bind(substrateLinerWidth, PropertyNames::SubstrateLinerWidth, 0);
    labels.Bind(substrateLinerThickness, PropertyNames::SubstrateLinerThickness, 0);

    // Whoever describes the loaded label makes a model of its own.
    OwnProperties(manager, PropertyGroups::SubstratePrinterProperties)
        .Share(mediaExists, AppPropertyNames::MediaExists, true);
    OwnProperties(manager, AppPropertyGroups::AppGeneral)
        .Share(waitingForFeed, AppPropertyNames::WaitingForFeed, false);

    const bool waitsForFeed = Features::GetInstance()->Exists(FeatureNames::waitForMediaFeedOnLoad);
    error.Bind(leadingEdgeError, PropertyNames::LeadingEdgeError, false, waitsForFeed);
    error.Bind(mediaNotLoadedError, PropertyNames::MediaNotLoadedError, false, waitsForFeed);

    labels.Bind(zplLabelWidthInMils, PropertyNames::ZplLabelWidthInMils, 0);
    labels.Bind(zplLabelHeightInMils, PropertyNames::ZplLabelHeightInMils, 0);
    labels.Bind(substrateMode, PropertyNames::SubstrateMode, PrinterIF::MediaModeSmart(),
                HasManualMedia());
    labels.Bind(haldenLabelRollType, PropertyNames::HaldenLabelRollType, ContinuousRoll,
                HasManualMedia());
}

void MediaInterface::UpdateMediaExists() {
    mediaExists->SetValue(!mediaIsInvalid->GetValue());
    waitingForFeed->SetValue(mediaExists->GetValue() && mediaNotLoadedError->GetValue());
}

unsigned MediaInterface::GetLabelWidthZpl() const {
    return (HasManualMedia() ? zplLabelWidthInMils : substrateWidth)->GetValue();
}

unsigned MediaInterface::GetLabelHeightZpl() const {
    return (HasManualMedia() ? zplLabelHeightInMils : substrateHeight)->GetValue();
}

bool MediaInterface::IsContinuous() const {
    const bool isManual =
        HasManualMedia() && substrateMode->GetValue() == PrinterIF::MediaModeManual();
    return (isManual && haldenLabelRollType->GetValue() == ContinuousRoll) ||
           substrateIsContinuous->GetValue();
}
