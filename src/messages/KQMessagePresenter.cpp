/*
 * Brings the errors of the message queue and the popups of the pages to one dialog. Notify starts
 * a delay, after which GetCurrentMessage fetches the error to show, copies it to the printer's
 * properties and tells QML to read again. The dismissed error for the menu bar takes a path
 * without that delay. An answer goes through forwardResponse to the error if there is one,
 * otherwise to the front popup. Errors and popups are kept on the GUI thread; the severity
 * callback has its own lock.
 */
#include "messages/KQMessagePresenter.h"

#include "messages/ErrorFormatter.h"
#include "messages/ErrorText.h"

using namespace std::chrono_literals;

KQMessagePresenter::KQMessagePresenter(std::shared_ptr<MessageQueue> queue,
                                       std::shared_ptr<DisplayedErrorInterface> displayedError,
                                       QObject *parent)
    : QObject(parent), errorQueue(std::move(queue)), displayedError(std::move(displayedError)) {
    // Errors come in bursts: the dialog waits for the most urgent one.
    delayTimer.setInterval(500ms);
    delayTimer.setSingleShot(true);
    // With the presenter as receiver, Qt queues a signal from another thread to the presenter's
    // own. This matters because a QTimer must be started on the thread it lives in.
    connect(this, &KQMessagePresenter::messageAvailable, this,
            &KQMessagePresenter::StartDelayTimer);
    connect(&delayTimer, &QTimer::timeout, this, &KQMessagePresenter::GetCurrentMessage);
}

// The callback hears the severity when the delay is over, by way of GetCurrentMessage and
// UpdateDisplayedError. An empty function switches the reports off, since TellSeverity tests for
// it.
void KQMessagePresenter::AddMessageSeverityCallback(const SeverityCallback &callback) {
    {
        const std::lock_guard lock(severityMutex);
        severityCallback = callback;
    }
    // The printer still shows what it was told last, also by an earlier start.
    emit messageAvailable();
}

// May run on another thread, so it touches no error itself.
void KQMessagePresenter::Notify() {
    emit messageAvailable();
    // The errors are read on the GUI thread, so they are replaced there too.
    QMetaObject::invokeMethod(this, &KQMessagePresenter::UpdateDismissedError);
}

void KQMessagePresenter::UpdateDismissedError() {
    dismissedError = errorQueue->GetPrimaryDismissedError();
    emit menuErrorChanged();
}

void KQMessagePresenter::StartDelayTimer() {
    // A running timer is not started again, or a steady stream of errors would hold the dialog
    // back. Errors at 0, 200 and 400 ms are read together at 500 ms.
    if (!delayTimer.isActive())
        delayTimer.start();
}

void KQMessagePresenter::GetCurrentMessage() {
    // Null when no error is to be shown; the getters then fall back to the front popup.
    currentError = errorQueue->GetCurrentMessage();
    UpdateDisplayedError();
    emit messageChanged();
}

const KQPopupMessage *KQMessagePresenter::FrontPopup() const {
    return popups.empty() ? nullptr : popups.front();
}

bool KQMessagePresenter::MessageActive() const { return currentError || !popups.empty(); }

QString KQMessagePresenter::GetTitle() const {
    if (currentError)
        return ErrorText::TranslateString(currentError->GetTitle());
    return FrontPopup() ? FrontPopup()->title : QString();
}

// The parameter values are read at each call, so the text follows a newer report once
// messageChanged is emitted.
QString KQMessagePresenter::GetUserMessage() const {
    if (currentError)
        return ErrorText::UserMessage(currentError->GetBaseMessage(),
                                      currentError->GetParameterValues());
    return FrontPopup() ? FrontPopup()->body : QString();
}

QString KQMessagePresenter::GetUserRemedy() const {
    // A popup has no remedy, so only an error gives a text here.
    if (!currentError)
        return {};
    return ErrorText::UserMessage(currentError->GetRemedy(), currentError->GetParameterValues());
}

QString KQMessagePresenter::GetIconType() const {
    if (currentError)
        return QString::fromStdString(currentError->GetIconType());
    return FrontPopup() ? FrontPopup()->iconType : QString();
}

QString KQMessagePresenter::GetButtonType() const {
    if (currentError)
        return QString::fromStdString(currentError->GetButtonType());
    if (!FrontPopup())
        return {};
    // The printer takes back its own errors. A popup without a button would stay for ever.
    return FrontPopup()->buttonType.isEmpty() ? oKButton() : FrontPopup()->buttonType;
}

bool KQMessagePresenter::GetYesButtonEnabled() const {
    return !FrontPopup() || FrontPopup()->yesButtonEnabled;
}

bool KQMessagePresenter::GetConfirmButtonEnabled() const {
    return !FrontPopup() || FrontPopup()->confirmButtonEnabled;
}

QString KQMessagePresenter::GetMenuBarTitle() const {
    return dismissedError ? ErrorText::TranslateString(dismissedError->GetShortTitle()) : QString();
}

QString KQMessagePresenter::GetMenuBarIcon() const {
    return dismissedError ? QString::fromStdString(dismissedError->GetIconType()) : QString();
}

QString KQMessagePresenter::titleOf(const QString &errorName) const {
    // Without a match, the name itself goes through the translation.
    const auto error = errorQueue->FindError(errorName.toStdString());
    return ErrorText::TranslateString(error ? error->GetTitle() : errorName.toStdString());
}

