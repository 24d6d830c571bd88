pragma Singleton
import QtQuick
import KCSupport

/// What the pages share: the rows of their menus, limits and units.
QtObject {
    id: root

    readonly property string path: "qrc:///Settings/images/"
    readonly property string networkPath: "qrc:///Settings/Network/images/"
    readonly property string titleIcon: path + "ic_title_settings.svg"
    readonly property string printEnergyTitleIcon: path + "ic_title_print_energy.svg"
    readonly property string printAdjustmentsTitleIcon: path + "ic_title_print_adjustments.svg"
    readonly property string prepeelCountTitleIcon: path + "ic_peel.svg"
    readonly property color inProgressIndicatorActive: "#2C366E"
    readonly property color inProgressIndicatorInactive: "#CCCCCC"

    // Written by the page that opens another one, read by the other.
    property string currentTitle: ""
    property var currentNetworkObject: KQNetworkInterface
    property string networkCurrentTitle: qsTr("Network") + KQLanguageSupport.retranslate
    property int sliderCurrentTitleBtnIndex: 0
    property var sliderCurrentTitleIcon: titleIcon
    /// Each change asks the page that is seen to reset its values.
    property bool rightPanelReset: false

    // Limits and steps
    readonly property int printEnergyMinimumPercent: -100
    readonly property int printEnergyMaximumPercent: 100
    readonly property int printEnergyDefaultPercent: 0
    readonly property int printEnergyStepSize: 5
    readonly property real xOffsetMaximumInInches: KQPrintPositionInterface.userXOffsetMaxInMils / milsPerInch
    readonly property real yOffsetMaximumInInches: KQPrintPositionInterface.userYOffsetMaxInMils / milsPerInch
    readonly property real offsetDefaultInInches: 0.0
    readonly property real offsetStepSizeForInches: 0.01
    readonly property real offsetStepSizeForMM: 0.25
    readonly property real precisionMultiplier: 1000
    readonly property int wrapCountMinimum: 1
    readonly property int wrapCountMaximum: 10
    readonly property int wrapCountDefault: 4
    readonly property int wrapCountStepSize: 1
    readonly property int prepeelCountMinimum: 2
    readonly property int prepeelCountMaximum: 5
    readonly property int prepeelCountDefault: 2
    readonly property int prepeelCountStepSize: 1
    readonly property string prepeelCountUnit: "x"
    readonly property int printSpeedMinimum: 1
    readonly property int printSpeedStepSize: 1
    readonly property int printSpeedPrecision_mm: 1
    readonly property int milsPerInch: 1000
    readonly property int cutDepthMinimum: 1
    readonly property int cutDepthMaximum: 14
    readonly property int cutDepthStepSize: 1
    readonly property int printerNameMaxLength: 25
    readonly property bool backfeedModeDefault: true
    readonly property int zplXOffsetMaxIn: 2
    readonly property int zplYOffsetMaxIn: 2

    readonly property int internalMemory: 0
    readonly property int externalMemory: 1
    readonly property int settingOffVal: 0
    readonly property int settingOnVal: 1

    readonly property int noButton: KCSettings.menuNoButtonIndex
    readonly property int switchButton: KCSettings.menuSwitchButtonIndex

    // Main menu
    readonly property int sysInfo: 0
    readonly property int printerConfig: 1
    readonly property int printing: 2
    readonly property int printQueue: 3
    readonly property int connection: 4
    readonly property int screen: 5
    readonly property int externalHardware: 6
    readonly property int diagnostics: 7
    readonly property int notifications: 8
    readonly property int zplSettings: 9
    readonly property int printerPassword: 10
    readonly property int rfidEncoderMenu: 11
    readonly property int manageFiles: 12
    readonly property int forgotPassword: 13

    // System configuration
    readonly property int language: 0
    readonly property int virtualKeyboard: 1
    readonly property int measurements: 2
    readonly property int setDateTime: 3
    readonly property int shutdownMode: 4
    readonly property int operatingMode: 5
    readonly property int wireTensionMode: 6
    readonly property int fileLocation: 7
    readonly property int plcMode: 8
    readonly property int printerLed: 9
    readonly property int labelSensorCalibration: 10
    readonly property int leadingEdgeSensorCalibration: 11
    readonly property int cutterDistanceCalibration: 12
    readonly property int leadingEdgeSensor: 13
    readonly property int printheadAutoLift: 14
    readonly property int labelRollTypeSelect: 15
    readonly property int labelSensorPositionAdj: 16

    // Print adjustments
    readonly property int printEnergy: 0
    readonly property int printheadPressure: 1
    readonly property int printPosition: 2
    readonly property int feedToWire: 3
    readonly property int wrapCount: 4
    readonly property int cycles: 5
    readonly property int cutLocation: 6
    readonly property int printSpeed: 7
    readonly property int qslFiles: 8
    readonly property int wireDiameter: 9
    readonly property int prepeelCount: 10
    readonly property int printOnDemand: 11
    readonly property int forcePrintPreview: 12
    readonly property int printerAccessoryMode: 13
    readonly property int labelSensorPosition: 14
    readonly property int labelRollType: 15
    readonly property int thermalPrintingMethod: 16
    readonly property int backfeedMode: 17
    readonly property int resetToTalvoDefaults: 18

    // Print queue
    readonly property int enablePrintQueue: 0
    readonly property int removePrintJobWhenClosed: 1
    readonly property int deletePrintJobWhenClosed: 2
    readonly property int promptDeleteConfirm: 3
    readonly property int loadLastJob: 4
    readonly property int resumePrintLastLabel: 5
    readonly property int autoQueueJob: 6
    readonly property int closePrintJob: 7

    // Connection
    readonly property int printerName: 0
    readonly property int bluetoothConnection: 1
    readonly property int usbMsdConfig: 2
    readonly property int wifiConnection: 3
    readonly property int advancedConnection: 4

    // KQCutLocation.value
    readonly property int usePrintFileSettings: KQCutLocation.allowCutPrintFileSettings() ? 0 : -1
    readonly property int endOfLabel: usePrintFileSettings + 1
    readonly property int endOfJob: usePrintFileSettings + 2
    readonly property int cutAfterSet: usePrintFileSettings + 3
    readonly property int never: usePrintFileSettings + 4
    readonly property int cutAfterSetBothCut: usePrintFileSettings + 5

    readonly property int backfeedEnabled: 0
    readonly property int backfeedDisabled: 1

    // Printer password
    readonly property int printerPasswordToggle: 0
    readonly property int printerPasswordSet: 1
    readonly property int printerPasswordAdvancedSettings: 2
    readonly property int forgotPasswordKey: 0
    readonly property int forgotPasswordSet: 1

    // QSL scripts
    readonly property int scriptPrintOrientation: 0
    readonly property int mirrorPrint: 1
    readonly property int orientationNormal: 0
    readonly property int orientationRotate90Degrees: 1

    // Notifications
    readonly property int showWrongLabelWarning: 0
    readonly property int showLowBatteryNotify: 1
    readonly property int manualAdjustmentWalkthrough: 2
    readonly property int platenRollerMismatch: 3
    readonly property int ribbonWidthMismatch: 4
    readonly property int undetectedRfidActionsInlaysFound: 5

    // ZPL
    readonly property int dotsPerInchZPL: 0
    readonly property int labelWidth: 1
    readonly property int labelHeight: 2
    readonly property int controlPrefix: 3
    readonly property int formatPrefix: 4
    readonly property int delimiterChar: 5
    readonly property int zplPosition: 6
    readonly property int dpiHundredAndFifty: 0
    readonly property int dpiTwoHundred: 1
    readonly property int dpiThreeHundred: 2
    readonly property int dpiSixHundred: 3
    readonly property string dpiHundredAndFiftyString: "150"
    readonly property string dpiTwoHundredString: "200"
    readonly property string dpiThreeHundredString: "300"
    readonly property string dpiSixHundredString: "600"
    enum ZplOffsetUnits { Dots, In, MM }

    readonly property int personal: 0
    readonly property int enterprise: 1

    // Tags of switch rows
    readonly property string printOnDemandTag: "printOnDemand"
    readonly property string printerLedTag: "printerLed"
    readonly property string cutmarkIndicatorTag: "cutmarkIndicator"
    readonly property string forcePrintPreviewTag: "forcePrintPreview"

    readonly property string forgotPasswordKeyText: qsTranslate("Settings", "Printer Key") + KQLanguageSupport.retranslate
    readonly property string forgotPasswordSetText: qsTranslate("Settings", "Set Printer Password") + KQLanguageSupport.retranslate
    readonly property string swSetting: qsTranslate("Settings", "Set by Software") + KQLanguageSupport.retranslate
    readonly property string endOfLabelSetting: qsTranslate("Settings", "End of Label") + KQLanguageSupport.retranslate
    readonly property string endOfJobSetting: qsTranslate("Settings", "End of Job") + KQLanguageSupport.retranslate
    readonly property string cutAfterSetSingleSetting: qsTranslate("Settings", "Cut After Defined Number of Label Rows") + KQLanguageSupport.retranslate
    readonly property string cutAfterSetDoubleSetting: qsTranslate("Settings", "Combine Perf-Cut and Full-Cut") + KQLanguageSupport.retranslate
    readonly property string neverCutSetting: qsTranslate("Settings", "Never") + KQLanguageSupport.retranslate
    readonly property string cutAfterSetSingleDescription: qsTranslate("Settings", "Cut after specified number of label rows") + KQLanguageSupport.retranslate
    readonly property string stringDirectThermal: qsTranslate("Settings", "Direct Thermal") + KQLanguageSupport.retranslate
    readonly property string stringThermalTransfer: qsTranslate("Settings", "Thermal Transfer") + KQLanguageSupport.retranslate
    readonly property string printheadPressureTextLow: qsTranslate("Settings", "Low") + KQLanguageSupport.retranslate
    readonly property string printheadPressureTextMedium: qsTranslate("Settings", "Medium") + KQLanguageSupport.retranslate
    readonly property string printheadPressureTextHigh: qsTranslate("Settings", "High") + KQLanguageSupport.retranslate
    readonly property string backfeedEnabledText: qsTranslate("Settings", "Backfeed Enabled") + KQLanguageSupport.retranslate
    readonly property string backfeedDisabledText: qsTranslate("Settings", "Backfeed Disabled") + KQLanguageSupport.retranslate
    readonly property string labelSensorPositionString: qsTranslate("Settings", "Label Sensor Position") + KQLanguageSupport.retranslate
    readonly property string labelRollTypeString: qsTranslate("Settings", "Label Roll Type") + KQLanguageSupport.retranslate
    readonly property string thermalTransferMethodString: qsTranslate("Settings", "Label Printing Method") + KQLanguageSupport.retranslate
    readonly property string backfeedModeString: qsTranslate("Settings", "Backfeed Mode") + KQLanguageSupport.retranslate
    readonly property string menuItemEnabled: qsTranslate("Settings", "Enabled") + KQLanguageSupport.retranslate
    readonly property string menuItemDisabled: qsTranslate("Settings", "Disabled") + KQLanguageSupport.retranslate
    //: 'ips' is inches per second, 'mm/s' is mm per second. Please give a corresponding translation in its abbreviated form
    readonly property string printSpeedUnit: (KCDisplayValues.showsInches() ? qsTr("ips") : qsTr("mm/s")) + KQLanguageSupport.retranslate

    // The tables, by the numbers above

    readonly property var settingsList: table({
        [sysInfo]: { name: qsTr("About") },
        [printerConfig]: { name: qsTr("System Configuration") },
        [printing]: { name: qsTr("Print Adjustments") },
        [printQueue]: { name: qsTr("Print Queue") },
        [connection]: { name: qsTr("Connection") },
        [screen]: { name: qsTr("Display") },
        [externalHardware]: { name: qsTr("External Hardware") },
        [diagnostics]: { name: qsTr("Diagnostics") },
        [notifications]: { name: qsTr("Notifications") },
        [zplSettings]: { name: qsTranslate("ZPLSettings", "ZPL") },
        [printerPassword]: { name: qsTr("Printer Password") },
        [rfidEncoderMenu]: { name: qsTranslate("RfidSettings", "RFID"), value: getRfidStatus() },
        [manageFiles]: { name: qsTr("Manage Files"), value: getManageFilesEnabled() }
    })

    readonly property var printerConfigList: table({
        [language]: { name: qsTr("Language"), value: KQLanguageSupport.currentLanguage },
        [virtualKeyboard]: { name: qsTr("Virtual Keyboard"), value: hasSeveralKeyboards() ? "" : KQLanguageSupport.currentLanguage },
        [measurements]: { name: qsTr("Measurement Units"), value: KCDisplayValues.currentMeasurementUnit() },
        [setDateTime]: { name: qsTr("Date and Time") },
        [shutdownMode]: { name: qsTr("Power Save Mode") },
        [operatingMode]: { name: qsTr("Advance to Next Label"), value: KCDisplayValues.currentPrintMode() },
        [wireTensionMode]: { name: qsTr("Apply Tension"), value: KCDisplayValues.currentWireTensionMode() },
        [fileLocation]: { name: qsTr("Storage Location"), value: KCDisplayValues.currentFileLocation() },
        [plcMode]: { name: qsTr("PLC Mode"), value: KCDisplayValues.currentPlcMode() },
        [printerLed]: { button: switchButton, name: qsTr("Printer LED"), value: !KQGeneralInterface.lightbarUserDisable, tag: printerLedTag },
        [labelSensorCalibration]: { opens: enableLabelSensorOption(), name: qsTranslate("Settings", "Sensor Calibration") },
        [leadingEdgeSensorCalibration]: { opens: enableLeadingEdgeSensorOption(), name: qsTranslate("Settings", "Leading Edge Sensor Calibration") },
        [cutterDistanceCalibration]: { name: qsTranslate("Settings", "Cutter Distance Calibration") },
        [leadingEdgeSensor]: { opens: enableLeadingEdgeSensorSetting(), name: qsTranslate("Settings", "Leading Edge Sensor"), value: getLeadingEdgeSensorSetting() },
        [printheadAutoLift]: { opens: enablePrintheadAutoLiftSetting(), name: qsTranslate("Settings", "Printhead Auto Lift"), value: getPrintheadAutoLiftSetting() },
        [labelRollTypeSelect]: { name: qsTr("Label Roll Type") },
        [labelSensorPositionAdj]: { name: qsTr("Label Sensor Position") }
    })

    readonly property var printingList: table({
        [printEnergy]: { name: qsTr("Print Energy"), description: qsTr("Adjusts the print darkness."), isOverridden: showOverridePrintEnergy() },
        [printheadPressure]: { name: qsTranslate("Settings", "Printhead Pressure"), value: getCurrentPrintheadPressure(),
            description: qsTranslate("Settings", "Printhead balance to prevent ribbon wrinkle."), isOverridden: showOverridePrintheadPressure() },
        [printPosition]: { name: qsTr("Print Position"), description: qsTr("Adjusts registration."), isOverridden: showOverridePrintPosition() },
        [feedToWire]: { name: qsTr("Feed to Wire"), value: KCDisplayValues.milsToUIStringWithUnits(KQWireInfoInterface.userFeedToWireAdjustmentInMils),
            description: qsTr("Adjusts the amount that the printer peels a label before applying to the wire. Increase the feed if label is not sticking to wire properly.") },
        [wrapCount]: { name: qsTr("Wrap Count"), value: KQWireInfoInterface.numberOfRevolutionsForWrap,
            description: qsTr("Controls the number of times the printer spins around the wire when wrapping. Increase wrap count when you have a long label and a cable that is small in diameter.") },
        [cycles]: { button: noButton, name: qsTr("Cycles"), value: KQWireInfoInterface.totalCycles,
            description: qsTr("The total number of print/apply cycles on the printer.") },
        [cutLocation]: { name: qsTr("Cut Automatically"), value: getCutSettingString(), description: qsTr("Specifies when to cut.") },
        [printSpeed]: { name: qsTr("Print Speed"), value: getCurrentPrintSpeedString(KQPrintSpeed.currentSpeed),
            description: qsTr("Adjusts the print speed."), isOverridden: showOverridePrintSpeed() },
        [qslFiles]: { name: qsTr("QSL Scripts"), description: qsTr("Settings for QSL scripts.") },
        [wireDiameter]: { name: qsTr("Wire Diameter"), value: KCDisplayValues.wireDiameterMode(),
            description: qsTr("Specifies the measured diameter of the wire being used.") },
        [prepeelCount]: { name: qsTr("Peel"), value: KQWireInfoInterface.prepeelCount + prepeelCountUnit, description: qsTr("Separates the label from the liner.") },
        [printOnDemand]: { button: enablePrintOnDemandOption() ? switchButton : noButton, name: qsTr("Print on Demand"), value: KQPrintingPreferences.printStyle,
            description: qsTr("Print labels one at a time."), tag: printOnDemandTag, canSwitch: enablePrintOnDemandSwitchButton() },
        [forcePrintPreview]: { button: switchButton, name: qsTr("Force Print Preview"), value: KQPrintingPreferences.forcePrintPreviewToggle,
            description: qsTr("Force print preview after filling template."), tag: forcePrintPreviewTag },
        [printerAccessoryMode]: { name: qsTranslate("Settings", "Printer Mode"), value: getPrinterAccessoryMode(),
            description: qsTranslate("Settings", "Printer operating mode during label feed") },
        [labelSensorPosition]: { opens: enableLabelSensorOption(), name: labelSensorPositionString,
            description: qsTranslate("Settings", "Adjust position of label sensor") },
        [labelRollType]: { opens: enableHaldenOptions(), name: labelRollTypeString, value: getLabelRollType(),
            description: qsTranslate("Settings", "Type of label roll installed into printer") },
        [thermalPrintingMethod]: { opens: enableHaldenOptions(), name: thermalTransferMethodString, value: getThermalTransferMethod(),
            description: qsTranslate("Settings", "Specifies printing method supported by printer.") },
        [backfeedMode]: { name: backfeedModeString, value: getBackfeedModeSetting(),
            description: qsTranslate("Settings", "Specifies backfeed during printing and cutting."), isOverridden: showOverrideBackfeedMode() },
        [resetToTalvoDefaults]: { name: qsTranslate("Settings", "Reset Print Adjustments"),
            description: qsTranslate("Settings", "Reset Print Adjustment changes back to default values specified by Talvo.") }
    }, KCManualPrintManagerStatus.isWaiting)

    readonly property var printQueueList: table({
        [enablePrintQueue]: { name: qsTr("Enable Print Queue"), value: KQPrintingPreferences.enablePrintQueue,
            description: qsTr("Allows multiple print jobs to be selected for printing.") },
        [removePrintJobWhenClosed]: { name: qsTr("Remove Print Job from Queue when Closed"), value: KQPrintingPreferences.removePrintJobFromQueueWhenClosed,
            description: qsTr("Removes the current print job from the queue when it is closed. NOTE: This will not delete the print job from the printer.") },
        [deletePrintJobWhenClosed]: { name: qsTr("Delete Print Job when Closed"), value: KQPrintingPreferences.deletePrintJobWhenClosed,
            description: qsTr("Delete the current print job from the printer when it is closed.") },
        [promptDeleteConfirm]: { name: qsTr("Prompt for Delete Confirmation"), value: KQPrintingPreferences.promptForDeleteConfirmation,
            description: qsTr("Displays a confirmation dialog before deleting a job when closed, otherwise the job will be deleted without prompting.") },
        [loadLastJob]: { name: qsTr("Load Last Job"), value: KQPrintingPreferences.loadLastJob,
            description: qsTr("Loads the last print job on printer start up.") },
        [resumePrintLastLabel]: { name: qsTr("Resume Print Job at Last Label Number"), value: KQPrintingPreferences.resumePrintJobAtLastLabelNumber,
            description: qsTr("When opening a multiple-label print job, it will be resumed at the last label number that was displayed before either closing the job or shutting down printer.") },
        [autoQueueJob]: { name: qsTr("Auto Queue Job"), value: KQPrintingPreferences.autoOpenPrintJobWhenReceived,
            description: qsTr("Auto queues a print job when it is received by printer.") },
        [closePrintJob]: { name: qsTr("Close Print Job when Completed"), value: KQPrintingPreferences.closePrintJobWhenComplete,
            description: qsTr("Goes to next job once the label in the current job has been printed; otherwise, printing will continue from first label.") }
    }, KCManualPrintManagerStatus.isWaiting)

    readonly property var connectionList: table({
        [printerName]: { name: qsTr("Printer Name"), value: KQGeneralInterface.printerNetworkIndentifier, color: KCStyle.menuFirstLineText },
        [bluetoothConnection]: { name: qsTr("Bluetooth"), value: KCDisplayValues.currentBlueToothMode(), color: KCStyle.buttonTextDisabled },
        [usbMsdConfig]: { name: qsTr("USB Mass Storage"), value: KCDisplayValues.currentUsbMode(), color: KCStyle.buttonTextDisabled },
        [wifiConnection]: { name: qsTr("Wi-Fi Network"), value: KCDisplayValues.currentWirelessMode(), color: KCStyle.buttonTextDisabled },
        [advancedConnection]: { name: qsTr("Advanced Network Settings") }
    })

    readonly property var qslFilesList: table({
        [scriptPrintOrientation]: { name: qsTr("Print Orientation"),
            value: nameAt(scripPrintOrientationList, KQScriptPrintOrientation.isOrientationPortrait ? orientationNormal : orientationRotate90Degrees) },
        [mirrorPrint]: { button: switchButton, name: qsTr("Mirror Print"), value: KQMirrorPrint.enable }
    })

    readonly property var printerPasswordList: table({
        [printerPasswordToggle]: { button: switchButton, name: qsTr("Printer Password"), value: false },
        [printerPasswordSet]: { name: isPasswordEmpty ? qsTr("Set Printer Password") : qsTr("Change Printer Password"), value: isPasswordEmpty ? qsTr("Not Set") : "" },
        [printerPasswordAdvancedSettings]: { opens: !isPasswordEmpty, name: qsTr("Advanced Settings") }
    })

    readonly property var zplSettingsList: {
        const smart = KCDisplayValues.isLabelSmart();
        const manual = KCDisplayValues.isLabelManual();
        const rows = [{ button: dotsPerInchZPL, name: qsTranslate("ZPLSettings", "DPI"),
                        description: qsTranslate("ZPLSettings", "The DPI your ZPL documents are set to. This will not affect the printhead DPI.") }];
        if (smart)
            rows.push({ button: zplPosition, name: qsTranslate("ZPLSettings", "ZPL Offset"),
                        description: qsTranslate("ZPLSettings", "Adjust ZPL Script Offsets"), isOverridden: showOverrideZPLOffset() });
        if (manual)
            rows.push({ button: labelWidth, name: KCSettings.zplLabelWidth, value: KCDisplayValues.getZplSubstrateWidth() });
        if (manual || smart && KQMediaInterface.substrateIsContinuous)
            rows.push({ button: labelHeight, name: KCSettings.zplLabelHeight, value: KCDisplayValues.getZplSubstrateHeight() });
        rows.push({ button: controlPrefix, name: qsTranslate("ZPLSettings", "Control Prefix"), value: getControlPrefix() },
                  { button: formatPrefix, name: qsTranslate("ZPLSettings", "Format Prefix"), value: getFormatPrefix() },
                  { button: delimiterChar, name: qsTranslate("ZPLSettings", "Delimiter Char"), value: getDelimiterChar() });
        return table(rows);
    }

    readonly property var notificationsList: {
        const rows = [{ button: showWrongLabelWarning, name: qsTr("Wrong Labels"), value: KQManualPrintManager.showWrongLabelWarning,
                        description: qsTr("Toggle on to show label mismatch notification.") }];
        if (KQFeatures.exists(KCFeatures.battery))
            rows.push({ button: showLowBatteryNotify, name: qsTr("Low Battery Power"), value: KQSettingsBatteryInterface.lowBatteryPowerToggleActive,
                        description: qsTr("Toggle on to show low battery power warning at 20% notification"), waits: false });
        if (KQFeatures.exists(KCFeatures.haldenMediaSupport))
            rows.push({ button: manualAdjustmentWalkthrough, name: qsTranslate("Notifications", "Manual Adjustment Suggestions"), value: !KQHaldenMediaInterface.doNotShowNewLabelRollDetected,
                        description: qsTranslate("Notifications", "Toggle on to show properties that need to be adjusted for manual parts.") });
        if (KQFeatures.exists(KCFeatures.detectPlatenWidthMismatch))
            rows.push({ button: platenRollerMismatch, name: qsTranslate("Notifications", "Print Roller Mismatch"), value: KQDisplayPreferences.showPlatenRollerMismatchError,
                        description: qsTranslate("Notifications", "Toggle on to show print roller mismatch notification.") });
        if (KQFeatures.exists(KCFeatures.detectRibbonWidthMismatch))
            rows.push({ button: ribbonWidthMismatch, name: qsTranslate("Notifications", "Ribbon Width Mismatch"), value: KQDisplayPreferences.showRibbonWidthMismatchError,
                        description: qsTranslate("Notifications", "Toggle on to show ribbon width mismatch notification.") });
        if (encodesRfid())
            rows.push({ button: undetectedRfidActionsInlaysFound, name: qsTranslate("Notifications", "RFID Encoding Mismatch"), value: KQRfidInterface.jobAndInlayRfidMismatch,
                        description: qsTranslate("Notifications", "Toggle on to notify when there’s a mismatch between RFID actions and inlays.") });
        return table(rows, KCManualPrintManagerStatus.isWaiting);
    }

    // Choices: value and name
    readonly property var operatingModeList: [
        [KCEnums.printModeAuto, KCDisplayValues.printMode(KCEnums.printModeAuto)],
        [KCEnums.printModeManual, KCDisplayValues.printMode(KCEnums.printModeManual)]
    ]
    readonly property var fileLocationList: [
        [internalMemory, KCSettings.memoryInternal],
        [externalMemory, KCSettings.memoryExternal]
    ]
    readonly property var settingOnOffList: [
        [settingOffVal, KCSettings.off],
        [settingOnVal, KCSettings.on]
    ]
    readonly property var cutLocationList: [
        [usePrintFileSettings, swSetting],
        [endOfLabel, endOfLabelSetting],
        [endOfJob, endOfJobSetting],
        [cutAfterSet, cutAfterSetSingleSetting],
        [never, neverCutSetting]
    ].slice(KQCutLocation.allowCutPrintFileSettings() ? 0 : 1)
    readonly property var cutLocationListPerforated: [...cutLocationList, [cutAfterSetBothCut, cutAfterSetDoubleSetting]]
    /// In the order of the modes.
    readonly property var printerAccessoryModeList: [
        [KCSettings.tearOffMode, KCSettings.tearOffSetting],
        [KCSettings.peelMode, KCSettings.peelModeSetting],
        [KCSettings.internalRewinder, KCSettings.internalRewinderSetting],
        [KCSettings.autoCutter, KCSettings.autoCutterSetting]
    ]
    readonly property var thermalPrintingMethodList: [
        [KCSettings.directThermal, stringDirectThermal],
        [KCSettings.thermalTransfer, stringThermalTransfer]
    ]
    readonly property var dpiSettingsList: [
        [dpiHundredAndFifty, dpiHundredAndFiftyString],
        [dpiTwoHundred, dpiTwoHundredString],
        [dpiThreeHundred, dpiThreeHundredString],
        [dpiSixHundred, dpiSixHundredString]
    ]
    readonly property var scripPrintOrientationList: translated([
        [orientationNormal, qsTr("Not Rotated")],
        [orientationRotate90Degrees, qsTr("Rotated")]
    ])
    readonly property var networkList: translated([
        [personal, qsTr("Personal Network"), ""],
        [enterprise, qsTr("Enterprise Network"), ""]
    ])
    /// In the order of ZplOffsetUnits.
    readonly property var zplOffsetUnitOptions: translated([
        { text: qsTr("Dots"), image: KCStyle.documentIcon },
        { text: qsTr("Inches"), image: KCStyle.documentIcon },
        { text: qsTr("Millimeter"), image: KCStyle.documentIcon }
    ])

    property bool isPasswordEmpty: !KQGeneralInterface.isAdminPasswordSet()
    readonly property Connections passwordWatch: Connections {
        target: KQGeneralInterface
        function onAdminPasswordChanged() { root.isPasswordEmpty = !KQGeneralInterface.isAdminPasswordSet(); }
    }

    // In a binding, reading "retranslate" builds the rows anew when the language changes.
    function translated(rows) {
        KQLanguageSupport.retranslate;
        return rows;
    }

    /// The columns of a menu's rows, which are given by name: in their order, or each by its number, which is
    /// also its button.
    function table(rows, waits = false) {
        const columns = [];
        for (const number in rows)
            columns[number] = KCSettings.menuRow(Object.assign({ button: Number(number), waits: waits }, rows[number]));
        return translated(columns);
    }

    // Which entries and choices there are

    /// The entries of the main menu.
    function settingsOrder() {
        const has = feature => KQFeatures.exists(feature);
        const hasNetwork = has(KCFeatures.ethernet) || has(KCFeatures.bluetooth) || has(KCFeatures.wireless) || has(KCFeatures.configurableUsb);
        return [
            [connection, hasNetwork],
            [printerConfig, true],
            [printing, has(KCFeatures.printAdjustments)],
            [rfidEncoderMenu, encodesRfid()],
            [printQueue, has(KCFeatures.manualPrintQueue)],
            [screen, has(KCFeatures.screenSettings) || has(KCFeatures.screenRotation)],
            [diagnostics, has(KCFeatures.diagnostics)],
            [externalHardware, has(KCFeatures.externalHardware)],
            [sysInfo, true],
            [printerPassword, has(KCFeatures.passwordProtection)],
            [notifications, true],
            [zplSettings, has(KCFeatures.zplScripting)]
        ].filter(([, isThere]) => isThere).map(([entry]) => entry);
    }

    function encodesRfid() {
        return KQFeatures.exists(KCFeatures.rfidEncoderSupport) && KQRfidInterface.encodeRfidDataSupported === true;
    }

    function hasSeveralKeyboards() {
        return (KQLanguageSupport.activeVirtualKbLocales ?? "").includes(",");
    }

    function peelsOrRewinds() {
        return KQFeatures.exists(KCFeatures.plugAndPlayAccessory)
            && [KCSettings.peelMode, KCSettings.internalRewinder].includes(KQPrinterAccessoryMode.currentMode);
    }

    function enableHaldenOptions() {
        return !KCDisplayValues.isLabelSmart() && !peelsOrRewinds();
    }

    function enablePrintOnDemandOption() {
        return !KQFeatures.exists(KCFeatures.plugAndPlayAccessory) || KQPrinterAccessoryMode.currentMode !== KCSettings.peelMode;
    }

    function enablePrintOnDemandSwitchButton() {
        return !KQFeatures.exists(KCFeatures.plugAndPlayAccessory) || KQPrinterAccessoryMode.allowUserPrintOnDemandToggle === true;
    }

    function enableLabelSensorOption() {
        return KCDisplayValues.isLabelManual();
    }

    function enableLeadingEdgeSensorOption() {
        if (!KQFeatures.exists(KCFeatures.haldenMediaSupport) || !KQFeatures.exists(KCFeatures.plugAndPlayAccessory) || !KCDisplayValues.isLabelSmart())
            return false;
        const accessory = KQPrinterAccessoryMode.postPrintAccessoryType;
        const peels = [KCSettings.accessoryPeelWithoutLabelTakenSensor, KCSettings.accessoryPeelWithLabelTakenSensor].includes(accessory);
        const cutsOrTears = [KCSettings.accessoryCutter, KCSettings.accessoryPerfCutter, KCSettings.accessoryTearBar].includes(accessory);
        if (!cutsOrTears && !(peels && KQPrinterAccessoryMode.currentMode === KCSettings.tearOffMode))
            return false;
        const isBareContinuous = KQMediaInterface.substrateIsContinuous && KQMediaInterface.substrateLinerThickness === 0;
        return KQMediaInterface.mediaColor === 0 && (isBareContinuous || KQHaldenMediaInterface.substrateIsOffsetNotched);
    }

    function enableLeadingEdgeSensorSetting() {
        return KCDisplayValues.isLabelManual() && KQHaldenMediaInterface.labelRollType === KCSettings.labelTypeContinuous && !peelsOrRewinds();
    }

    function enablePrintheadAutoLiftSetting() {
        if (!KQFeatures.exists(KCFeatures.moveablePrintheadMultiplePositions) || !KQFeatures.exists(KCFeatures.haldenMediaSupport) || peelsOrRewinds())
            return false;
        const mode = KQHaldenMediaInterface.printerOperationMode;
        if (mode === KQHaldenMediaInterface.smartLabelSmartRibbon() || mode === KQHaldenMediaInterface.smartLabelDirectThermal())
            return true;
        if (mode === KQHaldenMediaInterface.smartLabelManualRibbon())
            return KQMediaInterface.substrateIsContinuous;
        if (KCDisplayValues.isLabelSmart())
            return KQHaldenMediaInterface.headOpenError;
        return enableLeadingEdgeSensorSetting() && KQHaldenMediaInterface.detectLeadingEdgeEnabled && KQFeatures.exists(KCFeatures.plugAndPlayAccessory)
            && KQPrinterAccessoryMode.currentMode === KCSettings.autoCutter;
    }

    function getManageFilesEnabled() {
        return KQFeatures.exists(KCFeatures.fileManagement);
    }

    // What rows show

    // Smart media tell their type; that of manual media is set by the user.
    function isLabelOfType(isToldByMedia, type) {
        return KCDisplayValues.isLabelSmart() ? isToldByMedia === true : KQHaldenMediaInterface.labelRollType === type;
    }

    function isLabelTypeNotched() {
        return KQFeatures.exists(KCFeatures.haldenMediaSupport)
            && isLabelOfType(KQHaldenMediaInterface.substrateIsEdgeNotched || KQHaldenMediaInterface.substrateIsCenterNotched
                             || KQHaldenMediaInterface.substrateIsOffsetNotched, KCSettings.labelTypeNotched);
    }

    function isLabelTypeGapSensed() {
        return KQFeatures.exists(KCFeatures.haldenMediaSupport)
            && isLabelOfType(KQHaldenMediaInterface.substrateIsGapSensed, KCSettings.labelTypeGaped);
    }

    function isLabelTypeStriped() {
        return KQFeatures.exists(KCFeatures.haldenMediaSupport)
            && isLabelOfType(KQHaldenMediaInterface.substrateIsStriped, KCSettings.labelTypeBlackMark);
    }

    function getLabelRollType() {
        if (isLabelTypeNotched())
            return KCSettings.stringLabelTypeNotched;
        if (isLabelTypeGapSensed())
            return KCSettings.stringLabelTypeGaped;
        return isLabelTypeStriped() ? KCSettings.stringLabelTypeBlackMark : KCSettings.stringLabelTypeContinuous;
    }

    function isDirectThermalLabel() {
        if (!KQFeatures.exists(KCFeatures.haldenMediaSupport))
            return false;
        return KCDisplayValues.isLabelSmart() ? KQHaldenMediaInterface.substrateIsDirectThermal
                                              : KQHaldenMediaInterface.thermalPrintingMethod === KCSettings.directThermal;
    }

    function getThermalTransferMethod() {
        return isDirectThermalLabel() ? stringDirectThermal : stringThermalTransfer;
    }

    function feedsOnlyForward() {
        return KQFeatures.exists(KCFeatures.plugAndPlayAccessory) && KQPrinterAccessoryMode.perfCutPrintFeatureForwardOnly === true;
    }

    function getBackfeedModeSetting() {
        return feedsOnlyForward() ? menuItemDisabled : menuItemEnabled;
    }

    function getPrinterAccessoryMode() {
        if (!KQFeatures.exists(KCFeatures.plugAndPlayAccessory))
            return "";
        return nameAt(printerAccessoryModeList, KQPrinterAccessoryMode.currentMode);
    }

    function getPrintheadPressureString(value) {
        if (!KQFeatures.exists(KCFeatures.printheadPressureSettings))
            return "";
        switch (value) {
        case KQPrintheadPressure.printheadPressureLow():
            return printheadPressureTextLow;
        case KQPrintheadPressure.printheadPressureMedium():
            return printheadPressureTextMedium;
        case KQPrintheadPressure.printheadPressureHigh():
            return printheadPressureTextHigh;
        default:
            return "";
        }
    }

    function getCurrentPrintheadPressure() {
        return KQFeatures.exists(KCFeatures.printheadPressureSettings) ? getPrintheadPressureString(KQPrintheadPressure.currentPressure) : "";
    }

    /// Takes mils per second and shows whole inches per second, in the unit of the screen. 0 is not
    /// known yet.
    function getCurrentPrintSpeedString(speed) {
        if (speed === 0)
            return "";
        const inches = Math.round(speed / milsPerInch);
        const shown = KCDisplayValues.showsInches() ? inches : (inches * KCSettings.inchToMillimeter).toFixed(printSpeedPrecision_mm);
        return shown + " " + printSpeedUnit;
    }

    function getRfidStatus() {
        return KCDisplayValues.isRfidModeActive() ? menuItemEnabled : menuItemDisabled;
    }

    function getLeadingEdgeSensorSetting() {
        return enableLeadingEdgeSensorSetting() && !KQHaldenMediaInterface.detectLeadingEdgeEnabled ? menuItemDisabled : menuItemEnabled;
    }

    function getPrintheadAutoLiftSetting() {
        return enablePrintheadAutoLiftSetting() && !KQPrintHeadInfoInterface.disablePrintheadLift ? menuItemEnabled : menuItemDisabled;
    }

    // The function tells no change, the type of the accessory does.
    function hasPerforatingCutter() {
        return KQFeatures.exists(KCFeatures.plugAndPlayAccessory) && KQPrinterAccessoryMode.postPrintAccessoryType >= 0
            && KQPrinterAccessoryMode.isPerforatedCutterDetected();
    }

    function getCutSettingString() {
        return nameAt(hasPerforatingCutter() ? cutLocationListPerforated : cutLocationList, KQCutLocation.value);
    }

    function nameAt(list, position) {
        return list[position] ? list[position][KCSettings.menuItemNameIndex] : "";
    }

    function getControlPrefix() {
        return KQFeatures.exists(KCFeatures.zplScripting) ? KQZPLInterface.zplControlPrefix : "";
    }

    function getFormatPrefix() {
        return KQFeatures.exists(KCFeatures.zplScripting) ? KQZPLInterface.zplFormatPrefix : "";
    }

    function getDelimiterChar() {
        return KQFeatures.exists(KCFeatures.zplScripting) ? KQZPLInterface.zplDelimiterChar : "";
    }

    // Whether a value differs from its default. Only printers that keep them by media tell it.

    function showOverridePrintEnergy() {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings) && KQGeneralInterface.userDensityAdjustment !== printEnergyDefaultPercent;
    }

    function showOverridePrintheadPressure() {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings) && KQFeatures.exists(KCFeatures.printheadPressureSettings)
            && KQPrintheadPressure.currentPressure !== KQPrintheadPressure.defaultPressure;
    }

    function showOverridePrintPosition() {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings)
            && (KQPrintPositionInterface.userXOffsetInMils !== 0 || KQPrintPositionInterface.userYOffsetInMils !== 0);
    }

    function showOverrideZPLOffset() {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings) && KQFeatures.exists(KCFeatures.zplScripting)
            && (KQZPLInterface.zplXOffset !== 0 || KQZPLInterface.zplYOffset !== 0);
    }

    function showOverridePrintSpeed() {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings) && KQPrintSpeed.currentSpeed !== KQPrintSpeed.defaultSpeed;
    }

    function showOverrideBackfeedMode() {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings) && !feedsOnlyForward() !== backfeedModeDefault;
    }

    // Units

    readonly property string zplOffsetSelectedUnitText: byZplOffsetUnit(KCSettings.unitDotsShortDisplay, KCSettings.unitInchShortDisplay, KCSettings.unitMillimeterShortDisplay)

    function byZplOffsetUnit(dots, inches, millimeters) {
        const unit = KQFeatures.exists(KCFeatures.zplScripting) ? KQZPLInterface.zplOffsetMeasurementUnit : SettingsSettings.Dots;
        return unit === SettingsSettings.In ? inches : unit === SettingsSettings.MM ? millimeters : dots;
    }

    function setZplOffsetSelectedUnits(value) {
        KQZPLInterface.zplOffsetMeasurementUnit = value;
    }

    function selectedZplOffsetUnitToInches(value) {
        return value / byZplOffsetUnit(KQGeneralInterface.dotsPerInch, 1, KCSettings.inchToMillimeter);
    }

    function inchesToSelectedZplOffsetUnits(value) {
        return value * byZplOffsetUnit(KQGeneralInterface.dotsPerInch, 1, KCSettings.inchToMillimeter);
    }

    function roundToPrecision(value) {
        return Math.round(value * precisionMultiplier) / precisionMultiplier;
    }

    /// Millimetres per mil, rounded so that a value in mils comes back unchanged.
    function inchToMMWithPrecision() {
        return roundToPrecision(KCSettings.inchToMillimeter / milsPerInch);
    }

    function offsetToMils(value) {
        return roundToPrecision(KCDisplayValues.showsInches() ? value * milsPerInch : value / inchToMMWithPrecision());
    }

    function milsToOffset(mils) {
        return KCDisplayValues.showsInches() ? mils / milsPerInch : mils * inchToMMWithPrecision();
    }

    // The printer counts the cut depth from 0.
    function addUIOffsetForCutDepth(value) {
        return value + cutDepthMinimum;
    }

    function removeUIOffsetForCutDepth(value) {
        return value - cutDepthMinimum;
    }

    function suspendPrintOperations() {
        if (!KQFeatures.exists(KCFeatures.haldenMediaSupport))
            return;
        KQSuspendInterface.suspendMotion();
        KQSuspendInterface.suspendMediaDetection();
    }

    function resumePrintOperations() {
        if (!KQFeatures.exists(KCFeatures.haldenMediaSupport))
            return;
        KQSuspendInterface.resumeMotion();
        KQSuspendInterface.resumeMediaDetection();
    }
}
