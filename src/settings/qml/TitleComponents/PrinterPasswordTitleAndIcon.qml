import KCSupport
import Settings

PageTitle {
    text: qsTranslate("PrinterPassword", "Printer Password") + KQLanguageSupport.retranslate
    icon: KCStyle.lockIcon
}
