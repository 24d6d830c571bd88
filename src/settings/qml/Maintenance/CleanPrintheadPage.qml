import QtQuick
import KCSupport
import Settings

/// The printer moves the cleaning card between print head and roller until the page is left.
ProcedurePage {
    id: root

    /// The printer's answer may come after the page has gone.
    property bool isStarted: false

    btnText: qsTr("Run") + KQLanguageSupport.retranslate
    btnEnabled: !KQGeneralInterface.cleaningMode
    onBtnClicked: {
        isStarted = true;
        KQGeneralInterface.enterCleaningMode = true;
    }
    onPageShown: KCSettings.setHolding(root, true)
    onPageHidden: {
        if (isStarted || KQGeneralInterface.cleaningMode)
            KQGeneralInterface.exitCleaningMode = true;
        isStarted = false;
        KCSettings.setHolding(root, false);
    }
}
