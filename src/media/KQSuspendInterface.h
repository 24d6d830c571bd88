#pragma once

#include "media/SuspendInterface.h"
#include "property/Mirror.h"

/// Suspends and resumes the printer's motion and media detection for QML.
class KQSuspendInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQSuspendInterface, SuspendInterface)
    KQ_MIRROR(bool, motionSuspended, motionSuspended)
    KQ_MIRROR(bool, interlockOK, gpioInterlock)
    KQ_MIRROR(bool, mediaDetectionSuspended, mediaDetectionSuspended)
    KQ_WRITABLE(bool, resetTrack, resetTrack)
    KQ_COMMAND(suspendMotion, SuspendMotion)
    KQ_COMMAND(resumeMotion, ResumeMotion)
    KQ_COMMAND(suspendMediaDetection, SuspendMediaDetection)
    KQ_COMMAND(resumeMediaDetection, ResumeMediaDetection)
    KQ_COMMAND(reInitTrack, ReInitTrack)

public:
    using QObject::QObject;
};
