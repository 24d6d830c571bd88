import Settings

PageTitle {
    text: qsTranslate("RotateScreenPage", "Rotate Display") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_rotate_page.svg"
}
