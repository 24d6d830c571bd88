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

    // The tables, by the numbers above. KCSettings names the columns of their rows.

    readonly property var settingsList: translated(numbered({
        [sysInfo]: [sysInfo, qsTr("About"), "", "", "", "", false, false, false, false],
        [printerConfig]: [printerConfig, qsTr("System Configuration"), "", "", "", "", false, false, false, false],
        [printing]: [printing, qsTr("Print Adjustments"), "", "", "", "", false, false, false, false],
        [printQueue]: [printQueue, qsTr("Print Queue"), "", "", "", "", false, false, false, false],
        [connection]: [connection, qsTr("Connection"), "", "", "", "", false, false, false, false],
        [screen]: [screen, qsTr("Display"), "", "", "", "", false, false, false, false],
        [externalHardware]: [externalHardware, qsTr("External Hardware"), "", "", "", "", false, false, false, false],
        [diagnostics]: [diagnostics, qsTr("Diagnostics"), "", "", "", "", false, false, false, false],
        [notifications]: [notifications, qsTr("Notifications"), "", "", "", "", false, false, false, false],
        [zplSettings]: [zplSettings, qsTranslate("ZPLSettings", "ZPL"), "", "", "", "", false, false, false, false],
        [printerPassword]: [printerPassword, qsTr("Printer Password"), "", "", "", "", false, false, false, false],
        [rfidEncoderMenu]: [rfidEncoderMenu, qsTranslate("RfidSettings", "RFID"), getRfidStatus(), "", "", "", false, false, false, false],
        [manageFiles]: [manageFiles, qsTr("Manage Files"), getManageFilesEnabled(), "", "", "", false, false, false, false]
    }))

    readonly property var printerConfigList: translated(numbered({
        [language]: [language, qsTr("Language"), KQLanguageSupport.currentLanguage, ""],
        [virtualKeyboard]: [virtualKeyboard, qsTr("Virtual Keyboard"), hasSeveralKeyboards() ? "" : KQLanguageSupport.currentLanguage, ""],
        [measurements]: [measurements, qsTr("Measurement Units"), KCDisplayValues.currentMeasurementUnit(), ""],
        [setDateTime]: [setDateTime, qsTr("Date and Time"), "", ""],
        [shutdownMode]: [shutdownMode, qsTr("Power Save Mode"), "", ""],
        [operatingMode]: [operatingMode, qsTr("Advance to Next Label"), KCDisplayValues.currentPrintMode(), ""],
        [wireTensionMode]: [wireTensionMode, qsTr("Apply Tension"), KCDisplayValues.currentWireTensionMode(), ""],
        [fileLocation]: [fileLocation, qsTr("Storage Location"), KCDisplayValues.currentFileLocation(), ""],
        [plcMode]: [plcMode, qsTr("PLC Mode"), KCDisplayValues.currentPlcMode(), ""],
        [printerLed]: [switchButton, qsTr("Printer LED"), !KQGeneralInterface.lightbarUserDisable, "", printerLedTag],
        [labelSensorCalibration]: [enableLabelSensorOption() ? labelSensorCalibration : noButton, qsTranslate("Settings", "Sensor Calibration"), "", ""],
        [leadingEdgeSensorCalibration]: [enableLeadingEdgeSensorOption() ? leadingEdgeSensorCalibration : noButton, qsTranslate("Settings", "Leading Edge Sensor Calibration"), "", ""],
        [cutterDistanceCalibration]: [cutterDistanceCalibration, qsTranslate("Settings", "Cutter Distance Calibration"), "", ""],
        [leadingEdgeSensor]: [enableLeadingEdgeSensorSetting() ? leadingEdgeSensor : noButton, qsTranslate("Settings", "Leading Edge Sensor"), getLeadingEdgeSensorSetting(), ""],
        [printheadAutoLift]: [enablePrintheadAutoLiftSetting() ? printheadAutoLift : noButton, qsTranslate("Settings", "Printhead Auto Lift"), getPrintheadAutoLiftSetting(), ""],
        [labelRollTypeSelect]: [labelRollTypeSelect, qsTr("Label Roll Type"), "", ""],
        [labelSensorPositionAdj]: [labelSensorPositionAdj, qsTr("Label Sensor Position"), "", ""]
    }))

    readonly property var printingList: {
        const waiting = KCManualPrintManagerStatus.isWaiting;
        return translated(numbered({
            [printEnergy]: [printEnergy, qsTr("Print Energy"), "", qsTr("Adjusts the print darkness."), "", "", waiting, showOverridePrintEnergy()],
            [printheadPressure]: [printheadPressure, qsTranslate("Settings", "Printhead Pressure"), getCurrentPrintheadPressure(),
             qsTranslate("Settings", "Printhead balance to prevent ribbon wrinkle."), "", "", waiting, showOverridePrintheadPressure()],
            [printPosition]: [printPosition, qsTr("Print Position"), "", qsTr("Adjusts registration."), "", "", waiting, showOverridePrintPosition()],
            [feedToWire]: [feedToWire, qsTr("Feed to Wire"), KCDisplayValues.milsToUIStringWithUnits(KQWireInfoInterface.userFeedToWireAdjustmentInMils),
             qsTr("Adjusts the amount that the printer peels a label before applying to the wire. Increase the feed if label is not sticking to wire properly."), "", "", waiting],
            [wrapCount]: [wrapCount, qsTr("Wrap Count"), KQWireInfoInterface.numberOfRevolutionsForWrap,
             qsTr("Controls the number of times the printer spins around the wire when wrapping. Increase wrap count when you have a long label and a cable that is small in diameter."), "", "", waiting],
            [cycles]: [noButton, qsTr("Cycles"), KQWireInfoInterface.totalCycles,
             qsTr("The total number of print/apply cycles on the printer."), "", "", waiting],
            [cutLocation]: [cutLocation, qsTr("Cut Automatically"), getCutSettingString(), qsTr("Specifies when to cut."), "", "", waiting],
            [printSpeed]: [printSpeed, qsTr("Print Speed"), getCurrentPrintSpeedString(KQPrintSpeed.currentSpeed),
             qsTr("Adjusts the print speed."), "", "", waiting, showOverridePrintSpeed()],
            [qslFiles]: [qslFiles, qsTr("QSL Scripts"), "", qsTr("Settings for QSL scripts."), "", "", waiting],
            [wireDiameter]: [wireDiameter, qsTr("Wire Diameter"), KCDisplayValues.wireDiameterMode(),
             qsTr("Specifies the measured diameter of the wire being used."), "", "", waiting],
            [prepeelCount]: [prepeelCount, qsTr("Peel"), KQWireInfoInterface.prepeelCount + prepeelCountUnit,
             qsTr("Separates the label from the liner."), "", "", waiting],
            [printOnDemand]: [enablePrintOnDemandOption() ? switchButton : noButton, qsTr("Print on Demand"), KQPrintingPreferences.printStyle,
             qsTr("Print labels one at a time."), printOnDemandTag, "", waiting, false, enablePrintOnDemandSwitchButton()],
            [forcePrintPreview]: [switchButton, qsTr("Force Print Preview"), KQPrintingPreferences.forcePrintPreviewToggle,
             qsTr("Force print preview after filling template."), forcePrintPreviewTag, "", waiting],
            [printerAccessoryMode]: [printerAccessoryMode, qsTranslate("Settings", "Printer Mode"), getPrinterAccessoryMode(),
             qsTranslate("Settings", "Printer operating mode during label feed"), "", "", waiting],
            [labelSensorPosition]: [enableLabelSensorOption() ? labelSensorPosition : noButton, labelSensorPositionString, "",
             qsTranslate("Settings", "Adjust position of label sensor"), "", "", waiting],
            [labelRollType]: [enableHaldenOptions() ? labelRollType : noButton, labelRollTypeString, getLabelRollType(),
             qsTranslate("Settings", "Type of label roll installed into printer"), "", "", waiting],
            [thermalPrintingMethod]: [enableHaldenOptions() ? thermalPrintingMethod : noButton, thermalTransferMethodString, getThermalTransferMethod(),
             qsTranslate("Settings", "Specifies printing method supported by printer."), "", "", waiting],
            [backfeedMode]: [backfeedMode, backfeedModeString, getBackfeedModeSetting(),
             qsTranslate("Settings", "Specifies backfeed during printing and cutting."), "", "", waiting, showOverrideBackfeedMode()],
            [resetToTalvoDefaults]: [resetToTalvoDefaults, qsTranslate("Settings", "Reset Print Adjustments"), "",
             qsTranslate("Settings", "Reset Print Adjustment changes back to default values specified by Talvo."), "", "", waiting]
        }));
    }

    readonly property var printQueueList: {
        const waiting = KCManualPrintManagerStatus.isWaiting;
        return translated(numbered({
            [enablePrintQueue]: [enablePrintQueue, qsTr("Enable Print Queue"), KQPrintingPreferences.enablePrintQueue,
             qsTr("Allows multiple print jobs to be selected for printing."), "", "", waiting],
            [removePrintJobWhenClosed]: [removePrintJobWhenClosed, qsTr("Remove Print Job from Queue when Closed"), KQPrintingPreferences.removePrintJobFromQueueWhenClosed,
             qsTr("Removes the current print job from the queue when it is closed. NOTE: This will not delete the print job from the printer."), "", "", waiting],
            [deletePrintJobWhenClosed]: [deletePrintJobWhenClosed, qsTr("Delete Print Job when Closed"), KQPrintingPreferences.deletePrintJobWhenClosed,
             qsTr("Delete the current print job from the printer when it is closed."), "", "", waiting],
            [promptDeleteConfirm]: [promptDeleteConfirm, qsTr("Prompt for Delete Confirmation"), KQPrintingPreferences.promptForDeleteConfirmation,
             qsTr("Displays a confirmation dialog before deleting a job when closed, otherwise the job will be deleted without prompting."), "", "", waiting],
            [loadLastJob]: [loadLastJob, qsTr("Load Last Job"), KQPrintingPreferences.loadLastJob,
             qsTr("Loads the last print job on printer start up."), "", "", waiting],
            [resumePrintLastLabel]: [resumePrintLastLabel, qsTr("Resume Print Job at Last Label Number"), KQPrintingPreferences.resumePrintJobAtLastLabelNumber,
             qsTr("When opening a multiple-label print job, it will be resumed at the last label number that was displayed before either closing the job or shutting down printer."), "", "", waiting],
            [autoQueueJob]: [autoQueueJob, qsTr("Auto Queue Job"), KQPrintingPreferences.autoOpenPrintJobWhenReceived,
             qsTr("Auto queues a print job when it is received by printer."), "", "", waiting],
            [closePrintJob]: [closePrintJob, qsTr("Close Print Job when Completed"), KQPrintingPreferences.closePrintJobWhenComplete,
             qsTr("Goes to next job once the label in the current job has been printed; otherwise, printing will continue from first label."), "", "", waiting]
        }));
    }

    readonly property var connectionList: translated(numbered({
        [printerName]: [printerName, qsTr("Printer Name"), KQGeneralInterface.printerNetworkIndentifier, "", KCStyle.menuFirstLineText, true],
        [bluetoothConnection]: [bluetoothConnection, qsTr("Bluetooth"), KCDisplayValues.currentBlueToothMode(), "", KCStyle.buttonTextDisabled, true],
        [usbMsdConfig]: [usbMsdConfig, qsTr("USB Mass Storage"), KCDisplayValues.currentUsbMode(), "", KCStyle.buttonTextDisabled, true],
        [wifiConnection]: [wifiConnection, qsTr("Wi-Fi Network"), KCDisplayValues.currentWirelessMode(), "", KCStyle.buttonTextDisabled, true],
        [advancedConnection]: [advancedConnection, qsTr("Advanced Network Settings"), ""]
    }))

    readonly property var qslFilesList: translated(numbered({
        [scriptPrintOrientation]: [scriptPrintOrientation, qsTr("Print Orientation"),
         nameAt(scripPrintOrientationList, KQScriptPrintOrientation.isOrientationPortrait ? orientationNormal : orientationRotate90Degrees)],
        [mirrorPrint]: [switchButton, qsTr("Mirror Print"), KQMirrorPrint.enable]
    }))

    readonly property var printerPasswordList: translated(numbered({
        [printerPasswordToggle]: [switchButton, qsTr("Printer Password"), false],
        [printerPasswordSet]: [printerPasswordSet, isPasswordEmpty ? qsTr("Set Printer Password") : qsTr("Change Printer Password"), isPasswordEmpty ? qsTr("Not Set") : ""],
        [printerPasswordAdvancedSettings]: [isPasswordEmpty ? noButton : printerPasswordAdvancedSettings, qsTr("Advanced Settings"), ""]
    }))

    readonly property var zplSettingsList: {
        const smart = KCDisplayValues.isLabelSmart();
        const manual = KCDisplayValues.isLabelManual();
        const rows = [[dotsPerInchZPL, qsTranslate("ZPLSettings", "DPI"), "",
                       qsTranslate("ZPLSettings", "The DPI your ZPL documents are set to. This will not affect the printhead DPI."), "", "", false]];
        if (smart)
            rows.push([zplPosition, qsTranslate("ZPLSettings", "ZPL Offset"), "",
                       qsTranslate("ZPLSettings", "Adjust ZPL Script Offsets"), "", "", false, showOverrideZPLOffset()]);
        if (manual)
            rows.push([labelWidth, KCSettings.zplLabelWidth, KCDisplayValues.getZplSubstrateWidth(), "", "", "", false]);
        if (manual || smart && KQMediaInterface.substrateIsContinuous)
            rows.push([labelHeight, KCSettings.zplLabelHeight, KCDisplayValues.getZplSubstrateHeight(), "", "", "", false]);
        rows.push([controlPrefix, qsTranslate("ZPLSettings", "Control Prefix"), getControlPrefix(), "", "", "", false],
                  [formatPrefix, qsTranslate("ZPLSettings", "Format Prefix"), getFormatPrefix(), "", "", "", false],
                  [delimiterChar, qsTranslate("ZPLSettings", "Delimiter Char"), getDelimiterChar(), "", "", "", false]);
        return translated(rows);
    }

    readonly property var notificationsList: {
        const waiting = KCManualPrintManagerStatus.isWaiting;
        const rows = [[showWrongLabelWarning, qsTr("Wrong Labels"), KQManualPrintManager.showWrongLabelWarning,
                       qsTr("Toggle on to show label mismatch notification."), "", "", waiting]];
        if (KQFeatures.exists(KCFeatures.battery))
            rows.push([showLowBatteryNotify, qsTr("Low Battery Power"), KQSettingsBatteryInterface.lowBatteryPowerToggleActive,
                       qsTr("Toggle on to show low battery power warning at 20% notification"), "", "", false]);
        if (KQFeatures.exists(KCFeatures.haldenMediaSupport))
            rows.push([manualAdjustmentWalkthrough, qsTranslate("Notifications", "Manual Adjustment Suggestions"), !KQHaldenMediaInterface.doNotShowNewLabelRollDetected,
                       qsTranslate("Notifications", "Toggle on to show properties that need to be adjusted for manual parts."), "", "", waiting]);
        if (KQFeatures.exists(KCFeatures.detectPlatenWidthMismatch))
            rows.push([platenRollerMismatch, qsTranslate("Notifications", "Print Roller Mismatch"), KQDisplayPreferences.showPlatenRollerMismatchError,
                       qsTranslate("Notifications", "Toggle on to show print roller mismatch notification."), "", "", waiting]);
        if (KQFeatures.exists(KCFeatures.detectRibbonWidthMismatch))
            rows.push([ribbonWidthMismatch, qsTranslate("Notifications", "Ribbon Width Mismatch"), KQDisplayPreferences.showRibbonWidthMismatchError,
                       qsTranslate("Notifications", "Toggle on to show ribbon width mismatch notification."), "", "", waiting]);
        if (encodesRfid())
            rows.push([undetectedRfidActionsInlaysFound, qsTranslate("Notifications", "RFID Encoding Mismatch"), KQRfidInterface.jobAndInlayRfidMismatch,
                       qsTranslate("Notifications", "Toggle on to notify when there’s a mismatch between RFID actions and inlays."), "", "", waiting]);
        return translated(rows);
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

    /// A list with each row at its number, in whatever order they stand here.
    function numbered(rows) {
        return Object.assign([], rows);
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
