#include "messages/MessageQueue.h"

#include "messages/ErrorText.h"

#include <algorithm>

std::shared_ptr<MessageQueue> MessageQueue::Create() {
    return std::shared_ptr<MessageQueue>(new MessageQueue);
}

void MessageQueue::RegisterObserver(const std::shared_ptr<Observer> &newObserver) {
    const std::lock_guard lock(mutex);
    observer = newObserver;
}

void MessageQueue::AddErrorLink(const std::shared_ptr<ErrorLink> &link) {
    link->RegisterErrorCallback([weakQueue = weak_from_this()](const auto &link) {
        if (const auto queue = weakQueue.lock())
            queue->OnErrorChanged(link);
    });
    const std::lock_guard lock(mutex);
    links.push_back(link);
}

static void PushOnce(ErrorPriorityQueue &errors, const std::shared_ptr<ErrorLink> &link) {
    if (!errors.Exists(link))
        errors.Push(link);
}

void MessageQueue::OnErrorChanged(const std::shared_ptr<ErrorLink> &link) {
    {
        const std::lock_guard lock(mutex);
        if (link->IsActive()) {
            PushOnce(activeErrors, link);
        } else {
            activeErrors.Remove(link);
            if (link->IsInactive())
                dismissedErrors.Remove(link);
            else
                PushOnce(dismissedErrors, link);
        }
    }
    NotifyObserver();
}

std::shared_ptr<ErrorLink> MessageQueue::GetCurrentMessage() const {
    const std::lock_guard lock(mutex);
    return activeErrors.Top();
}

std::shared_ptr<ErrorLink> MessageQueue::GetPrimaryDismissedError() const {
    const std::lock_guard lock(mutex);
    return dismissedErrors.Top();
}

std::shared_ptr<ErrorLink> MessageQueue::FindError(const std::string &name) const {
    const std::lock_guard lock(mutex);
    const auto link = std::ranges::find(links, name, &ErrorLink::GetErrorPropertyNameString);
    return link == links.end() ? nullptr : *link;
}

static bool ReadTheSame(const ErrorLink &one, const ErrorLink &other) {
    const auto read = [](const ErrorLink &error, const std::string &text) {
        return ErrorText::UserMessage(text, error.GetParameterValues());
    };
    return one.GetTitle() == other.GetTitle() &&
           read(one, one.GetBaseMessage()) == read(other, other.GetBaseMessage()) &&
           read(one, one.GetRemedy()) == read(other, other.GetRemedy());
}

void MessageQueue::Answer(const ErrorLink &error, const std::wstring &response) {
    std::vector<std::shared_ptr<ErrorLink>> all;
    {
        const std::lock_guard lock(mutex);
        all = links;
    }
    // Those that are not active take no answer.
    for (const auto &link : all)
        if (ReadTheSame(*link, error))
            link->SetErrorRepsonse(response);
}

void MessageQueue::ClearUserError(const std::shared_ptr<ErrorLink> &link) {
    {
        const std::lock_guard lock(mutex);
        activeErrors.Remove(link);
        dismissedErrors.Remove(link);
    }
    NotifyObserver();
}

void MessageQueue::ReactivateDismissedError() {
    if (const auto link = GetPrimaryDismissedError())
        link->ReactivateError();
}

void MessageQueue::NotifyObserver() {
    std::shared_ptr<Observer> present;
    {
        const std::lock_guard lock(mutex);
        present = observer.lock();
    }
    if (present)
        present->Notify();
}
