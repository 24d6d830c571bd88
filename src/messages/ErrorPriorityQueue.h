#pragma once

#include "messages/ErrorLink.h"

/// User errors, the most urgent one on top.
class ErrorPriorityQueue {
public:
    void Push(std::shared_ptr<ErrorLink> link);
    /// Empty when there is none.
    std::shared_ptr<ErrorLink> Top() const;
    void Pop();
    void Remove(const std::shared_ptr<ErrorLink> &link);
    bool Exists(const std::shared_ptr<ErrorLink> &link) const;
    std::size_t Size() const { return heap.size(); }

private:
    std::vector<std::shared_ptr<ErrorLink>> heap;
};
