#pragma once

#include "framework/KQDesign.h"

#include <filesystem>
#include <set>

/// The label design that is open, and the prompts through which users fill it in. QML sees it as
/// KQDesignInstance. Labels are counted from 0, prompts from 1; a prompt's number may also come as
/// text. Lengths are those of the label items: 300 are an inch.
class OpenDesign : public KQDesign {
    Q_OBJECT
    Q_PROPERTY(int numLabels READ numLabels NOTIFY numLabelsChanged)
    Q_PROPERTY(int numPrompts READ numPrompts NOTIFY designChanged)
    Q_PROPERTY(double webWidth READ webWidth NOTIFY designChanged)
    Q_PROPERTY(int numLabelsPerRow READ numLabelsPerRow NOTIFY designChanged)
    Q_PROPERTY(double horizontalGap READ horizontalGap NOTIFY designChanged)
    Q_PROPERTY(double verticalGap READ verticalGap NOTIFY designChanged)
    Q_PROPERTY(bool isContinuous READ isContinuous NOTIFY designChanged)
    Q_PROPERTY(bool isLandscape READ isLandscape NOTIFY designChanged)

public:
    static constexpr unsigned UnitsPerInch = 300;

    explicit OpenDesign(QObject *parent);

    std::shared_ptr<PrintEngine::UDF::Design> getDesign() const override { return design; }
    const std::string &File() const { return file; }
    /// With the texts of the user alone: those of the file are samples. Empty without a design.
    std::shared_ptr<PrintEngine::UDF::Design> FilledIn() const;
    /// The same with only one of its labels: there may be thousands.
    std::shared_ptr<PrintEngine::UDF::Design> FilledInLabel(int label) const;

    int numLabels() const { return design ? static_cast<int>(design->labels.size()) : 0; }
    int numPrompts() const { return design ? static_cast<int>(design->prompts.size()) : 0; }
    /// Wide enough for its labels, whatever the file says.
    double webWidth() const;
    int numLabelsPerRow() const { return static_cast<int>(Page().GetColumns()); }
    double horizontalGap() const;
    double verticalGap() const { return Page().verticalGap * UnitsPerInch; }
    bool isContinuous() const { return Page().isContinuous; }
    bool isLandscape() const;

    /// False when there is nothing to see or to print in the file. Then no design is open.
    Q_INVOKABLE bool open(const QString &path);
    /// Whether the file has gone, or is another one, as on a stick that was out.
    Q_INVOKABLE bool hasChanged() const;
    /// Else it would print in others.
    Q_INVOKABLE bool hasFonts() const { return design && design->HasFonts(); }
    /// That of a stored job tells the job how many labels it has now.
    Q_INVOKABLE bool save(const QString &path) const;
    /// Nothing is open then, and no options wait for its next print.
    Q_INVOKABLE void clear();
    Q_INVOKABLE void addLabel();
    Q_INVOKABLE void deleteLabel(int index);
    /// Prints the first label of a design file into another file. The open design stays.
    Q_INVOKABLE bool printJsonMonoPage(const QString &udfFile, const QString &outputPrintJobFile);

    /// The copies are to be asked for. Locked ones never are.
    Q_INVOKABLE bool isPromptAtPrint() const {
        return design && design->asksForCopies && !design->options.GetLockPrintCopies();
    }
    Q_INVOKABLE QString getPromptText(int prompt) const;
    /// One of the codes that follow. A text prompt has none of the names there.
    Q_INVOKABLE int getTemplateItemType(int prompt) const;
    Q_INVOKABLE int convertPromptTypeIndex(const QString &name) const;
    Q_INVOKABLE int getNumberOfPicklistItems(int prompt) const;
    Q_INVOKABLE QString getPicklistItem(int prompt, int item) const;
    /// False when a barcode fed by the prompt cannot hold the text, or gets too long for its label.
    Q_INVOKABLE bool isValidBarcode(int prompt, const QString &text) const;
    Q_INVOKABLE void setTemplateItemValue(int prompt, const QString &text);
    /// Whether each barcode can hold what its prompt has been given. Else the design does not
    /// print.
    Q_INVOKABLE bool areBarcodesValid() const;

signals:
    void numLabelsChanged();
    void designChanged(); ///< another one is open, or none
    void newDesignOpened();

private:
    /// Without a design all sizes are 0.
    const PrintEngine::UDF::PageProperties &Page() const;
    const PrintEngine::UDF::Prompt &PromptAt(int prompt) const;
    void TakeOutSamples(PrintEngine::UDF::Design &copy) const;

    std::shared_ptr<PrintEngine::UDF::Design> design;
    std::set<unsigned> filledPrompts;
    std::string file;
    std::filesystem::file_time_type fileTime;
};
