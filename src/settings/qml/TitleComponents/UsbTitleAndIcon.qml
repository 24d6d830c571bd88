import Settings

PageTitle {
    text: qsTranslate("UsbPage", "USB Mass Storage") + KQLanguageSupport.retranslate
    icon: SettingsSettings.path + "ic_usb_page.svg"
}
