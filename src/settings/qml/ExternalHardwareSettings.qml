pragma Singleton
import QtQuick
import KCSupport

/// The layouts of a USB keyboard, and the rows of their menus.
QtObject {
    readonly property int qwertyStandardIndex: 0
    readonly property int qwertyNAIndex: 1
    readonly property int qwertyEUIndex: 2
    readonly property int qwertzIndex: 3
    readonly property int azertyIndex: 4
    readonly property int cyrillicIndex: 5

    readonly property string qwertyStandard: "QWERTYSTANDARD"
    readonly property string qwertyAmericas: "QWERTYNA"
    readonly property string qwertyEuro: "QWERTYEU"
    readonly property string qwertz: "QWERTZ"
    readonly property string azerty: "AZERTY"
    readonly property string cyrillic: "CYRILLIC"
    /// In the order of their indices.
    readonly property var codes: [qwertyStandard, qwertyAmericas, qwertyEuro, qwertz, azerty, cyrillic]

    readonly property string qwertyStandardUIStr: qsTr("Standard QWERTY") + KQLanguageSupport.retranslate
    readonly property string qwertyAmericasUIStr: qsTr("Americas QWERTY") + KQLanguageSupport.retranslate
    readonly property string qwertyEuroUIStr: qsTr("European QWERTY") + KQLanguageSupport.retranslate
    readonly property string qwertzUIStr: qsTr("European QWERTZ") + KQLanguageSupport.retranslate
    readonly property string azertyUIStr: qsTr("European AZERTY") + KQLanguageSupport.retranslate
    readonly property string cyrillicUIStr: qsTr("European Cyrillic") + KQLanguageSupport.retranslate

    readonly property var keyboardList: [
        [qwertyStandardIndex, qwertyStandardUIStr],
        [qwertyNAIndex, qwertyAmericasUIStr],
        [qwertyEUIndex, qwertyEuroUIStr],
        [qwertzIndex, qwertzUIStr],
        [azertyIndex, azertyUIStr],
        [cyrillicIndex, cyrillicUIStr]
    ]

    readonly property int keyboard: 0
    readonly property var hardwareList: [
        [keyboard, qsTr("USB Keyboard") + KQLanguageSupport.retranslate, keyboardLayoutCodeToUIString(KQOSKeyboardLayout.currentOSLocalKeyboardLayout)]
    ]

    function keyboardLayoutCodeToUIString(code) {
        return keyboardList[Math.max(qwertyStandardIndex, codes.indexOf(code))][KCSettings.menuItemNameIndex];
    }

    function setKeyboardLayout(index) {
        return codes[index] ?? qwertyStandard;
    }

    function getKeyboardLayoutIndex() {
        return codes.indexOf(KQOSKeyboardLayout.currentOSLocalKeyboardLayout);
    }
}
