import QtQuick
import KCControls
import KCSupport
import Settings

/// Chooses where a cutter without perforation cuts.
KCDynamicAppSecondPage {
    id: root

    function constructOptions() {
        const options = [
            { identifier: SettingsSettings.endOfJob, text: SettingsSettings.endOfJobSetting, description: qsTr("Cut after the end of job") },
            { identifier: SettingsSettings.endOfLabel, text: SettingsSettings.endOfLabelSetting, description: qsTr("Cut after each label is printed") }
        ];
        const bySoftware = { identifier: SettingsSettings.usePrintFileSettings, text: SettingsSettings.swSetting, description: qsTr("Default for Talvo software") };
        const afterSet = {
            identifier: SettingsSettings.cutAfterSet, text: SettingsSettings.cutAfterSetSingleSetting, description: SettingsSettings.cutAfterSetSingleDescription,
            value: KQCutLocation.cutAfterSetValueShear + " " + qsTranslate("Settings", "rows")
        };
        const never = { identifier: SettingsSettings.never, text: SettingsSettings.neverCutSetting, description: qsTranslate("Settings", "Never cut the label") };
        return SettingsSettings.translated([
            ...(KQCutLocation.allowCutPrintFileSettings() ? [bySoftware] : []),
            ...options,
            ...(KQFeatures.exists(KCFeatures.cutAfterSet) ? [afterSet] : []),
            never
        ]);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/CutAutomaticallyTitleAndIcon.qml")]

    OptionList {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        options: root.constructOptions()
        selected: KQCutLocation.value
        onChosen: identifier => KQCutLocation.value = identifier
        onValueTapped: {
            keypad.setInputText(KQCutLocation.cutAfterSetValueShear);
            keypad.visible = true;
        }
    }

    CutRowsKeypad {
        id: keypad

        objectName: "keypad"
        labelText: qsTranslate("Settings", "Enter Cut After Set interval (2 - 999)") + KQLanguageSupport.retranslate
        minimum: 2
        onSearch: value => KQCutLocation.cutAfterSetValueShear = Number(value)
    }
}
