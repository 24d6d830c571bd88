/*
 * Gives the time as text, either from Now with its shift of secondsAhead or, for format 1, from
 * the machine's own clock.
 */
#include "engine/TimeUtilities.h"

#include <mutex>

std::atomic<int> TimeUtilities::secondsAhead = 0;

QDateTime TimeUtilities::Now() { return QDateTime::currentDateTime().addSecs(secondsAhead); }

timeval TimeUtilities::ToTimeval(std::chrono::microseconds duration) {
    // Rounding down keeps the microseconds between 0 and 999999 for negative durations too: -1
    // becomes -1 second and 999999 microseconds.
    const auto seconds = std::chrono::floor<std::chrono::seconds>(duration);
    return {seconds.count(), (duration - seconds).count()};
}

static QString TimeStamp(int format) {
    if (format != 1)
        return TimeUtilities::Now().toString("MM/dd/yyyy hh:mm:ss");

    static std::mutex mutex;
    static qint64 last = 0;
    const std::lock_guard lock(mutex);
    // Rises by at least 1 with each call, even if the clock is set back: two calls in millisecond
    // 5000 use 5000 and 5001.
    last = std::max(last + 1, QDateTime::currentMSecsSinceEpoch());
    return QDateTime::fromMSecsSinceEpoch(last).toString("yyyyMMddhhmmsszzz");
}

std::string TimeUtilities::GetCurrentTimeStampString(int format) {
    return TimeStamp(format).toStdString();
}

std::wstring TimeUtilities::GetCurrentTimeStampWString(int format) {
    return TimeStamp(format).toStdWString();
}
