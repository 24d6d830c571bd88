#include "engine/PreferenceFile.h"

#include <QTemporaryDir>

#include <algorithm>
#include <fstream>

/// Saving a value keeps the others, and what could not be read lies beside the new file.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    static const QTemporaryDir directory;
    static const std::string path = directory.path().toStdString() + "/preferences.json";
    static const std::string unread = path + ".bad";
    std::filesystem::remove(unread);
    std::ofstream(path, std::ios::binary)
        .write(reinterpret_cast<const char *>(data), static_cast<std::streamsize>(size));

    // Qt drops byte-order marks and halves of characters.
    const bool exact = std::all_of(data, data + size,
                                   [](unsigned char byte) { return byte < 128 && byte != '\\'; });
    std::string before, after, saved;
    const bool known = PreferenceFile(path, path).Load("group", "name", before);
    PreferenceFile(path, {}).Save("group", "other", "new");
    PreferenceFile file(path, {});
    if (exact && (file.Load("group", "name", after) != known || after != before ||
                  !file.Load("group", "other", saved) || saved != "new"))
        std::abort();
    if (std::filesystem::exists(unread) && std::filesystem::file_size(unread) != size)
        std::abort();
    return 0;
}
