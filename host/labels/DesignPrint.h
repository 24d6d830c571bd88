#pragma once

#include "core/platform/TaskQueue.h"
#include "engine/PrintProcessHandler.h"
#include "host/labels/OpenDesign.h"
#include "jobs/store/KQStoredPrintJobsManager.h"

/// How the open design prints: which labels side by side, and the job of a filled-in template. QML
/// sees it as KQPrintProcessorInstance.
class DesignPrint : public QObject {
    Q_OBJECT
    Q_PROPERTY(int numPrintPages READ numPrintPages NOTIFY pageMapChanged)
    Q_PROPERTY(int numPrintLabels READ numPrintLabels NOTIFY pageMapChanged)
    /// Jobs of templates are being drawn. They are not queued yet.
    Q_PROPERTY(bool isDrawingJobs READ isDrawingJobs NOTIFY isDrawingJobsChanged)

public:
    DesignPrint(const OpenDesign &open, QObject *parent) : QObject(parent), open(open) {}
    /// Waits until the jobs are queued that were started.
    ~DesignPrint() override;

    int numPrintPages() const { return static_cast<int>(pages.size()); }
    int numPrintLabels() const { return labels; }
    bool isDrawingJobs() const { return started > 0; }

    /// Lays out the labels as the design's options say: one page a row.
    Q_INVOKABLE void generatePageMap();
    /// The label of the design at a place of a row; -1 where there is none.
    Q_INVOKABLE int getNextLabelIndexForPage(int row, int column) const;

    /// Makes a job of the design, with the texts of its prompts, in a new folder below the given
    /// one, and gives its path: empty on failure, which templateFailed tells as well. Without
    /// copies the design's own number holds.
    Q_INVOKABLE QString setupTemplateDirectoryAndDataForPrint(const QString &folder, int copies);
    /// Makes such a job in the background and prints it once, or tells templateFailed. Its texts
    /// may change at once.
    Q_INVOKABLE void printTemplate(const KQStoredPrintJobsManager *jobs, int copies);
    Q_INVOKABLE int getNumTWXCopies() const;

    // A label never changes its length with its texts, and each drawing measures them anew.
    Q_INVOKABLE void updateTextForEditor() {}
    Q_INVOKABLE void resetLengthOverride() {}
    Q_INVOKABLE void updateAutosize(int) {}
    Q_INVOKABLE double resizeIfNecessary(bool) { return 0; }

signals:
    void pageMapChanged();
    void isDrawingJobsChanged();
    /// The texts tell which label is missing.
    void templateFailed(const QString &texts);

private:
    using PrintProcessHandler = PrintEngine::Printing::PrintProcessHandler;

    /// That of the template.
    std::string Name() const;
    /// What the user has typed: it tells the labels of one template apart.
    QString Texts() const;
    /// A job's folder without its labels, and who can draw them there. Empty on failure.
    std::shared_ptr<PrintProcessHandler> BeginJob(const QString &folder, int copies) const;

    const OpenDesign &open;
    std::vector<PrintProcessHandler::Row> pages;
    int labels = 0;
    int started = 0;
    TaskQueue tasks{4};
};
