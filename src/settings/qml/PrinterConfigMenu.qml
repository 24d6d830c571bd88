import QtQuick
import KCScreens
import KCSupport
import Settings

/// How the printer is set up: its languages, units and clock, and what else this printer has.
MenuListSingleLine {
    id: root

    /// What the option list shows and stores, by button index.
    readonly property var choices: ({
        [SettingsSettings.operatingMode]: {
            options: SettingsSettings.operatingModeList,
            chosen: KQPrintingPreferences.printMode,
            store: option => KQPrintingPreferences.printMode = option
        },
        [SettingsSettings.wireTensionMode]: {
            options: SettingsSettings.settingOnOffList,
            chosen: KQWireInfoInterface.enableWireTensioning ? SettingsSettings.settingOnVal : SettingsSettings.settingOffVal,
            store: option => KQWireInfoInterface.enableWireTensioning = option === SettingsSettings.settingOnVal
        },
        [SettingsSettings.fileLocation]: {
            options: SettingsSettings.fileLocationList,
            chosen: KQStoredPrintJobsManager.externalJobStore ? SettingsSettings.externalMemory : SettingsSettings.internalMemory,
            store: option => KQStoredPrintJobsManager.externalJobStore = option === SettingsSettings.externalMemory
        },
        [SettingsSettings.plcMode]: {
            options: SettingsSettings.settingOnOffList,
            chosen: KQGeneralInterface.plcMode ? SettingsSettings.settingOnVal : SettingsSettings.settingOffVal,
            store: option => KQGeneralInterface.plcMode = option === SettingsSettings.settingOnVal
        }
    })

    function constructItems() {
        const has = feature => KQFeatures.exists(feature);
        const hasMediaSensors = has(KCFeatures.haldenMediaSupport);
        const hasNewCutter = has(KCFeatures.plugAndPlayAccessory)
            && KQPrinterAccessoryMode.currentMode === KCSettings.autoCutter
            && KQPrinterAccessoryMode.newCutterNeedsDistanceCalibration;
        return [
            [SettingsSettings.language, true],
            [SettingsSettings.virtualKeyboard, true],
            [SettingsSettings.measurements, true],
            [SettingsSettings.setDateTime, true],
            [SettingsSettings.shutdownMode, has(KCFeatures.shutdownSettings)],
            [SettingsSettings.operatingMode, has(KCFeatures.manualPrintQueue)],
            [SettingsSettings.wireTensionMode, has(KCFeatures.wireWrapper) || has(KCFeatures.wireFlagger)],
            [SettingsSettings.fileLocation, has(KCFeatures.storedPrintJobs)],
            [SettingsSettings.plcMode, has(KCFeatures.plcMode)],
            [SettingsSettings.printerLed, has(KCFeatures.printerLed)],
            [SettingsSettings.cutterDistanceCalibration, hasNewCutter],
            [SettingsSettings.printheadAutoLift, has(KCFeatures.moveablePrintheadMultiplePositions)],
            [SettingsSettings.labelSensorCalibration, hasMediaSensors],
            [SettingsSettings.leadingEdgeSensorCalibration, hasMediaSensors && has(KCFeatures.leadingEdgeSensorCalibration)],
            [SettingsSettings.leadingEdgeSensor, hasMediaSensors]
        ].filter(([, isThere]) => isThere).map(([row]) => SettingsSettings.printerConfigList[row]);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrinterConfigTitleAndIcon.qml")]
    model: constructItems()
    onSelected: index => subPages.open(index)
    onSwitchState: (position, state) => {
        if (model[position][KCSettings.menuItemTagNameIndex] === SettingsSettings.printerLedTag)
            KQGeneralInterface.lightbarUserDisable = state !== KCSettings.switchOn;
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            ...Object.keys(root.choices).map(Number).map(row => ({ on: row, item: radioSettings, before: () => radioSettings.btnIndex = row })),
            { on: SettingsSettings.setDateTime, name: "setDateTimePage", url: Qt.resolvedUrl("SetDateTimePage.qml") },
            { on: SettingsSettings.shutdownMode, name: "ShutdownMenu", url: Qt.resolvedUrl("PowerSaveModeMenu.qml") },
            { on: SettingsSettings.virtualKeyboard, name: "virtualKeyboardMenu", url: Qt.resolvedUrl("VirtualKeyboardMenu.qml") },
            { on: SettingsSettings.language, name: "languageSelectMenu", url: "qrc:/KCScreens/LanguageSelectMenu.qml" },
            { on: SettingsSettings.measurements, name: "measurementUnitsMenu", url: "qrc:/KCScreens/MeasurementUnitsMenu.qml" },
            { on: SettingsSettings.labelSensorCalibration, name: "labelSensorCalibration", url: Qt.resolvedUrl("LabelSensorCalibration.qml") },
            { on: SettingsSettings.leadingEdgeSensorCalibration, name: "leadingEdgeSensorCalibration", url: Qt.resolvedUrl("LeadingEdgeSensorCalibration.qml") },
            { on: SettingsSettings.cutterDistanceCalibration, name: "cutterDistanceCalibration", url: Qt.resolvedUrl("CutterDistanceCalibration.qml") },
            { on: SettingsSettings.printheadAutoLift, name: "printheadAutoLift", url: Qt.resolvedUrl("PrintheadAutoLiftMenu.qml") },
            { on: SettingsSettings.leadingEdgeSensor, name: "leadingEdgeSensor", url: Qt.resolvedUrl("LeadingEdgeSensorMenu.qml") }
        ]
    }

    MenuListWithRadio {
        id: radioSettings

        /// The row whose options are shown.
        property int btnIndex: SettingsSettings.noButton
        readonly property var choice: root.choices[btnIndex]

        objectName: "radioSettings"
        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/CurrentTitleAndIcon.qml")]
        model: choice?.options ?? []
        selectedIndex: choice?.chosen ?? -1
        onSelected: option => choice.store(option)

        Binding {
            target: SettingsSettings
            property: "currentTitle"
            value: SettingsSettings.printerConfigList[radioSettings.btnIndex]?.[KCSettings.menuItemNameIndex] ?? ""
            when: radioSettings.visible
        }
    }
}
