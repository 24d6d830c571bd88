import Settings

PageTitle {
    text: qsTranslate("NetworkConfigMenu", "IP Settings") + KQLanguageSupport.retranslate
}
