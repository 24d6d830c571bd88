#pragma once

#include "core/Features.h"

#include <QObject>

/// Tells QML what this printer has.
class KQFeatures : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    Q_INVOKABLE bool exists(const QString &featureName) const {
        return Features::GetInstance()->Exists(featureName.toStdString());
    }
};
