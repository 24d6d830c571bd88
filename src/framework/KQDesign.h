#pragma once

#include "engine/Design.h"

#include <QObject>

/// The label design that a host has open, as QML hands it on.
class KQDesign : public QObject {
public:
    using QObject::QObject;

    /// Empty while none is open.
    virtual std::shared_ptr<PrintEngine::UDF::Design> getDesign() const = 0;
};
