#include "core/platform/TarOperations.h"

#include "engine/FileOperation.h"
#include "engine/OSAbstractions.h"

#include <QDeadlineTimer>

#include <mutex>
#include <sstream>

namespace fs = std::filesystem;

/// Gives what the program has listed.
static std::optional<std::string>
RunTar(const std::string &archive, std::vector<std::string> options, const QDeadlineTimer &end) {
    std::string names;
    int exitCode = -1;
    options.insert(options.begin(),
                   {"tar", "-f", archive, "-v", "--force-local", "--quoting-style=escape"});
    const auto runner = GetOSAbstractionsFactory()->GetProcessRunner();
    const int result = runner->Run("tar", options, exitCode,
                                   static_cast<unsigned>(end.remainingTime()), {}, &names);
    return result == 0 && exitCode == 0 ? std::optional(names) : std::nullopt;
}

/// Whether half of the free space stays free.
static bool Fits(const std::string &archive, const std::string &folder, const QDeadlineTimer &end) {
    const auto names = RunTar(archive, {"-t", "--numeric-owner"}, end);
    std::error_code error;
    const std::uintmax_t most = fs::space(folder, error).available / 2;
    if (!names || error)
        return false;
    std::istringstream list(*names);
    std::uintmax_t size = 0, ofEntry = 0;
    for (std::string mode, owner, rest; size <= most && list >> mode >> owner >> ofEntry;
         std::getline(list, rest))
        size += std::min(ofEntry, most + 1);
    return size <= most && list.eof();
}

static bool Unpack(const std::string &archive, const std::string &folder,
                   const QDeadlineTimer &end) {
    const auto names =
        RunTar(archive, {"-x", "-C", folder, "--no-same-owner", "--no-same-permissions"}, end);
    // It unpacks absolute names below the folder and only lists them as they were.
    return names && !names->starts_with('/') && names->find("\n/") == names->npos;
}

/// Lists what lies below the folder, folders before what they hold. False when there is more than
/// files and folders.
static bool List(const fs::path &folder, std::vector<fs::path> &paths) {
    const auto unlock = [](const fs::path &locked) {
        fs::permissions(locked, fs::perms::owner_all, fs::perm_options::add);
    };
    bool plain = true;
    // An archive may lock its folders, also the one that it is unpacked into.
    unlock(folder);
    for (const fs::directory_entry &entry : fs::recursive_directory_iterator(folder)) {
        if (const fs::file_type type = entry.symlink_status().type();
            type == fs::file_type::directory)
            unlock(entry.path());
        else if (type != fs::file_type::regular || entry.hard_link_count() > 1)
            plain = false;
        paths.push_back(entry.path());
    }
    return plain;
}

static void Remove(const fs::path &folder) {
    std::error_code ignored;
    try {
        std::vector<fs::path> unlocked;
        if (!fs::is_symlink(folder))
            List(folder, unlocked);
    } catch (const fs::filesystem_error &) {
        // What is left then stays locked, and removing it tells.
    }
    fs::remove_all(folder, ignored);
}

static void Move(const std::vector<fs::path> &paths, const fs::path &from, const fs::path &to) {
    for (const fs::path &path : paths) {
        const fs::path target = to / path.lexically_relative(from);
        if (fs::is_directory(path)) {
            // What is unpacked lies in the folder, not where a link in it leads.
            if (fs::is_symlink(target))
                fs::remove(target);
            fs::create_directory(target);
        } else {
            fs::rename(path, target);
        }
    }
}

bool TarOperations::TarExtract(const std::string &archive, const std::string &destination,
                               unsigned milliseconds) {
    if (!FileOperation::MakeDirectory(destination) || !FileOperation::Exists(archive))
        return false;
    // One name for all, so that the next archive removes what a killed program has left.
    static std::mutex mutex;
    const std::lock_guard lock(mutex);
    const std::string folder = destination + "/.unpacked";
    Remove(folder);
    std::error_code error;
    if (!fs::create_directory(folder, error))
        return false;
    const QDeadlineTimer end(milliseconds);
    bool extracted = Fits(archive, destination, end) && Unpack(archive, folder, end);
    try {
        std::vector<fs::path> paths;
        extracted = List(folder, paths) && extracted;
        if (extracted)
            Move(paths, folder, destination);
    } catch (const fs::filesystem_error &) {
        extracted = false;
    }
    Remove(folder);
    return extracted;
}
