#pragma once

#include "files/FileListerFilesContainer.h"
#include "property/PrinterModel.h"

/// A list of files in the order that the user chose for them.
class FileList : public FileListerFilesContainer<FileListerFileEntry>, public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<UInt32Property> sortIndex; ///< a FileListerFileEntry::SortBy; bound by the derived class

    /// What a scan found, in order and in one step; see Replace.
    void Show(const Entries &before, Entries found) {
        Sort(found, FileListerFileEntry::CompareFunction(sortIndex->GetValue()));
        Replace(before, std::move(found));
    }
};
