import QtQuick
import KCControls
import KCScreens
import KCSupport

/// A failure over the step of a wizard.
NewModuleInstalled {
    title: "Read and Write Power"

    KCSlider {
        y: parent.contentTop
        height: parent.contentBottom - y
        initialValue: 30
    }

    NewModuleInstalled {
        popupAreaHeightFactor: 0.8
        popupAreaWidthFactor: 0.6
        title: "Manual RFID Override Failure"
        displayIconType: KCSettings.iconCalibError
        rightTitleComponent: KCToolbarButton {
            imageSource: "qrc:/KCControls/images/cancel_icon.svg"
        }

        KCButton {
            anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
            textToDisplay: "Try Again"
        }
    }
}
