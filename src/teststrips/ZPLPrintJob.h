#pragma once

#include <QString>

#include <functional>
#include <memory>
#include <string>

class TestStrip;
class ZPLPrintJobInterface;

/// Writes a test strip in ZPL, a language of label printers. Places and sizes are dots at 300 dpi.
class ZPLPrintJob {
public:
    virtual ~ZPLPrintJob() = default;

    /// Writes the strip, beginning with Reset().
    virtual void BuildZPLScript() = 0;
    /// Builds the script and sends it.
    void Launch();

    void Reset();
    void SetLabelLength(unsigned length);
    /// Some languages need a font of their own.
    void SetLanguage(const std::string &language);
    void SetFont(const std::string &font, unsigned height);
    void SetFontC(unsigned height) { SetFont("C", height); }
    void SetFontD(unsigned height) { SetFont("D", height); }
    void SetFontE(unsigned height) { SetFont("E", height); }
    void SetPostion(unsigned x, unsigned y);
    void AppendString(const std::string &text);
    void AppendStringAt(unsigned x, unsigned y, const std::string &text);
    void AppendVerticalLine(unsigned height, unsigned thickness);
    void AppendHorizonalLine(unsigned width, unsigned thickness);
    void NewPage();
    /// The printer cuts once, behind the whole strip.
    void SetLastPagePrintModeCutter();

    std::string ZPLCmdLabelStart() const { return formatPrefix + "XA"; }
    std::string ZPLCmdLabelEnd() const { return formatPrefix + "XZ"; }
    std::string ZPLCmdLabelLength() const { return formatPrefix + "LL"; }
    std::string ZPLCmdPosition() const { return formatPrefix + "FO"; }
    std::string ZPLCmdStringField() const { return formatPrefix + "FD"; }
    std::string ZPLCmdFieldEnd() const { return formatPrefix + "FS"; }
    std::string ZPLCmdGraphicBoxField() const { return formatPrefix + "GB"; }
    std::string ZPLCmdPrintModeTearoff() const { return formatPrefix + "MMT"; }
    std::string ZPLCmdPrintModeCutter() const { return formatPrefix + "MMC"; }

    /// A text of TestStripString in the user's language, or in English.
    static std::string handleTranslate(const QString &text, bool translate);

protected:
    /// Prints the strip in English. Without one it does nothing.
    void Print(const std::shared_ptr<const TestStrip> &strip);

    // How a strip begins, and how it goes on. "y" is the line that is being written.
    void BeginStrip(unsigned length, const TestStrip &strip);
    /// Title, date, and which printer it is.
    void AppendHeader(unsigned titleX, const QString &title, const TestStrip &strip);
    /// Goes on at the top of a new page where this one has less than the room left.
    void BreakPage(unsigned room = 100);

    /// A text of TestStripString in the user's language, and in English on paper.
    std::string Translated(const QString &text) const { return handleTranslate(text, translate); }

    /// What a function tells of the strip; empty while no printer is there.
    template <typename Strip, typename Text>
    static QString Shown(const std::shared_ptr<Strip> &strip, Text text) {
        return strip ? QString::fromStdString(std::invoke(text, *strip)) : QString();
    }

    unsigned y = 0;

private:
    std::string ScalableFont(unsigned height) const;

    bool translate = true; ///< false while a strip is printed
    std::string formatPrefix;
    std::string controlPrefix;
    std::string delimiter;
    std::string script;
    std::shared_ptr<ZPLPrintJobInterface> sender;
    bool scalable = false;
    unsigned fontHeight = 25; ///< of the scalable font
    unsigned labelHeight = 0; ///< in mils
};
