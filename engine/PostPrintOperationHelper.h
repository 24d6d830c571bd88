#pragma once

#include <string>
#include <vector>

/// What happens to a label after it was printed.
enum class PostPrintOperationType {
    Cut = 0,
    InternalRewind = 1,
    TearOff = 6,
    TearOffOverPeelModule = 7,
    PeelWithAutomaticNext = 8,
    PeelWithManualNext = 9,
};

class PostPrintOperationHelper {
public:
    /// The text that tells the printer service the operation: its type, up to three numbers whose
    /// meaning depends on it, and at last whether the media is continuous.
    template <typename... Numbers>
    static std::string SetPostPrintOperation(PostPrintOperationType type, Numbers... numbers) {
        static_assert(sizeof...(Numbers) >= 1 && sizeof...(Numbers) <= 4);
        return Text(type, {static_cast<unsigned>(numbers)...});
    }

private:
    static std::string Text(PostPrintOperationType type, std::vector<unsigned> numbers);
};
