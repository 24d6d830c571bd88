import Settings

/// What the strips with the printer's details show.
TabMenu {
    readonly property int printerConfigPage: 0
    readonly property int deviceListPage: 1

    rows: SettingsSettings.translated([
        [printerConfigPage, qsTranslate("Settings", "Printer Configuration")],
        [deviceListPage, qsTranslate("Settings", "Device List")]
    ])
    pages: [
        { on: printerConfigPage, name: "PrinterConfig", url: Qt.resolvedUrl("PrinterConfigView.qml") },
        { on: deviceListPage, name: "DeviceList", url: Qt.resolvedUrl("DeviceListView.qml") }
    ]
}
