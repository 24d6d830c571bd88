/*
 * Builds the jobs that the printer starts with and two fixed pages, from designs written as JSON.
 * MakeSampleJobs hands each sample to Make, which saves the design as a received file, turns it
 * into a job folder in the store and finally opens the file that marks the transfer as done.
 * MakeFixedPages goes another way: MakePage draws a design with the shared Painter and keeps the
 * page file under a fixed name. A failure is logged, and the remaining jobs or pages are still
 * tried.
 */
#include "simulator/SampleJobs.h"

#include "engine/FileStream.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/PlatformStrings.h"
#include "engine/StringOperation.h"
#include "simulator/DesignPainter.h"
#include "simulator/Log.h"
#include "simulator/PrinterFiles.h"

namespace {
struct Sample {
    std::string file; ///< its extension tells what it is
    std::string design;
    // Goes into the design's print options before the design is saved, so the job is made with it.
    unsigned copies = 1;
};
} // namespace

/// Twelve labels to wrap around cables, three side by side: each repeats the typed text and counts.
static std::string CableWrap() {
    std::string labels;
    for (int number = 1; number <= 12; ++number) {
        std::string items;
        // Three rows at different heights, each with an example text at the left and the number at
        // the right. The left text belongs to prompt 1, so the typed cable name replaces it; the
        // number has no prompt.
        for (const std::string y : {"0.05", "0.3", "0.55"})
            items.append(R"({"Type":"Text","X":0.08,"Y":)")
                .append(y)
                .append(R"(,"Font":"Noto Sans","Points":10,"Text":"W12","Prompt":1},
                {"Type":"Text","X":0.75,"Y":)")
                .append(y)
                .append(R"(,"Font":"Noto Sans","Points":10,"Text":")")
                .append(std::to_string(number))
                .append("\"},");
        // Each item was added with a comma behind it, and JSON allows none before the closing
        // bracket. The same goes for the labels below.
        items.pop_back();
        labels.append("{\"Items\":[").append(items).append("]},");
    }
    labels.pop_back();
    return R"({"Header":{"MediaName":"WRAP-1X1.5"},
        "Part":{"Width":1,"Height":1.5,"WebWidth":3.4,"ColumnsPerSheet":3,
        "HorizontalGap":100,"VerticalGap":0.125},
        "Prompts":[{"Text":"Cable","Type":"text"}],"Labels":[)" +
           labels + "]}";
}

// Prompt numbers in the items count from 1 in the order of the Prompts list: in the product, 2 is
// the EAN, which fills both the barcode and the digits below it, and 3 is the size. A number at
// the end of an entry is its copies.
static const Sample samples[] = {
    {"Part K-2048.TWX", R"({"Header":{"MediaName":"LABEL-3X2"},"Part":{"Width":3,"Height":2},
        "Labels":[{"Items":[
            {"Type":"Barcode","X":0.2,"Y":0.3,"Width":1.3,"Height":1.3,"Symbology":"QR Code",
             "Text":"K-2048"},
            {"Type":"Text","X":1.7,"Y":0.3,"Font":"Noto Sans","Points":8,"Text":"PN"},
            {"Type":"Text","X":1.7,"Y":0.5,"Font":"Noto Sans","Points":16,"Text":"K-2048"},
            {"Type":"Text","X":1.7,"Y":1.0,"Font":"Noto Sans","Points":8,"Text":"Lot"},
            {"Type":"Text","X":1.7,"Y":1.2,"Font":"Noto Sans","Points":16,"Text":"26-118"}]}]})"},
    {"Handle with care.TWX",
     R"({"Header":{"MediaName":"LABEL-4X6"},"Part":{"Width":4,"Height":6},
        "Labels":[{"Items":[
            {"Type":"Text","X":0.4,"Y":1.8,"Font":"Noto Sans","Points":48,"Text":"HANDLE"},
            {"Type":"Text","X":0.4,"Y":2.8,"Font":"Noto Sans","Points":48,"Text":"WITH"},
            {"Type":"Text","X":0.4,"Y":3.8,"Font":"Noto Sans","Points":48,"Text":"CARE"}]}]})",
     5},
    {"Address.TWK", R"({"Header":{"MediaName":"LABEL-4X6"},
        "Part":{"Width":6,"Height":4,"WebWidth":4,"IsLandscape":true},
        "Prompts":[{"Text":"Name","Type":"text"},{"Text":"Street","Type":"text"},
            {"Text":"Town","Type":"text"}],
        "Labels":[{"Items":[
            {"Type":"Text","X":0.4,"Y":0.3,"Font":"Noto Sans","Points":12,"Text":"To"},
            {"Type":"Text","X":0.4,"Y":0.8,"Font":"Noto Sans","Points":32,"Text":"Miller & Sons",
             "Prompt":1},
            {"Type":"Text","X":0.4,"Y":1.7,"Font":"Noto Sans","Points":26,
             "Text":"12 Harbour Road","Prompt":2},
            {"Type":"Text","X":0.4,"Y":2.5,"Font":"Noto Sans","Points":26,"Text":"Bristol",
             "Prompt":3}]}]})"},
    {"Cable wrap.TWK", CableWrap()},
    {"Product.TWK", R"({"Header":{"MediaName":"LABEL-4X6"},
        "Part":{"Width":4,"Height":6,"WebWidth":4},
        "Prompts":[{"Text":"Article","Type":"text"},{"Text":"EAN","Type":"barcode"},
            {"Text":"Size","Type":"picklist","Choices":["S","M","L","XL"]}],
        "AsksForCopies":true,
        "Labels":[{"Items":[
            {"Type":"Text","X":0.3,"Y":0.5,"Font":"Noto Sans","Points":26,"Text":"Work glove",
             "Prompt":1},
            {"Type":"Text","X":0.3,"Y":1.6,"Font":"Noto Sans","Points":16,"Text":"Size"},
            {"Type":"Text","X":1.3,"Y":1.2,"Font":"Noto Sans","Points":48,"Text":"L","Prompt":3},
            {"Type":"Barcode","X":0.3,"Y":3.0,"Width":3.4,"Height":1.6,"Symbology":"EAN-13",
             "Text":"4006381333931","Prompt":2},
            {"Type":"Text","X":0.9,"Y":4.8,"Font":"Noto Sans","Points":16,
             "Text":"4006381333931","Prompt":2}]}]})"},
    {"Sheet steel 2 mm.PRN",
     R"({"Header":{"MediaName":"LABEL-4X6"},"Part":{"Width":4,"Height":6},
        "Labels":[{"Items":[
            {"Type":"Text","X":0.3,"Y":0.4,"Font":"Noto Sans","Points":18,"Text":"PALLET"},
            {"Type":"Text","X":2.2,"Y":0.2,"Font":"Noto Sans","Points":40,"Text":"B 12"},
            {"Type":"Text","X":0.3,"Y":1.4,"Font":"Noto Sans","Points":26,
             "Text":"Sheet steel 2 mm"},
            {"Type":"Text","X":0.3,"Y":2.0,"Font":"Noto Sans","Points":16,
             "Text":"40 pieces   620 kg"},
            {"Type":"Barcode","X":0.3,"Y":2.8,"Width":3.4,"Height":1.4,"Symbology":"Code 128",
             "Text":"0 0386 4711 2204 9"}]}]})",
     40},
};

