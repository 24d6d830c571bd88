#pragma once

#include "property/Mirror.h"
#include "settings/MirrorPrint.h"

/// Whether scripts are printed mirrored, for QML.
class KQMirrorPrint : public QObject {
    Q_OBJECT
    KQ_MODEL(KQMirrorPrint, MirrorPrint)
    KQ_MIRROR(bool, enable, enable)

public:
    using QObject::QObject;
};
