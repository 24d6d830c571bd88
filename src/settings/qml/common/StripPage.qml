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
    readonly property bool canPrint: isReady && !stripPrint.running

    /// What keeps the printer from printing, besides an open printhead; empty for nothing.
    function refusal() {
        if (facade && !stripPrint.isFree(facade))
            return qsTranslate("RfidDiagnostics", "Job(s) in the queue. Complete / cancel them to continue.");
        if (DiagnosticsSettings.peelAccessoryInPeelMode())
            return DiagnosticsSettings.printingNotSupportedString;
        if (facade && !DiagnosticsSettings.labelsReady)
            return qsTranslate("Settings", "Manual label is not ready for printing. Ensure Feed / Calibrate has been performed before printing.");
        return "";
    }

    /// True when something keeps the printer from printing; the user is told.
    function showPopupMessageForError() {
        if (DiagnosticsSettings.headOpenError) {
            headOpenMessage.ask();
            return true;
        }
        warningMessage.body = refusal();
        if (warningMessage.body === "")
            return false;
        warningMessage.ask();
        return true;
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
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.warningIcon()
    }

    PrintTestLabel {
        id: printTestLabel

        usePrintFile: root.facade === null
        onStartPrintChanged: {
            // A job may have come since the question.
            if (startPrint && !root.showPopupMessageForError())
                root.stripPrint.start(root.facade, root.printSlot);
        }
    }

    // Not while the printer itself shows that it prints.
    WaitingAnimation {
        anchors.fill: parent
        z: 1
        visible: root.stripPrint.printing && root.stripPrint.facade === root.facade
            && !KCManualPrintManagerStatus.printJobPrinting && !KCManualPrintManagerStatus.printJobEncoding
    }
}
