#include "engine/DesignJob.h"

#include "common/FileNames.h"
#include "common/ReplaceFile.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"

#include <QFileDevice>

using namespace PrintEngine;

std::string Printing::NameIn(const std::string &store, const std::string &name) {
    static constexpr std::wstring_view refused = LR"("*:<>?\|)", taken = L"″⁎꞉‹›ʔ⁄¦";
    if (!IsOnVolume(StringOperation::WStringFromUtf8(store), PlatformStrings::Devices::UsbPath))
        return name;
    std::wstring result = StringOperation::WStringFromUtf8(name);
    for (wchar_t &character : result)
        if (const std::size_t place = refused.find(character); place != refused.npos)
            character = taken[place];
    return StringOperation::WStringToUtf8(result);
}

JobMetaDataContainer Printing::DescribeJob(const PrintProcessHandler &process,
                                           const std::string &name, const std::string &store) {
    JobMetaDataContainer data;
    data.JobName = data.DisplayName = NameIn(store, name);
    data.JobTime = TimeUtilities::GetCurrentTimeStampString(1);
    data.JobID = StringOperation::WStringToUtf8(
                     BeginningOf(StringOperation::WStringFromUtf8(data.JobName))) +
                 data.JobTime;
    data.JobType = JobMetaDataContainer::JobTypeStore;
    data.JobPath = store + "/" + data.JobID;
    data.SubstratePart = process.GetMediaName();
    DescribeLabels(process, data);
    return data;
}

void Printing::DescribeLabels(const PrintProcessHandler &process, JobMetaDataContainer &data) {
    data.PagesPerCopy = process.GetNumberOfPages();
    data.Copies = process.GetNumberOfLabelCopies();
    if (data.Copies > 1)
        data.Collate = process.GetIsCollated();
    data.NumberOfPages = data.PagesPerCopy * data.Copies;
    const std::string options = process.GetPrintOptionsAsString();
    // With others, the label at which a print has stopped is another one.
    if (data.PrintOptions != options)
        data.CurrentPage = 0;
    data.PrintOptions = options;
    data.PrintSpeed = process.GetPrintSpeed();
    data.PrintDensity = process.GetPrintEnergy();
}

bool Printing::DrawPage(PrintProcessHandler &process, std::uint32_t page, bool waitsForDisk) {
    process.GenerateMonochromeBitmap(page);
    const auto bitmap = process.GetLastBitmapGeneratedForTextCache();
    const bool isLast = page + 1 == process.GetNumberOfPages();
    if (!bitmap ||
        !process.WriteMonoBitmapToFile(page, PostPrintOperationType::Cut, isLast, waitsForDisk))
        return false;
    WriteThumbnail(bitmap->GetImage(), process.GetJobPath(), page, waitsForDisk);
    return true;
}

void Printing::WriteThumbnail(const QImage &label, const std::string &jobFolder, unsigned page,
                              bool waitsForDisk) {
    static constexpr int Width = 200;
    // The screen may be reading the one from before.
    if (!label.isNull())
        ReplaceFile(
            jobFolder + "/" + std::to_string(page) + ".thumbnail.bmp",
            [&](QFileDevice &file) { return label.scaledToWidth(Width).save(&file, "BMP"); },
            waitsForDisk);
}
