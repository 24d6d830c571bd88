import QtQuick
import KCScreens
import KCSupport
import Settings

/// The antennas of the RFID encoder: their powers, and where they meet the tag.
MenuListDoubleLine {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidAntennaSettingsMenuTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidAntennaSettingsInfoButton.qml")]
    // The secondary antenna can only be read. Without one its rows look unavailable.
    noButtonTextColor: KQRfidInterface.rfidSecondaryAntennaPosition > 0 ? KCStyle.menuFirstLineText : KCStyle.menuFirstLineTextNoButton
    model: RfidEncoderSettings.antennaSettingsMenuList
    onSelected: index => subPages.open(index)
    onPageHidden: KQRfidInterface.refreshRfidEncoderPrintFlow()

    SubPages {
        id: subPages

        function powerPage(kind) {
            return { on: kind, name: "PowerSettingsPage", url: Qt.resolvedUrl("RfidPowerSlider.qml"), before: () => RfidEncoderSettings.activePowerSettings = kind };
        }

        function offsetPage(button, kind) {
            return { on: button, name: "tagOffsetSettingsPage", url: Qt.resolvedUrl("RfidOffsetAdjustment.qml"), before: () => PrinterAccessoryModeSettings.activeOffsetAdjustment = kind };
        }

        menu: root
        pages: [
            { on: RfidEncoderSettings.antennaPosition, name: "AntennaSettingsPage", url: Qt.resolvedUrl("RfidAntennaSlider.qml") },
            powerPage(RfidEncoderSettings.rxPower),
            powerPage(RfidEncoderSettings.txPower),
            powerPage(RfidEncoderSettings.secondaryRxPower),
            powerPage(RfidEncoderSettings.secondaryTxPower),
            powerPage(RfidEncoderSettings.maxLabelPower),
            offsetPage(RfidEncoderSettings.tagOffset, PrinterAccessoryModeSettings.rfidTagOffset),
            offsetPage(RfidEncoderSettings.secondaryTagOffset, PrinterAccessoryModeSettings.rfidSecondaryTagOffset)
        ]
    }
}
