pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCScreens
import KCSupport
import KQNetworkConstants
import Settings

/// The Wi-Fi networks in reach, and how the printer joins one of them.
MenuListView {
    id: root

    readonly property int actualNetworksCount: KQWirelessNetworkInterface.networksObject?.count() ?? 0
    /// The last row is "Other...".
    readonly property int networksCount: actualNetworksCount > 0 ? actualNetworksCount + 1 : 0
    readonly property int otherNetworkIndex: networksCount - 1
    readonly property int networkConnected: KQWirelessNetworkInterface.currentNetwork
    readonly property bool wirelessStationEnabled: KQWirelessNetworkInterface.wirelessStationEnable
    readonly property bool wirelessConnected: KQWirelessNetworkInterface.isConnected
    readonly property bool isBusy: KQWirelessNetworkInterface.processingWifiRequest
    property int selectedNetworkIndex: KQWirelessNetworkInterface.invalidNetworkIndex()
    property int selectedNetworkType: KQNetworkConstants.TypeNone

    readonly property var networks: {
        const list = KQWirelessNetworkInterface.networksObject;
        return Array.from({ length: actualNetworksCount }, (_, row) => ({
            name: list.ssidAt(row), type: list.typeAt(row), security: list.securityAt(row), isSecured: list.isSecuredAt(row), signal: list.signalAt(row)
        }));
    }
    readonly property var otherNetwork: ({ name: "", type: KQNetworkConstants.Station, isSecured: false })

    function refresh() {
        // A scan would empty the list under a network that is being joined.
        const isJoining = KQWirelessNetworkInterface.connectingNetwork !== KQWirelessNetworkInterface.invalidNetworkIndex();
        if (wirelessStationEnabled && (wirelessConnected || !isJoining))
            KQWirelessNetworkInterface.wirelessNetworkRefresh();
    }

    function selectNetwork(row) {
        if (row === networkConnected) {
            KQWirelessNetworkInterface.disconnectNetwork(row);
            return;
        }
        const network = networks[row] ?? otherNetwork;
        selectedNetworkIndex = row;
        selectedNetworkType = network.type;
        NetworkSettings.edit(network);
        switch (network.type) {
        case KQNetworkConstants.Station:
            otherPage.visible = true;
            break;
        case KQNetworkConstants.StationPersonalOpen:
            join(row => KQWirelessNetworkInterface.connectToOpen(row), () => KQWirelessNetworkInterface.connectToOpen(network.name, network.security));
            break;
        case KQNetworkConstants.StationPersonalWEP:
            personalForm.visible = true;
            break;
        case KQNetworkConstants.StationPersonalWPAPSK:
            keyboard.ask(qsTr("Enter Password"), "", true, NetworkSettings.passwordMinLength(network.type));
            break;
        case KQNetworkConstants.StationEnterprise:
            enterpriseForm.visible = true;
        }
    }

    /// By the row of the chosen network, which a scan may have moved; by its name when the list lacks it.
    function join(byRow, byName) {
        // Two networks may have one name.
        const isChosen = network => network?.name === NetworkSettings.networkName && network.type === selectedNetworkType && network.security === NetworkSettings.networkSecurity;
        const row = isChosen(networks[selectedNetworkIndex]) ? selectedNetworkIndex : networks.findIndex(isChosen);
        if (row >= 0)
            byRow(row);
        else
            byName();
        NetworkSettings.clearPasswords();
        for (const page of [otherPage, personalForm, enterpriseForm])
            page.close();
    }

    function joinPersonal() {
        const { otherNetwork, personalNetworkName: name, networkSecurity: security, personalNetworkPassword: password, wepKeyindex: keyIndex } = NetworkSettings;
        join(row => KQWirelessNetworkInterface.connectToWEP(row, keyIndex, password), () => {
            if (!otherNetwork)
                KQWirelessNetworkInterface.connectToWEP(name, security, keyIndex, password);
            else if (security === KQNetworkConstants.NONE)
                KQWirelessNetworkInterface.connectToOpen(name, security);
            else
                KQWirelessNetworkInterface.connectToWPAWPA2(name, security, password);
        });
    }

    function joinEnterprise() {
        const { entNetworkName: name, networkSecurity: security, authentication, username, entNetworkPassword: password } = NetworkSettings;
        const files = [NetworkSettings.certificateAuthority, NetworkSettings.clientCertificate, NetworkSettings.clientPrivateKey];
        if (authentication === KQNetworkConstants.EAP_TLS)
            join(row => KQWirelessNetworkInterface.connectToEnterpriseTLS(row, ...files), () => KQWirelessNetworkInterface.connectToEnterpriseTLS(name, security, ...files));
        else
            join(row => KQWirelessNetworkInterface.connectToEnterprisePEAP(row, username, password),
                 () => KQWirelessNetworkInterface.connectToEnterprisePEAP(name, security, username, password));
    }

    function handleClose() {
        keyboard.clearInputText();
        NetworkSettings.clearPasswords();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/WiFiTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("RefreshButton.qml"), Qt.resolvedUrl("WiFiMenuSwitchButton.qml")]
    onPageShown: if (networksCount === 0) refresh()

    Connections {
        target: KQWirelessNetworkInterface
        function onIsConnectedChanged() { root.refresh(); }
    }

    KCListView {
        id: list

        objectName: "networks"
        anchors { fill: parent; topMargin: root.appTitleBottom }
        visible: root.wirelessStationEnabled
        snapMode: ListView.SnapToItem
        // A new list shows its first row, where the connected network stands.
        model: root.networksCount > 0 ? [...root.networks, root.otherNetwork] : []
        delegate: SsidListElement {
            required property var modelData
            required property int index
            readonly property bool isOther: index === root.otherNetworkIndex

            connecting: KQWirelessNetworkInterface.connectingNetwork === index
            connected: index === root.networkConnected && root.wirelessConnected
                       && KQWirelessNetworkInterface.connectingNetwork === KQWirelessNetworkInterface.invalidNetworkIndex()
            ssid: isOther ? qsTr("Other...") + KQLanguageSupport.retranslate : modelData.name
            secured: modelData.isSecured
            showSignalQuality: !isOther
            quality: Qt.resolvedUrl(NetworkSettings.signalIcons[KCFunctional.signalStrength(modelData.signal ?? 0)])
            onClicked: root.selectNetwork(index)
        }
    }

    KCScrollBar {
        flickableArea: list
    }

    KCEmptyList {
        visible: root.wirelessStationEnabled && root.networksCount === 0 && !root.isBusy
    }

    PopupWorkInProgress {
        visible: root.isBusy
        coversNothing: root.wirelessStationEnabled && root.networksCount === 0
        text: (coversNothing ? qsTr("Searching for networks") : qsTr("Please wait")) + KQLanguageSupport.retranslate
    }

    SubPages {
        menu: root
        pages: [{ item: otherPage }, { item: personalForm }, { item: enterpriseForm }]
    }

    OtherWirelessNetwork {
        id: otherPage

        personalPage: personalForm
        enterprisePage: enterpriseForm
    }

    PersonalWirelessNetwork {
        id: personalForm

        objectName: "personal"
        onShowKeypad: (label, text, isPassword, minLength) => keyboard.ask(label, text, isPassword, minLength)
        onConnectRequested: root.joinPersonal()
    }

    EnterpriseWirelessNetwork {
        id: enterpriseForm

        objectName: "enterprise"
        onShowKeypad: (label, text, isPassword, minLength) => keyboard.ask(label, text, isPassword, minLength)
        onConnectRequested: root.joinEnterprise()
    }

    KCDynamicVirtualKeyboard {
        id: keyboard

        objectName: "keyboard"

        function ask(label, text, password, shortest) {
            labelText = label;
            isPassword = password;
            minLength = shortest;
            setInputText(text);
            visible = true;
        }

        maxCharactersAllowed: KQNetworkConstants.MAX_PASSWORD_LENGTH
        onCancelled: clearInputText()
        onSearch: text => {
            clearInputText();
            const page = [personalForm, enterpriseForm].find(page => page.visible);
            if (page)
                page.keypadValue(text);
            else
                root.join(row => KQWirelessNetworkInterface.connectToWPAWPA2(row, text),
                          () => KQWirelessNetworkInterface.connectToWPAWPA2(NetworkSettings.networkName, NetworkSettings.networkSecurity, text));
        }
    }
}
