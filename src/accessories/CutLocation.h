#pragma once

#include "properties/Application.h"
#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// Where and how the cutter cuts. The menu counts the positions otherwise than the printer.
class CutLocation : public PrinterModel {
public:
    /// As the printer counts them.
    enum Position : unsigned {
        EndOfLabel,
        EndOfJob,
        Never,
        UsePrintFileSettings,
        CutAfterSet,
        CutAfterSetBothCut
    };

    CutLocation(const std::shared_ptr<PropertyManager> &manager,
                const std::shared_ptr<VOXLServerAgent> &client);

    unsigned MenuIndex() const;
    /// An unknown index changes nothing.
    void SetMenuIndex(unsigned index);

    Bound<UInt32Property> position = Bind(JobHandler::General::SubstrateCutPosition, EndOfJob);
    Bound<UInt32Property> fullCutRows =
        Bind(Application::PrintOperations::CutAfterSetIntervalPages);
    Bound<UInt32Property> perforationCutRows =
        Bind(Application::PrintOperations::CutAfterSetIntervalPagesPerforated);
    // 0 is a full cut, 1 a perforation.
    Bound<UInt32Property> endOfJobCutType = Bind(Application::PrintOperations::EndOfJobCutType);
    Bound<UInt32Property> cutAfterSetCutType =
        Bind(Application::PrintOperations::CutAfterSetCutType);
};
