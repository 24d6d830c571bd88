#pragma once

#include "rfid/DataCollector.h"

#include <QtGlobal>

/// The file with what was read from tags, a line a tag: "EPC,3034…,Tag Id,E280…". The printer
/// writes it while a job reads tags. It may hold passwords: its values go nowhere but to the user.
class RfidTagDataCollector : public DataCollector<std::string> {
public:
    /// Name and value, in the order of the line.
    using TagRecord = std::vector<std::pair<std::string, std::string>>;

    // The names, which the user sees translated.
    static constexpr const char *EPCDataIndicator =
        QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "EPC");
    static constexpr const char *TagIdIndicator =
        QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "Tag Id");
    static constexpr const char *UserDataIndicator =
        QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "User Data");
    static constexpr const char *AccessPasswordIndicator =
        QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "Access Password");
    static constexpr const char *KillPasswordIndicator =
        QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "Kill Password");
    static constexpr const char *AfiCodeIndicator =
        QT_TRANSLATE_NOOP("KQRfidReadShowInterface", "Afi Code");

    void SetEPC(const std::string &value) { Add(EPCDataIndicator, value); }
    void SetTagId(const std::string &value) { Add(TagIdIndicator, value); }
    void SetUserData(const std::string &value) { Add(UserDataIndicator, value); }
    void SetAccessPwd(const std::string &value) { Add(AccessPasswordIndicator, value); }
    void SetKillPwd(const std::string &value) { Add(KillPasswordIndicator, value); }
    void SetAfiCode(const std::string &value) { Add(AfiCodeIndicator, value); }

    void AppendDelimiter();
    /// Writes the line; nothing without a value.
    void EndOfRecord();
    void Reset();

    static std::vector<TagRecord> ReadFile();
    static void DeleteFile();

private:
    void Add(const char *name, const std::string &value);

    std::string line;
};
