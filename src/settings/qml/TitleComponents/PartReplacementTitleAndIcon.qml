import Settings

PageTitle {
    text: qsTranslate("PartReplacementPage", "Parts Replacement") + KQLanguageSupport.retranslate
}
