#pragma once

#include "engine/FileOperation.h"
#include "engine/JobMetaDataContainer.h"
#include "engine/JsonImporterExporter.h"

/// The metadata of a print job: read from the header of its stream, kept as a file in its folder.
class JSONJobMetaData {
public:
    explicit JSONJobMetaData(JsonImporterExporter &header);
    JobMetaDataContainer GetMetaData() const { return data; }

    /// Defaults where there is no readable file.
    static JobMetaDataContainer ReadMetaData(const FilePath &folder);
    /// Tells also when the file was written, in local time.
    static JobMetaDataContainer ReadMetaData(const FilePath &folder, std::tm &written);
    /// Replaces the file in one step, since the printer service reads it at any time.
    static bool WriteMetaData(const FilePath &folder, const JobMetaDataContainer &data,
                              bool waitsForDisk = true);
    /// The same for data that were read before; the file keeps its time, at which the job came. One
    /// that cannot be read stays: the data are defaults.
    static bool UpdateMetaData(const FilePath &folder, const JobMetaDataContainer &data);

private:
    const JobMetaDataContainer data;
};
