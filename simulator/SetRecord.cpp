/*
 * Collects one line for each set in memory, with the milliseconds since the start and stars in
 * place of secret values, and appends the lines to a file that is emptied when the record is made.
 */
#include "simulator/SetRecord.h"

#include "engine/Secrets.h"
#include "simulator/Log.h"

SetRecord::SetRecord(const std::string &path) : file(path, std::ios::trunc) { clock.start(); }

void SetRecord::Add(std::string_view client, const PropertyKey &key, std::string_view value) {
    lines += std::to_string(clock.elapsed());
    for (const std::string_view part :
         {std::string_view(" "), client, std::string_view(" "), key.component,
          std::string_view("/"), key.group, std::string_view("/"), key.name,
          std::string_view(" = "), IsSecret(key.name) ? "***" : value})
        AppendToLine(lines, part);
    lines += '\n';
}

void SetRecord::Write() {
    if (lines.empty())
        return;
    file << lines << std::flush;
    lines.clear();
}
