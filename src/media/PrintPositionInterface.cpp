/*
 * Lets one listener follow the vertical offset through a shared trigger, which
 * SyncUserYOffsetInMils can also fire by hand.
 */
#include "media/PrintPositionInterface.h"

#include "property/Watch.h"

PrintPositionInterface::PrintPositionInterface(const std::shared_ptr<PropertyManager> &manager,
                                               const std::shared_ptr<VOXLServerAgent> &client)
    : PrinterModel(manager, client) {
    Watch(yOffsetChange, userYOffsetInMils, &TriggerProperty::OnSet);
}

void PrintPositionInterface::AddUserYOffsetInMilsCallback(
    const std::function<void()> &callback) const {
    // The null test comes first so that an empty callback does not use up the single slot. The
    // atomic exchange lets one of several competing threads register.
    if (callback && !hasCallback.exchange(true))
        yOffsetChange->AddCallback([callback](const auto &) { callback(); });
}
