import QtQml

QtObject {
    property string retranslate: ""
    property int currentLanguageIndex: 0
    property string activeVirtualKbLocales: "en_US"

    function virtualKbLocale(language) {
        return ["en_US", "de_DE"][language];
    }
}
