/*
 * Sends scripts to the printer through its properties, with the emulated resolution at 300 while
 * they print. Launch puts the user's value aside in dpiBeforeStrip, sets 300 and sends the job.
 * The callback added in Create gives the value back once printing is complete, and so does the
 * destructor while the printer is connected.
 */
#include "teststrips/ZPLPrintJobInterface.h"

#include "engine/StringOperation.h"
#include "properties/JobHandler.h"

#include <QByteArray>
#include <QCoreApplication>

static constexpr unsigned ScriptDpi = 300;

std::shared_ptr<ZPLPrintJobInterface>
ZPLPrintJobInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                             const std::shared_ptr<VOXLServerAgent> &client) {
    std::shared_ptr<ZPLPrintJobInterface> sender(new ZPLPrintJobInterface(manager, client));
    // The callback holds the sender weakly: a strong pointer would sit in the sender's own
    // property and keep the sender alive.
    sender->jobPrintingComplete->AddCallback(
        [weak = std::weak_ptr(sender)](const std::shared_ptr<Property> &complete) {
            if (complete->ToString() != TalvoBoolToString(true))
                return;
            // Queued, so the value is restored on the thread of qApp, whichever thread reports the
            // change.
            QMetaObject::invokeMethod(
                qApp,
                [weak] {
                    if (const auto sender = weak.lock())
                        sender->RestoreZplEmulatedDpi();
                },
                Qt::QueuedConnection);
        });
    return sender;
}

ZPLPrintJobInterface::ZPLPrintJobInterface(const std::shared_ptr<PropertyManager> &manager,
                                           const std::shared_ptr<VOXLServerAgent> &client)
    : PrinterModel(manager, client) {
    // Asked for now: at the first print that could hold up the GUI thread.
    using namespace ZplHost::PrintOperations;
    for (const auto &row : {ZPLFormatCharacter, ZPLControlCharacter, ZPLDelimiterCharacter})
        Bind(row.Needs(""));
    Bind(ZPLEmulatedDpi.Needs(""));
}

ZPLPrintJobInterface::~ZPLPrintJobInterface() {
    // Else the next start gives it back.
    if (IsConnected())
        RestoreZplEmulatedDpi();
}

ExternalAppProperty<UInt32Property, unsigned> ZPLPrintJobInterface::EmulatedDpi() const {
    constexpr auto row = ZplHost::PrintOperations::ZPLEmulatedDpi;
    return {client, manager, row.component, row.name, row.group};
}

void ZPLPrintJobInterface::Launch(const std::string &job) {
    if (!client)
        return;
    PreZPLPrintjobSetup();
    Send(JobHandler::PrintOperations::ZPLCommandToProcess,
         QByteArray::fromStdString(job).toBase64().toStdString());
}

// With 203 in use the first job stores 203; a second one finds it there and leaves it, instead of
// storing 300.
void ZPLPrintJobInterface::PreZPLPrintjobSetup() {
    // A second job meanwhile would take ours for the user's.
    if (!dpiBeforeStrip->GetValue())
        dpiBeforeStrip->SetValue(GetZplEmulatedDpi());
    EmulatedDpi().SetValue(ScriptDpi);
}

void ZPLPrintJobInterface::RestoreZplEmulatedDpi() {
    // 0 means that nothing was put aside, and then the printer's resolution is left alone.
    if (const unsigned dpi = dpiBeforeStrip->GetValue())
        EmulatedDpi().SetValue(dpi);
    dpiBeforeStrip->SetValue(0);
}
