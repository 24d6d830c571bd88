#pragma once

#include "property/PropertyBinder.h"

/// The wire wrapper and the wire flagger. Lengths are in mils.
class WireInfoInterface {
public:
    /// Empty on a printer without either.
    static std::shared_ptr<WireInfoInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);

    Bound<UInt32Property> numberOfRevolutionsForWrap;
    Bound<UInt32Property> prepeelCount;
    Bound<Int32Property> printheadToWireDistanceInRasters;
    Bound<Int32Property> userFeedToWireAdjustmentInMils;
    Bound<UInt32Property> wireDiameter;
    Bound<BoolProperty> autoWireDiameterSizing;
    Bound<UInt32Property> defaultWireDiameter;
    Bound<UInt32Property> maxWireDiameter;
    Bound<UInt32Property> minWireDiameter;
    Bound<BoolProperty> enableWireTensioning;
    Bound<UInt32Property> totalCycles;
    Bound<BoolProperty> startPrintOnlyCycle;
    Bound<BoolProperty> wrapperAsssemblyOpen;

private:
    explicit WireInfoInterface(const PropertyBinder &general);
};
