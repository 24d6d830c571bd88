/*
 * Asks the printer for properties of the platen roller, the end cutter and the peel module, one
 * property for each method. All of them go through Read, which replaces a missing answer with the
 * default of the property's row, so callers always get a plain value. Nothing is kept between
 * calls, and a second call asks again.
 */
#pragma once

#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

/// What the memory chips of exchangeable parts tell. Each question asks the printer and waits for
/// its answer.
class AccessoryPartsInterface : public PrinterModel {
    // The row serves twice: it names the property to ask for and carries the value to return when
    // Ask brings none. A caller can't tell that default from a real answer.
    template <typename P> ValueOf<P> Read(PropertyRow<P> part) const {
        return Ask(part).value_or(part.value);
    }

public:
    using PrinterModel::PrinterModel;

    bool ReadPlatenRollerInfo() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerNimbitRead);
    }
    bool ReadEndCutterInfo() const {
        return Read(FirmwareDriver::AccessoryProperties::EndCutterNimbitRead);
    }
    // The printer reports the opposite, that the chip is invalid, so the answer is turned round.
    // That holds for the default as well: without an answer, the result is the negated value of
    // the row.
    bool isPeelAccessoryNimbitValid() const {
        return !Read(FirmwareDriver::AccessoryProperties::PeelModuleNimbitInvalid);
    }
    // The number is passed on as the printer gives it, with no check of its range; the same goes
    // for the measures below.
    unsigned GetPlatenRollerSubType() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerSubType);
    }
    unsigned GetPlatenRollerWidth() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerWidth);
    }
    unsigned GetPlatenRollerShaftWidth() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerShaftWidth);
    }
    unsigned GetPlatenRollerGrooveWidth() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerGrooveWidth);
    }
    unsigned GetPlatenRollerGrooveDiameter() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerGrooveDiameter);
    }
    unsigned GetPlatenRollerGrooveOffset() const {
        return Read(FirmwareDriver::AccessoryProperties::PlatenRollerGrooveOffset);
    }
    /// 1 full cutter, 2 half cutter, 3 perforating cutter.
    unsigned GetEndCutterSubType() const {
        return Read(FirmwareDriver::AccessoryProperties::EndCutterSubType);
    }
};
