/*
 * Offers QML one set of properties for the dialog and another for the menu bar, each with its own
 * change signal. The getters compute their values from the current error, the dismissed error and
 * the waiting popups, so a change of these shows up when the signal is emitted. QML sends answers
 * and popups back through the invokable methods, and takes the codes for icons and buttons from
 * here too.
 */
#pragma once

#include "messages/DisplayedErrorInterface.h"
#include "messages/ErrorFormatter.h"
#include "messages/KQPopupMessage.h"
#include "messages/MessageQueue.h"

#include <QTimer>

/// What the message dialog and the error sign in the menu bar show: the most urgent error of the
/// printer, or else the oldest popup of a page. The printer learns which error is shown.
class KQMessagePresenter : public QObject, public Observer {
    Q_OBJECT
    Q_PROPERTY(bool activeMessage READ MessageActive NOTIFY messageChanged)
    Q_PROPERTY(QString title READ GetTitle NOTIFY messageChanged)
    Q_PROPERTY(QString message READ GetUserMessage NOTIFY messageChanged)
    Q_PROPERTY(QString remedy READ GetUserRemedy NOTIFY messageChanged)
    Q_PROPERTY(QString iconType READ GetIconType NOTIFY messageChanged)
    Q_PROPERTY(QString buttonType READ GetButtonType NOTIFY messageChanged)
    Q_PROPERTY(bool yesButtonEnabled READ GetYesButtonEnabled NOTIFY messageChanged)
    Q_PROPERTY(bool confirmButtonEnabled READ GetConfirmButtonEnabled NOTIFY messageChanged)
    Q_PROPERTY(QString menuBarTitle READ GetMenuBarTitle NOTIFY menuErrorChanged)
    Q_PROPERTY(QString menuBarIcon READ GetMenuBarIcon NOTIFY menuErrorChanged)

public:
    // The values of the severity property and of the callback. LightBar::ShowSeverity looks them
    // up by text, so a new one needs a colour there.
    static constexpr char SeverityError[] = "Error";
    static constexpr char SeverityWarning[] = "Warning";
    static constexpr char SeverityQuestion[] = "Question";
    static constexpr char SeverityInfo[] = "Info";
    static constexpr char SeverityNone[] = "";
    using SeverityCallback = std::function<void(const std::string &)>;

    // Sets up the timer and its connections, but does not register the presenter as an observer of
    // the queue.
    KQMessagePresenter(std::shared_ptr<MessageQueue> queue,
                       std::shared_ptr<DisplayedErrorInterface> displayedError, QObject *parent);

    /// Learns the severity of the error that is shown, also of one from before. There is one
    /// callback at a time.
    void AddMessageSeverityCallback(const SeverityCallback &callback);
    // Starts the delay for the dialog and has the menu bar's error read without it.
    void Notify() override;

    bool MessageActive() const;
    QString GetTitle() const;
    QString GetUserMessage() const;
    QString GetUserRemedy() const;
    QString GetIconType() const;
    QString GetButtonType() const;
    // True when no popup is waiting.
    bool GetYesButtonEnabled() const;
    bool GetConfirmButtonEnabled() const;
    QString GetMenuBarTitle() const;
    QString GetMenuBarIcon() const;

    /// What the message about an error is called. Other errors have the printer's name, translated.
    Q_INVOKABLE QString titleOf(const QString &errorName) const;

    // Takes a code such as "OK" or "Cancel", not the translated label, since the printer receives
    // this text as the error's state word.
    Q_INVOKABLE void forwardResponse(const QString &setUserResponse);
    // Nothing changes here at once; the dialog follows when the queue notifies the presenter.
    Q_INVOKABLE void reactivateDismissedMessage();
    // The properties of a KQPopupMessage have no change signal. A page that alters a waiting
    // popup, for instance to enable its Yes button, must call this for the dialog to notice.
    Q_INVOKABLE void refreshMessage();
    Q_INVOKABLE void clearDismissedMessage();
    Q_INVOKABLE void addMessageToQueue(KQPopupMessage *message);
    // Withdraws a popup without an answer: userResponded is not emitted. A popup that is not
    // waiting changes nothing.
    Q_INVOKABLE void removeMessageFromQueue(KQPopupMessage *message);

