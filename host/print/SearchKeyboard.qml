import KCControls

KCDynamicVirtualKeyboard {
    objectName: "search"
    labelText: qsTr("Search Jobs") + KQLanguageSupport.retranslate
}
