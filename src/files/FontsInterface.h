#pragma once

#include "files/FileObjectInterface.h"

/// The fonts of the printer and those of the user, one file a family.
class FontsInterface : public FileObjectInterface {
public:
    explicit FontsInterface(const ModelSetup &setup)
        : FileObjectInterface(setup, AppSettings::UserFontsDir(),
                              Application::AppGeneral::FontFilesSortByIndex) {}

    /// All families, with commas between them.
    Bound<StringProperty> printerFonts = Bind(Application::General::PrinterFonts);

    std::wstring SystemDir() const override { return AppSettings::SystemFontsDir(); }

    static std::shared_ptr<FileListerFileEntry> FontFile(const std::wstring &path,
                                                         const std::wstring &family) {
        return std::make_shared<FileListerFileEntry>(
            path, FileOperation::GetFileNameWithoutExtension(family));
    }
    void AddFontFile(const std::wstring &path, const std::wstring &family) {
        AddFile(FontFile(path, family));
    }
};
