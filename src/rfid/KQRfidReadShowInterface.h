#pragma once

#include "property/Mirror.h"
#include "rfid/RfidReadShowInterface.h"

/// The reading of many tags for QML.
class KQRfidReadShowInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQRfidReadShowInterface, RfidReadShowInterface)
    KQ_MIRROR(uint, readAndShowNumLabels, numLabels)
    KQ_MIRROR(bool, readAndShowEPC, epc)
    KQ_MIRROR(bool, readAndShowTagId, tagId)
    KQ_MIRROR(bool, readAndShowUser, user)
    KQ_MIRROR(bool, readAndShowAccessPwd, accessPwd)
    KQ_MIRROR(bool, readAndShowKillPwd, killPwd)
    KQ_MIRROR(bool, rfidReadAndShowInProgress, inProgress)
    KQ_MIRROR(uint, readAndShowNumOfRecords, numOfRecords)
    KQ_MIRROR(bool, hasPendingJob, hasProcessingJob)
    KQ_MIRROR(bool, printJobInError, printJobError)
    KQ_COMMAND(cancelPrintJob, CancelPrintJob)
    KQ_COMMAND(resetOriginalPrintStyle, ResetOriginalPrintStyle)

public:
    using QObject::QObject;

    /// A line for each field, such as "EPC: 3034…". Empty when there is no such record.
    Q_INVOKABLE QString getReadAndShowRecord(uint index) const;
    /// The same in English.
    Q_INVOKABLE QString getReadAndShowRecordRaw(uint index) const;

private:
    QString Record(uint index, QString (*translate)(const char *)) const;
};
