import Settings

PageTitle {
    text: qsTranslate("ScreenSettingsMenu", "Display") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_screen_page.svg"
}
