pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import KQNetworkConstants
import Settings

/// Who this printer is, what it has done, and how it is connected.
Item {
    id: root

    readonly property string onMsg: qsTranslate("SystemView", "ON") + KQLanguageSupport.retranslate
    readonly property string offMsg: qsTranslate("SystemView", "OFF") + KQLanguageSupport.retranslate

    // Not those of NetworkSettings: they belong to the network that the user describes on the Wi-Fi pages.
    property string networkName: ""
    property int networkSecurity: KQNetworkConstants.NONE

    function onOrOff(isOn) {
        return isOn ? onMsg : offMsg;
    }

    function constructDataModel() {
        const has = feature => KQFeatures.exists(feature);
        const row = (title, value, isDisabled) => ({ title: title + KQLanguageSupport.retranslate, value, isDisabled });
        const rows = [row(qsTranslate("SystemView", "Printer Serial Number"), KQGeneralInterface.printerSerialNumber)];
        if (has(KCFeatures.inkjet))
            rows.push(
                row(qsTranslate("SystemView", "Printhead Serial Number Slot 1"), KQPrintHeadInfoInterface.printHeadSerialNumberMono || "---"),
                row(qsTranslate("SystemView", "Printhead Serial Number Slot 2"), KQPrintHeadInfoInterface.printHeadSerialNumberCmy || "---"));
        else
            rows.push(row(qsTranslate("SystemView", "Printhead Serial Number"), KQPrintHeadInfoInterface.printHeadSerialNumber || "---"));
        rows.push(
            row(qsTranslate("SystemView", "Firmware Version"), KQVersionInterface.firmwareVersion),
            row(qsTranslate("SystemView", "Warranty Start Date"), KQGeneralInterface.warranty),
            row(qsTranslate("SystemView", "Lifetime Cuts"), KQGeneralInterface.lifetimeCuts),
            row(qsTranslate("SystemView", "Lifetime Labels Printed"), KQGeneralInterface.lifetimeLabelsPrinted));
        if (has(KCFeatures.inkjet) || has(KCFeatures.plugAndPlayAccessory))
            rows.push(row(qsTranslate("SystemView", "Lifetime Feet Printed"), Math.round(KQGeneralInterface.lifetimeFeetPrinted)));
        else
            rows.push(row(qsTranslate("SystemView", "Lifetime Print in Inches"),
                          KQGeneralInterface.dotsPerInch ? Math.round(KQGeneralInterface.totalRastersPrinted / KQGeneralInterface.dotsPerInch) : 0));
        rows.push(row(qsTranslate("SystemView", "Lifetime Print Jobs Count"), KQGeneralInterface.lifeTimePrintJobsCount));
        if (has(KCFeatures.rfidEncoderSupport))
            rows.push(row(qsTranslate("SystemView", "Lifetime RFID Tag Encoded"), KQRfidInterface.rfidLifetimeGoodTagsCount + KQRfidInterface.rfidLifetimeBadTagsCount));
        if (has(KCFeatures.bluetooth)) {
            const isOn = KQBluetoothInterface.bluetoothEnabled;
            if (KQBluetoothInterface.isBluetoothSupported)
                rows.push(row(qsTranslate("SystemView", "Bluetooth Enabled"), onOrOff(isOn), !isOn));
            rows.push(row(qsTranslate("SystemView", "Bluetooth MAC Address"), KQBluetoothInterface.bluetoothMacAddress));
        }
        if (has(KCFeatures.ethernet)) {
            const off = !KQNetworkInterface.isConnected;
            rows.push(
                row(qsTranslate("SystemView", "Ethernet Network"), onOrOff(!off), off),
                row(qsTranslate("SystemView", "Ethernet DHCP Enabled"), onOrOff(KQNetworkInterface.isDHCPEnabled), off),
                row(qsTranslate("SystemView", "Ethernet IP Address"), KQNetworkInterface.ipAddress, off),
                row(qsTranslate("SystemView", "Ethernet Subnet Mask"), KQNetworkInterface.subnetMask, off),
                row(qsTranslate("SystemView", "Ethernet Default Gateway"), KQNetworkInterface.gateWay, off),
                row(qsTranslate("SystemView", "Ethernet MAC Address"), KQNetworkInterface.macAddress, off));
        }
        if (has(KCFeatures.wireless)) {
            const off = !KQWirelessNetworkInterface.isConnected;
            rows.push(
                row(qsTranslate("SystemView", "Wi-Fi Network"), onOrOff(!off), off),
                row(qsTranslate("SystemView", "Wi-Fi DHCP Enabled"), onOrOff(KQWirelessNetworkInterface.isDHCPEnabled), off),
                row(qsTranslate("SystemView", "Wi-Fi IP Address"), KQWirelessNetworkInterface.ipAddress, off),
                row(qsTranslate("SystemView", "Wi-Fi Subnet Mask"), KQWirelessNetworkInterface.subnetMask, off),
                row(qsTranslate("SystemView", "Wi-Fi Default Gateway"), KQWirelessNetworkInterface.gateWay, off),
                row(qsTranslate("SystemView", "Wi-Fi MAC Address"), KQWirelessNetworkInterface.macAddress, off),
                row(qsTranslate("SystemView", "Wi-Fi SSID"), networkName, off),
                row(qsTranslate("SystemView", "Wi-Fi Security"), NetworkSettings.securityStrings[networkSecurity] ?? "", off));
        }
        return rows;
    }

    anchors { fill: parent; topMargin: DiagnosticsSettings.tabAreaClearanceMargin }

    InfoList {
        anchors { fill: parent; leftMargin: DiagnosticsSettings.listMargin; rightMargin: KCStyle.smallSpacingSize }
        model: root.constructDataModel()
        row: Item {
            id: line

            property var modelData
            property int index
            readonly property color textColor: modelData.isDisabled ? KCStyle.darkerGray : KCStyle.popupBodyText

            anchors.fill: parent

            KCText {
                id: title

                anchors { left: parent.left; leftMargin: KCStyle.smallSpacingSize; right: parent.horizontalCenter; top: parent.top; bottom: parent.bottom }
                verticalAlignment: Text.AlignVCenter
                text: line.modelData.title
                wrapMode: Text.Wrap
                color: line.textColor
                font.pixelSize: KCStyle.detailTextPixelSize
            }

            KCText {
                anchors { left: parent.horizontalCenter; leftMargin: KCStyle.smallSpacingSize; right: parent.right; rightMargin: KCStyle.getOptimumSize(10, 30); top: parent.top; bottom: parent.bottom }
                horizontalAlignment: Text.AlignRight
                verticalAlignment: Text.AlignVCenter
                text: line.modelData.value
                wrapMode: Text.Wrap
                color: line.textColor
                font: title.font
            }
        }
    }

    PageLife {
        page: root
        onPageShown: if (!KQPrintHeadInfoInterface.printHeadPower) powerPulse.start()
        onPageHidden: powerPulse.stop()
    }

    // The printheads tell who they are only while they have power.
    Timer {
        id: powerPulse

        interval: 1500
        onRunningChanged: KQPrintHeadInfoInterface.printHeadPower = running
    }

    // The printer connects to the first network of its list, which may come late.
    Timer {
        property int retry: 0

        interval: 2500
        repeat: true
        running: KQFeatures.exists(KCFeatures.wireless) && retry < 10
        triggeredOnStart: true
        onTriggered: {
            if (++retry < 10 && KQWirelessNetworkInterface.isConnected) {
                root.networkName = KQWirelessNetworkInterface.networksObject.ssidAt(0);
                root.networkSecurity = KQWirelessNetworkInterface.networksObject.securityAt(0);
            }
        }
    }
}
