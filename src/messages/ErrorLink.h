#pragma once

#include "engine/PropertyManager.h"
#include "messages/Message.h"
#include "property/StringProperty.h"

#include <atomic>

/// A user error and the property through which the printer reports it and takes the answer.
class ErrorLink : public Message, public std::enable_shared_from_this<ErrorLink> {
public:
    using ErrorCallback = std::function<void(std::shared_ptr<ErrorLink>)>;

    /// Empty when the error's property is not registered.
    static std::shared_ptr<ErrorLink> Create(const ErrorInit &init, PropertyManager &manager);

    /// Tells the present state at once, then every report. Until then the link is inactive.
    void RegisterErrorCallback(ErrorCallback callback);

    /// An answer to an error that is over changes nothing.
    void SetErrorRepsonse(const std::wstring &response);
    /// Shows a dismissed error again, as long as the printer still has it.
    void ReactivateError();

    std::uint8_t GetPriority() const { return init.priority; }
    bool IsActive() const;
    bool IsInactive() const;
    bool HasResponse() const;
    std::string GetErrorPropertyNameString() const;

private:
    enum class State { Active, Reactivated, Inactive, Answered };

    ErrorLink(const ErrorInit &init, std::shared_ptr<StringProperty> errorProperty);
    static State StateOf(const std::string &report);
    void OnErrorPropertyChanged();
    State TakeReport(const std::string &text);

    const std::shared_ptr<StringProperty> errorProperty;
    std::atomic<State> state = State::Inactive;
    std::mutex reportMutex;
    ErrorCallback errorCallback;
};
