/*
 * Binds the cutter's settings to the printer's properties, for the classes that edit them and
 * those that turn them into orders. The position belongs to the job handler, the rows and cut
 * types to the application.
 */
#pragma once

#include "properties/Application.h"
#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// Where and how the user wants the cutter to cut.
class CutterSettings : public PrinterModel {
public:
    /// As the printer counts them.
    enum Position : unsigned {
        // These numbers are written to the printer as they are, 0 to 5 from top to bottom, so a
        // new entry in between would shift the meaning of those after it.
        EndOfLabel,
        EndOfJob,
        Never,
        UsePrintFileSettings,
        CutAfterSet,
        CutAfterSetBothCut
    };

    // Bound in the constructor, unlike the others, because its initial value differs between
    // derived classes.
    Bound<UInt32Property> position;
    Bound<UInt32Property> fullCutRows =
        Bind(Application::PrintOperations::CutAfterSetIntervalPages);
    Bound<UInt32Property> perforationCutRows =
        Bind(Application::PrintOperations::CutAfterSetIntervalPagesPerforated);
    // 0 is a full cut, 1 a perforation.
    Bound<UInt32Property> endOfJobCutType = Bind(Application::PrintOperations::EndOfJobCutType);
    Bound<UInt32Property> cutAfterSetCutType =
        Bind(Application::PrintOperations::CutAfterSetCutType);

protected:
    // Protected, so the class serves as a base only. CutLocation passes EndOfJob,
    // AbstractPostPrintOperation UsePrintFileSettings.
    CutterSettings(const std::shared_ptr<PropertyManager> &manager,
                   const std::shared_ptr<VOXLServerAgent> &client, Position initial)
        : PrinterModel(manager, client),
          position(Bind(JobHandler::General::SubstrateCutPosition, initial)) {}
};
