#include "media/MediaInterface.h"

#include "FeatureNames.h"
#include "core/PrinterIF.h"
#include "media/ManualLabels.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/Watch.h"

static bool HasManualMedia() {
    return Features::GetInstance()->Exists(FeatureNames::haldenMediaSupport);
}

std::shared_ptr<MediaInterface>
MediaInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                       const std::shared_ptr<VOXLServerAgent> &client) {
    std::shared_ptr<MediaInterface> model(new MediaInterface(manager, client));
    Watch(model, model->mediaIsInvalid, &MediaInterface::UpdateMediaExists);
    model->UpdateMediaExists();
    return model;
}

MediaInterface::MediaInterface(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client)
    : MediaModel(manager, client) {
    namespace Labels = FirmwareDriver::SubstratePrinterProperties;
    namespace Error = FirmwareDriver::Error;
    substratePartNumber = Bind(Labels::SubstratePartNumber);
    substrateRemainingPercent = Bind(Labels::SubstrateRemainingPercent);
    mediaIsInvalid = Bind(Error::MediaIsInvalid);
    substrateHeight = Bind(Labels::SubstrateHeight, 0);
    substrateWidth = Bind(Labels::SubstrateWidth);
    substrateLabelColor = Bind(Labels::SubstrateLabelColor);
    substrateIsInvalid = Bind(Error::SubstrateIsInvalid);
    substrateIsContinuous = Bind(Labels::SubstrateIsContinuous);
    substrateIsDirectThermal = Bind(Labels::SubstrateIsDirectThermal);
    substrateLinerWidth = Bind(Labels::SubstrateLinerWidth);
    substrateLinerThickness = Bind(Labels::SubstrateLinerThickness);
    mediaExists = Bind(Application::SubstratePrinterProperties::MediaExists);
    waitingForFeed = Bind(Application::AppGeneral::WaitingForFeed);
    leadingEdgeError = Bind(Error::LeadingEdgeError.Needs(FeatureNames::waitForMediaFeedOnLoad));
    mediaNotLoadedError =
        Bind(Error::MediaNotLoadedError.Needs(FeatureNames::waitForMediaFeedOnLoad));
    zplLabelWidthInMils = Bind(Labels::ZplLabelWidthInMils);
    zplLabelHeightInMils = Bind(Labels::ZplLabelHeightInMils);
    substrateMode = Bind(Labels::SubstrateMode.Needs(FeatureNames::haldenMediaSupport));
    haldenLabelRollType = Bind(Labels::HaldenLabelRollType.Needs(FeatureNames::haldenMediaSupport));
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
    return (isManual && haldenLabelRollType->GetValue() == ManualLabels::Continuous) ||
           substrateIsContinuous->GetValue();
}
