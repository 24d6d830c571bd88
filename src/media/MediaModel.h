/*
 * Declares the label members that reported and emulated labels share, without binding them to
 * printer properties here. A derived class assigns the bindings it can supply, so code that holds
 * just a MediaModel has to allow for a member that was left unbound.
 */
#pragma once

#include "property/PrinterModel.h"

/// The labels in the printer. Lengths are in mils. Emulated labels lack some of the members.
class MediaModel : public PrinterModel {
public:
    using PrinterModel::PrinterModel;
    virtual ~MediaModel() = default;

    Bound<BoolProperty> mediaExists;
    Bound<BoolProperty> waitingForFeed;
    Bound<BoolProperty> mediaNotLoadedError;
    Bound<BoolProperty> leadingEdgeError;
    Bound<UInt32Property> substrateRemainingPercent;
    Bound<StringProperty> substratePartNumber;
    Bound<UInt32Property> substrateWidth;
    Bound<UInt32Property> substrateHeight;
    Bound<UInt32Property> substrateLabelColor;
    Bound<BoolProperty> substrateIsInvalid;
    Bound<BoolProperty> substrateIsContinuous;
    Bound<BoolProperty> mediaIsInvalid;
    Bound<BoolProperty> substrateIsDirectThermal;
    Bound<UInt32Property> substrateLinerWidth;
    Bound<UInt32Property> substrateLinerThickness;
};
