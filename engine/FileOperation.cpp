#include "engine/FileOperation.h"

#include "common/ReplaceFile.h"
#include "common/RootPath.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"

#include <QFile>
#include <QStringList>

#include <dirent.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <limits>

namespace fs = std::filesystem;

FilePath::FilePath(const std::wstring &text) : path(StringOperation::WStringToUtf8(text)) {}

bool FileOperation::Exists(const FilePath &path) {
    std::error_code error;
    return fs::exists(path.path, error);
}

bool FileOperation::IsDirectory(const FilePath &path) {
    std::error_code error;
    return fs::is_directory(path.path, error);
}

bool FileOperation::IsFile(const FilePath &path) {
    std::error_code error;
    return fs::is_regular_file(path.path, error);
}

std::uint32_t FileOperation::GetFileSize(const FilePath &path) {
    if (IsDirectory(path))
        return 4096;
    std::error_code error;
    const std::uintmax_t size = fs::file_size(path.path, error);
    return error ? 0 : std::min<std::uintmax_t>(size, std::numeric_limits<std::uint32_t>::max());
}

std::tm FileOperation::GetFileTime(const FilePath &path, int) {
    struct stat status = {};
    std::tm time{};
    if (stat(path.path.c_str(), &status) == 0)
        localtime_r(&status.st_mtime, &time);
    return time;
}

bool FileOperation::GetFreeDiskSpaceInBytes(const FilePath &path, std::uint64_t &free,
                                            std::uint64_t &total) {
    std::error_code error;
    const fs::space_info space = fs::space(path.path, error);
    if (error)
        return false;
    free = space.available;
    total = space.capacity;
    return true;
}

static bool LiesIn(const fs::path &path, const fs::path &folder) {
    return std::ranges::mismatch(folder, path).in1 == folder.end();
}

std::wstring FileOperation::GetMountPoint(const FilePath &path) {
    const fs::path &usb = PlatformStrings::Devices::UsbRootPath;
    std::string volume = RootPrefix();
    if (LiesIn(path.path, usb) && path.path != usb)
        volume = usb / *std::next(path.path.begin(), std::distance(usb.begin(), usb.end()));
    else if (LiesIn(path.path, PlatformStrings::FilePaths::Store))
        volume = PlatformStrings::FilePaths::Store;
    return StringOperation::WStringFromUtf8(volume.erase(0, 1));
}

/// The names of all entries, in order. A store of jobs has thousands, and a path takes its time.
static std::vector<std::string> EntryNames(const FilePath &folder) {
    const std::unique_ptr<DIR, int (*)(DIR *)> directory(opendir(folder.path.c_str()), closedir);
    std::vector<std::string> names;
    while (const dirent *entry = directory ? readdir(directory.get()) : nullptr)
        if (const std::string_view name = entry->d_name;
            name != "." && name != ".." && QUtf8StringView(name).isValidUtf8())
            names.emplace_back(name);
    std::ranges::sort(names);
    return names;
}

FileOperation::Names FileOperation::DirectoryListing(const FilePath &folder) {
    const std::vector<std::string> entries = EntryNames(folder);
    Names names(entries.size());
    std::ranges::transform(entries, names.begin(), StringOperation::WStringFromUtf8);
    return names;
}

FileOperation::Names FileOperation::DirectoryListing(const FilePath &folder,
                                                     const Names &extensions) {
    QStringList wanted;
    for (const std::wstring &extension : extensions)
        wanted.append(QString::fromStdWString(extension));
    Names names;
    for (const std::string &name : EntryNames(folder))
        if (wanted.contains(QString::fromStdString(GetFileExtension(name)), Qt::CaseInsensitive) &&
            IsFile(folder.path / name))
            names.push_back(StringOperation::WStringFromUtf8(name));
    return names;
}

FileOperation::Names FileOperation::DirectoryListing(const FilePath &folder,
                                                     const std::wstring &extension) {
    return DirectoryListing(folder, Names{extension});
}

enum Wanted { Everything, Folders };

/// A damaged folder ends its own list, and no other. A link to a folder is none: from a stick it
/// may lead to all that the printer holds.
static void AddPaths(const fs::path &folder, Wanted wanted, bool withSubFolders,
                     std::vector<fs::path> &paths) {
    std::error_code error;
    fs::directory_iterator entry(folder, error);
    for (; entry != fs::directory_iterator(); entry.increment(error)) {
        std::error_code unknown;
        const bool isFolder = entry->is_directory(unknown) && !entry->is_symlink(unknown);
        if ((wanted == Folders && !isFolder) ||
            !QUtf8StringView(entry->path().native()).isValidUtf8())
            continue;
        paths.push_back(entry->path());
        if (withSubFolders && isFolder)
            AddPaths(entry->path(), wanted, true, paths);
    }
}

