#include "rfid/RfidTagDataCollector.h"

#include "common/RootPath.h"
#include "engine/StringOperation.h"

static constexpr char FieldDelimiter = ',';
static constexpr char RecordDelimiter[] = "\n";

static std::wstring RfdTagDataFileName() {
    return RootPath(std::wstring(L"/Store/RfidTagData.csv"));
}

void RfidTagDataCollector::Add(const char *name, const std::string &value) {
    AppendDelimiter();
    line += name;
    line += FieldDelimiter;
    line += value;
}

void RfidTagDataCollector::AppendDelimiter() {
    if (!line.empty())
        line += FieldDelimiter;
}

void RfidTagDataCollector::EndOfRecord() {
    if (line.empty())
        return;
    records.push_back(std::exchange(line, {}));
    AppendData(RecordDelimiter, RfdTagDataFileName());
}

void RfidTagDataCollector::Reset() {
    line.clear();
    records.clear();
}

std::vector<RfidTagDataCollector::TagRecord> RfidTagDataCollector::ReadFile() {
    std::vector<TagRecord> tags;
    FileStream file(RfdTagDataFileName(), FileStream::READ);
    std::string text;
    while (file.ReadLine(text)) {
        const auto fields = StringOperation::SplitString(text, FieldDelimiter);
        TagRecord tag;
        for (std::size_t i = 0; i + 1 < fields.size(); i += 2)
            tag.emplace_back(fields[i], fields[i + 1]);
        if (!tag.empty())
            tags.push_back(std::move(tag));
    }
    return tags;
}

void RfidTagDataCollector::DeleteFile() { FileOperation::DeleteFile(RfdTagDataFileName()); }
