#include "engine/JobMetaData.h"

#include "engine/JobFileSystemStrings.h"
#include "engine/ParseJson.h"
#include "engine/StringOperation.h"

#include <QFile>
#include <QSaveFile>

#include <rapidjson/writer.h>

static constexpr qint64 LargestFile = 1 << 20;

/// The one list of fields: each with the key that stands for it in files and streams.
template <typename Data, typename Visitor> static void VisitFields(Data &data, Visitor visit) {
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

static void Read(const rapidjson::Value &value, std::string &field) {
    if (value.IsString())
        field.assign(value.GetString(), value.GetStringLength());
}

static void Read(const rapidjson::Value &value, std::uint32_t &field) {
    if (value.IsUint())
        field = value.GetUint();
}

static void Read(const rapidjson::Value &value, bool &field) {
    if (value.IsBool())
        field = value.GetBool();
}

static JobMetaDataContainer Read(const rapidjson::Document &document) {
    JobMetaDataContainer data;
    if (document.IsObject())
        VisitFields(data, [&](const char *key, auto &field) {
            const auto member = document.FindMember(key);
            if (member != document.MemberEnd())
                Read(member->value, field);
        });
    return data;
}

using Writer = rapidjson::Writer<rapidjson::StringBuffer>;
static void Write(Writer &writer, const std::string &field) {
    writer.String(field.data(), field.size());
}
static void Write(Writer &writer, std::uint32_t field) { writer.Uint(field); }
static void Write(Writer &writer, bool field) { writer.Bool(field); }

static QString FileIn(const FilePath &folder) {
    return QString::fromStdString(folder.path.native()) +
           QString::fromStdWString(JobFileSystemStrings::MetaDataPathName);
}

JSONJobMetaData::JSONJobMetaData(JsonImporterExporter &header) : data(Read(header.GetDocument())) {}

JobMetaDataContainer JSONJobMetaData::ReadMetaData(const FilePath &folder) {
    QFile file(FileIn(folder));
    if (!file.open(QIODevice::ReadOnly) || file.size() > LargestFile)
        return {};
    const QByteArray text = file.readAll();
    rapidjson::Document document;
    ParseJson(document, {text.data(), static_cast<std::size_t>(text.size())});
    return Read(document);
}

bool JSONJobMetaData::WriteMetaData(const FilePath &folder, const JobMetaDataContainer &data) {
    if (folder.path.empty())
        return false;
    rapidjson::StringBuffer text;
    Writer writer(text);
    writer.StartObject();
    VisitFields(data, [&](const char *key, const auto &field) {
        writer.Key(key);
        Write(writer, field);
    });
    writer.EndObject();

    QSaveFile file(FileIn(folder));
    return file.open(QIODevice::WriteOnly) &&
           file.write(text.GetString(), text.GetSize()) == qint64(text.GetSize()) && file.commit();
}
