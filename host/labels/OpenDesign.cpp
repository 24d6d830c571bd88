/*
 * Holds the open design with its file, the time of that file and the prompts that the user has
 * filled in. open replaces all of these, tells the shared print handler and then emits the
 * signals. Typed texts go into the design itself, next to the samples from the file; FilledIn and
 * FilledInLabel hand out copies without those samples, for printing and preview.
 */
#include "host/labels/OpenDesign.h"

#include "engine/DesignJob.h"
#include "engine/JobMetaData.h"
#include "engine/LabelPainter.h"
#include "engine/StringOperation.h"
#include "jobs/store/DesignFile.h"

using namespace PrintEngine;

OpenDesign::OpenDesign(QObject *parent) : KQDesign(parent) {}

const UDF::PageProperties &OpenDesign::Page() const {
    // Static, because a reference is returned; callers need no check of their own for a missing
    // design.
    static const UDF::PageProperties none{.webWidth = 0};
    return design ? design->GetActiveRegion().pageProperties : none;
}

double OpenDesign::webWidth() const {
    if (!design)
        return 0;
    const UDF::Region &region = design->GetActiveRegion();
    // In landscape the label lies on its side, so its height runs across the web.
    const double label = (isLandscape() ? region.height : region.width) * UnitsPerInch;
    // There is one gap fewer than labels: three labels of 2 inches with gaps of 0.125 take 6.25
    // inches. A web of 6 inches gives way to that, one of 7 wins.
    const double row = label + (numLabelsPerRow() - 1) * (label + horizontalGap());
    return std::max(row, Page().webWidth * UnitsPerInch);
}

double OpenDesign::horizontalGap() const {
    static constexpr double MilsPerInch = 1000;
    return Page().horizontalGap / MilsPerInch * UnitsPerInch;
}

bool OpenDesign::isLandscape() const {
    return Page().orientation == TalvoConvertHelper::PageOrientation::Landscape;
}

bool OpenDesign::open(const QString &path) {
    // The numbers belong to the prompts of the former design and would mark samples of the new one
    // as typed.
    filledPrompts.clear();
    file = path.toStdString();
    std::error_code error;
    // Taken before loading, so a write in between shows up as a change. With an error code nothing
    // is thrown for a missing file.
    fileTime = std::filesystem::last_write_time(file, error);
    design = UDF::Design::Load(file);
    // A design without labels or without a size counts as not loaded, so nobody has to draw it.
    if (design && (design->labels.empty() || Rendering::LabelSize(*design, UnitsPerInch).isEmpty()))
        design.reset();
    {
        // The lock must end before the signals: a slot that calls generatePageMap takes the same
        // one.
        const auto process = Printing::PrintProcessHandler::GetInstance();
        const std::lock_guard lock(process->inUse);
        // The copies chosen for another design are none of this one's.
        process->ResetWasSetFromPrinter();
        process->SetDesign(design, file);
    }
    // Emitted after a failure too, since the former design is gone then as well.
    emit designChanged();
    emit numLabelsChanged();
    emit newDesignOpened();
    return design != nullptr;
}

bool OpenDesign::hasChanged() const {
    std::error_code error;
    // A file that was missing in open and still is gives the same minimum time twice, so it has
    // not changed.
    return std::filesystem::last_write_time(file, error) != fileTime;
}

bool OpenDesign::save(const QString &path) const {
    if (!design || !design->Save(path.toStdString()))
        return false;
    const std::wstring folder = FileOperation::GetDirectory(path.toStdWString());
    JobMetaDataContainer data = JSONJobMetaData::ReadMetaData(folder);
    // The data of a job is brought up to date only if this file is the design which that data
    // names. Any other save is complete here.
    if (DesignFileOf(folder, StringOperation::WStringFromUtf8(data.JobName)) != path.toStdWString())
        return true;
    // A handler of its own leaves the shared one, and what is open there, alone.
    Printing::PrintProcessHandler process;
    process.SetDesign(design, path.toStdWString());
    process.GeneratePageMap();
    Printing::DescribeLabels(process, data);
    return JSONJobMetaData::UpdateMetaData(folder, data);
}

void OpenDesign::clear() {
    if (design)
        open({});
}

void OpenDesign::addLabel() {
    if (!design)
        return;
    design->labels.emplace_back();
    emit numLabelsChanged();
}

void OpenDesign::deleteLabel(int index) {
    if (index < 0 || index >= numLabels())
        return;
    design->labels.erase(design->labels.begin() + index);
    emit numLabelsChanged();
}

