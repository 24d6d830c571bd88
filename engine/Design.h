#pragma once

#include "engine/FileOperation.h"
#include "engine/LabelItem.h"
#include "engine/LabelPart.h"
#include "engine/PrintJobOptions.h"

#include <map>

namespace PrintEngine {
/// What the print process can print.
class IDesign {
public:
    virtual ~IDesign() = default;
};
} // namespace PrintEngine

namespace PrintEngine::UDF {
inline const std::string PrintEngineVerionOnePointZero = "1.0";

/// A value that is asked for when a template is printed.
struct Prompt {
    std::string text;
    std::string type; ///< "text", "picklist", "barcode" or "image"
    std::vector<std::string> choices;
};

using Label = std::vector<std::shared_ptr<const LabelItem>>;

/// The labels of one design and the material that they are made for.
class Design : public IDesign {
public:
    static constexpr int LargestFile = 64 << 20;

    /// Empty when the file cannot be read or is no design, and when something on a label is
    /// unknown: it would print without it.
    static std::shared_ptr<Design> Load(const FilePath &path);
    static std::shared_ptr<Design> Parse(std::string_view text);
    bool Save(const FilePath &path) const;

    Region &GetActiveRegion() { return region; }
    const Region &GetActiveRegion() const { return region; }

    /// Whether the printer has the fonts of all texts.
    bool HasFonts() const;

    /// Prompts are numbered from 1.
    void SetPromptValue(unsigned prompt, const std::string &text);
    /// By their prompts.
    std::map<unsigned, std::string> PromptValues() const;
    /// False when a barcode fed by the prompt cannot hold the text, or gets too long for its label,
    /// and when somebody has entered a number without its check digit.
    bool IsValidBarcode(unsigned prompt, const std::string &text, double dotsPerInch) const;

    std::vector<Label> labels;
    std::vector<Prompt> prompts;
    bool asksForCopies = false;
    Printing::PrintJobOptions options;
    std::uint32_t printSpeed = 0;
    std::uint32_t printEnergy = 0;
    std::map<std::string, std::string> header; ///< such as "MediaName"

private:
    Region region;
};
} // namespace PrintEngine::UDF
