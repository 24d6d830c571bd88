#include "engine/LabelPainter.h"

#include <QPainter>

#include <cmath>

static constexpr double MilsPerInch = 1000;
/// The painter draws nothing beyond.
static constexpr double LargestSide = 32767;
static constexpr double LargestArea = 100e6;

QImage PrintEngine::Rendering::DrawLabels(const UDF::Design &design, const std::vector<int> &labels,
                                          std::uint32_t dotsPerInch, QImage::Format format) {
    const UDF::Region &region = design.GetActiveRegion();
    const double step = region.width + region.pageProperties.horizontalGap / MilsPerInch;
    const double width =
        std::round((region.width + step * (static_cast<double>(labels.size()) - 1)) * dotsPerInch);
    const double height = std::round(region.height * dotsPerInch);
    if (!(width >= 1 && height >= 1 && width <= LargestSide && height <= LargestSide &&
          width * height <= LargestArea))
        return {};

    QImage image(static_cast<int>(width), static_cast<int>(height), format);
    static constexpr double InchesPerMetre = 1 / 0.0254;
    const int dotsPerMetre = static_cast<int>(std::lround(dotsPerInch * InchesPerMetre));
    image.setDotsPerMeterX(dotsPerMetre);
    image.setDotsPerMeterY(dotsPerMetre);
    image.fill(0xffffffffU); // white in every format, also where a pixel is one bit

    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing, format != QImage::Format_Mono);
    const QSizeF size(region.width * dotsPerInch, height);
    for (const int label : labels) {
        if (label >= 0 && static_cast<std::size_t>(label) < design.labels.size()) {
            painter.setClipRect(QRectF({}, size));
            for (const auto &item : design.labels[static_cast<std::size_t>(label)])
                item->Draw(painter, dotsPerInch);
        }
        painter.translate(step * dotsPerInch, 0);
    }
    return image;
}
