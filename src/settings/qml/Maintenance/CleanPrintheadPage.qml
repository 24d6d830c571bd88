import QtQuick
import KCSupport
import Settings

/// The printer moves the cleaning card between print head and roller until the page is left.
ProcedurePage {
    id: root

    /// The printer's answer may come after the page has gone.
    property bool isStarted: false
    readonly property bool isClosed: KCSettings.isPrintheadClosed()

    function stop() {
        if (isStarted || KQGeneralInterface.cleaningMode)
            KQGeneralInterface.exitCleaningMode = true;
        isStarted = false;
    }

    btnText: qsTr("Run") + KQLanguageSupport.retranslate
    btnEnabled: isClosed && !KQGeneralInterface.cleaningMode
    onBtnClicked: {
        isStarted = true;
        KQGeneralInterface.enterCleaningMode = true;
    }
    onPageShown: KCSettings.setHolding(root, true)
    onIsClosedChanged: if (!isClosed) stop()
    onPageHidden: {
        stop();
        KCSettings.setHolding(root, false);
    }
}
