/*
 * Supplies the menu entry, header and instructions for the steps of cleaning or replacing a part.
 * The texts lie in one constant table, and InitializeMaintenanceCfgTable copies them row by row
 * into the caller's map, where they are found by key. MaintenanceConfigParser fills its map this
 * way and then changes only the choice of page, so the texts come from here alone. They enter the
 * map in English, marked for translation but not translated; whoever wants another language has to
 * look them up in the context "MaintenanceMessage".
 */
#include "settings/MaintenanceConfig.h"

#include <QCoreApplication>

// QT_TRANSLATE_NOOP only marks a text for Qt's translation tools and yields the literal unchanged,
// which is what lets the table be constexpr. The English text is also what a translation is found
// by, so changing a word or a line break here parts it from its existing translations.
// Neighbouring literals are joined without a gap: "into the " and "label path" need the blank at
// the end of the first. The array takes its size from its rows, so a new step needs nothing but a
// new row.
static constexpr struct {
    // Rows are filled by position and all four fields have the same type, so two swapped texts
    // would compile unnoticed. The key is what the configuration file lists; it is compared with
    // its case and is not marked for translation. It must be unique, since a later row would
    // replace an earlier one in the map. The menu text cannot stand in for it: "CleanPrinthead"
    // and "CleanPrintheadNoMotorMovement" share the menu and the header and differ only in their
    // instructions.
    const char *key, *menu, *header, *text;
} Steps[] = {
    {"CleanPrinthead", QT_TRANSLATE_NOOP("MaintenanceMessage", "Print Head"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Print Head"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "Remove supply and ribbon.\n\n"
                       "Close the locking mechanism and insert the cleaning card into the "
                       "label path until it stops against the print head and print roller.")},
    {"CleanPrintheadNoMotorMovement", QT_TRANSLATE_NOOP("MaintenanceMessage", "Print Head"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Print Head"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Remove the ribbon cartridge.\n"
                       "2. Clean the print head using isopropyl alcohol and a swab.\n\n"
                       "See User's Manual for details.")},
    {"CleanPlatenRoller", QT_TRANSLATE_NOOP("MaintenanceMessage", "Print Roller"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Print Roller"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Wait until all motors have stopped moving.\n"
                       "2. Power off and unplug before performing any service.\n"
                       "3. Open door.\n"
                       "4. Inspect and clean print roller surface.\n\n"
                       "See User's Manual for details.")},
    {"CleanCutter", QT_TRANSLATE_NOOP("MaintenanceMessage", "Cutter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Cutter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Unlatch cutter and push down away from roller.\n"
                       "2. Remove residue from blades with flat-edged tool, then clean with "
                       "isopropyl alcohol.\n"
                       "3. Close cutter and printer.\n"
                       "4. From exit chute, swab back of blades with isopropyl alcohol.\n\n"
                       "See User's Manual for details.")},
    {"CleanEdgeGuides", QT_TRANSLATE_NOOP("MaintenanceMessage", "Edge Guides"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Edge Guides"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "1. Remove supply.\n"
                                             "2. Clean edge guides.\n\n"
                                             "See User's Manual for details.")},
    {"CleanCenterNotch", QT_TRANSLATE_NOOP("MaintenanceMessage", "Center Notch Sensor"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Center Notch Sensor"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "1. Remove supply.\n"
                                             "2. Clean center notch sensor.\n\n"
                                             "See User's Manual for details.")},
    {"CleanGapSensor", QT_TRANSLATE_NOOP("MaintenanceMessage", "Gap Sensor"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Gap Sensor"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "1. Remove supply.\n"
                                             "2. Clean gap sensor.\n\n"
                                             "See User's Manual for details.")},
    {"CleanLabelSensor", QT_TRANSLATE_NOOP("MaintenanceMessage", "Label Sensor"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Label Sensor"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "1. Remove supply.\n"
                                             "2. Clean label sensor.\n\n"
                                             "See User's Manual for details.")},
    {"CleanDiverter", QT_TRANSLATE_NOOP("MaintenanceMessage", "Diverter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Clean Diverter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Wait until all motors have stopped moving.\n"
                       "2. Power off and unplug before performing any service.\n"
                       "3. Open door:\n"
                       "    A. Inspect and clean wrapper surface\n"
                       "    B. Clean print head\n"
                       "    C. Clean roller notch\n"
                       "    D. Clean label sensor\n"
                       "    E. Check part lubrication\n"
                       "    F. Clean diverter\n\n"
                       "See User's Manual for details.")},
    {"ReplacePrinthead", QT_TRANSLATE_NOOP("MaintenanceMessage", "Print Head"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Replace Print Head"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Remove the ribbon cartridge.\n"
                       "2. Pull the shaft backward and remove the print head from the "
                       "system.\n"
                       "3. Unplug the cables.\n"
                       "4. Plug the cables with new print head.\n"
                       "5. Pull the shaft backward and install the print head to the "
                       "system.\n\n"
                       "See User's Manual for details.")},
    {"ReplacePlatenRoller", QT_TRANSLATE_NOOP("MaintenanceMessage", "Print Roller"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Replace Print Roller"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Loosen a bit (turn few rounds) the lock screw on the coupling.\n"
                       "2. Remove the cover cap on the enclosure by turning 90 degrees.\n"
                       "3. Unfasten 3 screws on the side wall and remove the sheet metal "
                       "bracket.\n"
                       "4. Remove the old print roller.\n"
                       "5. Install with new print roller.\n"
                       "6. Secure the sheet metal bracket using 3 screws.\n"
                       "7. Place back the cover cap to the enclosure and turn 90 degrees.\n"
                       "8. Tighten the lock screw on the coupling side.\n\n"
                       "See User's Manual for details.")},
    {"ReplaceCutter", QT_TRANSLATE_NOOP("MaintenanceMessage", "Cutter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Replace Cutter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Loosen mounting screw and remove cutter assembly.\n"
                       "2. Install new cutter assembly and tighten screw, then tap done.\n\n"
                       "See User's Manual for details.")},
    {"ReplaceCutterNoMotorMovement", QT_TRANSLATE_NOOP("MaintenanceMessage", "Cutter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Replace Cutter"),
     QT_TRANSLATE_NOOP("MaintenanceMessage",
                       "1. Unlatch cutter and push down away from roller.\n"
                       "2. Loosen mounting screw and remove cutter assembly.\n"
                       "3. Install new cutter assembly and tighten screw.\n\n"
                       "See User's Manual for details.")},
    {"ReplaceWiper", QT_TRANSLATE_NOOP("MaintenanceMessage", "Wiper"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Replace Wiper"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "1. Wait until all motors have stopped moving.\n"
                                             "2. Open door and replace wiper.\n\n"
                                             "See User's Manual for details.")},
    {"ReplaceTarp", QT_TRANSLATE_NOOP("MaintenanceMessage", "Tarp"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "Replace Tarp"),
     QT_TRANSLATE_NOOP("MaintenanceMessage", "1. Wait until all motors have stopped moving.\n"
                                             "2. Open door and replace tarp.\n\n"
                                             "See User's Manual for tarp replacement procedure.")},
};

// Replaces an entry as a whole, not just its texts. If a file has set useDefaultQml of
// "CleanCutter" to false and named a page, a later call puts it back to true with an empty name.
// So this runs before the configuration is read.
void MaintenanceConfig::InitializeMaintenanceCfgTable(
    QMap<QString, MaintenanceInstruction> &table) {
    // The braces fill the first three members of MaintenanceInstruction in their order there; the
    // other two keep their defaults. "ReplaceWiper" thus gets the menu "Wiper", the header
    // "Replace Wiper", its two instructions, useDefaultQml true and an empty alternateQmlName. All
    // three are strings, so reordering them in the struct means changing this list too.
    for (const auto &step : Steps)
        table.insert(step.key, {step.menu, step.header, step.text});
}
