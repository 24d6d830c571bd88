/*
 * Fetches one file at a time over the network into "/Store/Config/" and reports its course as a
 * state and a percentage. Start drops the previous transfer, checks the name, opens the target and
 * sends the request. The reply's signals then write the data and lead to Finish, which commits or
 * discards it. Results are set through End, which acts only in a loading state.
 */
#include "files/supplies/KQWJDownloadInterface.h"

#include "common/FileNames.h"
#include "common/RootPath.h"

void KQWJDownloadInterface::setDownloadPercentage(int newPercentage) {
    if (std::exchange(percentage, newPercentage) != newPercentage)
        Q_EMIT downloadPercentageChanged();
}

void KQWJDownloadInterface::setDownloadWJState(int newState) {
    if (std::exchange(state, newState) != newState)
        Q_EMIT downloadWJStateChanged();
}

/// A failure stays one, also when the rest of the answer comes.
void KQWJDownloadInterface::End(bool isLoaded) {
    // The states are linked by their order: LoadingJ is 2, so success gives 4 + 2 * 1 = 6,
    // LoadedJ, and failure gives 7, FailedJ.
    if (state >= LoadingW && state <= LoadingJson)
        setDownloadWJState(LoadedW + 2 * (state - LoadingW) + (isLoaded ? 0 : 1));
}

void KQWJDownloadInterface::Start(State loading, const QString &fileName) {
    if (reply) {
        // abort emits errorOccurred and finished at once. Still connected, they would run End and
        // Finish for a download that is being replaced.
        reply->disconnect(this);
        reply->abort();
        reply.reset();
    }
    file.reset();
    // Comes before the checks, because End ignores a failure unless the state is a loading one.
    setDownloadWJState(loading);
    if (!IsPlainFileName(fileName.toStdString()))
        return End(false);
    file = std::make_unique<QSaveFile>(
        QString::fromStdString(RootPath(std::string("/Store/Config/"))) + fileName);
    if (!file->open(QSaveFile::WriteOnly)) {
        file.reset();
        return End(false);
    }

    // A "#" in the name would otherwise start the URL's fragment: "a#b" goes out as "a%23b". The
    // result is plain ASCII, so Latin-1 loses nothing.
    const QString address = server + QString::fromLatin1(QUrl::toPercentEncoding(fileName));
    reply.reset(network.get(QNetworkRequest(QUrl(address))));
    connect(reply.get(), &QNetworkReply::errorOccurred, this, [this] { End(false); });
    connect(reply.get(), &QNetworkReply::finished, this, &KQWJDownloadInterface::Finish);
    connect(reply.get(), &QNetworkReply::readyRead, this,
            [this] { file->write(reply->readAll()); });
    connect(reply.get(), &QNetworkReply::downloadProgress, this,
            &KQWJDownloadInterface::TakeProgress);
}

void KQWJDownloadInterface::abort() {
    if (reply)
        reply->abort();
}

void KQWJDownloadInterface::TakeProgress(qint64 read, qint64 total) {
    if (total != 0)
        setDownloadPercentage(static_cast<int>(read * 100 / total));
}

void KQWJDownloadInterface::Finish() {
    const bool isComplete = reply->error() == QNetworkReply::NoError;
    reply.reset();
    // Only the flush tells that the disk is full.
    const bool isStored = isComplete && file->flush() && file->commit();
    file.reset(); // an incomplete copy goes, and an older file stays
    End(isStored);
    setDownloadPercentage(100);
}
