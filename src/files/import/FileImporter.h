#pragma once

#include "core/platform/TaskQueue.h"
#include "files/import/ImportFileDetails.h"
#include "property/NumberProperty.h"
#include "property/ReadOnlyAggregateBoolProperty.h"

#include <QByteArray>

#include <vector>

/// Copies files in the background, one after the other, and runs what follows on each copy. It is
/// made with TaskQueue::Hold.
class FileImporter {
public:
    /// "anyImport" is true while one of its importers works.
    FileImporter(std::shared_ptr<UInt32Property> percentDone,
                 std::shared_ptr<BoolProperty> inProgress,
                 std::shared_ptr<BoolProperty> importError,
                 std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport);
    virtual ~FileImporter() = default;

    /// Nothing while another import runs.
    void ImportFiles(std::vector<ImportFileDetails> files);

protected:
    /// False when a file or its step failed; the files after it are left out.
    virtual bool ImportAll(const std::vector<ImportFileDetails> &files);
    /// Copies one file of the list. An older copy stays when that fails.
    virtual bool ImportFile(const ImportFileDetails &file);
    virtual void SetComplete();
    /// So many more bytes of the list are imported. Any thread may tell.
    void Advance(std::uint64_t bytes);

    const std::shared_ptr<UInt32Property> percentDone;
    const std::shared_ptr<BoolProperty> inProgress;
    const std::shared_ptr<BoolProperty> importError;

private:
    /// Gives the file piece by piece to the function. False when that is false, or when the file is
    /// no longer as long as it was.
    bool Read(const ImportFileDetails &file, const std::function<bool(const QByteArray &)> &write);
    /// To its destination, where an older file stays until the copy is whole.
    bool CopyFile(const ImportFileDetails &file);
    /// To the printer itself, which stores the job.
    bool SendJob(const ImportFileDetails &file);

    const std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport;
    std::uint64_t totalBytes = 0; ///< of the list
    std::atomic<std::uint64_t> importedBytes = 0;

public:
    TaskQueue tasks{3};
};
