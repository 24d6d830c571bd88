#pragma once

#include "files/FileObjectInterface.h"
#include "files/KQFileList.h"
#include "property/Mirror.h"

/// The rows of a list of the user's files on the printer.
class KQFileObject : public KQFileRows {
    Q_OBJECT

public:
    KQFileObject(const ModelRef<FileObjectInterface> &model, KQFileList *facade)
        : KQFileRows(facade), model(model) {}

    /// Files of the system can't be deleted.
    bool locked(int i) override {
        const auto list = model.Get();
        return list && i >= 0 && static_cast<std::size_t>(i) < list->NumFiles() &&
               !list->DeleteAllowed(static_cast<std::size_t>(i));
    }
    uint numSelectableItems() const {
        const auto list = model.Get();
        return list ? static_cast<uint>(std::ranges::count_if(
                          list->Shown(),
                          [&](const auto &file) { return list->DeleteAllowed(file->path); }))
                    : 0;
    }

private:
    const ModelRef<FileObjectInterface> &model;
};
