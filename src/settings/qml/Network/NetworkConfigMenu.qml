import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// The addresses of a network adapter. The printer applies what was entered when the page is left.
MenuListSingleLine {
    id: root

    property var networkObject: KQNetworkInterface
    /// The user has opened an address or changed the mode, and the printer has still to apply it.
    property bool userEditDetected: false
    /// What "IP Settings" shows while it is open: the printer gets it afterwards.
    property var chosenMode: undefined
    readonly property bool isDHCPEnabled: chosenMode === undefined ? networkObject.isDHCPEnabled : chosenMode === KCEnums.ipDHCP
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
            [ifStatic(ipAddress), qsTr("IP Address"), networkObject.ipAddress],
            [ifStatic(subnetMask), qsTr("Subnet Mask"), networkObject.subnetMask],
            [ifStatic(defaultGateWay), qsTr("Default Gateway"), networkObject.gateWay],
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

    function storeMode() {
        const isChanged = isDHCPEnabled !== networkObject.isDHCPEnabled;
        if (isChanged) {
            networkObject.isDHCPEnabled = isDHCPEnabled;
            userEditDetected = true;
        }
        chosenMode = undefined;
        // It needs no addresses.
        if (isChanged && isDHCPEnabled)
            submit();
    }

    function submit() {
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
    onPageHidden: if (userEditDetected && isStatic) submit()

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
        onSelected: mode => root.chosenMode = mode
        onPageHidden: root.storeMode()
    }

    KCIPAddressVirtualKeyboard {
        id: addressKeyboard

        property var address: null

        function ask(entry) {
            address = entry;
            ipAddressInitial = root.networkObject[entry.member];
            visible = true;
        }

        objectName: "addresses"
        labelText: (address?.label ?? "") + KQLanguageSupport.retranslate
        onEntered: text => root.networkObject[address.member] = text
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
