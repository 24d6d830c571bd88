#include "core/PrinterIF.h"

#include "core/sockets/IPAddress.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/TimeUtilities.h"

#include <atomic>

bool PrinterIF::freeMemory(const std::string &path, std::uint64_t &free, std::uint64_t &total) {
    return FileOperation::Exists(path) && FileOperation::GetFreeDiskSpaceInBytes(path, free, total);
}

bool PrinterIF::validIPAddress(const std::string &text) { return IPAddress(text).IsValid(); }

std::wstring PrinterIF::GetCurrentTimeString() {
    // The time alone repeats when the clock is set back.
    static std::atomic<unsigned> counter;
    return TimeUtilities::GetCurrentTimeStampWString(1) + std::to_wstring(++counter);
}

std::unique_ptr<PrintPage> PrinterIF::GetPrintPage(const std::wstring &jobFolder, unsigned page) {
    FileStream file(jobFolder + WidePathSeparator + std::to_wstring(page), FileStream::READ);
    JSONPrintJob job;
    return job.ImportData(file) ? job.GetPrintPage() : nullptr;
}
