/*
 * Writes the input to MetaData.json in a temporary folder that all runs share, and has
 * ReadMetaData read it from there.
 */
#include "engine/JobMetaData.h"

#include <QTemporaryDir>

#include <fstream>

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    static const QTemporaryDir directory;
    static const std::string folder = directory.path().toStdString();
    std::ofstream(folder + "/MetaData.json", std::ios::binary)
        .write(reinterpret_cast<const char *>(data), static_cast<std::streamsize>(size));
    JSONJobMetaData::ReadMetaData(folder);
    return 0;
}
