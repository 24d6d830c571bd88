#include "simulator/LabelPicture.h"

#include "common/RootPath.h"
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/Lz4Text.h"

#include <QDir>

static QImage ImageOf(const std::vector<unsigned char> &file) {
    return QImage::fromData(file.data(), static_cast<int>(file.size()));
}

QImage PictureOfBitmap(const std::string &packed) {
    static constexpr std::size_t LargestBitmap = 64 << 20;
    return ImageOf(Lz4Text::Unpack(packed, LargestBitmap));
}

QImage PictureOf(JSONPrintJob &page) {
    if (const auto preview = page.GetPreviewImage())
        return ImageOf(preview->second);
    const std::unique_ptr<PrintPage> record = page.GetPrintPage();
    if (!record || record->GetLayers().empty())
        return {};
    // Of several inks black comes last.
    return PictureOfBitmap(record->GetLayers().back().GetPackedBitmap());
}

QImage PictureOfPage(const std::string &pageFile) {
    FileStream file(pageFile, FileStream::READ);
    JSONPrintJob page;
    return page.ImportData(file) ? PictureOf(page) : QImage();
}

void KeepPrinted(const QImage &label) {
    static constexpr unsigned Kept = 100;
    static unsigned printed = 0;
    if (label.isNull())
        return;
    QDir folder(QString::fromStdString(RootPath(std::string("/run/printed"))));
    if (!printed)
        folder.removeRecursively(); // those of an earlier run
    folder.mkpath(".");
    label.save(folder.filePath(QString::number(++printed) + ".png"));
    if (printed > Kept)
        folder.remove(QString::number(printed - Kept) + ".png");
}
