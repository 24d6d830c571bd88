#pragma once

#include "property/Mirror.h"
#include "settings/ScriptPrintOrientation.h"

/// Whether scripts are printed upright, for QML.
class KQScriptPrintOrientation : public QObject {
    Q_OBJECT
    KQ_MODEL(KQScriptPrintOrientation, ScriptPrintOrientation)
    KQ_MIRROR(bool, isOrientationPortrait, isPortrait)

public:
    using QObject::QObject;
};
