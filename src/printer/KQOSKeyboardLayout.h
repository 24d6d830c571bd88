#pragma once

#include "property/Mirror.h"
#include "printer/OSKeyboardLayout.h"

/// The layout of a keyboard on the printer's USB port for QML.
class KQOSKeyboardLayout : public QObject {
    Q_OBJECT
    KQ_MIRROR(QString, currentOSLocalKeyboardLayout, osLocalKeyboardLayout, "")

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQOSKeyboardLayout> &facade,
                             const std::shared_ptr<OSKeyboardLayout> &model);

private:
    ModelRef<OSKeyboardLayout> model;
};
