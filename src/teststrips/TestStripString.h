/*
 * Holds the English source texts as QString constants and picks the one for a cutter.
 * QT_TRANSLATE_NOOP only marks a literal for Qt's extraction tools under the context
 * TestStripMessage and leaves it untranslated, so words in the user's language need a later lookup
 * with that same context and the exact text. STRIP_ROWS and STRIP_LABELS name many of these
 * constants, so renaming one here means renaming it there. Being inline, each constant is a single
 * object shared by the sources that include the header.
 */
#pragma once

#include <QString>

/// The texts of the test strips, on paper and on the screen. Misspelt ones stay: they are the keys
/// of the translations.
namespace TestStripString {
// A new text has to stand as a literal inside the macro: Qt's extraction reads the source and not
// run-time values, so a variable there would not be collected.
inline const QString ST_Device_list = QT_TRANSLATE_NOOP("TestStripMessage", "Device List");
// Product name, firmware version and serial number have page labels in STRIP_LABELS but no line in
// STRIP_ROWS.
inline const QString ST_Product_name = QT_TRANSLATE_NOOP("TestStripMessage", "Product Name");
inline const QString ST_Firmware_version =
    QT_TRANSLATE_NOOP("TestStripMessage", "Firmware Version");
inline const QString ST_Serial_number = QT_TRANSLATE_NOOP("TestStripMessage", "Serial Number");
inline const QString ST_Name = QT_TRANSLATE_NOOP("TestStripMessage", "Name");
inline const QString ST_Description = QT_TRANSLATE_NOOP("TestStripMessage", "Description");
inline const QString ST_TPH = QT_TRANSLATE_NOOP("TestStripMessage", "TPH");
inline const QString ST_Ethernet = QT_TRANSLATE_NOOP("TestStripMessage", "Ethernet");
// Serves twice in STRIP_ROWS, as the heading of a group and as the label of its on/off row, so new
// wording alters both. ST_Bluetooth does the same.
inline const QString ST_Wi_FI = QT_TRANSLATE_NOOP("TestStripMessage", "Wi-FI");
inline const QString ST_Bluetooth = QT_TRANSLATE_NOOP("TestStripMessage", "Bluetooth");
inline const QString ST_Accessory = QT_TRANSLATE_NOOP("TestStripMessage", "Accessory");
inline const QString ST_Support = QT_TRANSLATE_NOOP("TestStripMessage", "Support");
inline const QString ST_Not_Support = QT_TRANSLATE_NOOP("TestStripMessage", "Not Support");
inline const QString ST_active = QT_TRANSLATE_NOOP("TestStripMessage", "Active");
inline const QString ST_not_active = QT_TRANSLATE_NOOP("TestStripMessage", "Not Active");
inline const QString ST_unknown = QT_TRANSLATE_NOOP("TestStripMessage", "Unknown");
inline const QString ST_Tear_Bar = QT_TRANSLATE_NOOP("TestStripMessage", "Tear Bar");
inline const QString ST_Full_Cutter = QT_TRANSLATE_NOOP("TestStripMessage", "Full Cutter");
inline const QString ST_Half_Cutter = QT_TRANSLATE_NOOP("TestStripMessage", "Half Cutter");
inline const QString ST_Perforation_Cutter =
    QT_TRANSLATE_NOOP("TestStripMessage", "Perforation Cutter");
inline const QString ST_Peel_wo_Label_Taken_Sensor =
    QT_TRANSLATE_NOOP("TestStripMessage", "Peel without Label Taken Sensor");
inline const QString ST_Peel_with_Label_Taken_Sensor =
    QT_TRANSLATE_NOOP("TestStripMessage", "Peel with Label Taken Sensor");
inline const QString ST_Pixel_Array = QT_TRANSLATE_NOOP("TestStripMessage", "Pixel Array");
inline const QString ST_Status_print =
    QT_TRANSLATE_NOOP("TestStripMessage", "Printer Configuration");
// From here to ST_Lifetime_Cuts the constants roughly follow the sections of STRIP_ROWS. The order
// on the strip comes from that macro, so moving a line here moves nothing there.
inline const QString ST_Printing = QT_TRANSLATE_NOOP("TestStripMessage", "Printing");
inline const QString ST_Print_speed = QT_TRANSLATE_NOOP("TestStripMessage", "Print Speed");
inline const QString ST_Print_position_X =
    QT_TRANSLATE_NOOP("TestStripMessage", "Print Position X");
inline const QString ST_Print_position_Y =
    QT_TRANSLATE_NOOP("TestStripMessage", "Print Position Y");
inline const QString ST_Backfeed_delay = QT_TRANSLATE_NOOP("TestStripMessage", "Backfeed Delay");
inline const QString ST_Print_on_demand = QT_TRANSLATE_NOOP("TestStripMessage", "Print On Demand");
inline const QString ST_Printhead_presssure =
    QT_TRANSLATE_NOOP("TestStripMessage", "Printhead Presssure");
// STRIP_ROWS has this line as PRINTED, without a value getter, yet STRIP_LABELS still gives the
// page its label. The value is the inverse of the setting: GetPrintheadAutoLiftDisabled returning
// true passes false to OnOff.
inline const QString ST_Printhead_auto_lift =
    QT_TRANSLATE_NOOP("TestStripMessage", "Printhead Auto Lift");
inline const QString ST_TPH_temperature = QT_TRANSLATE_NOOP("TestStripMessage", "TPH Temperature");
inline const QString ST_Energy_voltage = QT_TRANSLATE_NOOP("TestStripMessage", "Energy Voltage");
inline const QString ST_Labels = QT_TRANSLATE_NOOP("TestStripMessage", "Labels");
inline const QString ST_Label_roll_type = QT_TRANSLATE_NOOP("TestStripMessage", "Label Roll Type");
inline const QString ST_Label_part_number =
    QT_TRANSLATE_NOOP("TestStripMessage", "Label Part Number");
inline const QString ST_Ribbon = QT_TRANSLATE_NOOP("TestStripMessage", "Ribbon");
inline const QString ST_Printing_method = QT_TRANSLATE_NOOP("TestStripMessage", "Printing Method");
// The Labels and Ribbon sections share this word, so only the section title tells which percentage
// is meant.
inline const QString ST_Remaining = QT_TRANSLATE_NOOP("TestStripMessage", "Remaining");
inline const QString ST_Ribbon_type = QT_TRANSLATE_NOOP("TestStripMessage", "Ribbon Type");
inline const QString ST_Printer_mode = QT_TRANSLATE_NOOP("TestStripMessage", "Printer Mode");
inline const QString ST_Accessory_mode = QT_TRANSLATE_NOOP("TestStripMessage", "Accessory Mode");
inline const QString ST_Sub_mode = QT_TRANSLATE_NOOP("TestStripMessage", "Sub Mode");
inline const QString ST_offset = QT_TRANSLATE_NOOP("TestStripMessage", "Offset");
inline const QString ST_Cut_position = QT_TRANSLATE_NOOP("TestStripMessage", "Cut Position");
// A section title in STRIP_ROWS only; STRIP_LABELS has no getter for it.
inline const QString ST_Interfaces = QT_TRANSLATE_NOOP("TestStripMessage", "Interfaces");
inline const QString ST_Host_name = QT_TRANSLATE_NOOP("TestStripMessage", "Host Name");
// This and the next four label rows under both Ethernet and Wi-Fi, and the Mac address also one
// under Bluetooth. STRIP_LABELS lists each once, so the wording has to suit every group.
inline const QString ST_DHCP = QT_TRANSLATE_NOOP("TestStripMessage", "DHCP");
inline const QString ST_IP_address = QT_TRANSLATE_NOOP("TestStripMessage", "IP Address");
inline const QString ST_Subnet_mask = QT_TRANSLATE_NOOP("TestStripMessage", "Subnet Mask");
inline const QString ST_Gateway = QT_TRANSLATE_NOOP("TestStripMessage", "Gateway");
inline const QString ST_Mac_address = QT_TRANSLATE_NOOP("TestStripMessage", "Mac Address");
inline const QString ST_Network_services =
    QT_TRANSLATE_NOOP("TestStripMessage", "Network Services");
inline const QString ST_Raw_port = QT_TRANSLATE_NOOP("TestStripMessage", "Raw Port");
inline const QString ST_Notifications = QT_TRANSLATE_NOOP("TestStripMessage", "Notifications");
inline const QString ST_Wrong_label = QT_TRANSLATE_NOOP("TestStripMessage", "Wrong Label");
// Fed by the inverse of its setting: GetDoNotShowNewLabelRollDetected returning true passes false
// to OnOff.
inline const QString ST_Manual_adjustment =
    QT_TRANSLATE_NOOP("TestStripMessage", "Manual Adjustment");
// The page getters for this line say platen roller instead: getPlatenRollerMismatch and
// getStringPlatenRollerMismatch.
inline const QString ST_Print_roller_mismatch =
    QT_TRANSLATE_NOOP("TestStripMessage", "Print Roller Mismatch");
inline const QString ST_Ribbon_width_mismatch =
    QT_TRANSLATE_NOOP("TestStripMessage", "Ribbon Width Mismatch");
inline const QString ST_Region = QT_TRANSLATE_NOOP("TestStripMessage", "Region");
inline const QString ST_Language = QT_TRANSLATE_NOOP("TestStripMessage", "Language");
inline const QString ST_Keyboard = QT_TRANSLATE_NOOP("TestStripMessage", "Keyboard");
inline const QString ST_Measurement_unit =
    QT_TRANSLATE_NOOP("TestStripMessage", "Measurement Unit");
// The two units are values of the ST_Measurement_unit row and not labels: IsMeasurementUnitMM
// picks millimeters when true, inches otherwise.
inline const QString ST_Unit_Inches = QT_TRANSLATE_NOOP("TestStripMessage", "inches");
inline const QString ST_Unit_Millimeters = QT_TRANSLATE_NOOP("TestStripMessage", "millimeters");
inline const QString ST_Date_Time_Format =
    QT_TRANSLATE_NOOP("TestStripMessage", "Date / Time Format");
// Only the label is a text from here. The row's value, hh:mm:ss with or without AM/PM, is a plain
// literal in STRIP_ROWS and is not marked for translation.
inline const QString ST_Time = QT_TRANSLATE_NOOP("TestStripMessage", "Time");
inline const QString ST_Date = QT_TRANSLATE_NOOP("TestStripMessage", "Date");
inline const QString ST_Time_zone = QT_TRANSLATE_NOOP("TestStripMessage", "Time Zone");
inline const QString ST_Display = QT_TRANSLATE_NOOP("TestStripMessage", "Display");
inline const QString ST_Brightness = QT_TRANSLATE_NOOP("TestStripMessage", "Brightness");
inline const QString ST_Powersave_mode = QT_TRANSLATE_NOOP("TestStripMessage", "Powersave Mode");
inline const QString ST_ZPL = QT_TRANSLATE_NOOP("TestStripMessage", "ZPL");
// This text and the next say Manual, which their identifiers leave out. The translation key is the
// text, so look for Manual Label Width.
inline const QString ST_Label_width = QT_TRANSLATE_NOOP("TestStripMessage", "Manual Label Width");
inline const QString ST_Label_length = QT_TRANSLATE_NOOP("TestStripMessage", "Manual Label Length");
inline const QString ST_DPI = QT_TRANSLATE_NOOP("TestStripMessage", "DPI");
inline const QString ST_Storage = QT_TRANSLATE_NOOP("TestStripMessage", "Storage");
inline const QString ST_Default_storage = QT_TRANSLATE_NOOP("TestStripMessage", "Default Storage");
inline const QString ST_Security = QT_TRANSLATE_NOOP("TestStripMessage", "Security");
inline const QString ST_PIN_protection = QT_TRANSLATE_NOOP("TestStripMessage", "PIN Protection");
inline const QString ST_Extras = QT_TRANSLATE_NOOP("TestStripMessage", "Extras");
inline const QString ST_PH_Clean_Interval =
    QT_TRANSLATE_NOOP("TestStripMessage", "PH Clean Interval");
inline const QString ST_Cutter_Maintenance =
    QT_TRANSLATE_NOOP("TestStripMessage", "Cutter Maintenance");
inline const QString ST_Print_info = QT_TRANSLATE_NOOP("TestStripMessage", "Print Info");
// The count behind this line is in feet; STRIP_ROWS multiplies it by MilsInAFoot before Length, so
// 10 feet enter as 120000 mils.
inline const QString ST_Lifetime_Printed =
    QT_TRANSLATE_NOOP("TestStripMessage", "Lifetime Printed");
inline const QString ST_Lifetime_Labels = QT_TRANSLATE_NOOP("TestStripMessage", "Lifetime Labels");
inline const QString ST_Lifetime_Print_Jobs =
    QT_TRANSLATE_NOOP("TestStripMessage", "Lifetime Print Jobs");
inline const QString ST_Lifetime_Cuts = QT_TRANSLATE_NOOP("TestStripMessage", "Lifetime Cuts");
// On and Off are values rather than line labels, but STRIP_LABELS hands both to the page as well.
inline const QString ST_On = QT_TRANSLATE_NOOP("TestStripMessage", "On");
inline const QString ST_Off = QT_TRANSLATE_NOOP("TestStripMessage", "Off");
// From here to ST_Perf_Cut neither STRIP_ROWS nor STRIP_LABELS names the texts, so searching those
// macros does not show where they are used.
inline const QString ST_Low = QT_TRANSLATE_NOOP("TestStripMessage", "Low");
inline const QString ST_Medium = QT_TRANSLATE_NOOP("TestStripMessage", "Medium");
inline const QString ST_High = QT_TRANSLATE_NOOP("TestStripMessage", "High");
inline const QString ST_edge_notched = QT_TRANSLATE_NOOP("TestStripMessage", "Edge Notched");
inline const QString ST_center_notched = QT_TRANSLATE_NOOP("TestStripMessage", "Center Notched");
inline const QString ST_gap_sensed = QT_TRANSLATE_NOOP("TestStripMessage", "Gap Sensed");
inline const QString ST_offset_notched = QT_TRANSLATE_NOOP("TestStripMessage", "Offset Notched");
inline const QString ST_notched = QT_TRANSLATE_NOOP("TestStripMessage", "Notched");
inline const QString ST_continuous = QT_TRANSLATE_NOOP("TestStripMessage", "Continuous");
inline const QString ST_striped = QT_TRANSLATE_NOOP("TestStripMessage", "Striped");
inline const QString ST_Direct_Thermal = QT_TRANSLATE_NOOP("TestStripMessage", "Direct Thermal");
inline const QString ST_Thermal_Transfer =
    QT_TRANSLATE_NOOP("TestStripMessage", "Thermal Transfer");
inline const QString ST_Cutter = QT_TRANSLATE_NOOP("TestStripMessage", "Cutter");
inline const QString ST_Peel = QT_TRANSLATE_NOOP("TestStripMessage", "Peel");
inline const QString ST_wo_labeltaken_snr =
    QT_TRANSLATE_NOOP("TestStripMessage", "w/o label taken sensor");
inline const QString ST_w_labeltaken_snr =
    QT_TRANSLATE_NOOP("TestStripMessage", "with label taken sensor");
inline const QString ST_not_applicable = QT_TRANSLATE_NOOP("TestStripMessage", "Not Applicable");
inline const QString ST_End_Of_Label = QT_TRANSLATE_NOOP("TestStripMessage", "End Of Label");
inline const QString ST_End_Of_Job = QT_TRANSLATE_NOOP("TestStripMessage", "End Of Job");
inline const QString ST_Never = QT_TRANSLATE_NOOP("TestStripMessage", "Never");
inline const QString ST_Use_Source_Option =
    QT_TRANSLATE_NOOP("TestStripMessage", "Use Source Option");
inline const QString ST_Cut_After_Set = QT_TRANSLATE_NOOP("TestStripMessage", "Cut After Set");
// Spaces and the plus sign are part of the key, so even a change of spacing leaves existing
// translations unmatched.
inline const QString ST_Cut_After_Set_Both_Cut =
    QT_TRANSLATE_NOOP("TestStripMessage", "Combine Perf + Full Cut");
inline const QString ST_Full_Cut = QT_TRANSLATE_NOOP("TestStripMessage", "Full Cut");
inline const QString ST_Perf_Cut = QT_TRANSLATE_NOOP("TestStripMessage", "Perf Cut");
// IsStoringInternally picks between these two for the default storage row: true gives Internal,
// false External.
inline const QString ST_external = QT_TRANSLATE_NOOP("TestStripMessage", "External");
inline const QString ST_internal = QT_TRANSLATE_NOOP("TestStripMessage", "Internal");

/// For TestStrip::GetEndCutterSubType.
inline const QString &CutterText(unsigned subType) {
    // Only the low 8 bits count: 0x0102 is masked to 2 and gives Half Cutter. The reference
    // returned is to a namespace constant, not a temporary, so callers may hold on to it.
    switch (subType & 0xFF) {
    // Also the answer while no sub type is held, as GetEndCutterSubType then gives 1. Full Cutter
    // is therefore no proof that a cutter is fitted; IsCutterPresent decides that.
    case 1:
        return ST_Full_Cutter;
    case 2:
        return ST_Half_Cutter;
    case 3:
        return ST_Perforation_Cutter;
    // 0 and anything above 3 after masking end here, so every input has a text; 0x0100 is such a
    // case, since its low byte is 0.
    default:
        return ST_unknown;
    }
}
} // namespace TestStripString
