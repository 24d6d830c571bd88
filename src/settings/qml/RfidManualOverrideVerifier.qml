import QtQuick
import KCControls
import KCSupport
import Settings

/// Sets the powers to read and to write side by side. Hiding the page stores both.
KCDynamicAppSecondPage {
    id: root

    readonly property real writePowerLevel: write.currentValue
    readonly property real readPowerLevel: read.currentValue
    readonly property bool writeOnceLabelFound: KQRfidInterface.substrateRfidManualMediaTypeIsWriteOnce

    function savePowerLevels() {
        RfidEncoderSettings.setPower(RfidEncoderSettings.txPower, writePowerLevel);
        RfidEncoderSettings.setPower(RfidEncoderSettings.rxPower, readPowerLevel);
    }

    // The limits of the sliders are those of the power that is edited.
    onPageShown: RfidEncoderSettings.activePowerSettings = RfidEncoderSettings.txPower
    onPageHidden: savePowerLevels()

    KCText {
        id: readLabel

        anchors { top: parent.top; topMargin: root.appTitleBottom; horizontalCenter: read.horizontalCenter }
        text: RfidEncoderSettings.rxPowerString
        color: KCStyle.mainTextBlack
    }

    KCText {
        anchors { top: readLabel.top; horizontalCenter: write.horizontalCenter }
        text: RfidEncoderSettings.txPowerString
        color: root.writeOnceLabelFound ? KCStyle.buttonTextDisabled : KCStyle.mainTextBlack
    }

    component PowerSlider: KCSlider {
        type: KCSettings.sliderNumeric
        minimumValue: RfidEncoderSettings.rfidPowerMinimum
        maximumValue: RfidEncoderSettings.getMaxPowerLevel()
        stepSize: RfidEncoderSettings.rfidPowerStepSize
        defaultValue: RfidEncoderSettings.getDefaultPowerLevel()
        displayUnit: true
        unit: RfidEncoderSettings.rfidPowerUnit
        decreaseText: qsTranslate("RfidSettings", "Less") + KQLanguageSupport.retranslate
        increaseText: qsTranslate("RfidSettings", "More") + KQLanguageSupport.retranslate
        resetDefaultVisible: false
    }

    PowerSlider {
        id: read

        objectName: "read"
        anchors { top: readLabel.bottom; bottom: parent.bottom }
        width: (parent.width - divider.width) / 2
        initialValue: RfidEncoderSettings.getPowerLevel(RfidEncoderSettings.rxPower)
    }

    Rectangle {
        id: divider

        anchors { top: readLabel.top; bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize; left: read.right }
        width: 1
        color: KCStyle.appTitleDividerGrey
    }

    // A tag that can be written only once has been written already.
    PowerSlider {
        id: write

        objectName: "write"
        anchors { top: readLabel.bottom; bottom: parent.bottom; left: divider.right }
        width: read.width
        enabled: !root.writeOnceLabelFound
        initialValue: RfidEncoderSettings.getPowerLevel(RfidEncoderSettings.txPower)
    }
}