    // The codes are methods so that QML can call them and need not repeat the words of
    // ErrorFormatter.
    Q_INVOKABLE QString errorIcon() const { return Code(ErrorFormatter::ErrorIcon); }
    Q_INVOKABLE QString warningIcon() const { return Code(ErrorFormatter::WarningIcon); }
    Q_INVOKABLE QString questionIcon() const { return Code(ErrorFormatter::QuestionIcon); }
    Q_INVOKABLE QString infoIcon() const { return Code(ErrorFormatter::InfoIcon); }
    Q_INVOKABLE QString successIcon() const { return Code(ErrorFormatter::SuccessIcon); }
    Q_INVOKABLE QString oKButton() const { return Code(ErrorFormatter::OKButton); }
    Q_INVOKABLE QString confirmButton() const { return Code(ErrorFormatter::ConfirmButton); }
    Q_INVOKABLE QString cancelButton() const { return Code(ErrorFormatter::CancelButton); }
    // A single button uses the plain answer word, so the button code and the answer are the same
    // text.
    Q_INVOKABLE QString deleteButton() const { return Code(ErrorFormatter::Delete); }
    Q_INVOKABLE QString restartButton() const { return Code(ErrorFormatter::Restart); }
    Q_INVOKABLE QString oKCancelButtons() const { return Code(ErrorFormatter::OKCancelButtons); }
    Q_INVOKABLE QString deleteCancelButtons() const {
        return Code(ErrorFormatter::DeleteCancelButtons);
    }
    Q_INVOKABLE QString yesButton() const { return Code(ErrorFormatter::Yes); }
    Q_INVOKABLE QString noButton() const { return Code(ErrorFormatter::No); }
    Q_INVOKABLE QString yesNoButtons() const { return Code(ErrorFormatter::YesNoButtons); }
    Q_INVOKABLE QString confirmCancelButtons() const {
        return Code(ErrorFormatter::ConfirmCancelButtons);
    }
    Q_INVOKABLE QString restartCancelButtons() const {
        return Code(ErrorFormatter::RestartCancelButtons);
    }
    Q_INVOKABLE QString pauseNowButton() const { return Code(ErrorFormatter::PauseNow); }

public slots:
    // Called when the delay is over. It replaces the current error even if the dialog still shows
    // one, so a more urgent error can take its place.
    void GetCurrentMessage();
    void StartDelayTimer();

signals:
    // Covers all dialog properties at once; a single emit makes QML read each of them again.
    void messageChanged();
    void messageAvailable();
    void menuErrorChanged();
    // Follows every forwardResponse, even when neither an error nor a popup was there to answer.
    void userAcknowledged();

private:
    static QString Code(const std::string &code) { return QString::fromStdString(code); }
    void UpdateDismissedError();
    void OnPopupDestroyed(QObject *popup);
    // Null when no popup is waiting, so callers must test it.
    const KQPopupMessage *FrontPopup() const;
    void UpdateDisplayedError();
    void SetDisplayedError(const ErrorLink &error);
    void ClearDisplayedError();
    void TellSeverity(const std::string &severity);

    QTimer delayTimer;
    const std::shared_ptr<MessageQueue> errorQueue;
    // Oldest first and without duplicates. The pointers are not owned; OnPopupDestroyed removes
    // those that die while waiting.
    std::deque<KQPopupMessage *> popups;
    // The error in the dialog, null when there is none. It is kept until it is answered or the
    // delay timer fetches anew, so the dialog does not change in between.
    std::shared_ptr<ErrorLink> currentError;
    // The error in the menu bar, null when there is none.
    std::shared_ptr<ErrorLink> dismissedError;
    const std::shared_ptr<DisplayedErrorInterface> displayedError;
    // Guards severityCallback alone. The errors and popups have no lock and must stay on the GUI
    // thread.
    std::mutex severityMutex;
    SeverityCallback severityCallback;
};
