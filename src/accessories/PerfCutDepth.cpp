#include "accessories/PerfCutDepth.h"

#include <cmath>

unsigned PerfCutDepth::DepthOf(unsigned quads) const {
    const unsigned above = std::clamp(quads, least, most) - least;
    return above == 0 ? 0 : static_cast<unsigned>(std::lround(above / step));
}

void PerfCutDepth::SetDepth(unsigned depth) {
    const double above = std::min(depth, 13u) * step;
    quadCount->SetValue(least + static_cast<unsigned>(std::lround(above)));
}
