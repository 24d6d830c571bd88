import QtQuick
import KCSupport
import Settings

/// The printer moves the cleaning card between print head and roller until the page is left.
ProcedurePage {
    id: root

    readonly property bool isClosed: KCSettings.isPrintheadClosed()

    /// Also what has begun without an answer yet, or by another program.
    function stop() {
        if (KQGeneralInterface.cleaningMode || KCSettings.holdingPages.includes(root))
            KQGeneralInterface.exitCleaningMode = true;
    }

    btnText: qsTr("Run") + KQLanguageSupport.retranslate
    btnEnabled: isClosed && !KQGeneralInterface.cleaningMode
    onBtnClicked: {
        KCSettings.setHolding(root, true);
        KQGeneralInterface.enterCleaningMode = true;
    }
    onIsClosedChanged: if (!isClosed) stop()
    onPageHidden: {
        stop();
        KCSettings.setHolding(root, false);
    }
}
