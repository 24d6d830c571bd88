#pragma once

#include <atomic>

/// An atomic member of what can be copied. The copy begins with the present value.
template <typename Value> class CopyableAtomic : public std::atomic<Value> {
public:
    using std::atomic<Value>::atomic;
    using std::atomic<Value>::operator=;
    CopyableAtomic(const CopyableAtomic &other) : std::atomic<Value>(other.load()) {}
};
