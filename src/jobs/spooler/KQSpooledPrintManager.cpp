#include "jobs/spooler/KQSpooledPrintManager.h"

#include "jobs/queue/DrawLabel.h"

KQSpooledPrintManager::KQSpooledPrintManager(QObject *parent) : QObject(parent) {
    // Requests also come on other threads; labels are drawn on the GUI's.
    connect(this, &KQSpooledPrintManager::updatePageRequestTriggered, this,
            &KQSpooledPrintManager::regeneratePage);
    // The printer tells nothing of a label that the user refuses.
    connect(this, &KQSpooledPrintManager::isAskingChanged, this,
            &KQSpooledPrintManager::enablePrintButton);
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

bool KQSpooledPrintManager::isAsking() const {
    const auto printManager = model.Get();
    return printManager && printManager->IsAsking();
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
    const auto printManager = model.Get();
    const auto job = printManager ? printManager->GetCurrentJobToRegenerate() : nullptr;
    if (job && printManager->IsCurrentPrintStyleOnDemand() &&
        DrawLabel(*job, printManager->nextPage->GetValue()))
        Q_EMIT isJobDynamicChanged();
}

#include "moc_KQSpooledPrintManager.cpp"
