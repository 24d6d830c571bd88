import QtQuick
import KCScreens
import KCSupport
import Settings

/// The print adjustments that this printer has.
MenuListDoubleLine {
    id: root

    readonly property bool handlesWires: has(KCFeatures.wireWrapper) || has(KCFeatures.wireFlagger)

    function has(feature) {
        return KQFeatures.exists(feature);
    }

    function feedsBack() {
        return has(KCFeatures.haldenMediaSupport) && has(KCFeatures.plugAndPlayAccessory)
            && KQPrinterAccessoryMode.postPrintAccessoryType === KCSettings.accessoryPerfCutter;
    }

    function askForReset() {
        KCSettings.doNotShowManualSetupWizard = true;
        resetDefaultsWarning.ask();
    }

    function resetToDefaults() {
        if (has(KCFeatures.bookmarkUserSettings)) {
            KQBookmarkInterface.resetCurrentMediaBookmarkSettings();
        } else {
            KQPrintSpeed.currentSpeed = KQPrintSpeed.defaultSpeed;
            KQGeneralInterface.userDensityAdjustment = SettingsSettings.printEnergyDefaultPercent;
        }

        if (has(KCFeatures.plugAndPlayAccessory)) {
            KQPrinterAccessoryMode.resetDefaultsPrintModeSettings();
            if (KQPrinterAccessoryMode.currentMode !== KCSettings.peelMode)
                KQPrintingPreferences.printStyle = KQPrintingPreferences.printStylePrintAll();
        } else {
            KQCutLocation.value = SettingsSettings.endOfJob;
            KQPrintPositionInterface.userXOffsetInMils = 0;
        }
        // The printer resets it with the bookmark, but tells so only when its door is closed.
        KQPrintPositionInterface.userYOffsetInMils = 0;

        if (has(KCFeatures.haldenMediaSupport) && has(KCFeatures.plugAndPlayAccessory)) {
            if (SettingsSettings.peelsOrRewinds())
                KQHaldenMediaInterface.resetLabelSensorPosition();
            else
                KQHaldenMediaInterface.resetDefaults();
        }
        if (has(KCFeatures.importAndPrintTWKFiles))
            KQPrintingPreferences.forcePrintPreviewToggle = true;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintingSettingsTitleAndIcon.qml")]
    model: subPages.menuRows(SettingsSettings.printingList)
    onSelected: index => {
        if (index === SettingsSettings.resetToTalvoDefaults)
            askForReset();
        else
            subPages.open(index);
    }
    onSwitchState: (position, state) => {
        const isOn = state === KCSettings.switchOn;
        if (model[position][KCSettings.menuItemTagNameIndex] === SettingsSettings.forcePrintPreviewTag)
            KQPrintingPreferences.forcePrintPreviewToggle = isOn;
        else
            KQPrintingPreferences.printStyle = isOn ? KQPrintingPreferences.printStylePrintOnDemand() : KQPrintingPreferences.printStylePrintAll();
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.printSpeed, when: () => root.has(KCFeatures.printSpeed),
              name: "PrintSpeed", url: Qt.resolvedUrl("PrintSpeedAdjustmentPage.qml") },
            { on: SettingsSettings.printEnergy, when: () => root.has(KCFeatures.printEnergySettings),
              name: "slider", url: Qt.resolvedUrl("PrintingSettingsSlider.qml"), after: slider => slider.edit(SettingsSettings.printEnergy) },
            { on: SettingsSettings.printheadPressure, when: () => root.has(KCFeatures.printheadPressureSettings),
              name: "PrintheadPressure", url: Qt.resolvedUrl("PrintheadPressureAdjustment.qml") },
            { on: SettingsSettings.printPosition, when: () => root.has(KCFeatures.printPositionSettings),
              name: "PrintPosition", url: Qt.resolvedUrl("PrintPosition.qml") },
            { on: SettingsSettings.feedToWire, when: () => root.handlesWires,
              name: "FeedToWire", url: "qrc:/KCScreens/FeedToWireSettingsSlider.qml" },
            { on: SettingsSettings.wireDiameter, when: () => root.has(KCFeatures.wireFlagger),
              name: "WireDiameter", url: "qrc:/KCScreens/WireDiameterSettingsSlider.qml" },
            { on: SettingsSettings.wrapCount, when: () => root.has(KCFeatures.wireWrapper),
              name: "slider", url: Qt.resolvedUrl("PrintingSettingsSlider.qml"), after: slider => slider.edit(SettingsSettings.wrapCount) },
            { on: SettingsSettings.prepeelCount, when: () => root.has(KCFeatures.prepeelSettings),
              name: "slider", url: Qt.resolvedUrl("PrintingSettingsSlider.qml"), after: slider => slider.edit(SettingsSettings.prepeelCount) },
            { on: SettingsSettings.cycles, when: () => root.handlesWires },
            { on: SettingsSettings.cutLocation, when: () => root.has(KCFeatures.cutLocation) && !root.has(KCFeatures.haldenMediaSupport),
              name: "CutSettings", url: Qt.resolvedUrl("CutSettings.qml") },
            { on: SettingsSettings.qslFiles, when: () => root.has(KCFeatures.qslScriptAdjustmentSettings),
              name: "QSLFiles", url: Qt.resolvedUrl("QSLFilesMenu.qml") },
            { on: SettingsSettings.printOnDemand, when: () => root.has(KCFeatures.printOnDemand) },
            { on: SettingsSettings.forcePrintPreview, when: () => root.has(KCFeatures.importAndPrintTWKFiles) },
            { on: SettingsSettings.printerAccessoryMode, when: () => root.has(KCFeatures.plugAndPlayAccessory),
              name: "PrinterAccessoryMode", url: Qt.resolvedUrl("PrinterAccessoryMode.qml") },
            { on: SettingsSettings.labelSensorPosition, when: () => root.has(KCFeatures.haldenMediaSupport),
              name: "LabelSensorPosition", url: Qt.resolvedUrl("LabelSensorPosition.qml") },
            { on: SettingsSettings.labelRollType, when: () => root.has(KCFeatures.haldenMediaSupport),
              name: "LabelRollType", url: Qt.resolvedUrl("LabelRollTypeSelector.qml") },
            { on: SettingsSettings.thermalPrintingMethod, when: () => root.has(KCFeatures.haldenMediaSupport),
              name: "PrintingMethod", url: Qt.resolvedUrl("LabelPrintingMethod.qml") },
            { on: SettingsSettings.backfeedMode, when: () => root.feedsBack(),
              name: "backfeedSettings", url: Qt.resolvedUrl("BackfeedSettings.qml") },
            { on: SettingsSettings.resetToTalvoDefaults }
        ]
    }

    Question {
        id: resetDefaultsWarning

        title: qsTranslate("Settings", "Are you sure?") + KQLanguageSupport.retranslate
        body: qsTranslate("Settings", "Resetting these values will undo any changes you have made and set print adjustment settings back to Talvo default values.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.confirmCancelButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => {
            if (accepted)
                root.resetToDefaults();
            KCSettings.doNotShowManualSetupWizard = false;
        }
    }
}
