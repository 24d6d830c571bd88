#pragma once

#include "engine/JsonImporterExporter.h"

/// The numbers stand in the file.
enum class CalibrationValueType { UInt32, Int32, Text, Bool };

/// What a test has left in one property of the printer.
struct CalibrationValue {
    std::string component, name, nameString, group;
    CalibrationValueType type = CalibrationValueType::Text;
    std::string value, test;
};

/// The record of manufacturing: a file with one entry for each property, found by name and group.
/// Several applications may work on it, one after the other.
class CalibrationRecord : public JsonImporterExporter {
public:
    static constexpr char PropertiesTag[] = "Properties", ComponentTag[] = "Component",
                          NameTag[] = "Name", NameStringTag[] = "NameString", GroupTag[] = "Group",
                          TypeTag[] = "Type", ValueTag[] = "Value", TestTag[] = "Test";

    /// Takes over what the file holds. A missing or damaged one changes nothing.
    void LoadCalibrationValuesFile();
    /// Writes the file. One that could not be read is kept beside it.
    bool ArchiveStore();
    /// Copies the file to the storage card.
    void MoveStoreForDownload();

    void CheckAndInitalizeJSONArray(const std::string &name);
    /// Also beside an entry of the same property. False when it could not be written.
    bool AddCalibrationValue(const CalibrationValue &value);
    /// An entry that exists keeps the name of its first test.
    bool UpdateCalibrationValue(const CalibrationValue &value);
    bool GetCalibrationValue(const CalibrationValue &value, std::string &text);

protected:
    /// Brings record and file together, whichever is newer. False while the file is damaged or
    /// cannot be written.
    bool Refresh();
    static std::string FilePath();
    rapidjson::Value &Properties();

private:
    rapidjson::Value Text(const std::string &text);
    rapidjson::Value *Find(const CalibrationValue &value);

    bool isDamaged = false;   ///< the file
    bool isUnwritten = false; ///< the last change
};
