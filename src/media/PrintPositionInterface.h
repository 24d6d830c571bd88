#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"
#include "property/TriggerProperty.h"

#include <atomic>

/// How far the user moves the print on the label, and how far it can be moved, in mils.
class PrintPositionInterface : public PrinterModel {
public:
    static inline const std::int32_t DefaultXOffsetMils =
        FirmwareDriver::General::UserXOffsetInMils.value;
    static inline const std::int32_t DefaultXOffsetMaxMils =
        FirmwareDriver::General::UserXOffsetMaxInMils.value;
    static inline const std::int32_t DefaultYOffsetMils =
        FirmwareDriver::General::UserYOffsetInMils.value;
    static inline const std::int32_t DefaultYOffsetMaxMils =
        FirmwareDriver::General::UserYOffsetMaxInMils.value;

    PrintPositionInterface(const std::shared_ptr<PropertyManager> &manager,
                           const std::shared_ptr<VOXLServerAgent> &client);
    virtual ~PrintPositionInterface() = default;

    // Which properties of the printer hold the vertical offset and its limit depends on the labels.
    virtual int GetUserYOffsetInMils() const { return userYOffsetInMils->GetValue(); }
    virtual void SetUserYOffsetInMils(int mils) { userYOffsetInMils->SetValue(mils); }
    virtual int GetUserYOffsetMaxInMils() const { return userYOffsetMaxInMils->GetValue(); }
    virtual void SetUserYOffsetMaxInMils(int mils) { userYOffsetMaxInMils->SetValue(mils); }

    /// Runs whenever one of the two may have changed. Only the first callback counts.
    void AddUserYOffsetInMilsCallback(const std::function<void()> &callback) const;
    void SyncUserYOffsetInMils() const { yOffsetChange->OnSet(); }

    Bound<Int32Property> userXOffsetInMils = Bind(FirmwareDriver::General::UserXOffsetInMils);
    Bound<Int32Property> userXOffsetMaxInMils = Bind(FirmwareDriver::General::UserXOffsetMaxInMils);
    Bound<Int32Property> userYOffsetInMils = Bind(FirmwareDriver::General::UserYOffsetInMils);
    Bound<Int32Property> userYOffsetMaxInMils = Bind(FirmwareDriver::General::UserYOffsetMaxInMils);

protected:
    const std::shared_ptr<TriggerProperty> yOffsetChange =
        std::make_shared<TriggerProperty>(false, "", "", "", "");

private:
    mutable std::atomic<bool> hasCallback = false;
};
