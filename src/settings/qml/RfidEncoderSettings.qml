pragma Singleton
import QtQuick
import KCSupport

/// What the pages of the RFID encoder share: the rows of their menus, limits and recommended values.
///
/// The encoder counts a power from the strongest, 30 dBm. The maximum power of a label is held as it is
/// shown.
QtObject {
    id: root

    readonly property int noButton: SettingsSettings.noButton
    readonly property int switchButton: KCSettings.menuSwitchButtonIndex

    // RFID menu
    readonly property int rfidTxPowerCalibration: 0
    readonly property int retrySettings: 1
    readonly property int viewTagData: 2
    readonly property int tagTypeMetalVsNonMetal: 3
    readonly property int encodeAction: 4
    readonly property int antennaSettings: 5
    readonly property int logSettings: 6
    readonly property int resetToTalvoDefaults: 7

    // Antennas and powers
    readonly property int antennaPosition: 0
    readonly property int rxPower: 1
    readonly property int txPower: 2
    readonly property int tagOffset: 3
    readonly property int secondaryAntennaPosition: 4
    readonly property int secondaryRxPower: 5
    readonly property int secondaryTxPower: 6
    readonly property int secondaryTagOffset: 7
    readonly property int maxLabelPower: 8

    // The encoder counts its antennas in another order than the user sees them.
    readonly property int rfidAntennaFront: 0
    readonly property int rfidAntennaTop: 1
    readonly property int rfidAntennaBottom: 2
    readonly property int rfidAntennaBack: 3
    readonly property int rfidAntennaFrontFirmware: 1
    readonly property int rfidAntennaBottomFirmware: 2
    readonly property int rfidAntennaTopFirmware: 3
    readonly property int rfidAntennaBackFirmware: 4

    readonly property int printEncodePrint: 0
    readonly property int encodePrint: 1

    // Retries
    readonly property int retryMode: 0
    readonly property int retriesCount: 1
    readonly property int markBadTags: 2
    readonly property int rfidRetryMode: 0
    readonly property int rfidReleaseMode: 1
    readonly property int markBadTagsEnabled: 0
    readonly property int markBadTagsDisabled: 1

    // Log. The data to record are KQRfidInterface.rfidLogMode.
    readonly property int dataToRecord: 0
    readonly property int counters: 1
    readonly property int epcData: 0
    readonly property int tidData: 1
    readonly property int bothData: 2
    readonly property int noData: 3

    // Counters
    readonly property int lifetimeCountSuccess: 0
    readonly property int lifetimeCountFailed: 1
    readonly property int lifetimeCountTotal: 2
    readonly property int sessionCountSuccess: 0
    readonly property int sessionCountFailed: 1
    readonly property int sessionCountTotal: 2
    readonly property int lifetimeViewValue: 1
    readonly property int sessionViewValue: 2

    // Tags of switch rows
    readonly property string verifyWrittenEpcTag: "verifyWrittenEpc"
    readonly property string writeOnceRfidTag: "writeOnceRfidTag"
    readonly property string rfidEncoderManualOverrideEnabledTag: "rfidEncoderManualOverrideEnabled"

    readonly property int rfidLabelRetryCountMin: 0
    readonly property int rfidLabelRetryCountMax: 10
    readonly property int rfidLabelRetryCountDefault: 1
    readonly property int rfidLabelRetryCountStepSize: 1
    readonly property int rfidPowerMinimum: 1
    readonly property int rfidPowerMaximum: 30
    readonly property int rfidPowerDefault: rfidPowerMaximum
    readonly property int rfidPowerStepSize: 1
    readonly property string rfidPowerUnit: qsTranslate("RfidSettings", "dBm") + KQLanguageSupport.retranslate
    readonly property int rfidPowerLevelConvertFactor: 30
    /// The encoder suggests no power.
    readonly property int invalidPowerLevel: -1
    readonly property real rfidMinTagOffsetInches: 1.00

    /// The power that the power page edits.
    property int activePowerSettings: txPower
    property int countersActiveViewValue: lifetimeViewValue
    /// From the touch of the feed button until the label has moved on.
    property bool feedingToNextReadPosition: false

    readonly property string rfidAntennaFrontString: qsTranslate("RfidSettings", "Front") + KQLanguageSupport.retranslate
    readonly property string rfidAntennaTopString: qsTranslate("RfidSettings", "Top") + KQLanguageSupport.retranslate
    readonly property string rfidAntennaBottomString: qsTranslate("RfidSettings", "Bottom") + KQLanguageSupport.retranslate
    readonly property string rfidAntennaBackString: qsTranslate("RfidSettings", "Back") + KQLanguageSupport.retranslate
    readonly property string rfidRetryModeString: qsTranslate("RfidSettings", "Retry") + KQLanguageSupport.retranslate
    readonly property string rfidReleaseModeString: qsTranslate("RfidSettings", "Release") + KQLanguageSupport.retranslate
    readonly property string rfidRetryModeDescription: (qsTranslate("RfidSettings", "The printer will retry the current encoding data on next tag %1 time(s). After that, an error will occur and user will be prompted before the print can continue.")
                                                        + KQLanguageSupport.retranslate).arg(KQRfidInterface.rfidLabelRetryCount)
    readonly property string rfidReleaseModeDescription: (qsTranslate("RfidSettings", "The printer will retry the current encoding data on next tag %1 time(s). After that, the printer will release the current encoding data and move on to the next page.")
                                                          + KQLanguageSupport.retranslate).arg(KQRfidInterface.rfidLabelRetryCount)
    readonly property string markBadTagsEnabledString: qsTranslate("RfidSettings", "Enabled") + KQLanguageSupport.retranslate
    readonly property string markBadTagsDisabledString: qsTranslate("RfidSettings", "Disabled") + KQLanguageSupport.retranslate
    readonly property string epcDataString: qsTranslate("RfidSettings", "EPC") + KQLanguageSupport.retranslate
    readonly property string tidDataString: qsTranslate("RfidSettings", "TID") + KQLanguageSupport.retranslate
    readonly property string bothDataString: qsTranslate("RfidSettings", "EPC and TID") + KQLanguageSupport.retranslate
    readonly property string noDataString: qsTranslate("RfidSettings", "None") + KQLanguageSupport.retranslate
    readonly property string dataNotAvailableString: qsTranslate("RfidSettings", "Unknown") + KQLanguageSupport.retranslate
    readonly property string countSuccessString: qsTranslate("RfidSettings", "Count Success") + KQLanguageSupport.retranslate
    readonly property string countFailedString: qsTranslate("RfidSettings", "Count Failure") + KQLanguageSupport.retranslate
    readonly property string countTotalString: qsTranslate("RfidSettings", "Count Total") + KQLanguageSupport.retranslate
    readonly property string antennaPositionString: qsTranslate("RfidSettings", "Antenna Position") + KQLanguageSupport.retranslate
    readonly property string tagOffsetString: qsTranslate("RfidSettings", "Tag Offset") + KQLanguageSupport.retranslate
    readonly property string txPowerString: qsTranslate("RfidSettings", "Write Power") + KQLanguageSupport.retranslate
    readonly property string rxPowerString: qsTranslate("RfidSettings", "Read Power") + KQLanguageSupport.retranslate
    readonly property string secondaryTxPowerString: qsTranslate("RfidSettings", "Secondary Write Power") + KQLanguageSupport.retranslate
    readonly property string secondaryRxPowerString: qsTranslate("RfidSettings", "Secondary Read Power") + KQLanguageSupport.retranslate
    readonly property string maxLabelPowerString: qsTranslate("RfidSettings", "Maximum Label Power") + KQLanguageSupport.retranslate
    readonly property string printEncodePrintTitle: qsTranslate("RfidSettings", "Print-Encode-Print") + KQLanguageSupport.retranslate
    readonly property string printEncodePrintDescription: qsTranslate("RfidSettings", "The system starts the print job, pauses for encoding the RFID chip, and then continues printing.") + KQLanguageSupport.retranslate
    readonly property string encodePrintTitle: qsTranslate("RfidSettings", "Encode-Print") + KQLanguageSupport.retranslate
    readonly property string encodePrintDescription: qsTranslate("RfidSettings", "The system encodes the RFID chip, then starts the print job.") + KQLanguageSupport.retranslate
    readonly property string warningTitle: qsTranslate("RfidSettings", "Are you sure?") + KQLanguageSupport.retranslate

    /// The powers of the antennas. Only the primary ones have a command that brings them to the encoder.
    readonly property var powers: ({
        [txPower]: { name: txPowerString, icon: "pen.svg", value: "rfidTxPower", command: "rfidSetTxPower", recommended: "PrimaryTxPower" },
        [rxPower]: { name: rxPowerString, icon: "eye.svg", value: "rfidRxPower", command: "rfidSetRxPower", recommended: "PrimaryRxPower" },
        [secondaryTxPower]: { name: secondaryTxPowerString, icon: "pen.svg", value: "rfidSecondaryTxPower", recommended: "SecondaryTxPower" },
        [secondaryRxPower]: { name: secondaryRxPowerString, icon: "eye.svg", value: "rfidSecondaryRxPower", recommended: "SecondaryRxPower" }
    })
    readonly property RfidPowerCalibration calibration: RfidPowerCalibration {
        antennaPosition: root.antennaPositionString
        failures: ({
            [KQRfidInterface.calibrationStateFailed()]: "",
            [KQRfidInterface.calibrationStateFrontAntennaFailed()]: root.rfidAntennaFrontString,
            [KQRfidInterface.calibrationStateBottomAntennaFailed()]: root.rfidAntennaBottomString,
            [KQRfidInterface.calibrationStateTopAntennaFailed()]: root.rfidAntennaTopString,
            [KQRfidInterface.calibrationStateBackAntennaFailed()]: root.rfidAntennaBackString
        })
    }
    /// The encoder's number of each antenna that the user sees.
    readonly property var antennaNumbers: [rfidAntennaFrontFirmware, rfidAntennaTopFirmware, rfidAntennaBottomFirmware, rfidAntennaBackFirmware]

    // The tables

    readonly property var rfidEncoderMenuList: SettingsSettings.table([
        { button: rfidTxPowerCalibration, opens: KCDisplayValues.isLabelSmart() || !KQRfidInterface.rfidEncoderManualOverrideEnabled, name: qsTranslate("RfidSettings", "RFID Calibration"),
          description: qsTranslate("RfidSettings", "Calibrates the RFID transmission power and selects the optimal antenna for reliable tag encoding.") },
        { button: retrySettings, name: qsTranslate("RfidSettings", "Retry Settings"),
          description: qsTranslate("RfidSettings", "Specifies number of retries, when to retry or release and marking bad RFID tags when write errors occur.") },
        { button: viewTagData, name: qsTranslate("RfidSettings", "View"),
          description: qsTranslate("RfidSettings", "Shows values for target RFID label in EPC, TID, User Memory, and RSSI values.") },
        { button: tagTypeMetalVsNonMetal, opens: SettingsSettings.enableHaldenOptions(), name: qsTranslate("RfidSettings", "Tag Type"), value: getTagTypeMetalVsNonMetal(),
          description: qsTranslate("RfidSettings", "Specifies the type of RFID label being used, Off-Metal (standard) or On-Metal.") },
        { button: switchButton, name: KCSettings.writeOnceRfidTagTitle, value: isWriteOnceRfidTag(),
          description: KCSettings.writeOnceRfidTagDescription, tag: writeOnceRfidTag, canSwitch: enableWriteOnceToggle() },
        { button: encodeAction, name: qsTranslate("RfidSettings", "Encoding Action"), value: getEncodeActionSelectedString(),
          description: qsTranslate("RfidSettings", "Specifies the encoding actions.") },
        { button: antennaSettings, name: qsTranslate("RfidSettings", "Antenna and Power Settings"),
          description: qsTranslate("RfidSettings", "Specifies the antenna(s) to use for encoding and the radio frequency power level used to write and read the target RFID label.") },
        { button: logSettings, name: qsTranslate("RfidSettings", "Log Settings"),
          description: qsTranslate("RfidSettings", "Specifies RFID data to record and shows counters.") },
        ...(KCDisplayValues.isLabelManual() ? [
            { button: switchButton, name: qsTranslate("RfidSettings", "Manual RFID Override"), value: isRfidManualOverrideEnabled(),
              description: qsTranslate("RfidSettings", "Allows user to enter a fully manual mode with manual RFID label."),
              tag: rfidEncoderManualOverrideEnabledTag, canSwitch: enableRfidManualOverrideToggle() }
        ] : []),
        { button: resetToTalvoDefaults, name: qsTranslate("RfidSettings", "Reset RFID Settings"),
          description: qsTranslate("RfidSettings", "Reset RFID Settings back to default values specified by Talvo.") }
    ])

    readonly property var antennaSettingsMenuList: {
        const hasSecondary = KQRfidInterface.rfidSecondaryAntennaPosition > 0;
        return SettingsSettings.table([
            { button: antennaPosition, name: antennaPositionString, value: antennaName(KQRfidInterface.rfidAntennaPosition),
              description: qsTranslate("RfidSettings", "Specifies primary antenna for encoding the target RFID label."), isOverridden: showOverrideAntennaPosition() },
            { button: rxPower, name: rxPowerString, value: powerText(rxPower),
              description: qsTranslate("RfidSettings", "Specifies radio frequency power level used to read the target RFID label."), isOverridden: showOverrideRxPower(rxPower) },
            { button: txPower, name: txPowerString, value: powerText(txPower),
              description: qsTranslate("RfidSettings", "Specifies radio frequency power level used to write to the chip in the target RFID label."), isOverridden: showOverrideTxPower(txPower) },
            { button: tagOffset, name: tagOffsetString, value: getTagOffsetDisplay(tagOffset),
              description: qsTranslate("RfidSettings", "Set the distance from the leading edge of the label to inlay."), isOverridden: showOverrideTagOffset(tagOffset) },
            { button: noButton, name: qsTranslate("RfidSettings", "Secondary Antenna Position"), value: antennaName(KQRfidInterface.rfidSecondaryAntennaPosition),
              description: qsTranslate("RfidSettings", "Specifies secondary antenna for encoding the target RFID label.") },
            { button: secondaryRxPower, opens: hasSecondary, name: secondaryRxPowerString, value: powerText(secondaryRxPower),
              description: qsTranslate("RfidSettings", "Specifies secondary radio frequency power level used to read the target RFID label."), isOverridden: showOverrideRxPower(secondaryRxPower) },
            { button: secondaryTxPower, opens: hasSecondary, name: secondaryTxPowerString, value: powerText(secondaryTxPower),
              description: qsTranslate("RfidSettings", "Specifies secondary radio frequency power level used to write to the chip in the target RFID label."), isOverridden: showOverrideTxPower(secondaryTxPower) },
            { button: secondaryTagOffset, opens: hasSecondary, name: qsTranslate("RfidSettings", "Secondary Tag Offset"), value: getTagOffsetDisplay(secondaryTagOffset),
              description: qsTranslate("RfidSettings", "Set the distance from the leading edge of the label to inlay for secondary antenna."), isOverridden: showOverrideTagOffset(secondaryTagOffset) },
            { button: maxLabelPower, opens: !KCDisplayValues.isLabelSmart(), name: maxLabelPowerString, value: powerText(maxLabelPower),
              description: qsTranslate("RfidSettings", "Specifies maximum radio frequency power level used to write and read the target RFID label."), isOverridden: showOverrideMaxPower() }
        ]);
    }

    readonly property var retrySettingsMenuList: SettingsSettings.table([
        { button: retryMode, name: qsTranslate("RfidSettings", "Retry Mode"), value: getRetryModeSelectedString() },
        { button: retriesCount, name: qsTranslate("RfidSettings", "Retries"), value: String(KQRfidInterface.rfidLabelRetryCount) },
        { button: markBadTags, name: qsTranslate("RfidSettings", "Mark Bad Tags"), value: KQRfidInterface.rfidMarkBadTags ? markBadTagsEnabledString : markBadTagsDisabledString },
        { button: switchButton, name: qsTranslate("RfidSettings", "Verify EPC and User Data"), value: KQRfidInterface.verifyWrittenEpcUserData,
          description: qsTranslate("RfidSettings", "Verify EPC and User data after writing and before printing."), tag: verifyWrittenEpcTag }
    ])

    readonly property var logSettingsMenuList: SettingsSettings.table([
        { button: dataToRecord, name: qsTranslate("RfidSettings", "Data To Record"), value: SettingsSettings.nameAt(dataToRecordList, KQRfidInterface.rfidLogMode) },
        { button: counters, name: qsTranslate("RfidSettings", "Counters") }
    ])

    readonly property var rfidViewDataList: SettingsSettings.table([
        { button: noButton, name: qsTranslate("RfidSettings", "EPC"), value: rfidDataValue(KQRfidInterface.rfidEPCData) },
        { button: noButton, name: qsTranslate("RfidSettings", "TID"), value: rfidDataValue(KQRfidInterface.rfidTIDData) },
        { button: noButton, name: qsTranslate("RfidSettings", "USER"), value: rfidDataValue(KQRfidInterface.rfidUserData) },
        { button: noButton, name: qsTranslate("RfidSettings", "PC"), value: KQRfidInterface.rfidPCData.toString(16).toUpperCase() },
        { button: noButton, name: qsTranslate("RfidSettings", "RSSI"), value: String(KQRfidInterface.rfidUhfRSSI) }
    ])

    readonly property var rfidAntennaPositionList: [
        [rfidAntennaFront, rfidAntennaFrontString],
        [rfidAntennaTop, rfidAntennaTopString],
        [rfidAntennaBottom, rfidAntennaBottomString],
        [rfidAntennaBack, rfidAntennaBackString]
    ]
    readonly property var markBadTagsList: [
        [markBadTagsEnabled, markBadTagsEnabledString],
        [markBadTagsDisabled, markBadTagsDisabledString]
    ]
    readonly property var dataToRecordList: [
        [epcData, epcDataString],
        [tidData, tidDataString],
        [bothData, bothDataString],
        [noData, noDataString]
    ]

    /// Rows of position, ground, name and count.
    readonly property var lifetimeCounterMenu: countRows(KQRfidInterface.rfidLifetimeGoodTagsCount, KQRfidInterface.rfidLifetimeBadTagsCount)
    readonly property var sessionCounterMenu: countRows(KQRfidInterface.rfidSessionGoodTagsCount, KQRfidInterface.rfidSessionBadTagsCount)

    function countRows(good, bad) {
        return [
            [lifetimeCountSuccess, KCStyle.lighterGray, countSuccessString, good],
            [lifetimeCountFailed, KCStyle.transparent, countFailedString, bad],
            [lifetimeCountTotal, KCStyle.lighterGray, countTotalString, good + bad]
        ];
    }

    // Powers, as they are shown

    function getPowerLevel(kind) {
        if (kind === maxLabelPower)
            return KCDisplayValues.isLabelSmart() ? KQRfidInterface.rfidMaxLabelPowerStrength : KQRfidInterface.rfidManualMaxLabelPowerStrength;
        return powers[kind] ? rfidPowerLevelConvertFactor - KQRfidInterface[powers[kind].value] : 0;
    }

    function powerText(kind) {
        return getPowerLevel(kind) + " " + rfidPowerUnit;
    }

    function getDefaultPowerLevel() {
        if (activePowerSettings === maxLabelPower)
            return getRecommendedPower();
        const power = powers[activePowerSettings];
        return power ? Math.min(getPowerLevel(maxLabelPower), rfidPowerLevelConvertFactor - recommended(power.recommended)) : 0;
    }

    function getMaxPowerLevel() {
        return activePowerSettings === maxLabelPower ? rfidPowerMaximum : getPowerLevel(maxLabelPower);
    }

    /// Of an antenna.
    function setPower(kind, level) {
        const {value, command} = powers[kind];
        KQRfidInterface[value] = rfidPowerLevelConvertFactor - level;
        if (command)
            KQRfidInterface[command]();
    }

    function setPowerLevel(level) {
        if (activePowerSettings === maxLabelPower) {
            // Smart labels bring their own, also while the page is open.
            if (KCDisplayValues.isLabelSmart())
                return;
            KQRfidInterface.rfidManualMaxLabelPowerStrength = level;
            updateMaxPowerSettings(level);
        } else if (powers[activePowerSettings]) {
            setPower(activePowerSettings, level);
        }
    }

    /// No antenna may be stronger than the label takes.
    function updateMaxPowerSettings(level) {
        for (const kind of [txPower, rxPower, secondaryTxPower, secondaryRxPower])
            if (getPowerLevel(kind) > level)
                setPower(kind, level);
    }

    function getPowerSettingsTitle() {
        return activePowerSettings === maxLabelPower ? maxLabelPowerString : powers[activePowerSettings]?.name ?? "";
    }

    function getPowerSettingsIcon() {
        const icon = activePowerSettings === maxLabelPower ? "eye.svg" : powers[activePowerSettings]?.icon;
        return icon ? SettingsSettings.path + icon : "";
    }

    // Antennas

    /// The position that the user sees.
    function getAntennaNumber(encoderNumber) {
        return Math.max(rfidAntennaFront, antennaNumbers.indexOf(encoderNumber));
    }

    function setAntennaNumber(position) {
        KQRfidInterface.rfidSetActiveAntennaNumber(antennaNumbers[position] ?? rfidAntennaFrontFirmware);
    }

    function antennaName(encoderNumber) {
        return SettingsSettings.nameAt(rfidAntennaPositionList, getAntennaNumber(encoderNumber));
    }

    // What the printer recommends. Smart labels bring their own values, the user's labels have others.

    function recommended(name) {
        return KQRfidInterface[(KCDisplayValues.isLabelSmart() ? "recommended" : "manualRecommended") + name];
    }

    function getRecommendedAntennaNumber() {
        return recommended("PrimaryAntennaNumber");
    }

    function getRecommendedTxPower(kind) {
        return recommended(kind === secondaryTxPower ? "SecondaryTxPower" : "PrimaryTxPower");
    }

    function getRecommendedRxPower(kind) {
        return recommended(kind === secondaryRxPower ? "SecondaryRxPower" : "PrimaryRxPower");
    }

    function getRecommendedPower() {
        return KCDisplayValues.isLabelSmart() ? KQRfidInterface.rfidMaxLabelPowerStrength : KQRfidInterface.manualRecommendedMaxLabelPowerStrength;
    }

    function getRecommendedTagOffsetMils() {
        return recommended("PrimaryTagOffsetMils");
    }

    function getRecommendedSecondaryTagOffsetMils() {
        return recommended("SecondaryTagOffsetMils");
    }

    // Whether a value differs from the recommended one. Only printers that keep them by media tell it.

    function differs(value, usual) {
        return KQFeatures.exists(KCFeatures.bookmarkUserSettings) && value !== usual;
    }

    function showOverrideAntennaPosition() {
        return differs(KQRfidInterface.rfidAntennaPosition, getRecommendedAntennaNumber());
    }

    function showOverrideRxPower(kind) {
        return differs(kind === secondaryRxPower ? KQRfidInterface.rfidSecondaryRxPower : KQRfidInterface.rfidRxPower, getRecommendedRxPower(kind));
    }

    function showOverrideTxPower(kind) {
        return differs(kind === secondaryTxPower ? KQRfidInterface.rfidSecondaryTxPower : KQRfidInterface.rfidTxPower, getRecommendedTxPower(kind));
    }

    function showOverrideMaxPower() {
        return !KCDisplayValues.isLabelSmart() && differs(KQRfidInterface.rfidManualMaxLabelPowerStrength, getRecommendedPower());
    }

    function showOverrideTagOffset(kind) {
        return kind === secondaryTagOffset ? differs(KQRfidInterface.rfidSecondaryTagOffsetMils, getRecommendedSecondaryTagOffsetMils())
                                           : differs(KQRfidInterface.rfidTagOffsetMils, getRecommendedTagOffsetMils());
    }

    // Labels and tags

    function getTagTypeMetalVsNonMetal() {
        const isOnMetal = KCDisplayValues.isLabelSmart() ? KQRfidInterface.substrateRfidMediaTypeIsOnMetal : KQRfidInterface.substrateRfidManualMediaTypeIsOnMetal;
        return isOnMetal ? KCSettings.rfidTagTypeMetalString : KCSettings.rfidTagTypeNonMetalString;
    }

    function isWriteOnceRfidTag() {
        return KCDisplayValues.isLabelSmart() ? KQRfidInterface.substrateRfidMediaTypeIsWriteOnce : KQRfidInterface.substrateRfidManualMediaTypeIsWriteOnce;
    }

    function isRfidManualOverrideEnabled() {
        return KQRfidInterface.rfidEncoderManualOverrideEnabled;
    }

    function enableWriteOnceToggle() {
        return !KCDisplayValues.isLabelSmart();
    }

    function enableRfidManualOverrideToggle() {
        return !KCDisplayValues.isLabelSmart();
    }

    function getTagOffsetDisplay(kind) {
        return convertMilsToUIDisplay(kind === secondaryTagOffset ? KQRfidInterface.rfidSecondaryTagOffsetMils : KQRfidInterface.rfidTagOffsetMils);
    }

    function convertMilsToUIDisplay(mils) {
        return SettingsSettings.milsToOffset(mils).toFixed(PrinterAccessoryModeSettings.precision) + KCDisplayValues.getAbbrevatedMeasurementUnit();
    }

    function rfidDataValue(text) {
        return text === "Unknown" ? dataNotAvailableString : text;
    }

    // Choices

    function getEncodeActionSelectedIndex() {
        return KQRfidInterface.rfidPrintEncodePrintEnabled ? printEncodePrint : encodePrint;
    }

    function setEncodeActionSelectedIndex(index) {
        KQRfidInterface.rfidPrintEncodePrintEnabled = index === printEncodePrint;
    }

    function getEncodeActionSelectedString() {
        return KQRfidInterface.rfidPrintEncodePrintEnabled ? printEncodePrintTitle : encodePrintTitle;
    }

    function getRetryModeSelectedIndex() {
        return KQRfidInterface.rfidEncodingInReleaseMode ? rfidReleaseMode : rfidRetryMode;
    }

    function setRetryModeSelectedIndex(index) {
        KQRfidInterface.rfidEncodingInReleaseMode = index === rfidReleaseMode;
    }

    function getRetryModeSelectedString() {
        return KQRfidInterface.rfidEncodingInReleaseMode ? rfidReleaseModeString : rfidRetryModeString;
    }

    function refreshViewTagData() {
        KQRfidInterface.rfidReadTagID();
        KQRfidInterface.rfidReadEPCMemory();
        KQRfidInterface.rfidReadUserMemory();
        KQRfidInterface.rfidReadAccessPassword();
        KQRfidInterface.rfidReadKillPassword();
    }

    function resetSessionCounts() {
        KQRfidInterface.rfidSessionGoodTagsCount = 0;
        KQRfidInterface.rfidSessionBadTagsCount = 0;
    }
}
