/*
 * Reads one JSON error log into entries that pair a known error name with its time. LogReader
 * follows the parser's events by depth: the root object is 1, the properties array 2 and each
 * entry 3. An entry is collected between StartObject and EndObject, then looked up in the names,
 * so the names must outlive the result.
 */
#include "settings/ErrorLog.h"

#include <rapidjson/reader.h>

#include <QFile>

#include <algorithm>
#include <charconv>

using rapidjson::SizeType;

static constexpr std::size_t TimeDigits = 14;

// Takes the first fourteen characters and ignores what follows. The minus is refused by hand,
// because from_chars would accept it; any other character stops the parse before the end and gives
// NoTime.
static std::int64_t ParseTime(std::string_view text) {
    std::int64_t time = 0;
    const char *begin = text.data(), *end = begin + TimeDigits;
    if (text.size() < TimeDigits || text.front() == '-' ||
        std::from_chars(begin, end, time).ptr != end)
        return LogDetails::NoTime;
    return time;
}

std::string LogDetails::ReadableTime() const {
    if (time == NoTime)
        return {};
    std::string digits = std::to_string(time);
    // Restores leading zeros lost in the number. 20240305140709 then reads 03/05/2024 14:07:09.
    digits.insert(0, TimeDigits - digits.size(), '0');
    const auto part = [&](std::size_t begin) { return digits.substr(begin, 2); };
    return part(4) + "/" + part(6) + "/" + digits.substr(0, 4) + " " + part(8) + ":" + part(10) +
           ":" + part(12);
}

namespace {
/// Takes {"properties": [{"name": …, "time": …}, …]} as it is parsed. A document would need twelve
/// times the memory of a log.
struct LogReader : rapidjson::BaseReaderHandler<rapidjson::UTF8<>, LogReader> {
    static constexpr unsigned RootDepth = 1, EntryDepth = 3;

    explicit LogReader(const ErrorNames &names) : names(names) {}

    bool Key(const char *text, SizeType length, bool) {
        const std::string_view key(text, length);
        if (depth == RootDepth)
            isList = key == "properties";
        // Reset at each key, so a key inside a nested object of an entry cannot fill name or time.
        field = !isEntry || depth != EntryDepth ? nullptr
                : key == "name"                 ? &name
                : key == "time"                 ? &time
                                                : nullptr;
        return true;
    }
    bool String(const char *text, SizeType length, bool) {
        // The depth test skips strings in an array that is the value of name or time.
        if (field && depth == EntryDepth)
            *field = {text, length};
        return true;
    }
    bool StartObject() {
        if (++depth == EntryDepth && isArray) {
            isEntry = true;
            // Cleared so that an entry lacking a member does not inherit it from the one before.
            name = time = {};
        }
        return true;
    }
    bool EndObject(SizeType) {
        // The depth is compared first, so the end of a nested object leaves isEntry alone.
        if (depth-- == EntryDepth && std::exchange(isEntry, false))
            AddEntry();
        return true;
    }
    bool StartArray() {
        if (depth++ == RootDepth)
            isArray = isList;
        return true;
    }
    bool EndArray(SizeType) {
        if (--depth == RootDepth)
            isArray = false;
        return true;
    }

    void AddEntry() {
        // Errors often come in series.
        if (!known || name != known->first) {
            const auto found = names.find(name);
            if (found == names.end())
                return;
            // Map nodes stay in place, so this pointer and those in the entries remain valid as
            // names are added.
            known = &*found;
        }
        if (!known->second.empty())
            entries.push_back({&known->second, ParseTime(time)});
    }

    const ErrorNames &names;
    const ErrorNames::value_type *known = nullptr;
    std::vector<LogDetails> entries;
    unsigned depth = 0;
    bool isList = false, isArray = false, isEntry = false;
    std::string_view name, time; ///< within the parsed text
    std::string_view *field = nullptr;
};
} // namespace

std::optional<std::vector<LogDetails>> ReadErrorLog(const std::string &path,
                                                    const ErrorNames &names) {
    QFile file(QString::fromStdString(path));
    if (!file.open(QIODevice::ReadOnly))
        return {};
    QByteArray text = file.readAll();
    // Strings are decoded inside this buffer, and the views in LogReader point into it, so it must
    // live until parsing ends.
    rapidjson::InsituStringStream stream(text.data());
    LogReader log(names);
    // A zero inside the text would end it early.
    constexpr unsigned flags = rapidjson::kParseInsituFlag | rapidjson::kParseIterativeFlag;
    // Iterative parsing keeps deep nesting off the call stack.
    if (!rapidjson::Reader().Parse<flags>(stream, log) ||
        stream.Tell() != static_cast<std::size_t>(text.size()))
        return {};
    return std::move(log.entries);
}
