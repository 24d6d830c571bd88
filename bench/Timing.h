/*
 * Times work on the steady clock and reduces repeated runs to their median, which a single slow
 * run hardly moves.
 */
#pragma once

#include <algorithm>
#include <chrono>
#include <vector>

/* The values must not be empty. An even count gives the upper middle one: 3 for 1, 2, 3, 4. */
inline double Median(std::vector<double> values) {
    const auto middle = values.begin() + static_cast<std::ptrdiff_t>(values.size() / 2);
    std::ranges::nth_element(values, middle);
    return *middle;
}

template <typename Work> double Milliseconds(Work work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    const auto end = std::chrono::steady_clock::now();
    return std::chrono::duration<double, std::milli>(end - start).count();
}

template <typename Work> double MedianMilliseconds(std::size_t runs, Work work) {
    std::vector<double> times(runs);
    std::ranges::generate(times, [&] { return Milliseconds(work); });
    return Median(std::move(times));
}
