/*
 * Puts text and other items on the last label of a design, and makes the font files of a folder
 * known to Qt.
 */
#include "engine/ScriptRenderer.h"

#include <QFontDatabase>

#include <mutex>
#include <set>

using namespace PrintEngine;

void Printing::ScriptRenderer::AddText(std::string_view text, const UDF::UdfFont &font,
                                       const TalvoConvertHelper::Point &position, double, double,
                                       TalvoConvertHelper::FlowModifier,
                                       Scripting::ScriptTextJustification, double, bool, bool, bool,
                                       double, double) {
    AddEntityToLabel(std::make_shared<UDF::TextItem>(position, font, std::string(text)));
}

void Printing::ScriptRenderer::AddEntityToLabel(std::shared_ptr<UDF::LabelItem> entity) {
    // A design without labels has no last one, so the first item starts a page by itself.
    if (design->labels.empty())
        StartPage();
    design->labels.back().push_back(std::move(entity));
}

void Rendering::BitmapFontManager::Initialize(std::wstring_view folder) {
    static std::mutex mutex;
    // Full paths, kept for the whole run, so a folder can be given again and only its new files
    // are added. A path counts as known even if Qt could not load the file.
    static std::set<std::wstring> known;
    const std::lock_guard lock(mutex);
    const std::wstring path(folder);
    for (const std::wstring &name :
         FileOperation::DirectoryListing(path, FileOperation::Names{L"ttf", L"otf", L"ttc"}))
        if (const std::wstring file = FileOperation::AppendFileName(path, name);
            known.insert(file).second)
            QFontDatabase::addApplicationFont(QString::fromStdWString(file));
}
