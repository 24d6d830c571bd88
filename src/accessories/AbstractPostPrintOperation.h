#pragma once

#include "accessories/CutterSettings.h"
#include "core/platform/TaskQueue.h"
#include "properties/FirmwareDriver.h"
#include "property/Watch.h"

#include <atomic>

/// Tells the printer what to do with a label after printing it. What changes is noted, a bit each,
/// and answered on a queue, since an answer may wait for the printer.
class AbstractPostPrintOperation : public CutterSettings {
public:
    AbstractPostPrintOperation(const std::shared_ptr<PropertyManager> &manager,
                               const std::shared_ptr<VOXLServerAgent> &client)
        : CutterSettings(manager, client, UsePrintFileSettings) {}
    AbstractPostPrintOperation(const AbstractPostPrintOperation &) = delete;
    AbstractPostPrintOperation &operator=(const AbstractPostPrintOperation &) = delete;
    virtual ~AbstractPostPrintOperation() = default;

    virtual void SetUserPostPrintOperationCut() const;
    virtual bool IsCurrentSubstrateContinuous() const = 0;
    /// The text is made by PostPrintOperationHelper.
    void SetUserPostPrintOperation(const std::string &operation) const;

    Bound<BoolProperty> substrateIsContinuous =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateIsContinuous);
    Bound<UInt32Property> substrateMode =
        Bind(FirmwareDriver::SubstratePrinterProperties::SubstrateMode, 0);

protected:
    static constexpr unsigned CutChanged = 1;

    /// What comes while changes are answered waits for one more answer.
    void Note(unsigned changes);
    virtual void Answer(unsigned changes) = 0;

    template <typename Model, typename P>
    static void NoteChanges(const std::shared_ptr<Model> &model, const P &property,
                            unsigned change) {
        Watch(model, property, [change](Model &changed) { changed.Note(change); });
    }
    template <typename Model> static void NoteCutChanges(const std::shared_ptr<Model> &model) {
        for (const auto &setting : {model->position, model->fullCutRows, model->perforationCutRows,
                                    model->endOfJobCutType, model->cutAfterSetCutType})
            NoteChanges(model, setting, CutChanged);
    }

private:
    std::atomic<unsigned> noted = 0;

public:
    TaskQueue tasks{5};
};
