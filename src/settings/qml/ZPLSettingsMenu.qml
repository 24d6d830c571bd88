import QtQuick
import KCControls
import KCScreens
import KCSupport
import RegexValidator
import Settings

/// How the printer reads ZPL scripts.
MenuListDoubleLine {
    id: root

    readonly property var resolutions: [150, 200, 300, 600]

    /// What the keypad edits, by button index. A length has its stored value and its limit in mils.
    readonly property var entries: ({
        [SettingsSettings.labelWidth]: {
            prompt: lengthPrompt(KCSettings.zplLabelWidth), stored: KQZPLInterface.haldenLabelWidthMils, maximum: KQZPLInterface.maxZplLabelWidthMils,
            store: mils => KQZPLInterface.haldenLabelWidthMils = mils
        },
        [SettingsSettings.labelHeight]: {
            prompt: lengthPrompt(KCSettings.zplLabelHeight), stored: KQZPLInterface.haldenLabelHeightMils, maximum: KQZPLInterface.maxZplLabelHeightMils,
            store: mils => KQZPLInterface.haldenLabelHeightMils = mils
        },
        [SettingsSettings.controlPrefix]: {
            prompt: qsTranslate("ZPLSettings", "Control Prefix (Enter any special character)"), stored: KQZPLInterface.zplControlPrefix,
            store: text => KQZPLInterface.zplControlPrefix = text
        },
        [SettingsSettings.formatPrefix]: {
            prompt: qsTranslate("ZPLSettings", "Format Prefix (Enter any special character)"), stored: KQZPLInterface.zplFormatPrefix,
            store: text => KQZPLInterface.zplFormatPrefix = text
        },
        [SettingsSettings.delimiterChar]: {
            prompt: qsTranslate("ZPLSettings", "Delimiter Char (Enter any special character)"), stored: KQZPLInterface.zplDelimiterChar,
            store: text => KQZPLInterface.zplDelimiterChar = text
        }
    })

    function lengthPrompt(name) {
        return "%1 (%2 )".arg(name).arg(KCDisplayValues.getAbbrevatedMeasurementUnit());
    }

    function edit(index) {
        keypad.btnIndex = index;
        keypad.setInputText(keypad.storedText);
        keypad.visible = true;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ZPLSettingsTitleAndIcon.qml")]
    model: SettingsSettings.zplSettingsList
    onSelected: index => {
        if (entries[index])
            edit(index);
        else
            subPages.open(index);
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.dotsPerInchZPL, item: dpiList },
            { on: SettingsSettings.zplPosition, name: "ZPLPosition", url: Qt.resolvedUrl("ZPLPosition.qml") }
        ]
    }

    MenuListWithRadio {
        id: dpiList

        objectName: "dpiList"
        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ZplDpiSelectionTitleAndIcon.qml")]
        model: SettingsSettings.dpiSettingsList
        selectedIndex: root.resolutions.indexOf(KQZPLInterface.userEmulatedDpi)
        onSelected: option => KQZPLInterface.userEmulatedDpi = root.resolutions[option]
    }

    KCDynamicVirtualKeyboard {
        id: keypad

        /// The row that is edited.
        property int btnIndex: SettingsSettings.noButton
        readonly property var entry: root.entries[btnIndex] ?? { prompt: "", stored: "" }
        readonly property bool isLength: entry.maximum !== undefined
        readonly property string storedText: isLength ? KCDisplayValues.milsToUIString(entry.stored) : entry.stored

        objectName: "keypad"
        labelText: entry.prompt + KQLanguageSupport.retranslate
        inputMethodHints: isLength ? Qt.ImhFormattedNumbersOnly : Qt.ImhNone
        numberSigns: ["."]
        inputValidator: RegexValidator {
            regex: keypad.isLength ? /[0-9]+([.][0-9]+)?/ : /[`$*@!#%&()^~{}_+=:;"'<>?,.\/-]/
        }
        currentTextValid: isInputValid(inputText) && (!isLength || KCDisplayValues.milsFromUI(inputText) <= entry.maximum)
        enterOffReason: (isLength ? qsTr("At most %1").arg(KCDisplayValues.milsToUIStringWithUnits(entry.maximum)) : qsTr("One special character")) + KQLanguageSupport.retranslate
        onSearch: value => entry.store(isLength ? KCDisplayValues.milsFromUI(value) : value)
    }
}
