import QtQuick
import QtQuick.VirtualKeyboard
import QtQuick.VirtualKeyboard.Settings
import KCSupport

/// The keys for text, in the language of the screen and those that the user has added.
Item {
    id: root

    readonly property string ownLocale: KQLanguageSupport.virtualKbLocale(KQLanguageSupport.currentLanguageIndex)
    readonly property var wantedLocales: [ownLocale, ...KQLanguageSupport.activeVirtualKbLocales.split(",")]
    /// Those of the wanted ones that there are keys for.
    readonly property var locales: VirtualKeyboardSettings.availableLocales

    function showIn(item) {
        parent = item;
        VirtualKeyboardSettings.locale = ownLocale;
    }

    function showNextLocale() {
        const next = locales.indexOf(VirtualKeyboardSettings.locale) + 1;
        VirtualKeyboardSettings.locale = locales[next % locales.length];
    }

    // It outlives the pages that show it, and Qt drops the narrow keys of a keyboard without width.
    width: KCSize.screenWidth
    height: panel.height
    onWantedLocalesChanged: VirtualKeyboardSettings.activeLocales = wantedLocales
    // Without keys for any of them, Qt offers all that it has.
    onLocalesChanged: {
        if (locales.length > 0 && !locales.some(locale => wantedLocales.includes(locale)))
            VirtualKeyboardSettings.activeLocales = ["en_US"];
    }
    Component.onCompleted: {
        // It would suggest words.
        VirtualKeyboardSettings.defaultInputMethodDisabled = true;
        // Since Qt 6.6 there are keys for functions, which our style does not draw.
        const functionKeys = "visibleFunctionKeys";
        if (functionKeys in VirtualKeyboardSettings)
            VirtualKeyboardSettings[functionKeys] = 0;
        // Makes the keys.
        VirtualKeyboardSettings.styleName = "Printer";
    }

    Loader {
        id: panel

        width: parent.width
        active: VirtualKeyboardSettings.styleName === "Printer"
        sourceComponent: InputPanel {}
    }
}
