import QtQuick
import KCControls
import Settings

/// Chooses whether a perforating cutter may feed the labels back.
KCDynamicAppSecondPage {
    id: root

    function store(mode) {
        KQPrinterAccessoryMode.perfCutPrintFeatureForwardOnly = mode === SettingsSettings.backfeedDisabled;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/BackfeedSettingsTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RightPanelResetButton.qml")]

    OptionList {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        options: SettingsSettings.translated([
            { identifier: SettingsSettings.backfeedEnabled, text: SettingsSettings.backfeedEnabledText, description: qsTranslate("Settings", "Printing with forward and backfeed motion during printing and cutting (Standard)") },
            { identifier: SettingsSettings.backfeedDisabled, text: SettingsSettings.backfeedDisabledText, description: qsTranslate("Settings", "Printing with no backfeed motion") }
        ])
        selected: KQPrinterAccessoryMode.perfCutPrintFeatureForwardOnly ? SettingsSettings.backfeedDisabled : SettingsSettings.backfeedEnabled
        onChosen: identifier => root.store(identifier)
    }

    Connections {
        target: SettingsSettings

        function onRightPanelResetChanged() {
            if (root.visible)
                root.store(SettingsSettings.backfeedModeDefault ? SettingsSettings.backfeedEnabled : SettingsSettings.backfeedDisabled);
        }
    }
}
