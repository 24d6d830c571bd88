/*
 * Draws a test pattern over the label's width: five bands of vertical bars, each band twice as
 * coarse as the one before, then a block of thin horizontal lines.
 */
#include "teststrips/KQPixelArrayTestStrip.h"

#include "teststrips/TestStripString.h"

#include <algorithm>

void KQPixelArrayTestStrip::BuildZPLScript() {
    const auto strip = model.Get();
    const unsigned dpi = strip->GetDotsPerInch();
    // Whole inches. Each bar is a command: an absurd width would hold up the screen.
    const unsigned width = std::min(strip->GetLabelWidthZpl() / 1000 * dpi, 32000U);

    BeginStrip(1000, *strip);
    SetFontD(80);
    SetPostion(50, y);
    AppendString(Translated(TestStripString::ST_Pixel_Array));
    y += 120;
    SetPostion(50, y);
    SetFontC(35);
    AppendStringAt(50, y, "DPI: " + std::to_string(dpi));
    y += 50;

    for (const unsigned thickness : {1, 2, 4, 8, 16}) {
        // The step is twice the thickness, so gaps are as wide as bars: 4-dot bars start at 50,
        // 58, 66.
        for (unsigned x = 50; x < width; x += 2 * thickness) {
            SetPostion(x, y);
            AppendVerticalLine(80, thickness);
        }
        y += 80;
        BreakPage();
    }
    BreakPage();
    // Lines one dot thick, 9 apart.
    for (int line = 0; line < 13; ++line, y += 9) {
        SetPostion(50, y);
        AppendHorizonalLine(width, 1);
    }
    if (strip->IsCutterPresent())
        SetLastPagePrintModeCutter();
}

#include "moc_KQPixelArrayTestStrip.cpp"
