#pragma once

#include "accessories/AbstractPostPrintOperation.h"

/// For printers whose cutter is built in: they get the user's cut again when it or the labels
/// change.
class UserPostPrintOperation : public AbstractPostPrintOperation {
public:
    static std::shared_ptr<UserPostPrintOperation>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client) {
        auto model = TaskQueue::Hold(new UserPostPrintOperation(manager, client));
        NoteCutChanges(model);
        NoteChanges(model, model->substrateIsContinuous, CutChanged);
        model->Note(CutChanged);
        return model;
    }

    bool IsCurrentSubstrateContinuous() const override { return substrateIsContinuous->GetValue(); }

private:
    using AbstractPostPrintOperation::AbstractPostPrintOperation;

    void Answer(unsigned) override { SetUserPostPrintOperationCut(); }
};
