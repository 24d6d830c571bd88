/*
 * Lets QML store and verify calibration values through a model that may be absent, and keeps the
 * list of failed tests for bindings. Storing a value leaves that list untouched; a verification or
 * a write to the property replaces it.
 */
#pragma once

#include "calibration/CalibrationValuesStore.h"
#include "property/Mirror.h"

#include <thread>

/// The record of manufacturing for QML.
class KQCalibrationValuesStore : public QObject {
    Q_OBJECT
    KQ_MODEL(KQCalibrationValuesStore, CalibrationValuesStore)
    Q_PROPERTY(
        QStringList testFailures READ testFailures WRITE SetTestFailures NOTIFY testFailuresChanged)

public:
    using QObject::QObject;

    QStringList testFailures() const { return failures; }
    void SetTestFailures(const QStringList &newFailures) {
        if (failures == newFailures)
            return;
        failures = newFailures;
        Q_EMIT testFailuresChanged();
    }

    // Holds up the calling thread for the whole second, even without a store.
    Q_INVOKABLE void storeCalibrationValue(int property, const QString &testName) {
        // The printer still reports what the test has changed.
        std::this_thread::sleep_for(std::chrono::seconds(1));
        if (const auto store = model.Get())
            store->StoreCalibrationValue(property, testName.toStdString());
    }
    Q_INVOKABLE void verifyCalibrationValues() {
        const auto store = model.Get();
        if (!store)
            return;
        // Signals even when the list is the same as before, unlike the setter. Without a store the
        // former list stays.
        failures = store->VerifyCalibrationValues();
        Q_EMIT testFailuresChanged();
    }

Q_SIGNALS:
    void testFailuresChanged();

private:
    QStringList failures;
};
