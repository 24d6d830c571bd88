#pragma once

#include "files/KQFileManagerItems.h"
#include "files/LogFileInterface.h"

#include <QVariantList>

/// The log of the RFID encoder for QML.
class KQLogs : public KQFileManagerItems {
    Q_OBJECT
    KQ_MODEL(KQLogs, LogFileInterface)

public:
    explicit KQLogs(QObject *parent = nullptr);

    /// A table: the widest text of each column, then the rows. All are texts with commas.
    Q_INVOKABLE QVariantList getLogData() const;
    /// Copies the log to the USB volume.
    Q_INVOKABLE bool exportLogData() const;

public Q_SLOTS:
    void refresh();
};
