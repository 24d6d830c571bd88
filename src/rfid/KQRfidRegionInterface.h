/*
 * Lets QML read and set the encoder's radio region and compare the results of its requests with
 * named codes. Calls go straight to the region model, and the mirrored results tell QML when to
 * ask again.
 */
#pragma once

#include "property/Mirror.h"
#include "rfid/RfidRegionInterface.h"

/// The radio region of the RFID encoder for QML, which asks for the region again whenever one of
/// the results changes.
class KQRfidRegionInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRfidRegionInterface, RfidRegionInterface)
    KQ_MIRROR(bool, processingRequest, processingRfidAdhocRequest)
    KQ_MIRROR(int, storeSetupInfoResult, rfidStoreSetupInfoResult)
    KQ_MIRROR(int, getSetupInfoResult, rfidGetSetupInfoResult)
    KQ_COMMAND(refreshRfidUhfRegion, RefreshRfidUhfRegion)

public:
    using QObject::QObject;

    // Without a model the choice is dropped silently. The index is passed on as it is.
    Q_INVOKABLE void setRfidUhfRegion(uint regionIndex) const {
        if (const auto region = model.Get())
            region->SetRfidUhfRegion(regionIndex);
    }
    Q_INVOKABLE uint getRfidUhfRegionIndex() const {
        return Mirror::Read(model, &RfidRegionInterface::rfidUhfRegion, 0U);
    }

    // The three codes are static functions of the model, which QML cannot call, so these methods
    // hand them on.
    Q_INVOKABLE int rfidAdhocRequestResultUnknown() const {
        return RfidRegionInterface::RfidAdhocRequestResultUnknown();
    }
    Q_INVOKABLE int rfidAdhocRequestResultFailed() const {
        return RfidRegionInterface::RfidAdhocRequestResultFailed();
    }
    Q_INVOKABLE int rfidAdhocRequestResultSuccess() const {
        return RfidRegionInterface::RfidAdhocRequestResultSuccess();
    }
};
