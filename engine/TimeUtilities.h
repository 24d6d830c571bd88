#pragma once

#include <sys/time.h>

#include <QDateTime>

#include <atomic>
#include <chrono>
#include <string>

class TimeUtilities {
public:
    /// How far the printer's clock is ahead of this machine's: a simulated printer leaves that
    /// alone.
    static std::atomic<int> secondsAhead;
    static QDateTime Now();

    static timeval ToTimeval(std::chrono::microseconds duration);

    /// Format 1 names folders: 17 digits, never the same twice in a process. Format 2 is for
    /// people: "12/31/2024 23:59:59".
    static std::string GetCurrentTimeStampString(int format);
    static std::wstring GetCurrentTimeStampWString(int format);
};
