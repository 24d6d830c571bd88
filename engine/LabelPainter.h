#pragma once

#include "engine/Design.h"

#include <QImage>

/// Draws labels for the void tag, the screen and the printed page alike.
namespace PrintEngine::Rendering {
/// A label in whole dots, upright. Empty when it has no size or is too large to be held in memory.
QSize LabelSize(const UDF::Design &design, double dotsPerInch);

/// One label, upright: as it is read. It is white where the design has no such label, and null
/// without a size. The scale changes the picture alone: every text and bar keeps its place.
QImage DrawLabel(const UDF::Design &design, int label, std::uint32_t dotsPerInch,
                 QImage::Format format, double scale = 1);

/// The labels of one printed row, side by side as on the material, where a landscape label lies on
/// its side. A label below 0 leaves its place empty. Null when the row has no size or is too large
/// to be held in memory.
QImage DrawLabels(const UDF::Design &design, const std::vector<int> &labels,
                  std::uint32_t dotsPerInch, QImage::Format format);
} // namespace PrintEngine::Rendering
