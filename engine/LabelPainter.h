#pragma once

#include "engine/Design.h"

#include <QImage>

/// Draws labels for the void tag, the preview and the printed page alike.
namespace PrintEngine::Rendering {
/// The labels of one printed row, side by side as on the material. A label below 0 leaves its place
/// empty. Null when the row has no size or is too large to be held in memory.
QImage DrawLabels(const UDF::Design &design, const std::vector<int> &labels,
                  std::uint32_t dotsPerInch, QImage::Format format);
} // namespace PrintEngine::Rendering
