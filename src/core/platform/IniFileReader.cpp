#include "core/platform/IniFileReader.h"

#include "engine/FileStream.h"

std::string IniFileReader::ReadField(const std::wstring &path, const std::string &key) {
    FileStream file(path, FileStream::READ);
    std::string line;
    while (file.ReadLine(line)) {
        const auto place = line.find(key);
        if (place == line.npos)
            continue;
        const auto quote = line.find('"', line.find('=', place));
        const auto last = line.find_last_not_of("\"\\\r\n");
        if (quote == line.npos || last == line.npos || last <= quote)
            break;
        return line.substr(quote + 1, last - quote);
    }
    return DefaultReturnValue;
}
