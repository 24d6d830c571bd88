#include "accessories/KQPrinterAccessoryMode.h"

bool KQPrinterAccessoryMode::playButtonPressed() const {
    const auto accessory = model.Get();
    return accessory && accessory->PlayButtonPressed();
}

uint KQPrinterAccessoryMode::getDefaultBackfeedDelayMS() const {
    return PrinterAccessoryMode::GetDefaultBackfeedDelayMS();
}

bool KQPrinterAccessoryMode::isPostPrintAccessoryInstalled() const {
    const auto accessory = model.Get();
    return accessory && accessory->IsPostPrintAccessoryInstalled();
}

bool KQPrinterAccessoryMode::isPerforatedCutterDetected() const {
    const auto accessory = model.Get();
    return accessory && accessory->endCutterSubType->GetValue() ==
                            PrinterAccessoryMode::CutterTypePerforatedCutter();
}

#include "moc_KQPrinterAccessoryMode.cpp"
