#pragma once

#include "engine/PlatformStrings.h"

#include <QObject>

/// Tells QML where the programs of the printer are.
class KQPlatformStrings : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    Q_INVOKABLE QString AppBin() const {
        return QString::fromStdWString(PlatformStrings::FilePaths::AppBin);
    }
};
