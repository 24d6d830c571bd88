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

    function has(feature) {
        return KQFeatures.exists(feature);
    }

    function hasNewCutter() {
        return has(KCFeatures.plugAndPlayAccessory)
            && KQPrinterAccessoryMode.currentMode === KCSettings.autoCutter
            && KQPrinterAccessoryMode.newCutterNeedsDistanceCalibration;
    }

    /// The row of an entry of "choices".
    function choiceRow(index, when) {
        return { on: index, when: when, item: radioSettings, before: () => radioSettings.btnIndex = index };
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrinterConfigTitleAndIcon.qml")]
    model: subPages.menuRows(SettingsSettings.printerConfigList)
    onSelected: index => subPages.open(index)
    onSwitchState: (position, state) => {
        if (model[position][KCSettings.menuItemTagNameIndex] === SettingsSettings.printerLedTag)
            KQGeneralInterface.lightbarUserDisable = state !== KCSettings.switchOn;
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.language, name: "languageSelectMenu", url: "qrc:/KCScreens/LanguageSelectMenu.qml" },
            { on: SettingsSettings.virtualKeyboard,
              name: "virtualKeyboardMenu", url: Qt.resolvedUrl("VirtualKeyboardMenu.qml") },
            { on: SettingsSettings.measurements, name: "measurementUnitsMenu", url: "qrc:/KCScreens/MeasurementUnitsMenu.qml" },
            { on: SettingsSettings.setDateTime, name: "setDateTimePage", url: Qt.resolvedUrl("SetDateTimePage.qml") },
            { on: SettingsSettings.shutdownMode, when: () => root.has(KCFeatures.shutdownSettings),
              name: "ShutdownMenu", url: Qt.resolvedUrl("PowerSaveModeMenu.qml") },
            root.choiceRow(SettingsSettings.operatingMode, () => root.has(KCFeatures.manualPrintQueue)),
            root.choiceRow(SettingsSettings.wireTensionMode, () => root.has(KCFeatures.wireWrapper) || root.has(KCFeatures.wireFlagger)),
            root.choiceRow(SettingsSettings.fileLocation, () => root.has(KCFeatures.storedPrintJobs)),
            root.choiceRow(SettingsSettings.plcMode, () => root.has(KCFeatures.plcMode)),
            { on: SettingsSettings.printerLed, when: () => root.has(KCFeatures.printerLed) },
            { on: SettingsSettings.cutterDistanceCalibration, when: () => root.hasNewCutter(),
              name: "cutterDistanceCalibration", url: Qt.resolvedUrl("CutterDistanceCalibration.qml") },
            { on: SettingsSettings.printheadAutoLift, when: () => root.has(KCFeatures.moveablePrintheadMultiplePositions),
              name: "printheadAutoLift", url: Qt.resolvedUrl("PrintheadAutoLiftMenu.qml") },
            { on: SettingsSettings.labelSensorCalibration, when: () => root.has(KCFeatures.haldenMediaSupport),
              name: "labelSensorCalibration", url: Qt.resolvedUrl("LabelSensorCalibration.qml") },
            { on: SettingsSettings.leadingEdgeSensorCalibration, when: () => root.has(KCFeatures.haldenMediaSupport) && root.has(KCFeatures.leadingEdgeSensorCalibration),
              name: "leadingEdgeSensorCalibration", url: Qt.resolvedUrl("LeadingEdgeSensorCalibration.qml") },
            { on: SettingsSettings.leadingEdgeSensor, when: () => root.has(KCFeatures.haldenMediaSupport),
              name: "leadingEdgeSensor", url: Qt.resolvedUrl("LeadingEdgeSensorMenu.qml") }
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
