import QtQuick
import KCControls
import KCSupport
import Settings

/// Explains the tag offset with a picture.
KCToolbarButton {
    id: root

    imageSource: "qrc:/KCControls/images/info_button.svg"
    onClicked: explanation.visible = true

    Item {
        id: explanation

        visible: false
        // Not again when only its page was hidden.
        onVisibleChanged: if (!visible) visible = false
    }

    KCApplicationLayer {
        owner: explanation

        KCDynamicPopup {
            objectName: "tagOffsetInfo"
            visible: true
            titleText: RfidEncoderSettings.tagOffsetString
            titleIconType: KCSettings.iconInfo
            confirmButtonText: qsTranslate("PopupDialog", "OK") + KQLanguageSupport.retranslate
            onConfirmButtonClicked: explanation.visible = false

            KCText {
                id: text

                anchors { top: parent.top; left: parent.left; right: parent.right; margins: KCStyle.normalSpacingSize }
                text: qsTranslate("RfidSettings", "Tag offset is used to set the distance from the leading edge of the label to the position where data writing to the inlay begins. Use the arrows to adjust the offset.")
                      + KQLanguageSupport.retranslate
                wrapMode: Text.WordWrap
                color: KCStyle.popupBodyText
            }

            Image {
                anchors { top: text.bottom; bottom: parent.bottom; left: parent.left; right: parent.right; margins: KCStyle.normalSpacingSize }
                sourceSize.height: height
                fillMode: Image.PreserveAspectFit
                source: Qt.resolvedUrl("../images/tagOffsetInfo.svg")
            }
        }
    }
}
