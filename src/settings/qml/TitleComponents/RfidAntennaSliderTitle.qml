import Settings

PageTitle {
    text: RfidEncoderSettings.antennaPositionString
}
