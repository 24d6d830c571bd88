#include "core/platform/TaskQueue.h"

#include "core/platform/Worker.h"

#include <atomic>
#include <deque>
#include <mutex>
#include <optional>
#include <utility>

static std::atomic<int> busy = 0;

struct TaskQueue::State {
    explicit State(int priority) : priority(priority) {}

    const int priority;
    std::stop_source stopping{};
    std::mutex mutex{}; ///< guards all that follows
    std::deque<std::function<void()>> tasks{};
    bool isRunning = false;
    std::thread::id runner{};
    std::shared_ptr<Worker> worker{};
    std::function<void()> end{}; ///< deletes the owner

    void Run();
};

void TaskQueue::State::Run() {
    std::unique_lock lock(mutex);
    runner = std::this_thread::get_id();
    while (!tasks.empty()) {
        auto task = std::move(tasks.front());
        tasks.pop_front();
        lock.unlock();
        task();
        // What it holds may be the last reference to the owner.
        task = nullptr;
        lock.lock();
    }
    isRunning = false;
    runner = {};
    const auto last = std::move(end);
    lock.unlock();
    if (last)
        last();
    --busy;
}

TaskQueue::TaskQueue(int priority) : state(std::make_shared<State>(priority)) {}

TaskQueue::~TaskQueue() { Stop(); }

void TaskQueue::Post(std::function<void()> task) {
    // Waits for the former thread, which has nothing left to do, once the lock is free.
    std::shared_ptr<Worker> former;
    const std::lock_guard lock(state->mutex);
    if (state->stopping.stop_requested())
        return;
    state->tasks.push_back(std::move(task));
    if (state->isRunning)
        return;
    state->isRunning = true;
    ++busy;
    former = std::exchange(state->worker, std::make_shared<Worker>(state->priority));
    state->worker->Start([state = state] { state->Run(); }, "");
}

std::stop_token TaskQueue::Stopping() const { return state->stopping.get_token(); }

int TaskQueue::Busy() { return busy; }

void TaskQueue::Stop() {
    state->stopping.request_stop();
    std::shared_ptr<Worker> worker;
    std::deque<std::function<void()>> dropped;
    {
        const std::lock_guard lock(state->mutex);
        worker.swap(state->worker);
        dropped.swap(state->tasks);
    }
    // The worker waits for its thread here, unless this is that thread.
}

bool TaskQueue::EndBehindTask(std::function<void()> end) {
    const auto isRunner = [this] {
        const std::lock_guard lock(state->mutex);
        return state->runner == std::this_thread::get_id();
    };
    if (!isRunner()) {
        Stop();
        return false;
    }
    state->stopping.request_stop();
    std::deque<std::function<void()>> dropped;
    const std::lock_guard lock(state->mutex);
    dropped.swap(state->tasks);
    state->end = std::move(end);
    return true;
}
