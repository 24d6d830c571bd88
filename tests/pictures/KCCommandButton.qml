import QtQuick
import KCControls
import KCSupport

Rectangle {
    anchors.fill: parent
    color: KCStyle.mainWindowBackground

    component Launcher: KCCommandButton {
        textToDisplay: "Gespeicherte Druckaufträge"
        normalImage: "qrc:/KCControls/images/label.svg"
    }

    Row {
        x: KCStyle.largeSpacingSize
        y: KCStyle.largeSpacingSize
        spacing: KCStyle.largeSpacingSize

        Column {
            spacing: KCStyle.normalSpacingSize

            Launcher { height: 130 }
            Launcher { height: 130; width: 160 }
        }

        KCCommandButton {
            height: 340
            textToDisplay: "Settings"
            normalImage: "qrc:/KCControls/images/settings.svg"

            KCAppIndicator {
                imageSource: KCStyle.lockIcon
                iconType: KCSettings.iconInfo
            }
        }
    }
}
