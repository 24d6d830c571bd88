import QtQuick
import KCControls
import KCScreens

KCDynamicAppSecondPage {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]

    KCBottomSelectionTray {
        trayTitle: "ZPL Measurement Units"
        modelToDisplay: ["Dots", "Inches", "Millimeter"]
        delegateToDisplay: RadioSelectionTrayMenuItem {
            required property string modelData
            required property int index

            textToDisplay: modelData
            on: index === 1
        }
    }
}
