/*
 * Turns a page into a JSON record and back. AddPrintPage() empties the inherited document and
 * fills it with the page's numbers at the top and its layers, operations and preview under
 * "Pages". For the other way a record is imported first; then GetPrintPage() builds a new page
 * from it, and GetPreviewImage() unpacks the preview alone. The keys and the marks "lz4" and "PNG"
 * must be the same on both sides.
 */
#include "engine/JSONPrintJob.h"

#include "common/JsonMember.h"
#include "engine/Lz4Text.h"

using rapidjson::Value;

// 64 MiB, or 67108864 bytes, as the limit for an unpacked preview.
static constexpr std::size_t LargestPreview = 64 << 20;

// Returns string literals, which last as long as the program: AddPrintPage() puts them into the
// document by StringRef, without a copy.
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
    // Reached by a value without a case above, so that each operation still gives one object in
    // the list.
    return {"SetByPrinter", "SetByPrinter"};
}

// The page must not be null. It is destroyed when the call ends, so its texts are copied into the
// document's allocator.
void JSONPrintJob::AddPrintPage(std::unique_ptr<PrintPage> page) {
    ResetData();
    auto &document = GetDocument();
    auto &allocator = document.GetAllocator();

    // AddMember and PushBack move their values and leave null behind, so a list is filled before
    // it goes into the contents.
    Value layers(rapidjson::kArrayType);
    for (const PageLayer &layer : page->GetLayers()) {
        Value object(rapidjson::kObjectType);
        object.AddMember("Bitmap", Copy(layer.GetPackedBitmap()), allocator);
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
        // The enum's number is what is stored and cast back in GetPrintPage(); renumbering the
        // enum changes the meaning of records already written.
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
        preview.AddMember("Data", Copy(Lz4Text::Pack(page->GetPreview())), allocator);
        preview.AddMember("Compression", "lz4", allocator);
        preview.AddMember("Format", Copy(ToString(ImageFormat::Png)), allocator);
        contents.AddMember("PagePreview", preview, allocator);
    }

    document.AddMember("JobID", Copy(page->GetJobId()), allocator);
    document.AddMember("PageNumber", page->GetPageNumber(), allocator);
    document.AddMember("LabelWidth", page->GetLabelWidth(), allocator);
    document.AddMember("LabelHeight", page->GetLabelHeight(), allocator);
    document.AddMember("Pages", contents, allocator);
}

static std::uint32_t Number(const Value &object, const char *key) {
    std::uint32_t number = 0;
    JsonMember::Read(object, key, number);
    return number;
}

std::unique_ptr<PrintPage> JSONPrintJob::GetPrintPage() {
    const Value &record = GetDocument();
    const Value &contents = JsonMember::Get(record, "Pages");
    if (!contents.IsObject())
        return {};

    auto page = std::make_unique<PrintPage>(0);
    page->SetJobId(std::string(JsonMember::Text(record, "JobID")));
    page->SetPageNumber(Number(record, "PageNumber"));
    page->SetLabelWidth(Number(record, "LabelWidth"));
    page->SetLabelHeight(Number(record, "LabelHeight"));
    // Anything but a JSON true counts as false.
    page->SetEndOfJob(JsonMember::Get(contents, "EndOfJob").IsTrue());
    // The bitmap is handed over still packed, as AddPrintPage() got it from GetPackedBitmap().
    for (const Value &layer : JsonMember::Elements(contents, "Layers"))
        page->AddLayer(PageLayer(std::string(JsonMember::Text(layer, "Bitmap"))));
    for (const Value &object : JsonMember::Elements(contents, "RfidOperations")) {
        RfidOperation operation;
        operation.SetCommand(static_cast<RfidCommand>(Number(object, "Command")));
        operation.SetLocation(static_cast<RfidLocation>(Number(object, "Location")));
        page->AddRfidOperations({operation});
    }
    return page;
}

std::optional<JSONPrintJob::Image> JSONPrintJob::GetPreviewImage() {
    const Value &preview = JsonMember::Get(JsonMember::Get(GetDocument(), "Pages"), "PagePreview");
    // Other marks give an empty result before anything is unpacked.
    if (JsonMember::Text(preview, "Compression") != "lz4" ||
        JsonMember::Text(preview, "Format") != ToString(ImageFormat::Png))
        return {};
    auto image = Lz4Text::Unpack(JsonMember::Text(preview, "Data"), LargestPreview);
    if (image.empty())
        return {};
    return Image(ImageFormat::Png, std::move(image));
}

// The format is ignored, as Png is the only one; a second one needs its own text here and its own
// case in GetPreviewImage().
std::string JSONPrintJob::ToString(ImageFormat) { return "PNG"; }
