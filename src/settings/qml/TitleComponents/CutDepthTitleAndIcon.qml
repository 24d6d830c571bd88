import Settings

PageTitle {
    text: qsTranslate("CutDepthSettingsSlider", "Cutting Depth") + KQLanguageSupport.retranslate
}
