/*
 * Follows one error property and turns its text into a state, parameter values and a callback. A
 * change runs through OnErrorPropertyChanged and TakeReport, which keep the result before the
 * callback hears of it. Answers and reactivations go the other way: they are written to the
 * property under a condition on its present text.
 */
#include "messages/ErrorLink.h"

#include "PropertyGroups.h"
#include "engine/StringOperation.h"
#include "messages/ErrorFormatter.h"
#include "property/Watch.h"

std::shared_ptr<ErrorLink> ErrorLink::Create(const ErrorInit &init, PropertyManager &manager) {
    auto property =
        manager.GetProperty<StringProperty>(init.propertyName, PropertyGroups::PrinterError);
    if (!property)
        return {};
    // The constructor is private, so make_shared cannot be used. The link needs a shared owner
    // before reports are passed on, because OnErrorPropertyChanged calls shared_from_this.
    std::shared_ptr<ErrorLink> link(new ErrorLink(init, property));
    Watch(link, property, &ErrorLink::OnErrorPropertyChanged);
    return link;
}

ErrorLink::ErrorLink(const ErrorInit &init, std::shared_ptr<StringProperty> errorProperty)
    : Message(init), errorProperty(std::move(errorProperty)) {}

void ErrorLink::RegisterErrorCallback(ErrorCallback callback) {
    {
        const std::lock_guard lock(reportMutex);
        errorCallback = std::move(callback);
    }
    // Runs after the lock is released, since it takes the same mutex, which is not recursive. This
    // passes on an error that was reported before the registration.
    OnErrorPropertyChanged();
}

void ErrorLink::OnErrorPropertyChanged() {
    ErrorCallback callback;
    {
        // The text is read under the lock, so that the last report to be taken is the newest.
        const std::lock_guard lock(reportMutex);
        if (!errorCallback)
            return;
        callback = errorCallback;
        state = TakeReport(errorProperty->GetValue());
    }
    // Called outside the lock, so the callback may cause another report or register anew without a
    // deadlock.
    callback(shared_from_this());
}

static std::vector<std::string> FieldsOf(const std::string &report) {
    std::vector<std::string> fields;
    ErrorFormatter::FormatErrorFromProperty(report, fields);
    return fields;
}

ErrorLink::State ErrorLink::StateOf(const std::string &report) {
    // The front field must exist, so this relies on the split giving at least one field.
    const std::string word = FieldsOf(report).front();
    if (ErrorFormatter::StateIsUserResponse(word))
        return State::Answered;
    if (ErrorFormatter::IsErrorPropertyReactivated(word))
        return State::Reactivated;
    // What is left here is Active, ResponseError or Inactive; the first two both become
    // State::Active.
    return ErrorFormatter::IsErrorPropertyActive(word) ? State::Active : State::Inactive;
}

ErrorLink::State ErrorLink::TakeReport(const std::string &text) {
    const State reported = StateOf(text);
    // "Active|3|A4" leaves the values "3" and "A4". Other states keep the old values: "Reactivate"
    // is written without parameters, and the error shown again still needs them.
    if (reported == State::Active) {
        auto fields = FieldsOf(text);
        fields.erase(fields.begin());
        SetMessageValues(fields);
    }
    return reported;
}

// The answer replaces the whole text and becomes the state word: after "OK" is written, StateOf
// gives Answered. An error that has its answer already keeps it.
void ErrorLink::SetErrorRepsonse(const std::wstring &response) {
    // The printer may have taken the error back while the user answered.
    errorProperty->SetValueIf(
        [](const std::string &present) {
            const State state = StateOf(present);
            return state == State::Active || state == State::Reactivated;
        },
        StringOperation::WStringToUtf8(response));
}

void ErrorLink::ReactivateError() {
    // Answered is required, so an error that the printer has set to Inactive is not brought back.
    errorProperty->SetValueIf(
        [](const std::string &present) { return StateOf(present) == State::Answered; },
        ErrorFormatter::Reactivate);
}

bool ErrorLink::IsActive() const {
    // Read once, so that both comparisons see the same state. With two reads, a change from
    // Reactivated to Active in between would give false.
    const State now = state;
    return now == State::Active || now == State::Reactivated;
}

bool ErrorLink::IsInactive() const { return state == State::Inactive; }

bool ErrorLink::HasResponse() const { return state == State::Answered; }

std::string ErrorLink::GetErrorPropertyNameString() const { return errorProperty->GetNameString(); }
