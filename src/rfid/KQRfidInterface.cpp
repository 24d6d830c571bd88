#include "rfid/KQRfidInterface.h"

#include "rfid/RfidErrorMessageMap.h"

#include <utility>

void KQRfidInterface::rfidSetActiveAntennaNumber(uint antennaNumber) const {
    if (const auto encoder = model.Get())
        encoder->RfidSetActiveAntennaNumber(antennaNumber);
}

void KQRfidInterface::SetMarkBadTagsInfoActive(bool active) {
    if (std::exchange(markBadTagsInfoActive, active) != active)
        emit markBadTagsInfoActiveChanged();
}

void KQRfidInterface::SetTxCalibrationInProgress(bool inProgress) {
    if (std::exchange(txCalibrationInProgress, inProgress) != inProgress)
        emit txCalibrationInProgressChanged();
}

QString KQRfidInterface::getRfidErrorMessage(uint rfidErrorCode) const {
    return QString::fromStdString(rfid_error::GetErrorMessageTranslate(rfidErrorCode));
}

#include "moc_KQRfidInterface.cpp"