/// Full paths, in order.
static FileOperation::Names PathsIn(const FilePath &folder, Wanted wanted, bool withSubFolders) {
    std::vector<fs::path> paths;
    AddPaths(folder.path, wanted, withSubFolders, paths);
    std::ranges::sort(paths);
    FileOperation::Names names;
    for (const fs::path &path : paths)
        names.push_back(StringOperation::WStringFromUtf8(path.native()));
    return names;
}

FileOperation::Names FileOperation::EnumerateDirectories(const FilePath &folder, int option) {
    return PathsIn(folder, Folders, option == 1);
}

FileOperation::Names FileOperation::GetFullPathRecursiveDirectoryListing(const FilePath &folder) {
    return PathsIn(folder, Everything, true);
}

bool FileOperation::MakeDirectory(const FilePath &path) {
    std::error_code error;
    fs::create_directories(path.path, error);
    return IsDirectory(path);
}

bool FileOperation::CopyFile(const FilePath &source, const FilePath &destination, int) {
    return ReplaceFile(destination.path, [&](QFileDevice &file) {
        // Many sticks keep none, and some refuse them.
        file.setPermissions(QFile(source.path).permissions());
        return WriteCopy(file, source.path);
    });
}

bool FileOperation::RenameFile(const FilePath &from, const FilePath &to) {
    std::error_code error;
    fs::rename(from.path, to.path, error);
    return !error;
}

bool FileOperation::MoveDirectory(const FilePath &from, const FilePath &to) {
    return RenameFile(from, to);
}

bool FileOperation::DeleteFile(const FilePath &path) { return unlink(path.path.c_str()) == 0; }

bool FileOperation::DeleteDirectory(const FilePath &path, bool withContents,
                                    const std::function<void(unsigned)> &) {
    if (!IsDirectory(path))
        return false;
    // With a slash behind it, a link would be the folder that it leads to.
    const fs::path folder = path.path.has_filename() ? path.path : path.path.parent_path();
    std::error_code error;
    if (withContents)
        fs::remove_all(folder, error);
    else
        fs::remove(folder, error);
    return !error;
}

bool FileOperation::DeleteDirectoryContents(const FilePath &path, ExtensionChoice) {
    std::error_code error;
    fs::directory_iterator entry(path.path, error);
    bool deleted = !error;
    for (; entry != fs::directory_iterator(); entry.increment(error)) {
        std::error_code failure;
        fs::remove_all(entry->path(), failure);
        deleted = deleted && !failure;
    }
    return deleted && !error;
}

template <typename Text> Text FileOperation::GetAbsolutePath(const Text &path) {
    std::error_code error;
    const fs::path absolute = fs::absolute(FilePath(path).path, error);
    if constexpr (std::is_same_v<Text, std::wstring>)
        return StringOperation::WStringFromUtf8(absolute.native());
    else
        return absolute.native();
}

template <typename Text> Text FileOperation::GetFileName(const Text &path) {
    return path.substr(path.rfind('/') + 1);
}

template <typename Text> Text FileOperation::GetDirectory(const Text &path) {
    const auto end = path.rfind('/');
    return end == path.npos ? Text() : path.substr(0, end);
}

/// Where the last dot of the last name stands, or the end.
template <typename Text> static auto ExtensionStart(const Text &name) {
    const auto dot = name.rfind('.');
    return dot == name.npos || name.find('/', dot) != name.npos ? name.size() : dot;
}

template <typename Text> Text FileOperation::GetFileNameWithoutExtension(const Text &name) {
    return name.substr(0, ExtensionStart(name));
}

template <typename Text> Text FileOperation::GetFileExtension(const Text &name) {
    return name.substr(std::min(ExtensionStart(name) + 1, name.size()));
}

template <typename Text>
Text FileOperation::AppendFileName(const Text &folder, const std::type_identity_t<Text> &name) {
    if (folder.empty() || name.empty())
        return folder + name;
    return AppendDirSlash(folder) + name.substr(std::min(name.find_first_not_of('/'), name.size()));
}

template <typename Text> Text FileOperation::AppendDirSlash(Text path) {
    path.erase(path.find_last_not_of('/') + 1);
    path.push_back('/');
    return path;
}

#define FOR_TEXT(Text)                                                                             \
    template Text FileOperation::GetAbsolutePath(const Text &);                                    \
    template Text FileOperation::GetFileName(const Text &);                                        \
    template Text FileOperation::GetDirectory(const Text &);                                       \
    template Text FileOperation::GetFileNameWithoutExtension(const Text &);                        \
    template Text FileOperation::GetFileExtension(const Text &);                                   \
    template Text FileOperation::AppendFileName(const Text &, const std::type_identity_t<Text> &); \
    template Text FileOperation::AppendDirSlash(Text);
FOR_TEXT(std::string)
FOR_TEXT(std::wstring)
