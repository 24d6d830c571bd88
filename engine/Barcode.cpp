/*
 * Lets Zint turn text into rectangles measured in modules, and paints them scaled to the dots of
 * the printer. Encode first holds the text against a table of symbologies and gives null for what
 * it refuses or Zint cannot encode. Place and Draw take the same way through Encode and
 * ModuleSize, so the area that one reports fits what the other paints. Nothing is kept between
 * them: each call encodes anew.
 */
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
    /// Else they would become capitals, unlike those in the text beside the bars.
    bool hasSmallLetters = true;
};

// Label items read and write these names as their "Symbology", so a label that holds a renamed one
// would no longer print.
static const std::map<std::string, Symbology> symbologies = {
    {"Code 128", {BARCODE_CODE128}},      {"Code 39", {BARCODE_CODE39, 1, false}},
    {"EAN-13", {BARCODE_EANX, 12}},       {"UPC-A", {BARCODE_UPCA, 11}},
    {"PDF417", {BARCODE_PDF417}},         {"QR Code", {BARCODE_QRCODE}},
    {"Data Matrix", {BARCODE_DATAMATRIX}}};

static bool IsSmallLetter(char letter) { return letter >= 'a' && letter <= 'z'; }

// In UTF-8 every byte of a letter outside ASCII has the top bit set, as both bytes of "ö" do.
static bool IsAscii(char letter) { return (letter & 0x80) == 0; }

/// Empty when the text cannot be encoded.
static Symbol Encode(const std::string &symbology, const std::string &text) {
    const auto found = symbologies.find(symbology);
    const bool isHeld =
        found != symbologies.end() && text.size() >= found->second.shortest &&
        (found->second.hasSmallLetters || std::ranges::none_of(text, IsSmallLetter));
    Symbol symbol(isHeld ? ZBarcode_Create() : nullptr, ZBarcode_Delete);
    if (!symbol)
        return symbol;
    symbol->symbology = found->second.code;
    symbol->show_hrt = 0;
    symbol->scale = 0.5F; // one unit a module
    symbol->input_mode = UNICODE_MODE;
    // Else readers guess what stands for letters such as "ö".
    if (!std::ranges::all_of(text, IsAscii) && ZBarcode_Cap(symbol->symbology, ZINT_CAP_ECI))
        symbol->eci = 26; // UTF-8
    // Warnings of Zint lie below ZINT_ERROR and are accepted. The vector can only be made after
    // encoding; as a failure of either step clears the symbol, callers may use the vector of any
    // symbol they get.
    if (ZBarcode_Encode(symbol.get(), reinterpret_cast<const unsigned char *>(text.data()),
                        static_cast<int>(text.size())) >= ZINT_ERROR ||
        ZBarcode_Buffer_Vector(symbol.get(), 0) >= ZINT_ERROR)
        symbol.reset();
    return symbol;
}

bool PrintEngine::Rendering::Barcode::IsKnown(const std::string &symbology) {
    return symbologies.contains(symbology);
}

bool PrintEngine::Rendering::Barcode::IsWhole(const std::string &symbology,
                                              const std::string &text) {
    // EAN-13 needs more than 12 digits, so 12 are not whole and 13 are. Symbologies without a
    // fixed length, and unknown ones, count as whole even for empty text.
    const auto found = symbologies.find(symbology);
    return found == symbologies.end() || found->second.shortest == 1 ||
           text.size() > found->second.shortest;
}

/// The dots of a module.
static QSizeF ModuleSize(const zint_symbol &symbol, const QRectF &rectangle) {
    const zint_vector &vector = *symbol.vector;
    // Whole dots keep all modules equally wide. 100 modules in 250 dots get 2 dots each and leave
    // 50 free; in 60 dots they get 1 each and need 100.
    const double across = std::max(1.0, std::floor(rectangle.width() / vector.width));
    // Bars are as high as the rectangle, square modules stay square.
    if (symbol.rows == 1)
        return {across, rectangle.height() / vector.height};
    // The tighter direction decides: 40 by 40 modules in 250 by 120 dots could have 6 across but
    // only 3 down, so the side is 3.
    const double side =
        std::min(across, std::max(1.0, std::floor(rectangle.height() / vector.height)));
    return {side, side};
}

QRectF PrintEngine::Rendering::Barcode::Place(const QRectF &rectangle, const std::string &symbology,
                                              const std::string &text) {
    const Symbol symbol = Encode(symbology, text);
    if (!symbol)
        return {};
    // Even an empty rectangle gives at least one dot across, so the result is not null.
    // IsPrintable of BarcodeItem relies on this to ask only whether the text can be encoded.
    const QSizeF module = ModuleSize(*symbol, rectangle);
    return {rectangle.topLeft().toPoint(), QSizeF(symbol->vector->width * module.width(),
                                                  symbol->vector->height * module.height())};
}

void PrintEngine::Rendering::Barcode::Draw(QPainter &painter, const QRectF &rectangle,
                                           const std::string &symbology, const std::string &text) {
    const Symbol symbol = Encode(symbology, text);
    if (!symbol)
        return;
    const QSizeF module = ModuleSize(*symbol, rectangle);
    // Rounded as in Place. From a whole dot, modules of whole dots put the sides of the bars
    // exactly between dots.
    const QPointF corner = rectangle.topLeft().toPoint();
    for (const zint_vector_rect *bar = symbol->vector->rectangles; bar; bar = bar->next)
        painter.fillRect(QRectF(bar->x * module.width(), bar->y * module.height(),
                                bar->width * module.width(), bar->height * module.height())
                             .translated(corner),
                         Qt::black);
}
