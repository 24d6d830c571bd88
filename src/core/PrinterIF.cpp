#include "core/PrinterIF.h"

#include "Names.h"
#include "core/sockets/IPAddress.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/TimeUtilities.h"
#include "property/PropertyBinder.h"

#include <atomic>

static constexpr unsigned CutTypeDefault = 0;

bool PrinterIF::freeMemory(const std::string &path, std::uint64_t &free, std::uint64_t &total) {
    return FileOperation::Exists(path) && FileOperation::GetFreeDiskSpaceInBytes(path, free, total);
}

bool PrinterIF::validIPAddress(const std::string &text) { return IPAddress(text).IsValid(); }

std::wstring PrinterIF::GetCurrentTimeString() {
    // The time alone repeats when the clock is set back.
    static std::atomic<unsigned> counter;
    return TimeUtilities::GetCurrentTimeStampWString(1) + std::to_wstring(++counter);
}

static std::shared_ptr<UInt32Property> CutSetting(const std::shared_ptr<PropertyManager> &manager,
                                                  const std::string &name, unsigned defaultValue) {
    std::shared_ptr<UInt32Property> property;
    OwnProperties(manager, PropertyGroups::PrintOperations)
        .Share(property, name, defaultValue, Registration::Archived);
    return property;
}

std::shared_ptr<UInt32Property>
PrinterIF::GetCutAfterSetShear(const std::shared_ptr<PropertyManager> &manager) {
    return CutSetting(manager, PropertyNames::CutAfterSetIntervalPages,
                      GetCutAfterSetDefaultValueShear());
}

std::shared_ptr<UInt32Property>
PrinterIF::GetCutAfterSetPerforated(const std::shared_ptr<PropertyManager> &manager) {
    return CutSetting(manager, PropertyNames::CutAfterSetIntervalPagesPerforated,
                      GetCutAfterSetDefaultValuePerforated());
}

std::shared_ptr<UInt32Property>
PrinterIF::GetEndOfJobCutType(const std::shared_ptr<PropertyManager> &manager) {
    return CutSetting(manager, AppPropertyNames::EndOfJobCutType, CutTypeDefault);
}

std::shared_ptr<UInt32Property>
PrinterIF::GetCutAfterSetCutType(const std::shared_ptr<PropertyManager> &manager) {
    return CutSetting(manager, AppPropertyNames::CutAfterSetCutType, CutTypeDefault);
}

std::unique_ptr<PrintPage> PrinterIF::GetPrintPage(const std::wstring &jobFolder, unsigned page) {
    FileStream file(jobFolder + WidePathSeparator + std::to_wstring(page), FileStream::READ);
    JSONPrintJob job;
    return job.ImportData(file) ? job.GetPrintPage() : nullptr;
}
