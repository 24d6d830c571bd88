// 10,000 stored jobs: the list of them against reading and parsing the same files one after
// another (at most 1, aim 0.7), a search in it against a frame of 16 ms (1; 0.3), and its memory
// against its texts (5; 3).
#include "bench/Timing.h"
#include "engine/FileOperation.h"
#include "engine/JobMetaData.h"
#include "jobs/store/StoredPrintJobsManager.h"
#include "support/TestApplication.h"

#include <QTemporaryDir>
#include <rapidjson/document.h>

#include <cstdio>
#include <fcntl.h>
#include <malloc.h>
#include <unistd.h>

static constexpr int Jobs = 10'000, Samples = 9;
static constexpr double Frame = 16;

// Makes one job folder and returns its path. The job is marked as completely transferred last,
// when its metadata is written.
static std::string MakeJob(const std::string &store, int number) {
    JobMetaDataContainer data;
    // 7919 shares no factor with 10,000, so every number from 0 to 9999 occurs once, but not in
    // the order of the IDs: job 1 gets 7919, job 2 gets 15,838 % 10,000 = 5838.
    data.JobName = data.DisplayName = "Shipping label " + std::to_string(number * 7919 % Jobs);
    // Adding 10,000 keeps the end at five digits, so each ID has 27 + 5 = 32 characters.
    data.JobID = "0123456789abcdef0123456789a" + std::to_string(10'000 + number);
    data.JobTime = "20230704120000";
    data.JobSource = JobMetaDataContainer::TWXSourceName;
    data.SubstratePart = "LABEL-4X6";
    data.NumberOfPages = 12;
    std::string folder = store + "/" + data.JobID;
    FileOperation::MakeDirectory(folder);
    JSONJobMetaData::WriteMetaData(folder, data);
    StoredPrintJobsManager::SetTransferComplete(StringOperation::WStringFromUtf8(folder));
    return folder;
}

/// Gives the number of bytes read.
static std::size_t ParseAll(const std::vector<std::string> &files) {
    std::size_t bytes = 0;
    // One buffer serves all files. A single read fills it, so a file has to fit into 64 KiB.
    std::vector<char> text(64 << 10);
    for (const std::string &path : files) {
        const int file = open(path.c_str(), O_RDONLY);
        const auto size = static_cast<std::size_t>(read(file, text.data(), text.size()));
        close(file);
        rapidjson::Document document;
        document.Parse(text.data(), size);
        bytes += size;
    }
    return bytes;
}

// Counts what malloc has handed out and not got back, so blocks that the heap merely keeps for
// reuse are not charged to the list.
static std::size_t UsedMemory() { return mallinfo2().uordblks; }

int main() {
    const QTemporaryDir folder;
    const std::string store = folder.path().toStdString();
    std::vector<std::string> files(Jobs);
    for (int i = 0; i < Jobs; ++i)
        files[i] = MakeJob(store, i) + "/MetaData.json";

    PrintJobListerFiles list(TestApplication::MakeManager(), nullptr);
    // Besides giving the size of the texts, this brings the files into the page cache before
    // anything is timed.
    const std::size_t texts = ParseAll(files);
    const std::size_t before = UsedMemory();
    const auto scan = [&] {
        list.Show(list.All(), JobStoreScan::FindJobs(StringOperation::WStringFromUtf8(store)));
    };
    scan();
    // Taken after a single scan, so that the repeated ones below have no part in it.
    const std::size_t memory = UsedMemory() - before;

    const double bare = MedianMilliseconds(Samples, [&] { ParseAll(files); });
    const double ours = MedianMilliseconds(Samples, scan);
    std::printf("list    RapidJSON %7.1f ms  ours %7.1f ms  ratio %.2f\n", bare, ours, ours / bare);

    // Searches the list that the last timed scan left. Ignoring case, 111 job names contain this
    // text: those with 99, 990 to 999 and 9900 to 9999.
    const double search = MedianMilliseconds(Samples, [&] {
        list.SearchFiles(std::wstring(L"LABEL 99"));
        list.UseSearchResults(true);
    });
    std::printf("search  frame     %7.1f ms  ours %7.1f ms  ratio %.2f\n", Frame, search,
                search / Frame);
    std::printf("memory  texts     %7.1f MB  ours %7.1f MB  ratio %.2f\n",
                static_cast<double>(texts) / 1e6, static_cast<double>(memory) / 1e6,
                static_cast<double>(memory) / static_cast<double>(texts));
}
