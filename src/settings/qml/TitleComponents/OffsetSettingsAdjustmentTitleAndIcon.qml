import Settings

PageTitle {
    text: PrinterAccessoryModeSettings.getOffsetAdjustmentPageTitle()
}
