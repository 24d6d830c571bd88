#include "core/VOXLPrinter.h"

#include "core/ModelRows.h"

void VOXLPrinter::SetupProperties() { VOXLIF::SetupProperties(); }

void VOXLPrinter::SetupModels(bool emulateSupplies) {
    ModelSetup setup{models, propertyManager, GetServerAgent(), threadFactory, emulateSupplies};
    RunRows(setup, {JobModels(), StateModels(), CalibrationModels(), RfidModels()});
}
