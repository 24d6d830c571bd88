#include "accessories/KQCutLocation.h"

uint KQCutLocation::GetCutSetting() const {
    const auto cut = model.Get();
    return cut ? cut->MenuIndex() : 0;
}

void KQCutLocation::SetCutSetting(uint index) const {
    if (const auto cut = model.Get())
        cut->SetMenuIndex(index);
}

#include "moc_KQCutLocation.cpp"
