// Reading a record of a print job against parsing nothing but its JSON text. At most 1.5 times as
// long is good.
#include "bench/Timing.h"
#include "engine/JSONPrintJob.h"
#include "engine/JobMetaData.h"
#include "engine/Lz4Text.h"

#include <cstdio>
#include <random>

static constexpr int Samples = 21;
// Bytes in front of the JSON text of a record, which the bare parser has to skip.
static constexpr std::size_t RecordHeader = 20;

// Times many calls as one sample, because a single one is too short for the clock. The factor
// turns milliseconds per sample into microseconds per call: 40 ms for 2000 calls give 20 us.
template <typename Work> static double MedianMicroseconds(int repetitions, Work work) {
    return 1000. / repetitions * MedianMilliseconds(Samples, [&] {
               for (int i = 0; i < repetitions; ++i)
                   work();
           });
}

// Exports the record once and lets both sides read the same bytes. Each call builds and destroys
// its own result, so memory management counts on both sides.
static void Compare(const char *name, JsonImporterExporter &source, int repetitions) {
    std::vector<unsigned char> record;
    source.ExportData(record);
    const auto *text = reinterpret_cast<const char *>(record.data()) + RecordHeader;

    const double bare = MedianMicroseconds(repetitions, [&] {
        rapidjson::Document document;
        document.Parse(text, record.size() - RecordHeader);
    });
    const double ours = MedianMicroseconds(repetitions, [&] {
        JSONPrintJob job;
        // Gets the whole record, header included, unlike the bare parser.
        job.ImportData(record.data(), static_cast<unsigned>(record.size()));
    });
    std::printf("%-12s %8zu bytes  RapidJSON %9.2f us  record %9.2f us  ratio %.2f\n", name,
                record.size(), bare, ours, ours / bare);
}

int main() {
    JsonImporterExporter header;
    for (const char *key : {"JobID", "JobName", "JobCreator", "JobTime", "SubstratePart", "JobType",
                            "JobSource", "PrintSides", "JobClientId", "UserPostPrintOperation"})
        header.UpdateTag(key, "0123456789abcdef0123456789abcdef");
    for (const char *key : {"NumberOfPages", "PrintStyle", "PrintSpeed", "PrintDensity",
                            "NumberOfDocuments", "Copies"})
        header.UpdateTag(key, 6000);
    Compare("job header", header, 2000);

    // Noise packs worst.
    std::vector<unsigned char> bitmap(60'000);
    // The fixed seed gives the same bytes in every run of the program, so results can be compared.
    std::ranges::generate(bitmap, std::mt19937(1));
    auto page = std::make_unique<PrintPage>(0);
    page->AddLayer(PageLayer(Lz4Text::Pack(bitmap)));
    JSONPrintJob job;
    job.AddPrintPage(std::move(page));
    // A page is far larger than a job header, so 50 calls per sample are enough where the header
    // takes 2000.
    Compare("page file", job, 50);
}
