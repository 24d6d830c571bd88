/*
 * Fills a job from the metadata in its folder and works out which files belong to a label. File
 * names are built through OriginalPageOf, so a label number must not be put into a path directly.
 * Label size and job size are read late and then kept, with 0 standing for not known yet.
 */
#include "jobs/store/PrintJobInfo.h"

#include "core/PrinterIF.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "jobs/spooler/CopyCollateHelper.h"

std::shared_ptr<PrintJobInfo> PrintJobInfo::Create(const std::wstring &folder) {
    auto job = std::make_shared<PrintJobInfo>(folder);
    job->ReadMetaData(folder);
    return job;
}

bool PrintJobInfo::ReadMetaData(const std::wstring &folder) {
    // Kept whole, because CurrentPage later writes all of it back with just the page changed.
    metaData = JSONJobMetaData::ReadMetaData(folder, creationTime);
    // Comes before jobName is set, which copies the name made here.
    SetName(StringOperation::WStringFromUtf8(metaData.JobName));
    jobName = name;
    mediaPartNumber = metaData.SubstratePart;
    numOfLabels = metaData.NumberOfPages;
    labelSizeX = metaData.LabelSizeX;
    labelSizeY = metaData.LabelSizeY;
    currentPage = metaData.CurrentPage;
    jobType = metaData.JobType;
    jobSource = metaData.JobSource;
    regenerate = metaData.Regenerate;
    disableMediaPartNumberMatch = metaData.DisableSubstratePartMatch;
    hasRfidOperations = metaData.HasRfidOperations;
    return true;
}

void PrintJobInfo::ReadCurrentLabelData() {
    // One value other than 0 is enough to stop, so the page that was read first gives the size for
    // the whole job, also after a move to another page.
    if (labelWidth != 0 || labelHeight != 0)
        return;
    if (const auto page = PrinterIF::GetPrintPage(path, OriginalPageOf(currentPage))) {
        labelWidth = page->GetLabelWidth();
        labelHeight = page->GetLabelHeight();
    }
}

std::uint32_t PrintJobInfo::CalculateJobSize() {
    // A first page of 40,000 bytes and 250 labels give 10,000,000. A result of 0 is not kept as an
    // answer: the next call reads the file again.
    if (size == 0)
        size = FileOperation::GetFileSize(GetPageFilePathName(0)) * numOfLabels;
    return size;
}

void PrintJobInfo::CurrentPage(std::uint32_t page) {
    if (page == currentPage)
        return;
    currentPage = page;
    // Must precede the update, which writes this copy to the folder.
    metaData.CurrentPage = page;
    JSONJobMetaData::UpdateMetaData(path, metaData);
    ReadCurrentLabelData();
}

std::uint32_t PrintJobInfo::OriginalPageOf(std::uint32_t label) const {
    return CopyCollateHelper::GetOriginalPage(
        label, metaData.PagesPerCopy, metaData.Copies, metaData.Collate,
        metaData.PrintSides == JobMetaDataContainer::PrintSidesManualDuplex);
}

std::wstring PrintJobInfo::GetPageFilePathName(std::uint32_t label) const {
    return path + PrinterIF::WidePathSeparator + JobFileSystemStrings::LabelPrefix +
           std::to_wstring(OriginalPageOf(label));
}

std::wstring PrintJobInfo::GetThumbnailPathName(std::uint32_t label) const {
    // A label that shows page 2 gives "2.thumbnail.bmp" in the job's folder. Whether the file
    // exists is not checked.
    return path + PrinterIF::WidePathSeparator + std::to_wstring(OriginalPageOf(label)) +
           ThumbnailFileExtension;
}

bool PrintJobInfo::GetCurrentPageFileExists() const {
    return FileOperation::Exists(GetThumbnailPathName(currentPage));
}
