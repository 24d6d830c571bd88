#include "printer/KQGeneralInterface.h"

void KQGeneralInterface::ConnectModel(const std::shared_ptr<KQGeneralInterface> &facade,
                                      const std::shared_ptr<GeneralInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->feedLabel, &KQGeneralInterface::feedLabelChanged);
    Follow(facade, model->unloadMaterial, &KQGeneralInterface::unloadMaterialChanged);
    Follow(facade, model->userDensityAdjustment, &KQGeneralInterface::userDensityAdjustmentChanged);
    Follow(facade, model->lifeTimeRasters, &KQGeneralInterface::totalRastersPrintedChanged);
    Follow(facade, model->remoteStartMode, &KQGeneralInterface::plcModeChanged);
    Follow(facade, model->activateCutterUser, &KQGeneralInterface::activateCutterUserChanged);
    Follow(facade, model->disableFeed, &KQGeneralInterface::disableFeedChanged);
    Follow(facade, model->disableUnload, &KQGeneralInterface::disableUnloadChanged);
    Follow(facade, model->disableAutoAlign, &KQGeneralInterface::disableAutoAlignChanged);
    Follow(facade, model->disablePrintTestLabel, &KQGeneralInterface::disablePrintTestLabelChanged);
    Follow(facade, model->testLabelIncompatibleMaterial,
           &KQGeneralInterface::testLabelIncompatibleMaterialChanged);
    Follow(facade, model->userScreenIntensity, &KQGeneralInterface::userScreenIntensityChanged);
    Follow(facade, model->batteryChargePercentage,
           &KQGeneralInterface::batteryChargePercentageChanged);
    Follow(facade, model->batteryACConnected, &KQGeneralInterface::batteryACConnectedChanged);
    Follow(facade, model->batteryCharging, &KQGeneralInterface::batteryChargingChanged);
    Follow(facade, model->batteryShutdown, &KQGeneralInterface::batteryShutdownChanged);
    Follow(facade, model->disableCut, &KQGeneralInterface::disableCutChanged);
    Follow(facade, model->userCutActive, &KQGeneralInterface::cutActiveChanged);
    Follow(facade, model->userFeedActive, &KQGeneralInterface::feedActiveChanged);
    Follow(facade, model->userUnloadActive, &KQGeneralInterface::unloadActiveChanged);
    Follow(facade, model->printerNetworkIdentifier,
           &KQGeneralInterface::printerNetworkIndentifierChanged);
    Follow(facade, model->enterCleaningMode, &KQGeneralInterface::enterCleaningModeChanged);
    Follow(facade, model->exitCleaningMode, &KQGeneralInterface::exitCleaningModeChanged);
    Follow(facade, model->cleaningMode, &KQGeneralInterface::cleaningModeChanged);
    Follow(facade, model->enterCutterRepairMode, &KQGeneralInterface::enterCutterRepairModeChanged);
    Follow(facade, model->exitCutterRepairMode, &KQGeneralInterface::exitCutterRepairModeChanged);
    Follow(facade, model->suppressUsbUnavailableMessage,
           &KQGeneralInterface::suppressUsbUnavailableMessageChanged);
    Follow(facade, model->runSetupWizard, &KQGeneralInterface::runSetupWizardChanged);
    Follow(facade, model->ioBoardLEDIndicator,
           &KQGeneralInterface::externalIOBoardLEDIndicatorChanged);
    Follow(facade, model->showingHomeScreen, &KQGeneralInterface::showingHomeScreenChanged);
    Follow(facade, model->lifeTimeCuts, &KQGeneralInterface::lifetimeCutsChanged);
    Follow(facade, model->jobPrintingComplete, &KQGeneralInterface::printJobCompleteChanged);
    Follow(facade, model->printRegistrationInProgress,
           &KQGeneralInterface::printRegistrationInProgressChanged);
    Follow(facade, model->suspendSystem, &KQGeneralInterface::systemSuspendActivatedChanged);
    Follow(facade, model->lifeTimePrintJobsCount,
           &KQGeneralInterface::lifeTimePrintJobsCountChanged);
    Follow(facade, model->lifetimeLabelsPrinted, &KQGeneralInterface::lifetimeLabelsPrintedChanged);
    Follow(facade, model->lifetimePrintSwathCount,
           &KQGeneralInterface::lifetimeSwathsPrintedChanged);
    Follow(facade, model->lifetimePrintSwathCountWithEarlySync,
           &KQGeneralInterface::lifetimeSwathsPrintedEarlySyncChanged);
    Follow(facade, model->fireOverflowErrorLifetimeCount,
           &KQGeneralInterface::lifetimeFireOverflowErrorChanged);
    Follow(facade, model->lifetimeFeetPrinted, &KQGeneralInterface::lifetimeFeetPrintedChanged);
    Follow(facade, model->lifetimePHLifts, &KQGeneralInterface::lifetimePrintheadLiftsChanged);
    Follow(facade, model->fatalError, &KQGeneralInterface::fatalErrorChanged);
    Follow(facade, model->loadErrorDetector, &KQGeneralInterface::loadErrorDetectorChanged);
    Follow(facade, model->inManufacturingMode, &KQGeneralInterface::inMfgModeChanged);
    Follow(facade, model->autoAlignPrintheads, &KQGeneralInterface::autoAlignPrintheadsChanged);
    Follow(facade, model->autoAlignComplete, &KQGeneralInterface::autoAlignSuccessChanged);
    Follow(facade, model->autoAlignProcessError, &KQGeneralInterface::autoAlignFailureChanged);
    Follow(facade, model->autoAlignUserNotReady, &KQGeneralInterface::autoAlignUserNotReadyChanged);
    Follow(facade, model->jumpToMaintenance, &KQGeneralInterface::jumpToMaintenanceChanged);
    Follow(facade, model->jumpToHomeScreen, &KQGeneralInterface::jumpToHomeScreenChanged);
    Follow(facade, model->lightbarUserDisable, &KQGeneralInterface::lightbarUserDisableChanged);
    Follow(facade, model->cleanPrinthead, &KQGeneralInterface::cleanPrintheadChanged);
    Follow(facade, model->disableCleanPrintheads,
           &KQGeneralInterface::disableCleanPrintheadsChanged);
    Follow(facade, model->cleanPrintheadsSuccessful,
           &KQGeneralInterface::cleanPrintheadsSuccessfulChanged);
    Follow(facade, model->deleteAnalyticsInfo, &KQGeneralInterface::deleteAnalyticsInfoChanged);
    Follow(facade, model->isUsbConnected, &KQGeneralInterface::isUsbConnectedChanged);
    Follow(facade, model->usbMassStorageEnabled, &KQGeneralInterface::usbMassStorageEnabledChanged);
    Follow(facade, model->clearTextAdminPassword, &KQGeneralInterface::adminPasswordChanged);
    Follow(facade, model->adminPasswordEnabled, &KQGeneralInterface::adminPasswordEnabledChanged);
    Follow(facade, model->warrantyStartDate, &KQGeneralInterface::warrantyChanged);
    Follow(facade, model->printerSerialNumber, &KQGeneralInterface::printerSerialNumberChanged);
    Follow(facade, model->productName, &KQGeneralInterface::productNameChanged);
    Follow(facade, model->protectManageFiles, &KQGeneralInterface::protectManageFilesChanged);
    Watch(facade, model->headOpenError, &KQGeneralInterface::nimBitReadInProgressChanged);
    Watch(facade, model->nimbitRead, &KQGeneralInterface::nimBitReadInProgressChanged);
    Watch(facade, model->upgradeInProgress, &KQGeneralInterface::upgradeDetectedChanged);
}

