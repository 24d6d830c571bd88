import QtQuick
import KCControls
import KCSupport
import KQPopupMessage

/// What the printer asks on any page: whether a phone may pair, the value that a script wants, and whether it
/// may let go of what it has held since before the screen started.
Item {
    id: root

    property bool isConnected: false
    readonly property bool isHolding: KQGeneralInterface.enterCutterRepairMode || KQGeneralInterface.loadLabels || KQGeneralInterface.cleaningMode || KCCurrentJob.isHeld

    function ask(popup, body, isAsked) {
        KQMessagePresenter.removeMessageFromQueue(popup);
        popup.body = body;
        if (isAsked)
            KQMessagePresenter.addMessageToQueue(popup);
    }

    function askToPair() {
        const phone = KQBluetoothInterface.bluetoothPairRequest;
        ask(pairing, phone, phone !== "");
    }

    function askForValue() {
        keyboard.item?.close();
        keyboard.active = false;
        // Until then a scanner goes on filling in the template behind the question.
        ask(script, Qt.binding(() => KQScriptInterface.scriptPromptText + "\n\n" + qsTr("Tap \"OK\" before you type or scan the value.")
                                     + KQLanguageSupport.retranslate), KQScriptInterface.isScriptPrompt);
    }

    /// The user's hands may still be in the printer.
    function askToLetGo() {
        KQMessagePresenter.removeMessageFromQueue(holding);
        if (isConnected && !KCSettings.holdingPage && isHolding)
            KQMessagePresenter.addMessageToQueue(holding);
    }

    anchors.fill: parent
    onIsConnectedChanged: askToLetGo()
    onIsHoldingChanged: if (!isHolding) KQMessagePresenter.removeMessageFromQueue(holding)
    Component.onCompleted: {
        askToPair();
        askForValue();
    }

    Connections {
        target: KQBluetoothInterface

        function onBluetoothPairRequestChanged() {
            root.askToPair();
        }
    }

    Connections {
        target: KQScriptInterface

        function onIsScriptPromptChanged() {
            root.askForValue();
        }
    }

    KQPopupMessage {
        id: pairing

        title: qsTr("Connect this device by Bluetooth?") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.yesNoButtons()
        onUserResponded: response => KQBluetoothInterface.bluetoothPairResponse = response
    }

    KQPopupMessage {
        id: holding

        title: (KQGeneralInterface.loadLabels ? qsTr("Load Position")
            : KQGeneralInterface.cleaningMode ? qsTr("Cleaning Mode") : qsTr("Printer On Hold")) + KQLanguageSupport.retranslate
        body: qsTr("The printer is still in this mode. Take your hands out of it before you tap \"OK\": parts will move.") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.warningIcon()
        buttonType: KQMessagePresenter.oKButton()
        onUserResponded: {
            if (KQGeneralInterface.enterCutterRepairMode)
                KQGeneralInterface.releaseCutter();
            if (KQGeneralInterface.loadLabels)
                KQGeneralInterface.loadLabels = false;
            if (KQGeneralInterface.cleaningMode)
                KQGeneralInterface.exitCleaningMode = true;
            if (KCCurrentJob.isHeld) {
                KQSuspendInterface.resumeMotion();
                KQSuspendInterface.resumeMediaDetection();
            }
        }
    }

    KQPopupMessage {
        id: script

        title: qsTr("A script needs a value") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.questionIcon()
        buttonType: KQMessagePresenter.oKCancelButtons()
        onUserResponded: response => {
            if (response === KQMessagePresenter.oKButton())
                keyboard.active = true;
            else
                KQScriptInterface.isScriptPrompt = false;
        }
    }

    Loader {
        id: keyboard

        anchors.fill: parent
        active: false
        sourceComponent: KCDynamicVirtualKeyboard {
            objectName: "keyboard"
            labelText: KQScriptInterface.scriptPromptText
            minLength: 0
            onSearch: text => KQScriptInterface.scriptPromptValue = text
            // The script still waits.
            onCancelled: root.askForValue()
            Component.onCompleted: {
                setInputText(KQScriptInterface.scriptPromptValue);
                visible = true;
            }
        }
    }
}
