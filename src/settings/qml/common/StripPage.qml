import QtQuick
import KCScreens
import KCSupport
import Settings

/// A test page that prints: the strip of a facade, or without one the printer's test label.
TestPage {
    id: root

    property string popupTitle: ""
    property QtObject facade: null
    property string printSlot: ""
    readonly property StripPrint stripPrint: DiagnosticsSettings.stripPrint
    property bool isReady: true
    readonly property bool canPrint: isReady && !stripPrint.running && (facade === null || stripPrint.isFree(facade))

    /// True when something keeps the printer from printing; the user is told.
    function showPopupMessageForError() {
        const reason = DiagnosticsSettings.headOpenError ? headOpenMessage
            : DiagnosticsSettings.peelAccessoryInPeelMode() ? warningMessage
            : facade && !DiagnosticsSettings.labelsReady ? haldenPrintingNotReadyMessage : null;
        reason?.ask();
        return reason !== null;
    }

    button.enabled: canPrint
    onCanPrintChanged: if (!canPrint) printTestLabel.visible = false
    onPageHidden: stripPrint.leave()
    onButtonClicked: {
        if (!showPopupMessageForError())
            printTestLabel.visible = true;
    }

    PrintheadQuestion {
        id: headOpenMessage

        title: root.popupTitle
    }

    Question {
        id: warningMessage

        title: root.popupTitle
        body: DiagnosticsSettings.printingNotSupportedString
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.warningIcon()
    }

    Question {
        id: haldenPrintingNotReadyMessage

        title: root.popupTitle
        body: qsTranslate("Settings", "Manual label is not ready for printing. Ensure Feed / Calibrate has been performed before printing.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.warningIcon()
    }

    PrintTestLabel {
        id: printTestLabel

        usePrintFile: root.facade === null
        onStartPrintChanged: if (startPrint) root.stripPrint.start(root.facade, root.printSlot)
    }

    // Not while the printer itself shows that it prints.
    WaitingAnimation {
        anchors.fill: parent
        z: 1
        visible: root.stripPrint.printing && root.stripPrint.facade === root.facade
            && !KCManualPrintManagerStatus.printJobPrinting && !KCManualPrintManagerStatus.printJobEncoding
    }
}
