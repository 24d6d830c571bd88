import QtQuick
import QtQuick.VirtualKeyboard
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

    function constructItems() {
        const has = feature => KQFeatures.exists(feature);
        return [
            [SettingsSettings.printerName, true],
            [SettingsSettings.bluetoothConnection, KQBluetoothInterface.isBluetoothSupported && has(KCFeatures.bluetooth)],
            [SettingsSettings.usbMsdConfig, has(KCFeatures.configurableUsb)],
            [SettingsSettings.wifiConnection, hasWireless],
            [SettingsSettings.advancedConnection, has(KCFeatures.ethernet) || hasWireless]
        ].filter(([, isThere]) => isThere).map(([row]) => SettingsSettings.connectionList[row]);
    }

    /// Whether none of its pages is open.
    function isHomePage() {
        return !subPages.isOpen();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ConnectionTitleAndIcon.qml")]
    model: constructItems()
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
            { on: SettingsSettings.bluetoothConnection, name: "BluetoothPage", url: Qt.resolvedUrl("BluetoothPage.qml") },
            { on: SettingsSettings.usbMsdConfig, name: "UsbPage", url: Qt.resolvedUrl("UsbPage.qml") },
            { on: SettingsSettings.wifiConnection, name: "WiFiMenu", url: Qt.resolvedUrl("Network/WiFiMenu.qml") },
            { on: SettingsSettings.advancedConnection, name: "AdvancedConnectionMenu", url: Qt.resolvedUrl("AdvancedConnectionMenu.qml") }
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
        currentTextValid: isInputValid(inputText)
        enterKeyAction: isInputValid(enteredInputText) ? EnterKeyAction.Done : EnterKeyAction.None
        onSearch: value => KQGeneralInterface.printerNetworkIndentifier = value
    }
}
