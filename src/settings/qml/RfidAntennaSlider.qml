import QtQuick
import KCControls
import KCSupport
import Settings

/// Chooses the antenna that encodes. Hiding the page stores it.
KCDynamicAppSecondPage {
    id: root

    /// The antenna as the user sees it. The front one is not offered, but stays until another is chosen.
    readonly property int antennaIndex: slider.currentValue
    property alias resetDefaultVisible: slider.resetDefaultVisible
    property bool antennaImageVisible: true

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidAntennaSliderTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidAntennaSliderInfoButton.qml")]
    onPageHidden: {
        // 0: the printer has not told its antenna.
        if (slider.isMoved() || KQRfidInterface.rfidAntennaPosition > 0)
            RfidEncoderSettings.setAntennaNumber(antennaIndex);
    }

    KCSlider {
        id: slider

        y: root.appTitleBottom
        width: KCStyle.getOptimumSize(340, 580)
        height: Math.min(KCStyle.getOptimumSize(200, 450), root.height - y)
        type: KCSettings.sliderNumeric
        minimumValue: RfidEncoderSettings.rfidAntennaTop
        maximumValue: RfidEncoderSettings.rfidAntennaBack
        initialValue: RfidEncoderSettings.getAntennaNumber(KQRfidInterface.rfidAntennaPosition)
        defaultValue: RfidEncoderSettings.getAntennaNumber(RfidEncoderSettings.getRecommendedAntennaNumber())
        sliderMovementEnabled: false
        decreaseText: RfidEncoderSettings.rfidAntennaTopString
        increaseText: RfidEncoderSettings.rfidAntennaBackString
        overrideTooltip: true
        customTooltipText: SettingsSettings.nameAt(RfidEncoderSettings.rfidAntennaPositionList, root.antennaIndex)
    }

    Image {
        anchors { left: slider.right; right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: slider.verticalCenter }
        height: slider.height
        visible: root.antennaImageVisible
        sourceSize { width: KCStyle.getOptimumSize(190, 380); height: KCStyle.getOptimumSize(210, 420) }
        fillMode: Image.PreserveAspectFit
        source: Qt.resolvedUrl(`images/antenna_${root.antennaIndex}.webp`)
    }
}
