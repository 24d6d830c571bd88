import QtQuick
import KCControls
import KCScreens
import KCSupport

/// Tells that the manual settings do not reach the tag, and what to do about it.
NewModuleInstalled {
    id: root

    property string failureTitleText: qsTranslate("RfidSettings", "Manual RFID Override Failure") + KQLanguageSupport.retranslate
    property string failureBodyText: ""

    signal tryAgain()
    signal cancel()
    signal exit()

    popupAreaHeightFactor: 0.8
    popupAreaWidthFactor: 0.7
    title: failureTitleText
    displayIconType: KCSettings.iconCalibError
    rightTitleComponent: KCToolbarButton {
        objectName: "exit"
        imageSource: "qrc:/KCControls/images/cancel_icon.svg"
        onClicked: root.exit()
    }

    KCScrollableText {
        anchors { left: parent.left; right: parent.right; margins: KCStyle.largeSpacingSize }
        y: root.contentTop + KCStyle.normalSpacingSize
        height: root.contentBottom - y
        text: root.failureBodyText
        textColor: KCStyle.popupBodyText
    }

    KCButton {
        anchors { left: parent.left; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        width: again.width
        textToDisplay: qsTranslate("RfidSettings", "Cancel") + KQLanguageSupport.retranslate
        isOutlined: true
        onClicked: root.cancel()
    }

    KCButton {
        id: again

        anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        textToDisplay: qsTranslate("RfidSettings", "Try Again") + KQLanguageSupport.retranslate
        onClicked: root.tryAgain()
    }
}
