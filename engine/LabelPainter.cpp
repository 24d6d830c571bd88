#include "engine/LabelPainter.h"

#include <QPainter>
#include <QThreadPool>

#include <atomic>
#include <cmath>
#include <future>

using namespace PrintEngine;

/// Empty for what has no size and for what the painter cannot draw or the memory not hold.
static QSize ToSize(double width, double height) {
    static constexpr double LargestSide = 32767;
    static constexpr double LargestArea = 100e6;
    width = std::round(width);
    height = std::round(height);
    if (!(width >= 1 && height >= 1 && width <= LargestSide && height <= LargestSide &&
          width * height <= LargestArea))
        return {};
    return {static_cast<int>(width), static_cast<int>(height)};
}

static QImage WhiteImage(const QSize &size, std::uint32_t dotsPerInch, QImage::Format format) {
    QImage image(size, format);
    static constexpr double InchesPerMetre = 1 / 0.0254;
    const int dotsPerMetre = static_cast<int>(std::lround(dotsPerInch * InchesPerMetre));
    image.setDotsPerMeterX(dotsPerMetre);
    image.setDotsPerMeterY(dotsPerMetre);
    image.fill(0xffffffffU); // white in every format, also where a pixel is one bit
    return image;
}

QSize Rendering::LabelSize(const UDF::Design &design, double dotsPerInch) {
    const UDF::Region &region = design.GetActiveRegion();
    return ToSize(region.width * dotsPerInch, region.height * dotsPerInch);
}

QImage Rendering::DrawLabel(const UDF::Design &design, int label, std::uint32_t dotsPerInch,
                            QImage::Format format, double scale) {
    const QSizeF dots = LabelSize(design, dotsPerInch);
    const QSize size = ToSize(dots.width() * scale, dots.height() * scale);
    if (size.isEmpty())
        return {};
    QImage image = WhiteImage(size, dotsPerInch, format);
    if (label < 0 || static_cast<std::size_t>(label) >= design.labels.size())
        return image;

    QPainter painter(&image);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform,
                           format != QImage::Format_Mono);
    painter.scale(scale, scale);
    for (const auto &item : design.labels[static_cast<std::size_t>(label)])
        item->Draw(painter, dotsPerInch);
    return image;
}

static QImage DrawRow(const UDF::Design &design, const std::vector<int> &labels,
                      std::uint32_t dotsPerInch, QImage::Format format) {
    const UDF::PageProperties &page = design.GetActiveRegion().pageProperties;
    const bool isLandscape = page.orientation == TalvoConvertHelper::PageOrientation::Landscape;
    const auto draw = [&](int label) {
        const QImage image = Rendering::DrawLabel(design, label, dotsPerInch, format);
        // The finished picture: texts that are drawn turned have other dots.
        return isLandscape ? image.transformed(QTransform().rotate(270)) : image;
    };
    if (labels.size() == 1)
        return draw(labels.front());

    QSize size = Rendering::LabelSize(design, dotsPerInch);
    if (isLandscape)
        size.transpose();
    static constexpr double MilsPerInch = 1000;
    const double step = size.width() + page.horizontalGap / MilsPerInch * dotsPerInch;
    const QSize rowSize =
        ToSize(size.width() + step * (static_cast<double>(labels.size()) - 1), size.height());
    if (size.isEmpty() || rowSize.isEmpty())
        return {};
    QImage row = WhiteImage(rowSize, dotsPerInch, format);
    QPainter painter(&row);
    double left = 0;
    for (const int label : labels) {
        if (label >= 0)
            painter.drawImage(QPointF(std::round(left), 0), draw(label));
        left += step;
    }
    return row;
}

/// Qt fills an area with several threads, which undo each other's dots where eight of them share a
/// byte. A thread of its pool fills alone.
QImage Rendering::DrawLabels(const UDF::Design &design, const std::vector<int> &labels,
                             std::uint32_t dotsPerInch, QImage::Format format) {
    QThreadPool &pool = *QThreadPool::globalInstance();
    const auto task = std::make_shared<std::packaged_task<QImage()>>([&] {
        // The screen draws by the same pool meanwhile.
        pool.releaseThread();
        QImage row = DrawRow(design, labels, dotsPerInch, format);
        pool.reserveThread();
        return row;
    });
    // The thread sanitizer does not see how Qt hands the task over. It sees this.
    std::atomic_flag isHandedOver;
    isHandedOver.test_and_set();
    pool.start([&] {
        isHandedOver.test();
        // A copy: the task still ends when its result is there.
        (*std::shared_ptr(task))();
    });
    return task->get_future().get();
}
