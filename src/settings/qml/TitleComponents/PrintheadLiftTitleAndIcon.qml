import Settings

PageTitle {
    text: qsTranslate("Settings", "Printhead Auto Lift") + KQLanguageSupport.retranslate
}
