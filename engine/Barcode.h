#pragma once

#include <QRectF>

#include <string>

class QPainter;

/// Bars and modules of a barcode, without readable text.
namespace PrintEngine::Rendering::Barcode {
bool IsKnown(const std::string &symbology);
/// Whether no digit of a number is missing: the check digit, which would tell it, is there.
bool IsWhole(const std::string &symbology, const std::string &text);
/// Where the code is drawn, in dots: it fills the rectangle as far as whole dots for every module
/// allow, and stands out where a module would get less than one. Null for text that the symbology
/// cannot hold, of which nothing is drawn.
QRectF Place(const QRectF &rectangle, const std::string &symbology, const std::string &text);
void Draw(QPainter &painter, const QRectF &rectangle, const std::string &symbology,
          const std::string &text);
} // namespace PrintEngine::Rendering::Barcode
