import KCSupport

/// Tells that nothing may move while the printhead is open.
Question {
    /// True when it is; the user is told.
    function stops() {
        const isOpen = !KCSettings.isPrintheadClosed();
        if (isOpen)
            ask();
        return isOpen;
    }

    body: qsTranslate("Settings", "Printhead is open.\n\nClose printhead to proceed.") + KQLanguageSupport.retranslate
    buttons: KQMessagePresenter.oKButton()
    icon: KQMessagePresenter.errorIcon()
}
