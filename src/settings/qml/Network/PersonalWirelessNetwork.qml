import KCSupport
import KQNetworkConstants
import Settings

/// A network without a server for its users: one that the list lacks, or a WEP network of the list.
WirelessNetworkForm {
    readonly property bool isOther: NetworkSettings.otherNetwork
    readonly property bool isOpen: isOther && NetworkSettings.networkSecurity === KQNetworkConstants.NONE
    readonly property int passwordMinLength: NetworkSettings.passwordMinLength(isOther ? KQNetworkConstants.StationPersonalWPAPSK : KQNetworkConstants.StationPersonalWEP)

    title: isOther ? SettingsSettings.networkList[SettingsSettings.personal][KCSettings.menuItemNameIndex] : NetworkSettings.networkName
    model: {
        const [name, security, password, wepKeyIndex] = NetworkSettings.personalNetworkSettings;
        return isOther ? isOpen ? [name, security] : [name, security, password] : [security, password, wepKeyIndex];
    }
    isComplete: NetworkSettings.personalNetworkName !== "" && NetworkSettings.networkSecurity !== NetworkSettings.invalidSecurity
                && (isOpen || NetworkSettings.personalNetworkPassword.length >= passwordMinLength)
    fields: ({
        [NetworkSettings.personalName]: {
            label: qsTranslate("WirelessNetwork", "Enter Network Name (SSID)") + KQLanguageSupport.retranslate,
            text: NetworkSettings.personalNetworkName,
            store: text => NetworkSettings.personalNetworkName = text
        },
        [NetworkSettings.personalPassword]: {
            label: qsTranslate("WirelessNetwork", "Enter Password") + KQLanguageSupport.retranslate,
            text: NetworkSettings.personalNetworkPassword,
            store: text => NetworkSettings.personalNetworkPassword = text,
            isPassword: true,
            minLength: passwordMinLength
        }
    })
    choices: ({
        [NetworkSettings.personalSecurity]: {
            options: NetworkSettings.personalSecurityList,
            chosen: NetworkSettings.networkSecurity,
            store: code => NetworkSettings.networkSecurity = code
        },
        [NetworkSettings.personalWepKeyIndex]: {
            options: NetworkSettings.wepKeyIndexList,
            chosen: NetworkSettings.wepKeyindex - NetworkSettings.wepKeyOffset,
            store: row => NetworkSettings.wepKeyindex = row + NetworkSettings.wepKeyOffset
        }
    })
}
