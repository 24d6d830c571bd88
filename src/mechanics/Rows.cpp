#include "FeatureNames.h"
#include "Subjects.h"
#include "mechanics/KQAnalogSensorsInfoInterface.h"
#include "mechanics/KQPrintHeadInfoInterface.h"
#include "mechanics/KQPrintSpeed.h"
#include "mechanics/KQPrintheadPressure.h"
#include "mechanics/KQSensorsInfoInterface.h"
#include "mechanics/KQWireInfoInterface.h"

Subject Mechanics() {
    const std::string wires = FeatureNames::wireWrapper + " or " + FeatureNames::wireFlagger;
    return {
        .models =
            {
                {ModelStep::PrintHead, Always, Make(&PrinterModels::printHead)},
                {ModelStep::Sensors, Always, Make(&PrinterModels::sensors)},
                {ModelStep::Wires, wires, Make(&PrinterModels::wires)},
                {ModelStep::AnalogSensors, Always, Make(&PrinterModels::analogSensors)},
            },
        .facades =
            {
                {FacadeStep::PrintHead, Always,
                 Facade<KQPrintHeadInfoInterface>(&VOXLPrinter::GetPrintHeadInfoInterface)},
                {FacadeStep::Sensors, Always,
                 Facade<KQSensorsInfoInterface>(&VOXLPrinter::GetSensorsInfoInterface)},
                {FacadeStep::AnalogSensors, Always,
                 Facade<KQAnalogSensorsInfoInterface>(&VOXLPrinter::GetAnalogSensorsInfoInterface)},
                {FacadeStep::Wires, Always,
                 Facade<KQWireInfoInterface>(&VOXLPrinter::GetWireInfoInterface)},
            },
        .settings =
            {
                {SettingsStep::PrintSpeed, Always, Pair<KQPrintSpeed, PrintSpeed>()},
                {SettingsStep::PrintheadPressure, FeatureNames::printheadPressureSettings,
                 Pair<KQPrintheadPressure, PrintheadPressure>()},
            },
    };
}
