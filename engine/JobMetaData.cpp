/*
 * Carries a job's metadata between JobMetaDataContainer and JSON. VisitFields() pairs the fields
 * with their keys for both ways: ToText() writes them, and FieldReader fills them from the events
 * of a parsed file or of an imported header. A field whose member is missing or of another type
 * keeps its default. Writing goes through ReplaceFile(), and UpdateMetaData() first reads the file
 * to see whether anything changed.
 */
#include "engine/JobMetaData.h"

#include "common/JsonMember.h"
#include "common/OpenRegular.h"
#include "common/ReplaceFile.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"

#include <rapidjson/reader.h>

#include <QFileDevice>
#include <QFileInfo>

#include <algorithm>
#include <sys/stat.h>
#include <unistd.h>

// 1 MiB; a larger file is not read at all and counts as unreadable.
static constexpr off_t LargestFile = 1 << 20;

/// The one list of fields: each with the key that stands for it in files and streams.
template <typename Data, typename Visitor> static void VisitFields(Data &data, Visitor visit) {
    // A field without a line here is neither read nor written. After a key is renamed, the value
    // under the old key in existing files is no longer found.
    visit("SubstratePart", data.SubstratePart);
    visit("NumberOfPages", data.NumberOfPages);
    visit("CurrentPage", data.CurrentPage);
    visit("ResumePage", data.ResumePage);
    visit("JobName", data.JobName);
    visit("JobTime", data.JobTime);
    visit("JobType", data.JobType);
    visit("DisplayName", data.DisplayName);
    visit("NumberOfDocuments", data.NumberOfDocuments);
    visit("PrintStyle", data.PrintStyle);
    visit("JobPath", data.JobPath);
    visit("PrintSides", data.PrintSides);
    visit("Regenerate", data.Regenerate);
    visit("PrintOptions", data.PrintOptions);
    visit("JobID", data.JobID);
    visit("UserPostPrintOperation", data.UserPostPrintOperation);
    visit("PagesPerCopy", data.PagesPerCopy);
    visit("Copies", data.Copies);
    visit("Collate", data.Collate);
    visit("HasRfidOperations", data.HasRfidOperations);
    visit("JobSource", data.JobSource);
    visit("LabelSizeX", data.LabelSizeX);
    visit("LabelSizeY", data.LabelSizeY);
    visit("DisableSubstratePartMatch", data.DisableSubstratePartMatch);
    visit("PrintSpeed", data.PrintSpeed);
    visit("PrintDensity", data.PrintDensity);
}

/// Puts the members of an object into the fields of their names. Refuses what is no object.
class FieldReader : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, FieldReader> {
public:
    explicit FieldReader(JobMetaDataContainer &data) : data(data) {}

    bool Key(const char *text, rapidjson::SizeType length, bool) {
        // Only keys of the outermost object count. The view stays valid until the value comes,
        // because the text is parsed in place or belongs to a document.
        if (depth == 1)
            key = {text, length};
        return true;
    }
    bool String(const char *text, rapidjson::SizeType length, bool) {
        return Put(std::string_view(text, length));
    }
    bool Uint(unsigned number) { return Put(std::uint32_t(number)); }
    // A document reports 3 as Int, the parser of a file as Uint, so both must reach the same
    // fields. A negative number is passed over, since the fields are unsigned.
    bool Int(int number) { return number < 0 ? Default() : Uint(static_cast<unsigned>(number)); }
    bool Bool(bool value) { return Put(value); }
    bool StartObject() { return ++depth, true; }
    bool EndObject(rapidjson::SizeType) { return --depth, true; }
    // False for a list at the top, where depth is 0, which ends the parse. Elements of a list
    // inside the object are ignored, as depth is then at least 2.
    bool StartArray() { return depth++ > 0; }
    bool EndArray(rapidjson::SizeType) { return --depth, true; }
    bool Default() const { return depth > 0; }

private:
    template <typename Value> bool Put(Value value) {
        if (depth == 1)
            VisitFields(data, [&]<typename Field>(std::string_view name, Field &field) {
                constexpr bool isText = std::is_same_v<Field, std::string>;
                // The types must match exactly: "Copies": "3" is a text for a number field and
                // leaves Copies at 1.
                if constexpr (isText ? std::is_same_v<Value, std::string_view>
                                     : std::is_same_v<Value, Field>)
                    if (name == key)
                        field = value;
            });
        return Default();
    }

