import KCScreens
import Settings

/// Chooses the antenna for the tests. Hiding the page stores it.
MenuListWithRadio {
    /// As the user sees it.
    property int selectedAntenna: activeAntenna
    readonly property int activeAntenna: RfidEncoderSettings.getAntennaNumber(KQRfidInterface.rfidAntennaPosition)

    headerText: RfidEncoderSettings.antennaPositionString
    model: RfidEncoderSettings.rfidAntennaPositionList
    selectedIndex: selectedAntenna
    onSelected: index => selectedAntenna = index
    // Also what the printer tells late.
    onActiveAntennaChanged: selectedAntenna = activeAntenna
    onPageShown: selectedAntenna = activeAntenna
    onPageHidden: {
        if (selectedAntenna !== activeAntenna)
            RfidEncoderSettings.setAntennaNumber(selectedAntenna);
    }
}
