#pragma once

#include "engine/PropertyManager.h"

#include <QJsonObject>

/// Archived values as a JSON file: an object of groups, each an object of names and value texts.
class PreferenceFile : public PropertyArchiverInterface {
public:
    PreferenceFile(const std::filesystem::path &path, const std::filesystem::path &overridePath);
    /// Writes what is left.
    ~PreferenceFile() override;

    /// From now on changes are written at once. Some the printer has to get back.
    void Start() override;
    bool Load(const std::string &group, const std::string &name, std::string &text) override;
    void Save(const std::string &group, const std::string &name, const std::string &text) override;

private:
    static void *WriteChanges(void *self);
    void Write();

    const QString path;
    const QJsonObject overriding;
    std::mutex mutex;
    QJsonObject stored;
    bool changed = false;
    Event wake{false};
    std::unique_ptr<Thread> writer;
};
