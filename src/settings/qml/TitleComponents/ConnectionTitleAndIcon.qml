import Settings

PageTitle {
    text: (KQGeneralInterface.runSetupWizard ? qsTranslate("ConnectionMenu", "Connection (Optional)") : qsTranslate("ConnectionMenu", "Connection"))
          + KQLanguageSupport.retranslate
}
