import QtQuick
import KCScreens

MenuListSingleLine {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    icons: ({ 0: "qrc:/KCControls/images/settings.svg", 2: "qrc:/KCControls/images/usb_stick.svg" })
    model: [
        [0, "Connection", "", "", "", "", false, false, false, true],
        [1, "System Configuration"],
        [2, "RFID", "Enabled"],
        [3, "Host Name", "printer-in-the-long-hall-behind-the-warehouse-of-the-eastern-plant", "", Qt.color("#1B7431"), true],
        [4, "A name that is so long that it cannot stand beside its value", "Connected, waiting for an address"],
        [5, "Display"],
        [6, "Diagnostics"]
    ]
}
