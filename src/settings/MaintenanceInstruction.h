#pragma once

#include <QString>

/// What the pages show for one step of maintenance.
struct MaintenanceInstruction {
    QString menuDisplayString;
    QString instructionHeader;
    QString instructionText;
    bool useDefaultQml = true;  ///< the general page of its list, else that of alternateQmlName
    QString alternateQmlName{}; ///< without ".qml"
};
