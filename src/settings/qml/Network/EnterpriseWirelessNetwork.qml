import KCSupport
import KQNetworkConstants
import Settings

/// A network whose server checks each user, by password or by certificates.
WirelessNetworkForm {
    id: root

    readonly property bool isOther: NetworkSettings.otherNetwork
    readonly property bool usesPassword: NetworkSettings.authentication === KQNetworkConstants.EAP_PEAP_MS_CHAP_V2
    readonly property bool usesCertificates: NetworkSettings.authentication === KQNetworkConstants.EAP_TLS
    /// The files that a USB drive offers.
    property var certificates: []

    /// A choice of a certificate for this member of NetworkSettings.
    function certificateChoice(member) {
        return {
            hint: certificates.length > 0 ? "" : qsTranslate("WirelessNetwork", "No certificates found. Put them into the folder \"certificates\" on a USB drive.") + KQLanguageSupport.retranslate,
            options: [[0, qsTranslate("WirelessNetwork", "None") + KQLanguageSupport.retranslate], ...certificates.map((name, index) => [index + 1, name])],
            chosen: certificates.indexOf(NetworkSettings[member]) + 1,
            store: row => NetworkSettings[member] = row === 0 ? "" : certificates[row - 1]
        };
    }

    title: isOther ? SettingsSettings.networkList[SettingsSettings.enterprise][KCSettings.menuItemNameIndex] : NetworkSettings.networkName
    model: {
        const [name, security, authentication, username, password, ...files] = NetworkSettings.enterpriseNetworkSettings;
        return [...isOther ? [name] : [], security, authentication, ...usesPassword ? [username, password] : usesCertificates ? files : []];
    }
    isComplete: NetworkSettings.entNetworkName !== "" && NetworkSettings.networkSecurity !== NetworkSettings.invalidSecurity
                && (usesPassword ? NetworkSettings.username !== "" && NetworkSettings.entNetworkPassword !== ""
                    : usesCertificates && NetworkSettings.certificateAuthority !== "" && NetworkSettings.clientCertificate !== "" && NetworkSettings.clientPrivateKey !== "")
    fields: ({
        [NetworkSettings.entName]: {
            label: qsTranslate("WirelessNetwork", "Enter Network Name (SSID)") + KQLanguageSupport.retranslate,
            text: NetworkSettings.entNetworkName,
            store: text => NetworkSettings.entNetworkName = text
        },
        [NetworkSettings.entUsername]: {
            label: qsTranslate("WirelessNetwork", "Enter Username") + KQLanguageSupport.retranslate,
            text: NetworkSettings.username,
            store: text => NetworkSettings.username = text
        },
        [NetworkSettings.entPassword]: {
            label: qsTranslate("WirelessNetwork", "Enter Password") + KQLanguageSupport.retranslate,
            text: NetworkSettings.entNetworkPassword,
            store: text => NetworkSettings.entNetworkPassword = text,
            isPassword: true,
            minLength: NetworkSettings.passwordMinLength(KQNetworkConstants.StationEnterprise)
        }
    })
    choices: ({
        [NetworkSettings.entSecurity]: {
            options: NetworkSettings.enterpriseSecurityList,
            chosen: NetworkSettings.networkSecurity,
            store: code => NetworkSettings.networkSecurity = code
        },
        [NetworkSettings.entAuthentication]: {
            options: NetworkSettings.enterpriseAuthenticationList,
            chosen: NetworkSettings.authentication,
            store: code => NetworkSettings.authentication = code
        },
        [NetworkSettings.entCertificateAuthority]: certificateChoice("certificateAuthority"),
        [NetworkSettings.entClientCertificate]: certificateChoice("clientCertificate"),
        [NetworkSettings.entClientPrivateKey]: certificateChoice("clientPrivateKey")
    })
    onSelected: certificates = KQWirelessNetworkInterface.availableCertificates()
}
