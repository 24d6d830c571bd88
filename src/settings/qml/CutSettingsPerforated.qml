import QtQuick
import KCControls
import Settings

/// Chooses where and how a perforating cutter cuts.
KCDynamicAppSecondPage {
    id: root

    /// By cut type.
    readonly property var cuts: SettingsSettings.translated([
        {
            name: qsTranslate("Settings", "Full-Cut"),
            rows: KQCutLocation.cutAfterSetValueShear,
            atEnd: qsTranslate("Settings", "Full-Cut at the end of print job"),
            everyRows: qsTranslate("Settings", "Full-Cut after every %1 rows"),
            afterSet: qsTranslate("Settings", "Full-Cut After Defined Number of Label Rows"),
            afterSetDescription: qsTranslate("Settings", "Full-Cut after defined number of label rows")
        },
        {
            name: qsTranslate("Settings", "Perf-Cut"),
            rows: KQCutLocation.cutAfterSetValuePerforated,
            atEnd: qsTranslate("Settings", "Perf-Cut at the end of print job"),
            everyRows: qsTranslate("Settings", "Perf-Cut after every %1 rows"),
            afterSet: qsTranslate("Settings", "Perf-Cut After Defined Number of Label Rows"),
            afterSetDescription: qsTranslate("Settings", "Perf-Cut after defined number of label rows")
        }
    ])
    readonly property var options: SettingsSettings.translated([
        {
            identifier: SettingsSettings.endOfJob,
            text: SettingsSettings.endOfJobSetting,
            description: qsTranslate("Settings", "Cut after the end of job"),
            value: cutOf(KQCutLocation.endOfJobCutType).name
        },
        {
            identifier: SettingsSettings.cutAfterSet,
            text: SettingsSettings.cutAfterSetSingleSetting,
            description: SettingsSettings.cutAfterSetSingleDescription,
            value: cutAfterRows(cutOf(KQCutLocation.cutAfterSetCutType))
        },
        {
            identifier: SettingsSettings.cutAfterSetBothCut,
            text: SettingsSettings.cutAfterSetDoubleSetting,
            description: qsTranslate("Settings", "Perf-Cut and Full-Cut after specific label rows combined for one job"),
            value: cuts.map(cutAfterRows).join("\n")
        },
        {
            identifier: SettingsSettings.never,
            text: SettingsSettings.neverCutSetting,
            description: qsTranslate("Settings", "Never cut the label")
        }
    ])

    /// What the bottom menu offers for the chosen option.
    readonly property var details: ({
        [SettingsSettings.endOfJob]: {
            header: cutOf(KQCutLocation.endOfJobCutType).atEnd,
            items: cuts.map((cut, type) => ({ identifier: type, text: cut.name, description: cut.atEnd })),
            selected: KQCutLocation.endOfJobCutType
        },
        [SettingsSettings.cutAfterSet]: {
            header: everyRows(cutOf(KQCutLocation.cutAfterSetCutType)),
            items: cuts.map((cut, type) => ({ identifier: type, text: cut.afterSet, description: cut.afterSetDescription, value: rowCount(cut) })),
            selected: KQCutLocation.cutAfterSetCutType
        },
        [SettingsSettings.cutAfterSetBothCut]: {
            header: cuts.map(everyRows).join(qsTranslate("Settings", " and ")),
            items: cuts.map((cut, type) => ({ identifier: type, text: cut.afterSet, value: rowCount(cut), selectable: false })),
            selected: -1
        }
    })[KQCutLocation.value] ?? { header: "", items: [], selected: -1 }

    function cutOf(type) {
        return cuts[type] ?? cuts[0];
    }

    function rowCount(cut) {
        return cut.rows + " " + qsTranslate("Settings", "rows");
    }

    function cutAfterRows(cut) {
        return [cut.name, qsTranslate("Settings", "after"), rowCount(cut)].join(" ");
    }

    function everyRows(cut) {
        return cut.everyRows.arg(cut.rows);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/CutAutomaticallyTitleAndIcon.qml")]
    onPageHidden: bottomMenu.visible = false

    OptionList {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        options: root.options
        selected: KQCutLocation.value
        onChosen: identifier => KQCutLocation.value = identifier
        onValueTapped: identifier => {
            bottomMenu.wrapItemTitleText = identifier === SettingsSettings.cutAfterSetBothCut;
            bottomMenu.visible = true;
        }
    }

    CutSettingsBottomMenu {
        id: bottomMenu

        objectName: "bottomMenu"
        model: root.details.items
        headerText: root.details.header
        selectedIndex: root.details.selected
        onOptionSelected: type => {
            if (KQCutLocation.value === SettingsSettings.endOfJob)
                KQCutLocation.endOfJobCutType = type;
            else if (KQCutLocation.value === SettingsSettings.cutAfterSet)
                KQCutLocation.cutAfterSetCutType = type;
        }
    }
}
