/*
 * Builds tar archives from fuzzer input, unpacks them with TarExtract and aborts when something
 * outside the target folder has changed. Every three bytes become one entry, whose name and link
 * may lead out of that folder. A file in the folder outside is the witness: its content,
 * permissions and links are compared after the run, as is its folder's time. All runs share one
 * temporary folder, so each begins by emptying the target.
 */
#include "core/platform/TarOperations.h"

#include <QTemporaryDir>

#include <cstring>
#include <filesystem>
#include <fstream>
#include <iterator>

namespace fs = std::filesystem;

static constexpr std::size_t BlockSize = 512;
static const QTemporaryDir directory;
// The order of these definitions matters, since each path is built from the one before.
static const fs::path root = directory.path().toStdString();
static const fs::path target = root / "target", outside = root / "outside";

static std::string Read(const fs::path &path) {
    std::ifstream file(path);
    return {std::istreambuf_iterator<char>(file), {}};
}

/// A file, folder, link or anything else that an archive can hold. Two bytes choose its name and
/// what it links to, one its kind.
static std::string MakeEntry(const unsigned char *choice) {
    static const std::string parts[] = {"a", "b", "..", "../outside", "outside", root, outside, ""};
    // Repeated kinds come up more often: '0', a regular file, has 5 of the 23 places.
    static constexpr char kinds[] = "0000012334567xgKLDMNSVX";
    const auto path = [](unsigned char byte) {
        // Byte 162 gives "../outside/file": 162 % 8 is 2, 162 / 8 % 8 is 4, and bit 128 is set.
        return parts[byte % 8] + "/" + parts[byte / 8 % 8] + (byte & 128 ? "/file" : "");
    };
    const std::string name = path(choice[0]), link = path(choice[1]);
    // The array's size includes the terminating null, which must not be chosen.
    const char kind = kinds[choice[2] % (sizeof kinds - 1)];
    const bool attributes = std::strchr("xgX", kind), content = std::strchr("07KLxgX", kind);

    std::string entry((content ? 2 : 1) * BlockSize, '\0');
    const auto put = [&entry](std::size_t place, const std::string &text) {
        entry.replace(place, text.size(), text);
    };
    put(0, name);
    // 6777 adds the set-user-ID and set-group-ID bits to full permissions, 0 grants none.
    put(100, choice[2] & 128 ? "0000000" : "0006777");
    // Sizes are octal: 1000 is 512, the one block of content.
    put(124, content ? "00000001000" : "00000000000");
    // The checksum counts its own field as eight spaces, so they must be in place before the sum
    // is taken.
    put(148, "        ");
    entry[156] = kind;
    put(157, link);
    put(257, "ustar  ");
    // The record's length counts itself: two digits, " path=" and the newline add 9 to the link,
    // so "a/b" gives 12.
    if (attributes)
        put(BlockSize, std::to_string(link.size() + 9) + " path=" + link + "\n");
    else if (content)
        put(BlockSize, link);
    unsigned sum = 0;
    for (std::size_t i = 0; i < BlockSize; ++i)
        sum += static_cast<unsigned char>(entry[i]);
    // Six digits suffice, as 512 bytes of 255 add up to octal 377000. The null follows them, and
    // the eighth byte stays a space.
    std::snprintf(entry.data() + 148, 7, "%06o", sum);
    return entry;
}

/// Whatever an archive holds, nothing changes but the folder that it is unpacked into.
extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    fs::remove_all(target);
    fs::create_directory(target);
    fs::create_directory(outside);
    std::ofstream(outside / "file") << "old";
    // Taken once the witness file exists, because creating it changes the folder's time.
    const auto time = fs::last_write_time(outside);
    const auto permissions = fs::status(outside / "file").permissions();
    {
        // The scope closes the archive, so that all of it is written before it is unpacked.
        std::ofstream archive(root / "archive");
        // One or two bytes left at the end are ignored: 7 bytes make two entries.
        for (std::size_t place = 0; place + 3 <= size; place += 3)
            archive << MakeEntry(data + place);
        // Two blocks of zeros mark the end of a tar archive.
        archive << std::string(2 * BlockSize, '\0');
    }

    const bool unpacked = TarOperations::TarExtract(root / "archive", target, 5000);
    // The root may hold just the target, the outside folder and the archive. A second hard link
    // would mean that an entry reached the witness file, and a failed extraction has to leave the
    // target empty.
    if (Read(outside / "file") != "old" || fs::last_write_time(outside) != time ||
        fs::status(outside / "file").permissions() != permissions ||
        fs::hard_link_count(outside / "file") != 1 ||
        std::distance(fs::directory_iterator(root), {}) != 3 ||
        (!unpacked && !fs::is_empty(target)))
        std::abort();
    return 0;
}