// Serves the error first, the same order in which the getters choose, so that the answer reaches
// what the dialog shows.
void KQMessagePresenter::forwardResponse(const QString &setUserResponse) {
    if (currentError) {
        errorQueue->Answer(*currentError, setUserResponse.toStdWString());
        // Dropped at once, so the dialog need not wait for the queue and the delay. If another
        // error is waiting, GetCurrentMessage brings it later.
        currentError.reset();
        // Must follow the reset, so that the printer is told of the dismissed error, or of none,
        // instead of the one just answered.
        UpdateDisplayedError();
        emit messageChanged();
    } else if (!popups.empty()) {
        // First, since the page may ask it again or destroy it.
        KQPopupMessage *const popup = popups.front();
        popups.pop_front();
        emit messageChanged();
        emit popup->userResponded(setUserResponse);
    }
    emit userAcknowledged();
}

void KQMessagePresenter::reactivateDismissedMessage() { errorQueue->ReactivateDismissedError(); }

void KQMessagePresenter::refreshMessage() { emit messageChanged(); }

void KQMessagePresenter::clearDismissedMessage() {
    if (!dismissedError)
        return;
    // The copy is one more owner: the error stays alive during the call even if dismissedError is
    // replaced meanwhile.
    errorQueue->ClearUserError(std::shared_ptr(dismissedError));
    dismissedError.reset();
    emit menuErrorChanged();
}

void KQMessagePresenter::addMessageToQueue(KQPopupMessage *message) {
    // Null and a popup that is already waiting are ignored, so a page may add the same popup
    // repeatedly.
    if (!message || std::ranges::find(popups, message) != popups.end())
        return;
    popups.push_back(message);
    // The list holds plain pointers to popups that it does not own, so a destroyed one must leave
    // it. The unique connection matters when a popup is added again after its answer.
    connect(message, &QObject::destroyed, this, &KQMessagePresenter::OnPopupDestroyed,
            Qt::UniqueConnection);
    emit messageChanged();
}

void KQMessagePresenter::removeMessageFromQueue(KQPopupMessage *message) {
    if (std::erase(popups, message))
        emit messageChanged();
}

// The signal comes from the destructor of QObject, when the popup's own part is gone. The pointer
// serves for comparison and must not be read as a KQPopupMessage.
void KQMessagePresenter::OnPopupDestroyed(QObject *popup) {
    if (std::erase(popups, popup))
        emit messageChanged();
}

// An error in the dialog goes before the dismissed one in the menu bar. Popups are not reported to
// the printer.
void KQMessagePresenter::UpdateDisplayedError() {
    if (currentError)
        SetDisplayedError(*currentError);
    else if (dismissedError)
        SetDisplayedError(*dismissedError);
    else
        ClearDisplayedError();
}

static std::string IconTypeToSeverity(const std::string &iconType) {
    static const std::map<std::string, std::string> severities{
        {ErrorFormatter::ErrorIcon, KQMessagePresenter::SeverityError},
        {ErrorFormatter::WarningIcon, KQMessagePresenter::SeverityWarning},
        {ErrorFormatter::QuestionIcon, KQMessagePresenter::SeverityQuestion},
        {ErrorFormatter::InfoIcon, KQMessagePresenter::SeverityInfo}};
    const auto severity = severities.find(iconType);
    // Icons outside the table, such as SuccessIcon, count as no severity.
    return severity == severities.end() ? KQMessagePresenter::SeverityNone : severity->second;
}

void KQMessagePresenter::SetDisplayedError(const ErrorLink &error) {
    // Taken once, so that body and remedy show the same values even if a new report arrives in
    // between.
    const auto values = error.GetParameterValues();
    const std::string severity = IconTypeToSeverity(error.GetIconType());
    displayedError->body->SetValue(
        ErrorText::UserMessage(error.GetBaseMessage(), values).toStdString());
    displayedError->remedy->SetValue(
        ErrorText::UserMessage(error.GetRemedy(), values).toStdString());
    displayedError->shortTitle->SetValue(
        ErrorText::TranslateString(error.GetShortTitle()).toStdString());
    displayedError->title->SetValue(ErrorText::TranslateString(error.GetTitle()).toStdString());
    displayedError->severity->SetValue(severity);
    TellSeverity(severity);
    displayedError->okButtonActive->SetValue(error.GetButtonType() ==
                                             ErrorFormatter::OKButtonWithResponse);
}

void KQMessagePresenter::ClearDisplayedError() {
    for (const auto &text : {displayedError->body, displayedError->remedy, displayedError->severity,
                             displayedError->shortTitle, displayedError->title})
        text->SetValue("");
    // The callback must hear of the end too, or the light bar would keep the colour of the last
    // error.
    TellSeverity(SeverityNone);
    displayedError->okButtonActive->SetValue(false);
}

void KQMessagePresenter::TellSeverity(const std::string &severity) {
    SeverityCallback callback;
    {
        const std::lock_guard lock(severityMutex);
        // Copied under the lock and called after it, so the callback may call
        // AddMessageSeverityCallback without a deadlock.
        callback = severityCallback;
    }
    if (callback)
        callback(severity);
}

#include "moc_KQMessagePresenter.cpp"
