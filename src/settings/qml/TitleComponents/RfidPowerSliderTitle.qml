import Settings

PageTitle {
    text: RfidEncoderSettings.getPowerSettingsTitle()
    icon: RfidEncoderSettings.getPowerSettingsIcon()
}
