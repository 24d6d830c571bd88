#include "host/screen/JobQuestions.h"

#include "PropertyGroups.h"
#include "messages/ErrorFormatter.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

#include <QCoreApplication>

struct JobQuestion {
    PropertyRow<BoolProperty> flag; ///< true while the job is held
    PropertyRow<TriggerProperty> yes, no;
    const char *title, *message;
    bool namesLabels = false;

    static std::vector<JobQuestion> All();
};

std::vector<JobQuestion> JobQuestion::All() {
    using namespace Application;
    return {
        {PrintOperations::MediaMismatchWaitingForACK, ManualPrintQueue::MediaMismatchContinueJob,
         ManualPrintQueue::MediaMismatchCloseJob,
         QT_TRANSLATE_NOOP("PrinterMessage", "Print on these labels?"),
         QT_TRANSLATE_NOOP("PrinterMessage", "The job needs <Parameter>. Loaded: <Parameter>."),
         true},
        {Error::ReceivedPrintJobHasRfidActionsButNoInlaysFound,
         RfidEncoderOperations::RfidUndetectedContinueJob,
         RfidEncoderOperations::RfidUndetectedCloseJob,
         QT_TRANSLATE_NOOP("PrinterMessage", "Print without RFID?"),
         QT_TRANSLATE_NOOP("PrinterMessage", "The job writes RFID tags. These labels have none, "
                                             "or RFID is off under Settings > RFID.")},
        {Error::ReceivedPrintJobHasNoRfidActionsButInlaysFound,
         RfidEncoderOperations::RfidUndetectedContinueJob,
         RfidEncoderOperations::RfidUndetectedCloseJob,
         QT_TRANSLATE_NOOP("PrinterMessage", "Print without writing the RFID tags?"),
         QT_TRANSLATE_NOOP("PrinterMessage",
                           "These labels have RFID tags. The job does not write them.")},
    };
}

/// The labels that a job needs, and those in the printer.
class JobLabels : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    std::vector<std::string> Names() const {
        const std::string needed =
            Held(Application::PrintOperations::CurrentPrintJobSubstratePartNumber, "");
        const std::string loaded =
            Held(FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber, "");
        return {needed.empty()
                    ? Text(QT_TRANSLATE_NOOP("PrinterMessage", "labels that it does not name"))
                    : needed,
                loaded.empty() || loaded == "MANUAL"
                    ? Text(QT_TRANSLATE_NOOP("PrinterMessage", "Labels without ID"))
                    : loaded};
    }

private:
    static std::string Text(const char *text) {
        return QCoreApplication::translate("PrinterMessage", text).toStdString();
    }
};

void AddJobQuestions(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client, MessageQueue &messages) {
    for (const JobQuestion &question : JobQuestion::All()) {
        const auto report = OwnProperty(
            manager,
            PropertyRow<StringProperty>{"", PropertyGroups::PrinterError.c_str(),
                                        question.flag.name, ErrorFormatter::ErrorInactive.c_str()});
        // Any error of the printer comes first.
        messages.AddErrorLink(ErrorLink::Create(
            {.title = question.title,
             .baseMessage = question.message,
             .remedy = QT_TRANSLATE_NOOP("PrinterMessage", "\"No\" ends the job."),
             .shortTitle = question.title,
             .buttonType = ErrorFormatter::YesNoButtons,
             .iconType = ErrorFormatter::QuestionIcon,
             .priority = 0,
             .propertyName = question.flag.name,
             .extraText = ""},
            *manager));

        const auto flag = OwnProperty(manager, question.flag);
        // The manager keeps the flag, so the flag must not keep the manager.
        const auto tell = [report, question, weakManager = std::weak_ptr(manager),
                           weakClient = std::weak_ptr(client)](const auto &changed) {
            const bool isHeld = std::static_pointer_cast<BoolProperty>(changed)->GetValue();
            std::vector<std::string> labels;
            if (question.namesLabels)
                labels = JobLabels(weakManager.lock(), weakClient.lock()).Names();
            report->SetValue(
                isHeld ? ErrorFormatter::FormatErrorForProperty(ErrorFormatter::ErrorActive, labels)
                       : ErrorFormatter::ErrorInactive);
        };
        flag->AddCallback(tell);
        report->AddCallback([yes = OwnProperty(manager, question.yes),
                             no = OwnProperty(manager, question.no)](const auto &changed) {
            const std::string answer = changed->ToString();
            if (answer == ErrorFormatter::Yes)
                yes->SetValue(true);
            else if (answer == ErrorFormatter::No)
                no->SetValue(true);
        });
        tell(std::shared_ptr<Property>(flag));
    }
}
