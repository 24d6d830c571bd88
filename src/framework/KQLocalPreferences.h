#pragma once

#include "framework/LocalPreferences.h"
#include "property/Mirror.h"

/// The local preferences and this controller's address for QML.
class KQLocalPreferences : public QObject {
    Q_OBJECT
    KQ_MODEL(KQLocalPreferences, LocalPreferences)
    KQ_WRITABLE(QString, mfgCalDataPath, mfgCalDataPath)
    KQ_WRITABLE(QString, printerIPAddress, printerIPAddress)
    KQ_WRITABLE(QString, mfgLabelLibraryServerIp, mfgLabelLibraryServerIp)
    KQ_WRITABLE(QString, mfgLabelLibraryServerPath, mfgLabelLibraryServerPath)
    KQ_WRITABLE(bool, mfgMode, mfgMode)
    KQ_WRITABLE(bool, emulateSupplies, emulateSupplies)
    KQ_WRITABLE(bool, printerIsUsbConnected, printerIsUSBConnected)
    Q_PROPERTY(QString localIPAddress READ localIPAddress NOTIFY localIPAddressChanged)
    Q_PROPERTY(QString mfgReportStoragePath READ mfgReportStoragePath WRITE setMfgReportStoragePath
                   NOTIFY mfgReportStoragePathChanged)

public:
    KQLocalPreferences(const std::shared_ptr<PropertyManager> &manager, QObject *parent);

    /// The first that isn't 127.0.0.1; may be empty.
    QString localIPAddress() const;
    QString mfgReportStoragePath() const;
    /// Stored with "/" in place of "\".
    void setMfgReportStoragePath(QString value);

signals:
    void localIPAddressChanged();
    void mfgReportStoragePathChanged();
};