// False when the design cannot be saved, loaded or made into a job, or when the final file cannot
// be opened. MakeDesignJob is called only once the saved file has loaded without error.
static bool Make(const Sample &sample, const std::string &store) {
    using PrintEngine::UDF::Design;
    const std::shared_ptr<Design> design = Design::Parse(sample.design);
    const std::string file = ReceivedPath(sample.file);
    design->options.SetPrintCopies(sample.copies);
    if (!FileOperation::MakeDirectory(FileOperation::GetDirectory(file)) || !design->Save(file) ||
        LoadDesign(file) != PrintEngine::UDF::OpenErrorTypes::None)
        return false;
    const std::string folder = MakeDesignJob(file, store);
    // Deleted before the result is checked, so the received file goes whether or not a job came
    // out.
    FileOperation::DeleteFile(file);
    if (folder.empty())
        return false;
    if (sample.file.ends_with(".PRN")) {
        // A stream brings each of its labels and has no design any more.
        JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
        data.JobSource = JobMetaDataContainer::TWXSourceName;
        // All pages now count as one copy: with 40 pages, PagesPerCopy becomes 40 and Copies 1.
        data.PagesPerCopy = data.NumberOfPages;
        data.Copies = 1;
        JSONJobMetaData::WriteMetaData(folder, data);
        // Page 0 is the source, so copying starts at 1: 40 pages need the copies 1 to 39, each
        // with its thumbnail. Inside the loop, file is the suffix and hides the path of the
        // received file.
        for (std::uint32_t page = 1; page < data.NumberOfPages; ++page)
            for (const char *file : {"", ".thumbnail.bmp"})
                FileOperation::CopyFile(folder + "/0" + file,
                                        folder + "/" + std::to_string(page) + file);
        FileOperation::DeleteFile(folder + "/" + data.JobName + ".TWXP");
    }
    // Comes last so that the mark does not appear in a folder whose pages and metadata are still
    // being changed.
    return FileStream(StringOperation::WStringFromUtf8(folder) +
                          JobFileSystemStrings::TransferDonePathName,
                      FileStream::WRITE)
        .Good();
}

void MakeSampleJobs(const std::string &store) {
    for (const Sample &sample : samples)
        if (!Make(sample, store))
            Log("cannot make the job " + sample.file);
}

/// Labels that are no job's, as the program's installation brings them.
static bool MakePage(const std::string &name, const std::string &design) {
    const std::string folder = StringOperation::WStringToUtf8(PlatformStrings::FilePaths::AppBin);
    // The painter keeps its state between these calls, so their order counts: design, page map,
    // folder, bitmap, file. The page is written as the file 0 and renamed at once, because the
    // next fixed page is written under the same name.
    Painter().SetDesign(PrintEngine::UDF::Design::Parse(design));
    Painter().GeneratePageMap();
    Painter().SetJobPath(folder);
    Painter().GenerateMonochromeBitmap(0);
    return Painter().WriteMonoBitmapToFile(0, PostPrintOperationType::Cut, true) &&
           FileOperation::RenameFile(folder + "/0", folder + "/" + name);
}

void MakeFixedPages() {
    for (const auto &[name, items] :
         {std::pair{"TestPrintPage", R"({"Type":"Text","X":0.3,"Y":0.3,"Font":"Noto Sans",
             "Points":26,"Text":"Test 0123456789"})"},
          std::pair{"ApplyOnlyPage", ""}})
        if (!MakePage(name, std::string(R"({"Part":{"Width":4,"Height":2},"Labels":[{"Items":[)") +
                                items + "]}]}"))
            Log(std::string("cannot make the page ") + name);
}
