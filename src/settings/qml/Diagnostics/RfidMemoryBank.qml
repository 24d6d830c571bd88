pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import Settings

/// One memory of the tag: its data, the password that guards it, and what can be done to it.
Item {
    id: root

    property int memoryBank: 0
    readonly property bool holdsAccessPassword: memoryBank === DiagnosticsSettings.memoryAccessPassword
    readonly property bool holdsIdentifier: memoryBank === DiagnosticsSettings.memoryBankTagId
    readonly property var actions: DiagnosticsSettings.actions.filter(({verb}) =>
        verb === "KillTag" ? memoryBank === DiagnosticsSettings.memoryKillPassword : verb === "Read" || !holdsIdentifier)
    /// What the user is asked about. It holds also when the tag is read meanwhile.
    property var asked: ({ action: 0, bank: DiagnosticsSettings.invalidMemoryBank, data: "" })

    /// The user wants to type the data of a memory.
    signal editAsked(int bank)

    function readMemoryBank() {
        KQRfidInterface.rfidReadTagID();
        if (holdsIdentifier)
            return;
        if (!holdsAccessPassword)
            KQRfidInterface["rfidRead" + DiagnosticsSettings.banks[memoryBank].name]();
        KQRfidInterface.rfidReadAccessPassword();
    }

    function start(verb) {
        if (verb === "Read") {
            readMemoryBank();
            return;
        }
        asked = {
            action: DiagnosticsSettings.actions.findIndex(action => action.verb === verb),
            bank: memoryBank,
            data: KQRfidInterface[DiagnosticsSettings.banks[memoryBank].data]
        };
        question.ask();
    }

    function run({action, bank, data}) {
        const {verb} = DiagnosticsSettings.actions[action];
        const memory = DiagnosticsSettings.banks[bank];
        if (verb === "KillTag") {
            KQRfidInterface.rfidKillTag();
            return;
        }
        if (verb === "Write" && KQRfidInterface[memory.data] !== data)
            KQRfidInterface[memory.data] = data;
        KQRfidInterface["rfid" + verb + memory.name]();
    }

    KCText {
        id: title

        x: KCStyle.largeSpacingSize
        topPadding: KCStyle.smallSpacingSize
        text: DiagnosticsSettings.getMemoryBankString(root.memoryBank)
        color: KCStyle.secondaryDarkBlue
    }

    RfidDataBox {
        id: box

        /// What the lines below leave.
        readonly property real room: state.y - y - KCStyle.smallSpacingSize - (password.visible ? password.height + KCStyle.smallSpacingSize : 0)

        objectName: "data"
        anchors { top: title.bottom; topMargin: KCStyle.smallSpacingSize; left: parent.left; right: parent.right; leftMargin: KCStyle.largeSpacingSize; rightMargin: KCStyle.largeSpacingSize }
        visible: !root.holdsAccessPassword
        height: visible ? Math.max(KCStyle.touchTargetDimensionsMin, Math.min(room, DiagnosticsSettings.getMemoryDataHeight(root.memoryBank))) : 0
        text: DiagnosticsSettings.getMemoryData(root.memoryBank)
        onClicked: root.editAsked(root.memoryBank)
        onClear: DiagnosticsSettings.clearMemoryData(root.memoryBank)
    }

    RfidPassword {
        id: password

        anchors { top: box.bottom; topMargin: KCStyle.smallSpacingSize; left: box.left }
        width: (box.width - KCStyle.largeSpacingSize) / 2
        visible: !root.holdsIdentifier
        passwordBank: DiagnosticsSettings.memoryAccessPassword
        passwordName: root.holdsAccessPassword ? DiagnosticsSettings.passwordString : DiagnosticsSettings.accessPasswordString
        passwordValue: DiagnosticsSettings.getMemoryData(passwordBank)
        onClicked: root.editAsked(passwordBank)
        onClear: DiagnosticsSettings.clearMemoryData(passwordBank)
    }

    Rectangle {
        id: state

        anchors { left: box.left; right: box.right; bottom: buttons.top; bottomMargin: KCStyle.smallSpacingSize }
        // The longest texts take two lines.
        height: Math.max(KCStyle.touchTargetDimensionsMin, 2 * Math.ceil(lines.height))
        radius: KCStyle.popupItemRadius
        border { width: 1; color: KCStyle.activatedGray }

        FontMetrics {
            id: lines
            font { family: KCStyle.screenFont; pixelSize: KCStyle.detailTextPixelSize }
        }

        KCText {
            readonly property string message: DiagnosticsSettings.getErrorMessage(KQRfidInterface.rfidEncoderErrorCode)
            readonly property color messageColor: KQRfidInterface.rfidEncoderErrorCode === 0 ? KCStyle.green : KCStyle.red

            objectName: "state"
            anchors { fill: parent; leftMargin: KCStyle.smallEditBoxLeftMargin; rightMargin: clearState.width }
            text: qsTranslate("RfidDiagnostics", "Rfid Encoder State: ") + KQLanguageSupport.retranslate + `<font color="${messageColor}">${message}</font>`
            textFormat: Text.StyledText
            verticalAlignment: Text.AlignVCenter
            wrapMode: Text.WordWrap
            fontSizeMode: Text.Fit
            minimumPixelSize: lines.font.pixelSize
            elide: Text.ElideRight
            color: KCStyle.mainTextBlack
        }

        KCClearButton {
            id: clearState

            objectName: "clearState"
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            onClicked: KQRfidInterface.rfidEncoderErrorCode = DiagnosticsSettings.rfidErrorCodeCleared
        }
    }

    Grid {
        id: buttons

        anchors { left: box.left; right: box.right; bottom: parent.bottom; bottomMargin: KCStyle.smallSpacingSize }
        columns: 4
        spacing: KCStyle.normalSpacingSize

        Repeater {
            model: root.actions

            KCDynamicButton {
                required property var modelData

                width: (buttons.width - (buttons.columns - 1) * buttons.spacing) / buttons.columns
                padding: KCStyle.smallSpacingSize
                textToDisplay: modelData.text
                // The tag may be that of a job. A memory that was never read has nothing to write.
                enabled: modelData.verb === "Read" || KCCurrentJob.mayFeed && (modelData.verb !== "Write" || DiagnosticsSettings.getMemoryData(root.memoryBank) !== DiagnosticsSettings.dataNotAvailableString)
                onClicked: root.start(modelData.verb)
            }
        }
    }

    Question {
        id: question

        readonly property string action: DiagnosticsSettings.actions[root.asked.action].text

        title: action + "-" + DiagnosticsSettings.getMemoryBankString(root.asked.bank)
        body: DiagnosticsSettings.getConfirmationText(action, root.asked.bank, DiagnosticsSettings.shownData(root.asked.data))
        buttons: KQMessagePresenter.yesNoButtons()
        icon: KQMessagePresenter.questionIcon()
        onAnswered: accepted => {
            // Else another tag may lie at the antenna.
            if (accepted && root.visible && KCCurrentJob.mayFeed)
                root.run(root.asked);
        }
    }
}
