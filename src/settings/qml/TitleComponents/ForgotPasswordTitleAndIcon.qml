import KCSupport
import Settings

PageTitle {
    text: qsTranslate("PrinterPassword", "Forgot Password") + KQLanguageSupport.retranslate
    icon: KCStyle.lockIcon
}
