import QtQuick
import KCScreens
import KCSupport
import Settings

/// Chooses the adapter whose addresses are shown and set.
MenuListSingleLine {
    id: root

    readonly property int ethernetItemID: 0
    readonly property int wifiItemID: 1
    readonly property var ethernetItem: [ethernetItemID, qsTr("Ethernet") + KQLanguageSupport.retranslate, ""]
    readonly property var wifiItem: [wifiItemID, qsTr("Wi-Fi") + KQLanguageSupport.retranslate, ""]

    function showAdapter(page, title, network) {
        SettingsSettings.networkCurrentTitle = Qt.binding(title);
        page.networkObject = network;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/AdvancedConnectionTitleAndIcon.qml")]
    model: [
        [ethernetItem, KQFeatures.exists(KCFeatures.ethernet)],
        [wifiItem, KQWirelessNetworkInterface.hasWireless && KQFeatures.exists(KCFeatures.wireless)]
    ].filter(([, isThere]) => isThere).map(([row]) => row)
    onSelected: index => subPages.open(index)

    SubPages {
        id: subPages

        menu: root
        pages: [
            {
                on: root.ethernetItemID, name: "EthernetMenu", url: Qt.resolvedUrl("Network/NetworkConfigMenu.qml"),
                after: page => root.showAdapter(page, () => root.ethernetItem[KCSettings.menuItemNameIndex], KQNetworkInterface)
            },
            {
                on: root.wifiItemID, name: "WiFiMenu", url: Qt.resolvedUrl("Network/NetworkConfigMenu.qml"),
                after: page => root.showAdapter(page, () => root.wifiItem[KCSettings.menuItemNameIndex], KQWirelessNetworkInterface)
            }
        ]
    }
}
