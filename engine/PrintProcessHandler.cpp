#include "engine/PrintProcessHandler.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "common/ReplaceFile.h"
#include "engine/JSONPrintJob.h"
#include "engine/LabelPainter.h"
#include "engine/Lz4Text.h"

#include <QBuffer>

#include <algorithm>

using namespace PrintEngine::Printing;

std::shared_ptr<PrintProcessHandler> PrintProcessHandler::GetInstance() {
    static const auto instance = std::make_shared<PrintProcessHandler>();
    return instance;
}

std::shared_ptr<PrintProcessHandler> PrintProcessHandler::GetOwn() {
    const auto shared = GetInstance();
    const std::lock_guard lock(shared->inUse);
    return std::make_shared<PrintProcessHandler>(*shared);
}

std::uint32_t PrintProcessHandler::GetPrinterDPI() const {
    static constexpr std::uint32_t Usual = 300;
    const auto service = client.lock();
    if (!service)
        return Usual;
    const auto property =
        service
            ->GetExternalProperty<Property>(ComponentIdentifiers::FirmwareDriver,
                                            PropertyNames::DotsPerInch, PropertyGroups::General)
            .lock();
    return property ? QString::fromStdString(property->ToString()).toUInt() : Usual;
}

std::string PrintProcessHandler::GetPrintOptionsAndPathAsJsonString(const std::string &path) const {
    rapidjson::StringBuffer text;
    rapidjson::Writer writer(text);
    writer.StartObject();
    writer.Key("Path");
    writer.String(path.c_str());
    writer.Key("Options");
    // Without options of the user's the design's own hold.
    writer.String(opened.options.GetWasResetFromPrinter() ? opened.options.ToString().c_str() : "");
    writer.EndObject();
    return text.GetString();
}

void PrintProcessHandler::OpenDesign(const FilePath &path) {
    SetDesign(UDF::Design::Load(path), path);
}

void PrintProcessHandler::SetDesign(const std::shared_ptr<IDesign> &newDesign) {
    SetDesign(std::dynamic_pointer_cast<UDF::Design>(newDesign), "");
}

void PrintProcessHandler::SetDesign(const std::shared_ptr<UDF::Design> &newDesign,
                                    const FilePath &file) {
    OpenedDesign next;
    if (newDesign) {
        next.design = newDesign;
        next.file = file.path;
    }
    next.options = opened.options.GetWasResetFromPrinter() ? opened.options : next.design->options;
    opened = std::move(next);
    bitmap.reset();
}

void PrintProcessHandler::GeneratePageMap() {
    const auto ranges = opened.options.GetPrintRanges();
    const auto isWanted = [&](std::uint32_t label) {
        return !opened.options.GetUseRange() ||
               std::ranges::any_of(ranges, [&](const PrintRange &range) {
                   return range.first <= label && label <= range.second;
               });
    };
    Row labels;
    for (std::uint32_t label = 1; label <= opened.design->labels.size(); ++label)
        if (isWanted(label))
            labels.push_back(static_cast<int>(label) - 1);
    if (opened.options.GetReverseOrder())
        std::ranges::reverse(labels);

    const std::size_t columns = opened.design->GetActiveRegion().pageProperties.GetColumns();
    opened.pages.clear();
    for (std::size_t first = 0; first < labels.size(); first += columns) {
        const auto begin = labels.begin() + static_cast<std::ptrdiff_t>(first);
        Row &row = opened.pages.emplace_back(
            begin, begin + static_cast<std::ptrdiff_t>(std::min(columns, labels.size() - first)));
        row.resize(columns, -1);
    }
}

void PrintProcessHandler::GenerateMonochromeBitmap(std::uint32_t page) {
    Draw(page < opened.pages.size() ? opened.pages[page] : Row());
}

void PrintProcessHandler::Draw(const Row &row) {
    QImage image;
    if (!row.empty())
        image = Rendering::DrawLabels(*opened.design, row, GetPrinterDPI(), QImage::Format_Mono);
    bitmap = image.isNull() ? nullptr : std::make_shared<MonochromeBitmap>(std::move(image));
}

bool PrintProcessHandler::WriteMonoBitmapToFile(std::uint32_t page,
                                                PostPrintOperationType operation, bool isLast,
                                                bool waitsForDisk) {
    return page < opened.pages.size() &&
           WritePage(jobFolder / std::to_string(page), page, operation, isLast, waitsForDisk);
}

bool PrintProcessHandler::WriteMonoBitmapToFile(const FilePath &file) const {
    return WritePage(file.path, 0, PostPrintOperationType::Cut, true, true);
}

bool PrintProcessHandler::WritePage(const std::filesystem::path &file, std::uint32_t page,
                                    PostPrintOperationType operation, bool isLast,
                                    bool waitsForDisk) const {
    if (!bitmap || bitmap->GetImage().isNull())
        return false;

    static constexpr double MilsPerInch = 1000;
    const QImage &image = bitmap->GetImage();
    const auto mils = [&](int dots) {
        return static_cast<std::uint32_t>(std::lround(dots * MilsPerInch / image.logicalDpiX()));
    };
    QBuffer preview;
    image.save(&preview, "PNG");

    auto record = std::make_unique<PrintPage>(0);
    record->SetEndOfJob(isLast);
    record->SetJobId(file.parent_path().filename());
    record->SetLabelWidth(mils(image.width()));
    record->SetLabelHeight(mils(image.height()));
    record->SetPageNumber(page);
    record->AddPostPrintOperation(operation);
    record->AddLayer(PageLayer(Lz4Text::Pack(bitmap->GetRawBitmapFile())));
    record->SetPreview({preview.data().begin(), preview.data().end()});
    JSONPrintJob job;
    job.AddPrintPage(std::move(record));

    // The printer service may read the page at any time.
    std::vector<unsigned char> content;
    return job.ExportData(content) &&
           ReplaceFile(file, {reinterpret_cast<const char *>(content.data()), content.size()},
                       waitsForDisk);
}

bool PrintProcessHandler::UpdateDesignHeader() {
    opened.design->options = opened.options;
    return opened.file.empty() || opened.design->Save(opened.file);
}

std::string PrintProcessHandler::GetMediaName() const {
    const auto found = opened.design->header.find("MediaName");
    return found == opened.design->header.end() ? "" : found->second;
}
