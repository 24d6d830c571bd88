/*
 * Plays the RFID side of printing one label: it finds out from the media flags whether the label
 * has a tag, counts it as good or bad, and writes what the page wants read to one file and a log
 * line to another. ProcessTag drives this: HasTag decides, the lifetime count becomes the tag's
 * number, and ReadMemories turns the page file into a line of names and values. The counters live
 * in the firmware's properties, so no state is kept here.
 */
#include "simulator/RfidLabel.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/RootPath.h"
#include "engine/FileOperation.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/TimeUtilities.h"
#include "simulator/PrinterFiles.h"
#include "simulator/Reactions.h"
#include "simulator/RfidTag.h"

#include <fstream>

using namespace PropertyGroups;
using namespace PropertyNames;

/// "EPC,3034…,Tag Id,E280…" with the memories that the page wants read.
static std::string ReadMemories(const std::string &pageFile, unsigned tag) {
    FileStream file(pageFile, FileStream::READ);
    JSONPrintJob record;
    const std::unique_ptr<PrintPage> page =
        record.ImportData(file) ? record.GetPrintPage() : nullptr;
    std::string line;
    // Without a page the line stays empty, as it does for a page without read operations;
    // ProcessTag then appends nothing to the tag data.
    if (!page)
        return line;
    for (const RfidOperation &operation : page->GetRfidOperations()) {
        if (operation.GetCommand() != RfidCommand::Read)
            continue;
        if (!line.empty())
            line += ',';
        switch (operation.GetLocation()) {
        case RfidLocation::Epc:
            line += "EPC," + EpcOf(tag);
            break;
        case RfidLocation::TagIdentifier:
            line += "Tag Id," + TagIdentifierOf(tag);
            break;
        case RfidLocation::UserMemory:
            line += "User Data," + EmptyTagMemory;
            break;
        case RfidLocation::AccessPassword:
            line += "Access Password," + EmptyTagMemory;
            break;
        case RfidLocation::KillPassword:
            line += "Kill Password," + EmptyTagMemory;
            break;
        }
    }
    return line;
}

bool HasTag(Component &firmware) {
    return firmware.Flag(SubstratePrinterProperties,
                         HasManualLabels(firmware) ? ManualLabelIsRfidMedia : SubstrateIsRfidMedia);
}

void ProcessTag(Component &firmware, const std::string &pageFile) {
    static constexpr int LogNothing = 3;
    if (!HasTag(firmware)) {
        firmware.Increase(RfidEncoderOperations, RfidSessionBadTagsCount);
        firmware.Increase(AnalyticsLifetime, RfidLifetimeBadTagsCount);
        return;
    }
    firmware.Increase(RfidEncoderOperations, RfidSessionGoodTagsCount);
    firmware.Increase(AnalyticsLifetime, RfidLifetimeGoodTagsCount);
    // The count is read after it was increased, so the number belongs to this label: when the
    // count goes from 41 to 42, the EPC ends in 0000002A.
    const auto tag =
        static_cast<unsigned>(firmware.Number(AnalyticsLifetime, RfidLifetimeGoodTagsCount));

    const std::string memories = ReadMemories(pageFile, tag);
    if (!memories.empty())
        std::ofstream(RootPath(std::string("/Store/RfidTagData.csv")), std::ios::app)
            << memories << '\n';

    if (firmware.Number(RfidEncoderOperations, RfidLogMode) == LogNothing)
        return;
    // An output stream creates the log file but not its directory.
    FileOperation::MakeDirectory(FileOperation::GetDirectory(RfidLogPath()));
    std::ofstream(RfidLogPath(), std::ios::app)
        << firmware.Number(RfidEncoderOperations, RfidSessionGoodTagsCount) << ',' << EpcOf(tag)
        << ",0," << TimeUtilities::GetCurrentTimeStampString(2) << ','
        << firmware.Number(RfidEncoderOperations, RfidEncoderPrimaryAntennaNumber) << '\n';
}
