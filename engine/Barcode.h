#pragma once

#include <QRectF>

#include <string>

class QPainter;

/// Bars and modules of a barcode, without readable text.
namespace PrintEngine::Rendering::Barcode {
bool IsKnown(const std::string &symbology);
/// False for text that the symbology cannot hold, and for an unknown symbology.
bool IsValid(const std::string &symbology, const std::string &text);
/// Fills the rectangle, in dots, as far as whole dots for every module allow. Draws nothing for
/// text that is not valid.
void Draw(QPainter &painter, const QRectF &rectangle, const std::string &symbology,
          const std::string &text);
} // namespace PrintEngine::Rendering::Barcode
