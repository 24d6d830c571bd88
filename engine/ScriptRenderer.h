#pragma once

#include "engine/Design.h"
#include "engine/TextItem.h"

namespace Scripting {
enum class ScriptTextJustification { Left = 0 };
}

namespace PrintEngine::Printing {
/// Builds a design of one label step by step.
class ScriptRenderer {
public:
    void StartPage() { design->labels.emplace_back(); }
    std::shared_ptr<UDF::Design> GetDesign() const { return design; }

    void SetPageWidth(double inches) { design->GetActiveRegion().width = inches; }
    void SetPageHeight(double inches) { design->GetActiveRegion().height = inches; }

    /// The text's top left corner stands at the position. The font has the size; what follows the
    /// position has no effect.
    void AddText(std::string_view text, const UDF::UdfFont &font,
                 const TalvoConvertHelper::Point &position, double, double,
                 TalvoConvertHelper::FlowModifier, Scripting::ScriptTextJustification, double, bool,
                 bool, bool, double, double);
    void AddEntityToLabel(std::shared_ptr<UDF::LabelItem> entity);

private:
    const std::shared_ptr<UDF::Design> design = std::make_shared<UDF::Design>();
};
} // namespace PrintEngine::Printing

namespace PrintEngine::Rendering {
class BitmapFontManager {
public:
    /// Adds the fonts of a folder that are new there.
    static void Initialize(std::wstring_view folder);
};
} // namespace PrintEngine::Rendering
