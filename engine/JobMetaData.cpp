#include "engine/JobMetaData.h"

#include "common/JsonMember.h"
#include "common/ParseJson.h"
#include "common/ReplaceFile.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"

#include <QFile>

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

static JobMetaDataContainer Read(const rapidjson::Document &document) {
    JobMetaDataContainer data;
    VisitFields(data,
                [&](const char *key, auto &field) { JsonMember::Read(document, key, field); });
    return data;
}

static QString FileIn(const FilePath &folder) {
    return QString::fromStdString(folder.path.native()) +
           QString::fromStdWString(JobFileSystemStrings::MetaDataPathName);
}

JSONJobMetaData::JSONJobMetaData(JsonImporterExporter &header) : data(Read(header.GetDocument())) {}

/// False when there is no readable file; the document is then an empty object.
static bool ReadFile(const FilePath &folder, rapidjson::Document &document) {
    document.SetObject();
    QFile file(FileIn(folder));
    if (!file.open(QIODevice::ReadOnly) || file.size() > LargestFile)
        return false;
    const QByteArray text = file.readAll();
    return ParseJson(document, {text.data(), static_cast<std::size_t>(text.size())}) &&
           document.IsObject();
}

JobMetaDataContainer JSONJobMetaData::ReadMetaData(const FilePath &folder) {
    rapidjson::Document document;
    ReadFile(folder, document);
    return Read(document);
}

bool JSONJobMetaData::UpdateMetaData(const FilePath &folder, const JobMetaDataContainer &data) {
    rapidjson::Document present;
    return (ReadFile(folder, present) || !QFile::exists(FileIn(folder))) &&
           WriteMetaData(folder, data);
}

bool JSONJobMetaData::WriteMetaData(const FilePath &folder, const JobMetaDataContainer &data) {
    if (folder.path.empty())
        return false;
    rapidjson::StringBuffer text;
    JsonMember::Writer writer(text);
    writer.StartObject();
    VisitFields(data,
                [&](const char *key, const auto &field) { JsonMember::Write(writer, key, field); });
    writer.EndObject();

    return ReplaceFile(FileIn(folder).toStdString(), {text.GetString(), text.GetSize()});
}
