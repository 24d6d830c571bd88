#pragma once

#include "engine/Design.h"
#include "engine/MonochromeBitmap.h"
#include "engine/PostPrintOperationHelper.h"
#include "engine/VOXLServerAgent.h"

#include <mutex>

namespace PrintEngine::Printing {
/// Turns the open design into the pages of a job. Most of a process shares one.
class PrintProcessHandler {
public:
    PrintProcessHandler() = default;
    PrintProcessHandler(const PrintProcessHandler &other)
        : client(other.client), opened(other.opened) {}

    /// Held by a caller of the shared one over its whole use, from the first call to the last
    /// result. Never while it waits for the printer: the answer may come on a thread that waits for
    /// this lock.
    std::mutex inUse;

    /// The labels that are printed beside each other, counted from 0.
    using Row = std::vector<int>;

    /// The shared one: the user chooses options for the design that is open there.
    static std::shared_ptr<PrintProcessHandler> GetInstance();
    /// A copy of it, for drawing without a lock and without disturbing the user.
    static std::shared_ptr<PrintProcessHandler> GetOwn();

    void SetupForPrinting(const std::shared_ptr<VOXLServerAgent> &newClient,
                          const std::shared_ptr<PropertyManager> &) {
        client = newClient;
    }
    /// 300 while the printer does not tell it.
    std::uint32_t GetPrinterDPI() const;

    /// The request that the job handler reads.
    std::string GetPrintOptionsAndPathAsJsonString(const std::string &path) const;

    // Without a design, or with a file that cannot be read, an empty one is open, and it has no
    // file.
    void OpenDesign(const FilePath &path);
    bool IsOpen(const FilePath &path) const { return opened.file == path.path; }
    void SetDesign(const std::shared_ptr<IDesign> &newDesign);
    /// The same as opening its file, for a design that was read and changed since.
    void SetDesign(const std::shared_ptr<UDF::Design> &newDesign, const FilePath &file);
    void SetJobPath(const FilePath &folder) { jobFolder = folder.path; }
    const std::filesystem::path &GetJobPath() const { return jobFolder; }
    void ResetDirectDrawFromDesign() { bitmap.reset(); }

    /// Lays out the labels as the options say: one page a row.
    void GeneratePageMap();
    const std::vector<Row> &GetPageMap() const { return opened.pages; }
    std::uint32_t GetNumberOfPages() const {
        return static_cast<std::uint32_t>(opened.pages.size());
    }

    void GenerateMonochromeBitmap(std::uint32_t page);
    /// Writes the bitmap generated last as the page's file into the job's folder; nothing for a
    /// page outside the job.
    bool WriteMonoBitmapToFile(std::uint32_t page, PostPrintOperationType operation, bool isLast,
                               bool waitsForDisk = true);
    /// Writes it into this file, as the only page of a job.
    bool WriteMonoBitmapToFile(const FilePath &file) const;
    /// Draws the first label, whatever the options say.
    void GenerateMonochromeBitmapForTextCache() { Draw({0}); }
    /// Empty when nothing was drawn.
    std::shared_ptr<MonochromeBitmap> GetLastBitmapGeneratedForTextCache() const { return bitmap; }

    const PrintJobOptions &GetPrintOptions() const { return opened.options; }
    void SetPrintOptions(const PrintJobOptions &newOptions) { opened.options = newOptions; }
    std::string GetPrintOptionsAsString() const { return opened.options.ToString(); }
    /// Stores the options in the open design and its file.
    bool UpdateDesignHeader();
    void ResetWasSetFromPrinter() { opened.options.SetWasResetFromPrinter(false); }
    /// The part number of the material that the design is made for; empty when unknown.
    std::string GetMediaName() const;
    std::uint32_t GetPrintSpeed() const { return opened.design->printSpeed; }
    std::uint32_t GetPrintEnergy() const { return opened.design->printEnergy; }
    std::uint32_t GetNumberOfLabelCopies() const { return opened.options.GetPrintCopies(); }
    bool GetIsCollated() const { return opened.options.GetIsCollated(); }

private:
    struct OpenedDesign {
        std::shared_ptr<UDF::Design> design = std::make_shared<UDF::Design>();
        std::filesystem::path file; ///< empty for a design that came from no file
        PrintJobOptions options;
        std::vector<Row> pages;
    };

    void Draw(const Row &row);
    bool WritePage(const std::filesystem::path &file, std::uint32_t page,
                   PostPrintOperationType operation, bool isLast, bool waitsForDisk) const;

    std::weak_ptr<VOXLServerAgent> client;
    OpenedDesign opened;
    std::filesystem::path jobFolder;
    std::shared_ptr<MonochromeBitmap> bitmap;
};
} // namespace PrintEngine::Printing
