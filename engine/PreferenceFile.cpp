/*
 * Keeps values in a JSON object in memory and lets a thread write them to a file. Save changes the
 * object and wakes the thread, which writes the object as a whole; Load asks the overriding values
 * first. The mutex guards the object and its changed flag, but is not held during the slow work on
 * the disk. Before Start, changes stay in memory until the destructor writes them.
 */
#include "engine/PreferenceFile.h"

#include "common/ReplaceFile.h"

#include <QDebug>
#include <QDir>
#include <QFile>
#include <QJsonDocument>

static constexpr unsigned Changed = 1;
static constexpr unsigned Ending = 2;

static QString ToQString(const std::filesystem::path &path) {
    return QString::fromStdString(path.native());
}

// A missing file gives an empty object, as on a first start. No value means that a file exists but
// cannot be opened or holds no JSON object.
static std::optional<QJsonObject> Read(const QString &path) {
    QFile file(path);
    if (!file.exists())
        return QJsonObject();
    if (file.open(QIODevice::ReadOnly)) {
        const auto document = QJsonDocument::fromJson(file.readAll());
        if (document.isObject())
            return document.object();
    }
    qWarning().noquote() << "Preferences that cannot be read:" << path;
    return {};
}

PreferenceFile::PreferenceFile(const std::filesystem::path &path,
                               const std::filesystem::path &overridePath)
    : path(ToQString(path)), overriding(Read(ToQString(overridePath)).value_or(QJsonObject())) {
    if (const auto read = Read(this->path)) {
        stored = *read;
    } else {
        std::error_code error;
        // Sets the unreadable file aside, or the next write would replace it. The error code keeps
        // a failed rename from throwing.
        std::filesystem::rename(path, path.native() + ".bad", error);
    }
}

PreferenceFile::~PreferenceFile() {
    // Ending has to be set before the thread is let go, as nothing else ends its loop. The last
    // Write then saves what the loop left.
    wake.Set(Ending);
    writer.reset();
    Write();
}

void PreferenceFile::Start() {
    if (writer)
        return;
    writer = ThreadFactory::GetNewThread(WriteChanges, 0, 0);
    writer->Start(this, "Preferences");
}

bool PreferenceFile::Load(const std::string &group, const std::string &name, std::string &text) {
    const auto groupKey = QString::fromStdString(group);
    const auto nameKey = QString::fromStdString(name);
    // These values do not change after construction and need no lock.
    QJsonValue value = overriding[groupKey][nameKey];
    if (!value.isString()) {
        const std::lock_guard lock(mutex);
        value = stored.value(groupKey)[nameKey];
    }
    if (!value.isString())
        return false;
    text = value.toString().toStdString();
    return true;
}

void PreferenceFile::Save(const std::string &group, const std::string &name,
                          const std::string &text) {
    const auto groupKey = QString::fromStdString(group);
    {
        const std::lock_guard lock(mutex);
        // This is a copy, so the group has to be put back after the change.
        QJsonObject values = stored[groupKey].toObject();
        values[QString::fromStdString(name)] = QString::fromStdString(text);
        stored[groupKey] = values;
        changed = true;
    }
    wake.Set(Changed);
}

void *PreferenceFile::WriteChanges(void *argument) {
    auto *self = static_cast<PreferenceFile *>(argument);
    while (!(self->wake.WaitAny(Changed | Ending) & Ending)) {
        // Cleared before the write, so that a Save during it sets the event again and gets another
        // round. Cleared afterwards, that wish would be lost.
        self->wake.Clear(Changed);
        self->Write();
    }
    return nullptr;
}

void PreferenceFile::Write() {
    QByteArray text;
    {
        const std::lock_guard lock(mutex);
        if (!std::exchange(changed, false))
            return;
        text = QJsonDocument(stored).toJson();
    }
    QDir().mkpath(QFileInfo(path).path());
    if (ReplaceFile(path.toStdString(), text.toStdString()) && SyncFile(path.toStdString()))
        return;
    const std::lock_guard lock(mutex);
    changed = true; // the next change tries again
}
