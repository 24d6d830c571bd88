import QtQuick
import KCScreens
import KCSupport
import Settings

/// The print adjustments that this printer has.
MenuListDoubleLine {
    id: root

    function constructItems() {
        const has = feature => KQFeatures.exists(feature);
        const handlesWires = has(KCFeatures.wireWrapper) || has(KCFeatures.wireFlagger);
        const feedsBack = has(KCFeatures.haldenMediaSupport) && has(KCFeatures.plugAndPlayAccessory)
            && KQPrinterAccessoryMode.postPrintAccessoryType === KCSettings.accessoryPerfCutter;
        return [
            [SettingsSettings.printSpeed, has(KCFeatures.printSpeed)],
            [SettingsSettings.printEnergy, has(KCFeatures.printEnergySettings)],
            [SettingsSettings.printheadPressure, has(KCFeatures.printheadPressureSettings)],
            [SettingsSettings.printPosition, has(KCFeatures.printPositionSettings)],
            [SettingsSettings.feedToWire, handlesWires],
            [SettingsSettings.wireDiameter, has(KCFeatures.wireFlagger)],
            [SettingsSettings.wrapCount, has(KCFeatures.wireWrapper)],
            [SettingsSettings.prepeelCount, has(KCFeatures.prepeelSettings)],
            [SettingsSettings.cycles, handlesWires],
            [SettingsSettings.cutLocation, has(KCFeatures.cutLocation) && !has(KCFeatures.haldenMediaSupport)],
            [SettingsSettings.qslFiles, has(KCFeatures.qslScriptAdjustmentSettings)],
            [SettingsSettings.printOnDemand, has(KCFeatures.printOnDemand)],
            [SettingsSettings.forcePrintPreview, has(KCFeatures.importAndPrintTWKFiles)],
            [SettingsSettings.printerAccessoryMode, has(KCFeatures.plugAndPlayAccessory)],
            [SettingsSettings.labelSensorPosition, has(KCFeatures.haldenMediaSupport)],
            [SettingsSettings.labelRollType, has(KCFeatures.haldenMediaSupport)],
            [SettingsSettings.thermalPrintingMethod, has(KCFeatures.haldenMediaSupport)],
            [SettingsSettings.backfeedMode, feedsBack],
            [SettingsSettings.resetToTalvoDefaults, true]
        ].filter(([, isThere]) => isThere).map(([row]) => SettingsSettings.printingList[row]);
    }

    function askForReset() {
        KCSettings.doNotShowManualSetupWizard = true;
        resetDefaultsWarning.ask();
    }

    function resetToDefaults() {
        const has = feature => KQFeatures.exists(feature);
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
    model: constructItems()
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
            { on: SettingsSettings.printEnergy, name: "slider", url: Qt.resolvedUrl("PrintingSettingsSlider.qml"), after: slider => slider.edit(SettingsSettings.printEnergy) },
            { on: SettingsSettings.wrapCount, name: "slider", url: Qt.resolvedUrl("PrintingSettingsSlider.qml"), after: slider => slider.edit(SettingsSettings.wrapCount) },
            { on: SettingsSettings.prepeelCount, name: "slider", url: Qt.resolvedUrl("PrintingSettingsSlider.qml"), after: slider => slider.edit(SettingsSettings.prepeelCount) },
            { on: SettingsSettings.labelRollType, name: "LabelRollType", url: Qt.resolvedUrl("LabelRollTypeSelector.qml") },
            { on: SettingsSettings.thermalPrintingMethod, name: "PrintingMethod", url: Qt.resolvedUrl("LabelPrintingMethod.qml") },
            { on: SettingsSettings.wireDiameter, name: "WireDiameter", url: "qrc:/KCScreens/WireDiameterSettingsSlider.qml" },
            { on: SettingsSettings.feedToWire, name: "FeedToWire", url: "qrc:/KCScreens/FeedToWireSettingsSlider.qml" },
            { on: SettingsSettings.cutLocation, name: "CutSettings", url: Qt.resolvedUrl("CutSettings.qml") },
            { on: SettingsSettings.printSpeed, name: "PrintSpeed", url: Qt.resolvedUrl("PrintSpeedAdjustmentPage.qml") },
            { on: SettingsSettings.printheadPressure, name: "PrintheadPressure", url: Qt.resolvedUrl("PrintheadPressureAdjustment.qml") },
            { on: SettingsSettings.printPosition, name: "PrintPosition", url: Qt.resolvedUrl("PrintPosition.qml") },
            { on: SettingsSettings.qslFiles, name: "QSLFiles", url: Qt.resolvedUrl("QSLFilesMenu.qml") },
            { on: SettingsSettings.printerAccessoryMode, name: "PrinterAccessoryMode", url: Qt.resolvedUrl("PrinterAccessoryMode.qml") },
            { on: SettingsSettings.labelSensorPosition, name: "LabelSensorPosition", url: Qt.resolvedUrl("LabelSensorPosition.qml") },
            { on: SettingsSettings.backfeedMode, name: "backfeedSettings", url: Qt.resolvedUrl("BackfeedSettings.qml") }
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
