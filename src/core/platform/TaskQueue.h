#pragma once

#include <functional>
#include <memory>
#include <stop_token>

/// Runs tasks in order, on a thread that exists only while there are some. It is its owner's last
/// member; an owner whose tasks use "this" is made with Hold.
class TaskQueue {
public:
    explicit TaskQueue(int priority);
    /// Ends the waits, waits for the running task and drops the others.
    ~TaskQueue();

    void Post(std::function<void()> task);

    /// Ends the waits of a task.
    std::stop_token Stopping() const;

    /// How many queues have tasks.
    static int Busy();

    /// Takes a new owner, whose queue is its public member "tasks". It ends as the queue does
    /// before the owner is deleted. When the running task itself let go of the last reference, the
    /// owner ends behind that task.
    template <typename Owner> static std::shared_ptr<Owner> Hold(Owner *owner) {
        return {owner, [](Owner *last) {
                    if (!last->tasks.EndBehindTask([last] { delete last; }))
                        delete last;
                }};
    }

private:
    struct State;

    void Stop();
    /// On any other thread than that of the tasks it stops them and gives false.
    bool EndBehindTask(std::function<void()> end);

    const std::shared_ptr<State> state;
};
