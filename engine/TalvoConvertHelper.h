#pragma once

#include <QPointF>
#include <QUuid>

#include <cstdint>
#include <string>

/// Small values of label designs. Lengths are inches.
namespace PrintEngine::TalvoConvertHelper {
using Point = QPointF;

class Color {
public:
    static Color CreateWhite() { return {}; }
    std::uint32_t GetARGB() const { return 0xffffffff; }
};

namespace GuidHelper {
inline std::string GenerateNewGuid() {
    return QUuid::createUuid().toString(QUuid::WithoutBraces).toStdString();
}
} // namespace GuidHelper

enum class PageOrientation { Portrait = 1, Landscape = 2 };
enum class FlowModifier { None = 0 };
} // namespace PrintEngine::TalvoConvertHelper
