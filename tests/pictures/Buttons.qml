import QtQuick
import KCControls
import KCSupport

Item {
    id: root

    readonly property Item touched: pressedButton

    anchors.fill: parent

    component Outlined: KCButton {
        textToDisplay: "Cancel"
        isOutlined: true
    }

    Grid {
        x: KCStyle.largeSpacingSize
        y: KCStyle.largeSpacingSize
        columns: 3
        spacing: KCStyle.normalSpacingSize

        KCButton { textToDisplay: "Confirm" }
        Outlined { id: pressedButton }
        Outlined { enabled: false }
        KCButton { textToDisplay: "Print Test Label" }
        KCButton { width: 140; textToDisplay: "Einstellungen speichern" }
        KCButton { width: 176; fixedHeight: false; textToDisplay: "Einstellungen speichern" }
        KCThreeStateButton { imageNormal: "qrc:/KCControls/images/trashcan.svg" }
        KCThreeStateButton { enabled: false; imageNormal: "qrc:/KCControls/images/trashcan.svg" }
        KCClearButton { color: KCStyle.textBackgroundColor }
        KCThreeStateCheckbox { tick: true }
        KCThreeStateCheckbox {}
        Row {
            spacing: KCStyle.normalSpacingSize

            KCIconDisplay { iconType: KCSettings.iconInfo }
            KCIconDisplay { iconType: KCSettings.iconAlert }
            KCIconDisplay { iconType: KCSettings.iconCalibError }
        }
    }

    KCBottomPanel {
        id: panel

        anchors { bottom: parent.bottom; bottomMargin: 10; horizontalCenter: parent.horizontalCenter }
        width: parent.width - KCStyle.getOptimumSize(10, 20)
        model: [exportFile]
    }
}
