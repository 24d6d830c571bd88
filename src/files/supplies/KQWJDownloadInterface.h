/*
 * Holds the state and progress of a supply file download as properties that QML can watch. Each
 * start slot names its loading state and leaves the rest to Start. The reply's signals come back
 * to TakeProgress and Finish, and End turns the loading state into its loaded or failed one. A new
 * download replaces the one in progress, since there is a single reply and a single file.
 */
#pragma once

#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QSaveFile>

#include <memory>

/// Downloads one file of supply data at a time. The application that offers it to QML names the
/// server.
class KQWJDownloadInterface : public QObject {
    Q_OBJECT
    Q_PROPERTY(int downloadPercentage READ downloadPercentage WRITE setDownloadPercentage NOTIFY
                   downloadPercentageChanged)
    Q_PROPERTY(int downloadWJState READ downloadWJState WRITE setDownloadWJState NOTIFY
                   downloadWJStateChanged)

public:
    // End calculates with these values: the loading states must stay consecutive, and the results
    // must follow as pairs of loaded and failed in the same order.
    enum State {
        Idle,
        LoadingW,
        LoadingJ,
        LoadingJson,
        LoadedW,
        FailedW,
        LoadedJ,
        FailedJ,
        LoadedJson,
        FailedJson,
    };

    /// The address ends in "/UniversalWJFiles/".
    explicit KQWJDownloadInterface(QString server, QObject *parent = nullptr)
        : QObject(parent), server(std::move(server)) {}

    int downloadPercentage() const { return percentage; }
    void setDownloadPercentage(int newPercentage);
    int downloadWJState() const { return state; }
    void setDownloadWJState(int newState);

Q_SIGNALS:
    void downloadPercentageChanged();
    void downloadWJStateChanged();

public Q_SLOTS:
    void startDownloadWFile(const QString &fileName) { Start(LoadingW, fileName); }
    void startDownloadJFile(const QString &fileName) { Start(LoadingJ, fileName); }
    void startDownloadWJJsonFile(const QString &fileName) { Start(LoadingJson, fileName); }
    void abort();

private:
    void Start(State loading, const QString &fileName);
    void End(bool isLoaded);
    void TakeProgress(qint64 read, qint64 total);
    void Finish();

    const QString server;
    QNetworkAccessManager network;
    // Deleted later, from the event loop, because Finish lets go of the reply while the reply's
    // own signal is still being delivered.
    std::unique_ptr<QNetworkReply, QScopedPointerDeleteLater> reply;
    std::unique_ptr<QSaveFile> file;
    int state = Idle;
    int percentage = 0;
};
