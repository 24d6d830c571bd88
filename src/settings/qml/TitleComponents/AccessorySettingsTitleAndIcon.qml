import Settings

PageTitle {
    text: (KQGeneralInterface.runSetupWizard ? qsTranslate("PrinterAccessoryMode", "Printer Mode Selection")
                                             : qsTranslate("PrinterAccessoryMode", "Current Operating Mode")) + KQLanguageSupport.retranslate
}
