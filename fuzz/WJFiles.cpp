#include "fuzz/InputFile.h"
#include "models/WJJsonReader.h"

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    WJJsonReader(InputFile(data, size).Path(), WJJsonReader::Everything).Reload();
    return 0;
}
