#pragma once

#include "jobs/store/PrintJobInfo.h"
#include "properties/Application.h"
#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

#include <deque>
#include <optional>
#include <stop_token>

/// Has the printer's job handler draw designs: the first label as a design is imported, all labels
/// before a stored one prints. Answers name no job, so one design after the other is asked for.
class DesignRendering : public PrinterModel {
public:
    static std::shared_ptr<DesignRendering> Create(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &client);
    using PrinterModel::PrinterModel;

    /// The design whose first label is being drawn; empty while the job handler is free.
    Bound<StringProperty> pathToTWXJobToProcess =
        Bind(JobHandler::PrintOperations::PathToTWXJobToProcess);
    Bound<StringProperty> pathToRecentlyProcessedJob =
        Bind(Application::PrintOperations::PathToRecentlyProcessedJob);

    // The answers. A flag is set last, and set back by who has taken the answer.
    Bound<BoolProperty> firstPageDone = Bind(Application::PrintOperations::TWXRenderFirstPageDone);
    Bound<BoolProperty> wholeJobDone = Bind(Application::PrintOperations::TWXRenderWholeJobDone);
    Bound<UInt32Property> errorCode = Bind(Application::PrintOperations::TWXReturnErrorCode);
    Bound<StringProperty> jobFolder = Bind(Application::PrintOperations::TWXReturnJobFolderName);

    /// What the job handler reads to draw a copy of the design, with the options that the user has
    /// chosen for it. They count once, and for no other design.
    static std::string TakeRequest(const std::wstring &design, const std::wstring &copy);
    /// Makes a job of a design and gives its folder. Empty text: the design can't be drawn, which
    /// was reported. Nothing at all: no answer came in time, or the wait was stopped.
    std::optional<std::wstring> MakeJob(const std::wstring &design, const std::string &request,
                                        bool isToPrint, const std::stop_token &stop);
    /// The answer for the first label was taken. The folder is empty when there is no job.
    void EndFirstPage(const std::wstring &folder);

    /// Asks for all labels of a job.
    void DrawLabels(const std::shared_ptr<PrintJobInfo> &job);
    /// Whether a job still waits for its labels.
    bool IsDrawing(const std::wstring &folder) const;
    /// The job that an answer for all labels means, if any.
    std::shared_ptr<PrintJobInfo> DrawnJob() const;
    /// That answer was taken. Until then nothing else is drawn.
    void DrawNext();

    std::chrono::milliseconds patience = std::chrono::minutes(5);

private:
    void AskForFirstPage();

    Bound<StringProperty> firstPageRequest =
        Bind(Application::PrintOperations::TWXPrintOptionsAndPathToRenderFirstPage);
    Bound<StringProperty> wholeJobRequest =
        Bind(Application::PrintOperations::TWXPrintOptionsAndPathToRenderWholeJob);
    Bound<BoolProperty> printAfterImport =
        Bind(Application::PrintOperations::PrintTWXJobAfterImport);
    Bound<TriggerProperty> fullyProcessed =
        Bind(Application::PrintOperations::TWXRenderingFullyProcessed);

    struct Drawing {
        std::shared_ptr<PrintJobInfo> job;
        std::string request;
    };

    mutable std::mutex mutex;    ///< guards the three below
    std::string importRequest;   ///< of the job that is being made
    std::wstring newFolder;      ///< that of the last first page
    std::deque<Drawing> waiting; ///< for all their labels; only the first is asked for
};
