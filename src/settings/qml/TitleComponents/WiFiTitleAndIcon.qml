import Settings

PageTitle {
    text: qsTranslate("WiFiMenu", "Wi-Fi Network") + KQLanguageSupport.retranslate
    icon: SettingsSettings.networkPath + "ic_wifi_page.svg"
}
