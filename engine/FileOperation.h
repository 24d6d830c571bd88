#pragma once

#include <cstdint>
#include <ctime>
#include <filesystem>
#include <functional>
#include <string>
#include <type_traits>
#include <vector>

/// A path or name as callers hold it: wide or UTF-8 text.
struct FilePath {
    FilePath(const std::string &text) : path(text) {}
    FilePath(const std::wstring &text);
    FilePath(const char *text) : path(text) {}
    FilePath(const wchar_t *text) : FilePath(std::wstring(text)) {}
    FilePath(const std::filesystem::path &path) : path(path) {}

    const std::filesystem::path path;
};

/// Files and folders. Names that are not valid UTF-8 are invisible; lists are sorted by the bytes
/// of the names.
class FileOperation {
public:
    using Names = std::vector<std::wstring>;
    enum ExtensionChoice { AnyExtension };

    static constexpr wchar_t DirSlash = L'/';
    static constexpr wchar_t DirForwardSlash = L'/';

    static bool Exists(const FilePath &path);
    static bool IsDirectory(const FilePath &path);
    /// False for a named pipe, too: whoever opens one waits for good.
    static bool IsFile(const FilePath &path);
    /// 4096 for a folder.
    static std::uint32_t GetFileSize(const FilePath &path);
    /// Local time of the last change.
    static std::tm GetFileTime(const FilePath &path, int kind);
    static bool GetFreeDiskSpaceInBytes(const FilePath &path, std::uint64_t &free,
                                        std::uint64_t &total);
    /// Without the leading "/": the store, the USB volume or the root that holds the path.
    static std::wstring GetMountPoint(const FilePath &path);

    /// Names of all entries, folders too.
    static Names DirectoryListing(const FilePath &folder);
    /// Names of the files with one of these extensions, which have no dot; letter case is ignored.
    static Names DirectoryListing(const FilePath &folder, const Names &extensions);
    static Names DirectoryListing(const FilePath &folder, const std::wstring &extension);
    /// Full paths of the folders in a folder, with option 1 of all below it.
    static Names EnumerateDirectories(const FilePath &folder, int option = 0);
    /// Full paths of everything below a folder.
    static Names GetFullPathRecursiveDirectoryListing(const FilePath &folder);

    /// Makes missing parents too; true when the folder is there afterwards.
    static bool MakeDirectory(const FilePath &path);
    static bool CreateNewDirectoryPath(const FilePath &path) { return MakeDirectory(path); }
    /// Replaces an older file at once, whatever the option.
    static bool CopyFile(const FilePath &source, const FilePath &destination, int option = 1);
    static bool RenameFile(const FilePath &from, const FilePath &to);
    static bool MoveDirectory(const FilePath &from, const FilePath &to);
    static bool DeleteFile(const FilePath &path);
    static bool DeleteDirectory(const FilePath &path, bool withContents,
                                const std::function<void(unsigned)> &progress);
    static bool DeleteDirectoryContents(const FilePath &path, ExtensionChoice extension);

    // What follows takes and gives either form of text.

    /// Keeps a "/" at the end.
    template <typename Text> static Text GetAbsolutePath(const Text &path);
    template <typename Text> static Text GetFileName(const Text &path);
    /// Without a "/" at its end.
    template <typename Text> static Text GetDirectory(const Text &path);
    template <typename Text> static Text GetFileNameWithoutExtension(const Text &name);
    /// Without its dot.
    template <typename Text> static Text GetFileExtension(const Text &name);
    /// The folder alone for an empty name.
    template <typename Text>
    static Text AppendFileName(const Text &folder, const std::type_identity_t<Text> &name);
    /// Ends with exactly one "/".
    template <typename Text> static Text AppendDirSlash(Text path);
};
