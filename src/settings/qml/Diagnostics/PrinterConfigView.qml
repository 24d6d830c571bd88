import QtQuick
import KCSupport
import Settings

/// The printer's settings, in the words of the strip that it prints.
DetailsPage {
    readonly property var strip: KQPrinterConfigurationTestStrip
    readonly property bool liftsPrinthead: SettingsSettings.enablePrintheadAutoLiftSetting() && !KQPrintHeadInfoInterface.disablePrintheadLift

    /// Title, then [label, value]: the names of the strip's functions without "getString" and "get".
    readonly property var table: [
        ["Printing", ["PrintSpeed", "PrintSpeed"], ["PrintPositionX", "PrintPositionX"], ["PrintPositionY", "PrintPositionY"],
            ["BackfeedDelay", "BackfeedDelay"], ["PrintOnDemand", "PrintOnDemand"], ["PrintheadPressure", "PrintheadPressure"],
            ["PrintheadAutoLift", liftsPrinthead ? "StringOn" : "StringOff"], ["TPHTemperature", "TPHTemperature"], ["EnergyVoltage", "EnergyVoltage"]],
        ["Labels", ["LabelRollType", "LabelRollType"], ["Remaining", "MediaRemaining"], ["LabelPartNumber", "LabelPartNumber"]],
        ["Ribbon", ["PrintingMethod", "PrintingMethod"], ["Remaining", "RibbonRemaining"], ["RibbonType", "RibbonType"]],
        ["PrinterMode", ["AccessoryMode", "AccessoryMode"], ["AccessorySubMode", "AccesorySubMode"], ["Offset", "Offset"], ["CutPosition", "CutPosition"]],
        ["Ethernet", ["HostName", "HostName"], ["DHCP", "DHCP"], ["IPAddress", "IPAddress"], ["SubnetMask", "SubnetMask"],
            ["Gateway", "Gateway"], ["MacAddress", "MacAddr"]],
        ["Wifi", ["Wifi", "Wifi"], ["DHCP", "WifiDHCP"], ["IPAddress", "WifiIP"], ["SubnetMask", "WifiSubnetMask"],
            ["Gateway", "WifiGateway"], ["MacAddress", "WifiMacAddr"]],
        ["Bluetooth", ["Bluetooth", "Bluetooth"], ["MacAddress", "BluetoothMacAddr"]],
        ["NetworkServices", ["RawPort", "RawPort"]],
        ["Notifications", ["WrongLabel", "WrongLabel"], ["ManualAdjustment", "ManualAdjustment"],
            ["PlatenRollerMismatch", "PlatenRollerMismatch"], ["RibbonWidthMismatch", "RibbonWidthMismatch"]],
        ["Region", ["Language", "Language"], ["Keyboard", "Keyboard"], ["MeasurementUnit", "MeasurementUnit"]],
        ["DateTimeFormat", ["Date", "PrinterDateFormat"], ["Time", "PrinterTimeFormat"], ["TimeZone", "TimeZone"]],
        ["Display", ["Brightness", "Brightness"], ["PowersaveMode", "PowerSaveMode"]],
        ["ZPL", ["LabelWidth", "ZplLabelWidth"], ["LabelLength", "ZplLabelLength"], ["DPI", "ZplDpi"]],
        ["Storage", ["DefaultStorage", "DefaultStorage"]],
        ["Security", ["PinProtection", "PinProtection"]],
        ["Extras", ["PHCleanInterval", "PHCleanInterval"], ["CutterMaintenance", "CutterMaintenance"]],
        ["PrintInfo", ["LifetimePrinted", "LifeTimePrinted"], ["LifetimeLabels", "LifetTimeLabels"],
            ["LifetimePrintJobs", "LifetTimeJobs"], ["LifetimeCuts", "LifetTimeCuts"]]
    ]

    function constructPrinterText() {
        followChanges();
        return KCClock.shownTime(strip.getSystemDateTime()) + "\n"
            + strip.getStringProductName() + ": " + strip.getProductName() + "\n"
            + strip.getStringFirmwareVersion() + ": " + strip.getFirmwareVersion() + "\n"
            + strip.getStringSerialNumber() + ": " + strip.getSerialNumber();
    }

    function constructSections() {
        followChanges();
        return table.map(([title, ...rows]) => ({
            title: strip["getString" + title](),
            rows: rows.map(([label, value]) => ({ name: strip["getString" + label](), value: strip["get" + value]() }))
        }));
    }

    function tellPrintheadLift() {
        strip.printheadAutoLiftDisabled = !liftsPrinthead;
    }

    popupTitle: qsTranslate("Settings", "Printer Configuration") + KQLanguageSupport.retranslate
    facade: strip
    printSlot: "printStatus"
    titleMsgText: qsTranslate("Settings", "For best print, recommended material dimensions:\n4 inches wide and 24 inches long continuous label.") + KQLanguageSupport.retranslate
    header: constructPrinterText()
    sections: constructSections()

    // The strip prints what the page shows.
    onLiftsPrintheadChanged: tellPrintheadLift()
    onLookUpsChanged: tellPrintheadLift()
    Component.onCompleted: tellPrintheadLift()
}
