#include "media/HaldenPrintPositionInterface.h"

#include "media/HaldenMediaInterface.h"
#include "property/Watch.h"

std::shared_ptr<HaldenPrintPositionInterface>
HaldenPrintPositionInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                                     const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<HaldenPrintPositionInterface>(manager, client);
    Watch(model->yOffsetChange, model->userLabelYPositionOffsetInMils, &TriggerProperty::OnSet);
    const auto follow = [](HaldenPrintPositionInterface &position) {
        position.SetUserMaxXOffsetInMils();
        position.SyncUserYOffsetInMils();
    };
    Watch(model, model->substrateMode, follow);
    Watch(model, model->substrateIsContinuous, follow);
    Watch(model, model->applyOnlyMediaSensorRegistration, follow);
    return model;
}

int HaldenPrintPositionInterface::GetUserYOffsetInMils() const { return YOffset()->GetValue(); }

void HaldenPrintPositionInterface::SetUserYOffsetInMils(int mils) { YOffset()->SetValue(mils); }

int HaldenPrintPositionInterface::GetUserYOffsetMaxInMils() const {
    return YOffsetMax()->GetValue();
}

void HaldenPrintPositionInterface::SetUserYOffsetMaxInMils(int mils) {
    YOffsetMax()->SetValue(mils);
}

bool HaldenPrintPositionInterface::UseLabelYPositionOffsetInMils() const {
    return !substrateIsContinuous->GetValue() &&
           (IsManual() || applyOnlyMediaSensorRegistration->GetValue());
}

void HaldenPrintPositionInterface::SetUserMaxXOffsetInMils() {
    userXOffsetMaxInMils->SetValue(IsManual() ? HaldenXOffsetMaxMils : DefaultXOffsetMaxMils);
}

bool HaldenPrintPositionInterface::IsManual() const {
    return substrateMode->GetValue() == HaldenMediaInterface::MediaModeManual();
}

const Bound<Int32Property> &HaldenPrintPositionInterface::YOffset() const {
    return UseLabelYPositionOffsetInMils() ? userLabelYPositionOffsetInMils : userYOffsetInMils;
}

const Bound<Int32Property> &HaldenPrintPositionInterface::YOffsetMax() const {
    return IsManual() ? maximumUserLabelYPositionOffsetInMils : userYOffsetMaxInMils;
}
