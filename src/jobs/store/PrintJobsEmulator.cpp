#include "jobs/store/PrintJobsEmulator.h"

#include "engine/StringOperation.h"

struct DummyJob {
    const wchar_t *name;
    const char *mediaPartNumber;
    std::uint32_t labels;
    std::uint32_t ageFactor;
};

static constexpr DummyJob dummyJobs[] = {
    {L"Sandbox print", "LABEL-4X6", 345, 987},
    {L"Talvo java script", "LABEL-4X6", 2, 123},
    {L"Build process template", "LABEL-3X2", 10000, 456},
    {L"Team project config", "LABEL-2X1", 23, 290},
    {L"Embedded software job name is truncated since the name is really really long", "LABEL-2X1",
     10, 659},
    {L"Auto print", "LABEL-4X4", 84, 878},
    {L"Tools print", "LABEL-4X6", 1, 367},
    {L"BSP print job", "LABEL-3X2", 198, 514},
    {L"DC_TWX_K", "LABEL-2X4", 999, 742},
    {L"Core code", "LABEL-4X6", 79, 301},
    {L"Inserted job", "LABEL-6X4", 28, 863},
};

/// Different for each job, and the same at each start.
static std::time_t AgeOf(const DummyJob &dummy) {
    static constexpr std::uint32_t HalfAYear = 180 * 24 * 60 * 60;
    return dummy.labels * dummy.ageFactor * dummy.ageFactor % (HalfAYear + 1);
}

std::vector<std::shared_ptr<PrintJobInfo>> PrintJobsEmulator::GetDummyListOfJobs() const {
    const std::wstring folder = StringOperation::WStringFromUtf8(pathToJobs->GetValue());
    std::vector<std::shared_ptr<PrintJobInfo>> jobs;
    for (const DummyJob &dummy : dummyJobs) {
        const auto job =
            std::make_shared<PrintJobInfo>(folder + L"/jobName" + std::to_wstring(jobs.size()));
        job->SetName(dummy.name);
        job->mediaPartNumber = dummy.mediaPartNumber;
        job->numOfLabels = dummy.labels;
        job->labelSizeX = 1050;
        job->labelSizeY = 2100;
        const std::time_t created = std::time(nullptr) - AgeOf(dummy);
        localtime_r(&created, &job->creationTime);
        jobs.push_back(job);
    }
    return jobs;
}
