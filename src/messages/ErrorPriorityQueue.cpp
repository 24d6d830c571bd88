/*
 * Keeps error links in a binary heap inside a vector, ordered by a priority that is fixed when the
 * link is made. It takes no lock, so callers on several threads must provide their own.
 */
#include "messages/ErrorPriorityQueue.h"

#include <algorithm>

static bool ErrorPriorityComparator(const std::shared_ptr<ErrorLink> &one,
                                    const std::shared_ptr<ErrorLink> &other) {
    // "Less than" puts the largest number in front: of 3, 7 and 5, Top gives 7. Links of equal
    // priority come in no fixed order.
    return one->GetPriority() < other->GetPriority();
}

void ErrorPriorityQueue::Push(std::shared_ptr<ErrorLink> link) {
    heap.push_back(std::move(link));
    std::ranges::push_heap(heap, ErrorPriorityComparator);
}

std::shared_ptr<ErrorLink> ErrorPriorityQueue::Top() const {
    return heap.empty() ? nullptr : heap.front();
}

void ErrorPriorityQueue::Pop() {
    if (heap.empty())
        return;
    // Moves the top link to the back, where pop_back can take it. The heap must not be empty for
    // this.
    std::ranges::pop_heap(heap, ErrorPriorityComparator);
    heap.pop_back();
}

void ErrorPriorityQueue::Remove(const std::shared_ptr<ErrorLink> &link) {
    // Erasing from the middle breaks the heap order, so it is built again. A link that was pushed
    // twice goes completely.
    if (std::erase(heap, link))
        std::ranges::make_heap(heap, ErrorPriorityComparator);
}

bool ErrorPriorityQueue::Exists(const std::shared_ptr<ErrorLink> &link) const {
    return std::ranges::find(heap, link) != heap.end();
}
