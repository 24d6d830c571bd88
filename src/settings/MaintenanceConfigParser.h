#pragma once

#include "core/platform/RapidJsonFileReader.h"
#include "settings/MaintenanceInstruction.h"

#include <QMap>
#include <QStringList>

/// Which steps of maintenance this printer offers. A file names them by their keys and may choose a
/// page for each; the texts are those that the application knows.
class MaintenanceConfigParser {
public:
    void InitializeMaintenanceConfigTable();
    /// Adds what the file lists. False when there is still nothing to offer.
    bool ReadMaintenanceConfigFile();
    void PopulateInstructionsTable(ZekoJsonFileReader &reader, const std::string &key);

    QStringList GetCleaningConfiguration() const { return partsCleaning; }
    QStringList GetPartReplacementConfiguration() const { return partsReplacement; }
    bool HasCleaningConfiguration() const { return !partsCleaning.isEmpty(); }
    bool HasPartReplacementConfiguration() const { return !partsReplacement.isEmpty(); }
    bool HasCleanInkCartridgesConfiguration() const {
        return maintenanceButtons.contains("CleanInkCartridges");
    }
    bool HasAlignPrintheadConfiguration() const {
        return maintenanceButtons.contains("AlignPrinthead");
    }
    bool HasPrintTestLabelConfiguration() const {
        return maintenanceButtons.contains("PrintTestLabel");
    }

    // An unknown key has no texts and the general page.
    QString GetMenuDisplayString(const QString &key) { return table[key].menuDisplayString; }
    QString GetInstructionHeader(const QString &key) { return table[key].instructionHeader; }
    QString GetInstructionText(const QString &key) { return table[key].instructionText; }
    bool IsUseDefaultQml(const QString &key) { return table[key].useDefaultQml; }
    QString GetAlternateQmlName(const QString &key) { return table[key].alternateQmlName; }

private:
    QStringList partsCleaning, partsReplacement, maintenanceButtons;
    QMap<QString, MaintenanceInstruction> table;
};
