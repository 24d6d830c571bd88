#include "engine/FileStream.h"
#include "engine/JobMetaData.h"
#include "fuzz/InputFile.h"

/// A header and its pages, read as an import does.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    const InputFile input(data, size);
    FileStream stream(input.Path(), FileStream::READ);
    JsonImporterExporter record;
    if (record.ImportData(stream))
        JSONJobMetaData(record).GetMetaData();
    std::vector<unsigned char> written;
    while (record.ImportData(stream))
        record.ExportData(written);
    return 0;
}
