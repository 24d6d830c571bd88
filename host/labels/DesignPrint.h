#pragma once

#include "engine/PrintProcessHandler.h"
#include "host/labels/OpenDesign.h"

/// How the open design prints: which labels side by side, and the job of a filled-in template. QML
/// sees it as KQPrintProcessorInstance.
class DesignPrint : public QObject {
    Q_OBJECT
    Q_PROPERTY(int numPrintPages READ numPrintPages NOTIFY pageMapChanged)
    Q_PROPERTY(int numPrintLabels READ numPrintLabels NOTIFY pageMapChanged)

public:
    DesignPrint(const OpenDesign &open, QObject *parent) : QObject(parent), open(open) {}

    int numPrintPages() const { return static_cast<int>(pages.size()); }
    int numPrintLabels() const { return labels; }

    /// Lays out the labels as the design's options say: one page a row.
    Q_INVOKABLE void generatePageMap();
    /// The label of the design at a place of a row; -1 where there is none.
    Q_INVOKABLE int getNextLabelIndexForPage(int row, int column) const;

    /// Makes a job of the design, with the texts that its prompts have been given, in a new folder
    /// below the given one, and gives its path. Without copies the design's own number holds.
    /// Empty on failure, also when a barcode cannot hold its text.
    Q_INVOKABLE QString setupTemplateDirectoryAndDataForPrint(const QString &folder, int copies);
    Q_INVOKABLE int getNumTWXCopies() const;

    // A label never changes its length with its texts, and each drawing measures them anew.
    Q_INVOKABLE void updateTextForEditor() {}
    Q_INVOKABLE void resetLengthOverride() {}
    Q_INVOKABLE void updateAutosize(int) {}
    Q_INVOKABLE double resizeIfNecessary(bool) { return 0; }

signals:
    void pageMapChanged();

private:
    const OpenDesign &open;
    std::vector<PrintEngine::Printing::PrintProcessHandler::Row> pages;
    int labels = 0;
};
