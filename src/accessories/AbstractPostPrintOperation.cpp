/*
 * Sends the printer's job handler the text that says what to do with a printed label, and gathers
 * changes so that several can share one answer.
 */
#include "accessories/AbstractPostPrintOperation.h"

#include "accessories/AccessoryRules.h"

void AbstractPostPrintOperation::SetUserPostPrintOperationCut() const {
    // Both views of the material are passed, the derived class's judgement and the printer's own
    // property, because CutOperation uses one or the other depending on the cut.
    SetUserPostPrintOperation(
        Accessory::CutOperation({.position = position->GetValue(),
                                 .endOfJobCutType = endOfJobCutType->GetValue(),
                                 .cutAfterSetCutType = cutAfterSetCutType->GetValue(),
                                 .fullCutRows = fullCutRows->GetValue(),
                                 .perforationCutRows = perforationCutRows->GetValue(),
                                 .isContinuous = IsCurrentSubstrateContinuous(),
                                 .substrateIsContinuous = substrateIsContinuous->GetValue()}));
}

void AbstractPostPrintOperation::SetUserPostPrintOperation(const std::string &operation) const {
    Send(JobHandler::PrintOperations::UserPostPrintOperation, operation);
}

void AbstractPostPrintOperation::Note(unsigned changes) {
    // fetch_or returns the bits from before, so only the first note posts a task. Bits 1 and 2
    // noted before it runs lead to one Answer(3). The exchange empties the bits before Answer
    // starts, so a change during the answer posts a new task.
    if (noted.fetch_or(changes) == 0)
        tasks.Post([this] { Answer(noted.exchange(0)); });
}
