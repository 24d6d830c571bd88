#pragma once

#include <string>

/// How the printer reports its current job. Without one the text is empty.
enum class PrintStatus {
    Streaming,
    PrintPending,
    Printing,
    PrintComplete,
    PrintError,
    PrintCanceling,
    PrintCanceled,
    PrintPausing,
    PrintPaused,
    PrintErrorLowPower,
    PrintErrorMediaIsInvalid,
    EncodingRfid,
    EncodePausing,
};

inline std::string PrintStatusToString(PrintStatus status) {
    switch (status) {
    case PrintStatus::Streaming:
        return "Streaming";
    case PrintStatus::PrintPending:
        return "Print Pending";
    case PrintStatus::Printing:
        return "Printing";
    case PrintStatus::PrintComplete:
        return "Print Complete";
    case PrintStatus::PrintError:
        return "Print Error";
    case PrintStatus::PrintCanceling:
        return "Print Canceling";
    case PrintStatus::PrintCanceled:
        return "Print Canceled";
    case PrintStatus::PrintPausing:
        return "Print Pausing";
    case PrintStatus::PrintPaused:
        return "Print Paused";
    case PrintStatus::PrintErrorLowPower:
        return "Print Error Low Power";
    case PrintStatus::PrintErrorMediaIsInvalid:
        return "Print Error Media Is Invalid";
    case PrintStatus::EncodingRfid:
        return "Encoding Rfid";
    case PrintStatus::EncodePausing:
        return "Encode Pausing";
    }
    return "Print Status Unknown";
}

/// Whether the job goes on only when the user says so.
inline bool HasStopped(const std::string &status) {
    for (const PrintStatus stop :
         {PrintStatus::PrintPaused, PrintStatus::PrintError, PrintStatus::PrintErrorLowPower,
          PrintStatus::PrintErrorMediaIsInvalid})
        if (status == PrintStatusToString(stop))
            return true;
    return false;
}
