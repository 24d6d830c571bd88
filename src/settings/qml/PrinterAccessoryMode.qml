import QtQuick
import KCScreens
import KCSupport
import Settings

/// How the accessory works, and what can be set for that.
MenuListDoubleLine {
    id: root

    readonly property bool hasPerforatingCutter: SettingsSettings.hasPerforatingCutter()

    function constructMenuItems() {
        const settings = PrinterAccessoryModeSettings;
        const perforatingCutter = 3;
        const rowsOfMode = {
            [KCSettings.tearOffMode]: [settings.tearOffOffset],
            [KCSettings.peelMode]: [settings.modeConfiguration, settings.peelOffPosition, settings.backFeedDelay],
            [KCSettings.autoCutter]: [settings.cutOffset, settings.cutSettings,
                                      ...(KQAccessoryPartsInterface.getEndCutterSubType() === perforatingCutter ? [settings.cutDepth] : [])]
        }[KQPrinterAccessoryMode.currentMode] ?? [];
        return [settings.currentOperatingMode, ...rowsOfMode, settings.cutMark].map(row => settings.accessoryModeSettingsList[row]);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrinterAccessoryModeTitleAndIcon.qml")]
    noButtonTextColor: KCStyle.menuFirstLineText
    model: constructMenuItems()
    onHasPerforatingCutterChanged: {
        // It was made for the other cutter.
        dynobjects["CutSettings"]?.destroy();
        delete dynobjects["CutSettings"];
    }
    onSelected: index => subPages.open(index)
    onSwitchState: (position, state) => {
        if (model[position][KCSettings.menuItemTagNameIndex] === SettingsSettings.cutmarkIndicatorTag)
            KQPrinterAccessoryMode.enablePrintingCutMark = state === KCSettings.switchOn;
    }

    SubPages {
        id: subPages

        function offsetPage(kind) {
            return { on: kind, name: "OffsetAdjustment", url: Qt.resolvedUrl("OffsetSettingsAdjustment.qml"), before: () => PrinterAccessoryModeSettings.activeOffsetAdjustment = kind };
        }

        menu: root
        pages: [
            { on: PrinterAccessoryModeSettings.currentOperatingMode, name: "CurrentOperatingMode", url: Qt.resolvedUrl("AccessorySettings.qml") },
            { on: PrinterAccessoryModeSettings.modeConfiguration, name: "PeelModeSettings", url: Qt.resolvedUrl("PeelModeSettings.qml") },
            { on: PrinterAccessoryModeSettings.backFeedDelay, name: "PeelModeBackFeedDelay", url: Qt.resolvedUrl("PeelModeBackFeedDelaySlider.qml") },
            { on: PrinterAccessoryModeSettings.cutSettings, name: "CutSettings", url: Qt.resolvedUrl(root.hasPerforatingCutter ? "CutSettingsPerforated.qml" : "CutSettings.qml") },
            { on: PrinterAccessoryModeSettings.cutDepth, name: "CutDepth", url: Qt.resolvedUrl("CutDepth.qml") },
            offsetPage(PrinterAccessoryModeSettings.tearOffOffset),
            offsetPage(PrinterAccessoryModeSettings.peelOffPosition),
            offsetPage(PrinterAccessoryModeSettings.cutOffset)
        ]
    }
}
