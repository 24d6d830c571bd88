/*
 * Makes the questions of AccessoryPartsInterface callable from QML. Each method hands a pointer to
 * the matching member function to Ask, which calls it on the current model or returns an empty
 * value if there is none. Nothing is stored or announced here, so QML has to call again to learn
 * of a change.
 */
#pragma once

#include "accessories/AccessoryPartsInterface.h"
#include "property/Mirror.h"

/// The exchangeable parts for QML. Each call waits for the printer.
class KQAccessoryPartsInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQAccessoryPartsInterface, AccessoryPartsInterface)

    template <typename Value> Value Ask(Value (AccessoryPartsInterface::*question)() const) const {
        // The model is fetched once and held in a local, so the test and the call use the same
        // one. Without a model, Value{} is false for the yes-or-no questions and 0 for the
        // numbers.
        const auto parts = model.Get();
        return parts ? (*parts.*question)() : Value{};
    }

public:
    using QObject::QObject;

    Q_INVOKABLE bool readPlatenRollerInfo() const {
        return Ask(&AccessoryPartsInterface::ReadPlatenRollerInfo);
    }
    Q_INVOKABLE bool readEndCutterInfo() const {
        return Ask(&AccessoryPartsInterface::ReadEndCutterInfo);
    }
    // False has two meanings: the chip was reported as invalid, or there is no model to ask.
    Q_INVOKABLE bool isPeelAccessoryNimbitValid() const {
        return Ask(&AccessoryPartsInterface::isPeelAccessoryNimbitValid);
    }
    Q_INVOKABLE uint getPlatenRollerSubType() const {
        return Ask(&AccessoryPartsInterface::GetPlatenRollerSubType);
    }
    // A 0 here and in the measures below may likewise mean that no model was there, not that the
    // part reported 0.
    Q_INVOKABLE uint getPlatenRollerWidth() const {
        return Ask(&AccessoryPartsInterface::GetPlatenRollerWidth);
    }
    Q_INVOKABLE uint getPlatenRollerShaftWidth() const {
        return Ask(&AccessoryPartsInterface::GetPlatenRollerShaftWidth);
    }
    Q_INVOKABLE uint getPlatenRollerGrooveWidth() const {
        return Ask(&AccessoryPartsInterface::GetPlatenRollerGrooveWidth);
    }
    Q_INVOKABLE uint getPlatenRollerGrooveDiameter() const {
        return Ask(&AccessoryPartsInterface::GetPlatenRollerGrooveDiameter);
    }
    Q_INVOKABLE uint getPlatenRollerGrooveOffset() const {
        return Ask(&AccessoryPartsInterface::GetPlatenRollerGrooveOffset);
    }
    // The known cutters count from 1 to 3, so the 0 of a missing model can't be mistaken for one
    // of them.
    Q_INVOKABLE uint getEndCutterSubType() const {
        return Ask(&AccessoryPartsInterface::GetEndCutterSubType);
    }
};
