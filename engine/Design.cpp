#include "engine/Design.h"

#include "common/OpenRegular.h"
#include "common/ParseJson.h"
#include "common/ReplaceFile.h"
#include "engine/BarcodeItem.h"
#include "engine/TextItem.h"

#include <QFile>

#include <algorithm>

using namespace PrintEngine::UDF;
using PrintEngine::Printing::PrintJobOptions;
using PrintEngine::TalvoConvertHelper::PageOrientation;
using rapidjson::Value;

/// The one list of a material's fields, for reading and writing.
template <typename Part, typename Visitor> static void VisitFields(Part &part, Visitor visit) {
    visit("Name", part.name);
    visit("Width", part.width);
    visit("Height", part.height);
    auto &page = part.pageProperties;
    visit("WebWidth", page.webWidth);
    visit("VerticalGap", page.verticalGap);
    visit("HorizontalGap", page.horizontalGap);
    visit("LeftMargin", page.leftMargin);
    visit("TopMargin", page.topMargin);
    visit("UnprintableLeft", page.unprintableLeft);
    visit("UnprintableTop", page.unprintableTop);
    visit("ColumnsPerSheet", page.columnsPerSheet);
    visit("RowsPerSheet", page.rowsPerSheet);
    visit("Rotation", page.rotation);
    visit("Color", page.color);
    visit("IsContinuous", page.isContinuous);
    visit("IsDoubleSided", page.isDoubleSided);
}

std::shared_ptr<Design> Design::Load(const FilePath &path) {
    QFile file(path.path);
    if (!OpenRegular(file) || file.size() > LargestFile)
        return {};
    const QByteArray text = file.readAll();
    return Parse({text.data(), static_cast<std::size_t>(text.size())});
}

/// False when one of its choices is in another encoding.
static bool ReadPrompt(const Value &object, Prompt &prompt) {
    JsonMember::Read(object, "Text", prompt.text);
    JsonMember::Read(object, "Type", prompt.type);
    for (const Value &choice : JsonMember::Elements(object, "Choices"))
        if (choice.IsString() &&
            !LabelItem::IsUtf8(prompt.choices.emplace_back(choice.GetString())))
            return false;
    return true;
}

/// False when one of its items is unknown.
static bool ReadLabel(const Value &object, Label &label) {
    for (const Value &item : JsonMember::Elements(object, "Items"))
        if (!label.emplace_back(LabelItem::Read(item)))
            return false;
    return true;
}

std::shared_ptr<Design> Design::Parse(std::string_view text) {
    rapidjson::Document document;
    if (!ParseJson(document, text) || !JsonMember::Get(document, "Labels").IsArray())
        return {};

    auto design = std::make_shared<Design>();
    const Value &header = JsonMember::Get(document, "Header");
    if (header.IsObject())
        for (const auto &member : header.GetObject())
            if (member.value.IsString())
                design->header[member.name.GetString()] = member.value.GetString();

    const Value &part = JsonMember::Get(document, "Part");
    VisitFields(design->region,
                [&](const char *key, auto &field) { JsonMember::Read(part, key, field); });
    if (JsonMember::Get(part, "IsLandscape").IsTrue())
        design->region.pageProperties.orientation = PageOrientation::Landscape;

    design->options =
        PrintJobOptions::FromString(std::string(JsonMember::Text(document, "Options")));
    JsonMember::Read(document, "AsksForCopies", design->asksForCopies);
    JsonMember::Read(document, "PrintSpeed", design->printSpeed);
    JsonMember::Read(document, "PrintEnergy", design->printEnergy);
    for (const Value &prompt : JsonMember::Elements(document, "Prompts"))
        if (!ReadPrompt(prompt, design->prompts.emplace_back()))
            return {};
    for (const Value &label : JsonMember::Elements(document, "Labels"))
        if (!ReadLabel(label, design->labels.emplace_back()))
            return {};
    return design;
}

bool Design::Save(const FilePath &path) const {
    rapidjson::StringBuffer text;
    JsonMember::Writer writer(text);
    writer.StartObject();

    // First, so that people see it at the top of the file.
    writer.Key("Header");
    writer.StartObject();
    JsonMember::Write(writer, "Version", PrintEngineVerionOnePointZero);
    for (const auto &[key, value] : header)
        if (key != "Version")
            JsonMember::Write(writer, key.c_str(), value);
    writer.EndObject();

    writer.Key("Part");
    writer.StartObject();
    VisitFields(region,
                [&](const char *key, const auto &field) { JsonMember::Write(writer, key, field); });
    JsonMember::Write(writer, "IsLandscape",
                      region.pageProperties.orientation == PageOrientation::Landscape);
    writer.EndObject();

    JsonMember::Write(writer, "Options", options.ToString());
    JsonMember::Write(writer, "AsksForCopies", asksForCopies);
    JsonMember::Write(writer, "PrintSpeed", printSpeed);
    JsonMember::Write(writer, "PrintEnergy", printEnergy);
    JsonMember::WriteObjects(writer, "Prompts", prompts, [&](const Prompt &prompt) {
        JsonMember::Write(writer, "Text", prompt.text);
        JsonMember::Write(writer, "Type", prompt.type);
        writer.Key("Choices");
        writer.StartArray();
        for (const std::string &choice : prompt.choices)
            writer.String(choice.c_str());
        writer.EndArray();
    });
    JsonMember::WriteObjects(writer, "Labels", labels, [&](const Label &label) {
        JsonMember::WriteObjects(writer, "Items", label,
                                 [&](const auto &item) { item->Write(writer); });
    });
    writer.EndObject();

    return writer.IsSound() && ReplaceFile(path.path, {text.GetString(), text.GetSize()});
}

bool Design::HasFonts() const {
    return std::ranges::all_of(labels, [](const Label &label) {
        return std::ranges::all_of(label, [](const auto &item) {
            const auto *text = dynamic_cast<const TextItem *>(item.get());
            return !text || text->GetFont().IsInstalled();
        });
    });
}

void Design::SetPromptValue(unsigned prompt, const std::string &text) {
    for (Label &label : labels)
        for (auto &item : label)
            if (const auto *prompted = dynamic_cast<const PromptedItem *>(item.get());
                prompted && prompted->prompt == prompt)
                item = prompted->WithText(text);
}

std::map<unsigned, std::string> Design::PromptValues() const {
    std::map<unsigned, std::string> values;
    for (const Label &label : labels)
        for (const auto &item : label)
            if (const auto *prompted = dynamic_cast<const PromptedItem *>(item.get());
                prompted && prompted->prompt > 0)
                values[prompted->prompt] = prompted->text;
    return values;
}

bool Design::IsValidBarcode(unsigned prompt, const std::string &text, double dotsPerInch) const {
    const QSizeF size(region.width, region.height);
    // Whoever made the design may have left the check digit to the printer.
    const bool isOffered = prompt > 0 && prompt <= prompts.size() &&
                           std::ranges::count(prompts[prompt - 1].choices, text) > 0;
    for (const Label &label : labels)
        for (const auto &item : label)
            if (const auto *barcode = dynamic_cast<const BarcodeItem *>(item.get());
                barcode && barcode->prompt == prompt &&
                ((!isOffered && !barcode->IsWhole(text)) ||
                 !barcode->Accepts(text, size, dotsPerInch)))
                return false;
    return true;
}
