#pragma once

#include "core/ModelRows.h"
#include "core/platform/FileDeleteHandler.h"
#include "files/FileList.h"
#include "properties/Application.h"

/// The user's files of one kind on the printer. Deleted ones only get another name, and go for good
/// at the next start.
class FileObjectInterface : public FileList {
public:
    static constexpr std::uint16_t DeleteProgressFinal = 100;

    FileObjectInterface(const ModelSetup &setup, std::wstring folder,
                        const PropertyRow<UInt32Property> &order);

    /// Percent.
    Bound<UInt32Property> deleteProgress = Bind(Application::AppGeneral::FilesDeleteProgress);

    const std::wstring &GetFileDirectory() const { return folder; }
    /// What lies there belongs to the system and stays.
    virtual std::wstring SystemDir() const { return AppSettings::SystemDir(); }
    virtual bool DeleteAllowed(const std::wstring &path) const;
    /// The same for a file of the view; false outside it.
    virtual bool DeleteAllowed(std::size_t index) const;

    /// Chooses all that may be deleted.
    void SelectAllFiles();
    void MarkFileToDelete(const std::wstring &path) const;
    /// Deletes the chosen files of the view. What can't be deleted stays on the list.
    void DeleteFiles();

private:
    const std::wstring folder;
    FileDeleteHandler deleteHandler;
};
