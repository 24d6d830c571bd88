import Settings

PageTitle {
    text: qsTranslate("AdvancedConnectionMenu", "Advanced Network Settings") + KQLanguageSupport.retranslate
}
