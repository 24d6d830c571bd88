#include "teststrips/KQPixelArrayTestStrip.h"

#include "teststrips/TestStripString.h"

void KQPixelArrayTestStrip::BuildZPLScript() {
    const auto strip = model.Get();
    const unsigned dpi = strip->GetDotsPerInch();
    const unsigned width = strip->GetLabelWidthZpl() / 1000 * dpi; // whole inches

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
        for (unsigned x = 50; x < width; x += 2 * thickness) {
            SetPostion(x, y);
            AppendVerticalLine(80, thickness);
        }
        y += 80;
        BreakPage();
    }
    BreakPage();
    for (int line = 0; line < 13; ++line, y += 9) {
        SetPostion(50, y);
        AppendHorizonalLine(width, 1);
    }
    if (strip->IsCutterPresent())
        SetLastPagePrintModeCutter();
}

#include "moc_KQPixelArrayTestStrip.cpp"
