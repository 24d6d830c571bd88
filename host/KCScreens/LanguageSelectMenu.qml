import QtQuick

/// Chooses the language of the screen.
MenuListWithRadio {
    readonly property string title: qsTr("Language") + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCControls/images/language.svg"

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    model: KQLanguageSupport.supportedLanguages().map((name, index) => [index, name])
    selectedIndex: KQLanguageSupport.currentLanguageIndex
    onSelected: index => KQLanguageSupport.currentLanguageIndex = index
}