bool OpenDesign::printJsonMonoPage(const QString &udfFile, const QString &outputPrintJobFile) {
    // Works from the given file alone; the open design is neither read nor changed.
    const std::shared_ptr<IDesign> printed = UDF::Design::Load(udfFile.toStdString());
    if (!printed)
        return false;
    const auto process = Printing::PrintProcessHandler::GetOwn();
    process->SetDesign(printed);
    process->GenerateMonochromeBitmapForTextCache();
    return process->WriteMonoBitmapToFile(outputPrintJobFile.toStdString());
}

const UDF::Prompt &OpenDesign::PromptAt(int prompt) const {
    static const UDF::Prompt none;
    // Prompts count from 1: prompt 1 is at index 0. Others get the empty prompt, so the getters
    // need no check.
    return prompt >= 1 && prompt <= numPrompts()
               ? design->prompts[static_cast<std::size_t>(prompt) - 1]
               : none;
}

QString OpenDesign::getPromptText(int prompt) const {
    return QString::fromStdString(PromptAt(prompt).text);
}

int OpenDesign::getTemplateItemType(int prompt) const {
    return convertPromptTypeIndex(QString::fromStdString(PromptAt(prompt).type));
}

int OpenDesign::convertPromptTypeIndex(const QString &name) const {
    // The position is the result: picklist 0, barcode 1, image 2, anything else -1. Reordering
    // would change what QML gets.
    static const QStringList types{"picklist", "barcode", "image"};
    return static_cast<int>(types.indexOf(name));
}

int OpenDesign::getNumberOfPicklistItems(int prompt) const {
    return static_cast<int>(PromptAt(prompt).choices.size());
}

QString OpenDesign::getPicklistItem(int prompt, int item) const {
    const auto &choices = PromptAt(prompt).choices;
    return item >= 0 && item < getNumberOfPicklistItems(prompt)
               ? QString::fromStdString(choices[static_cast<std::size_t>(item)])
               : QString();
}

/// What a label shows of a text that a user has typed, scanned or picked. Only a picked one has
/// several lines.
static std::string WithoutControlCharacters(QString text) {
    // Tabs and carriage returns go, line feeds stay: "12\t3\r\n4" becomes "123\n4".
    text.removeIf([](QChar character) {
        return character != '\n' && character.category() == QChar::Other_Control;
    });
    return text.toStdString();
}

bool OpenDesign::isValidBarcode(int prompt, const QString &text) const {
    // Checks the text as setTemplateItemValue would store it. Without a prompt or a design there
    // is nothing to object to.
    return prompt < 1 || !design ||
           design->IsValidBarcode(static_cast<unsigned>(prompt), WithoutControlCharacters(text),
                                  Printing::PrintProcessHandler::GetOwn()->GetPrinterDPI());
}

void OpenDesign::setTemplateItemValue(int prompt, const QString &text) {
    // 0 marks the texts that are no prompt's.
    if (prompt < 1 || !design)
        return;
    design->SetPromptValue(static_cast<unsigned>(prompt), WithoutControlCharacters(text));
    // From now on TakeOutSamples keeps the text of this prompt.
    filledPrompts.insert(static_cast<unsigned>(prompt));
}

void OpenDesign::TakeOutSamples(UDF::Design &copy) const {
    // If the file has samples for prompts 1 and 2 and only 2 was set, 1 becomes blank.
    for (const auto &[prompt, text] : copy.PromptValues())
        if (!filledPrompts.contains(prompt))
            copy.SetPromptValue(prompt, "");
}

std::shared_ptr<UDF::Design> OpenDesign::FilledIn() const {
    if (!design)
        return {};
    // Samples are taken out of a copy, because the editor goes on showing them.
    auto filled = std::make_shared<UDF::Design>(*design);
    TakeOutSamples(*filled);
    return filled;
}

std::shared_ptr<UDF::Design> OpenDesign::FilledInLabel(int label) const {
    if (!design)
        return {};
    // Built from the region and a single label, which spares copying all the others for each
    // preview. An index out of range adds no label.
    auto filled = std::make_shared<UDF::Design>();
    filled->GetActiveRegion() = design->GetActiveRegion();
    if (label >= 0 && label < numLabels())
        filled->labels = {design->labels[static_cast<std::size_t>(label)]};
    TakeOutSamples(*filled);
    return filled;
}

bool OpenDesign::areBarcodesValid() const {
    // Samples and blank texts are passed over, since neither ends up as a barcode on the job.
    return !design || std::ranges::all_of(design->PromptValues(), [this](const auto &value) {
        const auto &[prompt, text] = value;
        return !filledPrompts.contains(prompt) || text.empty() ||
               isValidBarcode(static_cast<int>(prompt), QString::fromStdString(text));
    });
}

#include "moc_OpenDesign.cpp"
