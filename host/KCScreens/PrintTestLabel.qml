import QtQuick
import KCControls
import KCSupport

/// Asks whether to print a test label. It prints one of its own, or leaves that to the page.
Item {
    id: root

    property bool usePrintFile: true
    /// True while the page's handlers run: now it may print.
    property bool startPrint: false
    property bool hasFailed: false

    function printFileName() {
        if (KQFeatures.exists(KCFeatures.inkjet))
            return "CmykTestPrint";
        if (KQGeneralInterface.productName === "K204")
            return "K204_300";
        const kind = KQFeatures.exists(KCFeatures.plugAndPlayAccessory) ? "AccessoryTestPrint" : "TestPrint";
        return `${kind}_${KQGeneralInterface.dotsPerInch >= 600 ? 600 : 300}`;
    }

    function printLabel() {
        if (usePrintFile) {
            hasFailed = !KQPrintHelper.printFile?.(`${KCSettings.testPrintFolder}/${printFileName()}.prn`);
            visible = hasFailed;
        } else {
            visible = false;
            startPrint = true;
            startPrint = false;
        }
    }

    visible: false
    onVisibleChanged: {
        hasFailed = false;
        // Not again when only its page was hidden.
        if (!visible)
            visible = false;
    }

    KCApplicationLayer {
        owner: root

        KCBackgroundDim {}

        KCMessagePanel {
            readonly property int printCode: 1

            imageSource: root.hasFailed ? "qrc:/KCControls/images/state_error.svg" : "qrc:/KCControls/images/state_question.svg"
            title: qsTr("Print a test label?") + KQLanguageSupport.retranslate
            text: root.hasFailed ? qsTr("The test label could not be sent to the printer.") + KQLanguageSupport.retranslate : ""
            buttons: [[0, KCSettings.cancelButton], [printCode, qsTr("Print") + KQLanguageSupport.retranslate]]
            onAnswered: code => {
                if (code === printCode)
                    root.printLabel();
                else
                    root.visible = false;
            }
        }
    }
}
