import QtQml

QtObject {
    property string retranslate: ""
    property int currentLanguageIndex: 0
    readonly property string currentLanguage: supportedLanguages()[currentLanguageIndex]
    property string activeVirtualKbLocales: "en_US"

    function supportedLanguages() {
        return ["English", "Deutsch", "Français"];
    }

    function virtualKbLocale(language) {
        return ["en_US", "de_DE", "fr_FR"][language];
    }

    function localizedMonth(month, format) {
        return Qt.locale("en_US").standaloneMonthName(month - 1, Locale.ShortFormat);
    }

    function localizedDateHasMonthFirst() {
        return currentLanguageIndex === 0;
    }
}
