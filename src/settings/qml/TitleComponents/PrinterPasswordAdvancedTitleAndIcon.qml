import KCSupport
import Settings

PageTitle {
    text: qsTranslate("PrinterPassword", "Advanced Settings") + KQLanguageSupport.retranslate
    icon: KCStyle.lockIcon
}
