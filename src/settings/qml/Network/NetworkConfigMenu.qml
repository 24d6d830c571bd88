import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// The addresses of a network adapter. The printer gets what is entered when the page is left: else a screen
/// that ends before would leave it with addresses that it shows and does not use.
MenuListSingleLine {
    id: root

    property var networkObject: KQNetworkInterface
    /// What was entered, by the names that networkObject has for it.
    property var entered: ({})
    /// An address was opened that the printer has still to apply.
    property bool userEditDetected: false
    readonly property bool isDHCPEnabled: valueOf("isDHCPEnabled")
    readonly property bool isStatic: !isDHCPEnabled
    property bool showEditRawPort: false

    readonly property int ipSettings: 0
    readonly property int ipAddress: 1
    readonly property int subnetMask: 2
    readonly property int defaultGateWay: 3
    readonly property int macAddress: 4
    readonly property int rawPortPrintJobRequest: 5
    readonly property int webServerPort: 80
    readonly property int voxlPort: 9102
    readonly property int minPortNumber: 1
    readonly property int maxPortNumber: 65535

    /// What the address keyboard asks for, by button index.
    readonly property var addresses: ({
        [ipAddress]: { label: qsTr("IP Address:"), member: "ipAddress" },
        [subnetMask]: { label: qsTr("Subnet Mask:"), member: "subnetMask" },
        [defaultGateWay]: { label: qsTr("Default Gateway:"), member: "gateWay" }
    })

    readonly property var networkList: {
        const ifStatic = index => isStatic ? index : SettingsSettings.noButton;
        return SettingsSettings.translated([
            [ipSettings, qsTr("IP Settings"), KCDisplayValues.currentIPSettingsMode(isDHCPEnabled)],
            [ifStatic(ipAddress), qsTr("IP Address"), valueOf("ipAddress")],
            [ifStatic(subnetMask), qsTr("Subnet Mask"), valueOf("subnetMask")],
            [ifStatic(defaultGateWay), qsTr("Default Gateway"), valueOf("gateWay")],
            [SettingsSettings.noButton, qsTr("MAC Address"), networkObject.macAddress],
            [SettingsSettings.noButton, qsTranslate("NetworkSettings", "Hostname"), KQGeneralInterface.printerNetworkIndentifier]
        ]);
    }
    readonly property var configurableList: SettingsSettings.translated([
        [rawPortPrintJobRequest, qsTranslate("NetworkSettings", "Raw Port"), networkObject.rawPort]
    ])

    function isPortFree(port) {
        return port >= minPortNumber && port <= maxPortNumber && port !== webServerPort && port !== voxlPort;
    }

    function valueOf(member) {
        return entered[member] ?? networkObject[member];
    }

    function enter(member, value) {
        entered = Object.assign({}, entered, { [member]: value });
    }

    function submit() {
        const changes = entered;
        entered = {};
        Object.assign(networkObject, changes);
        networkObject.configureNetwork();
        userEditDetected = false;
    }

    function editRawPort() {
        portKeyboard.setInputText(networkObject.rawPort);
        portKeyboard.visible = true;
    }

    function storeRawPort(text) {
        const port = parseInt(text);
        showEditRawPort = !isPortFree(port);
        if (!showEditRawPort)
            networkObject.rawPort = port;
        portAnswer.ask();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/NetworkConfigTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("NetworkConnectionIndicator.qml")]
    shrinkRows: true
    model: KQFeatures.exists(KCFeatures.configurablePrintPortNumber) ? [...networkList, ...configurableList] : networkList
    onSelected: index => {
        if (index === rawPortPrintJobRequest) {
            editRawPort();
        } else if (!subPages.open(index)) {
            userEditDetected = true;
            addressKeyboard.ask(addresses[index]);
        }
    }
    onPageHidden: {
        if (isDHCPEnabled !== networkObject.isDHCPEnabled || userEditDetected && isStatic)
            submit();
        entered = {};
        userEditDetected = false;
    }

    Binding {
        target: SettingsSettings
        property: "currentNetworkObject"
        value: root.networkObject
        when: root.visible
        restoreMode: Binding.RestoreNone
    }

    SubPages {
        id: subPages

        menu: root
        pages: [{ on: root.ipSettings, item: modes }]
    }

    MenuListWithRadio {
        id: modes

        objectName: "modes"
        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/IPSettingsTitleAndIcon.qml")]
        model: [[KCEnums.ipDHCP, KCDisplayValues.ipSettingsMode(KCEnums.ipDHCP)], [KCEnums.ipStatic, KCDisplayValues.ipSettingsMode(KCEnums.ipStatic)]]
        selectedIndex: root.isDHCPEnabled ? KCEnums.ipDHCP : KCEnums.ipStatic
        onSelected: mode => root.enter("isDHCPEnabled", mode === KCEnums.ipDHCP)
        // It needs no addresses.
        onPageHidden: if (root.isDHCPEnabled && !root.networkObject.isDHCPEnabled) root.submit()
    }

    KCIPAddressVirtualKeyboard {
        id: addressKeyboard

        property var address: null

        function ask(entry) {
            address = entry;
            ipAddressInitial = root.valueOf(entry.member);
            visible = true;
        }

        objectName: "addresses"
        labelText: (address?.label ?? "") + KQLanguageSupport.retranslate
        onEntered: text => root.enter(address.member, text)
    }

    KCDynamicVirtualKeyboard {
        id: portKeyboard

        objectName: "port"
        labelText: qsTranslate("NetworkSettings", "Enter Raw Port Number") + KQLanguageSupport.retranslate
        inputMethodHints: Qt.ImhDigitsOnly
        onSearch: text => root.storeRawPort(text)
    }

    Question {
        id: portAnswer

        title: (root.showEditRawPort ? qsTranslate("PopupDialog", "Invalid Raw Port") : qsTranslate("PopupDialog", "Restart Needed")) + KQLanguageSupport.retranslate
        body: (root.showEditRawPort ? qsTranslate("PopupDialog", "Port is invalid or unavailable.")
                                    : qsTranslate("PopupDialog", "Restart printer for new raw port to take effect.")) + KQLanguageSupport.retranslate
        buttons: root.showEditRawPort ? KQMessagePresenter.oKButton() : KQMessagePresenter.restartButton()
        icon: root.showEditRawPort ? KQMessagePresenter.warningIcon() : KQMessagePresenter.infoIcon()
        onAnswered: {
            if (!root.showEditRawPort)
                KQGeneralInterface.restartSystem();
            else
                root.editRawPort();
            root.showEditRawPort = false;
        }
    }
}
