#pragma once

#include <QObject>

/// Sends a finished print file to the printer as it is, past the job store and the queue.
class KQPrintHelper : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    /// Waits until the printer has the whole file, and tells whether it got that far.
    Q_INVOKABLE bool printFile(const QString &fileName) const;
};
