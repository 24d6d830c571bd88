#include "printer/KQDateTime.h"

void KQDateTime::ConnectModel(const std::shared_ptr<KQDateTime> &facade,
                              const std::shared_ptr<DateTimeInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->systemTimeZone, &KQDateTime::currentTimeZoneChanged);
    Follow(facade, model->daylightSavingEnabled, &KQDateTime::daylightSavingEnabledChanged);
}

void KQDateTime::setDateTime(ushort year, uchar month, uchar wDay, uchar day, uchar hour, uchar min,
                             uchar sec) {
    if (const auto clock = model.Get())
        clock->SetDateTime({year, month, wDay, day, hour, min, sec});
}

#include "moc_KQDateTime.cpp"
