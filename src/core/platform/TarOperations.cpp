#include "core/platform/TarOperations.h"

#include "engine/FileOperation.h"
#include "engine/OSAbstractions.h"

#include <QTemporaryDir>

namespace fs = std::filesystem;

static bool Unpack(const std::string &archive, const std::string &folder, unsigned milliseconds) {
    std::string names;
    int exitCode = -1;
    const auto runner = GetOSAbstractionsFactory()->GetProcessRunner();
    const int result =
        runner->Run("tar",
                    {"tar", "-x", "-f", archive, "-C", folder, "-v", "--force-local",
                     "--quoting-style=escape", "--no-same-owner", "--no-same-permissions"},
                    exitCode, milliseconds, {}, &names);
    // It unpacks absolute names below the folder and only lists them as they were.
    return result == 0 && exitCode == 0 && !names.starts_with('/') &&
           names.find("\n/") == names.npos;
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

static void Move(const std::vector<fs::path> &paths, const fs::path &from, const fs::path &to) {
    for (const fs::path &path : paths) {
        const fs::path target = to / path.lexically_relative(from);
        if (fs::is_directory(path))
            fs::create_directory(target);
        else
            fs::rename(path, target);
    }
}

bool TarOperations::TarExtract(const std::string &archive, const std::string &destination,
                               unsigned milliseconds) {
    if (!FileOperation::MakeDirectory(destination) || !FileOperation::Exists(archive))
        return false;
    const QTemporaryDir unpacked(QString::fromStdString(destination) + "/.unpacked-XXXXXX");
    const std::string folder = unpacked.path().toStdString();
    if (!unpacked.isValid())
        return false;
    bool extracted = Unpack(archive, folder, milliseconds);
    try {
        std::vector<fs::path> paths;
        extracted = List(folder, paths) && extracted;
        if (extracted)
            Move(paths, folder, destination);
    } catch (const fs::filesystem_error &) {
        extracted = false;
    }
    // Qt would leave names that are not UTF-8.
    std::error_code ignored;
    fs::remove_all(folder, ignored);
    return extracted;
}
