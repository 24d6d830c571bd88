/*
 * Builds a label script as one growing string and hands it to a sender. Print takes the sender and
 * the label height from the strip; Launch then reads the prefixes, lets the subclass write its
 * content through BuildZPLScript, closes the last label and sends. The prefixes have to be there
 * first, since the commands are built from them. What the append methods add stays in the order of
 * the calls, and y carries the current line from one helper to the next.
 */
#include "teststrips/ZPLPrintJob.h"

#include "teststrips/TestStrip.h"
#include "teststrips/TestStripString.h"
#include "teststrips/ZPLPrintJobInterface.h"

#include <QCoreApplication>

using std::to_string;

static constexpr unsigned Top = 50;

void ZPLPrintJob::Print(const std::shared_ptr<const TestStrip> &strip) {
    if (!strip)
        return;
    sender = strip->GetZPLPrintJobInterface();
    labelHeight = strip->GetLabelHeight();
    // Set before Launch, because Translated and SetLanguage read it while the script is built:
    // even a strip in Korean goes out with CI28.
    translate = false;
    Launch();
    translate = true;
}

void ZPLPrintJob::Launch() {
    if (!sender)
        return;
    formatPrefix = sender->GetZplFormatPrefix();
    controlPrefix = sender->GetZplControlPrefix();
    delimiter = sender->GetZplDelimiter();
    BuildZPLScript();
    script += ZPLCmdLabelEnd();
    sender->Launch(R"({"SessionId":255,"Command":1})" + script);
}

void ZPLPrintJob::Reset() {
    // Assigns, so the script of an earlier run is dropped. With "^" as prefix it becomes
    // "^XA^CI28^XZ^XA^MMT": the UTF-8 setting in a label of its own, then the first page, left
    // open.
    script = ZPLCmdLabelStart() + formatPrefix + "CI28" + ZPLCmdLabelEnd() + ZPLCmdLabelStart() +
             ZPLCmdPrintModeTearoff();
}

void ZPLPrintJob::SetLabelLength(unsigned length) {
    script += ZPLCmdLabelLength() + to_string(length);
}

void ZPLPrintJob::SetLanguage(const std::string &language) {
    scalable = translate && (language == "korean" || language == "japanese" ||
                             language == "simchinese" || language == "tradchinese");
    script += formatPrefix + (scalable ? "A@N,,,Noto Sans" : "CI28");
}

std::string ZPLPrintJob::ScalableFont(unsigned height) const {
    return formatPrefix + "A@N" + delimiter + to_string(height) + delimiter + to_string(height);
}

void ZPLPrintJob::SetFont(const std::string &font, unsigned height) {
    if (scalable) {
        // Kept because A@ holds for one field only, so AppendString writes it again before each
        // text.
        fontHeight = height;
        script += ScalableFont(height);
    } else {
        script += formatPrefix + "CF" + font + delimiter + to_string(height);
    }
}

void ZPLPrintJob::SetPostion(unsigned x, unsigned y) {
    script += ZPLCmdPosition() + to_string(x) + delimiter + to_string(y);
}

void ZPLPrintJob::AppendString(const std::string &text) {
    if (scalable)
        script += ScalableFont(fontHeight);
    // Such a text would become a command. No prefix is a backslash.
    const std::string commands = formatPrefix + controlPrefix;
    if (text.find_first_of(commands) == std::string::npos) {
        script += ZPLCmdStringField() + text;
    } else {
        // FH makes the backslash the mark of a hex byte, so a backslash in the text is written in
        // hex too. "A^B" becomes "^FH\^FDA\5EB^FS".
        script += formatPrefix + "FH\\" + ZPLCmdStringField();
        for (const char letter : text)
            if ((commands + '\\').find(letter) == std::string::npos)
                script += letter;
            else
                script += '\\' + QByteArray(1, letter).toHex().toUpper().toStdString();
    }
    script += ZPLCmdFieldEnd();
}

void ZPLPrintJob::AppendStringAt(unsigned x, unsigned y, const std::string &text) {
    SetPostion(x, y);
    AppendString(text);
}

void ZPLPrintJob::AppendVerticalLine(unsigned height, unsigned thickness) {
    script += ZPLCmdGraphicBoxField() + delimiter + to_string(height) + delimiter +
              to_string(thickness) + ZPLCmdFieldEnd();
}

void ZPLPrintJob::AppendHorizonalLine(unsigned width, unsigned thickness) {
    script += ZPLCmdGraphicBoxField() + to_string(width) + delimiter + delimiter +
              to_string(thickness) + ZPLCmdFieldEnd();
}

void ZPLPrintJob::NewPage() {
    script += ZPLCmdLabelEnd() + ZPLCmdLabelStart() + ZPLCmdPrintModeTearoff();
}

void ZPLPrintJob::SetLastPagePrintModeCutter() {
    const std::string tearOff = ZPLCmdPrintModeTearoff();
    // Searching from the end changes the last page alone, so this belongs after the last NewPage.
    if (const auto place = script.rfind(tearOff); place != std::string::npos)
        script.replace(place, tearOff.size(), ZPLCmdPrintModeCutter());
}

void ZPLPrintJob::BeginStrip(unsigned length, const TestStrip &strip) {
    // Comes first, since it overwrites what the script holds.
    Reset();
    SetLabelLength(length);
    SetLanguage(strip.GetLanguage());
    y = Top;
}

/// As many as fit into the bytes, without the half of one.
static std::string FirstLetters(std::string text, std::size_t bytes) {
    const auto isMiddle = [&] { return (text[bytes] & 0xC0) == 0x80; };
    if (text.size() > bytes) {
        // "aé" has the bytes 61 C3 A9. With a limit of 2 the cut would fall before A9, so it moves
        // back to 1 and "a" is left.
        while (bytes && isMiddle())
            --bytes;
        text.resize(bytes);
    }
    return text;
}

// From y = 50 the lines stand at 50, 200, 260, 320 and 380 if no page breaks. y stays on the
// serial number, so the caller moves it on before writing more.
void ZPLPrintJob::AppendHeader(unsigned titleX, const QString &title, const TestStrip &strip) {
    using namespace TestStripString;
    SetFontD(80);
    AppendStringAt(titleX, y, Translated(title));
    y += 150;
    SetFontD(42);
    AppendStringAt(50, y, TestStrip::GetDateTime());
    y += 60;
    AppendStringAt(50, y, Translated(ST_Product_name) + ": " + strip.GetProductName());
    y += 60;
    BreakPage();
    AppendStringAt(50, y,
                   Translated(ST_Firmware_version) + ": " +
                       FirstLetters(strip.GetFirmwareVersion(), 40));
    y += 60;
    AppendStringAt(50, y, Translated(ST_Serial_number) + ": " + strip.GetSerialNumber());
}

// Dividing by 3.3 turns mils roughly into dots: a height of 4000 gives 1212, and with a room of
// 100 the page goes on while y is below 1112.
void ZPLPrintJob::BreakPage(unsigned room) {
    // A label lower than the room has no breaks: the difference goes round to a large number.
    if (y < static_cast<unsigned>(labelHeight / 3.3) - room)
        return;
    NewPage();
    y = Top;
    SetFontD(35);
}

std::string ZPLPrintJob::handleTranslate(const QString &text, bool translate) {
    return (translate ? QCoreApplication::translate("TestStripMessage", text.toUtf8()) : text)
        .toStdString();
}
