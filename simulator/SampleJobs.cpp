#include "simulator/SampleJobs.h"

#include "engine/FileStream.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/JobMetaData.h"
#include "engine/StringOperation.h"
#include "simulator/DesignJob.h"
#include "simulator/Log.h"
#include "simulator/PrinterFiles.h"

namespace {
struct Sample {
    std::string file; ///< its extension tells what it is
    std::string design;
    unsigned copies = 1;
};
} // namespace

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
    {"Delivery note.TWK", R"({"Header":{"MediaName":"LABEL-4X6"},"Part":{"Width":4,"Height":6},
        "Prompts":[{"Text":"Customer","Type":"text"},{"Text":"Order number","Type":"barcode"}],
        "AsksForCopies":true,
        "Labels":[{"Items":[
            {"Type":"Text","X":0.3,"Y":0.3,"Font":"Noto Sans","Points":12,"Text":"To"},
            {"Type":"Text","X":0.3,"Y":0.6,"Font":"Noto Sans","Points":26,"Text":"Miller & Sons",
             "Prompt":1},
            {"Type":"Barcode","X":0.3,"Y":1.6,"Width":3.4,"Height":1.2,"Symbology":"Code 128",
             "Text":"4711-0386","Prompt":2},
            {"Type":"Text","X":0.3,"Y":3.0,"Font":"Noto Sans","Points":18,"Text":"4711-0386",
             "Prompt":2}]}]})"},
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

static bool Make(const Sample &sample, const std::string &store) {
    using PrintEngine::UDF::Design;
    const std::shared_ptr<Design> design = Design::Parse(sample.design);
    const std::string file = ReceivedPath(sample.file);
    design->options.SetPrintCopies(sample.copies);
    if (!FileOperation::MakeDirectory(FileOperation::GetDirectory(file)) || !design->Save(file))
        return false;
    const std::string folder = MakeDesignJob(file, store);
    FileOperation::DeleteFile(file);
    if (folder.empty())
        return false;
    if (sample.file.ends_with(".PRN")) {
        // A stream is complete and has no design any more.
        JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
        data.JobSource = JobMetaDataContainer::TWXSourceName;
        JSONJobMetaData::WriteMetaData(folder, data);
        FileOperation::DeleteFile(folder + "/" + data.JobName + ".TWXP");
    }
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
