import Settings

PageTitle {
    text: qsTranslate("BrightnessPage", "Adjust Brightness") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_adjust_brightness_page.svg"
}
