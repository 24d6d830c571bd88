import Settings

PageTitle {
    text: qsTranslate("OtherWirelessNetwork", "Other Networks") + KQLanguageSupport.retranslate
    icon: SettingsSettings.networkPath + "ic_wifi_page.svg"
}
