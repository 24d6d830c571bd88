/*
 * Turns the flags by which the printer holds a job back into yes/no messages, and the user's
 * answer into a trigger for the printer. Each row of a fixed table ties a flag to a report, a text
 * property that the message queue shows. The flag fills the report with the names of the job and
 * its labels, and the answer comes back through that same report. While a question is open,
 * updates of the print queue refresh its names.
 */
#include "host/screen/JobQuestions.h"

#include "PropertyGroups.h"
#include "engine/StringOperation.h"
#include "jobs/queue/PrintQueue.h"
#include "messages/ErrorFormatter.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

#include <QCoreApplication>

#include <algorithm>

struct JobQuestion {
    PropertyRow<BoolProperty> flag; ///< true while the job is held
    PropertyRow<TriggerProperty> yes, no;
    // Literals that are marked for translation but not translated yet, so they stay valid when the
    // table is gone.
    const char *title, *message;

    static std::vector<JobQuestion> All();
};

// Both RFID rows use the same pair of triggers. The first message has three placeholders, the
// others have one, for the job.
std::vector<JobQuestion> JobQuestion::All() {
    using namespace Application;
    return {
        {PrintOperations::MediaMismatchWaitingForACK, ManualPrintQueue::MediaMismatchContinueJob,
         ManualPrintQueue::MediaMismatchCloseJob,
         QT_TRANSLATE_NOOP("PrinterMessage", "Print on these labels?"),
         QT_TRANSLATE_NOOP("PrinterMessage",
                           "<Parameter>\nThe job needs <Parameter>. Loaded: <Parameter>.")},
        {Error::ReceivedPrintJobHasRfidActionsButNoInlaysFound,
         RfidEncoderOperations::RfidUndetectedContinueJob,
         RfidEncoderOperations::RfidUndetectedCloseJob,
         QT_TRANSLATE_NOOP("PrinterMessage", "Print without RFID?"),
         QT_TRANSLATE_NOOP("PrinterMessage",
                           "<Parameter>\nThe job writes RFID tags. These labels have none, "
                           "or RFID is off under Settings > RFID.")},
        {Error::ReceivedPrintJobHasNoRfidActionsButInlaysFound,
         RfidEncoderOperations::RfidUndetectedContinueJob,
         RfidEncoderOperations::RfidUndetectedCloseJob,
         QT_TRANSLATE_NOOP("PrinterMessage", "Print without writing the RFID tags?"),
         QT_TRANSLATE_NOOP(
             "PrinterMessage",
             "<Parameter>\nThese labels have RFID tags. The job does not write them.")},
    };
}

/// The job that is held, the labels that it needs, and those in the printer.
class HeldJob : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    // The order is that of the placeholders: job, labels needed, labels loaded. The first job of
    // the queue is taken for the held one. An empty part number becomes a phrase, as does a loaded
    // "MANUAL".
    std::vector<std::string> Names(const PrintQueue &queue) const {
        std::wstring job = queue.GetJobNameAt(0);
        // "Box|7" becomes "Box/7"; otherwise it would count as two names and push the labels into
        // the wrong places.
        std::ranges::replace(job, L'|', L'/'); // it separates the names
        const std::string needed =
            Held(Application::PrintOperations::CurrentPrintJobSubstratePartNumber, "");
        const std::string loaded =
            Held(FirmwareDriver::SubstratePrinterProperties::SubstratePartNumber, "");
        return {StringOperation::WStringToUtf8(job),
                needed.empty()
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
                     const std::shared_ptr<VOXLServerAgent> &client,
                     const std::shared_ptr<PrintQueue> &queue, MessageQueue &messages) {
    // The manager keeps what calls this, so that must not keep the manager.
    const auto describe = [weakManager = std::weak_ptr(manager), weakClient = std::weak_ptr(client),
                           weakQueue = std::weak_ptr(queue)] {
        // Without a queue there is no job to name, and the report becomes active without names.
        const auto queue = weakQueue.lock();
        return ErrorFormatter::FormatErrorForProperty(
            ErrorFormatter::ErrorActive,
            queue ? HeldJob(weakManager.lock(), weakClient.lock()).Names(*queue)
                  : std::vector<std::string>());
    };
    // The rows are gone after the loop, so the callbacks capture the properties and not the row.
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
        const auto tell = [report, describe](const auto &changed) {
            const bool isHeld = std::static_pointer_cast<BoolProperty>(changed)->GetValue();
            report->SetValue(isHeld ? describe() : ErrorFormatter::ErrorInactive);
        };
        flag->AddCallback(tell);
        // The printer may ask before the queue lists the job.
        queue->printQueueJobsUpdated->AddCallback([report, describe](const auto &) {
            // Refreshes a question only while it is open. The comparison is by prefix because
            // names may follow ErrorActive. An inactive report or an answer stays as it is.
            report->SetValueIf(
                [](const auto &present) {
                    return present.starts_with(ErrorFormatter::ErrorActive);
                },
                describe());
        });
        report->AddCallback([yes = OwnProperty(manager, question.yes),
                             no = OwnProperty(manager, question.no)](const auto &changed) {
            // The text of the question itself arrives here too; it equals neither answer and has
            // no effect.
            const std::string answer = changed->ToString();
            if (answer == ErrorFormatter::Yes)
                yes->SetValue(true);
            else if (answer == ErrorFormatter::No)
                no->SetValue(true);
        });
        // The job may be held already, so the present value is passed on once, after the link and
        // the answers are connected.
        tell(std::shared_ptr<Property>(flag));
    }
}
