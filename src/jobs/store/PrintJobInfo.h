#pragma once

#include "engine/JobMetaDataContainer.h"
#include "files/FileListerFileEntry.h"

#include <memory>

/// A print job as the system keeps it: a folder with metadata, pages and their pictures. What may
/// change after Create is atomic.
class PrintJobInfo : public FileListerFileEntry {
public:
    static inline const std::wstring BitmapFileExtension = L".bmp"; ///< of a page's picture
    static inline const std::wstring ThumbnailFileExtension = L".thumbnail.bmp";
    static inline const std::wstring UDFFileExtension = L".TWXP"; ///< of a job's design

    /// Made with defaults where there is no readable metadata.
    static std::shared_ptr<PrintJobInfo> Create(const std::wstring &folder);
    explicit PrintJobInfo(const std::wstring &folder) { path = folder; }
    virtual ~PrintJobInfo() = default;

    /// Fills labelWidth and labelHeight once.
    virtual void ReadCurrentLabelData();
    /// Bytes, estimated from the first page; 0 while that can't be read.
    virtual std::uint32_t CalculateJobSize();
    virtual bool ReadMetaData(const std::wstring &folder);

    std::uint32_t CurrentPage() const { return currentPage; }
    /// Moves to the page and keeps that in the job's folder.
    void CurrentPage(std::uint32_t page);
    /// The same without keeping it.
    void SetCurrentPage(std::uint32_t page) { currentPage = page; }

    const std::string &GetJobType() const { return jobType; }
    const std::string &GetJobSource() const { return jobSource; }
    const std::wstring &GetPathName() const { return path; }
    bool HasRfidOperations() const { return hasRfidOperations; }

    /// The page that a label shows, both counted from 0. Copies share the files of their page.
    std::uint32_t OriginalPageOf(std::uint32_t label) const;
    std::wstring GetPageFilePathName(std::uint32_t label) const;
    std::wstring GetThumbnailPathName(std::uint32_t label) const;
    /// Whether there is a picture of the current page.
    bool GetCurrentPageFileExists() const;

    /// The design that a print manager has loaded for the job.
    std::shared_ptr<void> GetDesignHandle() const { return designHandle; }
    void SetDesignHandle(std::shared_ptr<void> design) { designHandle = std::move(design); }

    std::string mediaPartNumber;
    std::uint32_t numOfLabels = 0;
    std::uint32_t labelSizeX = 0; ///< dots
    std::uint32_t labelSizeY = 0;
    CopyableAtomic<std::uint32_t> labelWidth = 0; ///< mils
    CopyableAtomic<std::uint32_t> labelHeight = 0;
    std::wstring jobName; ///< names the job's design
    bool regenerate = false;
    CopyableAtomic<bool> external = false; ///< lies on a USB volume
    std::wstring folderOnStick; ///< that a single file lies in; empty for the stick's own
    bool disableMediaPartNumberMatch = false;
    bool hasRfidOperations = false;
    bool printsOnce = false; ///< was made for one print and ends with it
    std::string jobSource;
    CopyableAtomic<std::uint32_t> currentPage = 0; ///< prints next
    JobMetaDataContainer metaData;
    std::string jobType;

private:
    CopyableAtomic<std::shared_ptr<void>> designHandle;
};
