/*
 * Keeps one JSON object and moves it in and out as a record: 16 identifier bytes, the length of
 * the text as 4 little-endian bytes, then the text. Both ImportData() ways end in Parse(), and the
 * ExportData() ways share MakeRecord(). The document is an object from the start, and an import
 * first discards what was there. A failed import leaves it an empty object, so that tags can still
 * be looked up and set.
 */
#include "engine/JsonImporterExporter.h"

#include "common/JsonMember.h"
#include "common/ParseJson.h"
#include "engine/Stream.h"

#include <rapidjson/writer.h>

#include <QtEndian>

#include <algorithm>
#include <limits>

static constexpr unsigned IdentifierBytes = 16;
/// A parsed document may take twelve times the memory of its text.
static constexpr std::size_t LargestText = 64 << 20;
static constexpr unsigned HeaderBytes = IdentifierBytes + sizeof(quint32);

using rapidjson::SizeType;

JsonImporterExporter::JsonImporterExporter() : document(rapidjson::kObjectType) {}

// The pointer lasts only until the document is changed or reset.
const rapidjson::Value *JsonImporterExporter::FindTag(const std::string &name) const {
    rapidjson::Value::ConstMemberIterator member;
    return FindTag(name, member) ? &member->value : nullptr;
}

bool JsonImporterExporter::FindTag(const std::string &name,
                                   rapidjson::Value::ConstMemberIterator &member) const {
    member = document.FindMember(rapidjson::Value(name.data(), static_cast<SizeType>(name.size())));
    return member != document.MemberEnd();
}

// The copy lives in the document's allocator, so the caller's text may go.
rapidjson::Value JsonImporterExporter::Copy(const std::string &text) {
    return {text.data(), static_cast<SizeType>(text.size()), document.GetAllocator()};
}

void JsonImporterExporter::UpdateTag(const std::string &key, const std::string &text) {
    JsonMember::Set(document, key, Copy(text), document.GetAllocator());
}

void JsonImporterExporter::UpdateTag(const std::string &key, std::int64_t number) {
    JsonMember::Set(document, key, rapidjson::Value(number), document.GetAllocator());
}

bool JsonImporterExporter::ImportData(const unsigned char *bytes, unsigned length) {
    ResetData();
    if (length < HeaderBytes)
        return false;
    const auto textLength = qFromLittleEndian<quint32>(bytes + IdentifierBytes);
    // The length is at least 20 here, so the subtraction cannot wrap. Of 30 bytes, 10 are left for
    // the text; a shorter text passes and the rest is ignored.
    return textLength <= length - HeaderBytes &&
           Parse({reinterpret_cast<const char *>(bytes) + HeaderBytes, textLength});
}

bool JsonImporterExporter::ImportData(Stream &stream) {
    ResetData();
    unsigned char header[HeaderBytes];
    // The identifier is read but not compared, so records exported with another one can be
    // imported too.
    if (stream.Read(header, HeaderBytes) != HeaderBytes)
        return false;

    // Memory grows with what arrives: the length may be a lie.
    static constexpr std::size_t LargestBlock = 1 << 20;
    const std::size_t length = qFromLittleEndian<quint32>(header + IdentifierBytes);
    if (length > LargestText)
        return false;
    std::string text;
    while (text.size() < length) {
        const std::size_t done = text.size();
        // The first block is at most 1 MiB, later ones at most as large as what has come: 5 MiB
        // arrive as 1, 1, 2 and 1.
        const auto block = std::min(length - done, std::max(done, LargestBlock));
        text.resize(done + block);
        const int count = static_cast<int>(block);
        if (stream.Read(reinterpret_cast<unsigned char *>(text.data()) + done, count) != count)
            return false;
    }
    return Parse(text);
}

bool JsonImporterExporter::Parse(std::string_view text) {
    // A text that is valid JSON but no object, such as a list, is refused as well.
    if (ParseJson(document, text) && document.IsObject())
        return true;
    ResetData();
    return false;
}

bool JsonImporterExporter::ImportDataNoRetry(Stream &stream) { return ImportData(stream); }

// The identifier must point to 16 bytes. An empty result means failure, as a record has at least
// the 20 bytes of its header.
std::vector<unsigned char> JsonImporterExporter::MakeRecord(const unsigned char *identifier) {
    rapidjson::StringBuffer text;
    if (!ExportDataNoHeader(text))
        return {};
    std::vector<unsigned char> record(HeaderBytes + text.GetSize());
    std::copy_n(identifier, IdentifierBytes, record.data());
    qToLittleEndian(static_cast<quint32>(text.GetSize()), record.data() + IdentifierBytes);
    std::copy_n(text.GetString(), text.GetSize(), record.data() + HeaderBytes);
    return record;
}

bool JsonImporterExporter::ExportData(Stream &stream) {
    return ExportData(stream, GetIdentifier());
}

bool JsonImporterExporter::ExportData(Stream &stream, const unsigned char *identifier) {
    const auto record = MakeRecord(identifier);
    // Write() counts in int, so a record too long for that is refused before anything is sent.
    return !record.empty() && record.size() <= std::numeric_limits<int>::max() &&
           stream.Write(record) == static_cast<int>(record.size());
}

bool JsonImporterExporter::ExportData(std::vector<unsigned char> &record) {
    record = MakeRecord(GetIdentifier());
    return !record.empty();
}

bool JsonImporterExporter::ExportDataMaxAlign(Stream &stream) { return ExportData(stream); }

bool JsonImporterExporter::ExportDataNoHeader(rapidjson::StringBuffer &buffer) {
    // The text is added behind what the buffer already holds. Writing fails for a number that JSON
    // lacks, such as infinity.
    rapidjson::Writer writer(buffer);
    return document.Accept(writer);
}

void JsonImporterExporter::ResetData() { document.SetObject(); }

const unsigned char *JsonImporterExporter::GetIdentifier() const {
    // Static, so that the returned pointer outlives the call.
    static constexpr unsigned char identifier[IdentifierBytes] = {
        0xb3, 0xec, 0x09, 0x9a, 0x22, 0x92, 0x48, 0xfa,
        0x83, 0xd0, 0x06, 0x84, 0x0b, 0xc9, 0x91, 0x02};
    return identifier;
}

unsigned JsonImporterExporter::GetIdentifierLengthBytes() const { return IdentifierBytes; }

std::string JsonImporterExporter::ReadJsonDocumentAsBuffer() {
    rapidjson::StringBuffer text;
    ExportDataNoHeader(text);
    return {text.GetString(), text.GetSize()};
}
