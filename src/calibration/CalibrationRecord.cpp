#include "calibration/CalibrationRecord.h"

#include "common/JsonMember.h"
#include "common/ReplaceFile.h"
#include "engine/FileStream.h"
#include "engine/StringOperation.h"
#include "property/AppSettings.h"

#include <QDebug>

static constexpr char FileName[] = "/mfgcalibration.json";

std::string CalibrationRecord::FilePath() {
    return StringOperation::WStringToUtf8(AppSettings::AppBin()) + FileName;
}

void CalibrationRecord::LoadCalibrationValuesFile() {
    isDamaged = false;
    if (!FileOperation::Exists(FilePath()))
        return;
    // A failed import empties the document.
    JsonImporterExporter file;
    FileStream stream(FilePath(), FileStream::READ);
    if (file.ImportData(stream)) {
        const rapidjson::Value *properties = file.FindTag(PropertiesTag);
        if (!properties || properties->IsArray()) {
            GetDocument().Swap(file.GetDocument());
            return;
        }
    }
    isDamaged = true;
    qWarning() << "Cannot read the calibration values in" << FilePath().c_str();
}

bool CalibrationRecord::ArchiveStore() {
    std::vector<unsigned char> record;
    isUnwritten =
        (isDamaged && !FileOperation::CopyFile(FilePath(), FilePath() + ".damaged")) ||
        !ExportData(record) ||
        !ReplaceFile(FilePath(), {reinterpret_cast<const char *>(record.data()), record.size()}) ||
        !SyncFile(FilePath());
    if (!isUnwritten)
        isDamaged = false;
    return !isUnwritten;
}

bool CalibrationRecord::Refresh() {
    if (isUnwritten)
        return ArchiveStore();
    LoadCalibrationValuesFile();
    return !isDamaged;
}

void CalibrationRecord::MoveStoreForDownload() {
    const auto card =
        StringOperation::WStringToUtf8(AppSettings::StorageCardStorePath()) + FileName;
    if (!FileOperation::CopyFile(FilePath(), card))
        qWarning() << "Cannot copy the calibration values to" << card.c_str();
}

rapidjson::Value CalibrationRecord::Text(const std::string &text) {
    return {text.data(), static_cast<rapidjson::SizeType>(text.size()),
            GetDocument().GetAllocator()};
}

void CalibrationRecord::CheckAndInitalizeJSONArray(const std::string &name) {
    if (FindTag(name))
        return;
    auto &allocator = GetDocument().GetAllocator();
    rapidjson::Value key = Text(name);
    GetDocument().AddMember(key, rapidjson::Value(rapidjson::kArrayType), allocator);
}

rapidjson::Value &CalibrationRecord::Properties() {
    CheckAndInitalizeJSONArray(PropertiesTag);
    return GetDocument()[PropertiesTag];
}

bool CalibrationRecord::AddCalibrationValue(const CalibrationValue &value) {
    rapidjson::Value &properties = Properties();
    auto &allocator = GetDocument().GetAllocator();
    rapidjson::Value entry(rapidjson::kObjectType);
    const auto type = std::to_string(static_cast<int>(value.type));
    for (const auto &[tag, text] : {std::pair{ComponentTag, &value.component},
                                    {NameTag, &value.name},
                                    {NameStringTag, &value.nameString},
                                    {GroupTag, &value.group},
                                    {TypeTag, &type},
                                    {ValueTag, &value.value},
                                    {TestTag, &value.test}})
        entry.AddMember(rapidjson::StringRef(tag), Text(*text), allocator);
    properties.PushBack(entry, allocator);
    return ArchiveStore();
}

rapidjson::Value *CalibrationRecord::Find(const CalibrationValue &value) {
    for (rapidjson::Value &entry : Properties().GetArray())
        if (JsonMember::Text(entry, NameTag) == value.name &&
            JsonMember::Text(entry, GroupTag) == value.group)
            return &entry;
    return nullptr;
}

bool CalibrationRecord::UpdateCalibrationValue(const CalibrationValue &value) {
    rapidjson::Value *entry = Find(value);
    if (!entry)
        return AddCalibrationValue(value);
    JsonMember::Set(*entry, ValueTag, Text(value.value), GetDocument().GetAllocator());
    return ArchiveStore();
}

bool CalibrationRecord::GetCalibrationValue(const CalibrationValue &value, std::string &text) {
    const rapidjson::Value *entry = Find(value);
    text = entry ? JsonMember::Text(*entry, ValueTag) : std::string_view();
    return entry;
}
