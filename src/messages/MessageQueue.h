#pragma once

#include "messages/ErrorPriorityQueue.h"

class Observer {
public:
    virtual ~Observer() = default;
    /// Runs on the thread that changed the errors.
    virtual void Notify() = 0;
};

/// The user errors to show, and those that the user has answered while the printer still reports
/// them.
class MessageQueue : public std::enable_shared_from_this<MessageQueue> {
public:
    static std::shared_ptr<MessageQueue> Create();

    void RegisterObserver(const std::shared_ptr<Observer> &newObserver);
    void AddErrorLink(const std::shared_ptr<ErrorLink> &link);

    std::shared_ptr<ErrorLink> GetCurrentMessage() const;
    std::shared_ptr<ErrorLink> GetPrimaryDismissedError() const;
    /// By the printer's readable name. Empty when there is no message for it.
    std::shared_ptr<ErrorLink> FindError(const std::string &name) const;
    /// One answer counts for all errors that read the same.
    void Answer(const ErrorLink &error, const std::wstring &response);
    void ClearUserError(const std::shared_ptr<ErrorLink> &link);
    void ReactivateDismissedError();
    void LanguageChanged() { NotifyObserver(); }
    void NotifyObserver();

private:
    MessageQueue() = default;
    void OnErrorChanged(const std::shared_ptr<ErrorLink> &link);

    mutable std::mutex mutex;
    std::weak_ptr<Observer> observer;
    ErrorPriorityQueue activeErrors;
    ErrorPriorityQueue dismissedErrors;
    std::vector<std::shared_ptr<ErrorLink>> links;
};
