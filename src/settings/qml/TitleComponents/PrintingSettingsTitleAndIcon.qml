import Settings

PageTitle {
    text: qsTranslate("PrintingSettingsMenu", "Print Adjustments") + KQLanguageSupport.retranslate
    icon: SettingsSettings.printAdjustmentsTitleIcon
}
