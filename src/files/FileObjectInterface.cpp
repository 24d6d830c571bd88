#include "files/FileObjectInterface.h"

#include "files/DeletedFiles.h"

FileObjectInterface::FileObjectInterface(const ModelSetup &setup, std::wstring folder,
                                         const PropertyRow<UInt32Property> &order)
    : FileList(setup.manager, setup.client), folder(std::move(folder)),
      deleteHandler(*setup.threadFactory) {
    sortIndex = Bind(order);
    std::vector<std::wstring> deleted;
    for (const std::wstring &name :
         FileOperation::DirectoryListing(this->folder, DeletedFiles::Extension))
        deleted.push_back(FileOperation::AppendFileName(this->folder, name));
    deleteHandler.AddFiles(deleted);
}

bool FileObjectInterface::DeleteAllowed(const std::wstring &path) const {
    const std::wstring systemDir = SystemDir();
    return !systemDir.empty() && path.find(systemDir) == path.npos;
}

bool FileObjectInterface::DeleteAllowed(std::size_t index) const {
    const auto file = At(index);
    return file && DeleteAllowed(file->path);
}

void FileObjectInterface::SelectAllFiles() {
    for (const auto &file : Shown())
        file->selected = DeleteAllowed(file->path);
}

void FileObjectInterface::MarkFileToDelete(const std::wstring &path) const {
    if (DeleteAllowed(path))
        FileOperation::RenameFile(path, DeletedFiles::NameFor(path, folder));
}

void FileObjectInterface::DeleteFiles() {
    Entries chosen = Shown();
    std::erase_if(chosen, [](const auto &file) { return !file->selected; });
    deleteProgress->SetValue(0);
    std::size_t done = 0;
    for (const auto &file : chosen) {
        MarkFileToDelete(file->path);
        if (!FileOperation::Exists(file->path))
            RemoveFile(file->path);
        deleteProgress->SetValue(
            static_cast<std::uint32_t>(++done * DeleteProgressFinal / chosen.size()));
    }
    deleteProgress->SetValue(DeleteProgressFinal);
}
