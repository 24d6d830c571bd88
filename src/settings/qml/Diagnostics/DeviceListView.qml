import QtQuick
import KCSupport
import Settings

/// The printer's devices, in the words of the strip that it prints.
DetailsPage {
    readonly property var strip: KQDeviceListTestStrip

    function constructPrinterText() {
        followChanges();
        return KCClock.shownTime(strip.getSystemDateTime()) + "\n"
            + qsTranslate("Settings", "Product Name: ") + strip.getProductName() + "\n"
            + qsTranslate("Settings", "Firmware Version: ") + strip.getFirmwareVersion() + "\n"
            + qsTranslate("Settings", "Serial Number: ") + strip.getSerialNumber();
    }

    function constructDeviceList() {
        followChanges();
        return [
            { name: strip.getStringTPH(), value: strip.getTPH() },
            { name: strip.getStringEthernet(), value: strip.getEthernet() },
            { name: strip.getStringWifi(), value: strip.getWifi() },
            { name: strip.getStringBluetooth(), value: strip.getBluetooth() },
            ...strip.getUsbList().map((port, index) => ({ name: `USB [${index + 1}]`, value: port })),
            { name: strip.getStringAccessory(), value: strip.getAccessory() }
        ];
    }

    popupTitle: qsTranslate("Settings", "Device List") + KQLanguageSupport.retranslate
    facade: strip
    printSlot: "printDeviceList"
    titleMsgText: qsTranslate("Settings", "For best print, recommended material dimensions:\n4 inches wide and 8 inches long continuous label.") + KQLanguageSupport.retranslate
    header: constructPrinterText()
    sections: [{ title: qsTranslate("Settings", "Device") + KQLanguageSupport.retranslate, rows: constructDeviceList() }]
}
