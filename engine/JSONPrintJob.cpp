#include "engine/JSONPrintJob.h"

#include "engine/Lz4Text.h"

using rapidjson::Value;

static constexpr std::size_t LargestPreview = 64 << 20;

static Value Copy(const std::string &text, rapidjson::Document &document) {
    return {text.data(), static_cast<rapidjson::SizeType>(text.size()), document.GetAllocator()};
}

/// The member, or null.
static const Value &Member(const Value &object, const char *key) {
    static const Value none;
    if (!object.IsObject())
        return none;
    const auto member = object.FindMember(key);
    return member == object.MemberEnd() ? none : member->value;
}

static std::uint32_t Number(const Value &object, const char *key) {
    const Value &number = Member(object, key);
    return number.IsUint() ? number.GetUint() : 0;
}

static std::string_view Text(const Value &object, const char *key) {
    const Value &text = Member(object, key);
    return text.IsString() ? std::string_view(text.GetString(), text.GetStringLength()) : "";
}

static rapidjson::Value::ConstArray Elements(const Value &object, const char *key) {
    static const Value none(rapidjson::kArrayType);
    const Value &array = Member(object, key);
    return (array.IsArray() ? array : none).GetArray();
}

static std::pair<const char *, const char *> KeyAndValue(PostPrintOperationType operation) {
    switch (operation) {
    case PostPrintOperationType::Cut:
        return {"Cut", "Shear"};
    case PostPrintOperationType::InternalRewind:
        return {"Rewind", "Internal"};
    case PostPrintOperationType::TearOff:
    case PostPrintOperationType::TearOffOverPeelModule:
        return {"TearOff", "TearOff"};
    case PostPrintOperationType::PeelWithAutomaticNext:
    case PostPrintOperationType::PeelWithManualNext:
        return {"Peel", "Peel"};
    }
    return {"SetByPrinter", "SetByPrinter"};
}

void JSONPrintJob::AddPrintPage(std::unique_ptr<PrintPage> page) {
    ResetData();
    auto &document = GetDocument();
    auto &allocator = document.GetAllocator();

    Value layers(rapidjson::kArrayType);
    for (const PageLayer &layer : page->GetLayers()) {
        Value object(rapidjson::kObjectType);
        object.AddMember("Bitmap", Copy(layer.GetPackedBitmap(), document), allocator);
        object.AddMember("Compression", "lz4", allocator);
        layers.PushBack(object, allocator);
    }
    Value postPrintOperations(rapidjson::kArrayType);
    for (const PostPrintOperationType operation : page->GetPostPrintOperations()) {
        const auto [key, value] = KeyAndValue(operation);
        Value object(rapidjson::kObjectType);
        object.AddMember(rapidjson::StringRef(key), rapidjson::StringRef(value), allocator);
        postPrintOperations.PushBack(object, allocator);
    }
    Value rfidOperations(rapidjson::kArrayType);
    for (const RfidOperation &operation : page->GetRfidOperations()) {
        Value object(rapidjson::kObjectType);
        object.AddMember("Command", static_cast<int>(operation.GetCommand()), allocator);
        object.AddMember("Location", static_cast<int>(operation.GetLocation()), allocator);
        rfidOperations.PushBack(object, allocator);
    }

    Value contents(rapidjson::kObjectType);
    contents.AddMember("Layers", layers, allocator);
    contents.AddMember("PrePrintOperations", Value(rapidjson::kArrayType), allocator);
    contents.AddMember("PostPrintOperations", postPrintOperations, allocator);
    contents.AddMember("RfidOperations", rfidOperations, allocator);
    contents.AddMember("EndOfJob", page->GetEndOfJob(), allocator);
    if (!page->GetPreview().empty()) {
        Value preview(rapidjson::kObjectType);
        preview.AddMember("Data", Copy(Lz4Text::Pack(page->GetPreview()), document), allocator);
        preview.AddMember("Compression", "lz4", allocator);
        preview.AddMember("Format", Copy(ToString(ImageFormat::Png), document), allocator);
        contents.AddMember("PagePreview", preview, allocator);
    }

    document.AddMember("JobID", Copy(page->GetJobId(), document), allocator);
    document.AddMember("PageNumber", page->GetPageNumber(), allocator);
    document.AddMember("LabelWidth", page->GetLabelWidth(), allocator);
    document.AddMember("LabelHeight", page->GetLabelHeight(), allocator);
    document.AddMember("Pages", contents, allocator);
}

std::unique_ptr<PrintPage> JSONPrintJob::GetPrintPage() {
    const Value &record = GetDocument();
    const Value &contents = Member(record, "Pages");
    if (!contents.IsObject())
        return {};

    auto page = std::make_unique<PrintPage>(0);
    page->SetJobId(std::string(Text(record, "JobID")));
    page->SetPageNumber(Number(record, "PageNumber"));
    page->SetLabelWidth(Number(record, "LabelWidth"));
    page->SetLabelHeight(Number(record, "LabelHeight"));
    page->SetEndOfJob(Member(contents, "EndOfJob").IsTrue());
    for (const Value &layer : Elements(contents, "Layers"))
        page->AddLayer(PageLayer(std::string(Text(layer, "Bitmap"))));
    for (const Value &object : Elements(contents, "RfidOperations")) {
        RfidOperation operation;
        operation.SetCommand(static_cast<RfidCommand>(Number(object, "Command")));
        operation.SetLocation(static_cast<RfidLocation>(Number(object, "Location")));
        page->AddRfidOperations({operation});
    }
    return page;
}

std::optional<JSONPrintJob::Image> JSONPrintJob::GetPreviewImage() {
    const Value &preview = Member(Member(GetDocument(), "Pages"), "PagePreview");
    if (Text(preview, "Compression") != "lz4" ||
        Text(preview, "Format") != ToString(ImageFormat::Png))
        return {};
    auto image = Lz4Text::Unpack(Text(preview, "Data"), LargestPreview);
    if (image.empty())
        return {};
    return Image(ImageFormat::Png, std::move(image));
}

std::string JSONPrintJob::ToString(ImageFormat) { return "PNG"; }
