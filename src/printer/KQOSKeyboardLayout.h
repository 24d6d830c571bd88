#pragma once

#include "printer/OSKeyboardLayout.h"
#include "property/Mirror.h"

/// The layout of a keyboard on the printer's USB port for QML.
class KQOSKeyboardLayout : public QObject {
    Q_OBJECT
    KQ_MODEL(KQOSKeyboardLayout, OSKeyboardLayout)
    KQ_MIRROR(QString, currentOSLocalKeyboardLayout, osLocalKeyboardLayout)

public:
    using QObject::QObject;
};
