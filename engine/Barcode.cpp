#include "engine/Barcode.h"

#include <QPainter>

#include <zint.h>

#include <algorithm>
#include <map>
#include <memory>

using Symbol = std::unique_ptr<zint_symbol, decltype(&ZBarcode_Delete)>;

struct Symbology {
    int code;
    /// Without the check digit. A shorter number would get zeros, or become another kind of
    /// barcode.
    std::size_t shortest = 1;
};

static const std::map<std::string, Symbology> symbologies = {
    {"Code 128", {BARCODE_CODE128}},      {"Code 39", {BARCODE_CODE39}},
    {"EAN-13", {BARCODE_EANX, 12}},       {"UPC-A", {BARCODE_UPCA, 11}},
    {"PDF417", {BARCODE_PDF417}},         {"QR Code", {BARCODE_QRCODE}},
    {"Data Matrix", {BARCODE_DATAMATRIX}}};

/// Empty when the text cannot be encoded.
static Symbol Encode(const std::string &symbology, const std::string &text) {
    const auto found = symbologies.find(symbology);
    const bool isHeld = found != symbologies.end() && text.size() >= found->second.shortest;
    Symbol symbol(isHeld ? ZBarcode_Create() : nullptr, ZBarcode_Delete);
    if (!symbol)
        return symbol;
    symbol->symbology = found->second.code;
    symbol->show_hrt = 0;
    symbol->scale = 0.5F; // one unit a module
    if (ZBarcode_Encode(symbol.get(), reinterpret_cast<const unsigned char *>(text.data()),
                        static_cast<int>(text.size())) >= ZINT_ERROR)
        symbol.reset();
    return symbol;
}

bool PrintEngine::Rendering::Barcode::IsKnown(const std::string &symbology) {
    return symbologies.contains(symbology);
}

bool PrintEngine::Rendering::Barcode::IsValid(const std::string &symbology,
                                              const std::string &text) {
    return Encode(symbology, text) != nullptr;
}

void PrintEngine::Rendering::Barcode::Draw(QPainter &painter, const QRectF &rectangle,
                                           const std::string &symbology, const std::string &text) {
    const Symbol symbol = Encode(symbology, text);
    if (!symbol || ZBarcode_Buffer_Vector(symbol.get(), 0) >= ZINT_ERROR)
        return;

    const zint_vector &vector = *symbol->vector;
    const double across = std::max(1.0, std::floor(rectangle.width() / vector.width));
    // Bars are as high as the rectangle, square modules stay square.
    const bool bars = symbol->rows == 1;
    const double along = bars ? rectangle.height() / vector.height
                              : std::max(1.0, std::floor(rectangle.height() / vector.height));
    const double x = bars ? across : std::min(across, along);
    const double y = bars ? along : x;
    const QPointF corner = rectangle.topLeft().toPoint();
    for (const zint_vector_rect *bar = vector.rectangles; bar; bar = bar->next)
        painter.fillRect(
            QRectF(bar->x * x, bar->y * y, bar->width * x, bar->height * y).translated(corner),
            Qt::black);
}
