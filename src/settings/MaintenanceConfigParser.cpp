/*
 * Joins the built-in steps with a JSON file: its three lists say which keys are offered, and an
 * object under each key may choose the page. InitializeMaintenanceConfigTable comes first, because
 * it would overwrite choices already read.
 */
#include "settings/MaintenanceConfigParser.h"

#include "common/JsonMember.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "property/AppSettings.h"
#include "settings/MaintenanceConfig.h"

void MaintenanceConfigParser::InitializeMaintenanceConfigTable() {
    MaintenanceConfig::InitializeMaintenanceCfgTable(table);
}

bool MaintenanceConfigParser::ReadMaintenanceConfigFile() {
    const std::wstring path = AppSettings::MaintenanceConfigPathFileName();
    // Without the file the lists stay as they are, and the result depends on them alone.
    if (FileOperation::Exists(path)) {
        ZekoJsonFileReader reader(StringOperation::WStringToUtf8(path));
        const auto read = [&](const char *member, QStringList &keys) {
            for (const auto &key : reader.ReadStringArray(reader.GetJsonDocument(), member)) {
                if (key.empty()) // no text
                    continue;
                keys += QString::fromStdString(key);
                PopulateInstructionsTable(reader, key);
            }
        };
        read("partsCleaning", partsCleaning);
        read("partsReplacement", partsReplacement);
        read("maintenanceButtons", maintenanceButtons);
    }
    return !(partsCleaning + partsReplacement + maintenanceButtons).isEmpty();
}

void MaintenanceConfigParser::PopulateInstructionsTable(ZekoJsonFileReader &reader,
                                                        const std::string &key) {
    const auto &choices = JsonMember::Get(reader.GetJsonDocument(), key.c_str());
    const std::string_view general = JsonMember::Text(choices, "useDefaultQml");
    const std::string_view page = JsonMember::Text(choices, "alternateQmlName");
    // Only the exact text "true" gives true; "True" gives false. An empty text leaves the entry
    // alone, and a key without built-in texts gets an entry here once a choice is given.
    if (!general.empty())
        table[QString::fromStdString(key)].useDefaultQml = general == "true";
    if (!page.empty())
        table[QString::fromStdString(key)].alternateQmlName = QString::fromUtf8(page);
}
