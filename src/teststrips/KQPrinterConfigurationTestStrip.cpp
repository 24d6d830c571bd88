/*
 * Prints the settings strip and answers the page's getters, both from the table of
 * ConfigurationLines. BuildZPLScript walks the whole table in order and writes in English; Value
 * looks up one row by getter name and uses the language chosen in the model. Each then adds the
 * unit with UnitFor, except where the value has no use for one.
 */
#include "teststrips/KQPrinterConfigurationTestStrip.h"

#include "teststrips/ConfigurationLines.h"

using namespace TestStripString;
using Strip = PrinterConfigurationTestStrip;

void KQPrinterConfigurationTestStrip::BuildZPLScript() {
    const auto strip = model.Get();
    const Words english{false};
    const auto rule = [this] {
        SetPostion(50, y);
        AppendHorizonalLine(1100, 3);
    };
    // Closes the section above with a rule, so it runs before a new title and once more after the
    // last row.
    const auto endSection = [&] {
        y += 80;
        BreakPage();
        rule();
    };

    BeginStrip(6800, *strip);
    AppendHeader(100, ST_Status_print, *strip);
    y += 80;
    rule();
    bool indented = false;
    for (const ConfigurationLine &line : ConfigurationLines()) {
        if (line.kind == ConfigurationLine::Section) {
            // The first section has nothing above it to close; the header's rule is already drawn.
            if (&line != ConfigurationLines().data())
                endSection();
            y += 40;
            BreakPage(110);
            SetFontC(45);
            AppendStringAt(50, y, english(line.label));
            y += 10;
            SetFontD(35);
            indented = false;
            continue;
        }
        y += 70;
        BreakPage();
        const bool heading = line.kind == ConfigurationLine::Heading;
        AppendStringAt(50, y, (indented && !heading ? "  " : "") + english(line.label));
        // Set after the label is written, so the rows below a heading are indented until the next
        // section resets it.
        indented |= heading;
        // A heading has a null value function, which must not be called.
        const std::string value = heading ? "" : line.value(*strip, english);
        AppendStringAt(600, y, value);
        // Neither "---" nor "Never" is a quantity, so no unit follows.
        if (value != NotAvailable && value != english(ST_Never))
            AppendStringAt(900, y, line.UnitFor(*strip));
    }
    endSection();
    if (strip->IsCutterPresent())
        SetLastPagePrintModeCutter();
}

QString KQPrinterConfigurationTestStrip::Value(const char *getter) const {
    return Shown(model.Get(), [getter](const Strip &strip) {
        const Words words{strip.IsTranslationEnabled()};
        // The name must belong to a ROW, since the result is used without a check for the end. The
        // getters generated from STRIP_ROWS keep to this. Comparing as string_view compares
        // characters, not pointers.
        const auto line = std::ranges::find(ConfigurationLines(), std::string_view(getter),
                                            [](const auto &line) { return line.getter; });
        std::string text = line->value(strip, words);
        if (*line->unit && text != words(ST_Never))
            text += ' ' + line->UnitFor(strip);
        return text;
    });
}

bool KQPrinterConfigurationTestStrip::printheadAutoLiftDisabled() const {
    // Without a model the page reads false, and the setter below drops the change.
    const auto strip = model.Get();
    return strip && strip->GetPrintheadAutoLiftDisabled();
}
void KQPrinterConfigurationTestStrip::setPrintheadAutoLiftDisabled(bool disabled) {
    if (const auto strip = model.Get())
        strip->SetPrintheadAutoLiftDisabled(disabled);
}

QString KQPrinterConfigurationTestStrip::getSystemDateTime() const {
    return QString::fromStdString(Strip::GetSystemDateTime());
}
QString KQPrinterConfigurationTestStrip::getProductName() const {
    return Shown(model.Get(), &Strip::GetProductName);
}
QString KQPrinterConfigurationTestStrip::getFirmwareVersion() const {
    return Shown(model.Get(), &Strip::GetFirmwareVersion);
}
QString KQPrinterConfigurationTestStrip::getSerialNumber() const {
    return Shown(model.Get(), &Strip::GetSerialNumber);
}
// Not const, because asking also stores the answer in the model for the strip to print.
QString KQPrinterConfigurationTestStrip::getWrongLabel() {
    return Shown(model.Get(), [](Strip &strip) {
        return Words{strip.IsTranslationEnabled()}.OnOff(strip.GetShowWrongLabelWarning());
    });
}

#include "moc_KQPrinterConfigurationTestStrip.cpp"
