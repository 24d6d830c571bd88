#pragma once

#include "accessories/PeelAccessorySetup.h"
#include "property/Mirror.h"

#include <atomic>

/// The set-up of a peel module or a rewinder, for QML.
class KQPeelAccessorySetup : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPeelAccessorySetup, PeelAccessorySetup)
    KQ_MIRROR(uint, peelInitState, state)
    KQ_MIRROR(bool, performPeelSetupWalkthrough, performWalkthrough)
    KQ_MIRROR(bool, suppressAccessoryNotAttachedError, suppressAccessoryNotAttachedError)
    KQ_MIRROR(bool, dontShowPeelSetupWalkthough, dontShowWalkthrough)
    KQ_MIRROR(bool, allowPeelSetupInMfgMode, allowPeelSetupInMfgMode)
    KQ_MIRROR(bool, peelSetupSelectionDone, selectionDone)
    KQ_MIRROR(bool, labelFeedInProgress, labelFeedInProgress)
    KQ_MIRROR(bool, printJobError, printJobError)
    KQ_MIRROR(uint, accessoryPreparingState, preparingState)
    KQ_MIRROR(uint, peelSetupFeedNumLabels, peelSetupFeedNumLabels)
    KQ_MIRROR(bool, manualLabelReadyForPrinting, readyForHaldenPrinting)
    KQ_MIRROR(bool, manualLabelReadyForOnBoarding, readyForHaldenOnBoarding)
    KQ_MIRROR(bool, readyForRibbonDetection, readyForRibbonDetection)
    KQ_MIRROR(bool, peelAccessoryWalkthroughStepsDone, walkthroughStepsDone)
    KQ_MIRROR(bool, settingsTriggeredPeelOperationModeChange, settingsTriggeredModeChange)
    KQ_MIRROR(bool, peelAccessoryDeviceInitialized, peelAccessoryDeviceInitialized)
    Q_PROPERTY(bool printerAtErrorState READ GetPrinterAtErrState NOTIFY printerAtErrorStateChanged)
    // An error that is shown already does not count.
    KQ_WATCH(displayedErrorSeverity, TakeSeverity)
    KQ_COMMAND(feedLabelToPeelPath, FeedLabelToPeelPath)
    KQ_COMMAND(feedLabelForThreaded, FeedLabelForThreaded)
    KQ_COMMAND(resetFeedLabelLengthMils, ResetFeedLabelLengthMils)
    KQ_COMMAND(setAccessoryPrepareState_Done, SetAccessoryPrepareState_Done)
    KQ_COMMAND(setAccessoryPrepareState_ReadyForPrepare, SetAccessoryPrepareState_ReadyForPrepare)
    KQ_COMMAND(setAccessoryPrepareState_ReadyForPrint, SetAccessoryPrepareState_ReadyForPrint)
    KQ_COMMAND(resetPeelInitState, ResetPeelInitState)

public:
    using QObject::QObject;

    bool GetPrinterAtErrState() const { return isPrinterAtError; }
    void SetPrinterAtErrState(bool isAtError) {
        if (isPrinterAtError.exchange(isAtError) != isAtError)
            Q_EMIT printerAtErrorStateChanged();
    }

    Q_INVOKABLE void suppressPeelSetupWalkthrough(bool suppress);
    Q_INVOKABLE bool isPeelAccessoryDetected() const;
    Q_INVOKABLE bool doErrorsBlockPeelAccessorySetup() const;
    Q_INVOKABLE uint getAccessoryPrepareState() const { return accessoryPreparingState(); }

    Q_INVOKABLE uint stateWaitingPeelPathSetup() const { return PeelSetup::WaitingPeelPath; }
    Q_INVOKABLE uint stateWaitingPeelInitialization() const {
        return PeelSetup::WaitingPeelInitialization;
    }
    Q_INVOKABLE uint stateWaitingInternalRewindSetup() const { return PeelSetup::WaitingRewind; }
    Q_INVOKABLE uint stateWaitingInternalRewindInitialization() const {
        return PeelSetup::WaitingRewindInitialization;
    }
    Q_INVOKABLE uint stateReady() const { return PeelSetup::Ready; }
    Q_INVOKABLE uint accessoryPrepareState_HoldPrinting() const { return PeelSetup::HoldPrinting; }
    Q_INVOKABLE uint accessoryPrepareState_ReadyForPrepare() const {
        return PeelSetup::ReadyForPrepare;
    }
    Q_INVOKABLE uint accessoryPrepareState_Done() const { return PeelSetup::Done; }
    Q_INVOKABLE uint accessoryPrepareState_ReadyForPrint() const {
        return PeelSetup::ReadyForPrint;
    }

signals:
    void printerAtErrorStateChanged();

private:
    void TakeSeverity(const QString &severity);

    std::atomic<bool> isPrinterAtError = false;
};
