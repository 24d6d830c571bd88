pragma ComponentBehavior: Bound
import QtQuick
import KCControls

/// The one window for errors and questions. Nothing else reacts while it is up.
Item {
    id: root

    /// While the answer is told. Only without one the window goes by itself.
    property bool isAnswered: false
    readonly property string kind: KQMessagePresenter.buttonType
    readonly property string cancel: KQMessagePresenter.cancelButton()
    // Codes from left to right; the last one confirms.
    readonly property var buttons: kind === "" ? []
        : kind === KQMessagePresenter.yesNoButtons() ? [KQMessagePresenter.noButton(), KQMessagePresenter.yesButton()]
        : kind.endsWith(cancel) && kind !== cancel ? [cancel, kind.slice(0, -cancel.length)]
        : [kind.replace("!", "")]
    readonly property var texts: ({
        [KQMessagePresenter.oKButton()]: qsTr("OK"),
        [cancel]: qsTr("Cancel"),
        [KQMessagePresenter.confirmButton()]: qsTr("Confirm"),
        [KQMessagePresenter.deleteButton()]: qsTr("Delete"),
        [KQMessagePresenter.restartButton()]: qsTr("Restart"),
        [KQMessagePresenter.yesButton()]: qsTr("Yes"),
        [KQMessagePresenter.noButton()]: qsTr("No"),
        [KQMessagePresenter.pauseNowButton()]: qsTr("Pause Now"),
        retranslate: KQLanguageSupport.retranslate
    })
    readonly property var pictures: ({
        [KQMessagePresenter.errorIcon()]: "state_error",
        [KQMessagePresenter.warningIcon()]: "state_warning",
        [KQMessagePresenter.questionIcon()]: "state_question",
        [KQMessagePresenter.infoIcon()]: "state_info",
        [KQMessagePresenter.successIcon()]: "state_success"
    })
    readonly property string picture: pictures[KQMessagePresenter.iconType] ?? ""

    function isEnabled(code) {
        return code === KQMessagePresenter.yesButton() ? KQMessagePresenter.yesButtonEnabled
            : code === KQMessagePresenter.confirmButton() ? KQMessagePresenter.confirmButtonEnabled : true;
    }

    visible: KQMessagePresenter.activeMessage

    // Later: a question's own texts may follow the language only after this.
    Connections {
        target: KQLanguageSupport

        function onCurrentLanguageChanged() {
            Qt.callLater(KQMessagePresenter.refreshMessage);
        }
    }

    KCBackgroundDim { }

    KCMessagePanel {
        imageSource: root.picture === "" ? "" : `qrc:/KCControls/images/${root.picture}.svg`
        title: KQMessagePresenter.title
        text: [KQMessagePresenter.message, KQMessagePresenter.remedy].filter(text => text !== "").join("\n\n")
        buttons: root.buttons.map(code => [code, root.texts[code], root.isEnabled(code)])
        onAnswered: code => {
            root.isAnswered = true;
            KQMessagePresenter.forwardResponse(code);
            root.isAnswered = false;
        }
    }
}
