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

    Rectangle {
        id: panel

        readonly property real textLeft: KCStyle.largeSpacingSize + (icon.visible ? icon.width + KCStyle.normalSpacingSize : 0)

        anchors.centerIn: parent
        width: Math.round(root.width * 0.7)
        height: Math.min(root.height - 2 * KCStyle.largeSpacingSize, body.y + body.contentHeight + actions.height + 2 * KCStyle.largeSpacingSize)
        radius: KCStyle.popupItemRadius
        color: KCStyle.white

        KCIcon {
            id: icon

            x: KCStyle.largeSpacingSize
            anchors.verticalCenter: title.verticalCenter
            visible: root.picture !== ""
            size: KCStyle.standardIconSize
            source: visible ? `qrc:/KCControls/images/${root.picture}.svg` : ""
        }

        Text {
            id: title

            anchors { left: parent.left; leftMargin: panel.textLeft; right: parent.right; rightMargin: KCStyle.largeSpacingSize; top: parent.top; topMargin: KCStyle.largeSpacingSize }
            text: KQMessagePresenter.title
            wrapMode: Text.Wrap
            color: KCStyle.secondaryDarkBlue
            font { family: KCStyle.screenFont; pixelSize: KCStyle.titleTextPixelSize; bold: true }
        }

        Flickable {
            id: body

            anchors { left: title.left; right: title.right; top: title.bottom; topMargin: KCStyle.smallSpacingSize; bottom: actions.top; bottomMargin: KCStyle.largeSpacingSize }
            contentHeight: paragraphs.height
            clip: true
            boundsBehavior: Flickable.StopAtBounds

            Column {
                id: paragraphs

                width: parent.width
                spacing: KCStyle.normalSpacingSize

                Repeater {
                    model: [KQMessagePresenter.message, KQMessagePresenter.remedy].filter(text => text !== "")

                    Text {
                        required property string modelData

                        width: paragraphs.width
                        text: modelData
                        wrapMode: Text.Wrap
                        color: KCStyle.popupBodyText
                        font { family: KCStyle.screenFont; pixelSize: KCStyle.standardFontPixelSize }
                    }
                }
            }
        }

        KCScrollBar { flickableArea: body }

        Row {
            id: actions

            anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
            height: root.buttons.length > 0 ? KCStyle.standardTouchTarget : 0
            spacing: KCStyle.largeSpacingSize

            Repeater {
                model: root.buttons

                KCButton {
                    required property string modelData
                    required property int index
                    readonly property bool confirms: index === root.buttons.length - 1

                    width: KCStyle.getOptimumSize(90, 176)
                    height: actions.height
                    fixedHeight: false
                    enabled: root.isEnabled(modelData)
                    textToDisplay: root.texts[modelData]
                    backgroundColor: confirms ? KCStyle.blue : KCStyle.white
                    textColor: confirms ? KCStyle.popupBtnText : KCStyle.blue
                    borderColor: KCStyle.blue
                    borderWidth: confirms ? 0 : KCStyle.failureHandlerButtonBorderWidth
                    onClicked: KQMessagePresenter.forwardResponse(modelData)
                }
            }
        }
    }
}