    JobMetaDataContainer &data;
    std::string_view key;
    int depth = 0;
};

static JobMetaDataContainer Read(const rapidjson::Document &document) {
    JobMetaDataContainer data;
    FieldReader reader(data);
    document.Accept(reader);
    return data;
}

static std::string FileIn(const FilePath &folder) {
    return folder.path.native() +
           StringOperation::WStringToUtf8(JobFileSystemStrings::MetaDataPathName);
}

JSONJobMetaData::JSONJobMetaData(JsonImporterExporter &header) : data(Read(header.GetDocument())) {}

/// False when there is no readable file. Tells also when it was written.
static bool ReadFile(const FilePath &folder, JobMetaDataContainer &data, std::tm &written) {
    struct stat status = {};
    const int file = OpenRegular(FileIn(folder).c_str(), status);
    if (file < 0)
        return false;
    std::string text;
    if (status.st_size <= LargestFile) {
        localtime_r(&status.st_mtime, &written);
        text.resize(static_cast<std::size_t>(status.st_size));
        // A failed read gives -1, taken as 0, and a short one cuts the text to what came.
        text.resize(
            static_cast<std::size_t>(std::max<ssize_t>(read(file, text.data(), text.size()), 0)));
    }
    close(file);

    FieldReader reader(data);
    rapidjson::InsituStringStream stream(text.data());
    // Iterative parsing keeps deep nesting off the call stack.
    constexpr unsigned flags = rapidjson::kParseInsituFlag | rapidjson::kParseIterativeFlag;
    // Parsing ends at a null byte, so the position is compared with the length: bytes behind an
    // early null byte make the file unreadable.
    if (rapidjson::Reader().Parse<flags>(stream, reader) && stream.Tell() == text.size())
        return true;
    // Fields filled before the error go back to their defaults.
    data = {};
    return false;
}

JobMetaDataContainer JSONJobMetaData::ReadMetaData(const FilePath &folder) {
    std::tm written{};
    return ReadMetaData(folder, written);
}

JobMetaDataContainer JSONJobMetaData::ReadMetaData(const FilePath &folder, std::tm &written) {
    JobMetaDataContainer data;
    written = {};
    ReadFile(folder, data, written);
    return data;
}

static std::string ToText(const JobMetaDataContainer &data) {
    rapidjson::StringBuffer text;
    JsonMember::Writer writer(text);
    writer.StartObject();
    VisitFields(data,
                [&](const char *key, const auto &field) { JsonMember::Write(writer, key, field); });
    writer.EndObject();
    return {text.GetString(), text.GetSize()};
}

bool JSONJobMetaData::UpdateMetaData(const FilePath &folder, const JobMetaDataContainer &data) {
    JobMetaDataContainer present;
    std::tm written{};
    const QFileInfo file(QString::fromStdString(FileIn(folder)));
    if (!file.exists())
        return WriteMetaData(folder, data);
    if (!ReadFile(folder, present, written))
        return false;
    const std::string text = ToText(data);
    // Equal fields give equal text, as their order is fixed. Members of the file without a field
    // are not compared, and are lost when it is rewritten.
    if (text == ToText(present))
        return true;
    return ReplaceFile(FileIn(folder), [&](QFileDevice &newFile) {
        // Flushed before the time is set, or the later write would change it again.
        return newFile.write(text.data(), static_cast<qint64>(text.size())) == std::ssize(text) &&
               newFile.flush() &&
               newFile.setFileTime(file.lastModified(), QFileDevice::FileModificationTime);
    });
}

bool JSONJobMetaData::WriteMetaData(const FilePath &folder, const JobMetaDataContainer &data,
                                    bool waitsForDisk) {
    // An empty folder would give "/MetaData.json", a file in the root folder.
    return !folder.path.empty() && ReplaceFile(FileIn(folder), ToText(data), waitsForDisk);
}
