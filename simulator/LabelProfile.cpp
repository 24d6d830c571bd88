#include "simulator/LabelProfile.h"

#include "common/RootPath.h"

#include <algorithm>
#include <cstdlib>
#include <fstream>

static constexpr int Rasters = 2000, Labels = 5;

/// Through a label little light comes, through the gap after it much. Paper is never even.
static int Reading(int raster) {
    static constexpr int Label = 900, Gap = 2700, HalfGap = 18, Slope = 120;
    const int pitch = Rasters / Labels;
    const int fromGap = std::abs(raster % pitch - (pitch - HalfGap));
    const int noise = raster * 7919 % 23;
    return std::clamp(Gap - std::max(0, fromGap - HalfGap) * Slope, Label, Gap) + noise;
}

bool WriteLabelProfile() {
    std::ofstream file(RootPath(std::string("/Store/LabelProfileData.csv")), std::ios::trunc);
    for (int raster = 0; raster < Rasters; ++raster)
        file << Reading(raster) << ',' << raster << '\n';
    file.close();
    return !file.fail();
}
