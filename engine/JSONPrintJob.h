#pragma once

#include "engine/JsonImporterExporter.h"
#include "engine/PrintPage.h"

#include <memory>
#include <optional>

/// A page of a print job as the record that page files and job streams hold.
class JSONPrintJob : public JsonImporterExporter {
public:
    enum class ImageFormat { Png };
    using Image = std::pair<ImageFormat, std::vector<unsigned char>>;

    void AddPrintPage(std::unique_ptr<PrintPage> page);
    /// Empty when the record is no page.
    std::unique_ptr<PrintPage> GetPrintPage();
    std::optional<Image> GetPreviewImage();

    static std::string ToString(ImageFormat format);
};
