#include "accessories/KQCutLocation.h"

void KQCutLocation::ConnectModel(const std::shared_ptr<KQCutLocation> &facade,
                                 const std::shared_ptr<CutLocation> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->fullCutRows, &KQCutLocation::cutAfterSetValueShearChanged);
    Follow(facade, model->perforationCutRows, &KQCutLocation::cutAfterSetValuePerforatedChanged);
    Follow(facade, model->endOfJobCutType, &KQCutLocation::endOfJobCutTypeChanged);
    Follow(facade, model->cutAfterSetCutType, &KQCutLocation::cutAfterSetCutTypeChanged);
    Watch(facade, model->position, [](KQCutLocation &cut) {
        Q_EMIT cut.valueChanged(Mirror::Read<uint>(cut.model, &CutLocation::position, 0));
    });
}

uint KQCutLocation::GetCutSetting() const {
    const auto cut = model.Get();
    return cut ? cut->MenuIndex() : 0;
}

void KQCutLocation::SetCutSetting(uint index) const {
    if (const auto cut = model.Get())
        cut->SetMenuIndex(index);
}

#include "moc_KQCutLocation.cpp"
