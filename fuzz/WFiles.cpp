/*
 * Reads the input with WFileReader and aborts unless there is one entry for each medium and
 * column: 3 media with 4 columns need 12.
 */
#include "fuzz/InputFile.h"
#include "media/WFileReader.h"

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    const WFileReader reader(InputFile(data, size).Path());
    if (reader.MediaData().size() !=
        std::size_t(reader.MediaCount()) * reader.TotalNumberOfColumns())
        std::abort();
    return 0;
}
