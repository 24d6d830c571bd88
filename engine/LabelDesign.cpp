/*
 * Reads label designs from JSON, saves them and fills in their prompts. Load and
 * GetHeaderDataValue fetch the text in their own ways and hand it to Parse, which insists on a
 * "Labels" array and lets the rest fall back to defaults. VisitFields serves both directions for
 * the "Part" object; the other keys stand in Parse and in Save and have to match. The overloads of
 * Read and Write choose the JSON form by the field's C++ type.
 */
#include "engine/LabelDesign.h"

#include "engine/JsonMember.h"
#include "engine/ParseJson.h"

#include <QFile>
#include <QSaveFile>

using namespace PrintEngine::UDF;
using PrintEngine::Printing::PrintJobOptions;
using PrintEngine::TalvoConvertHelper::PageOrientation;
using rapidjson::Value;

// 64 MiB, or 67108864 bytes. Load refuses a larger file before reading it; GetHeaderDataValue has
// only a stream and stops adding blocks once it is past this.
static constexpr std::size_t LargestFile = 64 << 20;

/// The one list of a material's fields, for reading and writing.
template <typename Part, typename Visitor> static void VisitFields(Part &part, Visitor visit) {
    // These keys are the file format: after a rename, the value in an older file is no longer
    // found. Their order decides only how a saved file looks, as reading searches by key.
    visit("Name", part.name);
    visit("Width", part.width);
    visit("Height", part.height);
    // The page's fields stand in the same JSON object as the three above, so a key must be unique
    // among them all.
    auto &page = part.pageProperties;
    visit("WebWidth", page.webWidth);
    visit("VerticalGap", page.verticalGap);
    visit("HorizontalGap", page.horizontalGap);
    visit("Orientation", page.orientation);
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

// Like the other Read overloads, this leaves the field alone when the type does not fit, so its
// default survives. Whole numbers count too: 4 reads as 4.0.
static void Read(const Value &value, double &field) {
    if (value.IsNumber())
        field = value.GetDouble();
}

static void Read(const Value &value, std::uint32_t &field) {
    if (value.IsUint())
        field = value.GetUint();
}

static void Read(const Value &value, bool &field) {
    if (value.IsBool())
        field = value.GetBool();
}

// Only Landscape's number changes the field. Any other number keeps the default, so no value
// outside the enumeration gets in.
static void Read(const Value &value, PageOrientation &field) {
    if (value.IsUint() && value.GetUint() == static_cast<unsigned>(PageOrientation::Landscape))
        field = PageOrientation::Landscape;
}

static void Read(const Value &value, std::string &field) {
    if (value.IsString())
        field.assign(value.GetString(), value.GetStringLength());
}

static void Write(JsonWriter &writer, double value) { writer.Double(value); }
static void Write(JsonWriter &writer, std::uint32_t value) { writer.Uint(value); }
static void Write(JsonWriter &writer, bool value) { writer.Bool(value); }
static void Write(JsonWriter &writer, PageOrientation value) {
    writer.Int(static_cast<int>(value));
}
static void Write(JsonWriter &writer, const std::string &value) {
    writer.String(value.data(), static_cast<rapidjson::SizeType>(value.size()));
}

// The value's type picks the overload above. Texts have to come as std::string, since a char
// pointer would convert to bool.
template <typename Field> static void Write(JsonWriter &writer, const char *key, Field value) {
    writer.Key(key);
    Write(writer, value);
}

std::shared_ptr<Design> Design::Load(const FilePath &path) {
    QFile file(path.path);
    if (!file.open(QIODevice::ReadOnly) || file.size() > static_cast<qint64>(LargestFile))
        return {};
    const QByteArray text = file.readAll();
    // Parse gets a view into these bytes, not a copy, so text must live until it returns.
    return Parse({text.data(), static_cast<std::size_t>(text.size())});
}

std::shared_ptr<Design> Design::Parse(std::string_view text) {
    rapidjson::Document document;
    if (!ParseJson(document, text) || !JsonMember::Get(document, "Labels").IsArray())
        return {};

    auto design = std::make_shared<Design>();
    const Value &header = JsonMember::Get(document, "Header");
    if (header.IsObject())
        for (const auto &member : header.GetObject())
            Read(member.value, design->header[member.name.GetString()]);
    // Without a "Part" the inner Get yields null, in which no key is found, and the region keeps
    // its defaults.
    VisitFields(design->region, [&](const char *key, auto &field) {
        Read(JsonMember::Get(JsonMember::Get(document, "Part"), key), field);
    });
    design->options =
        PrintJobOptions::FromString(std::string(JsonMember::Text(document, "Options")));
    design->asksForCopies = JsonMember::Flag(document, "AsksForCopies");
    design->printSpeed = JsonMember::Number(document, "PrintSpeed");
    design->printEnergy = JsonMember::Number(document, "PrintEnergy");
    for (const Value &object : JsonMember::Elements(document, "Prompts")) {
        Prompt prompt{std::string(JsonMember::Text(object, "Text")),
                      std::string(JsonMember::Text(object, "Type")),
                      {}};
        // The entry is added before it is read, so a choice that is no string stays as an empty
        // one.
        for (const Value &choice : JsonMember::Elements(object, "Choices"))
            Read(choice, prompt.choices.emplace_back());
        design->prompts.push_back(std::move(prompt));
    }
    // An item that cannot be read is left out, but its label stays, even with no items: labels are
    // drawn by index, and dropping one would shift those after it.
    for (const Value &object : JsonMember::Elements(document, "Labels")) {
        Label &label = design->labels.emplace_back();
        for (const Value &item : JsonMember::Elements(object, "Items"))
            if (auto read = LabelItem::Read(item))
                label.push_back(std::move(read));
    }
    return design;
}

bool Design::Save(const FilePath &path) const {
    rapidjson::StringBuffer text;
    JsonWriter writer(text);
    writer.StartObject();

    // First, so that people see it at the top of the file.
    writer.Key("Header");
    writer.StartObject();
    // The version is the one this code writes, whatever was loaded; the loop skips the header's
    // own so that the key does not stand twice.
    Write(writer, "Version", PrintEngineVerionOnePointZero);
    for (const auto &[key, value] : header)
        if (key != "Version")
            Write(writer, key.c_str(), value);
    writer.EndObject();

    writer.Key("Part");
    writer.StartObject();
    VisitFields(region, [&](const char *key, const auto &field) { Write(writer, key, field); });
    writer.EndObject();

    Write(writer, "Options", options.ToString());
    Write(writer, "AsksForCopies", asksForCopies);
    Write(writer, "PrintSpeed", printSpeed);
    Write(writer, "PrintEnergy", printEnergy);

    writer.Key("Prompts");
    writer.StartArray();
    for (const Prompt &prompt : prompts) {
        writer.StartObject();
        Write(writer, "Text", prompt.text);
        Write(writer, "Type", prompt.type);
        writer.Key("Choices");
        writer.StartArray();
        for (const std::string &choice : prompt.choices)
            Write(writer, choice);
        writer.EndArray();
        writer.EndObject();
    }
    writer.EndArray();

    writer.Key("Labels");
    writer.StartArray();
    for (const Label &label : labels) {
        writer.StartObject();
        writer.Key("Items");
        writer.StartArray();
        for (const auto &item : label) {
            writer.StartObject();
            item->Write(writer);
            writer.EndObject();
        }
        writer.EndArray();
        writer.EndObject();
    }
    writer.EndArray();
    writer.EndObject();

    // QSaveFile writes to a temporary file and replaces the old one only in commit. After a failed
    // or short write the && chain never gets there, and the design saved before remains.
    QSaveFile file(QString::fromStdString(path.path.native()));
    return file.open(QIODevice::WriteOnly) &&
           file.write(text.GetString(), static_cast<qint64>(text.GetSize())) ==
               static_cast<qint64>(text.GetSize()) &&
           file.commit();
}

// Changes the items in place, so other holders of the same pointers see the new text. Several
// items may share a prompt and all get it. The number should be 1 or more, because 0 would match
// the items with fixed text.
void Design::SetPromptValue(unsigned prompt, const std::string &text) {
    for (const Label &label : labels)
        for (const auto &item : label)
            if (auto *prompted = dynamic_cast<PromptedItem *>(item.get());
                prompted && prompted->prompt == prompt)
                prompted->text = text;
}

// One barcode that refuses the text is enough for false. A prompt that no barcode uses accepts
// anything.
bool Design::IsValidBarcode(unsigned prompt, const std::string &text) const {
    for (const Label &label : labels)
        for (const auto &item : label)
            if (const auto *barcode = dynamic_cast<const BarcodeItem *>(item.get());
                barcode && barcode->prompt == prompt && !barcode->Accepts(text))
                return false;
    return true;
}

std::string UdfSerializer::GetHeaderDataValue(std::istream &file, const std::string &key) {
    std::string text;
    char block[64 << 10];
    // The last read usually comes up short and sets the stream's fail state, but gcount still
    // tells what arrived. With 100 KiB the blocks are 65536 and 36864 bytes, then 0 ends the loop.
    while (text.size() <= LargestFile && (file.read(block, sizeof block), file.gcount() > 0))
        text.append(block, static_cast<std::size_t>(file.gcount()));
    const auto design = Design::Parse(text);
    // An unreadable design and a missing key give the same empty answer.
    return design && design->header.contains(key) ? design->header[key] : "";
}
