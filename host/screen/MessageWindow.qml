pragma ComponentBehavior: Bound
import QtQuick
import KCSupport
import KCControls

/// The one window for errors and questions. Nothing else reacts while it is up.
Item {
    id: root

    readonly property string kind: KQMessagePresenter.buttonType
    readonly property var pairs: ["OKCancel", "ConfirmCancel", "DeleteCancel", "RestartCancel"]
    // Codes from left to right; the last one confirms.
    readonly property var buttons: kind === "" ? []
        : kind === "YesNo" ? ["No", "Yes"]
        : pairs.includes(kind) ? ["Cancel", kind.slice(0, -"Cancel".length)]
        : [kind === "OK!" ? "OK" : kind]
    readonly property var texts: ({
        OK: qsTr("OK"), Cancel: qsTr("Cancel"), Confirm: qsTr("Confirm"), Delete: qsTr("Delete"),
        Restart: qsTr("Restart"), Yes: qsTr("Yes"), No: qsTr("No"), PauseNow: qsTr("Pause Now"),
        retranslate: KQLanguageSupport.retranslate
    })
    readonly property var pictures: ({
        ErrorIcon: "state_error", WarningIcon: "state_warning", QuestionIcon: "state_question",
        InfoIcon: "state_info", SuccessIcon: "state_success"
    })
    readonly property string picture: pictures[KQMessagePresenter.iconType] ?? ""

    function isEnabled(code) {
        return code === "Yes" ? KQMessagePresenter.yesButtonEnabled
            : code === "Confirm" ? KQMessagePresenter.confirmButtonEnabled : true;
    }

    visible: KQMessagePresenter.activeMessage

    KCBackgroundDim { }

    KCMessagePanel {
        imageSource: root.picture === "" ? "" : `qrc:/KCControls/images/${root.picture}.svg`
        title: KQMessagePresenter.title
        text: [KQMessagePresenter.message, KQMessagePresenter.remedy].filter(text => text !== "").join("\n\n")
        buttons: root.buttons.map(code => [code, root.texts[code], root.isEnabled(code)])
        onAnswered: code => KQMessagePresenter.forwardResponse(code)
    }
}
