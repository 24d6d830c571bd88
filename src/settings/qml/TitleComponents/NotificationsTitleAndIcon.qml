import Settings

PageTitle {
    text: qsTranslate("Notifications", "Notifications") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_title_notifications.svg"
}
