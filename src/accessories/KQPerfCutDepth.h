#pragma once

#include "accessories/PerfCutDepth.h"
#include "property/Mirror.h"

/// How deep the cutter perforates, for QML.
class KQPerfCutDepth : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPerfCutDepth, PerfCutDepth)
    Q_PROPERTY(uint cutDepth READ getCutDepth WRITE setCutDepth NOTIFY cutDepthChanged)
    KQ_FOLLOW(quadCount, cutDepthChanged)

public:
    using QObject::QObject;

    uint getCutDepth() const {
        const auto cut = model.Get();
        return cut ? cut->DepthOf(cut->quadCount->GetValue()) : 0;
    }
    void setCutDepth(uint depth) const {
        if (const auto cut = model.Get())
            cut->SetDepth(depth);
    }
    Q_INVOKABLE uint getCutDepthDefault() const {
        const auto cut = model.Get();
        return cut ? cut->DepthOf(PerfCutDepth::PerfCutQuadCountDefault()) : 0;
    }
    Q_INVOKABLE void setCutDepthDefault() const {
        if (const auto cut = model.Get())
            cut->quadCount->SetValue(PerfCutDepth::PerfCutQuadCountDefault());
    }

signals:
    /// Carries the printer's count, not the depth.
    void cutDepthChanged(uint quadCount);
};
