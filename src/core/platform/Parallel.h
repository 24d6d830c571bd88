#pragma once

#include "core/platform/Worker.h"

#include <algorithm>
#include <atomic>
#include <deque>
#include <thread>

/// Runs the function for each number below the count, on several threads at once: one for so many
/// numbers, and at most one a core. Returns behind the last one.
template <typename Function>
void ForEachInParallel(std::size_t count, std::size_t perThread, Function function) {
    std::atomic<std::size_t> next = 0;
    const auto run = [&] {
        for (std::size_t i = next++; i < count; i = next++)
            function(i);
    };
    const std::size_t threads =
        std::min<std::size_t>(count / perThread, std::thread::hardware_concurrency());
    std::deque<Worker> helpers;
    while (helpers.size() + 1 < threads)
        helpers.emplace_back(4).Start(run, "");
    run();
}
