#pragma once

#include "files/FontsInterface.h"
#include "files/KQFileManagerItems.h"

/// The fonts for QML. All of them are ready for labels and pages as soon as they are listed.
class KQFonts : public KQFileManagerItems {
    Q_OBJECT
    KQ_MODEL(KQFonts, FontsInterface)
    KQ_MIRROR(QString, printerFonts, printerFonts, " ")

public:
    explicit KQFonts(QObject *parent = nullptr);

    void removeFiles() override;

public Q_SLOTS:
    void refresh() { UpdateFontsList(); }
    /// Reads both folders anew. Of several files of one family only the first is kept.
    void UpdateFontsList();

private:
    /// Empty for what is no font.
    std::string FamilyOf(const std::wstring &path);

    using Version = std::pair<std::wstring, std::filesystem::file_time_type>;

    std::mutex mutex;                        ///< guards the field below
    std::map<Version, std::string> families; ///< of the files that Qt knows, which it never forgets
};
