/*
 * Sets up the list of logs with its folder and sort order, and makes its entries.
 */
#pragma once

#include "files/FileObjectInterface.h"

/// The logs that the user may read, take along and delete.
class LogFileInterface : public FileObjectInterface {
public:
    explicit LogFileInterface(const ModelSetup &setup)
        : FileObjectInterface(setup, AppSettings::UserLogDir(),
                              Application::AppGeneral::LogFilesSortByIndex) {}

    // Static, so that an entry can be made without adding it to a list. The entry is named after
    // the file, without folder and extension.
    static std::shared_ptr<FileListerFileEntry> LogFile(const std::wstring &path) {
        return std::make_shared<FileListerFileEntry>(
            path, FileOperation::GetFileNameWithoutExtension(FileOperation::GetFileName(path)));
    }
    void AddLogFile(const std::wstring &path) { AddFile(LogFile(path)); }
};
