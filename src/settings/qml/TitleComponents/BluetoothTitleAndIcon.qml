import Settings

PageTitle {
    text: qsTranslate("BluetoothPage", "Bluetooth") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_bluetooth_page.svg"
}
