import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings
import RegexValidator

/// The printer's name in a network, and the ways to reach it.
MenuListSingleLine {
    id: root

    readonly property string defaultPrinterNetworkIndentifier: "NOT-SET"
    readonly property bool hasWireless: KQWirelessNetworkInterface.hasWireless && KQFeatures.exists(KCFeatures.wireless)

    /// Whether none of its pages is open.
    function isHomePage() {
        return !subPages.isOpen();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ConnectionTitleAndIcon.qml")]
    model: subPages.menuRows(SettingsSettings.connectionList)
    onSelected: index => {
        if (index === SettingsSettings.printerName)
            nameKeyboard.open();
        else
            subPages.open(index);
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.printerName },
            { on: SettingsSettings.bluetoothConnection, when: () => KQBluetoothInterface.isBluetoothSupported && KQFeatures.exists(KCFeatures.bluetooth),
              name: "BluetoothPage", url: Qt.resolvedUrl("BluetoothPage.qml") },
            { on: SettingsSettings.usbMsdConfig, when: () => KQFeatures.exists(KCFeatures.configurableUsb),
              name: "UsbPage", url: Qt.resolvedUrl("UsbPage.qml") },
            { on: SettingsSettings.wifiConnection, when: () => root.hasWireless,
              name: "WiFiMenu", url: Qt.resolvedUrl("Network/WiFiMenu.qml") },
            { on: SettingsSettings.advancedConnection, when: () => KQFeatures.exists(KCFeatures.ethernet) || root.hasWireless,
              name: "AdvancedConnectionMenu", url: Qt.resolvedUrl("AdvancedConnectionMenu.qml") }
        ]
    }

    KCDynamicVirtualKeyboard {
        id: nameKeyboard

        function open() {
            const name = KQGeneralInterface.printerNetworkIndentifier;
            setInputText(name === root.defaultPrinterNetworkIndentifier ? "" : name);
            visible = true;
        }

        objectName: "name"
        labelText: qsTr("Enter Printer Name") + KQLanguageSupport.retranslate
        maxCharactersAllowed: SettingsSettings.printerNameMaxLength
        inputValidator: RegexValidator {
            regex: "^[a-zA-Z0-9\\-]+$"
        }
        enterOffReason: qsTr("Only A-Z, a-z, 0-9 and -") + KQLanguageSupport.retranslate
        onSearch: value => KQGeneralInterface.printerNetworkIndentifier = value
    }
}
