#pragma once

/// What the configuration strip shows, in its order; the page has a getter for most of it. A value
/// is made from the strip "s" in the words of "t". Labels below a heading are indented.
///   SECTION(title)  HEADING(label)  PRINTED(label, value)  ROW(getter, label, value, unit)
#define STRIP_ROWS(SECTION, HEADING, PRINTED, ROW)                                                 \
    SECTION(ST_Printing)                                                                           \
    ROW(getPrintSpeed, ST_Print_speed, Length(s.GetPrintSpeed(), s), "mm/s")                       \
    ROW(getPrintPositionX, ST_Print_position_X, Offset(s.GetUserXOffsetInMil(), s), "mm")          \
    ROW(getPrintPositionY, ST_Print_position_Y, Offset(s.GetUserYOffsetInMil(), s), "mm")          \
    ROW(getBackfeedDelay, ST_Backfeed_delay, std::to_string(s.GetBackFeedDealy()), "ms")           \
    ROW(getPrintOnDemand, ST_Print_on_demand, t.OnOff(s.GetPrintInDemand()), "")                   \
    ROW(getPrintheadPressure, ST_Printhead_presssure, Pressure(s, t), "")                          \
    PRINTED(ST_Printhead_auto_lift, t.OnOff(!s.GetPrintheadAutoLiftDisabled()))                    \
    ROW(getTPHTemperature, ST_TPH_temperature, std::to_string(s.GetPrintheadTemp()), "ºC")         \
    ROW(getEnergyVoltage, ST_Energy_voltage, Decimals(s.GetPrintheadVoltage(), 2), "V")            \
    SECTION(ST_Labels)                                                                             \
    ROW(getLabelRollType, ST_Label_roll_type, RollType(s, t), "")                                  \
    ROW(getMediaRemaining, ST_Remaining, LabelsLeft(s), "%")                                       \
    ROW(getLabelPartNumber, ST_Label_part_number, t(s.GetSubstratePartNumber()), "")               \
    SECTION(ST_Ribbon)                                                                             \
    ROW(getPrintingMethod, ST_Printing_method, PrintingMethod(s, t), "")                           \
    ROW(getRibbonRemaining, ST_Remaining,                                                          \
        Known(s.IsRibbonSmart(), std::to_string(s.GetRibbonRemaining())), "%")                     \
    ROW(getRibbonType, ST_Ribbon_type,                                                             \
        Known(s.IsRibbonSmart() || s.IsRibbonManual(), t(s.GetRibbonPartNumber())), "")            \
    SECTION(ST_Printer_mode)                                                                       \
    ROW(getAccessoryMode, ST_Accessory_mode, AccessoryMode(s, t), "")                              \
    ROW(getAccesorySubMode, ST_Sub_mode, AccessorySubMode(s, t), "")                               \
    ROW(getOffset, ST_offset, Offset(AccessoryOffset(s), s), "mm")                                 \
    ROW(getCutPosition, ST_Cut_position, CutPosition(s, t), "")                                    \
    SECTION(ST_Interfaces)                                                                         \
    HEADING(ST_Ethernet)                                                                           \
    ROW(getHostName, ST_Host_name, s.GetHostName(), "")                                            \
    ROW(getDHCP, ST_DHCP, t.OnOff(s.GetDhcpIsEnabled()), "")                                       \
    ROW(getIPAddress, ST_IP_address, Known(s.GetEthernetIsConnected(), s.GetIPAddress()), "")      \
    ROW(getSubnetMask, ST_Subnet_mask, Known(s.GetEthernetIsConnected(), s.GetSubnetMask()), "")   \
    ROW(getGateway, ST_Gateway, Known(s.GetEthernetIsConnected(), s.GetGateWay()), "")             \
    ROW(getMacAddr, ST_Mac_address, Known(s.GetEthernetIsConnected(), s.GetMacAddr()), "")         \
    HEADING(ST_Wi_FI)                                                                              \
    ROW(getWifi, ST_Wi_FI, t.OnOff(s.GetWifiIsEnabled()), "")                                      \
    ROW(getWifiDHCP, ST_DHCP, t.OnOff(s.GetWifiDhcpIsEnabled()), "")                               \
    ROW(getWifiIP, ST_IP_address, Known(s.GetWifiIsEnabled(), s.GetWifiIPAddress()), "")           \
    ROW(getWifiSubnetMask, ST_Subnet_mask, Known(s.GetWifiIsEnabled(), s.GetWifiSubnetMask()), "") \
    ROW(getWifiGateway, ST_Gateway, Known(s.GetWifiIsEnabled(), s.GetWifiGateWay()), "")           \
    ROW(getWifiMacAddr, ST_Mac_address, Known(s.GetWifiIsEnabled(), s.GetWifiMacAddr()), "")       \
    HEADING(ST_Bluetooth)                                                                          \
    ROW(getBluetooth, ST_Bluetooth, t.OnOff(s.GetBluetoothIsEnabled()), "")                        \
    ROW(getBluetoothMacAddr, ST_Mac_address,                                                       \
        Known(s.GetBluetoothIsEnabled(), s.GetBluetoothMac()), "")                                 \
    HEADING(ST_Network_services)                                                                   \
    ROW(getRawPort, ST_Raw_port, std::to_string(s.GetRawPort()), "")                               \
    SECTION(ST_Notifications)                                                                      \
    PRINTED(ST_Wrong_label, t.OnOff(s.GetShowWrongLabelWarningForPrint()))                         \
    ROW(getManualAdjustment, ST_Manual_adjustment, t.OnOff(!s.GetDoNotShowNewLabelRollDetected()), \
        "")                                                                                        \
    ROW(getPlatenRollerMismatch, ST_Print_roller_mismatch,                                         \
        t.OnOff(s.GetShowPlatenMismatchError()), "")                                               \
    ROW(getRibbonWidthMismatch, ST_Ribbon_width_mismatch,                                          \
        t.OnOff(s.GetShowRibbonWidthMismatchError()), "")                                          \
    SECTION(ST_Region)                                                                             \
    ROW(getLanguage, ST_Language, s.GetLanguage(), "")                                             \
    ROW(getKeyboard, ST_Keyboard, Keyboards(s), "")                                                \
    ROW(getMeasurementUnit, ST_Measurement_unit,                                                   \
        t(s.IsMeasurementUnitMM() ? ST_Unit_Millimeters : ST_Unit_Inches), "")                     \
    SECTION(ST_Date_Time_Format)                                                                   \
    ROW(getPrinterDateFormat, ST_Date, s.GetCurrentDateFormat(), "")                               \
    ROW(getPrinterTimeFormat, ST_Time, s.GetHourFormat24() ? "hh:mm:ss" : "hh:mm:ss AM/PM", "")    \
    ROW(getTimeZone, ST_Time_zone, TimeZone(s), "")                                                \
    SECTION(ST_Display)                                                                            \
    ROW(getBrightness, ST_Brightness, std::to_string(s.GetUserScreenIntensity()), "")              \
    ROW(getPowerSaveMode, ST_Powersave_mode, PowerSaveTime(s, t), "min")                           \
    SECTION(ST_ZPL)                                                                                \
    ROW(getZplLabelWidth, ST_Label_width, RoundedLength(s.GetHaldenLabelWidthZpl(), s), "mm")      \
    ROW(getZplLabelLength, ST_Label_length, RoundedLength(s.GetHaldenLabelHeightZpl(), s), "mm")   \
    ROW(getZplDpi, ST_DPI, std::to_string(s.GetUserEmulatedDpi()), "")                             \
    SECTION(ST_Storage)                                                                            \
    ROW(getDefaultStorage, ST_Default_storage,                                                     \
        t(s.IsStoringInternally() ? ST_internal : ST_external), "")                                \
    SECTION(ST_Security)                                                                           \
    ROW(getPinProtection, ST_PIN_protection, t.OnOff(s.GetAdminPasswordEnabled()), "")             \
    SECTION(ST_Extras)                                                                             \
    ROW(getPHCleanInterval, ST_PH_Clean_Interval,                                                  \
        std::to_string(s.GetPrintHeadMaintenanceReminderInterval()), "inch")                       \
    ROW(getCutterMaintenance, ST_Cutter_Maintenance,                                               \
        std::to_string(s.GetCutterMaintenanceReminderInterval()), "")                              \
    SECTION(ST_Print_info)                                                                         \
    ROW(getLifeTimePrinted, ST_Lifetime_Printed,                                                   \
        Length(s.GetLifeTimeFeetPrinted() * MilsInAFoot, s), "mm")                                 \
    ROW(getLifetTimeLabels, ST_Lifetime_Labels, std::to_string(s.GetLifetimeLabelsPrinted()), "")  \
    ROW(getLifetTimeJobs, ST_Lifetime_Print_Jobs, std::to_string(s.GetLifeTimePrintJobsCount()),   \
        "")                                                                                        \
    ROW(getLifetTimeCuts, ST_Lifetime_Cuts, std::to_string(s.GetTotalCutCycles()), "")

