pragma Singleton
import QtQuick
import KCSupport
import KQNetworkConstants

/// The network that the user connects to: what was typed for it, and the rows that show it.
QtObject {
    id: root

    readonly property var signalIcons: ["./images/WIFI_NoSignal.svg", "./images/WIFI_25%.svg", "./images/WIFI_Half.svg", "./images/WIFI_75%.svg", "./images/WIFI_Full.svg"]
    /// By the codes of KQNetworkConstants.
    readonly property var securityStrings: [qsTranslate("WirelessNetwork", "None") + KQLanguageSupport.retranslate, "WPA", "WPA-PSK", "WPA2", "WPA2-PSK", ""]
    readonly property var authenticationStrings: ["EAP_PEAP_MS_CHAP_V2", "EAP_TLS", ""]
    readonly property int noButton: KCSettings.menuNoButtonIndex
    // Nothing was chosen yet.
    readonly property int invalidAuthentication: 2
    readonly property int invalidSecurity: 7

    /// The user describes a network that the list lacks.
    property bool otherNetwork: false
    property string networkName: ""
    property string personalNetworkName: ""
    property string entNetworkName: ""
    property int networkSecurity: KQNetworkConstants.NONE
    property string personalNetworkPassword: ""
    property string entNetworkPassword: ""
    property int wepKeyindex: KQNetworkConstants.START_WEP_KEY_INDEX
    property string username: ""
    property int authentication: KQNetworkConstants.EAP_PEAP_MS_CHAP_V2
    property string certificateAuthority: ""
    property string clientCertificate: ""
    property string clientPrivateKey: ""

    // Button indices of the rows
    readonly property int personalName: 0
    readonly property int personalSecurity: 1
    readonly property int personalPassword: 2
    readonly property int personalWepKeyIndex: 3
    readonly property int entName: 0
    readonly property int entSecurity: 1
    readonly property int entAuthentication: 2
    readonly property int entUsername: 3
    readonly property int entPassword: 4
    readonly property int entCertificateAuthority: 5
    readonly property int entClientCertificate: 6
    readonly property int entClientPrivateKey: 7

    readonly property var personalNetworkSettings: translated([
        [personalName, qsTr("SSID"), otherNetwork ? personalNetworkName : networkName],
        // Of the listed networks only those with WEP have this page.
        [otherNetwork ? personalSecurity : noButton, qsTr("Security"), otherNetwork ? securityStrings[networkSecurity] ?? "" : "WEP"],
        [personalPassword, qsTr("Password"), passwordString(personalNetworkPassword)],
        [personalWepKeyIndex, qsTr("WEP Key Index"), wepKeyIndexList[wepKeyindex - wepKeyOffset][KCSettings.menuItemNameIndex]]
    ])
    readonly property var enterpriseNetworkSettings: translated([
        [entName, qsTr("SSID"), otherNetwork ? entNetworkName : networkName],
        [otherNetwork ? entSecurity : noButton, qsTr("Security"), securityStrings[networkSecurity] ?? ""],
        [entAuthentication, qsTr("Authentication"), authenticationStrings[authentication]],
        [entUsername, qsTr("Username"), username],
        [entPassword, qsTr("Password"), passwordString(entNetworkPassword)],
        [entCertificateAuthority, qsTr("Certificate Authority"), certificateAuthority],
        [entClientCertificate, qsTr("Client Certificate"), clientCertificate],
        [entClientPrivateKey, qsTr("Client Private Key"), clientPrivateKey]
    ])

    // Choices
    readonly property int wepKeyIndex1: 0
    readonly property int wepKeyIndex2: 1
    readonly property int wepKeyIndex3: 2
    readonly property int wepKeyIndex4: 3
    readonly property int wepKeyOffset: KQNetworkConstants.START_WEP_KEY_INDEX
    readonly property var wepKeyIndexList: [[wepKeyIndex1, "1"], [wepKeyIndex2, "2"], [wepKeyIndex3, "3"], [wepKeyIndex4, "4"]]
    readonly property var personalSecurityList: named([KQNetworkConstants.NONE, KQNetworkConstants.WPAPSK, KQNetworkConstants.WPA2PSK], securityStrings)
    readonly property var enterpriseSecurityList: named([KQNetworkConstants.WPA, KQNetworkConstants.WPA2], securityStrings)
    readonly property var enterpriseAuthenticationList: named([KQNetworkConstants.EAP_PEAP_MS_CHAP_V2, KQNetworkConstants.EAP_TLS], authenticationStrings)

    function named(codes, names) {
        return codes.map(code => [code, names[code]]);
    }

    // In a binding, reading "retranslate" builds the rows anew when the language changes.
    function translated(rows) {
        KQLanguageSupport.retranslate;
        return rows;
    }

    function passwordString(password) {
        return "*".repeat(password.length);
    }

    function passwordMinLength(networkType) {
        switch (networkType) {
        case KQNetworkConstants.StationPersonalWEP:
            return KQNetworkConstants.MIN_PASSWORD_LENGTH_WEP;
        case KQNetworkConstants.StationEnterprise:
            return KQNetworkConstants.MIN_PASSWORD_LENGTH_ENTERPRISE;
        default:
            return KQNetworkConstants.MIN_PASSWORD_LENGTH_PERSONAL;
        }
    }

    function clearPasswords() {
        personalNetworkPassword = "";
        entNetworkPassword = "";
    }

    /// The user turned to this network. Nothing stays that was typed for another.
    function edit(network) {
        clearPasswords();
        otherNetwork = network.name === "";
        networkName = personalNetworkName = entNetworkName = network.name;
        networkSecurity = network.security ?? invalidSecurity;
        wepKeyindex = KQNetworkConstants.START_WEP_KEY_INDEX;
        authentication = invalidAuthentication;
        username = certificateAuthority = clientCertificate = clientPrivateKey = "";
    }
}
