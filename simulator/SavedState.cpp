/*
 * Keeps property values as one flat JSON object: the constructor reads the file into a map, Find
 * and Set work on the map alone, and Write puts the whole map back.
 */
#include "simulator/SavedState.h"

#include "common/ParseJson.h"
#include "simulator/Json.h"
#include "simulator/Log.h"
#include "simulator/PrinterFiles.h"

#include <cstdio>
#include <fstream>
#include <iterator>

SavedState::SavedState(std::string path) : file(std::move(path)) {
    std::ifstream stream(file);
    if (!stream)
        return;
    const std::string json(std::istreambuf_iterator<char>(stream), {});
    rapidjson::Document document;
    if (!ParseJson(document, json) || !document.IsObject()) {
        // The unreadable file is moved aside so that the next Write does not overwrite it.
        const std::string damaged = file + ".damaged";
        Log("starting as a new printer: the saved state cannot be read and is now " + damaged);
        std::rename(file.c_str(), damaged.c_str());
        return;
    }
    for (const auto &[path, value] : document.GetObject())
        if (value.IsString())
            values[path.GetString()] = value.GetString();
}

const std::string *SavedState::Find(const std::string &path) const {
    const auto found = values.find(path);
    // The pointer leads into the map and stays valid when other paths are set.
    return found == values.end() ? nullptr : &found->second;
}

void SavedState::Set(const std::string &path, const std::string &value) { values[path] = value; }

void SavedState::Write() const {
    std::string json;
    for (const auto &[path, value] : values)
        json += JsonMembers({{path, value}}) + '\n';
    // JSON allows no comma after the last member.
    if (!json.empty())
        json.erase(json.rfind(','), 1);
    WritePrinterFile(file, "{\n" + json + "}\n");
}
