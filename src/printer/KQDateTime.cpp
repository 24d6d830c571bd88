#include "printer/KQDateTime.h"

void KQDateTime::setDateTime(ushort year, uchar month, uchar wDay, uchar day, uchar hour, uchar min,
                             uchar sec) {
    if (const auto clock = model.Get())
        clock->SetDateTime({year, month, wDay, day, hour, min, sec});
}

#include "moc_KQDateTime.cpp"