/// The same words alone, for the page: LABEL(getter, text).
#define STRIP_LABELS(LABEL)                                                                        \
    LABEL(getStringPrinting, ST_Printing)                                                          \
    LABEL(getStringLabels, ST_Labels)                                                              \
    LABEL(getStringRibbon, ST_Ribbon)                                                              \
    LABEL(getStringPrinterMode, ST_Printer_mode)                                                   \
    LABEL(getStringEthernet, ST_Ethernet)                                                          \
    LABEL(getStringWifi, ST_Wi_FI)                                                                 \
    LABEL(getStringBluetooth, ST_Bluetooth)                                                        \
    LABEL(getStringNetworkServices, ST_Network_services)                                           \
    LABEL(getStringNotifications, ST_Notifications)                                                \
    LABEL(getStringRegion, ST_Region)                                                              \
    LABEL(getStringDateTimeFormat, ST_Date_Time_Format)                                            \
    LABEL(getStringTime, ST_Time)                                                                  \
    LABEL(getStringDisplay, ST_Display)                                                            \
    LABEL(getStringZPL, ST_ZPL)                                                                    \
    LABEL(getStringStorage, ST_Storage)                                                            \
    LABEL(getStringSecurity, ST_Security)                                                          \
    LABEL(getStringExtras, ST_Extras)                                                              \
    LABEL(getStringPrintInfo, ST_Print_info)                                                       \
    LABEL(getStringProductName, ST_Product_name)                                                   \
    LABEL(getStringFirmwareVersion, ST_Firmware_version)                                           \
    LABEL(getStringSerialNumber, ST_Serial_number)                                                 \
    LABEL(getStringPrintSpeed, ST_Print_speed)                                                     \
    LABEL(getStringPrintPositionX, ST_Print_position_X)                                            \
    LABEL(getStringPrintPositionY, ST_Print_position_Y)                                            \
    LABEL(getStringBackfeedDelay, ST_Backfeed_delay)                                               \
    LABEL(getStringPrintOnDemand, ST_Print_on_demand)                                              \
    LABEL(getStringPrintheadPressure, ST_Printhead_presssure)                                      \
    LABEL(getStringPrintheadAutoLift, ST_Printhead_auto_lift)                                      \
    LABEL(getStringTPHTemperature, ST_TPH_temperature)                                             \
    LABEL(getStringEnergyVoltage, ST_Energy_voltage)                                               \
    LABEL(getStringLabelRollType, ST_Label_roll_type)                                              \
    LABEL(getStringLabelPartNumber, ST_Label_part_number)                                          \
    LABEL(getStringPrintingMethod, ST_Printing_method)                                             \
    LABEL(getStringRemaining, ST_Remaining)                                                        \
    LABEL(getStringRibbonType, ST_Ribbon_type)                                                     \
    LABEL(getStringAccessoryMode, ST_Accessory_mode)                                               \
    LABEL(getStringAccessorySubMode, ST_Sub_mode)                                                  \
    LABEL(getStringOffset, ST_offset)                                                              \
    LABEL(getStringCutPosition, ST_Cut_position)                                                   \
    LABEL(getStringHostName, ST_Host_name)                                                         \
    LABEL(getStringDHCP, ST_DHCP)                                                                  \
    LABEL(getStringIPAddress, ST_IP_address)                                                       \
    LABEL(getStringSubnetMask, ST_Subnet_mask)                                                     \
    LABEL(getStringGateway, ST_Gateway)                                                            \
    LABEL(getStringMacAddress, ST_Mac_address)                                                     \
    LABEL(getStringRawPort, ST_Raw_port)                                                           \
    LABEL(getStringWrongLabel, ST_Wrong_label)                                                     \
    LABEL(getStringManualAdjustment, ST_Manual_adjustment)                                         \
    LABEL(getStringPlatenRollerMismatch, ST_Print_roller_mismatch)                                 \
    LABEL(getStringRibbonWidthMismatch, ST_Ribbon_width_mismatch)                                  \
    LABEL(getStringLanguage, ST_Language)                                                          \
    LABEL(getStringKeyboard, ST_Keyboard)                                                          \
    LABEL(getStringMeasurementUnit, ST_Measurement_unit)                                           \
    LABEL(getStringDate, ST_Date)                                                                  \
    LABEL(getStringTimeZone, ST_Time_zone)                                                         \
    LABEL(getStringBrightness, ST_Brightness)                                                      \
    LABEL(getStringPowersaveMode, ST_Powersave_mode)                                               \
    LABEL(getStringLabelWidth, ST_Label_width)                                                     \
    LABEL(getStringLabelLength, ST_Label_length)                                                   \
    LABEL(getStringDPI, ST_DPI)                                                                    \
    LABEL(getStringDefaultStorage, ST_Default_storage)                                             \
    LABEL(getStringPinProtection, ST_PIN_protection)                                               \
    LABEL(getStringPHCleanInterval, ST_PH_Clean_Interval)                                          \
    LABEL(getStringCutterMaintenance, ST_Cutter_Maintenance)                                       \
    LABEL(getStringLifetimePrinted, ST_Lifetime_Printed)                                           \
    LABEL(getStringLifetimeLabels, ST_Lifetime_Labels)                                             \
    LABEL(getStringLifetimePrintJobs, ST_Lifetime_Print_Jobs)                                      \
    LABEL(getStringLifetimeCuts, ST_Lifetime_Cuts)                                                 \
    LABEL(getStringOn, ST_On)                                                                      \
    LABEL(getStringOff, ST_Off)
