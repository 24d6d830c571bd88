#pragma once

#include "engine/FileStream.h"
#include "engine/JobMetaDataContainer.h"

#include <memory>

/// A job that came as one file: a header record and a record for each page.
class JobStream {
public:
    /// Empty when the file is no such stream.
    static std::unique_ptr<JobStream> Open(const std::string &file);

    bool IsForStore() const { return data.JobType == JobMetaDataContainer::JobTypeStore; }

    /// Begins the job's folder there. False when that is impossible, or the job is there already.
    bool Begin(const std::string &parent);
    /// Takes over one page, or completes the folder behind the last one. False once there is
    /// nothing left to do; a damaged stream leaves nothing behind.
    bool Continue();

private:
    explicit JobStream(const std::string &path);
    /// Deletes what there is of the job and logs why. Always false.
    bool GiveUp(const std::string &reason) const;
    /// The file that tells that a folder is complete.
    std::wstring Marker() const;

    FileStream file;
    JobMetaDataContainer data;
    std::uint32_t pages = 0, page = 0;
};
