#include "jobs/spooler/KQSpooledPrintManager.h"

#include "engine/PrintProcessHandler.h"
#include "jobs/store/DesignFile.h"

KQSpooledPrintManager::KQSpooledPrintManager(QObject *parent) : QObject(parent) {
    // Requests also come on other threads; labels are drawn on the GUI's.
    connect(this, &KQSpooledPrintManager::updatePageRequestTriggered, this,
            &KQSpooledPrintManager::regeneratePage);
}

void KQSpooledPrintManager::print(uint pageNumber) {
    setDisablePrintButton(true);
    if (const auto printManager = model.Get())
        printManager->Print(pageNumber);
}

void KQSpooledPrintManager::printAll(uint fromPageNumber) {
    if (const auto printManager = model.Get())
        printManager->PrintAll(fromPageNumber);
}

void KQSpooledPrintManager::cancelJob(uint index) {
    if (const auto printManager = model.Get())
        printManager->CancelJob(index);
}

void KQSpooledPrintManager::setDisablePrintButton(bool disable) {
    if (isPrintButtonDisabled.exchange(disable) != disable)
        Q_EMIT disablePrintButtonChanged();
}

bool KQSpooledPrintManager::rotatePage() const {
    const auto printManager = model.Get();
    return printManager && Features::GetInstance()->Exists(FeatureNames::corvanMediaSupport) &&
           !printManager->rotatePage->GetValue();
}

void KQSpooledPrintManager::tellRotation() {
    const auto printManager = model.Get();
    if (printManager && !printManager->mediaIsInvalid->GetValue())
        Q_EMIT rotatePageChanged();
}

void KQSpooledPrintManager::tellEndOfProcessing(bool isProcessing) {
    if (!isProcessing)
        Q_EMIT refreshPrintAppView();
}

bool KQSpooledPrintManager::isCurrentJobDynamic() const {
    const auto printManager = model.Get();
    return printManager && printManager->GetCurrentJobToRegenerate() &&
           printManager->IsCurrentPrintStyleOnDemand();
}

void KQSpooledPrintManager::regeneratePage() {
    using namespace PrintEngine::Printing;
    const auto printManager = model.Get();
    const auto job = printManager ? printManager->GetCurrentJobToRegenerate() : nullptr;
    const std::wstring design = job ? DesignFileOf(*job) : std::wstring();
    if (design.empty() || !printManager->IsCurrentPrintStyleOnDemand())
        return;
    {
        const auto handler = PrintProcessHandler::GetInstance();
        const std::lock_guard lock(handler->inUse);
        handler->OpenDesign(design);
        handler->RefreshDesignData();
        handler->ResetDirectDrawFromDesign();
        handler->GeneratePageMap();
        handler->SetJobPath(job->GetPathName());
        handler->SetupForPrintJob({});
        const std::uint32_t page = printManager->nextPage->GetValue();
        handler->GenerateMonochromeBitmap(page);
        handler->WriteMonoBitmapToFile(page, {}, page + 1 == handler->GetNumberOfPages());
    }
    Q_EMIT isJobDynamicChanged();
}

#include "moc_KQSpooledPrintManager.cpp"
