import KCScreens
import Settings

/// Chooses the antenna for the tests. Hiding the page stores it.
MenuListWithRadio {
    /// As the user sees it.
    property int selectedAntenna: 0
    readonly property int activeAntenna: RfidEncoderSettings.getAntennaNumber(KQRfidInterface.rfidAntennaPosition)

    headerText: RfidEncoderSettings.antennaPositionString
    model: RfidEncoderSettings.rfidAntennaPositionList
    selectedIndex: selectedAntenna
    onSelected: index => selectedAntenna = index
    onPageShown: selectedAntenna = activeAntenna
    onPageHidden: {
        if (selectedAntenna !== activeAntenna)
            RfidEncoderSettings.setAntennaNumber(selectedAntenna);
    }
}
