/*
 * Loads the input with WJJsonReader; the file stays open until Reload has returned.
 */
#include "fuzz/InputFile.h"
#include "media/WJJsonReader.h"

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    WJJsonReader(InputFile(data, size).Path(), WJJsonReader::Everything).Reload();
    return 0;
}