bool KQGeneralInterface::nimBitReadInProgress() const {
    const auto general = model.Get();
    return general && general->NimbitReadInProgress();
}

bool KQGeneralInterface::upgradeDetected() const {
    return Mirror::Read<bool>(model, &GeneralInterface::upgradeInProgress, false);
}

void KQGeneralInterface::setUpgradeDetected(bool detected) {
    Mirror::Write(model, &GeneralInterface::upgradeInProgress, detected);
}

bool KQGeneralInterface::runningOnDesktop() const {
    return !AppSettings::GetInstance()->RunningOnTarget();
}

void KQGeneralInterface::setAdminPassword(const QString &password) {
    if (Mirror::Write(model, &GeneralInterface::clearTextAdminPassword, password))
        Q_EMIT adminPasswordChanged();
}

bool KQGeneralInterface::verifyAdminPassword(const QString &entered) const {
    const auto general = model.Get();
    return general && general->clearTextAdminPassword->GetValue() == entered.toStdString();
}

bool KQGeneralInterface::isAdminPasswordSet() const {
    const auto general = model.Get();
    return general && !general->clearTextAdminPassword->GetValue().empty();
}

void KQGeneralInterface::restartSystem() {
    if (const auto general = model.Get())
        general->RestartSystem();
}

#include "moc_KQGeneralInterface.cpp"
