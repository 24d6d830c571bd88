#pragma once

#include "messages/DisplayedErrorInterface.h"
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
    static constexpr char SeverityError[] = "Error";
    static constexpr char SeverityWarning[] = "Warning";
    static constexpr char SeverityQuestion[] = "Question";
    static constexpr char SeverityInfo[] = "Info";
    static constexpr char SeverityNone[] = "";
    using SeverityCallback = std::function<void(const std::string &)>;

    KQMessagePresenter(std::shared_ptr<MessageQueue> queue,
                       std::shared_ptr<DisplayedErrorInterface> displayedError, QObject *parent);

    /// Learns the severity of the error that is shown, also of one from before. There is one
    /// callback at a time.
    void AddMessageSeverityCallback(const SeverityCallback &callback);
    void Notify() override;

    bool MessageActive() const;
    QString GetTitle() const;
    QString GetUserMessage() const;
    QString GetUserRemedy() const;
    QString GetIconType() const;
    QString GetButtonType() const;
    bool GetYesButtonEnabled() const;
    bool GetConfirmButtonEnabled() const;
    QString GetMenuBarTitle() const;
    QString GetMenuBarIcon() const;

    Q_INVOKABLE void forwardResponse(const QString &setUserResponse);
    Q_INVOKABLE void reactivateDismissedMessage();
    Q_INVOKABLE void refreshMessage();
    Q_INVOKABLE void clearDismissedMessage();
    Q_INVOKABLE void addMessageToQueue(KQPopupMessage *message);
    Q_INVOKABLE void removeMessageFromQueue(KQPopupMessage *message);

    Q_INVOKABLE QString errorIcon() const { return "ErrorIcon"; }
    Q_INVOKABLE QString warningIcon() const { return "WarningIcon"; }
    Q_INVOKABLE QString questionIcon() const { return "QuestionIcon"; }
    Q_INVOKABLE QString infoIcon() const { return "InfoIcon"; }
    Q_INVOKABLE QString successIcon() const { return "SuccessIcon"; }
    Q_INVOKABLE QString oKButton() const { return "OK"; }
    Q_INVOKABLE QString confirmButton() const { return "Confirm"; }
    Q_INVOKABLE QString cancelButton() const { return "Cancel"; }
    Q_INVOKABLE QString deleteButton() const { return "Delete"; }
    Q_INVOKABLE QString restartButton() const { return "Restart"; }
    Q_INVOKABLE QString oKCancelButtons() const { return "OKCancel"; }
    Q_INVOKABLE QString deleteCancelButtons() const { return "DeleteCancel"; }
    Q_INVOKABLE QString yesButton() const { return "Yes"; }
    Q_INVOKABLE QString noButton() const { return "No"; }
    Q_INVOKABLE QString yesNoButtons() const { return "YesNo"; }
    Q_INVOKABLE QString confirmCancelButtons() const { return "ConfirmCancel"; }
    Q_INVOKABLE QString restartCancelButtons() const { return "RestartCancel"; }
    Q_INVOKABLE QString pauseNowButton() const { return "PauseNow"; }

public slots:
    void GetCurrentMessage();
    void StartDelayTimer();

signals:
    void messageChanged();
    void messageAvailable();
    void menuErrorChanged();
    void userAcknowledged();

private:
    Q_INVOKABLE void UpdateDismissedError();
    void OnPopupDestroyed(QObject *popup);
    const KQPopupMessage *FrontPopup() const;
    void UpdateDisplayedError();
    void SetDisplayedError(const ErrorLink &error);
    void ClearDisplayedError();
    void TellSeverity(const std::string &severity);

    QTimer delayTimer;
    const std::shared_ptr<MessageQueue> errorQueue;
    std::deque<KQPopupMessage *> popups;
    std::shared_ptr<ErrorLink> currentError;
    std::shared_ptr<ErrorLink> dismissedError;
    const std::shared_ptr<DisplayedErrorInterface> displayedError;
    std::mutex severityMutex;
    SeverityCallback severityCallback;
};
