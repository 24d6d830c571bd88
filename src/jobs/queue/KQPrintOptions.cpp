#include "jobs/queue/KQPrintOptions.h"

#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"

using namespace PrintEngine::Printing;

void KQPrintOptions::refreshAllPrintOptions() {
    {
        const auto handler = PrintProcessHandler::GetInstance();
        const std::lock_guard lock(handler->inUse);
        options = handler->GetPrintOptions();
    }
    // The pages read the other three when they open.
    Q_EMIT printCopiesChanged();
    Q_EMIT isCollatedChanged();
    Q_EMIT useRangeChanged();
    Q_EMIT isMirrorPrintChanged();
    Q_EMIT isReversePrintChanged();
    Q_EMIT printRangeChanged();
    Q_EMIT isLockPrintCopiesChanged();
    Q_EMIT isLockPrintSortingChanged();
    Q_EMIT isLockPageLayoutChanged();
}

bool KQPrintOptions::isRangeValid(const QString &range) const {
    PrintJobOptions tried;
    tried.SetPrintRange(range.toStdString());
    return !tried.GetPrintRanges().empty();
}

void KQPrintOptions::updatePrintOptions() {
    options.SetWasResetFromPrinter(true);
    const auto handler = PrintProcessHandler::GetInstance();
    const std::lock_guard lock(handler->inUse);
    handler->SetPrintOptions(options);
    handler->GeneratePageMap();
}

bool KQPrintOptions::savePrintOptions(const QString &designPath) {
    const std::string file = designPath.toStdString();
    const std::string folder = file.substr(0, file.rfind('/') + 1);
    JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
    const auto handler = PrintProcessHandler::GetInstance();
    const std::lock_guard lock(handler->inUse);
    // Another design may have been opened meanwhile.
    if (!handler->IsOpen(file)) {
        handler->OpenDesign(file);
        handler->SetPrintOptions(options);
        handler->GeneratePageMap();
    }
    if (!handler->IsOpen(file))
        return false;
    DescribeLabels(*handler, data);
    // A locked stick need not take what it has already.
    const auto stored = PrintEngine::UDF::Design::Load(file);
    const bool isInDesign =
        (stored && stored->options.ToString() == handler->GetPrintOptions().ToString()) ||
        handler->UpdateDesignHeader();
    if (!isInDesign || !JSONJobMetaData::UpdateMetaData(folder, data))
        return false;
    handler->ResetWasSetFromPrinter();
    return true;
}
