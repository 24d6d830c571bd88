#pragma once

#include "engine/FileStream.h"

#include <string>
#include <vector>

/// Collects records of text and appends them to a file.
template <typename Record> class DataCollector {
public:
    /// Each record gets the suffix. What could not be written is lost: the next records would come
    /// too late with it.
    void AppendData(const std::string &suffix, const std::wstring &path) {
        if (records.empty())
            return;
        std::string text;
        for (const Record &record : records)
            text += record + suffix;
        records.clear();
        FileStream file(path, FileStream::WRITE | FileStream::APPEND);
        file.Write(reinterpret_cast<const unsigned char *>(text.data()),
                   static_cast<int>(text.size()));
    }

protected:
    std::vector<Record> records;
};
